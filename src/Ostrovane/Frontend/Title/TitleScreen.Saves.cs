using Ostrovane.Ui;

namespace Ostrovane.Frontend;

// The player's files: the saved games that he may continue, and what he is told when something is wrong with them.
partial class TitleScreen
{
    private const int Continue = 0;
    private const int Abandon = 1;

    private QuestionPopup? _question;

    /// <summary>Ends when the player has read the latest notice.</summary>
    private Task _notice = Task.CompletedTask;

    internal string _questionPopupPrefab = "Prefabs/Dialogs/QuestionPopup";

    /// <summary>A notice in the middle of the screen, in front of whichever step is open.</summary>
    public Task Tell(string notice) =>
        _notice = Center(GetGameManager().CreateForegroundObject(_questionPopupPrefab))
            .AskQuestion(GetGameManager(), notice, ["OK"], optional: false);

    /// <summary>Goes on with the story in progress: where its game was left, else with its current part.</summary>
    private async Task ResumeStory()
    {
        if (GameSaveData.CheckExists(isStory: true))
        {
            if (GetGameManager().ContinueSavedGame(isStory: true))
            {
                Close();
                return;
            }

            // A file that cannot be opened just now may well be sound.
            if (!SaveFile.CanOpen(GameSaveData.STORY_FILE_NAME) || !await GiveUpStoryGame())
                return;
        }

        GetGameManager().StartGame(StoriesManager.GetInstance().GetStoryInProgress()!);
        Close();
    }

    /// <summary>A game that cannot be loaded shall cost the player one fight at most, not the story with all that it has earned.</summary>
    /// <returns>Whether the game's file has been set aside.</returns>
    private async Task<bool> GiveUpStoryGame()
    {
        const string question = "Play this part of the story again from its start? Earlier parts and upgrades are kept.";
        await _notice;
        if (await Ask(question, "Play again", "Not now") != 0)
            return false;

        SaveFile.SetAside(GameSaveData.STORY_FILE_NAME, new InvalidDataException("The game could not be continued."));
        await TellFileTroubles();
        return !GameSaveData.CheckExists(isStory: true);
    }

    /// <summary>Asks what to do with the story in progress.</summary>
    /// <returns>Whether no new story is wanted any more.</returns>
    private async Task<bool> ContinueStorySavedGame()
    {
        var stories = StoriesManager.GetInstance();
        if (stories.GetStoryInProgress() is not { } story)
            return false;

        switch (await AskToContinue($"Continue the {story.GetDisplayName()} story, or abandon it and start a new game?"))
        {
            case Continue:
                await ResumeStory();
                return true;
            case Abandon:
                GameSaveData.Delete(isStory: true);
                stories.ClearStoryInProgress();
                return false;
            default:
                _step!.Get<CharacterSelectStep>()!.Reset();
                return true;
        }
    }

    /// <summary>Asks what to do with a saved arcade or quick-start game.</summary>
    /// <returns>Whether no new game is wanted any more.</returns>
    private async Task<bool> ContinueArcadeSavedGame()
    {
        if (!GameSaveData.CheckExists(isStory: false))
            return false;

        switch (await AskToContinue("Continue the ARCADE game in progress, or abandon it and start a new game?"))
        {
            case Continue:
                if (GetGameManager().ContinueSavedGame(isStory: false))
                    Close();
                return true;
            case Abandon:
                GameSaveData.Delete(isStory: false);
                return false;
            default:
                ShowTitleScreen();
                return true;
        }
    }

    private Task<int> AskToContinue(string question) => Ask(question, "Continue", "Abandon");

    /// <summary>Gives the index of the answer, -1 when the player backs out. The question goes with the step that asks it.</summary>
    private async Task<int> Ask(string question, params string[] options)
    {
        _question = Center(GetGameManager().CreateObject(Object, _questionPopupPrefab));
        var answer = await _question.AskQuestion(GetGameManager(), question, options, optional: true);
        _question = null;
        return answer;
    }

    /// <summary>In a game a question stands over the board. Here it stays in the middle, also when the window changes.</summary>
    private QuestionPopup Center(SceneObject dialog)
    {
        var (nav, board) = (GetGameManager().GetNavContainer().Object, GetGameManager().GetBoardContainer().Object);
        dialog.Get<MainLayout>()!.UpdateMainLayout(nav, board, MainLayout.LayoutAlignment.Center);
        return dialog.Get<QuestionPopup>()!;
    }

    /// <summary>The player shall hear of a damaged file before he misses what was in it.</summary>
    private static void ReadProgress()
    {
        ChallengesManager.GetInstance();
        StoriesManager.GetInstance();
        AchievementsModel.GetInstance();
    }

    private async Task TellFileTroubles()
    {
        foreach (var notice in FileTroubles.GetInstance().TakeNotices())
            await Tell(notice);
    }
}
