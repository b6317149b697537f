namespace Ostrovane.Decks;

/// <summary>
/// What the abilities are made of. A figure can fall in the middle of its own ability. Its card has no token then, so that
/// these verbs find nobody and do nothing: the ability has ended.
/// </summary>
internal partial class AllyRivalCard
{
    private const float Beat = 0.5f;

    private bool HasFallen => GetToken() == null;

    private bool IsEngaged => GetToken()?.IsEngaged() == true;

    /// <summary>The look of a plain blow, to which the figure may add a sweep around itself.</summary>
    private static Attack Blow(VFXManager.Effect sweep = VFXManager.Effect.None) =>
        new(SoundManager.Effect.Hit, VFXManager.Effect.HitAction, sweep);

    private static Attack SwordSweep() => new(SoundManager.Effect.Hit, VFXManager.Effect.SwordHit, VFXManager.Effect.SwordCircle);

    private static Attack KemonoNova() =>
        new(SoundManager.Effect.HitElectric, VFXManager.Effect.ElectrifyGreen, VFXManager.Effect.LightningNovaGreen);

    private static Attack DariusWhirl() => new(SoundManager.Effect.Hit, VFXManager.Effect.HitSmall, VFXManager.Effect.SwordCircleBig);

    private static Attack LeetaStab() => new(Attack.Type.Direct, 1, SoundManager.Effect.Hit, VFXManager.Effect.HitAction);

    private List<BoardToken> EnemiesWithin(int range) => _board.GetEnemyTokens(GetToken(), range);

    /// <summary>The player's own fighters, without the rest of their side.</summary>
    private IEnumerable<FighterModel> FightersWithin(int range) =>
        UntilFallen(FightersOf(_board.GetFighterTokens(GetToken(), range, isPlayerFightersOnly: true)));

    /// <summary>The targets one after the other, for as long as the figure stands.</summary>
    private IEnumerable<T> UntilFallen<T>(List<T> targets) => targets.TakeWhile(_ => !HasFallen);

    /// <summary>The figure rolls its dice against the other side. Gives the tokens attacked.</summary>
    private async Task<List<BoardToken>> DoAttack(int targetCount, int targetRange, Attack? bonusDamage = null, int bonusDice = 0) =>
        HasFallen
            ? []
            : await DoEnemyDiceAttack(_allyRivalCharacter, targetCount, targetRange, AttackDice + bonusDice, bonusDamage,
                targetFighters: !_isAlly);

    /// <summary>The same against targets that are settled already.</summary>
    private async Task<List<BoardToken>> DoAttack(List<BoardToken> targets, Attack? bonusDamage = null)
    {
        await DoEnemyDiceAttack(_allyRivalCharacter, targets, AttackDice, bonusDamage);
        return targets;
    }

    /// <summary>The attack of most characters, on 1 opponent next to them. Null when nobody was attacked.</summary>
    private async Task<BoardToken?> AttackAdjacent(Attack? bonusDamage = null) =>
        (await DoAttack(targetCount: 1, targetRange: 1, bonusDamage)).FirstOrDefault();

    /// <summary>Damage without dice, for one after the other, unseen and unheard unless it is given a look.</summary>
    private async Task DamageEach(List<BoardToken> targets, Attack.Type type, int damage, Attack? look = null)
    {
        look ??= Attack.Silent();
        foreach (var target in UntilFallen(targets))
            await Hit(target, new Attack(type, damage, look.GetSoundEffect(), look.GetTargetVFXEffect()), skipVFXDelay: true);
    }

    private Task DamageAdjacentFighter(Attack attack) =>
        DamageOneOf(_board.GetFighterTokens(GetToken(), 1), attack, "Select the fighter to damage.");

    private Task DamageAdjacentEnemy(Attack attack) => DamageOneOf(EnemiesWithin(1), attack, "Select the enemy to damage.");

    private async Task DamageOneOf(List<BoardToken> candidates, Attack attack, string instructions)
    {
        if (await PickTarget(candidates, instructions) is { } target)
            await Hit(target, attack);
    }

    private void GainRandomDefense(int amount)
    {
        if (!HasFallen)
            _allyRivalCharacter.AddDefense(Defense.Type.Random, amount);
    }

    /// <summary>SHIN YOKAI's rest.</summary>
    private void HealAndGainDefense()
    {
        if (!HasFallen)
            HealQuietly(1, _allyRivalCharacter);
        GainRandomDefense(1);
    }

    private Task AdvanceToClosestFighter(int range) =>
        MoveTowardOneOf(GetToken(), _board.GetClosestFighterTokens(GetToken(), 1, 0), range, "Select the fighter to move to.");

    private Task AdvanceToClosestEnemy(BoardToken token, int range) =>
        MoveTowardOneOf(token, _board.GetClosestEnemyTokens(token, 1, 0), range, "Select the enemy to move to.");

    private async Task AdvanceToEngageMostFighters(int range)
    {
        if (GetToken() is { } token && await _board.GetHexToEngageMostFighters(token, range) is { } space)
            await MoveToward(token, space, range);
        else
            await AdvanceToClosestFighter(range);
    }

    /// <summary>Shows an effect on the figure and leaves the player a moment to see it.</summary>
    private Task ShowOnFigure(VFXManager.Effect effect)
    {
        ShowEffect(effect, GetToken());
        return Time.Wait(Beat);
    }
}
