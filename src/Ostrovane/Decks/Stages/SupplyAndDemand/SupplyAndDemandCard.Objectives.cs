/*
 * Runs the contraband from setup to delivery. A loose one is a token on the board;
 * HandleTokenMoved turns it into an active card held by the enemy who enters its space, and on a
 * later move near an entry space passes it to Deliver. HandleCharacterWounded can make the carrier
 * drop it again, and InteractObjective lets a fighter send it back to the deck. Losses are counted
 * only as power on the Network card, which CountLost reads and Deliver checks against LossPower.
 */
namespace Ostrovane.Decks;

/// <summary>The contraband: how it is picked up, carried, dropped and delivered.</summary>
internal sealed partial class SupplyAndDemandCard
{
    private const int LossPower = 5;

    private StageCard? Network => GetCardInPlay(CardRef.DistributionNetwork);

    private List<Hex> EntrySpaces => _board.GetHexes(GetStage().GetMinionSpawnLocations());

    public override async Task DoSetup()
    {
        await base.DoSetup();
        await DrawForSetup(Cards.IdsOf(CardRef.DistributionNetwork)[0]);
        await DealToThreatAreas(Cards.IdsOf(CardRef.PinnedDown));
        await SpawnChosenObjectivePerFighter();
        // Comes after the steps that take chosen cards out of the deck, so that what is left is in
        // random order for play.
        GetStage().GetDeck().ShuffleDeck();
        GetStage().MarkTerrain(Hex.SpecialType.Stage);
    }

    /// <summary>In its own activation a carrier ends no move farther from its nearest entry space.</summary>
    public override bool CanMove(BoardToken? token, List<Hex> path, int willAttackRange, bool retreating)
    {
        // The limit holds only while the figure's own card is being resolved, so moves caused by
        // other cards are free.
        if (token?.GetCharacter() is not { } figure || _gameManager.GetCardBeingResolved() != figure.GetMainCard())
            return true;
        if (GetCarriedObjective(figure) == null || path.Count == 0)
            return true;

        var start = token.GetHex();
        // Only the last space of the path counts, and with several nearest entries one that gets
        // no farther is enough: from 3 away, ending at 3 passes for that entry and 4 does not.
        return _board.GetClosestHexes(start, EntrySpaces)
            .Exists(entry => _board.GetHexDistance(path[^1], entry) <= _board.GetHexDistance(start, entry));
    }

    /// <summary>The space on which an enemy picks contraband up never counts for its delivery.</summary>
    public override Task HandleTokenMoved(BoardToken token, Hex? fromHex, Hex? toHex, bool isMove)
    {
        if (!token.IsEnemyToken() || token.GetCharacter() is not { } enemy)
            return Task.CompletedTask;

        // A carrier who enters an objective's space also lands in this branch, so he picks up no
        // second one.
        if (GetCarriedObjective(enemy) is { } contraband)
        {
            if (EntrySpaces.Exists(entry => _board.GetHexDistance(toHex, entry) <= 1))
                return ReactToMove(isMove, () => Deliver(contraband, token));
        }
        else if (toHex?.GetObjectiveToken() is { } loose)
        {
            PickUp(loose, enemy);
        }
        return Task.CompletedTask;
    }

    /// <summary>A carrier pays for damage with a defense token. Without one, or when it falls, it drops the contraband.</summary>
    public override async Task<int> HandleCharacterWounded(CharacterModel character, int wounds)
    {
        if (wounds <= 0 || character.GetToken()?.IsEnemyToken() != true || GetCarriedObjective(character) is not { } contraband)
            return wounds;

        // Must be read before the discard below, which may take the last token. With 1 defense, 5
        // health and 2 wounds the carrier loses the token and keeps the contraband; with 0
        // defense, or with 5 wounds, it drops it.
        var isDropped = character.GetDefense() == 0 || wounds >= character.GetHealth();
        await DiscardDefense(character, 1);
        if (isDropped)
            await DropObjective(contraband, addToStagePlayArea: true);
        return wounds;
    }

    private void PickUp(BoardToken loose, CharacterModel enemy)
    {
        var contraband = loose.GetObjectiveCard()!;
        // Active means carried: the token leaves the board, and the card goes to the play area of
        // an EnemyModel or is attached to the main card of another enemy.
        contraband.SetActive(true);
        if (enemy is EnemyModel)
            enemy.AddCardToPlayArea(contraband);
        else
            enemy.GetMainCard().AddAttachedCard(contraband);
        _board.RemoveToken(loose);
        _gameManager.ResetNav(true);
    }

    /// <summary>
    /// The defeat is tested last, after the message. CountLost is 0 without a Network, so a count
    /// of 5 proves that Network is not null there.
    /// </summary>
    private async Task Deliver(StageCard contraband, BoardToken carrier)
    {
        // Before any wait: whatever has thrown the carrier here may go on to wound him, and he must have nothing left to drop.
        if (Network is { } network)
            await network.SetPower(network.GetPower() + 1);
        contraband.Log("Lost");
        await contraband.ReturnToDeck();
        await GetStage().GetDeck().ReturnDiscardedCards(_gameManager);
        await Time.Wait(0.5f);

        _gameManager.ResetNav(true);
        PlaySound(SoundManager.Effect.DropObject);
        ShowEffect(VFXManager.Effect.CashBlast, carrier);
        await Time.Wait(0.5f);

        await Tell($"{contraband.GetDisplayName()} has been lost!");
        if (CountLost() >= LossPower)
            _gameManager.ShowGameOver(false, $"{Network!.GetDisplayName()} has gained {LossPower} power.");
    }

    private async Task InteractObjective(FighterModel fighter)
    {
        PlaySound(SoundManager.Effect.GrabObject);
        ShowEffect(VFXManager.Effect.DustPoof, fighter.GetToken());
        if (GetToken() is { } token)
            _board.RemoveToken(token);
        await ReturnToDeck();
        await GainDefense(2, fighter);
    }

    private async Task ActivateStageRules()
    {
        foreach (var carrier in GetEnemies(isCarrying: true).Where(CanStillAct))
            await MoveToClosest(carrier, EntrySpaces, 3, $"Select the space {NameOf(carrier)} should move towards.");
        _board.HighlightBoss();
        await Time.Wait(0.5f);
    }

    private async Task ActivateDistributionNetwork()
    {
        // Chosen enemies are taken out of this list below, so none is sent to two objectives in
        // one activation.
        var available = GetEnemies(isCarrying: false);
        foreach (var contraband in _board.GetObjectiveTokens().Where(CanStillAct))
        {
            _board.HighlightToken(contraband);
            if (await PickTarget(_board.GetClosestTokens(contraband, available), "Select the enemy to move.") is not { } enemy)
                continue;

            available.Remove(enemy);
            await MoveToward(enemy, contraband.GetHex(), 3);
            if (enemy.GetCharacter() is MinionModel minion && CanStillAct(enemy))
                minion.GetMainCard().SetExhausted(true);
        }
        _board.HighlightBoss();
        await Time.Wait(0.5f);
    }

    private int CountLost() => Network?.GetPower() ?? 0;
}
