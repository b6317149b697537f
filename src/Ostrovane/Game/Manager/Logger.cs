/*
 * Collects messages in turns, and turns in rounds, and puts them together as one text, oldest or
 * newest first. Nothing is recorded until StartSetup, StartNewRound or StartNewTurn has opened a
 * round. From then on the other Log overloads and the turn summaries end in Log(string), which
 * writes to the last turn of the current round. Opening a round moves the current one into the
 * previous slot, so two are held at most.
 */
namespace Ostrovane.Game;

/// <summary>The account of the last two rounds of play, kept in memory for the log dialog.</summary>
internal sealed class Logger
{
    private List<LogTurn>? _lastRound;
    private List<LogTurn>? _thisRound;

    public static Logger GetInstance() => Host.Current.Singleton(() => new Logger());

    /// <summary>Drops the account: the next one begins empty.</summary>
    public static void Clear() => Host.Current.Drop<Logger>();

    public void Log(string message)
    {
        // Without an open round the message is dropped silently.
        if (_thisRound == null)
            return;

        // A new round has no turns yet. A message that comes before the first figure's turn gets
        // one without a character, whose entries carry no name in front.
        if (_thisRound.Count == 0)
            _thisRound.Add(new LogTurn(null));
        _thisRound[^1].AddEntry(message);
    }

    /// <summary>
    /// Gives "Name (Color)* action" for an upgraded card with a color and "Name action" for a plain
    /// one without.
    /// </summary>
    public void Log(CardModel card, string action)
        => Log(card.GetDisplayName() + ColorText(card) + (card.IsUpgraded() ? "* " : " ") + action);

    public void Log(CharacterModel character, string action)
    {
        // An enemy must have a main card, since its name is read from there. For the others a
        // missing one only leaves out the color.
        var name = character is EnemyModel ? character.GetMainCard().GetDisplayName() : character.GetDisplayName();
        Log($"{name}{ColorText(character.GetMainCard())} {action}");
    }

    /// <summary>Opens a round; the one before becomes the previous round.</summary>
    public void StartNewRound(string? message)
    {
        // The shift must come before the new list is set. The round before the previous one is
        // lost here.
        _lastRound = _thisRound;
        _thisRound = [];
        if (message != null)
            Log(message);
    }

    /// <summary>A new game clears the log; a restored one goes on in it.</summary>
    public void StartSetup(string message, bool clear)
    {
        // This empties the previous round too: StartNewRound below then moves the null into
        // _lastRound.
        if (clear)
            _thisRound = null;

        if (_thisRound == null)
            StartNewRound(message);
        else
            Log(message);
    }

    public void StartNewTurn(CharacterModel character)
    {
        if (_thisRound == null)
            StartNewRound(null);

        // The turn must be added before anything is logged, or its first entries would go to the
        // turn before under the wrong name.
        _thisRound!.Add(new LogTurn(character));
        Log("Start Turn");
        if (character is not StageModel)
            Log(SummarizeCharacterStats(character));
        Log(SummarizeCards(character));
    }

    public string SummarizeCharacterStats(CharacterModel character)
    {
        var stats = $"Health {character.GetHealth()}";
        if (character is FighterModel fighter)
            stats += $", Power {fighter.GetPower()}";

        // Kinds without tokens are left out, so a fighter without defense gives just "Health 5,
        // Power 3".
        foreach (var type in Defense.Kinds)
            if (character.GetDefense(type) > 0)
                stats += $", {type}Def {character.GetDefense(type)}";
        return stats;
    }

    public string SummarizeCards(CharacterModel character)
    {
        var cards = character.GetCardsInPlayExceptMainCard();
        return cards.Count == 0 ? "No cards in play" : "In play " + string.Join(", ", cards.Select(card => card.GetDisplayName()));
    }

    /// <summary>
    /// Newest first needs the order turned at three levels: the rounds here, the turns in
    /// GetRoundLog, the entries in LogTurn.
    /// </summary>
    public string GetLogs(bool isChronological) => isChronological
        ? GetRoundLog(_lastRound, true) + GetRoundLog(_thisRound, true)
        : GetRoundLog(_thisRound, false) + GetRoundLog(_lastRound, false);

    /// <summary>How long <see cref="GetLogs"/> is, without putting it together.</summary>
    public int GetLength() => LengthOf(_lastRound) + LengthOf(_thisRound);

    public string GetRoundLog(List<LogTurn>? round, bool isChronological)
        => string.Concat(InOrder(round ?? [], isChronological).SelectMany(turn => new[] { turn.GetLogs(isChronological), "\n" }));

    /// <summary>
    /// The 1 is the line break that GetRoundLog puts after each turn. Entries "ab" and "c" give 3 +
    /// 2 + 1 = 6. The order does not change the length.
    /// </summary>
    private static int LengthOf(List<LogTurn>? round) => round?.Sum(turn => turn.GetLogs(isChronological: true).Length + 1) ?? 0;

    private static string ColorText(CardModel? card)
        => card == null || card.GetColor() == CardModel.CardColor.None ? "" : $" ({card.GetColor()})";

    /// <summary>
    /// Called through Enumerable because the list's own Reverse would turn the stored items around
    /// in place and return nothing.
    /// </summary>
    private static IEnumerable<T> InOrder<T>(List<T> items, bool isChronological)
        => isChronological ? items : Enumerable.Reverse(items);

    /// <summary>The entries of one figure's turn, or of set-up and round headers, which belong to none.</summary>
    internal sealed class LogTurn(CharacterModel? character)
    {
        public readonly CharacterModel? _character = character;
        public readonly List<string> _entries = [];
        /// <summary>
        /// The text last built, with the entry count and order it was built for. An entry replaced
        /// in place would go unnoticed, as the count stays the same.
        /// </summary>
        private (int Count, bool IsChronological, string Text) _written = (0, true, "");

        public void AddEntry(string entry) => _entries.Add(_character == null ? entry : $"{_character.GetDisplayName()}: {entry}");

        public string GetLogs(bool isChronological)
        {
            // Entries are only ever added, and only to the last turn.
            if (_written.Count != _entries.Count || _written.IsChronological != isChronological)
                _written = (_entries.Count, isChronological, string.Concat(InOrder(_entries, isChronological).Select(entry => entry + "\n")));
            return _written.Text;
        }
    }
}
