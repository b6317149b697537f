/*
 * Checks the painted pictures of cards and tokens against the catalogues that describe them. One
 * test builds each deck in a game and has ArtOf turn every card's sprite path into an Artwork. The
 * others walk through the drawing catalogue, or paint a sprite by its path and look at the pixels.
 * xUnit makes a new instance for each case, so no two decks share the game in _test.
 */
using Ostrovane.Bench;

namespace Ostrovane.Tests;

public sealed class StillTests : IDisposable
{
    private const string Cards = "Sprites/Cards/";

    private readonly TestGame _test = new();

    public void Dispose() => _test.Dispose();

    public static TheoryData<string> Decks => [.. KnownDeck.All.Select(deck => deck.Name).Where(name => name != KnownDeck.Allies)];

    [Theory]
    [MemberData(nameof(Decks))]
    public void Every_card_shows_a_thing_of_its_own_unless_it_shows_a_person(string deck)
    {
        // Cards with the same art key count once, under the first card's name. Number 0 in the
        // folder named after the last word of the deck's name is left out.
        var kinds = KnownDeck.All.Single(known => known.Name == deck).CreateCards(_test.Game)
            .Select(card => (Name: card.GetDisplayName(), Art: ArtOf(card))).DistinctBy(kind => kind.Art.Key)
            .Where(kind => kind.Art is { Face: null, Scene: null } && kind.Art.Key != $"Fighters/{deck.Split(' ')[^1]}/0")
            .Select(kind => (kind.Name, kind.Art.Still)).ToList();

        // The name catches a picture that has slipped to its neighbour's number.
        Assert.Equal(kinds.Select(kind => kind.Name), kinds.Select(kind => kind.Still?.Title));

        // The rules card has the board for its backdrop, and may show the objective on it.
        var stills = kinds.Skip(deck.StartsWith("stage", StringComparison.Ordinal) ? 1 : 0).Select(kind => kind.Still!).ToList();
        Assert.Distinct(stills.Select(still => still.Subject.Name));
        // A tone may come again on another backdrop, since only the pair has to be unique.
        Assert.Distinct(stills.Select(still => (still.Tone, still.Backdrop)));
    }

    [Fact]
    public void Every_thing_that_a_card_names_can_be_drawn_and_every_drawing_is_named()
    {
        var placed = Still.All.SelectMany(still => still.Things).Where(thing => thing.Person == null).Select(thing => thing.Name);
        var onTokens = from stage in Enum.GetNames<StageModel.StageId>()
                       from color in Enum.GetValues<CardModel.CardColor>()
                       select ThingMarks.Objective(stage, color).Name;
        // Borrowing is followed to any depth, so a thing that no card shows directly still counts
        // when a used one borrows it. A circle of borrowing would never end here.
        var used = placed.Concat(onTokens).SelectMany(WithItsParts).ToHashSet();

        Assert.Empty(Thing.Names.Except(used));
        Assert.DoesNotContain(used, name => Thing.Get(name).Parts.Any(part => part.Outline.IsEmpty));

        static IEnumerable<string> WithItsParts(string name) => Thing.Get(name).Borrowed.SelectMany(WithItsParts).Append(name);
    }

    [Fact]
    public void An_objective_token_tells_its_stage_its_colour_and_its_side()
    {
        var tokens = from stage in Enum.GetNames<StageModel.StageId>()
                     from color in new[] { "Blue", "Red" }
                     from side in new[] { "Active", "Inactive" }
                     select Pictures.Paint($"Sprites/Tokens/Objectives/{stage}/Objective{color}{side}")!;

        Assert.Distinct(tokens.Select(token =>
        {
            using var pixels = SKBitmap.FromImage(token.GetImage(new(33, 31), token.Size));
            // Strings compare by content, while two byte arrays with equal pixels would still pass
            // as distinct.
            return Convert.ToHexString(pixels.Bytes);
        }));
    }

    [Fact]
    public void An_objective_that_borrows_its_colour_on_a_card_covers_a_whole_screen_by_itself()
    {
        var art = Pictures.Paint($"{Cards}Stages/RozoRazidovar/Art1")!;

        using var pixels = SKBitmap.FromImage(art.GetImage(new(64, 36), Scene.DesignSize));

        Assert.Equal(255, pixels.GetPixel(4, 4).Alpha);
    }

    private static Artwork ArtOf(CardModel card)
    {
        var art = card.GetComponentSprite(CardModel.CardComponent.Art) ?? card.GetComponentSprite(CardModel.CardComponent.ArtBackground);
        // Sprites/Cards/Stages/RozoRazidovar/Art1 gives Stages/RozoRazidovar and 1. A path without
        // /Art has no second half and makes the next line throw.
        var halves = art!.Path[Cards.Length..].Split("/Art");
        return new(halves[0], halves[1]);
    }
}
