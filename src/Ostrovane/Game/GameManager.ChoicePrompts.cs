/*
 * Declares the questions put to the player during a game: options, tokens, decks and dice, and the
 * screens that explain or edit a deck. Nearly all are tasks, and their answer is available only
 * once the task has ended. Some answers can be null, which the caller must tell apart from a real
 * choice.
 */
namespace Ostrovane.Game;

partial class GameManager
{
    public Task<int> AskQuestion(string question, string[] options) => throw new NotImplementedException();
    public Task<int> AskQuestion(string question, string[] options, bool optional) => throw new NotImplementedException();
    public Task<int> ChooseDefenseTokens(CharacterModel character, Attack attack) => throw new NotImplementedException();
    public Task<int> ChooseDefenseTokens(CharacterModel character, Attack attack, int limit, bool isAdding, bool isBlocking, bool isRequired) => throw new NotImplementedException();
    /// <summary>
    /// Gives an array instead of a single number and takes no attack, so it suits callers outside
    /// an attack.
    /// </summary>
    public Task<int[]> ChooseDefenseTokens(CharacterModel character, int limit, bool isAdding, bool isBlocking, bool isRequired) => throw new NotImplementedException();
    public Task<int> ChoosePowerTokens(string title, FighterModel fighter, int limit) => throw new NotImplementedException();
    public Task<int> ChoosePowerTokens(string title, CardModel card, int limit) => throw new NotImplementedException();
    /// <summary>
    /// Null is a possible result even when the list holds decks.
    /// </summary>
    public Task<CardDeckModel?> ChooseDeck(List<CardDeckModel> decks, string instructions) => throw new NotImplementedException();
    /// <summary>
    /// Gives the popup itself, or null, so a caller reads the roll from it only after a null check.
    /// </summary>
    public Task<DiceRollPopup?> RollDice(string title, int count, bool isFighterDice, bool isAutoClose, Attack.AutoCrit autoCrit) => throw new NotImplementedException();
    public Task PreviewDecks() => throw new NotImplementedException();
    public Task PreviewDeck(CharacterModel character, HeroStoryModel? story, bool showShader) => throw new NotImplementedException();
    public Task EditDeck() => throw new NotImplementedException();
    public Task EditDeck(CardDeckModel deck, bool showShader) => throw new NotImplementedException();
    public Task ShowStoryIntro() => throw new NotImplementedException();
    public Task ShowIconKey() => throw new NotImplementedException();
    /// <summary>
    /// The only prompt here that is not a task, so it cannot be awaited.
    /// </summary>
    public void ShowCharged() => throw new NotImplementedException();
}
