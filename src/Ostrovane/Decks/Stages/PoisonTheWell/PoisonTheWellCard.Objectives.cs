/*
 * Runs the vats, from setup through poisoning and closing to the loss of the game. Poisoning goes
 * through SetObjectiveActive, whether the boss steps onto a vat or an event flips it, so the loss
 * check sits there. HandleTokenMoved reacts to the boss entering a vat, and CanMove keeps him from
 * wandering off during his own activation. Closing a vat is the fighters' interaction and only
 * resets its state.
 */
namespace Ostrovane.Decks;

/// <summary>The rules card and the vats.</summary>
internal sealed partial class PoisonTheWellCard
{
    private const int LossCount = 5;

    public override async Task DoSetup()
    {
        await base.DoSetup();
        var vatId = Cards.IdsOf(CardRef.VandalPoisonVats)[0];
        // The vats card leaves the deck before the shuffle at the end, so it is not shuffled in
        // with the events.
        if (await DrawForSetup(vatId) is { } vats)
            GetStage().AddCardToPlayArea(vats);
        foreach (var color in ObjectiveColors)
            await SpawnObjectiveToken(vatId, color, effects: false);
        GetStage().GetDeck().ShuffleDeck();
    }

    /// <summary>Poisons a vat. The game is lost with the last one.</summary>
    public async Task SetObjectiveActive(BoardToken objective)
    {
        objective.GetObjectiveCard()!.SetActive(true);
        PlaySound(SoundManager.Effect.Liquid);
        ShowEffect(VFXManager.Effect.GreenRoundSplat, objective);
        await Time.Wait(0.5f);

        var count = ActiveObjectives.Count;
        await Tell(count == 1 ? "1 VANDAL POISON VAT is active!" : $"{count} VANDAL POISON VATS are active!");
        // The count is read again, since the message above is awaited. LossCount must match the
        // number of vats spawned in DoSetup.
        if (ActiveObjectives.Count == LossCount)
            _gameManager.ShowGameOver(false, $"All {LossCount} VANDAL POISON VATS are active.");
    }

    public override async Task HandleTokenMoved(BoardToken token, Hex? fromHex, Hex? toHex, bool isMove)
    {
        if (token.GetCharacter() is EnemyModel && toHex?.GetObjectiveToken() is { } vat && !vat.GetObjectiveCard()!.IsActive())
            await ReactToMove(isMove, () => SetObjectiveActive(vat));
    }

    /// <summary>In his own activation the boss does not stray from the next vat. An attack that he so misses gives him defense.</summary>
    public override bool CanMove(BoardToken? token, List<Hex> path, int willAttackRange, bool retreating)
    {
        // The rule covers only the boss while his own card is being resolved; moves caused by
        // other cards are free.
        if (token?.GetCharacter() is not EnemyModel boss || _gameManager.GetCardBeingResolved() != boss.GetMainCard())
            return true;
        if (retreating || path is not [.., var goal] || !IsAwayFromVats(token, goal))
            return true;

        Log($"Blocked {boss.GetMainCard().GetDisplayName()} move");
        // Asking has an effect: a blocked move that would have brought a target into range gives
        // the defense at once. If he already had a target, or the goal offers none, the move is
        // just refused.
        if (!HasTarget(token.GetHex()) && HasTarget(goal))
            boss.AddDefense(Defense.Type.Random, 2);
        return false;

        bool HasTarget(Hex? from) => _board.GetFighterTokens(from, willAttackRange, isPlayerFightersOnly: false).Count > 0;
    }

    /// <summary>
    /// A goal counts as away only if it is farther from every one of the tied nearest vats. From
    /// distance 2, a goal at 3 is away and one at 2 is not. With no inactive vat left, nothing is
    /// away and he moves freely.
    /// </summary>
    private bool IsAwayFromVats(BoardToken boss, Hex goal) =>
        GetNearestInactiveObjectives(boss) is { Count: > 0 } vats
        && vats.TrueForAll(vat => _board.GetHexDistance(goal, vat.GetHex()) > _board.GetTokenDistance(boss, vat));

    private async Task ActivateStageRules()
    {
        foreach (var fighter in _board.GetFighterTokens())
        {
            // One active vat within 3 spaces is enough, and more of them do not add damage: a
            // fighter near two still suffers 1.
            if (_board.GetObjectiveTokens(fighter, 3, onlyInactive: false, onlyActive: true).Count == 0)
                continue;

            await Hit(fighter, Poison(SoundManager.Effect.GasLeakBurst));
            await Time.Wait(0.5f);
        }
    }

    private async Task ActivateVandalPoisonVats()
    {
        await MoveBossToNearestInactiveObjective(3);
        // The vat's state does not matter here, because one he has just entered may already have
        // turned active.
        if (GetObjectiveUnder(_gameManager.GetEnemy()) == null)
            await DrawAndShow();
    }

    private void InteractVandalPoisonVats(FighterModel fighter)
    {
        if (GetObjectiveUnder(fighter) is not { } vat || !vat.IsActive())
            return;

        PlaySound(SoundManager.Effect.GearMovement);
        ShowEffect(VFXManager.Effect.DustPoof, vat.GetToken());
        vat.SetActive(false);
    }

    private Task MoveBossToNearestInactiveObjective(int distance) =>
        MoveTowardInactiveObjective(_gameManager.GetEnemy().GetToken(), distance, "Select the objective to move towards.");

    private static Attack Poison(SoundManager.Effect sound) => new(Attack.Type.Direct, 1, sound, VFXManager.Effect.HitGreen);
}
