/*
 * Carries out the effects of Gabriel's cards at the start of a turn and on exhaust, feint, action,
 * play and activation. Most effects branch on _isUpgraded, where the upgrade raises a number,
 * grants both halves of a choice or adds a step. Strikes are collected into a list, offered to the
 * player and played through PlayAsBonus, so the moment at which the list is taken decides which
 * cards qualify. Many steps wait for the player or for damage, which is why targets can be null
 * and are checked again before later steps use them.
 */
namespace Ostrovane.Decks;

/// <summary>What Gabriel's tactics, abilities and story cards do.</summary>
internal sealed partial class GabrielCard
{
    private const int GracieMasterFeintHeal = 3;
    /// <summary>
    /// Only the upgraded card gets this first move, taken before the enemy is chosen.
    /// </summary>
    private const int BaianaRunUp = 2;
    private const int BaianaSpaces = 3;

    // The numbers that an upgrade changes, as the printed rules name them too.
    private int GroundFighterFeintDefense => Upgraded(5, 4);
    /// <summary>
    /// Upgraded takes the upgraded value first: 4 damage when upgraded, 2 when plain.
    /// </summary>
    private int WristlockDamage => Upgraded(4, 2);
    private int BaianaDamage => Upgraded(4, 3);
    private int BackMountDice => Upgraded(3, 2);
    private int BackMountDefense => Upgraded(4, 3);

    /// <summary>
    /// Being engaged only changes the upgraded amount: 3 next to an enemy, otherwise 2. The plain
    /// card takes 1 from an engaged enemy instead.
    /// </summary>
    private Task StartTurnGroundFighter() => _isUpgraded ? GainDefense(IsEngaged ? 3 : 2) : TakeEngagedDefense(1);

    private Task ExhaustGroundFighter() => GainStrike(GetStrikeCardsInDiscard(), "Choose the discarded Strike card to gain.");

    private async Task FeintGroundFighter()
    {
        GetFighter().AddDefense(Defense.Type.Random, GroundFighterFeintDefense);
        PlaySound(SoundManager.Voice.Light);
        if (!_isUpgraded)
            return;

        await _gameManager.ZoomCardsCustomAction(GetStrikeCardsInDiscard(), required: 1, max: 1,
            $"{GetDisplayName()}: Choose the discarded Strike card to play.", "PLAY CARD", (strike, minimizeCard) =>
            {
                // By way of the hand, where some Strikes stay after their effect.
                GetFighter().AddCardToHand(strike);
                return PlayAsBonus(strike, minimizeCard);
            });
    }

    /// <summary>GRACIE MASTER adds general damage, or turns other damage into it.</summary>
    private async Task ImproveAttack(Attack attack)
    {
        if (!_isUpgraded)
        {
            // General damage is left out because converting it would change nothing; an attack
            // with no other kind ends here without a question.
            var types = attack.GetDamageTypes().FindAll(type => type != Attack.Type.General);
            if (types.Count == 0)
                return;

            // SKIP comes last, so its index equals types.Count. With Punch and Kick the answers
            // are 0 for Punch, 1 for Kick and 2 for SKIP.
            string[] options = [.. types.Select(type => $"1 {type}".ToUpperInvariant()), "SKIP"];
            var answer = await _gameManager.AskQuestion($"Convert 1 damage to General damage: {attack.GetSummary()}", options);
            if (answer == types.Count)
                return;

            attack.RemoveDamage(types[answer], 1, this);
        }
        // Reached by both versions. The plain card has just removed 1 damage, so its total stays
        // the same, while the upgraded card's total rises by 1.
        attack.AddDamage(Attack.Type.General, 1, this);
    }

    private async Task ExhaustGracieMaster()
    {
        var gabriel = GetFighter();
        // Only a plain card next to an enemy offers 2; the upgraded card gives 1 but heals as
        // well.
        var defense = !_isUpgraded && IsEngaged ? 2 : 1;
        // The question is put only to a plain card whose fighter has wounds. Without wounds
        // healing would be wasted, so defense is taken unasked.
        var isDefense = _isUpgraded || gabriel.GetWounds() == 0
            || await Confirm("Gain defense or heal?", $"{defense} DEFENSE", "HEAL 1");
        if (isDefense)
            await GainDefense(defense);
        if (_isUpgraded || !isDefense)
            HealQuietly(1, gabriel);
        PlaySound(SoundManager.Voice.Light);
    }

    private Task FeintGracieMaster()
    {
        HealQuietly(GracieMasterFeintHeal, GetFighter());
        return Task.CompletedTask;
    }

    private async Task DoActionWristlock()
    {
        // A Strike that is only drawn now cannot be played.
        var strikes = GetStrikeCardsInHand();
        // Confirm gives true for PLAY STRIKE, hence the negation. A plain card with no Strike in
        // hand draws without asking, and an upgraded card does both, drawing first.
        var isDraw = _isUpgraded || strikes.Count == 0
            || !await Confirm("Play 1 Strike card or draw 1 card?", "PLAY STRIKE", "DRAW CARD");
        if (isDraw)
            await DrawAndShow();
        if (_isUpgraded || !isDraw)
            await PlayStrike(strikes);
    }

    private async Task ExhaustWristlock()
    {
        // The plain card reaches only adjacent minions without defense; the upgraded one ignores
        // their defense.
        var minions = _board.GetMinionTokens(GetFighter(), 1).FindAll(token => _isUpgraded || token.GetCharacter()!.GetDefense() == 0);
        var minion = await PickTarget(minions, "Choose a minion to exhaust.");
        PlaySound(SoundManager.Voice.Light);
        if (minion != null)
        {
            Stun(minion);
            await Time.Wait(0.5f);
        }
        // The heal does not depend on the minion: it also happens when none was chosen.
        HealQuietly(1, GetFighter());
    }

    private async Task FeintWristlock()
    {
        // The character is taken from the token before the hit, so its health and defense can be
        // read afterwards even if the token has left the board.
        if (await PickEngagedEnemy("Choose an enemy to damage.") is not { } target || target.GetCharacter() is not { } enemy)
            return;

        await Hit(target, GetDefaultAttackEffects(Attack.Type.Direct, WristlockDamage));
        if (enemy.GetHealth() == 0)
            GetFighter().AddDefense(enemy.GetAllDefense());
    }

    private async Task PlayBackAlleyBaiana()
    {
        if (_isUpgraded)
            await MoveUpTo(BaianaRunUp);

        // Chosen after the run-up, so the enemies next to the new space count.
        var target = await PickEngagedEnemy("Select the enemy to target.");
        target?.SetTargeted(true);
        // Without a space the enemy is off the board while the fighter moves. With no target both
        // calls are skipped, and the move below still takes place.
        target?.SetHex(null, isMove: false);
        await MoveUpTo(BaianaSpaces);

        // The enemy may have fallen while it was carried.
        if (target == null || target.IsRemoved)
            return;

        var spaces = _board.GetEmptyAdjacentHexes(GetFighter().GetToken().GetHex(), isReturnClosestIfNone: true);
        var space = await PickHex(spaces, "Select the space to place the enemy.");
        // Checked again because the game may have ended or the enemy been removed during the
        // choice. Past this point a missing space is an error, so the next line throws.
        if (IsGameOver || target.IsRemoved)
            return;

        target.SetHex(space ?? throw new InvalidOperationException("Target Hex Required"), isMove: false);
        // Kept in a variable because the defense spent against it is read from the same object
        // after the hit, and becomes the fighter's own.
        var slam = new Attack(Attack.Type.General, BaianaDamage, SoundManager.Effect.HitEarth, VFXManager.Effect.HitSlam);
        await Hit(target, slam);
        GetFighter().AddDefense(slam.GetDefenseSpent());
    }

    private async Task PlayBackMountSetup()
    {
        // The count includes Gabriel, who is next to the enemy, so 2 means that at least one
        // partner stands there too.
        var flanked = EnemiesWithin(1).FindAll(enemy => _board.GetFighterTokens(enemy, 1).Count >= 2);
        if (await PickTarget(flanked, "Select an enemy to target.", required: false) is { } target)
        {
            await LetPartnerAttack(target);
            return;
        }

        // The result only decides whether the voice plays; the draw follows either way.
        if (await TakeEngagedDefense(BackMountDefense, "Choose a target to gain defense from."))
            PlaySound(SoundManager.Voice.Light);
        // The draw comes before the Strikes are collected, so a Strike drawn here can be played at
        // once, unlike with DoActionWristlock.
        await DrawAndShow();

        // No Strike may discard this card in its own place.
        SetCurrentArea(null, null);
        await PlayBackMountStrikes();
    }

    private async Task LetPartnerAttack(BoardToken target)
    {
        // Removes Gabriel's own token, so that the attack falls to another fighter.
        var partners = _board.GetFighterTokens(target, 1).FindAll(token => token != Actor);
        if (await PickFigure(partners, "Select a fighter to perform the attack.", required: false) is { } partner)
            await DoFighterDiceAttack(partner, [target], Attack.Type.Direct, BackMountDice);
    }

    /// <summary>One Strike must be played; after it, the upgraded card offers another of those that were held with it.</summary>
    private async Task PlayBackMountStrikes()
    {
        var strikes = GetStrikeCardsInHand();
        await Offer(required: 1);
        if (_isUpgraded)
            await Offer(required: 0);

        // Each offer keeps only listed Strikes that are still in hand. A Strike gained during the
        // first one is not on the list and cannot be chosen in the second.
        Task Offer(int required) => _gameManager.ZoomCardsCustomAction(
            strikes.FindAll(GetFighter().GetCardsInHand().Contains), required, max: 1,
            $"{GetDisplayName()}: Choose a Strike card to play.", "PLAY CARD", (strike, minimizeCard) =>
            {
                // Some Strikes stay in hand after their effect, and without this the same one
                // could be chosen twice. Holding A and B and playing A leaves only B for the
                // second offer.
                strikes.Remove(strike);
                return PlayAsBonus(strike, minimizeCard);
            });
    }

    private async Task ExhaustLetterFromRegina()
    {
        PlaySound(SoundManager.Voice.Light);
        // Next to 2 enemies the fighter gains 2 power; next to none, the card heals 1 instead.
        if (IsEngaged)
            await GetFighter().AddPower(EnemiesWithin(1).Count);
        else
            HealQuietly(1, GetFighter());
    }

    private async Task ActivateRansomNote()
    {
        var gabriel = GetFighter();
        // The player is asked only when there is both power and defense. With power alone it pays
        // power, and with no power it always goes to the defense branch.
        var payWithPower = gabriel.GetPower() > 0
            && (gabriel.GetDefense() == 0 || await Confirm("Discard power or defense?", "1 POWER", "1 DEFENSE"));
        if (payWithPower)
            gabriel.RemovePower(1);
        else
            await DiscardDefense(gabriel, 1);
    }
}
