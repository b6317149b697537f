/*
 * Fills the template table of Resources, so that dialogs, menu steps and small parts can be made
 * from a path alone. Register first lets four classes add their own templates, then adds the rest
 * one by one. Each entry pairs a path with a factory, and no object is built until that factory is
 * called. Code that loads by path relies on these exact strings, and Register has to run before
 * it.
 */
using Ostrovane.Frontend;

namespace Ostrovane.Ui;

/// <summary>Every template by its resource path.</summary>
internal static class Templates
{
    /// <summary>
    /// Ends in a slash, as does the one below, because names are appended as they stand:
    /// "Prefabs/Dialogs/" and "CardPopup" give "Prefabs/Dialogs/CardPopup".
    /// </summary>
    private const string Dialogs = "Prefabs/Dialogs/";
    private const string Frontend = "Prefabs/Frontend/";

    /// <summary>Makes all templates loadable on the current host.</summary>
    public static void Register()
    {
        CardTemplates.Register();
        // Adds the paths under "Prefabs/RuleIcons/", one for each icon type and three for the
        // effect bands.
        RuleIconTemplates.Register();
        MiniPanel.Register();
        Flash.Register();

        // JUAN smokes, whoever he fights for.
        foreach (var name in new[] { "JuanCigaretteSmoke", "JuanFighterCigaretteSmoke" })
            Resources.AddTemplate("Prefabs/Misc/" + name,
                () => new Image("Sprites/Board/Smoke") { Components = [new Canvas { SortingOrder = 2 }] });

        // The method itself is passed, without parentheses, so it runs when the template is used
        // and not during registration.
        Resources.AddTemplate(Dialogs + "AchievementsAddedPopup", AchievementsAddedPopup.Create);
        Resources.AddTemplate(Dialogs + "AchievementsPopup", AchievementsPopup.Create);
        Resources.AddTemplate(Dialogs + "CardPopup", CardPopup.Create);
        Resources.AddTemplate(Dialogs + "CardsCustomActionPopup", CardsCustomActionPopup.Create);
        Resources.AddTemplate(Dialogs + "CardsPopup", CardsPopup.Create);
        Resources.AddTemplate(Dialogs + "CardsPreviewPopup", CardsPreviewPopup.Create);
        Resources.AddTemplate(Dialogs + "ChallengeOverPopup", ChallengeOverPopup.Create);
        // Path and class differ here: "ChargedPopup" is made by ChargedNotice. Searching for the
        // path's name will not lead to the class.
        Resources.AddTemplate(Dialogs + "ChargedPopup", ChargedNotice.Create);
        Resources.AddTemplate(Dialogs + "DecksPopup", DecksPopup.Create);
        Resources.AddTemplate(Dialogs + "DefenseTokenPopup", DefenseTokenPopup.Create);
        Resources.AddTemplate(Dialogs + "DiceRollPopup", DiceRollPopup.Create);
        Resources.AddTemplate(Dialogs + "GameOverPopup", GameOverPopup.Create);
        Resources.AddTemplate(Dialogs + "IconKeyPopup", IconKeyPopup.Create);
        Resources.AddTemplate(Dialogs + "InGameMenuPopup", InGameMenuPopup.Create);
        Resources.AddTemplate(Dialogs + "LogsPopup", LogsPopup.Create);
        Resources.AddTemplate(Dialogs + "NotificationPopup", NotificationPopup.Create);
        Resources.AddTemplate(Dialogs + "PowerTokenPopup", PowerTokenPopup.Create);
        Resources.AddTemplate(Dialogs + "QuestionPopup", QuestionPopup.Create);
        // Another path that differs from its class, SettingsTemplate.
        Resources.AddTemplate(Dialogs + "SettingsPopup", SettingsTemplate.Create);
        Resources.AddTemplate(Dialogs + "StoryEpiloguePopup", StoryEpiloguePopup.Create);
        Resources.AddTemplate(Dialogs + "TurnSummaryPopup", TurnSummaryPopup.Create);
        // One class serves both prologues through two factories, so a change to StoryProloguePopup
        // can affect the hero's and the team's alike.
        Resources.AddTemplate(Dialogs + "HeroStoryProloguePopup", StoryProloguePopup.CreateForHero);
        Resources.AddTemplate(Dialogs + "TeamStoryProloguePopup", StoryProloguePopup.CreateForTeam);

        Resources.AddTemplate(Frontend + "AllyRivalSelectStep", AllyRivalSelectStep.Create);
        // The steps for choosing a challenge, enemy, fighter, stage, hero story, team hero or team
        // story come from SelectStepTemplates. The ally and rival step above has its own class.
        Resources.AddTemplate(Frontend + "ChallengeSelectStep", SelectStepTemplates.CreateChallengeStep);
        Resources.AddTemplate(Frontend + "CreditsStep", CreditsStep.Create);
        Resources.AddTemplate(Frontend + "EnemySelectStep", SelectStepTemplates.CreateEnemyStep);
        Resources.AddTemplate(Frontend + "FighterSelectStep", SelectStepTemplates.CreateFighterStep);
        Resources.AddTemplate(Frontend + "HeroStorySelectStep", SelectStepTemplates.CreateHeroStoryStep);
        Resources.AddTemplate(Frontend + "MoreInfoBox", MoreInfoBox.Create);
        Resources.AddTemplate(Frontend + "OptionsMenuStep", OptionsMenuStep.Create);
        Resources.AddTemplate(Frontend + "StageSelectStep", SelectStepTemplates.CreateStageStep);
        Resources.AddTemplate(Frontend + "StoreStep", StoreStep.Create);
        Resources.AddTemplate(Frontend + "TeamHeroSelectStep", SelectStepTemplates.CreateTeamHeroStep);
        Resources.AddTemplate(Frontend + "TeamStorySelectStep", SelectStepTemplates.CreateTeamStoryStep);
        // This popup lies under Frontend, not Dialogs: its path is
        // "Prefabs/Frontend/TutorialPopup".
        Resources.AddTemplate(Frontend + "TutorialPopup", TutorialPopup.Create);
        Resources.AddTemplate(Frontend + "TutorialStep", TutorialStep.Create);
        Resources.AddTemplate(Frontend + "UnlockInfoBox", UnlockInfoBox.Create);
    }
}
