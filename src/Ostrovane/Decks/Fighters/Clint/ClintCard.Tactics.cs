/*
 * Runs the token economy of Clint's tactics: TurnStarted and AddTokensToTactics fill a card, and
 * the exhaust and feint methods turn its tokens into defense, damage or dice. Tokens hides where
 * they are kept, in the defense of _specialCharacter for TRUE GRIT and in _counter for the others.
 * InitCard must run before TRUE GRIT can hold anything. STEELY GAZE also works from inside an
 * attack, where OfferSteelyGaze asks the player and returns extra dice.
 */
namespace Ostrovane.Decks;

/// <summary>Clint's tactics and their tokens. TRUE GRIT keeps defense tokens on a figure of its own, the others count damage.</summary>
internal sealed partial class ClintCard
{
    private const int ExhaustRange = 3;
    private const int SteadyHandFeintRange = 5;

    private int SteelyGazeDice => Upgraded(2, 1);

    /// <summary>
    /// The 0 for other kinds keeps them from taking tokens, since CanAddTokenToTactic then compares
    /// 0 &lt; 0.
    /// </summary>
    private int MaxTokens => Kind switch
    {
        CardRef.TrueGrit => Upgraded(10, 5),
        CardRef.SteadyHand or CardRef.SteelyGaze => Upgraded(5, 3),
        _ => 0,
    };

    /// <summary>
    /// TRUE GRIT reads as 0 until InitCard has made its figure.
    /// </summary>
    private int Tokens => Kind == CardRef.TrueGrit ? _specialCharacter?.GetDefense() ?? 0 : _counter;

    public bool CanAddTokenToTactic(CardModel? card) => card is ClintCard tactic && tactic.Tokens < tactic.MaxTokens;

    public override void InitCard()
    {
        base.InitCard();
        if (Kind != CardRef.TrueGrit)
            return;

        _specialCharacter = new SpecialModel(_gameManager, this, maxHealth: 1, isDefenseAllowed: true, isWoundsAllowed: false);
        _specialCharacter.SetHealthShown(true);
    }

    /// <summary>TRUE GRIT can be taken back from the discard pile, and must come back empty.</summary>
    public override Task Discard()
    {
        // Does nothing for the other kinds, which have no figure. Effects that read the store have
        // to finish before this runs.
        _specialCharacter?.InitDefense(0, 0, 0);
        return base.Discard();
    }

    public override Task TurnStarted()
    {
        if (!CanAddTokenToTactic(this))
            return Task.CompletedTask;

        if (_specialCharacter is { } store)
        {
            store.AddDefense(Defense.Type.Random, 1);
        }
        else
        {
            IncreaseGenericCounter(1);
            Log("damage counter +1");
        }
        PlaySound(SoundManager.Effect.RevolverArm);
        return Task.CompletedTask;
    }

    /// <summary>Lets the player add 1 token to each of up to so many tactics in play.</summary>
    public Task AddTokensToTactics(int cardCount) => _gameManager.ZoomCardsCustomAction(
        GetCardsInPlay<ClintCard>(CanAddTokenToTactic), required: 0, cardCount,
        $"{GetDisplayName()}: Select the cards to add a token.", "ADD TOKEN", async (tactic, _) =>
        {
            if (tactic.GetSpecialCharacter() is { } store)
                await GainDefense(1, store);
            else
                tactic.IncreaseGenericCounter(1);
            PlaySound(SoundManager.Effect.RevolverArm);
        });

    private async Task ExhaustTrueGrit()
    {
        // DiscardDefense gives the discarded amounts by defense type, so the position of the 1 is
        // the type: [0, 1, 0] gives 1. Nothing discarded gives -1, and the effect ends there.
        var taken = Array.IndexOf(await DiscardDefense(_specialCharacter!, 1), 1);
        if (taken < 0)
            return;

        var kind = (Defense.Type)taken;
        var guarded = EnemiesInSight(ExhaustRange).FindAll(enemy => enemy.GetCharacter()?.GetDefense(kind) > 0);
        if (await PickFigure(guarded, "Select the enemy to discard 1 defense.") is { } enemy)
            await enemy.RemoveDefense(kind, 1, blocking: false);

        var receiver = _isUpgraded ? await PickTarget(_board.GetFighterTokens(), "Select the fighter to gain 1 defense.") : Actor;
        receiver?.GetCharacter()?.AddDefense(kind, 1);
        PlaySound(SoundManager.Voice.Light);
    }

    /// <summary>
    /// Copies the store to each receiver and leaves it filled; Discard is what empties it.
    /// </summary>
    private Task FeintTrueGrit()
    {
        foreach (var receiver in _isUpgraded ? FiguresOf(_board.GetFighterTokens()) : [GetFighter()])
            receiver.AddDefense(_specialCharacter!.GetAllDefense());
        PlaySound(SoundManager.Voice.Light);
        return Task.CompletedTask;
    }

    private async Task ExhaustSteadyHand()
    {
        if (await PickTarget(EnemiesInSight(ExhaustRange), "Select the enemy to damage.") is not { } target)
            return;

        // The counter is paid only after a target was picked, so backing out of the choice costs
        // nothing.
        await Shoot(target, Attack.Type.Direct, 1, AimedRevolver);
        DecreaseGenericCounter(1);
    }

    private async Task FeintSteadyHand()
    {
        if (await PickTarget(EnemiesInSight(SteadyHandFeintRange), "Select the enemy to damage.") is { } target)
            await Shoot(target, Attack.Type.Direct, Tokens, AimedRevolver);
    }

    /// <summary>
    /// One die is rolled on top of the counters, so 3 counters give 4 dice. CanFeint admits this
    /// only for the upgraded card.
    /// </summary>
    private Task FeintSteelyGaze() => ShootWithDice(range: Anywhere, Attack.Type.Direct, Tokens + 1, Weapon.Revolver);

    /// <summary>Gives the dice that STEELY GAZE adds to an attack.</summary>
    private async Task<int> OfferSteelyGaze(Attack bonusDamage)
    {
        var feint = $"Feint for +{Tokens} dice";
        (string Offer, string[] Options)? question = (_isUpgraded, _isExhausted) switch
        {
            (true, false) => ($"Exhaust for +{SteelyGazeDice} dice and +1 direct damage", ["EXHAUST", "SKIP"]),
            (false, false) => ($"Exhaust for +{SteelyGazeDice} dice or {feint}", ["EXHAUST", "FEINT", "SKIP"]),
            (false, true) => (feint, ["FEINT", "SKIP"]),
            (true, true) => null,
        };
        // An upgraded card that is already exhausted has nothing to offer here, because its feint
        // is an attack of its own and not a bonus.
        if (question is not var (offer, options))
            return 0;

        switch (options[await _gameManager.AskQuestion($"STEELY GAZE: {offer}?", options)])
        {
            case "EXHAUST":
                DecreaseGenericCounter(1);
                SetExhausted(true);
                // The damage goes into the attack object passed in, while the dice go back as the
                // result. A plain card adds 0 here.
                bonusDamage.AddDamage(Attack.Type.Direct, Upgraded(1, 0));
                return SteelyGazeDice;
            case "FEINT":
                // Counted before the discard, so the result can't depend on what leaving play does
                // to the counter. With 3 counters the attack gains 3 dice.
                var dice = Tokens;
                await Discard();
                return dice;
            default:
                return 0;
        }
    }
}
