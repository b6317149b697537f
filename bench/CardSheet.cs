/*
 * Draws the distinct cards of one deck into numbered PNG files, a page for each. Save finds the
 * deck, builds a game in a temporary folder, hides the rest of the scene and hands the faces to
 * Draw in chunks. Draw works on the scene of Host.Current, so a host must exist first, and it
 * destroys its page after the capture so that the next one starts empty.
 */
using SkiaSharp;

namespace Ostrovane.Bench;

/// <summary>Pictures of every kind of card of one deck, drawn by the game's own views: a row with the rules as text, below it one with icons.</summary>
internal static class CardSheet
{
    private const int Gap = 8;

    /// <param name="name">Like "Kyoryu", or "boss Juan" where the name alone means the fighter.</param>
    /// <param name="isSmall">As large as in the hand, not as when zoomed.</param>
    public static void Save(string name, string path, bool isSmall)
    {
        // The space in front makes only whole words match: "Kyoryu" finds "fighter Kyoryu",
        // "yoryu" finds nothing, and "loot" still matches itself. Find takes the first match, and
        // fighters are listed before bosses.
        if (KnownDeck.All.Find(deck => $" {deck.Name}".EndsWith($" {name}", StringComparison.OrdinalIgnoreCase)) is not { } deck)
        {
            Console.WriteLine($"The decks are: {string.Join(", ", KnownDeck.All.Select(deck => deck.Name))}");
            return;
        }

        var folder = Directory.CreateTempSubdirectory("ostrovane").FullName;
        using var host = new Host(1, folder);
        host.DebugLogged += Console.WriteLine;
        var game = GameScene.Build(host.Scene.Root);
        // Copies that agree in all four values would look alike, so one is drawn. Cards with a
        // back give two faces, front first.
        var faces = deck.CreateCards(game).DistinctBy(card => (card.GetRef(), card.IsUpgraded(), card.GetSubtitle(true), card.GetRuleText(true)))
            .SelectMany(card => HasBack(card) ? new[] { (card, true), (card, false) } : [(card, true)]);
        foreach (var part in host.Scene.Root.Children.Where(part => part != game.Object))
            part.Active = false;

        // With the gap, a full page is 12 * 158 = 1896 pixels wide for small cards and 5 * 398 =
        // 1990 for large ones.
        var (width, columns) = isSmall ? (150, 12) : (390, 5);
        foreach (var (index, page) in faces.Chunk(columns).Index())
        {
            // The page number goes before the extension, so "deck.png" becomes "deck.1.png",
            // "deck.2.png" and so on.
            var file = Path.ChangeExtension(path, $"{index + 1}.png");
            Draw(game, page, width, columns, file);
            Console.WriteLine(file);
        }
        Directory.Delete(folder, true);
    }

    private static bool HasBack(CardModel card) => card.GetCardType() is CardModel.CardType.Fighter or CardModel.CardType.StageRules;

    private static void Draw(GameManager game, (CardModel Card, bool IsFront)[] faces, int width, int columns, string path)
    {
        var scene = Host.Current.Scene;
        var pitch = new SKSizeI(width + Gap, (int)(width * CardFace.Height / CardFace.Width) + Gap);
        scene.Resize(new SKSizeI(columns * pitch.Width, 2 * pitch.Height));
        var page = scene.Root.Add(new SceneObject { Components = [new Canvas()] });
        foreach (var (column, (card, isFront)) in faces.Index())
        {
            for (var row = 0; row < 2; row++)
            {
                var view = game.CreateObject(page, card.GetCardPrefab()!).Get<CardImage>()!;
                card.SetRevealed(true);
                view.SetCardModel(game, card, isShowRuleText: row == 0);
                view.SetShownWidth(width);
                foreach (var kept in view.Object.AllInChildren<Flattened>())
                    kept.RestingScale = 0;
                view.SuppressHighlight(true);
                if (!isFront)
                    view.FlipCard(immediate: true);
                view.Object.Scale = Vector.Uniform(width / CardFace.Width / scene.PixelsPerUnit);
                // The middle of the cell: with a pitch of 158 pixels, column 0 is centred at 79
                // and column 1 at 237.
                view.Object.WorldPosition = scene.FromPixels((column + 0.5f) * pitch.Width, (row + 0.5f) * pitch.Height);
            }
        }
        ScreenCapture.Save(path);
        page.Destroy();
    }
}
