/*
 * Leads to a hero story, a team story or a challenge. Team stories lie behind the hero stories and
 * take two steps, the story and then its heroes, with _storyId carrying the first choice over to
 * the second. A new story starts only after ContinueStorySavedGame has settled what becomes of one
 * in progress; the challenge methods here do not ask.
 */
namespace Ostrovane.Frontend;

// The ways to a story and to a challenge.
partial class TitleScreen
{
    private const int NoStory = -1;

    internal string _heroStorySelectStepPath = "Prefabs/Frontend/HeroStorySelectStep";
    internal string _teamStorySelectStepPath = "Prefabs/Frontend/TeamStorySelectStep";
    internal string _teamHeroSelectStepPath = "Prefabs/Frontend/TeamHeroSelectStep";
    internal string _challengeSelectStepPath = "Prefabs/Frontend/ChallengeSelectStep";

    private void ShowHeroStoryStep() => CreateSelectStep<CharacterSelectStep>(_heroStorySelectStepPath).SelectHeroStory(this);

    public async Task CompleteHeroStoryStep(int heroStoryId)
    {
        // True means that nothing new may start: the player chose the old story or backed out.
        if (await ContinueStorySavedGame())
            return;

        GetGameManager().StartGame(StoriesManager.GetInstance().StartNewHeroStory(heroStoryId));
        Close();
    }

    public void GoBackFromHeroStoryStep() => ShowTitleScreen();

    public void ShowTeamStoryStep() => CreateSelectStep<CharacterSelectStep>(_teamStorySelectStepPath).SelectTeamStory(this, _storyId);

    public async Task CompleteTeamStoryStep(int storyId)
    {
        // Asked before the heroes are chosen, so CompleteTeamHeroesStep can start its story
        // without asking again.
        if (await ContinueStorySavedGame())
            return;

        _storyId = storyId;
        ShowTeamHeroesStep();
    }

    public void GoBackFromTeamStoryStep()
    {
        // Coming back from the heroes keeps the choice, so that the step can be given it again;
        // leaving the team stories drops it.
        _storyId = NoStory;
        ShowHeroStoryStep();
    }

    private void ShowTeamHeroesStep() => CreateSelectStep<CharacterSelectStep>(_teamHeroSelectStepPath).SelectTeamHeroes(this);

    public void CompleteTeamHeroesStep(List<int> heroStoryIds)
    {
        GetGameManager().StartGame(StoriesManager.GetInstance().StartNewTeamStory(_storyId, heroStoryIds));
        Close();
    }

    public void GoBackFromTeamHeroesStep() => ShowTeamStoryStep();

    public void ShowChallengeStep() => CreateSelectStep<CharacterSelectStep>(_challengeSelectStepPath).SelectChallenge(this);

    /// <summary>Starts the first part that is not completed yet.</summary>
    public void CompleteChallengeStep(int challengeId) =>
        CompleteChallengeStep(challengeId, ChallengesManager.GetInstance().GetCompletedParts(challengeId));

    /// <summary>The screen stays when the part cannot be started.</summary>
    public void CompleteChallengeStep(int challengeId, int part)
    {
        var challenges = ChallengesManager.GetInstance();
        challenges.StartChallenge(challengeId, part).Forget();
        // The task is not awaited, so this check sees just what StartChallenge has done before its
        // first real wait.
        if (challenges.IsChallengeInProgress())
            Close();
    }

    public void GoBackFromChallengeStep() => ShowTitleScreen();
}
