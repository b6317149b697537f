/*
 * Runs the effects of Axel's cards that stay in play: his three tactics, with their action,
 * exhaust, feint or start of turn, the Annabelle perk and the AmberAlert penalty. Effects for all
 * fighters go through TakeTurns, which handles them one at a time. Most methods end with their
 * effect and leave the card's own state to the Resolve method that called them. AmberAlert is
 * different: it ends the reaction itself when activated and removes itself when its price is paid.
 */
namespace Ostrovane.Decks;

/// <summary>What Axel's tactics, his perk and his penalty do while they lie on the table.</summary>
internal sealed partial class AxelCard
{
    // The numbers that an upgrade changes, as the printed rules name them too.
    private int CautiousSpaces => Upgraded(2, 1);
    /// <summary>
    /// Read for each copy separately, so an upgraded and a plain DefensiveTraining in play
    /// contribute 2 and 1.
    /// </summary>
    private int TrainingDefense => Upgraded(2, 1);
    private int FeintDefense => Upgraded(3, 2);

    private async Task DoActionCautiousTactics()
    {
        await MoveUpTo(CautiousSpaces);
        // Only the upgraded card lets the player choose the tokens, and that choice may be
        // declined; the plain card adds 2 random ones without asking.
        if (_isUpgraded)
            await GainDefense(2, isRequired: false);
        else
            GetFighter().AddDefense(Defense.Type.Random, 2);
        PlaySound(SoundManager.Voice.Light);
    }

    private async Task ExhaustCautiousTactics()
    {
        if (await PickFighter("Select a fighter to move and gain defense.") is { } fighter)
            await MoveAndGuard(fighter, 1);
    }

    /// <summary>
    /// Uses the same move as the exhaust effect but for every player fighter, and with FeintDefense
    /// tokens where exhausting gives 1.
    /// </summary>
    private Task FeintCautiousTactics() => TakeTurns(fighter => MoveAndGuard(fighter, FeintDefense));

    private async Task MoveAndGuard(FighterModel fighter, int defense)
    {
        // The defense does not depend on the move: a fighter who stays put still gains it.
        await MoveUpTo(fighter.GetToken(), CautiousSpaces);
        GainRandomDefense(fighter, defense);
    }

    private async Task StartTurnDefensiveTraining()
    {
        // Runs once for all copies in play and adds them up, so two plain cards and an upgraded
        // one lead to a single choice of 1 + 1 + 2 = 4 tokens. With no copy in play the sum is 0
        // and the player is not troubled.
        var trainings = GetCardsInPlay<AxelCard>(card => card.Kind == CardRef.DefensiveTraining).Cast<AxelCard>();
        var amount = trainings.Sum(card => card.TrainingDefense);
        if (amount == 0)
            return;

        await GainDefense(amount, isRequired: false);
        PlaySound(SoundManager.Voice.Light);
    }

    private Task ExhaustDefensiveTraining() => TakeTurns(async fighter =>
    {
        // Returning leaves the lambda, not the loop, so a fighter who declines does not cost the
        // others their turn.
        if (await PickTarget(GetEnemiesWithDefense(fighter, 1), SelectDefenseLoser, required: false) is not { } enemy)
            return;

        await TakeDefense(enemy.GetCharacter()!, TrainingDefense, fighter);
        PlaySound(fighter, SoundManager.Voice.Light);
    });

    private Task FeintDefensiveTraining() => TakeTurns(async fighter =>
    {
        fighter.AddDefense(await RemoveDefenseTokensPerEnemy(GetEnemiesWithDefense(fighter, 1), FeintDefense));
        PlaySound(fighter, SoundManager.Voice.Light);
    });

    /// <summary>
    /// Upgraded, one token on Axel is enough and the targets do not matter. Otherwise a single
    /// target with fewer tokens suffices: with Axel on 2 and targets on 3 and 1, the answer is yes.
    /// </summary>
    private bool HasTheAdvantage(List<BoardToken> targets) => _isUpgraded ? GetFighter().GetDefense() > 0 : targets.Exists(HasFewerTokens);

    private async Task ExhaustKeepingTheAdvantage()
    {
        var enemies = await EachOrOne(GetEnemiesWithDefense(GetFighter(), 1), SelectDefenseLoser, required: false);
        PlaySound(SoundManager.Voice.Light);
        foreach (var enemy in FiguresOf(enemies))
            await MayDiscardDefense(enemy, limit: 1);
    }

    private async Task FeintKeepingTheAdvantage()
    {
        if (_isUpgraded)
            ShowEffect(VFXManager.Effect.SwordCircle, Actor);
        PlaySound(SoundManager.Voice.Light);
        foreach (var enemy in GetEnemiesWithDefense(GetFighter(), 1))
        {
            await MayDiscardDefense(enemy.GetCharacter()!, limit: 3);
            if (_isUpgraded)
                await Hit(enemy, new Attack(Attack.Type.Direct, 1));
        }
    }

    private async Task ExhaustAnnabelle()
    {
        // The engaged are filtered out before the choice, so they cannot be picked at all.
        var unengaged = _board.GetFighterTokens(isPlayerFightersOnly: true).FindAll(token => !token.IsEngaged());
        if (await PickFigure(unengaged, "Select a fighter to draw a card.") is { } fighter)
            await DrawAndShow(fighter);
    }

    /// <summary>The draws are only queued: they are made once the feint has ended.</summary>
    private Task FeintAnnabelle()
    {
        PlayerFighters.ForEach(_gameManager.DrawLoot);
        _board.HighlightToken(Actor);
        return Task.CompletedTask;
    }

    private async Task ActivateAmberAlert()
    {
        var distance = GetLeastLootSpaceDistance();
        // Skips both 0, when Axel already stands on a crate space, and -1, when the stage has
        // none.
        if (distance > 0)
        {
            await DiscardDefense(GetFighter(), distance);
            PlaySound(SoundManager.Voice.Light);
        }
        // Stands outside the condition so that the reaction ends even when there was nothing to
        // discard.
        GetFighter().CompleteReaction(this);
    }

    private async Task InteractAmberAlert()
    {
        // Checks place and price before touching anything, so the tokens are paid in full or not
        // at all.
        if (!IsLootSpace() || !HasEachDefense())
            return;

        foreach (var kind in Defense.Kinds)
            await GetFighter().RemoveDefense(kind, 1, blocking: false);
        PlaySound(SoundManager.Voice.Medium);
        // The card leaves the table only after all kinds have been paid.
        SetCurrentArea(null, null);
    }
}
