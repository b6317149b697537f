namespace Ostrovane.Frontend;

/// <summary>A step to a new game in which tiles are tapped, with the boxes that explain them.</summary>
internal abstract class SelectStep : WizardStep
{
    protected const int Random = -1;

    private MoreInfoBox? _moreInfoBox;
    private (int Index, double Time) _lastTap = (Random, double.NegativeInfinity);

    /// <summary>The tile of each id.</summary>
    internal required SelectTile[] _tiles;

    /// <summary>Only where chance may choose.</summary>
    internal RandomSlot? _selectRandom;

    /// <summary>Null where there is nothing to tell about an entry.</summary>
    internal string? _moreInfoBoxPrefab = "Prefabs/Frontend/MoreInfoBox";

    public override void Start()
    {
        base.Start();
        foreach (var (index, tile) in _tiles.Index())
            tile.OnClick = () => Do(() => Tap(index));
        _selectRandom?.OnClick = () => Do(() => Tap(Random));
    }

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

    public override void ShowUnlockInfo(int index)
    {
        HideMoreInfo();
        base.ShowUnlockInfo(index);
    }

    public abstract MoreInfoBox.SelectionType GetMoreInfoType();

    protected abstract void Clicked(int index);

    /// <summary>Whether each click on the entry chooses it once more.</summary>
    protected virtual bool IsCounted(int index) => false;

    protected override bool IsOnLeftHalf(int index) => _tiles[index].WorldPosition.X <= 0;

    /// <summary>A double click chooses an entry, and does not give it up again.</summary>
    private void Tap(int index)
    {
        if (index == _lastTap.Index && Time.Now - _lastTap.Time < Input.DoubleClickTime && !IsCounted(index))
            return;

        _lastTap = (index, Time.Now);
        Clicked(index);
    }
}
