/*
 * Carries out the effects of Juan's cards, with a method for each way of using a kind, awaited
 * from the Resolve methods. The effects ask the player for targets, fighters or a yes or no, and
 * await each answer before they go on. They share the loaded shells through GainAmmo, SpendAmmo
 * and IsLoaded. SpendAmmo does not itself test for a loaded shell, so each effect relies on a
 * check made before it, either in the effect or in CanPlayCard.
 */
namespace Ostrovane.Decks;

/// <summary>What Juan's cards do.</summary>
internal sealed partial class JuanCard
{
    private const int ShellDamage = 4;
    private const int DiplomacyRange = 4;
    private const int KickbackBlast = 2;
    private const int FeintDefense = 3;
    private const int ScattershotTargets = 3;
    private const int ScattershotDamage = 3;
    private const int ScattershotSpaces = 2;
    private const int CutEmDownDamage = 3;

    // The numbers that an upgrade changes, as the printed rules name them too.
    private int StrikeDice => Upgraded(3, 2);
    /// <summary>
    /// GainAmmo stops at a full shotgun, so 2 is an upper limit: with 1 shell already loaded, only
    /// 1 more goes in.
    /// </summary>
    private int ReloadingShells => Upgraded(2, 1);
    private int NothingToLoseDice => Upgraded(2, 1);
    private int KickbackRetreat => Upgraded(2, 1);
    private int ShotRange => Upgraded(6, 4);
    private int ConArtistSpaces => Upgraded(3, 2);
    private int CutEmDownRange => Upgraded(3, 1);

    private async Task DoActionHotLead()
    {
        GainAmmo();
        await ChooseFighterToDrawCard();
        await ChooseFighterToPlayCard();
    }

    private async Task DoActionDoubleBarreledDiplomacy()
    {
        GetFighter().AddDefense(Defense.Type.Random, 3);
        // Each round asks anew, so 2 loaded shells allow up to 2 shots at different enemies.
        // OfferShot spends a shell only once a target is picked; without one the count stays as it
        // was and the question returns until the player skips. IsGameOver is tested because a shot
        // may have ended the game.
        while (IsLoaded && !IsGameOver && await Confirm("Spend ammo to damage an enemy?", "SPEND AMMO", "SKIP"))
            await OfferShot(DiplomacyRange);
    }

    private async Task PlayReloading()
    {
        await AttackAdjacent(Attack.Type.Grapple, diceCount: 3);
        // Read before anything is loaded, so that a shotgun filled by this very card does not
        // count as full. With 1 shell loaded, a plain card may load the second but gives no draw;
        // an upgraded card draws in either case.
        var wasFull = GetEmptyCount() <= 0;
        if (!wasFull && await Confirm("Reload ammo?", "RELOAD", "SKIP"))
            GainAmmo(ReloadingShells);
        if (wasFull || _isUpgraded)
            await ChooseFighterToDrawCard();
    }

    private async Task PlayNothingToLose()
    {
        // The dice are counted before the attack: with both shells empty a plain card rolls 1 + 2
        // = 3 and an upgraded one 2 + 2 = 4.
        var target = await AttackAdjacent(Attack.Type.Punch, NothingToLoseDice + GetEmptyCount());

        // Not among the cards that it offers.
        SetCurrentArea(null, null);
        if (IsStanding(target))
            await ChooseFighterToPlayCard();
    }

    private async Task PlayKickback()
    {
        var target = await AttackAdjacent(Attack.Type.Kick, StrikeDice);
        if (!IsStanding(target))
            return;

        if (await Confirm("Retreat the target?", "RETREAT", "SKIP"))
            await Retreat(target, KickbackRetreat);
        if (!IsLoaded || !await Confirm($"Spend ammo to damage the target {Upgraded(" area", "")}?", "SPEND AMMO", "SKIP"))
            return;

        SpendAmmo();
        // The blast is measured here, after any retreat, so it spreads from the space where the
        // target now stands.
        await FireShotgun(_isUpgraded ? _board.GetEnemyTokens(target, KickbackBlast) : [target], Attack.Type.General, ShellDamage);
    }

    private async Task DoActionProvideCover()
    {
        await OfferShot(ShotRange);
        if (await ChooseFighterToDrawCard() is { } fighter && _isUpgraded)
            fighter.AddDefense(Defense.Type.Random, 1);
    }

    private async Task FeintProvideCover()
    {
        GainAmmo(Shells);
        if (await PickFighter($"Select the fighter to gain {FeintDefense} defense.") is { } fighter)
            await GainDefense(FeintDefense, fighter);
    }

    private Task ExhaustConArtist() => MoveUpTo(ConArtistSpaces);

    private async Task DoActionConArtist()
    {
        if (await ChooseFighterToDrawCard() is not { } fighter)
            return;

        // The power comes before the bonus action, so the fighter already has it while acting.
        if (_isUpgraded)
            await fighter.AddPower(1);
        await PerformBonusAction(fighter);
    }

    private async Task FeintConArtist()
    {
        if (await PickTarget(_board.GetMinionTokens(), "Select the minion to exhaust.") is not { } minion)
            return;

        minion.GetCharacter()!.GetMainCard().SetExhausted(true);
        if (_isUpgraded)
            await Hit(minion, GetDefaultAttackEffects(Attack.Type.Direct, 1));
    }

    private Task ExhaustStreetTough()
    {
        HealQuietly(1, GetFighter());
        PlaySound(SoundManager.Voice.Light);
        if (_isUpgraded)
            GetFighter().AddDefense(Defense.Type.Random, 1);
        return Task.CompletedTask;
    }

    private Task FeintStreetTough() => GainDefense(FeintDefense);

    private async Task PlayScattershot()
    {
        // CanPlayCard has made sure of a loaded shell. This one shell pays for the whole volley,
        // however many targets are picked.
        SpendAmmo();
        var targets = await PickTargets(EnemiesWithin(ShotRange), ScattershotTargets, $"Select {ScattershotTargets} enemies to damage.");
        await FireShotgun(targets, Attack.Type.General, ScattershotDamage);
        // The filter is lazy, so each target is tested just before its own push, after the earlier
        // pushes are done.
        foreach (var target in targets.Where(target => IsStanding(target)))
            await PushAway(target);
        _board.HighlightFighter(GetFighter());

        // An upgraded card skips the question and gets both benefits. A plain one gets 2 defense
        // or the move, depending on the answer.
        var isDefense = _isUpgraded || await Confirm($"Gain 2 random defense or move {ScattershotSpaces} spaces.", "DEFEND", "MOVE");
        if (isDefense)
            GetFighter().AddDefense(Defense.Type.Random, 2);
        if (_isUpgraded || !isDefense)
            await MoveUpTo(ScattershotSpaces);
    }

    private async Task PushAway(BoardToken enemy)
    {
        _board.HighlightToken(enemy);
        var name = enemy.GetCharacter()!.GetMainCard().GetDisplayName();
        if (!await Confirm($"Move {name} {ScattershotSpaces} spaces away?", "MOVE", "SKIP"))
            return;

        var spaces = GetHexesFartherFromFighter(enemy, ScattershotSpaces);
        if (await _board.PlayerToChooseHex(spaces, $"Select the space to move {name}.", required: false) is { } space)
            await MoveToward(enemy, space, ScattershotSpaces);
    }

    /// <summary>The spaces that a token can walk to within a range and that are farther from Juan than its own.</summary>
    public List<Hex> GetHexesFartherFromFighter(BoardToken token, int range)
    {
        var juan = GetFighter().GetToken();
        var distance = _board.GetTokenDistance(juan, token);
        // With the token 2 spaces from Juan, spaces at distance 3 or more remain. The path test
        // then drops those whose walk around obstacles does not arrive within the range.
        return _board.GetHexesInRange(token.GetHex(), range, isEmptyOnly: true)
            .FindAll(hex => _board.GetHexDistance(juan.GetHex(), hex) > distance)
            .FindAll(hex => _board.GetPath(token, hex, range).LastOrDefault() == hex);
    }

    private async Task PlayCutEmDown()
    {
        SpendAmmo();
        if (await PickTarget(EnemiesWithin(CutEmDownRange), "Select the enemy to damage.") is { } target)
        {
            await FireShotgun([target], Attack.Type.Direct, CutEmDownDamage);
            // The target may have lost its character to the shot, and then there is no defense
            // left to take.
            if (target.GetCharacter() is { } enemy)
                await TakeDefense(enemy, 3);
        }

        // The move comes before the attack, so the attack is made from the new position. Both
        // follow even if no target was picked for the shot.
        if (_isUpgraded)
            await MoveUpTo(3);
        await AttackAdjacent(Attack.Type.General, StrikeDice);
    }
}
