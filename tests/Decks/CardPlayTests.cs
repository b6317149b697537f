namespace Ostrovane.Tests;

/// <summary>Uses every card of every deck in every way that it offers. The player taps at random; nothing may fail or get stuck.</summary>
public sealed class CardPlayTests
{
    public static TheoryData<string, string, bool> Fights
    {
        get
        {
            var fights = new TheoryData<string, string, bool>();
            foreach (var fighter in DeckTests.Fighters)
                foreach (var boss in DeckTests.Bosses)
                    foreach (var isUpgraded in new[] { false, true })
                        fights.Add($"{fighter}", $"{boss}", isUpgraded);
            return fights;
        }
    }

    [Theory]
    [MemberData(nameof(Fights))]
    public void Fighters_cards(string id, string against, bool isUpgraded)
    {
        using var arena = new Arena(Enum.Parse<EnemyModel.BossId>(against), Enum.Parse<FighterModel.FighterId>(id));
        var fighter = arena.Fighter;
        foreach (var minion in new[] { 1, 6, 11 })
            arena.Run(arena.Draw(arena.Enemy, minion).CardRevealed(null));

        var first = 0;
        foreach (var copies in DeckTests.GetCounts(fighter))
        {
            var card = first == 0 ? fighter.GetMainCard() : arena.Draw(fighter, first);
            first += copies;
            card.SetUpgraded(isUpgraded);
            if (card.GetCardType() is CardModel.CardType.Perk or CardModel.CardType.Penalty)
                arena.Run(card.CardRevealed(null));

            Do(card.CanPlayCard, () => card.DoPlayCard(null));
            Do(card.CanAction, () => card.DoAction(null));
            Do(card.CanAction, () => card.DoAction(null));
            Do(card.CanExhaust, () => card.DoExhaust(null));
            Do(() => card.CanInteract(fighter), () => card.DoInteract(fighter));
            Do(card.CanFeint, () => card.DoFeint(null));
            Do(card.CanDiscard, card.DoDiscard);
            Do(() => card.GetCardType() == CardModel.CardType.Penalty && !card.IsDiscarded(), () => card.DoActivate(null));
        }

        arena.AssertSound();

        void Do(Func<bool> gate, Func<Task> action)
        {
            arena.Refresh(fighter);
            if (gate())
                arena.Run(action());
        }
    }

    public static TheoryData<string> Bosses => [.. DeckTests.Bosses.Select(boss => boss.ToString())];

    [Theory]
    [MemberData(nameof(Bosses))]
    public void Enemies_cards(string boss)
    {
        using var arena = new Arena(Enum.Parse<EnemyModel.BossId>(boss), FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max);
        UseDeck(arena, arena.Enemy);
        arena.AssertSound();
    }

    public static TheoryData<string> Stages => [.. DeckTests.Stages.Select(stage => stage.ToString())];

    [Theory]
    [MemberData(nameof(Stages))]
    public void Stages_cards(string stage)
    {
        using var arena = new Arena(EnemyModel.BossId.Juan, Enum.Parse<StageModel.StageId>(stage), FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max);
        foreach (var minion in new[] { 1, 6, 11 })
            arena.Run(arena.Draw(arena.Enemy, minion).CardRevealed(null));
        UseDeck(arena, arena.Game.GetStage());
        arena.AssertSound();
    }

    [Fact]
    public void Loot()
    {
        using var arena = new Arena(EnemyModel.BossId.Juan, FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max);
        var fighter = arena.Fighter;
        arena.Run(arena.Draw(arena.Enemy, 1).CardRevealed(null));
        arena.Game.DisplayFighter(fighter);
        for (var id = 1; id <= GameManager.LOOT_DECK_SIZE; id++)
        {
            var card = arena.Draw(arena.Game.GetLootDeck(), id);
            arena.Run(card.CardRevealed(null));
            for (var use = 0; use < 4; use++)
            {
                arena.Refresh(fighter);
                if (card.CanDoSpecial() && id % 2 == 0)
                    arena.Run(card.DoSpecial());
                else if (card.CanDiscard())
                    arena.Run(card.DoDiscard());
            }
        }
        arena.AssertSound();
    }

    /// <summary>Draws, reveals and activates each card, twice.</summary>
    private static void UseDeck(Arena arena, CharacterModel owner)
    {
        for (var turn = 0; turn < 2 * owner.GetStartingDeckSize(); turn++)
        {
            var id = turn % owner.GetStartingDeckSize() + 1;
            if (owner.GetDeck()!.GetDrawnCards().Exists(drawn => drawn.GetId() == id))
                continue;

            var fighter = arena.Game.GetFighters()[turn % 2];
            arena.Refresh(arena.Game.GetFighters()[1 - turn % 2]);
            arena.Refresh(fighter);
            var card = arena.Draw(owner, id);
            arena.Run(card.CardRevealed(null));
            arena.Refresh(fighter);
            if (card.CanInteract(fighter))
                arena.Run(card.DoInteract(fighter));
            if (card.GetAssignedArea() != null)
                arena.Run(card.DoActivate(null));
            arena.Refresh(fighter);
            arena.Run(owner.GetMainCard().DoActivate(null));
        }
    }
}
