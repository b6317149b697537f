namespace Ostrovane.Board;

/// <summary>Frames the board beside the navigation column and zooms it.</summary>
internal sealed class BoardContainer : Component
{
    public const float STARTING_WIDTH = 750;

    public void UpdateLayout(SceneObject navContainer, bool anchorLeft) => throw new NotImplementedException();
    public void SetBoardZoomDefault() => throw new NotImplementedException();
    public void UpdateLayoutComponents() => throw new NotImplementedException();
    public void SetBoardZoomOutScalePos(float zoomOutScale, Vector zoomOutPosition) => throw new NotImplementedException();
    public Vector GetBoardDefaultPosition() => throw new NotImplementedException();
    public void ZoomBoardOut() => throw new NotImplementedException();
    public void ZoomBoardIn() => throw new NotImplementedException();
    public void ZoomBoard() => throw new NotImplementedException();
    public SceneObject GetBoardManager() => throw new NotImplementedException();
    public float GetBoardCurrentScale() => throw new NotImplementedException();
    public float GetBoardDefaultScale() => throw new NotImplementedException();
    public float GetBoardZoomOutScale() => throw new NotImplementedException();
    public Vector GetBoardZoomOutPosition() => throw new NotImplementedException();
    public bool IsZooming() => throw new NotImplementedException();
    public bool IsZoomOutRequired() => throw new NotImplementedException();
    public bool IsZoomedMin() => throw new NotImplementedException();
    public bool IsZoomedDefault() => throw new NotImplementedException();
    public bool IsZoomedMax() => throw new NotImplementedException();
    public bool CanZoomIn() => throw new NotImplementedException();
    public bool CanZoomedOut() => throw new NotImplementedException();
}
