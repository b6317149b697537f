namespace Ostrovane.Decks;

/// <summary>
/// Base of every enemy faction's deck: the figure that a card stands for and how the card looks. The boss card is the
/// enemy's main card; a minion card brings its own figure.
/// </summary>
internal abstract partial class EnemyCard : CardModel
{
    /// <summary>Outlives the card's discard: running effects still ask for it.</summary>
    protected MinionModel? _minion;

    protected EnemyCard(
        GameManager gameManager, int id, CardDeckModel? deck, int[] countsByRef, CardType[] typesByRef, bool[] colorsByRef, bool revealed)
        : base(gameManager, id, deck, countsByRef, typesByRef, colorsByRef, revealed)
    {
    }

    protected EnemyCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>The card's line in its deck's table.</summary>
    protected abstract CardRow? Row { get; }

    public EnemyModel GetEnemy() => (EnemyModel)GetSourceCharacter()!;

    /// <summary>The fighter in whose threat area the card lies.</summary>
    public FighterModel? GetFighter() => _assignedCharacter as FighterModel;

    /// <summary>Whether this is a copy of one member of its deck's CardRef.</summary>
    public bool IsKind(Enum kind) => kind.Equals(Row?.Ref);

    /// <summary>The cards of one kind in the enemy's play area.</summary>
    protected List<EnemyCard> GetCardsInPlay(Enum kind) =>
        [.. GetEnemy().GetCardsInPlayArea().OfType<EnemyCard>().Where(card => card.IsKind(kind))];

    public MinionModel? GetMinion() => _minion;

    public void SetMinion(MinionModel? minion) => _minion = minion;

    public override CharacterModel? GetCharacter() => _type == CardType.Boss ? GetEnemy() : _minion;

    /// <summary>Everything but a minion card acts from the boss's space.</summary>
    protected override BoardToken? OwnToken => _type == CardType.Minion ? _minion?.GetToken() : GetEnemy().GetToken();

    public override string GetRefName() => Row?.Ref.ToString() ?? "";

    public override string GetDisplayName() => Row?.Name ?? "UNKNOWN";

    public override string GetPrefabResourcePath() =>
        _type is CardType.Boss or CardType.Minion ? "Prefabs/Cards/EnemyCharacterCard" : "Prefabs/Cards/EnemyGeneralCard";

    public override string? GetAttachedResourcePath() => $"Sprites/Tokens/Attachments/{GetEnemy().GetResourceName()}{_ref}";

    public override Sprite? GetComponentSprite(CardComponent component)
    {
        var folder = $"Sprites/Cards/Enemies/{GetEnemy().GetResourceName()}";
        var color = _type switch
        {
            CardType.Boss => "Gray",
            CardType.Minion => GetColor().ToString(),
            _ => null,
        };
        var path = component switch
        {
            CardComponent.Art => $"{folder}/Art{_ref}",
            CardComponent.ArtBackground when color != null => $"Sprites/Cards/Enemies/Common/Background{color}",
            CardComponent.HeaderBackground => $"Sprites/Cards/Enemies/Common/Header{color ?? "General"}",
            CardComponent.DividerBackground => $"Sprites/Cards/Enemies/Common/Divider{color ?? "Gray"}",
            CardComponent.FooterBackground => $"Sprites/Cards/Common/Footer{color ?? "Gray"}",
            CardComponent.Reverse => $"{folder}/Reverse",
            _ => null,
        };
        return path == null ? null : Resources.Load<Sprite>(path);
    }

    public override GameSaveData.CardSaveData GetSaveData()
    {
        var saveData = base.GetSaveData();
        saveData._minionGuid = _minion?.GetGuid();
        return saveData;
    }

    public override void CompleteRestore(
        GameSaveData.CardSaveData saveData, Dictionary<string, CharacterModel> characters, Dictionary<string, CardModel> cards)
    {
        if (!string.IsNullOrEmpty(saveData._minionGuid))
            _minion = (MinionModel)characters[saveData._minionGuid];
        base.CompleteRestore(saveData, characters, cards);
    }
}
