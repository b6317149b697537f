/*
 * Holds the board at one of three scales: a small one that a panel asks for, a default that fits
 * the container's width, and full size. UpdateLayout must run before any zoom, since it finds the
 * game manager and works out the default. The zoom methods read the present level from the board's
 * own scale and hand a target to Zoom, which animates towards it. The panels are laid out again
 * before and after each such move.
 */
using Ostrovane.Ui;

namespace Ostrovane.Board;

/// <summary>Frames the board beside the navigation column and zooms it between three levels.</summary>
internal sealed class BoardContainer : Component
{
    public const float STARTING_WIDTH = 750;

    private const float ZoomTime = 0.3f;

    /// <summary>The object that is zoomed; its component is the <see cref="BoardManager"/>.</summary>
    internal required SceneObject _board;

    internal required BoardInstructions _instructions;

    /// <summary>Panels whose place depends on the zoom.</summary>
    internal required SceneObject[] _layoutObjects;

    private GameManager _gameManager = null!;
    private SceneObject _navContainer = null!;
    private float _zoomDefaultScale = 1;
    private float _zoomOutScale = 1;
    private Vector _zoomOutPosition;
    private bool _anchorLeft;
    private bool _isLastZoomedIn;
    private bool _isZoomOutRequired;
    private bool _isZooming;

    /// <summary>The container is a layer of its own: numbers on tokens cover nothing outside it.</summary>
    public static SceneObject Create(params SceneObject[] layoutObjects)
    {
        var instructions = BoardInstructions.Create();
        var board = BoardManager.Create(instructions.Get<BoardInstructions>()!);
        return new SceneObject
        {
            Name = "BoardContainer",
            AnchorMin = (0.5f, 0),
            AnchorMax = (0.5f, 1),
            Children = [board, .. layoutObjects, instructions],
            Components =
            [
                new Canvas(),
                new BoardContainer
                {
                    _board = board,
                    _instructions = instructions.Get<BoardInstructions>()!,
                    _layoutObjects = layoutObjects,
                },
            ],
        };
    }

    /// <summary>Gives the board the side of the screen that the navigation leaves free.</summary>
    public void UpdateLayout(SceneObject navContainer, bool anchorLeft)
    {
        _gameManager = GameManager.Find();
        _navContainer = navContainer;
        _anchorLeft = anchorLeft;

        var screen = Host.Current.Scene.Root;
        _instructions.Align(anchorLeft, screen.Height);
        var width = screen.Width * STARTING_WIDTH / Scene.DesignSize.X;
        Object.Size = (width, 0);
        // Half the free width, to the left or right, puts the container flush with its side: 1334
        // less 750 gives 292.
        Object.LocalPosition = ((anchorLeft ? -1 : 1) * (screen.Width - width) / 2, 0);

        // Both levels start equal, so there is no smaller one until a panel sets it. This must
        // precede SetBoardZoomDefault, whose panel updates may do so.
        _zoomDefaultScale = _zoomOutScale = Math.Min(width / _board.Width, 1);
        _zoomOutPosition = Vector.Zero;
        SetBoardZoomDefault();
    }

    public void SetBoardZoomDefault()
    {
        _board.Scale = Vector.Uniform(_zoomDefaultScale);
        UpdateLayoutComponents();
        // Read after the panels are laid out, since they can change the zoomed-out values it
        // depends on.
        _board.LocalPosition = GetBoardDefaultPosition();
        FitBadges();
    }

    public void UpdateLayoutComponents()
    {
        foreach (var panel in _layoutObjects)
            panel.Get<MainLayout>()?.UpdateMainLayout(_navContainer, Object);
    }

    /// <summary>A panel that shows only beside a smaller board says how small, and where the board goes.</summary>
    public void SetBoardZoomOutScalePos(float zoomOutScale, Vector zoomOutPosition)
    {
        // The small level may not exceed the default: with a default of 0.7, a request for 0.8
        // becomes 0.7. The two levels then merge, and GetBoardDefaultPosition returns the panel's
        // position.
        _zoomOutScale = Math.Min(zoomOutScale, _zoomDefaultScale);
        _zoomOutPosition = zoomOutPosition;
    }

    public Vector GetBoardDefaultPosition() => _zoomDefaultScale <= _zoomOutScale ? _zoomOutPosition : Vector.Zero;

    public void ZoomBoardOut()
    {
        if (!CanZoomedOut())
            return;

        if (IsZoomedDefault())
            ZoomToMinBoard();
        else
            ZoomToDefaultBoard();
        _isLastZoomedIn = false;
    }

    public void ZoomBoardIn()
    {
        if (IsZoomedMax())
            return;

        if (IsZoomedDefault())
            ZoomToMaxBoard();
        else
            ZoomToDefaultBoard();
        _isLastZoomedIn = true;
    }

    /// <summary>One step in the direction of the last one, and back at either end.</summary>
    public void ZoomBoard()
    {
        // With three levels off a mobile screen, repeated calls go default, min, default, max,
        // default. Where min equals default, IsZoomedMin holds at the default, and the board
        // swings between two levels.
        if (!IsZoomedMax() && (_isLastZoomedIn || IsZoomedMin()))
            ZoomBoardIn();
        else
            ZoomBoardOut();
    }

    public SceneObject GetBoardManager() => _board;

    public float GetBoardCurrentScale() => _board.Scale.Y;

    public float GetBoardDefaultScale() => _zoomDefaultScale;

    public float GetBoardZoomOutScale() => _zoomOutScale;

    public bool IsZooming() => _isZooming;

    /// <summary>The board covers part of the navigation and makes room when that is reset.</summary>
    public bool IsZoomOutRequired() => _isZoomOutRequired;

    public bool IsZoomedMin() => GetBoardCurrentScale() <= _zoomOutScale;

    /// <summary>
    /// Exact equality works because SetBoardZoomDefault and the end of Zoom store this very value;
    /// a scale left by interpolation might miss it.
    /// </summary>
    public bool IsZoomedDefault() => GetBoardCurrentScale() == _zoomDefaultScale;

    /// <summary>
    /// A default of 0.7 gives a threshold of 0.9. A default of 0.95 is its own threshold, so there
    /// is no zooming in from it.
    /// </summary>
    public bool IsZoomedMax() => GetBoardCurrentScale() >= MathF.Max(0.9f, _zoomDefaultScale);

    /// <summary>
    /// On a mobile screen only a board larger than the default can shrink, so the small level is
    /// not reached by zooming out.
    /// </summary>
    public bool CanZoomedOut() =>
        GetBoardCurrentScale() > _zoomOutScale && (!_gameManager.IsMobileScreenSize() || GetBoardCurrentScale() > _zoomDefaultScale);

    private void ZoomToMinBoard()
    {
        _isZoomOutRequired = false;
        Zoom(_zoomOutScale, _zoomOutPosition, () => _gameManager.ResetNav(true));
    }

    private void ZoomToDefaultBoard()
    {
        _isZoomOutRequired = false;
        Zoom(_zoomDefaultScale, GetBoardDefaultPosition());
    }

    private void ZoomToMaxBoard()
    {
        var side = _anchorLeft ? 1 : -1;
        var overlap = _board.Width - Object.Width;
        _isZoomOutRequired = true;
        // Half the overlap keeps the outer edge in place, so the board grows only towards the
        // navigation: a board of 1000 in a container of 750 moves 125.
        Zoom(1, (side * overlap / 2, 0));
    }

    private void Zoom(float scale, Vector position, Action? done = null)
    {
        _gameManager.GetSoundManager().PlaySound(SoundManager.Effect.WhooshSmall);
        // Set before the first layout and cleared before the second, so that panels can tell a
        // moving board from one at rest.
        _isZooming = true;
        UpdateLayoutComponents();

        var (fromScale, fromPosition) = (_board.Scale, _board.LocalPosition);
        _board.Animate(ZoomTime, progress =>
        {
            _board.Scale = Vector.Lerp(fromScale, Vector.Uniform(scale), progress);
            _board.LocalPosition = Vector.Lerp(fromPosition, position, progress);
        }, () =>
        {
            _isZooming = false;
            _board.Scale = Vector.Uniform(scale);
            FitBadges();
            UpdateLayoutComponents();
            done?.Invoke();
        });
    }

    private void FitBadges() => _board.Get<BoardManager>()!.FitBadges();
}
