/*
 * Lists what can be pressed on the screen at this moment, each with a point to press and a weight.
 * FindAll walks the display list of the current host's scene, lets Describe name and weigh each
 * object that handles clicks, and keeps those for which FindSpot finds an uncovered point. The
 * board is one handler for many spaces, so AddSpaces splits it up. Places hold only for the screen
 * as it was, so the list has to be made anew after a change.
 */
namespace Ostrovane.Bench;

/// <summary>A place where a press does something, and how much the random player is drawn to it.</summary>
internal sealed record Pressable(string Name, Vector Place, float Weight)
{
    public const string Menu = "menu";

    /// <summary>From the middle of a space, whose edge can still be pressed when a button covers the rest.</summary>
    private const float SpaceReach = 26;

    /// <summary>
    /// Fractions of an area's width and height, tried in this order: the middle first, then a point
    /// near each edge.
    /// </summary>
    private static readonly Vector[] Spots = [(0.5f, 0.5f), (0.5f, 0.1f), (0.1f, 0.5f), (0.9f, 0.5f), (0.5f, 0.9f)];

    /// <param name="withExits">Also the buttons that would break the game off.</param>
    public static List<Pressable> FindAll(GameManager game, GameRandom chance, bool withExits = false)
    {
        var scene = Host.Current.Scene;
        var list = DisplayList.InReach(scene);
        var screen = scene.Root.LocalRect;
        var result = new List<Pressable>();
        foreach (var entry in list)
        {
            if (entry.Object.Get<IPointerClick>() is not { } handler)
                continue;
            if (handler is BoardManager board)
            {
                AddSpaces(board);
                continue;
            }
            var (name, weight) = Describe(entry.Object, game);
            var area = entry.Bounds(System.Numerics.Matrix3x2.Identity, 0);
            // Cuts off what lies outside the screen, so that the spots are spread over the visible
            // part.
            area.Intersect(screen);
            // A disabled button has an empty name and is left out even with exits. The exit
            // buttons have a name but no weight, so they come only on request, and with weight 0.
            if ((weight > 0 || withExits && name != "") && FindSpot(area, handler) is { } place)
                result.Add(new Pressable(name, place, weight));
        }
        return result;

        Vector? FindSpot(SkiaSharp.SKRect area, IPointerClick handler)
        {
            foreach (var spot in Spots)
            {
                Vector place = (area.Left + spot.X * area.Width, area.Top + spot.Y * area.Height);
                // The topmost object at the point may be a child of the handler, such as a label,
                // so the search climbs to the nearest click handler. Any other handler there means
                // that this spot is covered. With all spots covered the result is null and the
                // object is left out.
                if (DisplayList.FindHit(list, place)?.InParents<IPointerClick>() == handler)
                    return place;
            }
            return null;
        }

        // Offered spaces; for a path the player first has to point somewhere.
        void AddSpaces(BoardManager board)
        {
            var hexes = board.GetHexes(false);
            var offered = board.IsPlayerInteration() ? hexes.FindAll(hex => hex.IsHighlighted()) : [];
            // With nothing highlighted, or when the board is not waiting for the player, a single
            // random space stands for the board.
            if (offered.Count == 0)
                offered = [chance.Pick(hexes)];
            // The offered spaces share a weight of 6, so three get 2 each and a wide choice does
            // not outweigh the buttons.
            var weight = board.IsPlayerInteration() ? 6f / offered.Count : 0.05f;
            foreach (var hex in offered)
            {
                // The square is 52 wide around the middle of the space, so its outer spots lie 0.4
                // * 52 = 20.8 from the middle.
                var corner = hex.Object.WorldPosition - (SpaceReach, SpaceReach);
                if (FindSpot(SkiaSharp.SKRect.Create(corner.X, corner.Y, 2 * SpaceReach, 2 * SpaceReach), board) is { } place)
                    result.Add(new Pressable($"space {hex.GetIndex()}", place, weight));
            }
        }
    }

    /// <summary>
    /// The first arm that fits decides, so the order matters: a disabled button must be caught
    /// before its caption is looked at, and the special captions before the general TapeButton. An
    /// empty name marks what must not be pressed.
    /// </summary>
    private static (string Name, float Weight) Describe(SceneObject shown, GameManager game) => shown switch
    {
        Button { IsEnabled: false } => ("", 0),
        Shade => ("shade", 0.2f),
        SelectTile or FaceTile => (shown.InChildren<Label>()!.Text.ReplaceLineEndings(" "), 1),
        TapeButton { Caption: "RESTART" or "EXIT GAME" } button => (button.Caption, 0),
        TapeButton { Caption: "SIMULATE VICTORY" or "SIMULATE DEFEAT" } button => (button.Caption, 0.5f),
        TapeButton { Caption: "RETURN TO GAME" } button => (button.Caption, 10),
        TapeButton { Caption: "EDIT DECK" } button => (button.Caption, 1),
        TapeButton button => (button.Caption, 3),
        TokenPile { IsOffered: true } pile => (pile.Caption, 2),
        _ when shown.Get<ButtonMainMenu>() != null => (Menu, 0.01f),
        _ when shown.Get<ButtonPausePlay>() != null => ("pause or play", game.IsPaused() && !game.IsEditMode() ? 0.5f : 0.1f),
        _ when shown.Get<CardImage>() is { } view => (view.GetCardModel().GetDisplayName(), Weigh(view, game)),
        _ => (shown.Name + shown.GetType().Name, 0.1f),
    };

    /// <summary>In the editor no card glows, and each can be used.</summary>
    private static float Weigh(CardImage view, GameManager game) => view.IsHighlight() ? 1 : game.IsEditMode() ? 0.3f : 0.05f;
}
