namespace Ostrovane.Engine;

/// <summary>One choice out of several, shown as the chosen one; a click opens the list below it.</summary>
public abstract class DropDown : Button
{
    private SceneObject? _list;

    public event Action<int>? Changed;

    public IReadOnlyList<string> Options { get; init; } = [];

    /// <summary>The chosen line. Setting it from code does not call back.</summary>
    public int Value { get; set => Restyle(ref field, value); }

    public string ValueText => Value >= 0 && Value < Options.Count ? Options[Value] : "";

    public override void PointerClick(PointerEvent pointer)
    {
        if (!IsEnabled)
            return;
        base.PointerClick(pointer);
        if (_list == null)
            Open();
        else
            Close();
    }

    /// <summary>Makes one line of the open list.</summary>
    protected abstract Button CreateItem(string text);

    private void Open()
    {
        _list = Add(new SceneObject { Components = [new Canvas { SortingOrder = int.MaxValue }] });
        // A tap anywhere else closes the list.
        _list.Add(new Button { Size = Scene.DesignSize * 4, OnClick = Close });
        for (var i = 0; i < Options.Count; i++)
        {
            var index = i;
            var item = CreateItem(Options[i]);
            item.Size = (Width, Height);
            item.Position = (0, -Height * (i + 1));
            item.Clicked += () => Choose(index);
            _list.Add(item);
        }
    }

    private void Close()
    {
        _list?.Destroy();
        _list = null;
    }

    private void Choose(int index)
    {
        Close();
        if (index == Value)
            return;
        Value = index;
        Changed?.Invoke(index);
    }
}
