/*
 * Setup lets the players choose a minion type, draws its clones from a faction other than the
 * opponent's and stands them on the tank hexes. From then on ActivateStageRules runs the stage:
 * clones with serum gain power, enemies walk to terminals, and a terminal under an enemy turns
 * active, which hands out a serum or more power through InjectClone. A fighter undoes part of this
 * in InteractComputerTerminals, which switches the terminal off and turns a clone on its own side.
 * The active or inactive state of the terminal tokens links the two paths.
 */
namespace Ostrovane.Decks;

/// <summary>The rules card and the computer terminals.</summary>
internal sealed partial class OriginalCopyCard
{
    /// <summary>In every faction's deck, the middle ones of the two minions that come in five colours.</summary>
    private static readonly int[] OfferedMinionIds = [3, 8];

    public override async Task DoSetup()
    {
        await base.DoSetup();
        foreach (var color in ObjectiveColors)
            await SpawnObjectiveToken(Cards.IdsOf(CardRef.ComputerTerminals)[0], color, effects: false);

        // The serums are drawn before the shuffle below, so it leaves them out of the stage deck;
        // InjectClone hands them out one at a time.
        foreach (var id in Cards.IdsOf(CardRef.VandalSerum))
            await DrawForSetup(id);

        // If no card is chosen, the tanks stay empty and setup carries on.
        if (await AskCard(GetCloneOffer(), "ORIGINAL COPY: Select the minion to use as clones.", "Clone") is { } original)
            await FillTanks(original);

        await DrawForSetup(Cards.IdsOf(CardRef.ComputerTerminals)[0]);
        GetStage().GetDeck().ShuffleDeck();
        GetStage().MarkTerrain(Hex.SpecialType.Stage);
    }

    /// <summary>
    /// These unregistered cards only stand for a choice; FillTanks draws the real ones by id from
    /// the chosen faction's deck. The current enemy's faction and locked factions are left out.
    /// Three eligible factions give 3 x 2 = 6 cards to choose from.
    /// </summary>
    private List<CardModel> GetCloneOffer() =>
    [
        .. Enum.GetValues<EnemyModel.EnemyId>()
            .Where(id => (int)id != _gameManager.GetEnemy().GetId() && AchievementsModel.GetInstance().IsUnlocked(id))
            .Select(id => new EnemyModel(_gameManager, id))
            .SelectMany(faction => OfferedMinionIds.Select(id => faction.CreateCard(id, revealed: false, register: false))),
    ];

    private async Task FillTanks(CardModel original)
    {
        // The faction object made for the offer joins the game here, so only the chosen one of
        // those built for the offer is kept.
        var faction = original.GetSourceCharacter()!;
        _gameManager.AddHiddenCharacter(faction);

        // The offered id is the middle of its run, which is why OfferedMinionIds must hold middle
        // ids. With five clones, 3 gives 1 to 5 and 8 gives 6 to 10.
        var ids = Enumerable.Range(original.GetId() - CloneCount / 2, CloneCount);
        // Zip stops at the shorter side, so a map with fewer terrain hexes than clones would get
        // fewer clones.
        foreach (var (id, tank) in ids.Zip(GetStage().GetTerrainHexes()))
        {
            var clone = (EnemyCard)(await faction.GetDeck()!.DrawSpecificCard(_gameManager, [id], revealed: true))!;
            _board.SpawnMinion(clone.GetMinion()!, tank, effects: false);
            PutIntoCloningArea(clone);
            await clone.CardRevealed(null);
        }
    }

    private async Task ActivateStageRules()
    {
        // Power comes first, so it counts the terminals that were active before this activation;
        // one that is switched on below adds power only from the next time.
        await PowerSerumClones();
        await MoveEnemiesToTerminals();
        foreach (var terminal in InactiveObjectives.Where(IsUnderEnemy))
        {
            await Switch(terminal.GetObjectiveCard()!, isActive: true);
            await InjectClone();
        }
        await Time.Wait(0.5f);
    }

    /// <summary>One clone for each active terminal; while none is active, all of them.</summary>
    private async Task PowerSerumClones()
    {
        var count = ActiveObjectives.Count;
        var clones = await PickTargets(TokensOf(SerumClones), count, $"Select {count} clone{(count == 1 ? "" : "s")} to gain power.");
        foreach (var clone in clones)
            await AddCloningPower(CardOf(clone));
        await Time.Wait(0.5f);
    }

    /// <summary>One enemy for each fighter, the nearest to an inactive terminal first.</summary>
    private async Task MoveEnemiesToTerminals()
    {
        var enemies = _board.GetEnemyTokens();
        var moves = _gameManager.GetFighters().Count;
        // Each round looks again at distances and free terminals, because the last move may have
        // taken one. Enemies that have moved are removed, so none moves twice.
        while (moves > 0 && !IsGameOver && GetTokensNearestTo(enemies, GetFreeTerminals()) is { Count: > 0 } nearest)
        {
            // Tied enemies all move if enough moves are left; otherwise one is picked and the tie
            // is worked out again. With 3 fighters and 2 tied enemies, both move and 1 move
            // remains; if 3 are tied next, the players pick one of them.
            if (nearest.Count > moves)
                nearest = await PickTargets(nearest, 1, $"Select {moves} {(moves == 1 ? "enemy" : "enemies")} to move.");

            foreach (var enemy in nearest)
            {
                await MoveToTerminal(enemy);
                enemies.Remove(enemy);
            }
            _board.HighlightBoss();
            moves -= nearest.Count;
        }
    }

    private async Task MoveToTerminal(BoardToken enemy)
    {
        _board.HighlightToken(enemy);
        var nearest = _board.GetClosestTokens(enemy, GetFreeTerminals());
        var terminal = await PickTarget(nearest, $"Select the objective to move {NameOf(enemy)} towards.");
        await MoveToward(enemy, terminal?.GetHex(), 3);
    }

    private List<BoardToken> GetFreeTerminals() =>
        _board.GetObjectiveTokens(onlyInactive: true, onlyActive: false, onlyEmptyHexesUnlessNone: true);

    /// <summary>A clone without serum gets one; where that cannot be, one that has it gains power.</summary>
    private async Task InjectClone()
    {
        var untreated = TokensOf(GetClonesInCloningArea(onlyWithVandalSerum: false, onlyWithoutVandalSerum: true));
        // The supply is checked first, so nobody is asked for a receiver when no serum is left. An
        // empty supply or no chosen receiver leads to the power branch.
        if (GetAvailableVandalSerum() is { } serum && await PickTarget(untreated, "Select the clone to gain VANDAL SERUM.") is { } receiver)
        {
            CardOf(receiver).AddAttachedCard(serum);
            Pulse(receiver);
        }
        else if (await PickTarget(TokensOf(SerumClones), "Select the clone to gain 1 power.") is { } clone)
        {
            await AddCloningPower(CardOf(clone));
        }
    }

    /// <summary>A clone in play turns on its own side and then goes back into a tank, without its serum.</summary>
    private async Task InteractComputerTerminals(FighterModel fighter)
    {
        if (GetObjectiveUnder(fighter) is { } terminal)
            await Switch(terminal, isActive: false);
        if (await PickFigure(GetClones(), "Select the clone to target.") is not { } clone)
            return;

        // The clone attacks before it is wounded, since the wounds equal its whole remaining
        // health and take it out of play. The terminal has by then been switched off, even if
        // there was no clone to choose.
        await AttackOwnSide(clone, range: Anywhere);
        await clone.AddWounds(clone.GetHealth());
        RemoveVandalSerum(clone.GetMainCard());
    }

    /// <param name="range">0 for any distance.</param>
    private Task AttackOwnSide(CharacterModel clone, int range) =>
        DoEnemyDiceAttack(clone, targetCount: 1, range, clone.GetAttackDiceCount(), targetFighters: false);

    private async Task Switch(StageCard terminal, bool isActive)
    {
        terminal.SetActive(isActive);
        Pulse(terminal.GetToken());
        await Time.Wait(0.5f);
    }

    private void Pulse(BoardToken? token)
    {
        PlaySound(SoundManager.Effect.Computer);
        ShowEffect(VFXManager.Effect.PulseGreen, token);
    }
}
