namespace Ostrovane.Decks;

/// <summary>
/// Base of every fighter's deck: whose card it is and how it looks. A deck adds its table, its texts and its effects.
/// </summary>
internal abstract partial class FighterCard : CardModel
{
    /// <summary>The cards that a hero story puts into play. They are not part of the draw deck.</summary>
    public const int PERK_ID = 25;
    public const int PENALTY_ID = 26;

    protected FighterCard(GameManager gameManager, int id, CardDeckModel? deck, int[] countsByRef, CardType[] typesByRef, bool revealed)
        : base(gameManager, id, deck, countsByRef, typesByRef, revealed)
    {
    }

    protected FighterCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>The card's line in its deck's table.</summary>
    protected abstract CardRow? Row { get; }

    /// <summary>The fighter from whose deck the card comes, wherever it lies now.</summary>
    public FighterModel GetFighter() => (FighterModel)GetSourceCharacter()!;

    /// <summary>Only one copy of a unique tactic may lie in play.</summary>
    public virtual bool IsUniqueTactic() => Row?.Unique == true;

    /// <summary>Chooses the header of an attack card.</summary>
    public virtual Attack.Type GetAttackType() => Row?.AttackType ?? Attack.Type.General;

    /// <summary>Whether the face needs the mark of the fighter's kind of attack, which the rule icons may not tell.</summary>
    public virtual bool HasAttackMark() => GetAttackType() != Attack.Type.General;

    /// <summary>How the deck's attacks sound and look: an attack without damage.</summary>
    public virtual Attack GetDefaultAttackEffects() => new(SoundManager.Effect.Hit, VFXManager.Effect.HitSmall);

    public override CharacterModel? GetCharacter() => _type == CardType.Fighter ? GetFighter() : null;

    public override string GetRefName() => Row?.Ref.ToString() ?? "";

    /// <summary>The character card is named after the side that its fighter plays.</summary>
    public override string GetDisplayName() => Row switch
    {
        null => "UNKNOWN",
        { ChargedName: { } charged } when GetFighter().IsCharged() => charged,
        var row => row.Name,
    };

    public override string GetTitle(bool front) =>
        _type == CardType.Fighter ? GetFighter().GetDisplayName().ToUpperInvariant() : base.GetTitle(front);

    public override string GetSubtitle(bool front) => _type switch
    {
        CardType.Fighter when Row?.ChargedName is { } charged => front ? Row.Name : charged,
        CardType.Perk => "HERO STORY - PERK",
        CardType.Penalty => "HERO STORY - PENALTY",
        _ => base.GetSubtitle(front),
    };

    public override string GetPrefabResourcePath() => _type switch
    {
        CardType.Fighter => "Prefabs/Cards/FighterCharacterCard",
        CardType.Attack => "Prefabs/Cards/FighterAttackCard",
        _ => "Prefabs/Cards/FighterGeneralCard",
    };

    public override string? GetAttachedResourcePath() => $"Sprites/Tokens/Attachments/{GetFighter().GetResourceName()}{_ref}";

    public override Sprite? GetComponentSprite(CardComponent component)
    {
        var folder = $"Sprites/Cards/Fighters/{GetFighter().GetResourceName()}";
        var isCharacter = _type == CardType.Fighter;
        var path = component switch
        {
            CardComponent.Art => $"{folder}/Art{_ref}",
            CardComponent.ArtBackground when isCharacter => $"{folder}/ArtBackgroundFront",
            CardComponent.ArtBackgroundReverse when isCharacter => "Sprites/Cards/Fighters/Common/ArtBackgroundReverse",
            CardComponent.HeaderBackground when _type == CardType.Attack => $"{folder}/HeaderAttack{GetAttackType()}",
            CardComponent.HeaderBackground => $"{folder}/Header{(isCharacter ? "Character" : "General")}",
            CardComponent.HeaderCardType when _type is CardType.Perk or CardType.Penalty => $"{folder}/HeaderCardType{_type}",
            CardComponent.HeaderCardType => $"{folder}/HeaderCardType",
            CardComponent.DividerBackground => $"{folder}/Divider{(isCharacter ? "Character" : "General")}",
            CardComponent.FooterBackground => $"{folder}/Footer",
            CardComponent.Reverse => $"{folder}/Reverse",
            CardComponent.AttackType or CardComponent.AttackTypeReverse => $"{folder}/AttackType",
            _ => null,
        };
        return path == null ? null : Resources.Load<Sprite>(path);
    }
}
