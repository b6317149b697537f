namespace Ostrovane.Frontend;

/// <summary>Lets a character's picture follow the pointer. Wherever it is let go, it returns to its place.</summary>
internal sealed class AllyRivalDraggable(AllyRivalSelectStep selectStep, int allyRivalId) : Component, IBeginDrag, IDrag, IEndDrag
{
    private Vector _startPosition;
    private Vector _offset;

    public void BeginDrag(PointerEvent pointer)
    {
        selectStep.Dragged = allyRivalId;
        _startPosition = Object.Position;
        _offset = Object.WorldPosition - pointer.PressPosition;
        Object.MoveToFront();

        // The rows below it must feel the pointer.
        Object.HitTarget = false;
    }

    public void Drag(PointerEvent pointer) => Object.WorldPosition = pointer.Position + _offset;

    public void EndDrag(PointerEvent pointer)
    {
        selectStep.Dragged = AllyRivalSelectStep.NONE;
        Object.Position = _startPosition;
        Object.HitTarget = true;
    }
}

/// <summary>Lets a fighter's row take the character that is dropped on it.</summary>
internal sealed class AllyRivalDragTarget(AllyRivalSelectStep selectStep, int fighterIndex) : Component, IPointerEnter, IPointerExit, IDrop
{
    private bool IsDragging => selectStep.Dragged != AllyRivalSelectStep.NONE;

    public void PointerEnter(PointerEvent pointer) => selectStep.HighlightFighter(fighterIndex, IsDragging);

    public void PointerExit(PointerEvent pointer) => selectStep.HighlightFighter(fighterIndex, false);

    public void Drop(PointerEvent pointer)
    {
        if (IsDragging)
            selectStep.SetFighterAllyRival(fighterIndex, selectStep.Dragged);
    }
}
