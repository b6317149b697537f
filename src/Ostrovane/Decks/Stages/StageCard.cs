/*
 * Maps a stage card's type, colour, side and table row to its titles, prefab and sprite paths, and
 * saves and restores what an objective adds to a plain card. Each deck supplies Row, from which
 * the names come, and may override the virtual members, whose versions here answer neutrally.
 * Restoring takes two steps: the constructor reads the active flag, then CompleteRestore links the
 * objective's figure through its guid and puts the token back.
 */
namespace Ostrovane.Decks;

/// <summary>
/// Base of every stage's deck: how a card looks and what the rest of the game asks the stage. The rules card is the
/// stage's main card.
/// </summary>
internal abstract partial class StageCard : CardModel
{
    protected StageCard(
        GameManager gameManager, int id, CardDeckModel? deck, int[] countsByRef, CardType[] typesByRef, bool[] colorsByRef, bool revealed)
        : base(gameManager, id, deck, countsByRef, typesByRef, colorsByRef, revealed)
    {
    }

    protected StageCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
        // Set directly, since SetActive would also log a flip and refresh a token.
        _isActive = saveData._isObjectiveActive;
    }

    /// <summary>The card's line in its deck's table.</summary>
    protected abstract CardRow? Row { get; }

    public StageModel GetStage() => (StageModel)GetSourceCharacter()!;

    public override CharacterModel? GetCharacter() => _objectiveCharacter ?? _specialCharacter;

    public override string GetRefName() => Row?.Ref.ToString() ?? "";

    public override string GetDisplayName() => Row?.Name ?? "UNKNOWN";

    public override string GetTitle(bool front) => _type == CardType.StageRules && front ? "" : base.GetTitle(front);

    /// <summary>
    /// The order of the arms matters: an item is also not Blocking, so tested second it would read
    /// CHARACTER. A Blocking objective fits neither arm and gets the base subtitle.
    /// </summary>
    public override string GetSubtitle(bool front) => _type switch
    {
        CardType.Objective when GetSpecialType() == SpecialType.Item => "OBJECTIVE - ITEM",
        CardType.Objective when GetSpecialType() != SpecialType.Blocking => "OBJECTIVE - CHARACTER",
        CardType.StageCondition => "STAGE CONDITION",
        CardType.StageRules => front ? "STAGE RULES" : "STAGE SETUP",
        _ => base.GetSubtitle(front),
    };

    public override string GetPrefabResourcePath() => _type switch
    {
        CardType.StageRules => "Prefabs/Cards/StageRulesCard",
        CardType.Objective when GetColor() != CardColor.None => "Prefabs/Cards/StageObjectiveCard",
        _ => "Prefabs/Cards/StageGeneralCard",
    };

    /// <summary>
    /// The side is part of an objective's path, as in ObjectiveBlueActive, so SetActive has to
    /// reset the token's sprite when the side turns.
    /// </summary>
    public override string? GetAttachedResourcePath() => _type == CardType.Objective
        ? $"Sprites/Tokens/Objectives/{GetStage().GetResourceName()}/Objective{GetColor()}{(_isActive ? "Active" : "Inactive")}"
        : $"Sprites/Tokens/Attachments/{GetStage().GetResourceName()}{_ref}";

    public override Sprite? GetComponentSprite(CardComponent component)
    {
        var folder = $"Sprites/Cards/Stages/{GetStage().GetResourceName()}";
        // Other cards, and an objective without a colour, share the Gray set.
        var color = _type == CardType.Objective && GetColor() != CardColor.None ? GetColor().ToString() : "Gray";
        var path = component switch
        {
            CardComponent.ArtBackground => $"{folder}/Art{_ref}",
            CardComponent.HeaderBackground => $"Sprites/Cards/Stages/Common/Header{(_type == CardType.StageRules ? "Setup" : color)}",
            CardComponent.DividerBackground => $"Sprites/Cards/Stages/Common/Divider{color}",
            CardComponent.FooterBackground => $"Sprites/Cards/Common/Footer{color}",
            CardComponent.Reverse => $"{folder}/Reverse",
            CardComponent.Terrain => $"{folder}/Terrain",
            _ => null,
        };
        return path == null ? null : Resources.Load<Sprite>(path);
    }

    /// <summary>What the stage calls its special spaces.</summary>
    public virtual string? GetTerrainName() => null;

    /// <summary>What a dynamic space counts as now. Every look at such a space asks, so an answer must be cheap.</summary>
    public virtual Hex.SpecialType GetDynamicHexSpecialType(Hex hex) => Hex.SpecialType.Not;

    /// <summary>A loot crate has left the board.</summary>
    public virtual void AddLootCrateToSupply()
    {
    }

    public override GameSaveData.CardSaveData GetSaveData()
    {
        var saveData = base.GetSaveData();
        // Stays null for a card without a figure, and CompleteRestore then skips the link.
        saveData._objectiveGuid = _objectiveCharacter?.GetGuid();
        saveData._isObjectiveActive = _isActive;
        return saveData;
    }

    public override void CompleteRestore(
        GameSaveData.CardSaveData saveData, Dictionary<string, CharacterModel> characters, Dictionary<string, CardModel> cards)
    {
        // A guid missing from the table throws here, so the characters must be listed before a
        // card is completed.
        if (!string.IsNullOrEmpty(saveData._objectiveGuid))
            _objectiveCharacter = (SpecialModel)characters[saveData._objectiveGuid];
        base.CompleteRestore(saveData, characters, cards);
        // A saved location without a special guid is taken for an objective's token. It returns
        // without effects, and the spawn is not awaited, so this method can end before the token
        // stands.
        if (!string.IsNullOrEmpty(saveData._tokenLocationIndex) && string.IsNullOrEmpty(saveData._specialGuid))
            _board.SpawnObjective(this, new CubeIndex(saveData._tokenLocationIndex), effects: false).Forget();
    }
}
