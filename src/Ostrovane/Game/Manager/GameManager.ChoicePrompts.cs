using Ostrovane.Ui;

namespace Ostrovane.Game;

// Questions, tokens and dice.
partial class GameManager
{
    /// <summary>Gives the index of the chosen option; -1 when an optional question is backed out of.</summary>
    /// <param name="isOfEffect">False for what the player begins by himself: no running effect waits for that answer.</param>
    public async Task<int> AskQuestion(string question, string[] options, bool optional = false, bool isOfEffect = true) =>
        _turn == Turn.GameOver
            ? 0
            : await OpenChoice<QuestionPopup>(_questionPopupPrefab).AskQuestion(this, question, options, optional, isOfEffect);

    /// <summary>Lets the figure block the attack with any of its tokens.</summary>
    public Task<int> ChooseDefenseTokens(CharacterModel character, Attack attack) =>
        ChooseDefenseTokens(character, attack, 0, false, true, false);

    /// <summary>Spends tokens against the attack's damage, or gains tokens of the kinds that the attack holds; gives their number.</summary>
    public async Task<int> ChooseDefenseTokens(
        CharacterModel character, Attack attack, int limit, bool isAdding, bool isBlocking, bool isRequired)
    {
        await WaitForTokens(character);
        if (_turn == Turn.GameOver || (isAdding ? limit : character.GetDefense()) == 0)
            return 0;

        return await OpenChoice<DefenseTokenPopup>(_defenseTokenPopupPrefab)
            .ChooseDefenseTokens(this, character, attack, limit, isAdding, isBlocking, isRequired);
    }

    /// <summary>Removes or gains tokens of any kind; gives the number of each.</summary>
    public async Task<int[]> ChooseDefenseTokens(
        CharacterModel character, int limit, bool isAdding, bool isBlocking, bool isRequired, string cause = "")
    {
        await WaitForTokens(character);
        if (!isAdding && (limit <= 0 || limit > character.GetDefense()))
            limit = character.GetDefense();
        if (_turn == Turn.GameOver || limit == 0)
            return new int[3];
        if (isRequired && !isAdding && character.CanAutoRemoveDefenseTokens(limit))
            return await character.RemoveDefenseAndReturnTotals(limit, isBlocking);

        return await OpenChoice<DefenseTokenPopup>(_defenseTokenPopupPrefab)
            .ChooseDefenseTokens(this, character, limit, isAdding, isBlocking, isRequired, cause);
    }

    /// <summary>A figure can be hit several times at once: each dialog must know which tokens the last one has left.</summary>
    private Task WaitForTokens(CharacterModel character) => Time.Until(() => !Session.IsAskedForTokens(character, _isPaused));

    /// <summary>Lets the player spend a fighter's power; a limit of 0 allows all of it.</summary>
    public Task<int> ChoosePowerTokens(string title, FighterModel fighter, int limit) =>
        ChoosePowerTokens(title, fighter.GetPower(), fighter, null, limit);

    /// <summary>Lets the player spend the power that lies on a card; a limit of 0 allows all of it.</summary>
    public Task<int> ChoosePowerTokens(string title, CardModel card, int limit) =>
        ChoosePowerTokens(title, card.GetPower(), null, card, limit);

    private async Task<int> ChoosePowerTokens(string title, int power, FighterModel? fighter, CardModel? card, int limit) =>
        _turn == Turn.GameOver || power == 0
            ? 0
            : await OpenChoice<PowerTokenPopup>(_powerTokenPopupPrefab).ChoosePowerTokens(this, title, fighter, card, limit);

    /// <summary>Rolls fighter or enemy dice; the closed dialog holds the results.</summary>
    public async Task<DiceRollPopup?> RollDice(string title, int count, bool isFighterDice, bool isAutoClose, Attack.AutoCrit autoCrit)
    {
        if (_turn == Turn.GameOver)
            return null;

        isAutoClose &= !_tutorialManager.IsTutorialInProgress() && !SettingsModel.GetInstance().IsSpeedDiceRollClick();
        return await OpenChoice<DiceRollPopup>(_diceRollPopupPrefab).RollDice(this, title, count, isFighterDice, isAutoClose, autoCrit);
    }

    /// <summary>The player decides with an eye on the panels: they must show all that has happened so far.</summary>
    private T OpenChoice<T>(string templatePath) where T : class
    {
        ResetNav(true);
        return OpenDialog<T>(templatePath);
    }
}
