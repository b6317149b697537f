using static Ostrovane.Decks.OriginalCopyCard.CardRef;

namespace Ostrovane.Tests;

/// <summary>A clone's own boss is not on the board, so no minion may count on him.</summary>
public sealed class CloneTests
{
    [Theory]
    [InlineData("ANASTASIA")]
    [InlineData("IGNACIO")]
    [InlineData("TYRONE")]
    [InlineData("JIN")]
    [InlineData("DAO")]
    [InlineData("ABOLO")]
    [InlineData("FELICIA SALT")]
    [InlineData("POWER SOLDIER")]
    [InlineData("MARIONETTE DOLL")]
    public void A_minion_of_any_other_faction_wakes_fights_and_returns_to_a_tank(string original)
    {
        var boss = original is "IGNACIO" or "TYRONE" ? EnemyModel.BossId.Dmitri : EnemyModel.BossId.Juan;
        using var fight = Fight.Arcade(new Lineup { Stage = StageModel.StageId.OriginalCopy, Boss = boss, Answers = [original] }).LeaveToChance();
        var card = fight.Stage.GetCardsOfType(CardModel.CardType.Minion)[0];
        card.AddAttachedCard(fight.Card(VandalSerum));
        fight.Run(card.SetPower(2));
        fight.Health(fight.Fighter, 50).Place(fight.Fighter, 2, 2);
        fight.Reveal(DevotedSubjects);
        fight.SaveAndContinue();

        fight.React(fight.Fighter);
        var clone = Assert.Single(fight.Fighter.GetMinions());
        fight.Run(clone.AddWounds(clone.GetHealth()));

        Assert.Contains($"{original} (Blue) Activate", fight.Log);
        Assert.Equal(Hex.SpecialType.Stage, clone.GetToken()!.GetHex()!.GetSpecialType());
        Assert.Empty(fight.Board.GetMinionTokens());
    }
}
