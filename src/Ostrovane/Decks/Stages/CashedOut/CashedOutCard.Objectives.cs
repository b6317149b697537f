/*
 * Runs the lasting rules of the stage: the setup, the movement of the bosses, the turning of the
 * tables and the power on THE HOUSE. DoSetup must come first, because the later rules need the
 * tables on the board and THE HOUSE in play. HandleTokenMoved makes a table active when a boss
 * enters it, InteractStageRules makes it inactive again, and ActivateTheHouse collects 1 power for
 * each active one. Reaching LossPower ends the game.
 */
namespace Ostrovane.Decks;

/// <summary>The rules card, the five tables and THE HOUSE.</summary>
internal sealed partial class CashedOutCard
{
    private const int LossPower = 10;

    /// <summary>
    /// Looked up afresh on each use. It can be null, in which case the two methods that change its
    /// power do nothing.
    /// </summary>
    private StageCard? TheHouse => GetCardInPlay(CardRef.TheHouse);

    public override async Task DoSetup()
    {
        await base.DoSetup();

        // The tables are copies of the rules card. Revealing one would set the stage up again.
        foreach (var color in ObjectiveColors)
        {
            await SpawnObjectiveToken(
                _id, color, table => table.SetObjectiveCharacter(new SpecialModel(_gameManager, table)), effects: false);
        }

        // Drawn before the gamblers; CardDrawn is what puts THE HOUSE into the stage's play area.
        await DrawForSetup(Cards.IdsOf(CardRef.TheHouse)[0]);
        var deck = GetStage().GetDeck();
        deck.ShuffleDeck();
        foreach (var fighter in _gameManager.GetFighters())
        {
            // If no copy can be drawn, the fighter simply starts without a gambler.
            if (await deck.DrawSpecificCard(_gameManager, Cards.IdsOf(CardRef.FrightenedGambler), revealed: true) is { } gambler)
                fighter.AddCardToThreatArea(gambler);
        }
        deck.ShuffleDeck();
    }

    public override Task HandleTokenMoved(BoardToken token, Hex? fromHex, Hex? toHex, bool isMove)
    {
        // Any arrival counts, since isMove is not consulted, while a token leaving the board has a
        // null toHex and is ignored. An active table is left alone, so it is not flipped twice.
        if (IsBossPitBoss(token) && toHex?.GetObjectiveToken()?.GetObjectiveCard() is { } objective && !objective.IsActive())
            Flip(objective, isActive: true);
        return Task.CompletedTask;
    }

    /// <summary>Each of a wounded fighter's gamblers loses a defense token, or flees and pays THE HOUSE.</summary>
    public override async Task<int> HandleCharacterWounded(CharacterModel character, int wounds)
    {
        if (character is not FighterModel fighter || wounds <= 0)
            return wounds;

        // The number of wounds does not matter: with 3 wounds, a gambler holding 1 token loses it,
        // and one holding none is discarded for 1 power to THE HOUSE. The wounds are returned
        // unchanged, so gamblers absorb nothing.
        foreach (var gambler in Enumerable.Reverse(GetGamblers(fighter)))
        {
            if (gambler.Figure.GetDefense() > 0)
            {
                await gambler.Figure.RemoveDefense(1, blocking: false);
            }
            else
            {
                await gambler.Discard();
                await IncreasePowerOnTheHouse([fighter.GetToken()], skipVFXDelay: true);
            }
        }
        return wounds;
    }

    private async Task ActivateStageRules()
    {
        // No table is flipped here; that is left to HandleTokenMoved when a boss token enters one.
        foreach (var boss in _board.GetEnemyTokens().Where(IsBossPitBoss))
        {
            _board.HighlightToken(boss);
            await MoveTowardInactiveObjective(boss, 3, "Select the objective to move towards.");
        }
        _board.HighlightBoss();
        await Time.Wait(0.5f);
    }

    private async Task InteractStageRules(FighterModel fighter)
    {
        if (GetObjectiveUnder(fighter) is { } objective)
            Flip(objective, isActive: false);
        // The fighter gains only what THE HOUSE gave up: if it had 2 power, he gets 2 and not 3.
        await fighter.AddPower(await DecreasePowerOnTheHouse(3));
        await Time.Wait(0.5f);
        await _gameManager.ShowDrawnCard(await SearchForCash(fighter));
    }

    private async Task<CardModel?> SearchForCash(FighterModel fighter)
    {
        var loot = _gameManager.GetLootDeck();
        if (await loot.DrawSpecificCard(_gameManager, LootCard.CashIds, revealed: true, fighter) is { } cash)
            return cash;

        // The discard pile is returned to the deck only when the deck has no Cash. The second
        // search can still give null, for instance while the copies are held by fighters.
        await loot.ReturnDiscardedCards(_gameManager);
        return await loot.DrawSpecificCard(_gameManager, LootCard.CashIds, revealed: true, fighter);
    }

    private Task ActivateTheHouse() => IncreasePowerOnTheHouse(ActiveObjectives);

    /// <summary>THE HOUSE gains 1 power from each of these tokens.</summary>
    private async Task IncreasePowerOnTheHouse(List<BoardToken> payers, bool skipVFXDelay = false)
    {
        if (TheHouse is not { } house)
            return;

        if (payers is [var payer])
        {
            payer.DoDeferrableFX(SoundManager.Effect.PokerChips, VFXManager.Effect.ChipsBlast);
        }
        else
        {
            PlaySound(SoundManager.Effect.PokerChips);
            ShowEffect(VFXManager.Effect.ChipsBlast, payers);
        }
        if (!skipVFXDelay)
            await Time.Wait(0.5f);

        // The power stops at the limit: 9 with 3 payers gives 10, not 12, and that ends the game
        // as a loss. An empty list adds 0.
        await house.SetPower(Math.Min(house.GetPower() + payers.Count, LossPower));
        if (house.GetPower() >= LossPower)
            _gameManager.ShowGameOver(false, $"{house.GetDisplayName()} has gained {LossPower} power.");
    }

    /// <summary>Gives the power that THE HOUSE has lost: no more than it had.</summary>
    private async Task<int> DecreasePowerOnTheHouse(int amount)
    {
        if (TheHouse is not { } house)
            return 0;

        PlaySound(SoundManager.Effect.PokerChips);
        // The amount is cut before it is subtracted, so the power cannot fall below 0 and the
        // return value is what was really taken.
        amount = Math.Min(amount, house.GetPower());
        await house.SetPower(house.GetPower() - amount);
        return amount;
    }

    private async Task FlipFarthestObjectiveFromBoss()
    {
        if (await PickInactiveObjectiveFarthestFromBoss() is { } objective)
            Flip(objective.GetObjectiveCard()!, isActive: true);
    }

    private void Flip(StageCard objective, bool isActive)
    {
        objective.SetActive(isActive);
        ShowEffect(VFXManager.Effect.DustPoof, objective.GetToken());
    }

    /// <summary>
    /// The single test for who counts as a boss, used for moving, for flipping tables and for
    /// choosing whom to promote. An ordinary minion counts once a PIT BOSS is attached to its main
    /// card.
    /// </summary>
    private static bool IsBossPitBoss(BoardToken token) => token.GetTokenType() switch
    {
        BoardToken.TokenType.Boss => true,
        BoardToken.TokenType.Minion =>
            token.GetCharacter()!.GetMainCard().GetAttachments().Exists(card => card is CashedOutCard { Kind: CardRef.PitBoss }),
        _ => false,
    };
}
