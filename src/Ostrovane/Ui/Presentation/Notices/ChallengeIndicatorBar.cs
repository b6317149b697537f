/*
 * Draws a row of squares for the parts of one challenge, with a number on each part not yet won.
 * Start lays the row out from the counts in ChallengesManager, and SetLastFailed lays it out again
 * to mark a failure. Both go through LayoutIndicators, which can be called repeatedly because it
 * creates the squares only once.
 */
using Ostrovane.Art;

namespace Ostrovane.Ui;

/// <summary>One square for each part of a challenge: won, still open, or just failed.</summary>
internal class ChallengeIndicatorBar : Component
{
    private const int InProgress = -1;

    private List<Image>? _indicators;
    private bool _isFail;

    /// <summary>A challenge, or -1 for the one in progress.</summary>
    internal int _challenge = InProgress;
    internal float _size = 35;
    internal required Sprite? _blankIndicator;
    internal required Sprite? _successIndicator;
    internal required Sprite? _failIndicator;

    public static ChallengeIndicatorBar Create(float size, int challenge = InProgress) => new()
    {
        _challenge = challenge,
        _size = size,
        _blankIndicator = Resources.Load<Sprite>("Sprites/Results/SquareOpen"),
        _successIndicator = Resources.Load<Sprite>("Sprites/Results/SquareWon"),
        _failIndicator = Resources.Load<Sprite>("Sprites/Results/SquareFailed"),
    };

    public override void Start() => LayoutIndicators();

    /// <summary>The squares are made once: they keep showing what was won when the bar appeared.</summary>
    public void LayoutIndicators()
    {
        var challenges = ChallengesManager.GetInstance();
        // The challenge in progress is looked up at each layout, not when the bar is created.
        var challenge = _challenge == InProgress ? challenges.GetCurrentChallenge() : _challenge;
        var completed = challenges.GetCompletedParts(challenge);
        _indicators ??= CreateIndicators(challenges.GetNumberOfParts(challenge), completed);
        // A complete challenge has no open square left to mark: with 3 of 3 parts won, index 3
        // would lie past the end of the list.
        if (!_isFail || challenges.IsComplete(challenge))
            return;
        // The count of won parts is also the index of the first open one: after 2 wins, index 2 is
        // the third square. Its number goes, so that the failure mark stands alone.
        _indicators[completed].Sprite = _failIndicator;
        _indicators[completed].DestroyChildren();
    }

    public void SetLastFailed()
    {
        _isFail = true;
        LayoutIndicators();
    }

    private List<Image> CreateIndicators(int count, int completed)
    {
        // The squares are placed by their centres from the left edge: at size 35 the third sits at
        // 87.5, and three squares need a width of 105.
        Object.SetWidth(_size * count);
        return
        [
            .. Enumerable.Range(0, count).Select(i => Object.Add(new Image
            {
                Name = $"Indicator{i}",
                Sprite = i < completed ? _successIndicator : _blankIndicator,
                Size = (_size, _size),
                Anchor = (0, 0.5f),
                Position = (_size * (i + 0.5f), 0),
                Children = i < completed ? [] : [CreateNumber(i + 1)],
            })),
        ];
    }

    private Label CreateNumber(int part) =>
        new($"{part}") { Stretch = true, FontSize = _size * 0.44f, Weight = 900, FontWidth = 75, Lean = true, Color = Inks.Ash };
}
