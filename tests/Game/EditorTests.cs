using static Ostrovane.Model.CardModel;

namespace Ostrovane.Tests;

/// <summary>The sandbox editor as the player uses it, and the game that goes on after it.</summary>
public sealed class EditorTests
{
    [Fact]
    public void An_event_that_makes_a_figure_walk_ends_in_the_editor()
    {
        using var fight = Fight.Arcade(new Lineup { Stage = StageModel.StageId.SuddenDeath, Answers = [(8, 4)] });
        var challenger = fight.Card(new CardKind(CardType.Objective, CardColor.Blue)).GetCharacter()!;
        fight.Crates().Place(fight.Enemy, 9, 2).Tokens(fight.Enemy).Place(challenger, 5, 2);
        Start(fight);

        Draw(fight.Dice("punch kick"), SuddenDeathCard.CardRef.Overconfident);

        Assert.Equal(((8, 2), 2), (fight.At(challenger), fight.Enemy.GetWounds()));
    }

    private static Fight Start(Fight fight)
    {
        AchievementsModel.GetInstance().SetSandboxUnlocked(true);
        fight.Screen.OpenMenu().Tap("START EDITOR").Tap("YES");
        return fight;
    }

    private static void Draw(Fight fight, CardKind kind) => fight.Press("EDIT DECK", fight.DeckOf(kind), kind, "DRAW CARD");
}
