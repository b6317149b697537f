/*
 * Runs the challenges and remembers how many parts of each are completed. StartChallenge sets up a
 * part from its prepared position and puts a challenge card into play; CheckChallengeResult then
 * asks that card whether the part is decided, and CompleteChallengePart records a win and writes
 * the file. The challenge, part and card in progress live in three fields that these methods
 * share. GetInstance keeps one manager per host, filled from the saved record.
 */
using Ostrovane.Frontend;

namespace Ostrovane.Game;

/// <summary>The challenges: progress, the part being played, and whether it is won.</summary>
internal sealed class ChallengesManager
{
    /// <summary>
    /// The number of a member is the index into DisplayNames, NumberOfParts, Difficulty, MoreInfo,
    /// ChallengeCards and the saved counts, so a new challenge needs an entry at the same place in
    /// each, and reordering would give saved progress to another challenge. The member name is part
    /// of the resource path, such as Text/Challenges/Kyoryu/2.
    /// </summary>
    public enum ChallengeId { Basics, Kyoryu, Megan }

    public static readonly string[] DisplayNames = ["BASIC TRAINING", "MASTERING KYORYU", "MASTERING MEGAN"];
    public static readonly int[] NumberOfParts = [8, 6, 6];
    public static readonly int[] Difficulty = [1, 4, 4];

    public static readonly string[] MoreInfo =
    [
        "A set of straight forward challenges designed for beginners, where you will practice the variety of options "
            + "available for controlling a fighter.",
        "You continue with Kyoryu against the Brotherhood on Rozo Razidovar, but these are significantly more difficult than Basic Training!",
        "You fight with Megan against the Cartel on Revod Evavevod, continuing the trend with some very difficult challenges."
            + "\nCan you complete them all?",
    ];

    public static readonly ChallengeClass[] ChallengeCards =
    [
        new((game, part) => new BasicsChallengeCard(game, part), (game, saved) => new BasicsChallengeCard(game, saved)),
        new((game, part) => new KyoryuChallengeCard(game, part), (game, saved) => new KyoryuChallengeCard(game, saved)),
        new((game, part) => new MeganChallengeCard(game, part), (game, saved) => new MeganChallengeCard(game, saved)),
    ];

    /// <summary>
    /// Not a valid index: IsReplay and CompleteChallengePart look up the current challenge without
    /// a test and throw when none is in progress.
    /// </summary>
    private const int None = -1;

    private readonly GameManager _gameManager;
    /// <summary>
    /// Parts count from 0 and are recorded in order, so the count is also the index of the next
    /// open part: with 3 completed, parts 0 to 2 are won and part 3 is next.
    /// </summary>
    private readonly int[] _completedParts = new int[NumberOfParts.Length];
    private int _currentChallenge = None;
    private int _currentPart = None;
    private ChallengeCard? _currentChallengeCard;

    public ChallengesManager(GameManager gameManager, ChallengesSaveData? saveData)
    {
        _gameManager = gameManager;
        // Copies what both arrays have room for. A file with two counts leaves the third challenge
        // at 0, and surplus counts are dropped.
        if (saveData != null)
            Array.Copy(saveData._completedParts, _completedParts, Math.Min(saveData._completedParts.Length, _completedParts.Length));
    }

    public static ChallengesManager GetInstance() =>
        Host.Current.Singleton(() => new ChallengesManager(GameManager.Find(), ChallengesSaveData.Load()));

    /// <summary>The resource with the position from which a part starts.</summary>
    public static string GetStartPath(ChallengeId id, int part) => $"Text/Challenges/{id}/{part}";

    public void Persist() => new ChallengesSaveData(this).Persist();

    /// <summary>Starts the first part that is not completed yet.</summary>
    public async Task StartChallenge(int id)
    {
        // A completed challenge has no next part: its count, 8 for Basics, is one past the last
        // index 7, so nothing is started.
        if (!IsComplete(id))
            await StartChallenge(id, GetCompletedParts(id));
    }

    /// <summary>Starts a part from its stored position. Without one nothing happens.</summary>
    public async Task StartChallenge(int id, int part)
    {
        if (!_gameManager.StartPreparedGame(GetStartPath((ChallengeId)id, part)))
            return;

        // Set only after the prepared game has started, so a failed start leaves the earlier
        // challenge as it was, and before the card is revealed, so code that runs meanwhile
        // already finds the challenge in progress.
        _currentChallenge = id;
        _currentPart = part;
        _currentChallengeCard = CreateCard(id, part, true);
        _gameManager.DisplayFighter(0);
        await _currentChallengeCard.CardRevealed(null);
        _gameManager.ZoomCard(_currentChallengeCard);

        // Undo must not go back to the time before the card.
        _gameManager.GetGameSnapshots().Clear();
        _gameManager.CaptureGameState();
    }

    public async Task RestartChallenge()
    {
        if (IsChallengeInProgress())
            await StartChallenge(_currentChallenge, _currentPart);
    }

    public bool IsChallengeInProgress() => _currentChallenge != None;

    /// <summary>The part in progress has been won before.</summary>
    public bool IsReplay() => _completedParts[_currentChallenge] > _currentPart;

    public void ClearChallenge()
    {
        // The part keeps its old number, which has a meaning only while a challenge is in
        // progress.
        _currentChallenge = None;
        _currentChallengeCard = null;
    }

    public int GetCurrentChallenge() => _currentChallenge;

    /// <summary>
    /// Hands out the array itself, not a copy, so a change by the caller would change the progress.
    /// ChallengesSaveData holds the same array while it is written.
    /// </summary>
    public int[] GetAllCompletedParts() => _completedParts;

    public int GetAllCompletedPartsCount() => _completedParts.Sum();

    public int GetCompletedParts(int id) => _completedParts[id];

    public int GetNumberOfParts(int id) => NumberOfParts[id];

    public bool IsComplete(int id) => _completedParts[id] == NumberOfParts[id];

    public bool IsComplete() => IsChallengeInProgress() && IsComplete(_currentChallenge);

    public string GetDisplayName() => IsChallengeInProgress() ? DisplayNames[_currentChallenge] : "NONE";

    /// <summary>Asked after every step of play: ends the game once the part is decided.</summary>
    public void CheckChallengeResult()
    {
        // Without a card there is nothing to judge, and a game that is already over is not ended a
        // second time.
        if (_currentChallengeCard == null || _gameManager.GetTurn() == GameManager.Turn.GameOver)
            return;

        var reason = "";
        var result = _currentChallengeCard.CheckChallengeResult(ref reason);
        if (result != ChallengeCard.ChallengeResult.Continue)
            _gameManager.ShowGameOver(result == ChallengeCard.ChallengeResult.Success, false, reason);
    }

    /// <summary>The result of a finished game, which the challenge in progress may see in another way.</summary>
    public bool CheckSuccessCriteria(bool victory, ref string reason) =>
        _currentChallengeCard?.CheckSuccessCriteria(victory, ref reason) ?? victory;

    /// <summary>Records the part in progress as won, unless it had been before.</summary>
    public void CompleteChallengePart()
    {
        // The count rises only when the part played is the next open one. With 3 completed,
        // winning part 3 makes it 4; a second call then finds 4 > 3, a replay, and adds nothing.
        if (IsReplay())
            return;

        _completedParts[_currentChallenge]++;
        Persist();
    }

    public ChallengeCard CreateCard(int id, int part, bool register)
    {
        // The card is registered before CardDrawn is called on it. With register false the card is
        // still drawn, but the game manager is not told of it.
        var card = ChallengeCards[id].Create(_gameManager, part);
        if (register)
            _gameManager.RegisterCard(card);
        card.CardDrawn();
        return card;
    }

    /// <summary>The saved card of the challenge in progress.</summary>
    public ChallengeCard CreateCard(GameSaveData.CardSaveData saveData) =>
        _currentChallengeCard = ChallengeCards[_currentChallenge].Restore(_gameManager, saveData);

    /// <summary>
    /// Pairs the two ways to build a challenge's card: Create for a part number, Restore for the
    /// saved state of a card.
    /// </summary>
    internal sealed record ChallengeClass(
        Func<GameManager, int, ChallengeCard> Create,
        Func<GameManager, GameSaveData.CardSaveData, ChallengeCard> Restore);
}
