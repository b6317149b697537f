/*
 * Carries out the Jackal's setup, activations and events. ResolveReveal and ResolveActivation
 * choose a method here, which asks the players for any choices and then moves, shoots, or hands
 * out defense tokens. GetMarrionetteDollsInPlay is the common measure of which dolls count, used
 * by these effects, by the icons and by the hook that lets the Jackal take a doll's place. The
 * effects act on GetEnemy(), the Jackal herself, even when another card of hers triggers them.
 */
namespace Ostrovane.Decks;

/// <summary>What the Jackal's cards do when they are revealed or activated.</summary>
internal sealed partial class TheKingdomTheJackalCard
{
    /// <summary>The tokens that the Jackal starts with and fills up to.</summary>
    private const int FullDefense = 5;

    /// <summary>What NEURAL INVASION deals for each card in the hand.</summary>
    private const int DamagePerCard = 2;

    private static readonly Weapon Lance = new(
        VFXManager.Projectile.MagicMissilePurple,
        SoundManager.Effect.Whoosh, VFXManager.Effect.MuzzlePurple,
        SoundManager.Effect.HitShadow, VFXManager.Effect.HitFlashPurple);

    /// <summary>
    /// With 2 tokens this gives 3; with 5 or more it gives 0, so a surplus is never turned into a
    /// loss.
    /// </summary>
    private int MissingDefense => Math.Max(0, FullDefense - GetEnemy().GetDefense());

    public override async Task DoSetup()
    {
        await base.DoSetup();
        // BREAK THE MOLD is fetched by its ids, so it is in play from the start instead of waiting
        // to be drawn.
        await GetEnemy().GetDeck().DrawSpecificCard(_gameManager, Cards.IdsOf(CardRef.BreakTheMold), revealed: true);
        GetEnemy().AddDefense(Defense.Type.Random, FullDefense);
    }

    /// <summary>
    /// The pattern covers null and cards of other decks too, so callers need not check first.
    /// </summary>
    private static bool IsDoll(CardModel? card) => card is TheKingdomTheJackalCard { Kind: CardRef.MarionetteDoll };

    /// <summary>A falling doll is still on the board while the Jackal suffers for it, but counts no longer.</summary>
    public List<BoardToken> GetMarrionetteDollsInPlay() => _board.GetMinionTokens().FindAll(token =>
        IsStanding(token) && token.GetCharacter()!.GetMainCard() is var card && IsDoll(card) && !card.IsDiscarded());

    private async Task ActivateTheJackal()
    {
        // She stops at range 3 because the attack below reaches just that far; change the ranges
        // together.
        await AdvanceWithinRangeClosestFighter(movement: 3, stopAtRange: 3, willAttackRange: 3);
        await Shoot(() => DoAttack(targetCount: 1, targetRange: 3, diceCount: 3, Attack.Silent()), Lance);
        // The shortfall is worked out only now, after the attack, so tokens gained or spent during
        // it are counted.
        GetEnemy().AddDefense(Defense.Type.Random, MissingDefense);
        await Time.Wait(0.5f);
    }

    private async Task ActivateSistersInFlesh()
    {
        // The dolls are counted before anything changes, so one revived below gets no token from
        // this activation.
        var dolls = GetMarrionetteDollsInPlay();
        foreach (var doll in dolls)
            doll.GetCharacter()!.AddDefense(Defense.Type.Random, 1);
        if (dolls.Count > 0)
            return;

        // With no doll standing, a discarded one is revived; if there is none, this card itself
        // goes back to the deck.
        if (GetEnemy().GetDeck().GetDiscardedCards().Find(IsDoll) is { } discarded)
            await ReviveDoll(discarded);
        else
            await ReturnToDeck();
        await Time.Wait(0.5f);
    }

    /// <summary>A discarded doll comes back as a new one, near a fighter of the player's choice.</summary>
    private async Task ReviveDoll(CardModel discarded)
    {
        // The doll goes back to the deck first, because it is drawn from there by its id further
        // down. If no fighter is picked, it simply stays in the deck.
        await discarded.ReturnToDeck();
        if (await PickFighter("Select the fighter to add the MARIONETTE DOLL.") is not { } fighter)
            return;

        var card = await GetEnemy().GetDeck().DrawSpecificCard(_gameManager, [discarded.GetId()], revealed: true);
        if (card?.GetCharacter() is MinionModel doll)
            await BringInMinion(doll, fighter);
    }

    private Task ActivateBreakTheMold()
    {
        GetEnemy().AddDefense(Defense.Type.Random, GetMarrionetteDollsInPlay().Count);
        return Time.Wait(0.5f);
    }

    private async Task RevealDarkLance(Action? minimizeCard)
    {
        if (await PickTarget(_board.GetFarthestFighterTokens(GetToken()), "Select the fighter to target.") is not { } target)
            return;

        // The list pattern needs at least one Tactic card. A fighter without any is not asked and
        // takes the 2 damage at once, as does one who declines to discard.
        if (target.GetCharacter() is FighterModel fighter && fighter.GetCardsOfType(CardType.Tactic) is [_, ..] tactics)
        {
            minimizeCard?.Invoke();
            _gameManager.DisplayFighter(fighter);
            if (await MayDiscard(tactics, "Discard a Tactics card or suffer 2 damage."))
                return;
        }
        await Shoot(target, Attack.Type.Direct, 2, Lance);
    }

    private async Task RevealNeuralInvasion(Action? minimizeCard)
    {
        var fighter = GetRevealingFighter();
        // The spread gives the dialog a list of its own, while the damage is counted from hand
        // after the discards. With 5 cards and 2 discarded, 3 remain and the shot deals 6; an
        // emptied hand draws no shot.
        var hand = fighter.GetCardsInHand();
        minimizeCard?.Invoke();
        await _gameManager.DiscardCards([.. hand], required: 0, max: hand.Count, "Discard any cards to prevent general damage.");
        if (hand.Count > 0)
            await Shoot(fighter.GetToken(), Attack.Type.General, DamagePerCard * hand.Count, Lance);
    }
}
