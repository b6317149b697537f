/*
 * Checks once, in Start, whether enough challenge parts are completed, and shows the notice only
 * if the sandbox was still locked. AchievementsModel holds the unlocked flag, which is what keeps
 * a later Start from showing it again. After that the continue button merely hides the box.
 */
using Ostrovane.Art;
using Ostrovane.Ui;

namespace Ostrovane.Frontend;

/// <summary>Unlocks the sandbox once enough parts are completed, and announces that one time.</summary>
internal sealed class ChallengeSecretUnlockBox : Component
{
    internal required SceneObject _unlockBox;
    internal required TapeButton _continueButton;
    /// <summary>
    /// The comparison includes this number: 19 completed parts leave the box hidden, 20 show it.
    /// </summary>
    internal int _challengeCount = 20;

    public static SceneObject Create()
    {
        var box = new NoticeBox("SANDBOX UNLOCKED", Inks.Gold,
            ("Trophy", "You have completed every challenge. From now on you can set up positions of your own."),
            ("HammerWrench", "In an arcade or quick start game, choose <b>START EDITOR</b> in the menu to move cards and figures, "
                + "change their stats and edit the decks."),
            ("StarOff", "A game in which you have used the editor earns no achievements."));
        return new SceneObject
        {
            Stretch = true,
            Children = [box],
            Components = [new ChallengeSecretUnlockBox { _unlockBox = box, _continueButton = box.ContinueButton }],
        };
    }

    public override void Start()
    {
        _continueButton.OnClick = HideInfo;
        var achievements = AchievementsModel.GetInstance();
        var isEarned = ChallengesManager.GetInstance().GetAllCompletedPartsCount() >= _challengeCount;
        _unlockBox.Active = isEarned && !achievements.IsSandboxUnlocked();
        // The flag is set on showing, not on CONTINUE, and only after Active was worked out from
        // its old value. Setting it earlier would keep the notice hidden forever.
        if (_unlockBox.Active)
            achievements.SetSandboxUnlocked(true);
    }

    public void HideInfo() => _unlockBox.Active = false;
}
