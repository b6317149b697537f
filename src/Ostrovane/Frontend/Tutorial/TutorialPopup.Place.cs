using Ostrovane.Ui;
using SkiaSharp;
using static Ostrovane.Frontend.TutorialManager;
using static Ostrovane.Ui.MainLayout;
using Action = Ostrovane.Frontend.TutorialManager.Action;

namespace Ostrovane.Frontend;

// The box stands where its step says, unless it would hide something there that the player needs: then at the nearest free place.
partial class TutorialPopup
{
    private const float LookInterval = 0.2f;
    private const float GlideTime = 0.15f;
    private const float Gap = 6;
    private const float NarrowWidth = 410;

    /// <summary>Where the box is or is gliding to.</summary>
    private Place _place;

    /// <summary>A prompt that opens under a box at the top moves down, as far as the screen allows.</summary>
    public void MakeRoomFor(SceneObject dialog)
    {
        var step = Tutorial.GetCurrentStep();
        if (step._vertical != Vertical.Top || step._action is not (Action.DefenseTokens or Action.PowerTokens)
            || dialog.InChildren<Sheet>() is not { } sheet)
            return;

        var bounds = TutorialFocus.BoundsOf(sheet);
        var overlap = bounds.Bottom + Gap - (Object.Height / 2 - _borderImage.Height);
        dialog.Position -= (0, Math.Max(0, Math.Min(overlap, bounds.Top + Object.Height / 2 - Gap)));
    }

    /// <summary>Cards and prompts open and figures walk while a step lasts, and the window may change.</summary>
    private IEnumerable<float> KeepOutOfTheWay()
    {
        var scene = Host.Current.Scene;
        while (true)
        {
            var seen = scene.Revision;
            do
                yield return LookInterval;
            while (scene.Revision == seen);

            Tutorial.PlaceTurnSummary();
            if (Object.Active && FindPlace() is var place && place != _place)
                GlideTo(_place = place);
        }
    }

    private void GlideTo(Place place)
    {
        var from = _borderImage.LocalPosition;
        _borderImage.Animate(GlideTime, part =>
        {
            if (_place == place)
                MoveTo(place with { Middle = Vector.Lerp(from, place.Middle, part) });
        });
    }

    private void MoveTo(Place place)
    {
        Resize(place.Width);
        _borderImage.LocalPosition = place.Middle;
    }

    private Place FindPlace()
    {
        var step = Tutorial.GetCurrentStep();
        var vertical = _descriptionText.Active ? step._vertical : Vertical.Top;
        var needed = step.IsIntroduction ? [] : new TutorialFocus(_gameManager, step).FindAll();
        var below = Array.Find(_stepObjects, legend => legend.Active) is { } shown ? shown.Height / 2 - shown.Position.Y : 0;

        var best = (Place: _place, Hidden: float.MaxValue);
        foreach (var (x, width) in GetColumns(step._horizontal))
        {
            var height = GetHeight(width) + below;
            var top = (Object.Height - height) / 2;
            var wish = vertical switch { Vertical.Top => top, Vertical.Bottom => -top, _ => 0 };
            var heights = needed.SelectMany(area => new[] { area.Bottom + Gap + height / 2, area.Top - Gap - height / 2 }).Prepend(wish);
            foreach (var y in heights.Select(y => Math.Max(-top, Math.Min(top, y))).OrderBy(y => Math.Abs(y - wish)))
            {
                var hidden = TutorialFocus.GetHidden(SKRect.Create(x - width / 2, y - height / 2, width, height), needed);
                if (hidden < best.Hidden)
                    best = (new Place((x, y + below / 2), width), hidden);
                if (hidden == 0)
                    return best.Place;
            }
        }
        return best.Place;
    }

    /// <summary>The places across the screen, the wanted one first. The last is for a card in the very middle.</summary>
    private IEnumerable<(float X, float Width)> GetColumns(LayoutAlignment wanted)
    {
        var (board, column) = (Over(_gameManager.GetBoardContainer().Object), Over(_gameManager.GetNavContainer().Object));
        var first = wanted switch { LayoutAlignment.Board => board, LayoutAlignment.Navigation => column, _ => (0, BoxWidth) };
        var edge = (Math.Sign(board.X) * (Object.Width - NarrowWidth) / 2, NarrowWidth);
        return new[] { first, board, column, edge }.Distinct();

        static (float X, float Width) Over(SceneObject half) => (half.WorldPosition.X, Math.Min(BoxWidth, half.Width));
    }

    private readonly record struct Place(Vector Middle, float Width);
}
