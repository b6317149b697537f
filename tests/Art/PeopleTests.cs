/*
 * Checks the art of the cards against the cards themselves, and the figures of the cast against
 * each other. Cards are made from the known decks in a test game, and ArtOf turns the path of a
 * card's art sprite into the Artwork that holds scene, face and owner. Figures are compared by the
 * sets of pixels their silhouettes cover. The last test looks for drawings that no text file or
 * pose mentions.
 */
using Ostrovane.Bench;

namespace Ostrovane.Tests;

public sealed class PeopleTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so no two cases share a game.
    /// </summary>
    private readonly TestGame _test = new();

    public void Dispose() => _test.Dispose();

    /// <summary>
    /// The first word of a deck's name tells its kind, and only fighters and bosses are taken here.
    /// </summary>
    public static TheoryData<string> Decks =>
        [.. KnownDeck.All.Select(deck => deck.Name).Where(name => name.Split(' ')[0] is "fighter" or "boss")];

    [Theory]
    [MemberData(nameof(Decks))]
    public void Every_attack_has_a_scene_and_no_two_scenes_of_a_deck_share_pose_or_ground(string deck)
    {
        var kinds = CardsOf(deck).Select(card => (Card: card, ArtOf(card).Scene)).ToList();
        // Cards without a scene are allowed unless they are attacks; left in, they would fail the
        // comparisons below.
        var staged = kinds.Where(kind => kind.Scene != null).ToList();

        Assert.DoesNotContain(kinds, kind => kind.Card.GetCardType() == CardModel.CardType.Attack && kind.Scene == null);
        Assert.Distinct(staged.Select(kind => kind.Scene!.OwnersPose));
        Assert.Distinct(staged.Select(kind => kind.Scene!.Setting));

        // The blank fighter's cards have no names.
        Assert.All(staged.Where(kind => deck != "fighter Max"), kind => Assert.Equal(kind.Card.GetDisplayName(), kind.Scene!.Title));
    }

    [Fact]
    public void Every_boss_minion_ally_and_rival_is_shown_as_the_member_of_the_cast_that_he_is()
    {
        var people = KnownDeck.All.Select(deck => deck.Name).Where(name => name.Split(' ')[0] is "boss" or KnownDeck.Allies)
            .SelectMany(CardsOf)
            .Where(card => card is AllyRivalCard || card.GetCardType() is CardModel.CardType.Boss or CardModel.CardType.Minion);

        Assert.All(people, card =>
        {
            // The face on the card counts first, and its owner only where there is none.
            var shown = ArtOf(card).Face ?? ArtOf(card).Owner;
            Assert.Contains(shown, Cast.Members);
            // The card's name may have words before the member's name, but must end with it.
            Assert.EndsWith(shown!.Name, card.GetDisplayName(), StringComparison.Ordinal);
        });
    }

    [Fact]
    public void No_two_people_have_nearly_the_same_outline()
    {
        // Each in a stance of his own, as opposed to the test below, where one pose leaves only
        // build and clothes to tell them apart.
        var outlines = Cast.Members.ToDictionary(who => who.Name, who => Outline(who, who.Stance));

        // The share is common pixels over all pixels that either covers. Two outlines of 1000 with
        // 900 in common give 900 / 1100 = 0.82 and are reported; with 880 in common it is 0.79 and
        // they pass.
        Assert.Empty(Alike(outlines, shared: 0.8f));
    }

    [Fact]
    public void Fighters_differ_in_outline_even_in_one_pose()
    {
        var outlines = Enum.GetNames<FighterModel.FighterId>().ToDictionary(name => name, name => Outline(Cast.Find(name), "guard"));

        Assert.Empty(Alike(outlines, shared: 0.9f));
    }

    [Fact]
    public void Every_drawing_is_used_by_somebody_or_in_some_scene()
    {
        // Any word in these files counts as a use, wherever it stands in its line, and so do the
        // words of a pose's expression.
        var words = new[] { "cast.txt", "scenes.txt", "stills.txt" }
            .SelectMany(file => ArtFiles.Sections(file).Values).SelectMany(lines => lines)
            .SelectMany(line => line.Split(' ', ':', ';', '=')).Concat(Pose.Names.SelectMany(name => Pose.Get(name).Expression));
        var drawings = new[] { Stencils.Heads, Stencils.Wardrobe, Stencils.Props, Stencils.Marks }
            .SelectMany(file => file.Names).Concat(Pose.Names);

        // These the code asks for by name.
        Assert.Empty(drawings.Except(words).Except(["hands", "bust"]));
    }

    /// <summary>
    /// Cards with equal artwork count once, or copies in a deck would clash with themselves. Single
    /// throws if no deck or more than one has the name.
    /// </summary>
    private IEnumerable<CardModel> CardsOf(string deck) =>
        KnownDeck.All.Single(known => known.Name == deck).CreateCards(_test.Game).DistinctBy(ArtOf);

    private static Artwork ArtOf(CardModel card)
    {
        // "Sprites/Cards/Enemies/TheCartel/Art7" becomes "Enemies/TheCartel" and "7".
        var halves = card.GetComponentSprite(CardModel.CardComponent.Art)!.Path["Sprites/Cards/".Length..].Split("/Art");
        return new(halves[0], halves[1]);
    }

    /// <summary>The pixels that the figure covers at about the size of a card in the hand.</summary>
    private static HashSet<int> Outline(Character who, string pose)
    {
        using var bitmap = new SKBitmap(120, 120);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        // Scale comes after the shift, so the shift is in pixels: the point (100, 100) of a
        // drawing lands on (60, 65).
        canvas.Translate(10, 15);
        canvas.Scale(0.5f);
        Figure.Draw(Pose.Get(pose), who, who.Spot).PaintSilhouette(canvas, Inks.Ink);
        return [.. bitmap.Pixels.Index().Where(pixel => pixel.Item.Alpha > 127).Select(pixel => pixel.Index)];
    }

    /// <summary>The pairs who have more than that part of their outlines in common.</summary>
    private static IEnumerable<string> Alike(Dictionary<string, HashSet<int>> outlines, float shared) =>
        from one in outlines
        from other in outlines
        where string.CompareOrdinal(one.Key, other.Key) < 0
        let common = one.Value.Count(other.Value.Contains)
        where common > shared * (one.Value.Count + other.Value.Count - common)
        select $"{one.Key} and {other.Key}";
}
