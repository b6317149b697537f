namespace Ostrovane.Engine;

/// <summary>One choice out of several, shown as the chosen one; a click opens the list below it.</summary>
public class DropDown : Button
{
    private int _value;

    public event Action<int>? Changed;

    public IReadOnlyList<string> Options { get; set; } = [];

    /// <summary>How one line of the open list is made.</summary>
    public Func<string, Button> CreateItem { get; init; } = _ => new Button();

    public SceneObject? OpenList { get; private set; }

    /// <summary>The chosen line. Setting it from code does not call back.</summary>
    public int Value
    {
        get => _value;
        set
        {
            if (_value == value)
                return;
            _value = value;
            Redraw();
        }
    }

    public string ValueText => _value >= 0 && _value < Options.Count ? Options[_value] : "";

    public override void PointerClick(PointerEvent pointer)
    {
        if (!IsEnabled)
            return;
        base.PointerClick(pointer);
        if (OpenList is { IsDestroyed: false })
            Close();
        else
            Open();
    }

    public void Close()
    {
        OpenList?.Destroy();
        OpenList = null;
    }

    private void Open()
    {
        var list = new SceneObject { Components = [new Canvas { SortingOrder = int.MaxValue }] };
        // A tap anywhere else closes the list.
        list.Add(new Button { Size = Scene.DesignSize * 4, OnClick = Close });
        for (var i = 0; i < Options.Count; i++)
        {
            var index = i;
            var item = CreateItem(Options[i]);
            item.Size = (Width, Height);
            item.Position = (0, -Height * (i + 1));
            item.Clicked += () => Choose(index);
            list.Add(item);
        }
        OpenList = Add(list);
    }

    private void Choose(int index)
    {
        Close();
        if (index == _value)
            return;
        Value = index;
        Changed?.Invoke(index);
    }
}
