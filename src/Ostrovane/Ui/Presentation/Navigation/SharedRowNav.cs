namespace Ostrovane.Ui;

/// <summary>Shares one row between a fighter's threats and his loot: what one does not need, the other gets.</summary>
internal class SharedRowNav : NavigationComponent
{
    private const int Places = 5;
    private const int UsualLoot = 2;

    /// <summary>In a single place two cards would lie exactly on each other.</summary>
    private const int PlacesForTwo = 2;

    private GameManager? _gameManager;

    internal required SceneObject _threatArea;
    internal required SceneObject _lootArea;
    internal required float _gap;

    public override void Init(GameManager gameManager) => _gameManager = gameManager;

    public override void Reset(bool immediate)
    {
        if (_gameManager?.GetDisplayedFighter() is not { } fighter)
            return;

        var (threats, loot) = (fighter.GetCardsInThreatArea().Count, fighter.GetCardsInLootArea().Count);
        var lootPlaces = threats + loot <= Places ? Math.Clamp(UsualLoot, loot, Places - threats) : Places * loot / (threats + loot);
        lootPlaces = Math.Clamp(lootPlaces, Math.Min(loot, PlacesForTwo), Places - Math.Clamp(threats, 1, PlacesForTwo));
        Give(_threatArea, 0, Places - lootPlaces);
        Give(_lootArea, Places - lootPlaces, lootPlaces);
    }

    /// <summary>The cards stay where they are, and glide on from there.</summary>
    private void Give(SceneObject area, int first, int places)
    {
        var pitch = (Object.Width + _gap) / Places;
        var cards = area.InChildren<CardAreaNav>()!;
        var seen = cards.Object.Children.Select(view => (view, view.WorldPosition)).ToList();
        var before = (area.Position, area.Size);
        area.Active = places > 0;
        area.At(first * pitch, 0, Math.Max(1, places) * pitch - _gap, area.Height);
        cards.SetPlaces(places);
        if (before != (area.Position, area.Size))
            foreach (var (view, position) in seen)
                view.WorldPosition = position;
    }
}
