using Ostrovane.Ui;

namespace Ostrovane.Frontend;

/// <summary>A step to a new game in which tiles are tapped, with the boxes that explain them.</summary>
internal abstract class SelectStep : Component
{
    protected const int Random = -1;

    private MoreInfoBox? _moreInfoBox;
    private UnlockInfoBox? _unlockInfoBox;
    private double _appeared;

    protected TitleScreen _titleScreen = null!;

    internal required StepFrame _frame;

    /// <summary>The tile of each id; null where there is nothing to choose yet.</summary>
    internal required SelectTile?[] _tiles;

    /// <summary>Only where chance may choose.</summary>
    internal RandomSlot? _selectRandom;

    /// <summary>Null where there is nothing to tell about an entry.</summary>
    internal string? _moreInfoBoxPrefab = "Prefabs/Frontend/MoreInfoBox";
    internal string _unlockInfoBoxPrefab = "Prefabs/Frontend/UnlockInfoBox";

    public override void Start()
    {
        _appeared = Time.Now;
        _frame.ContinueButton.OnClick = () => Do(NextStep);
        _frame.BackButton.OnClick = () => Do(PreviousStep);
        for (var i = 0; i < _tiles.Length; i++)
        {
            var index = i;
            if (_tiles[i] is { } tile)
                tile.OnClick = () => Do(() => Clicked(index));
        }
        if (_selectRandom != null)
            _selectRandom.OnClick = () => Do(() => Clicked(Random));
    }

    /// <summary>The second click of a double click falls on the step that the first one has opened: it chooses nothing there.</summary>
    private void Do(Action choice)
    {
        if (Time.Now - _appeared >= Clickable.DoubleClickTime)
            choice();
    }

    public abstract void NextStep();

    public abstract void PreviousStep();

    /// <summary>Tells about an entry, but not about chance.</summary>
    public void ShowMoreInfo(int index)
    {
        HideUnlockInfo();
        if (index < 0 || _moreInfoBoxPrefab == null)
        {
            HideMoreInfo();
            return;
        }
        _moreInfoBox ??= CreateBox<MoreInfoBox>(_moreInfoBoxPrefab);
        _moreInfoBox.ShowInfo(_titleScreen, index, GetMoreInfoType(), IsOnLeftHalf(index));
    }

    public void HideMoreInfo() => _moreInfoBox?.HideInfo();

    public void ShowUnlockInfo(int index)
    {
        HideMoreInfo();
        _unlockInfoBox ??= CreateBox<UnlockInfoBox>(_unlockInfoBoxPrefab);
        _unlockInfoBox.ShowInfo(_titleScreen, GetUnlockType(), index, IsOnLeftHalf(index));
    }

    public void HideUnlockInfo() => _unlockInfoBox?.HideInfo();

    public abstract MoreInfoBox.SelectionType GetMoreInfoType();

    protected abstract CharacterSelectStep.Usage GetUnlockType();

    protected abstract void Clicked(int index);

    private bool IsOnLeftHalf(int index) => _tiles[index]!.WorldPosition.X <= 0;

    private T CreateBox<T>(string path) where T : class => _titleScreen.GetGameManager().CreateObject(Object, path).Get<T>()!;
}
