/*
 * Gives each recruitable character a card that can serve as ally or rival, with health and attack
 * dice that differ by side. The number _ref picks a row in one static table, and name, art, death
 * cry and starting figures are read from that row. A new card builds its AllyRivalModel at once,
 * while a restored card has none until CompleteRestore finds it by the saved guid. From then on
 * the model holds the changing state, and the card passes on its token and dice count.
 */
namespace Ostrovane.Decks;

/// <summary>A character who joins a fighter as an ally or threatens one as a rival, with a figure of its own.</summary>
internal partial class AllyRivalCard : CardModel
{
    /// <summary>
    /// The numeric values are used as indexes into Characters, so a new member must be inserted at
    /// the same place in both. The number also ends up in art paths such as Art0 for Hanzo.
    /// </summary>
    public enum CardRef
    {
        Hanzo,
        Isabella,
        Zane,
        SeraOQuinn,
        Drago,
        Jin,
        Dmitri,
        AhLong,
        Juan,
        Jackal,
        Kemono,
        Shadow,
        Anastasia,
        Darius,
        ProjectX,
        ShinYokai,
        TigerAzules,
        WanBo,
        MaryAnn,
        Leeta,
    }

    /// <param name="Art">For those who have their picture from another deck.</param>
    private sealed record Row(
        CardRef Ref, string Name, SoundManager.DeathOnly DeathCry, Side Ally, Side Rival,
        int Punch = 0, int Kick = 0, int Grapple = 0, string? Art = null);

    /// <summary>
    /// Holds only what differs between ally and rival. The punch, kick and grapple figures stand in
    /// Row because both sides share them.
    /// </summary>
    private sealed record Side(int Health, int AttackDice);

    /// <summary>
    /// Rows must stand in the order of CardRef, since Character looks them up by position and not
    /// by their Ref. Where a row has two Side values, the ally comes first: Hanzo has 7 health as
    /// an ally and 9 as a rival, with 3 dice either way.
    /// </summary>
    private static readonly Row[] Characters =
    [
        new(CardRef.Hanzo, "HANZO", SoundManager.DeathOnly.Male4, new(7, 3), new(9, 3), Punch: 2),
        new(CardRef.Isabella, "ISABELLA", SoundManager.DeathOnly.Female1, new(6, 1), new(8, 2), Kick: 3),
        new(CardRef.Zane, "ZANE", SoundManager.DeathOnly.Male1, new(5, 0), new(9, 0), Grapple: 2),
        new(CardRef.SeraOQuinn, "SERA O'QUINN", SoundManager.DeathOnly.Female5, new(6, 3), new(8, 4), Punch: 1, Kick: 1),
        new(CardRef.Drago, "DRAGO", SoundManager.DeathOnly.Male5, new(10, 2), new(10, 4), Punch: 1, Grapple: 2,
            Art: "Enemies/TheBrotherhood/Art3"),
        new(CardRef.Jin, "JIN", SoundManager.DeathOnly.Male3, new(7, 0), new(9, 4), Punch: 2, Grapple: 1,
            Art: "Enemies/TheGoldenDragons/Art1"),
        new(CardRef.Dmitri, "DMITRI", SoundManager.DeathOnly.Male4, new(12, 3), new(14, 3), Punch: 2, Grapple: 1,
            Art: "Fighters/Dmitri/Art0"),
        new(CardRef.AhLong, "AH LONG", SoundManager.DeathOnly.Male6, new(8, 3), new(10, 4), Kick: 1, Grapple: 2,
            Art: "Fighters/AhLong/Art0"),
        new(CardRef.Juan, "JUAN", SoundManager.DeathOnly.Male7, new(6, 2), new(6, 3), Punch: 1, Kick: 1,
            Art: "Fighters/Juan/Art0"),
        new(CardRef.Jackal, "JACKAL", SoundManager.DeathOnly.Female6, new(7, 0), new(9, 3), Kick: 2, Grapple: 1,
            Art: "Fighters/Jackal/Art0"),
        new(CardRef.Kemono, "KEMONO", SoundManager.DeathOnly.Male9, new(8, 3), new(10, 4), Grapple: 3,
            Art: "Fighters/Kemono/Art0"),
        new(CardRef.Shadow, "SHADOW", SoundManager.DeathOnly.Male8, new(6, 2), new(8, 3), Punch: 2, Kick: 2,
            Art: "Fighters/Shadow/Art0"),
        new(CardRef.Anastasia, "ANASTASIA", SoundManager.DeathOnly.Female2, new(4, 2), new(6, 2), Kick: 2, Grapple: 1,
            Art: "Enemies/TheBrotherhood/Art2"),
        new(CardRef.Darius, "DARIUS", SoundManager.DeathOnly.Male3, new(7, 3), new(7, 3), Punch: 2, Kick: 1),
        new(CardRef.ProjectX, "PROJECT X", SoundManager.DeathOnly.Female6, new(5, 0), new(6, 0), Punch: 1, Kick: 2),
        new(CardRef.ShinYokai, "SHIN YOKAI", SoundManager.DeathOnly.Male5, new(6, 4), new(8, 5), Punch: 1, Grapple: 1),
        new(CardRef.TigerAzules, "TIGER AZULES", SoundManager.DeathOnly.Male7, new(6, 2), new(8, 3), Punch: 1, Grapple: 2),
        new(CardRef.WanBo, "WAN BO", SoundManager.DeathOnly.Male4, new(8, 4), new(10, 5),
            Art: "Enemies/TheGoldenDragons/Art3"),
        new(CardRef.MaryAnn, "MARY ANN", SoundManager.DeathOnly.Female1, new(6, 3), new(8, 3), Kick: 1, Grapple: 1),
        new(CardRef.Leeta, "LEETA", SoundManager.DeathOnly.Female5, new(4, 1), new(5, 1), Grapple: 2),
    ];

    /// <summary>
    /// Must stay below Characters, because static initializers run in the order of the text and
    /// this one reads the table.
    /// </summary>
    public static readonly string[] DisplayNames = [.. Characters.Select(row => row.Name)];

    internal readonly bool _isAlly;

    /// <summary>Made with a new card, linked to a restored one; it outlives the card's discard.</summary>
    protected AllyRivalModel _allyRivalCharacter = null!;

    public AllyRivalCard(GameManager gameManager, int id, bool isAlly)
        : base(gameManager, id, CardType.AllyRival, revealed: false)
    {
        // Must be set before Init, which reads Stats and would otherwise give an ally the health
        // and dice of a rival.
        _isAlly = isAlly;
        Init();
    }

    /// <summary>
    /// Does not call Init: a fresh model would have full health and be a different object from the
    /// one restored with the saved characters. CompleteRestore must run before anything uses the
    /// character.
    /// </summary>
    public AllyRivalCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
        _isAlly = saveData._isAlly;
    }

    public CardRef Kind => (CardRef)_ref;

    /// <summary>
    /// The null check covers the time before the character is made or linked, when the card has no
    /// token to show.
    /// </summary>
    protected override BoardToken? OwnToken => _allyRivalCharacter?.GetToken();

    private Row Character => Characters[_ref];

    /// <summary>
    /// Jin, for example, has 7 health and 0 attack dice as an ally, but 9 health and 4 dice as a
    /// rival.
    /// </summary>
    private Side Stats => _isAlly ? Character.Ally : Character.Rival;

    /// <summary>
    /// Read from the character and not from the table, so a change made to the model's dice count
    /// during play is seen here.
    /// </summary>
    private int AttackDice => _allyRivalCharacter.GetAttackDiceCount();

    public bool IsAlly() => _isAlly;

    /// <summary>The fighter in whose play area or threat area the card lies.</summary>
    public FighterModel? GetFighter() => _assignedCharacter as FighterModel;

    public override CharacterModel? GetCharacter() => _allyRivalCharacter;

    public override string GetRefName() => Kind.ToString();

    public override string GetDisplayName() => Character.Name;

    public override string GetSubtitle(bool front) => _isAlly ? "ALLY" : "RIVAL";

    public override SoundManager.DeathOnly GetDeathSound() => Character.DeathCry;

    public override string GetPrefabResourcePath() => "Prefabs/Cards/AllyRivalCard";

    public override string? GetTokenSupplementPrefab() =>
        Kind == CardRef.Juan ? "Prefabs/Misc/JuanCigaretteSmoke" : base.GetTokenSupplementPrefab();

    public override Sprite? GetComponentSprite(CardComponent component)
    {
        var side = _isAlly ? "AlliesRivals/Ally" : "AlliesRivals/Rival";
        // A row's own Art wins over the numbered default. The background arm matches only
        // three-part paths that begin with Fighters: Fighters/Juan/Art0 gives
        // Fighters/Juan/ArtBackgroundFront, while Enemies/TheBrotherhood/Art3 or a missing Art
        // falls through to the background of the card's side.
        var path = component switch
        {
            CardComponent.Art => Character.Art ?? $"AlliesRivals/Art{_ref}",
            CardComponent.ArtBackground when Character.Art?.Split('/') is ["Fighters", var name, _] => $"Fighters/{name}/ArtBackgroundFront",
            CardComponent.ArtBackground => $"{side}ArtBackground",
            CardComponent.HeaderBackground => $"{side}Header",
            CardComponent.DividerBackground => $"{side}Divider",
            CardComponent.FooterBackground => $"{side}Footer",
            CardComponent.Reverse => $"{side}Reverse",
            _ => null,
        };
        return path == null ? null : Resources.Load<Sprite>($"Sprites/Cards/{path}");
    }

    public override GameSaveData.CardSaveData GetSaveData()
    {
        // Only the guid of the character goes into the card's data, so the character itself has to
        // be saved elsewhere for CompleteRestore to find it.
        var saveData = base.GetSaveData();
        saveData._allyRivalGuid = _allyRivalCharacter.GetGuid();
        saveData._isAlly = _isAlly;
        return saveData;
    }

    public override void CompleteRestore(
        GameSaveData.CardSaveData saveData, Dictionary<string, CharacterModel> characters, Dictionary<string, CardModel> cards)
    {
        // The characters must be restored before this runs, as an unknown guid throws. An empty
        // guid leaves the character null.
        if (!string.IsNullOrEmpty(saveData._allyRivalGuid))
            _allyRivalCharacter = (AllyRivalModel)characters[saveData._allyRivalGuid];
        base.CompleteRestore(saveData, characters, cards);
    }

    /// <summary>
    /// Copies the table's figures into a new model. Needs _isAlly and _ref to be set, and serves
    /// only cards that are not restored.
    /// </summary>
    private void Init()
    {
        _allyRivalCharacter = new AllyRivalModel(_gameManager, this);
        _allyRivalCharacter.SetMaxHealth(Stats.Health);
        _allyRivalCharacter.SetAttackDiceCount(Stats.AttackDice);
        _allyRivalCharacter.InitDefense(Character.Punch, Character.Kick, Character.Grapple);
    }
}
