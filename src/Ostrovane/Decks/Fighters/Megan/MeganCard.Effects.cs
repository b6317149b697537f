/*
 * Carries out what each Megan card does once the class's Resolve overrides have picked an effect
 * by card kind. An effect mostly runs as a chain of awaited steps (attack, move, pick, damage),
 * and later steps read the board and the Chi cards in play afresh, so their order decides the
 * numbers. Channel links Megan's action to the Chi cards by running the special of each picked
 * card. Damage without dice goes through Hit for one enemy or StrikeAll for several.
 */
namespace Ostrovane.Decks;

/// <summary>What Megan's cards do.</summary>
internal sealed partial class MeganCard
{
    /// <summary>
    /// The limit is inclusive: at distance 5 the kiss still lands, at 6 it does nothing. The
    /// printed rule reads this constant too.
    /// </summary>
    private const int BigKissRange = 5;

    // The numbers that an upgrade changes, as the printed rules name them too.
    private int StrikeDice => Upgraded(3, 2);
    /// <summary>
    /// The strike, the rule text and the icon share this number. The wording "engaged with" stands
    /// for range 1 and hangs on the upgrade, so a new plain range needs new wording as well.
    /// </summary>
    private int ProjectedChiRange => Upgraded(2, 1);
    private int BarrierOfWillAmount => Upgraded(2, 1);
    private int StageDiveDamage => Upgraded(2, 1);
    private int VaultingKickSpaces => Upgraded(3, 2);

    private async Task FeetOfFury(Action? minimizeCard)
    {
        // The attack is finished before Channel collects the Chi cards, so a card that left play
        // meanwhile is not offered.
        await AttackAdjacent(Attack.Type.Kick, diceCount: 2);
        await Channel(max: 1, "Resolve the Channeled effect on a Chi card.", minimizeCard);
    }

    private async Task PatienceRewarded(Action? minimizeCard)
    {
        await AttackAdjacent(Attack.Type.Kick, diceCount: 3, new Attack(SoundManager.Effect.Hit, VFXManager.Effect.SwordCritical));
        await Time.Wait(0.5f);
        await Channel(max: 0, "Resolve the Channeled effect on any Chi cards.", minimizeCard);
    }

    /// <summary>The player sets off the Channeled effects of Chi cards in play, each once; 0 is no limit.</summary>
    private async Task Channel(int max, string instructions, Action? minimizeCard)
    {
        var chi = GetChiCardsInPlay();
        // Leaving before the card is minimized spares the player an empty choice.
        if (chi.Count == 0)
            return;

        minimizeCard?.Invoke();
        // The delegate runs on the picked card, not on this one, so the effect follows that card's
        // own upgrade.
        await _gameManager.ZoomCardsCustomAction(chi, required: 0, max, $"{GetDisplayName()}: {instructions}",
            "Channeled", (card, _) => card.DoSpecial());
    }

    private async Task FinalCut()
    {
        await AttackAdjacent(Attack.Type.Kick, StrikeDice);
        // Counted after the attack: with 3 Chi cards still in play Megan may move up to 3 spaces.
        await MoveUpTo(GetChiCardsInPlay().Count);
        // The enemies are looked up after the move, so the blow lands around the space where Megan
        // ends.
        if (_isUpgraded)
            await StrikeAll(EnemiesWithin(1), GetDefaultAttackEffects(Attack.Type.Kick, 1));
    }

    private async Task InteractProjectedChi(FighterModel fighter)
    {
        // The enemies are those next to the interacting fighter, who need not be Megan. The tokens
        // are removed first and the number taken becomes that fighter's defense.
        fighter.AddDefense(await RemoveDefenseTokensPerEnemy(_board.GetEnemyTokens(fighter, 1), 1));
        PlaySound(fighter, SoundManager.Voice.Light);
        await DrawAndShow(fighter);
        HealQuietly(1, fighter);
    }

    private async Task ExhaustProjectedChi()
    {
        await ForEachFighter(range: 3, fighter => fighter.AddPower(1));
        PlaySound(SoundManager.Voice.Light);
    }

    private Task ChannelProjectedChi() => ApplyDirectDamage(EnemiesWithin(ProjectedChiRange), 1);

    private async Task ExhaustBarrierOfWill()
    {
        // The deferral covers the whole loop and ends before the sound is played.
        using (_gameManager.Session.DeferBadges(_board))
            await ForEachFighter(range: 3, fighter => GainDefense(BarrierOfWillAmount, fighter));
        PlaySound(SoundManager.Voice.Light);
    }

    private async Task OfferStageDive()
    {
        // A refusal leaves the card in play, with its attack bonus intact.
        if (!await Confirm("Discard STAGE DIVE to damage engaged enemies?"))
            return;

        Log("Discarded");
        await ApplyDirectDamage(EnemiesWithin(1), StageDiveDamage);
        await Discard();
    }

    private async Task ChannelStageDive()
    {
        await MoveUpTo(3);
        // The choice comes after the move, so it offers the enemies engaged at the new space.
        // STAGE DIVE is a Chi card itself and counts toward its own damage while it is in play.
        if (await PickEngagedEnemy("Choose the target to damage.", required: false) is { } target)
            await Hit(target, new Attack(Attack.Type.Kick, GetChiCardsInPlay().Count, SoundManager.Effect.Hit, VFXManager.Effect.SwordFlash));
    }

    private async Task GaleForce(Action? minimizeCard)
    {
        var target = await AttackAdjacent(Attack.Type.Punch, StrikeDice);
        var chi = GetChiCardsInPlay();
        // Checked before the discard, so the player cannot pay cards for a target that has fallen.
        if (!IsStanding(target) || chi.Count == 0)
            return;

        minimizeCard?.Invoke();
        // A max of 0 sets no limit. Discarding 3 cards makes one hit of 3 direct damage, not three
        // hits.
        var discarded = await _gameManager.DiscardCards(chi, required: 0, max: 0, "Discard any Chi cards for GALE FORCE.");
        if (discarded > 0)
            await Hit(target, GetDefaultAttackEffects(Attack.Type.Direct, discarded));
    }

    /// <summary>The Chi cards' damage joins the attack once it has been rolled.</summary>
    private Task FocusedResolve() => AttackAdjacent(Attack.Type.Grapple, StrikeDice);

    private async Task FlyingKnee()
    {
        if (await PickEngagedEnemy("Select 1 enemy to damage.") is not { } target)
            return;

        // The damage can take the enemy off the board.
        var space = target.GetHex();
        await Hit(target, GetDefaultAttackEffects(Upgraded(Attack.Type.Direct, Attack.Type.Kick), 3));

        // Without the closest-space fallback, a fully surrounded enemy leaves no landing and Megan
        // stays where she is.
        var landings = _board.GetEmptyAdjacentHexes(space, isReturnClosestIfNone: false);
        if (await _board.PlayerToChooseHex(landings, "Select the space to place MEGAN.", required: false) is { } landing)
            LandOn(landing);
    }

    private async Task VaultingKick()
    {
        // Having no target skips only the damage; the move and the attack still follow, unlike in
        // FLYING KNEE.
        if (await PickEngagedEnemy("Select 1 enemy to damage.") is { } target)
            await Hit(target, GetDefaultAttackEffects(Attack.Type.Grapple, 1));
        await MoveUpTo(VaultingKickSpaces);
        await AttackAdjacent(Attack.Type.Kick, StrikeDice);
    }

    private async Task ExhaustBrotherhoodsBane()
    {
        await GainDefense(GetBrotherhoodsBaneDefense(), isRequired: false);
        PlaySound(SoundManager.Voice.Light);
    }

    private int GetBrotherhoodsBaneDefense() => _gameManager.GetEnemy().GetMainCard() is TheBrotherhoodCard ? 2 : 1;

    private async Task FeintBrotherhoodsBane()
    {
        // Filtering by Gear first means that the required discard below has at least one card to
        // take.
        var armed = _board.GetEnemyTokens().FindAll(enemy => GetGear(enemy).Count > 0);
        if (await AskTarget(armed, "Select the enemy to discard a Gear from.") is { } target)
            await _gameManager.DiscardCards(GetGear(target), required: 1, max: 1, "Select the Gear to discard.");

        static List<CardModel> GetGear(BoardToken enemy) => enemy.GetCharacter()?.GetCardsOfType(CardType.Gear) ?? [];
    }

    /// <summary>The kiss waits with Sera O'Quinn. Without her as a rival it is out of the game.</summary>
    private Task RevealBigKiss()
    {
        // Tokens without a character yield null, which OfType drops along with main cards of other
        // types.
        var rivals = _board.GetEnemyTokens().Select(enemy => enemy.GetCharacter()?.GetMainCard()).OfType<AllyRivalCard>();
        if (rivals.FirstOrDefault(rival => rival.GetRef() == (int)AllyRivalCard.CardRef.SeraOQuinn) is { } sera)
            sera.AddAttachedCard(this);
        else
            SetCurrentArea(null, null);
        return Task.CompletedTask;
    }

    private async Task ActivateBigKiss()
    {
        // Out of range the card stays attached, so a later activation can still set it off. A hit
        // removes it below.
        if (_board.GetTokenDistance(Actor, _assignedCharacter?.GetToken()) > BigKissRange)
            return;

        await Hit(GetFighter(), new Attack(Attack.Type.General, 5, SoundManager.Effect.ExplosionMedium, VFXManager.Effect.ExplosionSpikes));
        await Time.Wait(0.5f);
        SetCurrentArea(null, null);
    }

    private Task ApplyDirectDamage(List<BoardToken> enemies, int amount) =>
        StrikeAll(enemies, new Attack(Attack.Type.Direct, amount, SoundManager.Effect.Hit, VFXManager.Effect.SwordHit));

    /// <summary>One blow around Megan that hits all of these enemies.</summary>
    private Task StrikeAll(List<BoardToken> enemies, Attack attack)
    {
        // This changes the attack that was passed in, so an instance reused for another blow would
        // keep the nova effect.
        attack.SetSourceVFXEffect(VFXManager.Effect.NovaBlue);
        return ResolveFighterAttackResult(GetFighter(), enemies, attack);
    }
}
