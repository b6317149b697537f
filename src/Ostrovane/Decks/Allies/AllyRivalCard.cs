namespace Ostrovane.Decks;

/// <summary>A character who joins a fighter as an ally or threatens one as a rival.</summary>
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

    public static readonly string[] DisplayNames = new string[20];

    /// <summary>No character's effects are built yet, so none joins a game.</summary>
    public static bool IsBuilt(CardRef id) => false;

    internal AllyRivalModel? _allyRival;
    internal bool _isAlly;

    public AllyRivalCard(GameManager gameManager, int id, bool isAlly)
        : base(gameManager, id, CardType.AllyRival, true)
    {
        _isAlly = isAlly;
    }

    public AllyRivalCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
        _isAlly = saveData._isAlly;
    }

    public override string GetRefName() => ((CardRef)_ref).ToString();

    public override string GetDisplayName() => throw new NotImplementedException();

    public override CharacterModel? GetCharacter() => _allyRival;

    public override void CardDrawn() => throw new NotImplementedException();

    public override GameSaveData.CardSaveData GetSaveData() => throw new NotImplementedException();

    public Task ModifyAttackAsDefender(Attack attack) => Task.CompletedTask;

    public Task ModifyAttackAsAttacker(List<BoardToken> targets, Attack attack) => Task.CompletedTask;
}
