namespace Ostrovane.Tests;

/// <summary>Longer ways that several tests take.</summary>
internal static class Taps
{
    public static TestGame OpenMenu(this TestGame test) => test.TapAt(test.Game.GetButtonMainMenu().Object.WorldPosition);

    /// <summary>Looks at each card, takes the first free space and keeps the hand.</summary>
    public static TestGame PlaySetUp(this TestGame test)
    {
        for (var taps = 0; test.Game.GetTurn() == GameManager.Turn.Setup && taps < 60; taps++)
        {
            test.Advance(1);
            if (test.IsOnScreen("DONE"))
                test.Tap("DONE");
            else if (test.TextsOnScreen().Any(shown => shown.Text.StartsWith("Select the starting space", StringComparison.Ordinal)))
                test.TapHex(test.Game.GetStage().GetFighterSpawnLocations().First(space => test.Board.GetHex(space)!.IsEmpty()).ToString());
            else if (test.Instructions?.StartsWith("Select the space to place", StringComparison.Ordinal) == true)
                Prompt.Find(test)!.GiveDefault();
            else
                test.TapAt((-370, 0));
        }
        return test.Advance(1);
    }

    /// <summary>Sends away the box about the last entry, which may cover the next.</summary>
    public static TestGame CloseInfo(this TestGame test)
    {
        foreach (var box in test.Host.Scene.Root.AllInChildren<SideBox>())
            box.HideInfo();
        return test.Advance(0.5f);
    }
}
