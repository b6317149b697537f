/*
 * Lists the paths of pictures that the game may ask for and checks that each one shows something.
 * CardParts, Tokens and Others build the paths, partly from the names in the game's enums and
 * partly from names written out. Pixels paints a path at a small size, and ShowsSomething looks
 * for anything but zeros in the result. A few more tests hold the limits: parts that are meant to
 * be empty, an unknown path, and the same path painted twice.
 */
namespace Ostrovane.Tests;

public class PicturesTests
{
    private static readonly string[] Colors = Enum.GetNames<CardModel.CardColor>();
    private static readonly string[] Fighters = Enum.GetNames<FighterModel.FighterId>();
    private static readonly string[] Stages = Enum.GetNames<StageModel.StageId>();

    [Fact]
    public void Every_path_that_the_game_can_name_shows_something()
    {
        // Gathers all failures first, so that one run names every blank path and not just the
        // first.
        var blank = CardParts().Concat(Tokens()).Concat(Others()).Where(path => !ShowsSomething(path)).ToList();

        Assert.True(blank.Count == 0, "Nothing to be seen: " + string.Join(", ", blank));
    }

    /// <summary>
    /// These are left out of CardParts on purpose: listed there, they would fail the test above.
    /// </summary>
    [Theory]
    [InlineData("Sprites/Cards/Fighters/Kyoryu/HeaderGeneral")]
    [InlineData("Sprites/Cards/Enemies/Common/HeaderGray")]
    public void A_part_without_a_mark_of_its_own_is_an_empty_picture(string path) => Assert.False(ShowsSomething(path));

    /// <summary>
    /// Asks Pictures itself, because Pixels turns a missing picture into an empty array and so
    /// hides the difference from a blank one.
    /// </summary>
    [Fact]
    public void An_unknown_path_names_no_picture() => Assert.Null(Pictures.Paint("Sprites/Nothing/Here"));

    [Fact]
    public void A_picture_is_always_the_same()
    {
        const string path = "Sprites/Cards/Enemies/TheCartel/Art7";

        // Compares the arrays byte by byte, so a single differing pixel fails.
        Assert.Equal(Pixels(path), Pixels(path));
    }

    /// <summary>
    /// Paths may repeat or come in any order, since each is checked by itself.
    /// </summary>
    private static IEnumerable<string> CardParts()
    {
        // 17 paths for each fighter: Art0 to Art10, five parts of the frame and one story.
        foreach (var fighter in Fighters)
        {
            string[] frame = ["ArtBackgroundFront", "DividerCharacter", "DividerGeneral", "Footer", "Reverse"];
            foreach (var part in Numbers("Art", 0, 10).Concat(frame))
                yield return $"Sprites/Cards/Fighters/{fighter}/{part}";
            yield return $"Sprites/Cards/Stories/HeroStories/{fighter}";
        }
        // Parts that only some fighters have, which the loop above can't build from names.
        foreach (var part in (string[])
        [
            "Kyoryu/Poster3", "Kyoryu/HeaderAttackPunch", "Kyoryu/HeaderAttackKick", "Kyoryu/HeaderAttackGrapple",
            "Natalia/ArtBackgroundZane", "Common/ArtBackgroundReverse",
        ])
            yield return $"Sprites/Cards/Fighters/{part}";

        foreach (var faction in Enum.GetNames<EnemyModel.EnemyId>())
            foreach (var part in (string[])[.. Numbers("Art", 0, 10), "Reverse"])
                yield return $"Sprites/Cards/Enemies/{faction}/{part}";
        // The boss's name follows the number, as in Art0Jackal: nine pictures for each of the
        // three.
        foreach (var boss in (string[])["Jackal", "Kemono", "Shadow"])
            foreach (var art in Numbers("Art", 0, 8))
                yield return $"Sprites/Cards/Enemies/TheKingdom/{art}{boss}";

        // The first five colours by enum value, then gray. A new colour placed among them shifts
        // which ones are checked here.
        foreach (var color in (string[])[.. Colors[..5], "Gray"])
        {
            yield return $"Sprites/Cards/Common/Footer{color}";
            yield return $"Sprites/Cards/Enemies/Common/Background{color}";
            yield return $"Sprites/Cards/Enemies/Common/Divider{color}";
            yield return $"Sprites/Cards/Stages/Common/Divider{color}";
            // Gray cards have no headers to show; the enemies' one is expected to be empty in a
            // test above.
            if (color == "Gray")
                continue;
            yield return $"Sprites/Cards/Enemies/Common/Header{color}";
            yield return $"Sprites/Cards/Stages/Common/Header{color}";
        }

        // Stages stop at Art8, fighters and factions at Art10.
        foreach (var stage in Stages)
            foreach (var part in (string[])[.. Numbers("Art", 0, 8), "Reverse"])
                yield return $"Sprites/Cards/Stages/{stage}/{part}";
        // Loot is numbered from 1, the other series from 0.
        foreach (var part in (string[])
        [
            "Stages/RevodEvavevod/Art1Blue", "Stages/Compromised/Terrain", .. Numbers("Loot/Art", 1, 15),
            "Loot/ArtBackground", "Loot/Reverse",
        ])
            yield return $"Sprites/Cards/{part}";

        foreach (var art in Numbers("Art", 0, 19))
            yield return $"Sprites/Cards/AlliesRivals/{art}";
        // Side and part are joined without a slash, as in AllyDivider.
        foreach (var side in (string[])["Ally", "Rival"])
            foreach (var part in (string[])["ArtBackground", "Divider", "Footer", "Reverse"])
                yield return $"Sprites/Cards/AlliesRivals/{side}{part}";
        foreach (var story in Enum.GetNames<TeamStoryModel.StoryId>())
            yield return $"Sprites/Cards/Stories/TeamStories/{story}";
    }

    /// <summary>
    /// Like CardParts, but every colour of the enum is used here, not only the first five.
    /// </summary>
    private static IEnumerable<string> Tokens()
    {
        // 13 for each fighter: the plain token, the gold one and attachments 0 to 10.
        foreach (var fighter in Fighters)
            foreach (var name in (string[])[$"Fighters/{fighter}", $"Fighters/{fighter}Gold", .. Numbers($"Attachments/{fighter}", 0, 10)])
                yield return $"Sprites/Tokens/{name}";
        // Each character is drawn on both sides, so a new one needs an ally's and a rival's token.
        foreach (var character in Enum.GetNames<AllyRivalCard.CardRef>())
        {
            yield return $"Sprites/Tokens/Allies/{character}";
            yield return $"Sprites/Tokens/Rivals/{character}";
        }
        foreach (var color in Colors)
            foreach (var name in (string[])[$"Enemies/TheBrotherhood/Boris{color}", .. Objectives(color)])
                yield return $"Sprites/Tokens/{name}";
        foreach (var name in (string[])
        [
            "Loot", "Enemies/TheKingdom/Jackal", "Attachments/Bane", "Attachments/TheGoldenDragons7", "Attachments/CashedOut2",
            "Special/Ammo", "Special/Current", "Special/Mercy", "Special/ShadowIllusion", "Special/RevodEvavevodFreshRecruits",
        ])
            yield return $"Sprites/Tokens/{name}";
    }

    /// <summary>
    /// Two for each stage, won over one colour; the caller puts "Sprites/Tokens/" before them.
    /// </summary>
    private static IEnumerable<string> Objectives(string color) =>
        Stages.SelectMany(stage => new[] { "Active", "Inactive" }.Select(side => $"Objectives/{stage}/Objective{color}{side}"));

    private static IEnumerable<string> Others()
    {
        // The empty name leaves bare numbers, so these paths are just "0" to "7".
        foreach (var sign in Numbers("", 0, 7))
            yield return sign;
        foreach (var stage in Stages)
            yield return $"Sprites/Boards/{stage}";
        foreach (var fighter in Fighters)
        {
            yield return $"Sprites/UI/Banner{fighter}";
            yield return $"Sprites/Characters/{fighter}";
        }
        foreach (var face in Enum.GetNames<DiceImage.DiceFace>())
            yield return $"Sprites/Dice/{face}";
        // Taken from the model's own list, so a symbol added there is checked without a change
        // here.
        foreach (var symbol in TeamStoryModel.SpriteNames)
            yield return $"Sprites/Symbols/{symbol}";
        foreach (var name in (string[])["UI/Title", "UI/TitleOffer", "RuleIcons/Wounded", "Navigation/HealthStat"])
            yield return $"Sprites/{name}";
        foreach (var mark in (string[])["SquareOpen", "SquareWon", "SquareFailed", "BurstWon", "BurstFailed", "DiscWon", "DiscFailed"])
            yield return $"Sprites/Results/{mark}";
        // Every sign in every shape, with the sign first: a new TokenShape needs five pictures.
        foreach (var shape in Enum.GetNames<TokenShape>())
            foreach (var sign in (string[])["Shadow", "Lit", "Offered", "Exhausted", "ExhaustedGreen"])
                yield return $"Sprites/Board/{sign}{shape}";
        foreach (var sign in (string[])
        [
            "Target", "Charged", "ChargedRim", "Smoke", "Health", "Defense", "Power", "Wound", "Offered", "Outlined",
            "Reach", "Step1", "End3", "Arrow",
        ])
            yield return $"Sprites/Board/{sign}";
    }

    /// <summary>
    /// Both ends are included: from 0 to 10 makes eleven names.
    /// </summary>
    private static IEnumerable<string> Numbers(string name, int from, int to) =>
        Enumerable.Range(from, to - from + 1).Select(number => $"{name}{number}");

    /// <summary>
    /// Any is false for an empty array, so a path without a picture counts as blank, just like one
    /// with wholly transparent pixels.
    /// </summary>
    private static bool ShowsSomething(string path) => Pixels(path).Any(part => part != 0);

    private static byte[] Pixels(string path)
    {
        var sprite = Pictures.Paint(path);
        if (sprite == null)
            return [];
        // 24 pixels wide, with the height in proportion: a picture of 200 by 300 becomes 24 by 36.
        // Max keeps at least one row for very flat ones, as 1000 by 20 would come to 0.48.
        var pixels = new SKSizeI(24, (int)Math.Max(1, 24 * sprite.Size.Y / sprite.Size.X));
        using var bitmap = SKBitmap.FromImage(sprite.GetImage(pixels, sprite.Size));
        return bitmap.Bytes;
    }
}
