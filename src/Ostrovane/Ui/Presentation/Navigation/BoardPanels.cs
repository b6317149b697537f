/*
 * Builds the three panels beside the board: a sideways scrolling row of mini cards and two strips
 * of character summaries, the enemy's above and the fighters' below. They start inactive, and
 * CharactersSummaryNav skips its refresh while its object is inactive, so a strip stays empty
 * until it has been activated and then reset.
 */
using Ostrovane.Art;

namespace Ostrovane.Ui;

/// <summary>The panels that share the board's side while the board is zoomed out: everybody's cards, or everybody's numbers.</summary>
internal static class BoardPanels
{
    public static SceneObject[] Create() =>
        [CreateCards(), CreateSummary(isFighters: false, isAbove: true), CreateSummary(isFighters: true, isAbove: false)];

    private static SceneObject CreateCards()
    {
        var area = new ScrollArea { IsHorizontal = true, Active = false };
        area.Add(new MiniCardsPanelLayout());
        area.Add(new MiniCardsPanelNav
        {
            _contentObject = area.Content,
            _fighterCardAreaMiniPrefab = MiniPanel.FighterPath,
            _enemyStageCardAreaMiniPrefab = MiniPanel.EnemyStagePath,
        });
        return area;
    }

    private static SceneObject CreateSummary(bool isFighters, bool isAbove)
    {
        // Anchor and pivot lie on the left edge, so the position and scale that
        // CharactersSummaryNav sets count from there.
        var content = new SceneObject { AnchorMin = (0, 0), AnchorMax = (0, 1), Pivot = (0, 0.5f) };
        return new SceneObject
        {
            Active = false,
            Size = (BoardContainer.STARTING_WIDTH, CharacterSummary.Height),
            Children = [new Image { Color = Inks.Wall, Stretch = true }, content],
            Components =
            [
                new SummaryLayout { _isAbove = isAbove },
                new CharactersSummaryNav
                {
                    _contentObject = content, _characterSummaryPrefab = CharacterSummary.Create, _isFighters = isFighters,
                },
            ],
        };
    }
}
