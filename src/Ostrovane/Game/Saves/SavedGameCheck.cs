/*
 * Tests a loaded snapshot against the rules of play and throws at the first one broken, without
 * changing the snapshot. Run indexes figures and cards by guid, then goes from the whole game
 * (lineup, story, turn, places, keepers) to each deck, figure and card. Broken rules raise
 * InvalidDataException through Require, but a guid that leads nowhere fails in the dictionary
 * look-up with its own exception, so callers must expect several types. Cards are rebuilt from
 * their decks only to compare kind and type with the saved ones.
 */
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using CardRecord = Ostrovane.Game.GameSaveData.CardSaveData;
using CharacterType = Ostrovane.Game.GameSaveData.CharacterType;
using FigureRecord = Ostrovane.Game.GameSaveData.CharacterSaveData;

namespace Ostrovane.Game;

/// <summary>
/// Refuses a saved game with values that no game can have, before anything is built from it. It asks only what holds
/// for every deck, story and sandbox: to refuse a sound game is as bad as to lose it.
/// </summary>
internal sealed class SavedGameCheck
{
    /// <summary>Far beyond any game, and small enough for what counts it out one by one.</summary>
    private const int LargestCount = 9999;
    private const int MostDice = 99;

    private readonly GameManager _game;
    private readonly GameSaveData _state;
    /// <summary>
    /// Both look-ups double as checks: indexing them with a guid that has no record throws.
    /// </summary>
    private readonly Dictionary<string, FigureRecord> _figures;
    private readonly Dictionary<string, CardRecord> _cards;

    private SavedGameCheck(GameManager game, GameSaveData state)
    {
        _game = game;
        _state = state;
        // ToDictionary throws on a repeated guid, so uniqueness needs no rule of its own. A figure
        // of undefined type is left out, and whatever refers to it then fails at look-up.
        _figures = state._characters.Where(figure => Enum.IsDefined(figure._characterType)).ToDictionary(figure => figure._guid);
        _cards = state._cards.ToDictionary(card => card._guid);
    }

    /// <summary>Fails unless the record is one that a game of this kind may have written.</summary>
    public static void Run(GameManager game, GameSaveData state, bool isStory)
    {
        var check = new SavedGameCheck(game, state);
        check.CheckLineup();
        check.CheckStory(isStory);
        check.CheckTurn();
        check.CheckPlaces();
        check.CheckKeepers();
        // No owner means the loot deck.
        check.CheckDeck(state._lootDeck, null, GameManager.LOOT_DECK_SIZE);
        foreach (var figure in check._figures.Values)
            check.CheckFigure(figure);
        foreach (var card in state._cards)
            check.CheckCard(card);
    }

    /// <summary>
    /// Looked up anew at each use, in the order of _fighterGuids; Zip and SequenceEqual below rely
    /// on that order.
    /// </summary>
    private List<FigureRecord> Fighters => [.. _state._fighterGuids.Select(guid => _figures[guid])];

    /// <summary>
    /// The null-forgiving mark does not let null through: the dictionary throws on a null key.
    /// </summary>
    private FigureRecord Enemy => _figures[_state._enemyGuid!];

    private FigureRecord Stage => _figures[_state._stageGuid!];

    private void CheckLineup()
    {
        Require(Fighters.Count is >= 1 and <= FighterModel.MOST_FIGHTERS);
        // With two fighters, -1, 0 and 1 pass.
        Require(_state._displayedFighterIndex >= -1 && _state._displayedFighterIndex < Fighters.Count);
        Require(Fighters.Append(Enemy).All(figure => figure._maxHealth > 0 && IsGiven(figure._tokenLocationIndex)));

        // No figure may have two roles, such as fighter and hidden character, and each figure with
        // a deck must have one. Minions and other figures without a deck may go unlisted, as their
        // cards lead to them.
        List<string> listed = [.. _state._fighterGuids, .. _state._hiddenGuids, Enemy._guid, Stage._guid];
        Require(IsDistinct(listed) && _figures.Values.Where(HasDeck).All(figure => listed.Contains(figure._guid)));
        Require(_state._lootLocationIndexes.Concat(_state._blockedLocationIndexes).Concat(_state._stageLocationIndexes)
            .Concat(_state._dynamicLocationIndexes ?? []).All(IsSpace));
    }

    /// <summary>A game of another story or part would carry its part into the story in progress.</summary>
    private void CheckStory(bool isStory)
    {
        // The file asked for, the saved flag and the presence of a story card must all agree.
        Require(_state._isStory == isStory && _state._cards.Exists(card => card._isStory) == isStory);
        if (!isStory)
            return;

        var story = StoriesManager.GetInstance().GetStoryInProgress() ?? throw new InvalidDataException("No story is in progress.");
        // Single also refuses a second story card.
        Require(_state._cards.Single(card => card._isStory)._id == story.GetCurrentPartId());
        // A team story lists its heroes, and the fighters must match them in the same order. Any
        // other story yields just its own id, so the game must have exactly one fighter.
        Require(Fighters.Select(fighter => fighter._id).SequenceEqual((story as TeamStoryModel)?.GetHeroStoryIds() ?? [story.GetId()]));
    }

    /// <summary>Somebody is to play, and the card that is due is there.</summary>
    private void CheckTurn()
    {
        // Casting a number to an enum never fails, so undefined values have to be caught by the
        // rules below.
        var turn = (GameManager.Turn)_state._turn;
        var phases = Fighters.ConvertAll(fighter => (FighterModel.Phase)fighter._fighterPhase);
        Require(_state._round is >= 1 and <= LargestCount);
        Require(turn is GameManager.Turn.Fighter or GameManager.Turn.Enemy or GameManager.Turn.Stage);
        Require(phases.TrueForAll(Enum.IsDefined) && Enum.IsDefined((StageModel.Phase)Stage._stagePhase));
        // The Threat phase passes within the step that starts a turn; no button leads on from it.
        Require(!phases.Contains(FighterModel.Phase.Threat));
        // The turn leaves the fighters exactly when all are done. Complete and Complete go with
        // Enemy or Stage; Complete and NotStarted go only with Fighter.
        Require(phases.TrueForAll(phase => phase == FighterModel.Phase.Complete) == (turn != GameManager.Turn.Fighter));
        // At most one fighter is in the middle of a turn.
        Require(phases.Count(phase => phase is not (FighterModel.Phase.NotStarted or FighterModel.Phase.Complete)) <= 1);

        // While its owner activates, the position runs from 0 to the number of cards: with two
        // cards, 0, 1 and 2 pass, 2 meaning that both are done. Otherwise NONE is allowed too.
        CheckNext(Enemy._enemyNextActivation, Enemy._cardsInPlayAreaGuids, turn == GameManager.Turn.Enemy);
        CheckNext(Stage._stageNextActivation, Stage._cardsInPlayAreaGuids,
            turn == GameManager.Turn.Stage && Stage._stagePhase == (int)StageModel.Phase.Activate);
        foreach (var (fighter, phase) in Fighters.Zip(phases))
            CheckNext(fighter._fighterNextReaction, fighter._fighterCardsInThreatAreaGuids, phase == FighterModel.Phase.React);

        static void CheckNext(int next, List<string> area, bool isActivating) =>
            Require(next >= (isActivating ? 0 : ActivationOrder.NONE) && next <= area.Count);
    }

    /// <summary>No card lies in two places, or on itself.</summary>
    private void CheckPlaces()
    {
        var inAreas = _figures.Values.SelectMany(figure => figure._cardsInPlayAreaGuids.Concat(figure._fighterCardsInHandGuids)
            .Concat(figure._fighterCardsInThreatAreaGuids).Concat(figure._fighterCardsInLootAreaGuids));
        // Maps each attached card to its holder. ToDictionary throws when a card is attached
        // twice, be it to one holder or to two.
        var holders = _state._cards.SelectMany(card => card._attachedCardGuids.Select(guid => (guid, card._guid))).ToDictionary();
        // An attached card must not lie in an area as well, so both groups are compared as one
        // list.
        Require(IsDistinct([.. inAreas, .. holders.Keys]));
        // Climbs from each attached card to its holder, that one's holder and so on. A sound chain
        // has at most holders.Count steps, so a longer climb is a circle: if A holds B and B holds
        // A, the count is 2, depths 0 and 1 pass and depth 2 fails.
        foreach (var attached in holders.Keys)
            for (var (guid, depth) = (attached, 0); holders.TryGetValue(guid, out guid); depth++)
                Require(depth < holders.Count);
    }

    /// <summary>The next snapshot finds its cards by these lists: it would lack one that is in none, and could not be restored.</summary>
    private void CheckKeepers()
    {
        var owners = _figures.Values.Where(HasDeck).ToList();
        // These sources mirror the paths of GameSaveData.Collector; a new path there needs its
        // counterpart here, or sound games are refused. Null ally and rival slots do no harm in
        // the set.
        var kept = owners.Select(owner => owner._deck!).Append(_state._lootDeck)
            .SelectMany(deck => deck._cardsDrawnGuids.Concat(deck._cardsDiscardedGuids))
            .Concat(owners.Select(owner => owner._mainCardGuid))
            .Concat(_state._registeredCardGuids).Concat(_state._allyCardGuids).Concat(_state._rivalCardGuids).ToHashSet();
        // The story card is exempt because the Collector reaches it through the story itself.
        Require(_state._cards.TrueForAll(card => card._isStory || kept.Contains(card._guid)));
    }

    private void CheckFigure(FigureRecord figure)
    {
        // Steps are saved as numbers from 0 up to one less than the number of ActStep values.
        var kinds = Enum.GetValues<FighterModel.ActStep>().Length;
        Require(figure is { _defense: [_, _, _], _defenseLimits: [_, _, _], _attackDiceCount: >= 0 and <= MostDice });
        Require(AreCounts([.. figure._defense, .. figure._defenseLimits, figure._maxHealth, figure._wounds]));
        // Asked of every figure, as types that do not use these fields leave them at 0, which
        // passes.
        Require(AreCounts(figure._fighterPower, figure._handSizeLimit, figure._fighterMovesRemaining));
        Require(figure._fighterCompletedSteps.TrueForAll(step => step >= 0 && step < kinds) && IsDistinct(figure._fighterCompletedSteps));
        Require(!IsGiven(figure._tokenLocationIndex) || IsSpace(figure._tokenLocationIndex));

        // Every figure needs a main card: a null or unknown guid throws here.
        var mainCard = _cards[figure._mainCardGuid!];
        // A figure without a deck came with a card, which must name it in turn. The deck rules
        // below do not apply to it.
        if (!HasDeck(figure))
        {
            Require(GetFigureGuids(mainCard).Contains(figure._guid));
            return;
        }

        // The main card has id 0 and so stays outside the deck, whose ids start at 1.
        Require(mainCard._id == 0 && mainCard._sourceCharacterGuid == figure._guid);
        // The boss must be one that this enemy's id offers. CreateCard later picks the deck by
        // that boss.
        Require(figure._characterType != CharacterType.Enemy || EnemyModel.Bosses[figure._id].Contains(GetBoss(figure)));
        // HasDeck has let only three types through, so the last arm stands for the stage.
        CheckDeck(figure._deck!, figure, figure._characterType switch
        {
            CharacterType.Fighter => FighterModel.FULL_DECK_SIZE,
            CharacterType.Enemy => EnemyModel.FULL_DECK_SIZE,
            _ => StageModel.FULL_DECK_SIZE,
        });
    }

    /// <summary>Each card of a deck is in it, drawn or discarded. Some decks gain more cards during play.</summary>
    private void CheckDeck(GameSaveData.DeckSaveData deck, FigureRecord? owner, int size)
    {
        var taken = deck._cardsDrawnGuids.Concat(deck._cardsDiscardedGuids).Select(guid => _cards[guid]).ToList();
        // Records compare by reference, so this refuses a card that is both drawn and discarded.
        // For the loot deck the owner is null, and its cards must name no source figure.
        Require(IsDistinct(taken) && taken.TrueForAll(card => GetOwner(card) == owner));
        // Takes the deck's ids and the drawn and discarded ones away from 1 to size; nothing may
        // remain. For size 5, deck ids 1, 2 and 4 with cards 3 and 5 taken pass, but without card
        // 5 they fail.
        Require(!Enumerable.Range(1, size).Except(deck._cardsDeckIds).Except(taken.Select(card => card._id)).Any());
        // Ids above size are cards gained during play. Such a card is built to see whether the
        // deck really has it; ids within size skip that work.
        foreach (var id in deck._cardsDeckIds)
            Require(id > 0 && (id <= size || CreateCard(owner, id).GetId() == id));
    }

    private void CheckCard(CardRecord card)
    {
        Require(AreCounts(card._id, card._power, card._counter, card._multiple) && Enum.IsDefined((CardModel.CardColor)card._color));
        Require(!IsGiven(card._tokenLocationIndex) || IsSpace(card._tokenLocationIndex));
        // The link must hold both ways: a figure named by this card has it as main card. Two cards
        // therefore cannot claim one figure.
        Require(GetFigureGuids(card).All(guid => _figures[guid]._mainCardGuid == card._guid));
        Require(!card._isChallenge);

        // The order of the arms matters. Cards without an owner are tried as story, then as ally
        // or rival, whose kind is the id itself; what is left without an owner is loot, which
        // CreateCard builds for null.
        var (kind, type) = GetOwner(card) switch
        {
            null when card._isStory => (card._id, CardModel.CardType.Story),
            null when IsGiven(card._allyRivalGuid) => (card._id, CardModel.CardType.AllyRival),
            var owner => GetKind(CreateCard(owner, card._id)),
        };
        Require(card._ref == kind && card._type == (int)type);
        // An ally's or rival's kind was taken from the saved id and not from a built card, so its
        // existence is tested separately.
        Require(type != CardModel.CardType.AllyRival || Enum.IsDefined((AllyRivalCard.CardRef)kind));

        static (int, CardModel.CardType) GetKind(CardModel card) => (card.GetRef(), card.GetCardType());
    }

    /// <summary>A card as its deck makes it, only to be compared. Fails for an id that the deck does not have.</summary>
    private CardModel CreateCard(FigureRecord? owner, int id) => owner?._characterType switch
    {
        null => new LootCard(_game, id, null, true),
        CharacterType.Fighter => FighterModel.FighterCards[owner._id].Create(_game, id, null, true),
        CharacterType.Enemy => EnemyModel.BossCards[(int)GetBoss(owner)].Create(_game, id, null, true),
        CharacterType.Stage => StageModel.StageCards[owner._id].Create(_game, id, null, true),
        _ => throw new InvalidDataException("A card comes from a figure without a deck."),
    };

    /// <summary>
    /// Null only when no source is named; a named but unknown figure throws.
    /// </summary>
    private FigureRecord? GetOwner(CardRecord card) => IsGiven(card._sourceCharacterGuid) ? _figures[card._sourceCharacterGuid] : null;

    private bool IsSpace(string text) => _game.GetBoardManager().GetHex(new CubeIndex(text)) != null;

    /// <summary>
    /// DEFAULT_BOSS stands for the first boss in the list of this enemy's id.
    /// </summary>
    private static EnemyModel.BossId GetBoss(FigureRecord enemy) =>
        enemy._enemyBoss == EnemyModel.DEFAULT_BOSS ? EnemyModel.Bosses[enemy._id][0] : (EnemyModel.BossId)enemy._enemyBoss;

    /// <summary>
    /// The figures that a card brings into play, with unused links left out.
    /// </summary>
    private static IEnumerable<string> GetFigureGuids(CardRecord card) =>
        new[] { card._specialGuid, card._minionGuid, card._objectiveGuid, card._allyRivalGuid, card._storyCharacterGuid }.Where(IsGiven)!;

    private static bool HasDeck(FigureRecord figure) =>
        figure._characterType is CharacterType.Fighter or CharacterType.Enemy or CharacterType.Stage;

    private static bool IsGiven([NotNullWhen(true)] string? text) => !string.IsNullOrEmpty(text);

    private static bool IsDistinct<T>(List<T> values) => values.Distinct().Count() == values.Count;

    /// <summary>
    /// Both ends count: 0 and 9999 pass, -1 and 10000 fail.
    /// </summary>
    private static bool AreCounts(params int[] values) => values.All(value => value is >= 0 and <= LargestCount);

    /// <summary>
    /// The compiler fills in condition with the text of the argument, so callers pass only the
    /// first one. A failed Require(!card._isChallenge) reads "In every game !card._isChallenge".
    /// </summary>
    private static void Require(bool isMet, [CallerArgumentExpression(nameof(isMet))] string condition = "")
    {
        if (!isMet)
            throw new InvalidDataException($"In every game {condition}");
    }
}
