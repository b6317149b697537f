/*
 * Builds the challenge rules notice and the component that opens and closes it. Create receives a
 * button that belongs to the caller, puts the hidden NoticeBox into a stretched parent object and
 * hands both buttons to the component. Start connects the clicks, so neither button acts on the
 * box before Start has run.
 */
using Ostrovane.Art;
using Ostrovane.Ui;

namespace Ostrovane.Frontend;

/// <summary>Explains, when asked, how a challenge differs from a game.</summary>
internal sealed class ChallengeHelpBox : Component
{
    /// <summary>
    /// This is the child of the component's own object. Hiding it leaves that parent active, and
    /// with it the component that must show the box again.
    /// </summary>
    internal required SceneObject _helpBox;
    internal required TapeButton _continueButton;
    internal required TapeButton _moreInfoButton;

    public static SceneObject Create(TapeButton moreInfoButton)
    {
        var box = new NoticeBox("CHALLENGES", Inks.Success,
            ("Puzzle", "Each part is a puzzle. Its <b>goal</b> is on the challenge card in your play area, "
                + "and its <b>hints</b> are on the back."),
            ("DiceMultiple", "Your dice always fall <b>hit, guard, hit, hit and guard, hit, critical</b>. "
                + "Enemy dice and random defense tokens always come as <b>punch, kick, grapple</b>."),
            ("CardsPlaying", "No deck is shuffled. "
                + "<b>Check Loot</b> on the challenge card shows what crates and defeated minions will bring."),
            ("Restore", "Retry as often as you like, or undo a slip from the menu: your saved games are not touched. "
                + "Something waits for those who complete every part."));
        return new SceneObject
        {
            Stretch = true,
            Children = [box],
            Components = [new ChallengeHelpBox { _helpBox = box, _continueButton = box.ContinueButton, _moreInfoButton = moreInfoButton }],
        };
    }

    public override void Start()
    {
        _moreInfoButton.OnClick = ShowInfo;
        _continueButton.OnClick = HideInfo;
    }

    /// <summary>
    /// Order and visibility belong to different objects: the parent moves in front of its siblings,
    /// while only the box inside is switched on.
    /// </summary>
    public void ShowInfo()
    {
        // The box about a challenge may have been added to the step since.
        Object.MoveToFront();
        _helpBox.Active = true;
    }

    public void HideInfo() => _helpBox.Active = false;
}
