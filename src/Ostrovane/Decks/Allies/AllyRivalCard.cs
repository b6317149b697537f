namespace Ostrovane.Decks;

/// <summary>A character who joins a fighter as an ally or threatens one as a rival, with a figure of its own.</summary>
internal sealed class AllyRivalCard : CardModel
{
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

    private sealed record Row(CardRef Ref, string Name, Side Ally, Side Rival, int Punch = 0, int Kick = 0, int Grapple = 0);

    private sealed record Side(int Health, int AttackDice);

    private static readonly Row[] Characters =
    [
        new(CardRef.Hanzo, "HANZO", new(7, 3), new(9, 3), Punch: 2),
        new(CardRef.Isabella, "ISABELLA", new(6, 1), new(8, 2), Kick: 3),
        new(CardRef.Zane, "ZANE", new(5, 0), new(9, 0), Grapple: 2),
        new(CardRef.SeraOQuinn, "SERA O'QUINN", new(6, 3), new(8, 4), Punch: 1, Kick: 1),
        new(CardRef.Drago, "DRAGO", new(10, 2), new(10, 4), Punch: 1, Grapple: 2),
        new(CardRef.Jin, "JIN", new(7, 0), new(9, 4), Punch: 2, Grapple: 1),
        new(CardRef.Dmitri, "DMITRI", new(12, 3), new(14, 3), Punch: 2, Grapple: 1),
        new(CardRef.AhLong, "AH LONG", new(8, 3), new(10, 4), Kick: 1, Grapple: 2),
        new(CardRef.Juan, "JUAN", new(6, 2), new(6, 3), Punch: 1, Kick: 1),
        new(CardRef.Jackal, "JACKAL", new(7, 0), new(9, 3), Kick: 2, Grapple: 1),
        new(CardRef.Kemono, "KEMONO", new(8, 3), new(10, 4), Grapple: 3),
        new(CardRef.Shadow, "SHADOW", new(6, 2), new(8, 3), Punch: 2, Kick: 2),
        new(CardRef.Anastasia, "ANASTASIA", new(4, 2), new(6, 2), Kick: 2, Grapple: 1),
        new(CardRef.Darius, "DARIUS", new(7, 3), new(7, 3), Punch: 2, Kick: 1),
        new(CardRef.ProjectX, "PROJECT X", new(5, 0), new(6, 0), Punch: 1, Kick: 2),
        new(CardRef.ShinYokai, "SHIN YOKAI", new(6, 4), new(8, 5), Punch: 1, Grapple: 1),
        new(CardRef.TigerAzules, "TIGER AZULES", new(6, 2), new(8, 3), Punch: 1, Grapple: 2),
        new(CardRef.WanBo, "WAN BO", new(8, 4), new(10, 5)),
        new(CardRef.MaryAnn, "MARY ANN", new(6, 3), new(8, 3), Kick: 1, Grapple: 1),
        new(CardRef.Leeta, "LEETA", new(4, 1), new(5, 1), Grapple: 2),
    ];

    public static readonly string[] DisplayNames = [.. Characters.Select(row => row.Name)];

    /// <summary>No character's abilities are built yet, so none joins a game.</summary>
    public static bool IsBuilt(CardRef id) => false;

    internal readonly bool _isAlly;
    private AllyRivalModel? _allyRivalCharacter;

    public AllyRivalCard(GameManager gameManager, int id, bool isAlly)
        : base(gameManager, id, CardType.AllyRival, revealed: false)
    {
        _isAlly = isAlly;
        _allyRivalCharacter = new AllyRivalModel(gameManager, this);

        var row = Characters[id];
        var side = isAlly ? row.Ally : row.Rival;
        _allyRivalCharacter.SetMaxHealth(side.Health);
        _allyRivalCharacter.SetAttackDiceCount(side.AttackDice);
        _allyRivalCharacter.InitDefense(row.Punch, row.Kick, row.Grapple);
    }

    public AllyRivalCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
        _isAlly = saveData._isAlly;
    }

    public override string GetRefName() => ((CardRef)_ref).ToString();

    public override string GetDisplayName() => DisplayNames[_ref];

    public override CharacterModel? GetCharacter() => _allyRivalCharacter;

    protected override BoardToken? OwnToken => _allyRivalCharacter?.GetToken();

    /// <summary>An ally stands by the fighter on display; a rival threatens that fighter.</summary>
    public override void CardDrawn()
    {
        _allyRivalCharacter?.LogStartingDefense();
        if (_isAlly)
            _gameManager.GetDisplayedFighter()?.AddCardToPlayArea(this);
        else
            _gameManager.GetDisplayedFighter()?.AddCardToThreatArea(this);
        base.CardDrawn();
    }

    public Task ModifyAttackAsDefender(Attack attack) => Task.CompletedTask;

    public Task ModifyAttackAsAttacker(List<BoardToken> targets, Attack attack) => Task.CompletedTask;

    public override GameSaveData.CardSaveData GetSaveData()
    {
        var saveData = base.GetSaveData();
        saveData._allyRivalGuid = _allyRivalCharacter?.GetGuid();
        saveData._isAlly = _isAlly;
        return saveData;
    }

    public override void CompleteRestore(GameSaveData.CardSaveData saveData, Dictionary<string, CharacterModel> characters, Dictionary<string, CardModel> cards)
    {
        if (!string.IsNullOrEmpty(saveData._allyRivalGuid))
            _allyRivalCharacter = (AllyRivalModel)characters[saveData._allyRivalGuid];
        base.CompleteRestore(saveData, characters, cards);
    }
}
