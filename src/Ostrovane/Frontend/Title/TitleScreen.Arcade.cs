/*
 * Leads through the steps of an arcade game, each choice kept in a field until StartGame takes
 * them all. A Complete method stores its step's choice and opens the next step; a GoBack method
 * drops the choice, fighters excepted, and opens the step before. Null in _allyIds and _rivalIds
 * means that those steps were skipped. Both the steps and the quick start first ask about a saved
 * game.
 */
namespace Ostrovane.Frontend;

// The way to an arcade game: fighters, allies and rivals if wanted, enemy, stage. A quick start leaves all of them to chance.
partial class TitleScreen
{
    internal string _fighterSelectStepPath = "Prefabs/Frontend/FighterSelectStep";
    internal string _allyRivalSelectStepPath = "Prefabs/Frontend/AllyRivalSelectStep";
    internal string _enemySelectStepPath = "Prefabs/Frontend/EnemySelectStep";
    internal string _stageSelectStepPath = "Prefabs/Frontend/StageSelectStep";

    private async Task ShowNewArcadeGame()
    {
        // True also when the player backs out of the question or the saved game fails to load;
        // only false leads on to a new game.
        if (!await ContinueArcadeSavedGame())
            ShowFightersStep();
    }

    /// <summary>A step's tiles would take a tenth of a second to paint when it opens.</summary>
    private IEnumerable<Image> ListWizardPictures()
    {
        var progress = AchievementsModel.GetInstance();
        // The sequence is lazy: a step's object is created only when the enumeration reaches its
        // tiles.
        return Tiles(_fighterSelectStepPath, id => progress.IsUnlocked((FighterModel.FighterId)id)).Prepend(_wall)
            .Concat(Tiles(_enemySelectStepPath, id => progress.IsUnlocked((EnemyModel.EnemyId)id)))
            .Concat(Tiles(_stageSelectStepPath, id => progress.IsUnlocked((StageModel.StageId)id)));

        static IEnumerable<Image> Tiles(string stepPath, Func<int, bool> isUnlocked)
        {
            // A tile's index serves as its id, so the tiles have to stand in the order of the ids.
            foreach (var (id, tile) in Resources.Create(stepPath).Get<SelectStep>()!._tiles.Index())
            {
                // Set before the picture is handed out, so that the caller receives it with the
                // lock already decided.
                tile.IsLocked = !isUnlocked(id);
                yield return tile.InChildren<Image>()!;
            }
        }
    }

    private void ShowFightersStep() => CreateSelectStep<CharacterSelectStep>(_fighterSelectStepPath).SelectFighters(this, _fighterIds);

    public void CompleteFightersStep(List<int> fighterIds, bool alliesRivals)
    {
        _fighterIds = fighterIds;
        if (alliesRivals)
            ShowAlliesStep();
        else
            ShowEnemyStep();
    }

    public void GoBackFromFightersStep() => ShowTitleScreen();

    private void ShowAlliesStep() => ShowAllyRivalStep(isAllies: true);

    public void CompleteAlliesStep(List<int> allyIds)
    {
        _allyIds = allyIds;
        ShowRivalsStep();
    }

    public void GoBackFromAlliesStep()
    {
        _allyIds = null;
        ShowFightersStep();
    }

    private void ShowRivalsStep() => ShowAllyRivalStep(isAllies: false);

    public void CompleteRivalsStep(List<int> rivalIds)
    {
        _rivalIds = rivalIds;
        ShowEnemyStep();
    }

    public void GoBackFromRivalsStep()
    {
        _rivalIds = null;
        ShowAlliesStep();
    }

    /// <summary>
    /// One step serves both choices, told apart by the flag. The fighters are known here, since the
    /// way to it leads through CompleteFightersStep.
    /// </summary>
    private void ShowAllyRivalStep(bool isAllies) =>
        CreateSelectStep<AllyRivalSelectStep>(_allyRivalSelectStepPath)
            .AssignAlliesRivals(this, _fighterIds!, _allyIds, _rivalIds, isAllies);

    private void ShowEnemyStep() => CreateSelectStep<CharacterSelectStep>(_enemySelectStepPath).SelectEnemy(this, _enemyId);

    public void CompleteEnemyStep(int enemyId)
    {
        _enemyId = enemyId;
        ShowStageStep();
    }

    public void GoBackFromEnemyStep()
    {
        _enemyId = EnemyModel.RANDOM;
        // A list of rivals, set by CompleteRivalsStep, shows that the player came by the long way,
        // so going back takes the same way.
        if (_rivalIds != null)
            ShowRivalsStep();
        else
            ShowFightersStep();
    }

    private void ShowStageStep() => CreateSelectStep<StageSelectStep>(_stageSelectStepPath).SelectStage(this, _stagePreviewImage, _stageId);

    public void CompleteStageStep(int stageId)
    {
        _stageId = stageId;
        GetGameManager().StartGame(_fighterIds!, _allyIds, _rivalIds, _enemyId, _stageId, null, GameManager.ARCADE_GAME);
        Close();
    }

    public void GoBackFromStageStep()
    {
        _stageId = StageModel.RANDOM;
        // SelectStage was given this image, so it is switched off before the enemy step opens.
        _stagePreviewImage.Active = false;
        ShowEnemyStep();
    }

    private async Task QuickStart()
    {
        if (await ContinueArcadeSavedGame())
            return;

        var settings = SettingsModel.GetInstance();
        var count = settings.GetQuickStartFighters();
        GetGameManager().StartGame(
            Fill(FighterModel.RANDOM),
            Fill(settings.IsQuickStartAllies() ? AllyRivalModel.RANDOM : AllyRivalModel.NONE),
            Fill(settings.IsQuickStartRivals() ? AllyRivalModel.RANDOM : AllyRivalModel.NONE),
            EnemyModel.RANDOM, StageModel.RANDOM, null, GameManager.QUICK_START);
        Close();

        // One id for each fighter: with two fighters and no allies this gives [NONE, NONE], where
        // the steps would pass null.
        List<int> Fill(int id) => [.. Enumerable.Repeat(id, count)];
    }
}
