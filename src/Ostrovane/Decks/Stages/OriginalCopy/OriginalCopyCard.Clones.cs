namespace Ostrovane.Decks;

/// <summary>
/// The clones and their serum. A clone waits while its card lies in the cloning area, which is the stage's play area;
/// it is in play while its card lies in a fighter's threat area.
/// </summary>
internal sealed partial class OriginalCopyCard
{
    private const int CloneCount = 5;

    /// <summary>The power with which a clone leaves its tank.</summary>
    private const int WakingPower = 3;

    private List<CardModel> WaitingClones => GetStage().GetCardsOfType(CardType.Minion);

    private List<CardModel> SerumClones => GetClonesInCloningArea(onlyWithVandalSerum: true, onlyWithoutVandalSerum: false);

    /// <summary>The cards of the waiting clones. Both flags or neither give all of them.</summary>
    public List<CardModel> GetClonesInCloningArea(bool onlyWithVandalSerum, bool onlyWithoutVandalSerum) =>
        onlyWithVandalSerum == onlyWithoutVandalSerum
            ? WaitingClones
            : WaitingClones.FindAll(clone => (GetVandalSerum(clone) != null) == onlyWithVandalSerum);

    /// <summary>Puts the serum of a clone, if it has one, back into the supply.</summary>
    public void RemoveVandalSerum(CardModel clone)
    {
        if (GetCardInPlay(CardRef.StageRules) != null)
            GetVandalSerum(clone)?.SetCurrentArea(null, null);
    }

    /// <summary>A waiting clone is nobody's enemy, and so nobody's target.</summary>
    public override BoardToken.TokenType GetMaskedTokenType(CharacterModel character, BoardToken.TokenType tokenType) =>
        IsWaiting(character) ? BoardToken.TokenType.Figure : tokenType;

    /// <summary>A clone that falls in the middle of its own activation does not walk out of the tank again.</summary>
    public override bool CanMove(BoardToken? token, List<Hex> path, int willAttackRange, bool retreating) =>
        token?.GetCharacter() is not MinionModel minion || !IsWaiting(minion);

    /// <summary>Wounds that would defeat a clone send it back to a tank instead.</summary>
    public override async Task<int> HandleCharacterWounded(CharacterModel character, int wounds)
    {
        if (character.GetHealth() > wounds || !IsClone(character))
            return wounds;

        Log("Clone Defeated");
        _gameManager.DrawLoot();
        PutIntoCloningArea(character.GetMainCard());
        character.RemoveWounds(character.GetWounds());
        _gameManager.GetActiveFighter()?.AddDefense(character.GetAllDefense());
        await character.RemoveDefense(character.GetDefense(), blocking: false);

        // The card is never discarded, but a possession must end: it would reach into the tank.
        if (character.GetMainCard().GetAttachments().Find(JackalCard.IsPossession) is { } possession)
            await possession.Discard();

        var token = character.GetToken()!;
        await ReturnToTank(token);
        ShowEffect(VFXManager.Effect.PulseGreen, token);
        PlaySound(SoundManager.Effect.PowerDown);
        await Time.Wait(0.5f);
        return 0;
    }

    /// <summary>The faction chosen at the set-up is the game's first hidden figure. A story may bring in minions of a third.</summary>
    private bool IsClone(CharacterModel? character) =>
        character is MinionModel && character.GetMainCard().GetSourceCharacter() == _gameManager.GetHiddenCharacters().FirstOrDefault();

    private bool IsWaiting(CharacterModel minion) => minion.GetMainCard().GetAssignedArea() == GetStage().GetCardsInPlayArea();

    /// <summary>The clones in play.</summary>
    private List<BoardToken> GetClones() => _board.GetMinionTokens().FindAll(minion => IsClone(minion.GetCharacter()));

    /// <summary>The game is lost when no clone is left waiting.</summary>
    private async Task AddCloningPower(CardModel clone)
    {
        if (clone.GetPower() + 1 >= WakingPower)
        {
            await Wake(clone);
        }
        else
        {
            PlaySound(SoundManager.Effect.ElectricSurge);
            ShowEffect(VFXManager.Effect.ElectrifyGreen, clone.GetToken());
            await clone.SetPower(clone.GetPower() + 1);
        }

        if (WaitingClones.Count == 0)
            _gameManager.ShowGameOver(false, $"{CloneCount} clones are active.");
    }

    private async Task Wake(CardModel clone)
    {
        await clone.SetPower(0);
        var fighters = _gameManager.GetFighters().AllMinBy(fighter => fighter.GetCardsInThreatArea().Count);
        if (await PickFighter(fighters, "Select the fighter to assign the clone to.") is not { } threatened)
            return;

        PlaySound(SoundManager.Effect.PowerUp);
        ShowEffect(VFXManager.Effect.SmokeGreen, clone.GetToken());
        threatened.AddCardToThreatArea(clone);
        clone.SetExhaustedGreen(false);
        await Time.Wait(0.5f);

        _gameManager.GetLog().Log("Clone acticated");
        var count = GetClones().Count;
        await Tell($"{count} {(count == 1 ? "clone is" : "clones are")} active!");
    }

    private void PutIntoCloningArea(CardModel clone)
    {
        var threatened = clone.GetAssignedCharacter() as FighterModel;
        GetStage().AddCardToPlayArea(clone);
        clone.SetExhaustedGreen(true);

        // The fighter may have been waiting for this clone's reaction.
        threatened?.UpdateReactions();
    }

    /// <summary>To the nearest tank without a clone; whoever else stands there has to make room.</summary>
    private async Task ReturnToTank(BoardToken clone)
    {
        var tanks = GetStage().GetTerrainHexes().FindAll(tank => !IsClone(tank.GetToken()?.GetCharacter()));
        if (await _board.GetClosestHex(clone, tanks, "Select the cloning tank to return the clone to.") is not { } tank)
            return;

        if (tank.GetToken() is { } occupant)
        {
            if (await _board.GetClosestEmptyHex(tank, "Select the space to displace the token.") is not { } aside)
                return;
            occupant.SetHex(aside, isMove: false);
        }
        ShowEffect(VFXManager.Effect.SmokeSmall, clone);
        clone.SetHex(tank, isMove: false);
    }

    /// <summary>A serum never reaches the discard pile: a clone in play is defeated instead.</summary>
    private async Task DiscardVandalSerum()
    {
        if (_assignedCharacter is MinionModel clone && clone.GetMainCard().GetAssignedCharacter() is FighterModel)
            await clone.AddWounds(clone.GetHealth());
    }

    /// <summary>The supply is the serums that have left the deck and lie nowhere.</summary>
    private CardModel? GetAvailableVandalSerum() =>
        GetStage().GetDeck().GetDrawnCards().Find(card => IsVandalSerum(card) && card.GetAssignedArea() == null);

    private static CardModel? GetVandalSerum(CardModel clone) => clone.GetAttachments().Find(IsVandalSerum);

    private static bool IsVandalSerum(CardModel card) => card is OriginalCopyCard { Kind: CardRef.VandalSerum };

    private static List<BoardToken> TokensOf(List<CardModel> clones) => [.. clones.Select(clone => clone.GetToken()).OfType<BoardToken>()];

    private static CardModel CardOf(BoardToken figure) => figure.GetCharacter()!.GetMainCard();
}
