/*
 * Takes a challenger through his states, told apart by the character his card is assigned to and
 * by the active flag. Setup brings in one per fighter and gives the boss Cull the Weak. Damage
 * turns a challenger inactive, and the boss can then fetch him with that card. While carried, he
 * rolls for execution at each activation, until a fighter frees him or he ends up attached to the
 * rules card, where the third one loses the game.
 */
namespace Ostrovane.Decks;

/// <summary>The challengers: on the map, carried by the boss, or executed and lying on the rules card.</summary>
internal sealed partial class SuddenDeathCard
{
    private const int LossCount = 3;

    public StageCard? GetObjectiveCarriedByBoss() => GetCarriedObjective(_gameManager.GetEnemy());

    public override async Task DoSetup()
    {
        await base.DoSetup();
        // This card and the chosen objectives are taken out by id before the deck is shuffled.
        if (await DrawForSetup(Cards.IdsOf(CardRef.CullTheWeak)[0]) is { } cullTheWeak)
            _gameManager.GetEnemy().AddCardToPlayArea(cullTheWeak);
        await SpawnChosenObjectivePerFighter();
        GetStage().GetDeck().ShuffleDeck();
    }

    /// <summary>Damage never defeats a challenger: the inactive side stands for his one wound.</summary>
    public override void SpecialCharacterWounded(int wounds, int excessWounds)
    {
        if (IsStanding(GetToken()))
            return;

        // The number of wounds is not read: one or five turn the side just the same. Healing is
        // left to Rouse.
        SetActive(false);
        GetToken()?.DoDeferrableFX(SoundManager.Effect.DropObject, VFXManager.Effect.DustPoof);
    }

    private async Task InteractObjective(FighterModel fighter)
    {
        if (_assignedCharacter is StageModel)
        {
            Rouse(this, VFXManager.Effect.Heal);
            _objectiveCharacter!.AddDefense(Defense.Type.Random, 3);
        }
        else if (_assignedCharacter is EnemyModel)
        {
            // The drop follows however many tokens are moved, even 0, as the card's icons say.
            await TakeDefense(fighter, 3, _objectiveCharacter!);
            await DropObjective(this, addToStagePlayArea: true);
            Rouse(this, VFXManager.Effect.SmokeSmall);
        }
    }

    private async Task ActivateObjective()
    {
        // Tested before the side, because the boss picks up inactive challengers: otherwise a
        // carried one would gain defense instead of rolling.
        if (_assignedCharacter is EnemyModel boss)
        {
            await RollForExecution(boss);
        }
        else if (!_isActive)
        {
            _objectiveCharacter!.AddDefense(Defense.Type.Random, 1);
            await Time.Wait(0.5f);
        }
        else if (GetToken() is { } token)
        {
            await AdvanceObjectiveToClosestEnemy(token, 3);
            await DoObjectiveAttack(targetCount: 1, diceCount: 2);
        }
    }

    private async Task RollForExecution(EnemyModel boss)
    {
        var roll = await _gameManager.RollDice("EXECUTION", 2, isFighterDice: false, isAutoClose: true, Attack.AutoCrit.None);
        // Only a roll with exactly one damage type executes. A missing roll compares as null,
        // which is not 1, and ends here too.
        if (roll?.GetEnemyAttack().GetDamageTypes().Count != 1)
            return;

        Log("Executed");
        _gameManager.GetSoundManager().PlaySound(SoundManager.VoiceProfile.Male2, SoundManager.Voice.Death);
        ShowEffect(VFXManager.Effect.DeathSoul, boss.GetToken());
        await Time.Wait(1);

        boss.RemoveCardFromPlayDuringActivation(this);
        GetStage().GetMainCard().AddAttachedCard(this);

        // Counted after attaching, so this challenger is included: with two on the card already,
        // it gives 3 and the game is lost.
        var executed = CountExecuted();
        await Tell(executed == 1 ? "1 NEW CHALLENGER has been executed!" : $"{executed} NEW CHALLENGERS have been executed!");
        if (executed >= LossCount)
            _gameManager.ShowGameOver(false, $"{LossCount} NEW CHALLENGERS have been executed.");
    }

    private async Task ActivateCullTheWeak()
    {
        var boss = _gameManager.GetEnemy();
        if (await PickTarget(NearestToBoss(InactiveObjectives), "Select the objective to move to.") is not { } challenger)
            return;

        await MoveToward(boss.GetToken(), challenger.GetHex(), 3);
        // Measured again after the walk: from 4 spaces away on a free path the boss ends adjacent
        // and can pick up, from 5 he cannot. If he already carries someone, he only moves.
        if (GetObjectiveCarriedByBoss() == null && _board.GetTokenDistance(boss.GetToken(), challenger) == 1)
        {
            _gameManager.GetSoundManager().PlaySound(SoundManager.VoiceProfile.Male2, SoundManager.Voice.Light);
            ShowEffect(VFXManager.Effect.DustPoof, challenger);
            boss.AddCardToPlayArea(challenger.GetObjectiveCard()!);
            _board.RemoveToken(challenger);
        }
        await Time.Wait(0.5f);
    }

    /// <summary>A challenger turns active and loses his wound.</summary>
    private void Rouse(StageCard challenger, VFXManager.Effect effect)
    {
        challenger.SetActive(true);
        challenger.GetObjectiveCharacter()!.RemoveWounds(1);
        ShowEffect(effect, challenger.GetToken());
    }

    private List<BoardToken> NearestToBoss(List<BoardToken> challengers) =>
        _board.GetClosestTokens(_gameManager.GetEnemy().GetToken(), challengers);

    /// <summary>
    /// Counts whatever is attached to the rules card, so nothing but executed challengers may be
    /// attached there.
    /// </summary>
    private int CountExecuted() => GetStage().GetMainCard().GetAttachments().Count;
}
