/*
 * Fills a side sheet that tells why an entry of a selection step is locked, with a button to what
 * is still to be done. Create builds the sheet with the box as one of its components, and Start
 * wires the button. WizardStep calls ShowInfo, which stores the screen and the kind of selection
 * before ShowAt gets the callback to Show. The caption that Show sets then decides where
 * ViewAchievements leads.
 */
using Ostrovane.Art;
using Ostrovane.Ui;

namespace Ostrovane.Frontend;

/// <summary>Tells how a locked entry is unlocked, and leads to what is still to be done.</summary>
internal sealed class UnlockInfoBox : SideBox
{
    /// <summary>
    /// Doubles as a state: ViewAchievements compares the button's caption with it, so both places
    /// must use this constant.
    /// </summary>
    private const string Challenges = "CHALLENGES";

    /// <summary>
    /// Tells which kind of id an index is; Show casts by it.
    /// </summary>
    private CharacterSelectStep.Usage _selectionType;

    internal required TapeButton _achievementButton;

    public static SceneObject Create()
    {
        // Made ahead of the sheet because it is needed twice, as a child and as the box's field.
        var button = new DialogButton("ACHIEVEMENTS", "Star", 27, ButtonKind.Other);
        return new InfoSheet(room: 172)
        {
            Active = false,
            Children = [button.AtFoot(22, 18, 278, 48)],
            Components = [new CardReveal(), new Clickable(), new UnlockInfoBox { _achievementButton = button }],
        };
    }

    public override void Start()
    {
        base.Start();
        _achievementButton.OnClick = ViewAchievements;
    }

    public void ShowInfo(TitleScreen titleScreen, CharacterSelectStep.Usage selectionType, int index, bool isRight)
    {
        _titleScreen = titleScreen;
        _selectionType = selectionType;
        // Show runs as a callback and reads _selectionType, so the fields are set first.
        ShowAt(isRight, () => Show(index));
    }

    public void Show(int index)
    {
        var achievements = AchievementsModel.GetInstance();
        // The index is cast to a fighter only for Fighters and HeroStory. For Stages with index 3
        // the test stops at the pattern and the caption is ACHIEVEMENTS.
        _achievementButton.Caption = _selectionType is CharacterSelectStep.Usage.Fighters or CharacterSelectStep.Usage.HeroStory
            && achievements.IsLockedDueToChallenges((FighterModel.FighterId)index) ? Challenges : "ACHIEVEMENTS";
        // TeamHeroes ignores the index. A usage without a case, or a null description, ends as an
        // empty text.
        Sheet.Show("LOCKED", "Lock", Inks.Grey, _selectionType switch
        {
            CharacterSelectStep.Usage.Fighters or CharacterSelectStep.Usage.HeroStory =>
                achievements.GetUnlockDescription((FighterModel.FighterId)index),
            CharacterSelectStep.Usage.Enemy => achievements.GetUnlockDescription((EnemyModel.EnemyId)index),
            CharacterSelectStep.Usage.TeamStory => achievements.GetUnlockDescription((TeamStoryModel.StoryId)index),
            CharacterSelectStep.Usage.Stages => achievements.GetUnlockDescription((StageModel.StageId)index),
            CharacterSelectStep.Usage.AlliesRivals => achievements.GetUnlockDescription((AllyRivalCard.CardRef)index),
            CharacterSelectStep.Usage.TeamHeroes => "Complete the Hero Story to unlock that Hero.",
            _ => null,
        } ?? "");
    }

    public void ViewAchievements()
    {
        if (_achievementButton.Caption == Challenges)
            _titleScreen.ShowChallengeStep();
        else
            _titleScreen.ShowAchievements().Forget();
    }
}
