using Ostrovane.Ui;

namespace Ostrovane.Frontend;

// What the player is told about his files.
partial class TitleScreen
{
    /// <summary>A notice in the middle of the screen, in front of whichever step is open.</summary>
    public Task Tell(string notice)
    {
        var dialog = GetGameManager().CreateForegroundObject(_questionPopupPrefab);
        dialog.LocalPosition = Vector.Zero;
        return dialog.Get<QuestionPopup>()!.AskQuestion(GetGameManager(), notice, ["OK"], optional: false);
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
