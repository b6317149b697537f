/*
 * Carries out Tiger's character actions, attacks and abilities as asynchronous steps that wait for
 * the player's choices. AttackAdjacent returns the token to follow up on, or null, and a throw or
 * push happens only when there is one. KnockBack serves both the charged action and the dropkick,
 * which differ in distance and damage type. OfferEnMemoria stands apart: ModifyAttack calls it,
 * and it trades a point of damage for a count on the story card.
 */
namespace Ostrovane.Decks;

/// <summary>What Tiger's character card, his attacks and his abilities do.</summary>
internal sealed partial class TigerAzulesCard
{
    private const int ThinTheHerdSpaces = 6;
    private const int BestialRoarRange = 4;
    private const int HyperAwarenessDraws = 3;

    // The numbers that an upgrade changes, as the printed rules name them too.
    private int StrikeDice => Upgraded(3, 2);
    /// <summary>
    /// A range of 1 means adjacent, and the printed rules word the basic card that way.
    /// </summary>
    private int SuplexRange => Upgraded(3, 1);
    private int ClotheslineSpaces => Upgraded(4, 2);
    private int ClotheslineRange => Upgraded(2, 1);
    private int ClotheslineTokens => Upgraded(2, 1);
    private int DropkickSpaces => Upgraded(5, 2);
    private int BestialRoarAmount => Upgraded(3, 1);

    private async Task DoActionIsolatingHold()
    {
        await AttackAdjacent(Attack.Type.Grapple, diceCount: 2);
        // The enemies are gathered after the attack, and the discard is offered for each adjacent
        // one, whether or not it was the target.
        foreach (var enemy in FiguresOf(EnemiesWithin(1)))
            await OfferDefense(enemy, 1);
    }

    private async Task DoActionThinTheHerd()
    {
        if (await AttackAdjacent(Attack.Type.Grapple, diceCount: 3) is { } target)
            await KnockBack(target, ThinTheHerdSpaces, Attack.Type.Direct);
    }

    private async Task PlayRollingSuplex()
    {
        if (await AttackAdjacent(Attack.Type.Grapple, StrikeDice) is not { } target)
            return;

        // Declining this choice ends the effect, so Tiger's own leap is on offer only after a
        // space was chosen for the target.
        if (await AskLanding(GetFighter().GetToken().GetHex(), SuplexRange, "Select the space to place the target.") is not { } slam)
            return;

        // A target that fell to the attack is not placed, but the slam and Tiger's landing still
        // follow, because they depend on the chosen space and not on the token.
        if (IsStanding(target))
            target.SetHex(slam, isMove: false);
        PlaySound(SoundManager.Effect.HitEarth);
        ShowEffect(VFXManager.Effect.HitSlam, slam);
        if (await AskLanding(slam, 1, "Select the space to place TIGER AZULES.") is { } landing)
            LandOn(landing);

        // Offers only empty spaces and lets the player decline, which comes back as null.
        async Task<Hex?> AskLanding(Hex? center, int range, string instructions)
        {
            await Time.Wait(0.25f);
            return await _board.PlayerToChooseHex(_board.GetHexesInRange(center, range, isEmptyOnly: true), instructions, required: false);
        }
    }

    private async Task PlayLeapingClothesline()
    {
        await MoveUpTo(ClotheslineSpaces);
        await AttackAdjacent(Attack.Type.Punch, StrikeDice);
        // Counted around the space where Tiger ends, after the move and the attack, and whatever
        // the attack did. With 3 enemies in range an upgraded card gives 3 * 2 = 6 tokens.
        GetFighter().AddDefense(Defense.Type.Grapple, EnemiesWithin(ClotheslineRange).Count * ClotheslineTokens);
    }

    private async Task PlayLoadedDropkick()
    {
        if (await AttackAdjacent(Attack.Type.Kick, StrikeDice) is { } target)
            await KnockBack(target, DropkickSpaces, Upgraded(Attack.Type.Direct, Attack.Type.General));
    }

    /// <summary>The spaces that the target cannot fly become damage, to it and to the enemies around it.</summary>
    private async Task KnockBack(BoardToken target, int spaces, Attack.Type damageType)
    {
        var path = _board.GetRetreatPath(target, GetFighter().GetToken(), spaces);
        await target.Move(path);

        // The path holds only the steps that the target can take. A push of 6 with a path of 4
        // leaves 2 damage, and a full path leaves none.
        var damage = spaces - path.Count;
        if (damage == 0 || !IsStanding(target))
            return;

        ShowEffect(VFXManager.Effect.HitSlam, target);
        // The enemies are looked up only now, so they are those around the space where the target
        // came to rest.
        await ResolveFighterAttackResult(GetFighter(), _board.GetEnemyTokens(target, 1), new Attack(damageType, damage));
    }

    private async Task PlayBestialRoar()
    {
        // The list is taken once and each chosen token leaves it, so no enemy is picked twice and
        // one that comes into range later is not added.
        var enemies = EnemiesWithin(BestialRoarRange);
        var startled = 0;
        while (await AskTarget(enemies, "Select an enemy to discard defense and move.") is { } target)
        {
            enemies.Remove(target);
            // A token without a character is used up but earns no power.
            if (target.GetCharacter() is not { } enemy)
                continue;

            _board.HighlightToken(target);
            await DiscardDefense(enemy, BestialRoarAmount);
            await MoveUpTo(target, BestialRoarAmount, $"Select the path to move {enemy.GetMainCard().GetDisplayName()}.");
            startled++;
        }

        _board.HighlightFighter(GetFighter());
        await GetFighter().AddPower(startled);
        PlaySound(SoundManager.Voice.Light);
    }

    private Task PlayHyperAwareness()
    {
        // It is not among the cards that it lets Tiger play.
        SetCurrentArea(null, null);
        return _isUpgraded ? AlertEachFighter() : DealCardsAndPlay();
    }

    private async Task DealCardsAndPlay()
    {
        // The choice is made anew for each draw, so one fighter may take all three cards.
        for (var draw = 0; draw < HyperAwarenessDraws; draw++)
            await ChooseFighterToDrawCard("Select a fighter to draw a card.");
        await PlayCardFromHand(GetFighter());
    }

    private async Task AlertEachFighter()
    {
        // The fighter who draws and the one who acts are chosen separately. Declining to pick
        // someone moves on to the next fighter and does not end the card.
        foreach (var fighter in _gameManager.GetFighters())
        {
            await DrawAndShow(fighter);
            await GainDefense(2, fighter, isRequired: false);
            if (await PickFighter("Select a fighter to play a card or perform an action.") is not { } acting)
                continue;

            var isPlay = await Confirm("Play a card or perform an action?", "PLAY CARD", "ACTION");
            await (isPlay ? PlayCardFromHand(acting) : PerformBonusAction(acting));
        }
    }

    /// <summary>In one part of his story Tiger may hold back 1 of the damage that he deals; the story's card collects it.</summary>
    private async Task OfferEnMemoria(CharacterModel defender, Attack attack)
    {
        // The pattern also fails when there is no story or no current part, so those cases leave
        // here too.
        if (_gameManager.GetStory()?.GetCurrentPart() is not EnMemoriaStoryCard { Part: HeroStoryCard.CardRef.Part3A } part)
            return;
        if (defender.GetToken()?.IsEnemyToken() != true || !IsDealtByTiger(attack))
            return;

        // A question has room for five options.
        var types = attack.GetDamageTypes().Take(4).ToList();
        var question = $"EN MEMORIA: -1 damage to {defender.GetDisplayName()} (from {attack.GetSummary()})?";
        var answer = await _gameManager.AskQuestion(question, [.. types.Select(type => $"{type}"), "SKIP"]);
        // The answer is an index into the options, with SKIP last: for 2 damage types, 0 and 1
        // name a type and 2 is SKIP.
        if (answer == types.Count)
            return;

        attack.RemoveDamage(types[answer], 1);
        part.IncreaseGenericCounter(1);
    }

    /// <summary>
    /// When the attack does not name Tiger, the card being resolved decides. The arms are tried in
    /// order: an AllyRivalCard is ruled out before its assigned character could be compared with
    /// Tiger.
    /// </summary>
    private bool IsDealtByTiger(Attack attack) => attack.GetAttacker() == GetFighter() || _gameManager.GetCardBeingResolved() switch
    {
        TigerAzulesCard or LootCard => true,
        null or AllyRivalCard => false,
        var card => card.GetAssignedCharacter() == GetFighter(),
    };
}
