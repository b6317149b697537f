/*
 * Fills a fighter's hand, the row of threats and loot, and the dialog of a zoomed card, and checks
 * that cards and buttons can still be read and pressed. Each case starts its own fight, adds
 * cards, and calls ResetNav so that the column is laid out anew before anything is measured.
 * Covering is found by asking the input what lies at a point, and for titles Letters supplies
 * those points from the painted glyphs themselves.
 */
using static Ostrovane.Model.FighterModel;

namespace Ostrovane.Tests;

/// <summary>A fighter's cards are read at a glance, however many there are.</summary>
public sealed class HandTests
{
    [Theory]
    [InlineData(FighterId.Jackal, 1024, 576)]
    [InlineData(FighterId.Shadow, 1024, 768)]
    [InlineData(FighterId.Clint, 1280, 800)]
    internal void No_title_is_covered_or_too_small(FighterId fighter, int width, int height)
    {
        using var fight = Fight.Arcade(fighter);
        fight.Screen.Host.Scene.Resize(new(width, height));
        var hand = fight.Fighter.GetCardsInHand();

        // The sizes must rise, because the loop below only adds cards to the same hand.
        foreach (var size in new[] { 4, 5, 8, 12 })
        {
            // The hand is a live list, so its count grows with each card and the number passed to
            // Take moves along: 9 with four cards, 11 with five.
            while (hand.Count < size)
                fight.Fighter.AddCardToHand(fight.Take(fight.Fighter.GetDeck(), 2 * hand.Count + 1));
            fight.Game.ResetNav(true);

            var views = fight.Game.GetNavContainer().Object.InChildren<CardHandLayout>()!.Object.Children;
            Assert.Equal(size, views.Count);
            foreach (var view in views)
            {
                var title = view.InChildren<CardTitle>()!;
                // Only points under actual letters are counted, so a neighbour may cover empty
                // parts of the title. A point is hidden if a press there reaches anything but this
                // card.
                var hidden = Letters(title).Count(place => fight.Screen.Host.Input.FindHit(place) != view);
                var pixels = PaintedTexts.Of(title).Min(text => text.Pixels);
                Assert.True(hidden == 0 && pixels >= 9, $"{title.Text}, one of {size}: {hidden} points hidden, {pixels} pixels high");
            }
        }
    }

    [Theory]
    [InlineData(4, 2)]
    [InlineData(5, 3)]
    [InlineData(9, 2)]
    [InlineData(7, 4)]
    [InlineData(2, 8)]
    public void However_full_the_row_of_threats_and_loot_each_card_can_be_pressed(int threats, int loot)
    {
        using var fight = Fight.Arcade();
        CardKind[] minions = [TheCartelCard.CardRef.Ignacio, TheCartelCard.CardRef.Tyrone, TheCartelCard.CardRef.Lucille];
        for (var i = 0; i < threats; i++)
            fight.Threat(minions[i % minions.Length]);
        for (var i = 0; i < loot; i++)
            fight.Loot(LootCard.CardRef.Shuriken + i);
        fight.Game.ResetNav(true);

        var cards = fight.Game.GetNavContainer().Object.AllInChildren<CardImage>()
            .Where(view => view.GetCardModel() is LootCard or TheCartelCard).ToList();
        Assert.Equal(threats + loot, cards.Count);
        // The point is near the left edge: on a card 100 wide it is 45 from the middle and 5 from
        // the edge. That strip has to stay free however far the cards overlap.
        Assert.All(cards, card => Assert.Same(card, fight.Screen.Host.Input
            .FindHit(card.Object.ToWorld((-card.Object.Width * 0.45f, 0)))?.InParents<CardImage>()));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(SettingsModel.SMALLEST_CARD_SCALE)]
    public void A_zoomed_card_of_any_size_has_its_buttons_apart_and_beside_it(float scale)
    {
        using var fight = Fight.Arcade(FighterId.Juan);
        var card = fight.InPlay(JuanCard.CardRef.ConArtist);
        fight.Game.ResetNav(true);
        // The settings are shared, so they are set before ZoomCard, which builds the dialog from
        // them.
        SettingsModel.GetInstance().SetMaxCardScale(scale);
        SettingsModel.GetInstance().SetRuleIconographyLevel(3);
        fight.Game.ZoomCard(card);
        fight.Screen.Advance(1);

        var dialog = fight.Screen.Host.Find("ForegroundCanvas")!.InChildren<CardPopup>()!.Object;
        var parts = dialog.AllInChildren<SceneObject>().Where(part => part is CardButton || part.Get<CardImage>() != null).ToList();
        Assert.Equal(1 + 3, parts.Count);
        // The list holds the part itself, whose own bounds account for the 1; an overlap with the
        // card or another button would add to it.
        Assert.All(parts, part => Assert.Equal(1, TutorialFocus.GetHidden(TutorialFocus.BoundsOf(part), parts.Select(TutorialFocus.BoundsOf))));
    }

    /// <summary>The points of the world that the title's letters cover.</summary>
    private static List<Vector> Letters(CardTitle title)
    {
        // One bitmap pixel stands for 4 by 4 units of the title, which keeps the number of points
        // to probe small.
        const int step = 4;
        using var bitmap = new SKBitmap((int)title.Width / step, (int)title.Height / step);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Scale(1f / step);
        // The shift follows the scaling and is thus in title units; it puts the title's middle,
        // from which it paints, at the middle of the bitmap.
        canvas.Translate(title.Width / 2, title.Height / 2);
        title.Paint(canvas);

        // Keeps the pixels of exactly the lettering colour, which leaves out blended edges. For a
        // title of 200 by 40 the bitmap is 50 wide, so pixel 103 is column 3, row 2, or (12, 8) in
        // units. Measured from the middle with Y upwards that is (-88, 12).
        List<Vector> points =
        [
            .. from pixel in bitmap.Pixels.Index()
               where pixel.Item == Inks.Bone
               let place = new Vector(pixel.Index % bitmap.Width, pixel.Index / bitmap.Width) * step
               select title.ToWorld((place.X - title.Width / 2, title.Height / 2 - place.Y)),
        ];
        // With no points at all the caller would count none hidden and pass without having checked
        // anything.
        Assert.NotEmpty(points);
        return points;
    }
}
