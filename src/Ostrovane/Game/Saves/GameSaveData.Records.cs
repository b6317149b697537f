/*
 * Holds the plain data that a snapshot turns into JSON: figures, their decks and cards. Records
 * refer to each other by guid instead of nesting, except that a figure contains its deck. Field
 * names are the JSON keys, and SaveFile refuses a key it does not know, so renaming or removing a
 * field makes files that contain it unreadable. SavedGameCheck states which values are allowed.
 */
namespace Ostrovane.Game;

partial class GameSaveData
{
    /// <summary>
    /// Saved as a number, Fighter as 0 up to StoryCharacter as 6. A new member belongs at the end,
    /// or the figures in existing files change their type.
    /// </summary>
    public enum CharacterType
    {
        Fighter,
        Enemy,
        Stage,
        AllyRival,
        Minion,
        ObjectiveCharacter,
        StoryCharacter,
    }

    /// <summary>One figure. Each class writes its own fields; the others keep their defaults.</summary>
    public sealed class CharacterSaveData
    {
        public CharacterType _characterType;
        public string _guid = "";
        public int _id;
        /// <summary>
        /// Text of a board index; null or empty means the figure has no space. Fighters and the
        /// enemy must have one.
        /// </summary>
        public string? _tokenLocationIndex;
        public bool _isImmuneDirectDamage;
        public int _maxHealth;
        public int _wounds;
        /// <summary>
        /// SavedGameCheck demands exactly three entries here and in _defenseLimits.
        /// </summary>
        public List<int> _defense = [];
        public List<int> _defenseLimits = [];
        public int _attackDiceCount;
        /// <summary>
        /// Fighters, enemies and stages have one; for the other types it is not read.
        /// </summary>
        public DeckSaveData? _deck;
        public string? _mainCardGuid;
        public List<string> _cardsInPlayAreaGuids = [];

        public int _fighterPower;
        public bool _isFighterCharged;
        public int _handSizeLimit;
        public List<string> _fighterCardsInHandGuids = [];
        public List<string> _fighterCardsInThreatAreaGuids = [];
        public List<string> _fighterCardsInLootAreaGuids = [];
        public List<int>? _fighterUpgrades;
        public int _fighterPhase;
        public List<int> _fighterCompletedSteps = [];
        public List<string> _fighterInteractionGuids = [];
        public bool _fighterMovesSpent;
        public int _fighterMovesRemaining;
        /// <summary>
        /// Position in _fighterCardsInThreatAreaGuids. It may equal the number of cards there,
        /// which is one past the last.
        /// </summary>
        public int _fighterNextReaction;
        public bool _isFighterBonusAction;
        public List<string> _fighterAttackTargetGuids = [];

        public int _enemyNextActivation;
        public int _enemyBoss;

        public int _stagePhase;
        public int _stageNextActivation;

        public bool _isDefenseAllowed;
        public bool _isWoundsAllowed;
        public bool _isHealthShown;
    }

    public sealed class DeckSaveData
    {
        /// <summary>
        /// Ids, not guids, because these cards have no record yet. With ids 1 and 3 here, card 2
        /// must be among the drawn or discarded ones.
        /// </summary>
        public List<int> _cardsDeckIds = [];
        public List<string> _cardsDrawnGuids = [];
        public List<string> _cardsDiscardedGuids = [];
    }

    /// <summary>One card. Each card family writes its own fields; the others keep their defaults.</summary>
    public sealed class CardSaveData
    {
        public string _guid = "";
        public int _id;
        public int _ref;
        public int _power;
        public int _counter;
        public int _multiple;
        public int _type;
        public int _color;
        public string? _tokenLocationIndex;
        /// <summary>
        /// Guid of the figure whose deck the card comes from. Loot, story, ally and rival cards
        /// leave it empty.
        /// </summary>
        public string? _sourceCharacterGuid;
        public List<string> _attachedCardGuids = [];
        public string? _specialGuid;
        public bool _isDrawn;
        public bool _isRevealed;
        public bool _isExhausted;
        public bool _isDiscarded;
        public bool _isReturnedToDeck;
        public bool _isRedraw;
        public bool _isExhaustedGreen;
        public bool _isUpgraded;
        public bool _isTagged;
        public string? _genericValue;
        public string? _minionGuid;
        public string? _objectiveGuid;
        public bool _isObjectiveActive;
        public string? _allyRivalGuid;
        public bool _isAlly;
        public bool _isStory;
        public string? _storyCharacterGuid;
        public bool _isChallenge;
    }
}
