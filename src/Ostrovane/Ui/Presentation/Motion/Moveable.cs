namespace Ostrovane.Ui;

/// <summary>Lets the pointer drag its object; the object stays where it is dropped.</summary>
internal class Moveable : Component, IBeginDrag, IDrag, IEndDrag
{
    private bool _isDragging;
    private Vector _offset;

    public void BeginDrag(PointerEvent pointer)
    {
        _isDragging = true;
        _offset = Object.WorldPosition - pointer.PressPosition;
    }

    public void Drag(PointerEvent pointer)
    {
        if (_isDragging)
            Object.WorldPosition = pointer.Position + _offset;
    }

    public void EndDrag(PointerEvent pointer) => _isDragging = false;
}
