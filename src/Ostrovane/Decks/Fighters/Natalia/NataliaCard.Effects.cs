/*
 * Resolves Natalia's two character actions and her attack and ability cards. Most methods follow
 * one pattern: ask for a choice or a payment, attack through AttackAdjacent or Slash, then discard
 * or draw. The upgrade changes dice, ranges and limits through small properties, and in some cards
 * also the order of steps or the whole branch. Card lists and counts are read again at each use,
 * so what was drawn or discarded a step earlier already counts.
 */
namespace Ostrovane.Decks;

/// <summary>What Natalia's character card, her attacks and her abilities do.</summary>
internal sealed partial class NataliaCard
{
    private const int PlainMoves = 3;
    private const int IncursionSpaces = 2;
    private const int SonicBladeCards = 3;

    /// <summary>
    /// The with expression makes a changed copy, so the shared ThrownBlade keeps its own look.
    /// </summary>
    private static readonly Weapon Razor = Weapon.ThrownBlade with
    {
        Projectile = VFXManager.Projectile.MissilePink,
        TargetSound = SoundManager.Effect.HitSimple,
        TargetEffect = VFXManager.Effect.HitRed,
    };

    // The numbers that an upgrade changes, as the printed rules name them too.
    private int StrikeDice => Upgraded(3, 2);
    private int LightDice => Upgraded(2, 1);
    private int RushSpaces => Upgraded(5, 4);
    private int RazorsEdgeRange => Upgraded(6, 5);
    private int DisarmCards => Upgraded(2, 1);
    /// <summary>
    /// Read after the payment for the second kick, so stealth cards just discarded count. With 2 in
    /// the discard pile the kick rolls 3 dice.
    /// </summary>
    private int SecondKickDice => GetStealthCardsInDiscard().Count + 1;

    /// <summary>
    /// The acting card is taken out because it can still lie in the hand while it is played, and
    /// must not pay for itself.
    /// </summary>
    private List<CardModel> OtherHandCards => ExceptActing(GetFighter().GetCardsInHand());

    private bool HasExtraMoves => GetFighter().GetMovesRemaining() > PlainMoves;

    private async Task DoActionCripplingStrike(Action? minimizeCard)
    {
        // The attack carries no visual effect of its own, as the small hit is shown separately
        // once the target is known.
        var soundOnly = new Attack(SoundManager.Effect.Hit, VFXManager.Effect.None);
        if (await AttackAdjacent(Attack.Type.General, diceCount: 2, soundOnly) is { } target)
        {
            ShowEffect(VFXManager.Effect.HitSmall, target);
            // Only a minion that survived the attack is stunned.
            if (target.GetTokenType() == BoardToken.TokenType.Minion && IsStanding(target))
                Stun(target);
            await Time.Wait(Attack.HIT_SECONDS);
        }

        minimizeCard?.Invoke();
        await DrawAndShow();
    }

    private async Task DoActionIncursion()
    {
        await Slash(Attack.Type.Direct, diceCount: 3);
        GetFighter().RemoveCharged();
        // The charge is removed before the moves are checked. With 5 moves remaining the movement
        // drops by 2; with 3 it is left alone.
        if (HasExtraMoves)
            GetFighter().IncreaseMovement(-IncursionSpaces);
    }

    private async Task PlayRushB()
    {
        var natalia = GetFighter();
        var path = await _board.PlayerToSelectPath(natalia.GetToken(), RushSpaces, "Select the path to move.", pathCanSelectStart: true);
        // The attack is a delegate that the walk calls, so the board can change on the way and the
        // path may not be completed.
        var end = await natalia.GetToken().MoveStepwise(path, () => AttackAdjacent(Attack.Type.Direct, LightDice));
        if (end == BoardToken.WalkEnd.Blocked)
            Log("blocked");
        else if (natalia.GetHealth() == 0)
            Log("cancelled");
    }

    private async Task PlayRazorsEdge()
    {
        if (IsEngaged)
            return;

        // The index of the answer is cast straight to Attack.Type, so the choices must keep the
        // order of the enum's values.
        var type = _isUpgraded
            ? Attack.Type.Direct
            : (Attack.Type)await _gameManager.AskQuestion("Choose the type of attack for RAZOR'S EDGE.", ["Punch", "Kick", "Grapple"]);
        await ShootWithDice(RazorsEdgeRange, type, diceCount: 2, Razor);
    }

    private async Task PlayDisarm(Action? minimizeCard)
    {
        // A boss holds its cards in play, while other enemies carry theirs as attachments to the
        // main card. No target gives an empty list.
        var arms = (await AttackAdjacent(Attack.Type.Grapple, StrikeDice))?.GetCharacter() switch
        {
            null => [],
            EnemyModel boss => boss.GetCardsInPlayExceptMainCard(),
            var enemy => enemy.GetMainCard().GetAttachments(),
        };

        // The && binds tighter than the ||: an upgraded card goes to the discard unasked, and a
        // plain one asks only if there is something to discard.
        var isDiscard = _isUpgraded || arms.Count > 0
            && await Confirm("Choose to discard 1 card from the target or draw 1 card.", "Discard Card", "Draw Card");
        if (isDiscard)
        {
            minimizeCard?.Invoke();
            _gameManager.DisplayEnemy();
            var instructions = Upgraded($"Select up to {DisarmCards} cards to discard.", "Select the card to discard.");
            await _gameManager.DiscardCards(arms, required: 0, DisarmCards, instructions, swipeUp: false);
        }
        // An upgraded card discards and draws up to 2. A plain one does one or the other, and
        // draws 1 when the target has nothing to lose.
        if (_isUpgraded || !isDiscard)
            await DrawAndShow(GetFighter(), DisarmCards);
    }

    private async Task PlaySonicBlade(Action? minimizeCard)
    {
        // The cards are paid before the roll, since each adds a die: at most 2 + 3 = 5 dice plain,
        // 3 + 1 = 4 upgraded.
        var extraDice = await (_isUpgraded ? CloseInAndDiscard(minimizeCard) : DiscardFromHandAndPlay(minimizeCard));
        await Slash(Upgraded(Attack.Type.Direct, Attack.Type.Punch), StrikeDice + extraDice);
    }

    private async Task<int> CloseInAndDiscard(Action? minimizeCard)
    {
        await MoveUpTo(2);
        if (OtherHandCards.Count > 0)
            minimizeCard?.Invoke();
        return await MayDiscard(OtherHandCards, "Discard up to 1 card from your hand.") ? 1 : 0;
    }

    private async Task<int> DiscardFromHandAndPlay(Action? minimizeCard)
    {
        minimizeCard?.Invoke();
        var fromHand = await _gameManager.DiscardCards(
            OtherHandCards, required: 0, SonicBladeCards, $"Discard up to {SonicBladeCards} cards from your hand.");
        var rest = SonicBladeCards - fromHand;
        // This return is needed because DiscardCards takes a max of 0 as no limit. With 1 card
        // from the hand, rest is 2 and the play area is offered next.
        if (rest == 0)
            return fromHand;

        var instructions = $"Discard up to {rest} {CardsWord(rest)} from your play area.";
        return fromHand + await _gameManager.DiscardCards(GetCardsInPlayExceptMainCardAndFeinting(), required: 0, rest, instructions);
    }

    private async Task PlaySnapKick(Action? minimizeCard)
    {
        await AttackAdjacent(Attack.Type.Kick, LightDice);
        minimizeCard?.Invoke();
        // Drawing comes before the payment, so the new cards can be spent on it.
        if (_isUpgraded)
            await DrawAndShow(GetFighter(), 2);

        var instructions = $"Discard {Upgraded("cards", "a card")} from your hand for an additional attack.";
        // An upgraded card may discard any number, yet whatever the number only one more attack
        // follows.
        if (await _gameManager.DiscardCards(OtherHandCards, required: 0, max: Upgraded(0, 1), instructions) > 0)
            await AttackAdjacent(Attack.Type.Kick, SecondKickDice);
    }

    private Task Slash(Attack.Type type, int diceCount) =>
        AttackAdjacent(type, diceCount, new Attack(SoundManager.Effect.Hit, VFXManager.Effect.SwordCritical));

    private static string CardsWord(int count) => count > 1 ? "cards" : "card";
}
