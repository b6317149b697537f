namespace Ostrovane.Decks;

/// <summary>RHYS' PIECE, the knife that his other cards fetch, count and throw.</summary>
internal sealed partial class RhysCard
{
    private const int MostPieces = 2;

    private static readonly Weapon ThrownPiece =
        Weapon.ThrownBlade with { TargetSound = SoundManager.Effect.HitSimple, TargetEffect = VFXManager.Effect.SwordHit };

    private int PieceDamage => Upgraded(2, 1);
    private int PieceDice => Upgraded(3, 2);

    private int GearCount => GetFighter().GetCardsOfType(CardType.Gear).Count;

    /// <summary>The copy that came into play first is the first.</summary>
    public List<CardModel> GetRhysPiecesInPlay() => GetFighter().GetCardsInPlayArea().FindAll(IsPiece);

    public CardModel? GetRhysPieceInHand() => GetFighter().GetCardsInHand().Find(IsPiece);

    public CardModel? GetRhysPieceInDiscard() => GetRhysPiecesInDiscard().FirstOrDefault();

    private List<CardModel> GetRhysPiecesInDiscard() => GetFighter().GetDeck().GetDiscardedCards().FindAll(IsPiece);

    private static bool IsPiece(CardModel card) => card is RhysCard { Kind: CardRef.RhysPiece };

    private Task MakeRoomForPiece() =>
        GetRhysPiecesInPlay() is { Count: >= MostPieces } pieces ? pieces[0].Discard() : Task.CompletedTask;

    private Task DoActionRhysPiece() => ShootWithDice(range: Anywhere, Attack.Type.General, PieceDice, ThrownPiece);

    /// <summary>A copy that is in the air is not thrown again: each of the two throws would wait for the other's end.</summary>
    private Task ResolveActionForRhysPieceInPlay() =>
        UsePiece(ExceptActing(GetRhysPiecesInPlay()), "Choose the card to resolve the Action.", "ACTION", ActAsBonus);

    private async Task PlayRhysPieceFromDeck(bool includeDiscardPile)
    {
        var piece = await DrawPiece();
        if (piece == null && includeDiscardPile)
        {
            await GetFighter().GetDeck().ReturnDiscardedCards(_gameManager);
            piece = await DrawPiece();
        }
        if (piece == null)
            return;

        await PlayAsBonus(piece, null);
        await _gameManager.ShowDrawnCard(piece);
    }

    /// <summary>Takes the first copy wherever it lies in the deck, else the topmost of the others.</summary>
    private async Task<CardModel?> DrawPiece()
    {
        var (deck, ids) = (GetFighter().GetDeck(), Cards.IdsOf(CardRef.RhysPiece));
        return await deck.DrawSpecificCard(_gameManager, ids[..1], revealed: true)
            ?? await deck.DrawSpecificCard(_gameManager, ids[1..], revealed: true);
    }

    /// <summary>Uses the first copy. The player chooses only between two of which one is upgraded.</summary>
    private Task UsePiece(List<CardModel> pieces, string instructions, string caption, CustomCardAction use) =>
        pieces.Count == 2 && pieces.Exists(piece => piece.IsUpgraded())
            ? _gameManager.ZoomCardsCustomAction(pieces, required: 0, max: 1, instructions, caption, use)
            : _gameManager.ZoomCardAndCustomAction(pieces.FirstOrDefault(), use);
}
