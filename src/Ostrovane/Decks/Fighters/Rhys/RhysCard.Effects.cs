/*
 * Carries out the effects of Rhys's cards as asynchronous steps that wait for the player's
 * choices, moves and attacks. The order of steps matters throughout: engagement, adjacent enemies
 * and the number of RHYS' PIECE cards in play are read again after a move or a played card, and
 * the result decides what follows. Upgrades work through the number properties and through direct
 * tests of _isUpgraded, which often turn a choice into doing both. DrawOrPlay, DamageEnemyBeside
 * and Cut hold the parts that several cards share.
 */
namespace Ostrovane.Decks;

/// <summary>What Rhys's cards do.</summary>
internal sealed partial class RhysCard
{
    private const int ToothAndNailHealth = 5;
    private const int SweepSpaces = 2;
    private const int FearlessSpaces = 2;

    // The numbers that an upgrade changes, as the printed rules name them too.
    private int StrikeDice => Upgraded(3, 2);
    private int LightDice => Upgraded(2, 1);
    /// <summary>
    /// An upgraded card rolls 2 dice, or 3 after a turn begun unengaged; a plain one rolls 1 or 2.
    /// </summary>
    private int PounceDice => LightDice + (StartedTurnUnengaged() ? 1 : 0);
    private int StalkSpaces => Upgraded(3, 2);
    private int ProwlHealth => Upgraded(6, 3);
    private int CutAndRunSpaces => Upgraded(2, 1);

    /// <summary>Notes who is engaged before the FLANKING STEP cards move Rhys, all in one walk.</summary>
    private async Task StartTurn()
    {
        // Has to come before the walk: counted afterwards, the enemies would be those around the
        // space where Rhys ended.
        SetGenericCounter(EnemiesWithin(1).Count);
        // Copies in play add up: three of them, one upgraded, allow a walk of up to 3 spaces and
        // give 1 random defense token.
        var steps = GetCardsInPlay<RhysCard>(card => card.Kind == CardRef.FlankingStep);
        await MoveUpTo(steps.Count);

        var tokens = steps.Count(card => card.IsUpgraded());
        if (tokens == 0)
            return;

        GetFighter().AddDefense(Defense.Type.Random, tokens);
        PlaySound(SoundManager.Voice.Light);
    }

    private async Task DoActionBareTeeth()
    {
        await AttackAdjacent(Attack.Type.Punch, diceCount: 2);
        await MoveUpTo(2);

        (string Option, CardModel? Piece)[] sources = [("FROM DISCARD", GetRhysPieceInDiscard()), ("FROM HAND", GetRhysPieceInHand())];
        // The answer is an index into this filtered list, not into sources. With a piece in hand
        // alone, 0 means FROM HAND and 1 means SKIP; SKIP lies past the end, so ElementAtOrDefault
        // gives an empty tuple and nothing is played.
        var offered = Array.FindAll(sources, source => source.Piece != null);
        // Engagement is tested after the move, so Rhys can break away first and still play a
        // piece, as long as fewer than MostPieces are in play.
        if (IsEngaged || offered.Length == 0 || GetRhysPiecesInPlay().Count >= MostPieces)
            return;

        var answer = await _gameManager.AskQuestion("Play a copy of RHYS' PIECE?", [.. offered.Select(source => source.Option), "SKIP"]);
        if (offered.ElementAtOrDefault(answer).Piece is { } piece)
            await (piece.IsDiscarded() ? PlayFromDiscardPile(piece, null) : PlayAsBonus(piece, null));
    }

    private async Task DoActionToothAndNail()
    {
        if (await PickEngagedEnemy("Select the enemy to attack.", required: false) is not { } target)
            return;

        // A minion with 5 health or less is finished off without a roll. One with 6, or an enemy
        // that is no minion, faces 3 dice with GearCount added as direct damage.
        if (target.GetCharacter() is MinionModel minion && minion.GetHealth() <= ToothAndNailHealth)
            await FinishOff(target);
        else
            await DoFighterDiceAttack(GetFighter(), [target], Attack.Type.Punch, diceCount: 3, Cut(GearCount));
    }

    private async Task PlayRuthlessPounce()
    {
        await MoveUpTo(StalkSpaces);
        await AttackAdjacent(Attack.Type.Grapple, PounceDice);
        // The second attack needs at least one gear, but Cut() adds 0 damage; it supplies just the
        // blade's sound and visual effect.
        if (GearCount > 0)
            await AttackAdjacent(Attack.Type.Grapple, LightDice, Cut());
    }

    private async Task PlayRazorHook()
    {
        await AttackAdjacent(Attack.Type.Punch, StrikeDice);
        await DrawOrPlay("Play or draw a card?", () => DrawAndShow());
    }

    private async Task PlaySweepTheLeg()
    {
        // Decided once, before anything moves: starting engaged gives the stronger kick and a
        // chance to exhaust a minion, starting free gives a move and the lighter kick.
        if (IsEngaged)
        {
            await AttackAdjacent(Attack.Type.Kick, StrikeDice);
            if (await PickTarget(_board.GetMinionTokens(GetFighter(), 1), "Select the minion to exhaust.", required: false) is { } minion)
                Stun(minion);
        }
        else
        {
            await MoveUpTo(SweepSpaces);
            await AttackAdjacent(Attack.Type.Kick, LightDice);
        }

        // One adjacent enemy that is not exhausted forfeits the bonus. With no enemy adjacent
        // Exists is false, so the bonus is granted then too.
        if (FiguresOf(EnemiesWithin(1)).Exists(enemy => !enemy.GetMainCard().IsExhausted()))
            return;

        await DrawOrPlay(
            "Play a card or choose a fighter to draw a card?", () => ChooseFighterToDrawCard("Select a fighter to draw a card."));
    }

    /// <summary>One or the other; an upgraded card does both, whatever the answer.</summary>
    private async Task DrawOrPlay(string question, Func<Task> draw)
    {
        var hand = GetFighter().GetCardsInHand();
        // On a plain card PLAY CARD skips the draw and DRAW CARD returns before the play. An
        // upgraded card with a hand skips the question, draws and then goes on to the play.
        var isPlay = (!_isUpgraded || hand.Count == 0) && await Confirm(question, "PLAY CARD", "DRAW CARD");
        if (_isUpgraded || !isPlay)
            await draw();
        if (!_isUpgraded && !isPlay)
            return;

        // Neither this card is offered, nor one whose effect has led to it.
        SetCurrentArea(null, null);
        var instructions = $"{GetDisplayName()}: Choose a card to play.";
        await _gameManager.ZoomCardsCustomAction(ExceptActing(hand), required: 1, max: 1, instructions, "PLAY CARD", PlayAsBonus);
    }

    private async Task GuardWithKnives()
    {
        // Without gear there are no tokens to give, and the voice stays silent too.
        if (GearCount == 0)
            return;

        if (_isUpgraded)
            await GainDefense(GearCount);
        else
            GetFighter().AddDefense(Defense.Type.Random, GearCount);
        PlaySound(SoundManager.Voice.Light);
    }

    private async Task DoActionKnivesOut()
    {
        await PlayRhysPieceFromDeck(includeDiscardPile: false);
        // The count is taken after the piece has been played, so a plain card attacks if that
        // piece was the one that reached MostPieces. An upgraded card attacks in either case.
        if (_isUpgraded || GetRhysPiecesInPlay().Count >= MostPieces)
            await AttackAdjacent(Attack.Type.Direct, diceCount: 2, Cut());
    }

    private Task FeintKnivesOut() => ResolveActionForRhysPieceInPlay();

    private async Task ExhaustFlankingStep()
    {
        var engaged = _board.GetFighterTokens(isPlayerFightersOnly: true).FindAll(token => token.IsEngaged());
        var picked = await PickTarget(engaged, "Select the fighter to draw a card or deal 1 damage.");
        if (picked?.GetCharacter() is not FighterModel fighter)
            return;

        // Upgraded, the question is skipped and the fighter draws first, then damages. The damage
        // falls beside the picked fighter, who need not be Rhys.
        var isDraw = _isUpgraded || await Confirm("Draw a card or deal 1 general damage?", "DRAW CARD", "DEAL DAMAGE");
        if (isDraw)
            await DrawAndShow(fighter);
        if (_isUpgraded || !isDraw)
            await DamageEnemyBeside(fighter, new Attack(Attack.Type.General, 1));
    }

    private async Task FeintFlankingStep()
    {
        // The move comes first because the enemy to damage is looked for around the space where it
        // ends.
        await MoveUpTo(StalkSpaces);
        if (_isUpgraded)
            await DamageEnemyBeside(GetFighter(), new Attack(Attack.Type.Direct, 1));
    }

    private async Task ExhaustProwl()
    {
        // With no piece in play the question is left out and the move follows. Answer 1 is the
        // second option, RHYS' PIECE.
        var isThrow = GetRhysPiecesInPlay().Count > 0
            && await _gameManager.AskQuestion($"Move {StalkSpaces} spaces or resolve Rhys' Piece's Action?", ["MOVE", "RHYS' PIECE"]) == 1;
        await (isThrow ? ResolveActionForRhysPieceInPlay() : MoveUpTo(StalkSpaces));
    }

    private List<BoardToken> GetPrey() => getMinionsByHealthRemaining(GetFighter(), 1, ProwlHealth);

    private async Task FeintProwl()
    {
        if (await PickTarget(GetPrey(), "Select the minion to defeat.", required: false) is { } minion)
            await FinishOff(minion);
    }

    private async Task PlayCutAndRun()
    {
        if (_isUpgraded)
        {
            foreach (var enemy in EnemiesWithin(1))
                await Hit(enemy, Cut(GearCount));
        }
        else
        {
            await DamageEnemyBeside(GetFighter(), Cut(GearCount));
        }

        await MoveUpTo(CutAndRunSpaces);
        // Read after the move: getting clear of all enemies is what earns the cards, for all
        // fighters when upgraded and for one chosen fighter otherwise.
        if (!IsEngaged)
            await (_isUpgraded ? ForEachFighter(range: Anywhere, DrawAndShow) : ChooseFighterToDrawCard());
    }

    private Task ExhaustFearlessness() => MoveUpTo(FearlessSpaces);

    private async Task FeintFearlessness()
    {
        var discarded = GetRhysPiecesInDiscard();
        // The choice is offered when the discard pile holds a piece; otherwise the deck is used
        // without asking.
        var isFromDiscard = discarded.Count > 0
            && await Confirm("Add Rhys' Piece from your discard pile or your deck?", "FROM DISCARD", "FROM DECK");
        if (isFromDiscard)
            await UsePiece(discarded, "FEARLESSNESS: Choose the card to play.", "PLAY CARD", PlayFromDiscardPile);
        else
            await PlayRhysPieceFromDeck(includeDiscardPile: true);
    }

    private async Task ActivateOneRegret()
    {
        var rhys = GetFighter();
        var (hasCard, hasDefense) = (rhys.GetCardsInHand().Count > 0, rhys.GetDefense() > 0);
        // With both a card and defense the player chooses; with one of them, that one is lost
        // unasked; with neither, Rhys loses all his power.
        if (hasCard && (!hasDefense || await Confirm("Discard a card or remove 1 defense?", "DISCARD", "-1 DEFENSE")))
            await DiscardFromHand(rhys, "ONE REGRET: Choose a card to discard.");
        else if (hasDefense)
            await DiscardDefense(rhys, 1);
        else
            rhys.RemovePower(rhys.GetPower());
        // Reached on all paths, since the penalty has to end the reaction itself.
        rhys.CompleteReaction(this);
    }

    private async Task DamageEnemyBeside(FighterModel fighter, Attack attack)
    {
        // Does nothing if the player declines to pick, as the choice is not required.
        if (await PickTarget(_board.GetEnemyTokens(fighter, 1), "Select the enemy to damage.", required: false) is { } enemy)
            await Hit(enemy, attack);
    }

    private static Attack Cut(int directDamage = 0) =>
        new(Attack.Type.Direct, directDamage, SoundManager.Effect.Hit, VFXManager.Effect.SwordHit);
}
