using Ostrovane.Art;

namespace Ostrovane.Ui;

/// <summary>The panels that share the board's side while the board is zoomed out: everybody's cards, or everybody's numbers.</summary>
internal static class BoardPanels
{
    private const float SummaryWidth = 125;
    private const float SummaryHeight = 80;

    public static SceneObject[] Create() => [CreateCards(), CreateSummary(isFighters: false, isAbove: true), CreateSummary(isFighters: true, isAbove: false)];

    private static SceneObject CreateCards()
    {
        var area = new ScrollArea { IsHorizontal = true, Active = false, Size = MiniPanel.PanelSize };
        area.Content.Size = MiniPanel.PanelSize;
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
        var content = new SceneObject { AnchorMin = (0, 0), AnchorMax = (0, 1), Pivot = (0, 0.5f), Position = (19, 0) };
        return new SceneObject
        {
            Active = false,
            Size = (BoardContainer.STARTING_WIDTH, SummaryHeight),
            Children = [new Image { Color = Inks.Wall, Stretch = true }, content],
            Components =
            [
                new SummaryLayout { _isAbove = isAbove },
                new CharactersSummaryNav { _contentObject = content, _characterSummaryPrefab = CreateCharacter, _isFighters = isFighters },
            ],
        };
    }

    private static SceneObject CreateCharacter()
    {
        var tile = new SummaryTile { Components = [new Clickable { _sound = SoundManager.UIAudio.ClickShort }] }.At(8, 10, SummaryWidth - 16, 67);
        var lit = new SummaryFrame().At(6, 8, SummaryWidth - 12, 71);
        var token = new Image { HitTarget = false, KeepAspect = true }.At(8, 7, 74, 74);
        var acted = new ActedMark().At(20, 19, 50, 50);
        SceneObject heart = new BoardSign(BoardSigns.Health).At(78, 13, 32, 32), shield = new BoardSign(BoardSigns.Defense).At(76, 45, 32, 32);
        Label health = Number(78, 13), defense = Number(76, 45);
        return new SceneObject
        {
            Size = (SummaryWidth, SummaryHeight),
            Anchor = (0, 0.5f),
            Children = [tile, lit, token, acted, heart, health, shield, defense],
            Components =
            [
                new CharacterSummary
                {
                    _backgroundImage = tile,
                    _activatedImage = acted,
                    _highlightImage = lit,
                    _tokenImage = token,
                    _defenseImage = shield,
                    _defenseText = defense,
                    _healthText = health,
                },
            ],
        };

        static Label Number(float x, float y) => new Label { FontSize = 17, Weight = 900, FontWidth = 75 }.At(x, y, 32, 30);
    }
}
