/*
 * Models the log as rounds made of turns: a round is a list of LogTurn objects, and each of these
 * pairs a character, or none, with its own text entries. Callers reach the log through
 * GetInstance, which asks the current host for it.
 */
namespace Ostrovane.Game;

/// <summary>The account of the last two rounds of play, kept in memory for the log dialog.</summary>
internal sealed class Logger
{
    /// <summary>
    /// The lambda is only the recipe handed to the host. Code that calls the constructor itself
    /// gets a separate log with none of the host's entries.
    /// </summary>
    public static Logger GetInstance() => Host.Current.Singleton(() => new Logger());

    public void Log(string message) => throw new NotImplementedException();

    public void Log(CardModel card, string action) => throw new NotImplementedException();

    public void Log(CharacterModel character, string action) => throw new NotImplementedException();

    public void StartNewRound(string? message) => throw new NotImplementedException();

    public void StartSetup(string message, bool clear) => throw new NotImplementedException();

    public void StartNewTurn(CharacterModel character) => throw new NotImplementedException();

    public string SummarizeCharacterStats(CharacterModel character) => throw new NotImplementedException();

    public string SummarizeCards(CharacterModel character) => throw new NotImplementedException();

    public string GetLogs(bool isChronological) => throw new NotImplementedException();

    public string GetRoundLog(List<LogTurn>? round, bool isChronological) => throw new NotImplementedException();

    internal sealed class LogTurn(CharacterModel? character)
    {
        /// <summary>
        /// Null is a legal value for a turn that belongs to no character, so check before reading
        /// from it.
        /// </summary>
        public CharacterModel? _character = character;
        /// <summary>
        /// Each turn starts with a new, empty list, so turns do not share entries.
        /// </summary>
        public List<string> _entries = [];

        public void AddEntry(string entry) => throw new NotImplementedException();

        public string GetLogs(bool isChronological) => throw new NotImplementedException();
    }
}
