namespace Ostrovane.Board;

/// <summary>One piece on the board: what it stands for, where it is, which side it counts for.</summary>
internal sealed partial class BoardToken : Component
{
    public enum TokenType
    {
        Fighter = 0,
        Boss = 1,
        Objective = 2,
        Minion = 3,
        Loot = 4,
        Ally = 5,
        Rival = 6,
        Blocking = 7,
        SpecialToken = 8,
        Figure = 9,
    }

    public void InitFighter(GameManager gameManager, FighterModel fighter) => throw new NotImplementedException();
    public void InitBoss(GameManager gameManager, EnemyModel boss) => throw new NotImplementedException();
    public void InitMinion(GameManager gameManager, MinionModel minion) => throw new NotImplementedException();
    public void InitAllyRival(GameManager gameManager, AllyRivalModel character) => throw new NotImplementedException();
    public void InitObjective(GameManager gameManager, StageCard card) => throw new NotImplementedException();
    public void InitSpecialToken(GameManager gameManager, CardModel card) => throw new NotImplementedException();
    public void InitLoot(GameManager gameManager) => throw new NotImplementedException();

    public TokenType GetTokenType() => throw new NotImplementedException();
    public bool IsFighterToken() => throw new NotImplementedException();
    public bool IsEnemyToken() => throw new NotImplementedException();
    public bool IsFigureToken() => throw new NotImplementedException();
    public bool IsFigureTokenOnly() => throw new NotImplementedException();
    public bool IsBlockingToken() => throw new NotImplementedException();
    public string GetResourcePath() => throw new NotImplementedException();
    public Sprite? GetSprite() => throw new NotImplementedException();
    public void ResetSprite() => throw new NotImplementedException();
    public void ShowInNav() => throw new NotImplementedException();
    public CharacterModel? GetCharacter() => throw new NotImplementedException();
    public StageCard? GetObjectiveCard() => throw new NotImplementedException();
    public CardModel? GetSpecialCard() => throw new NotImplementedException();
    public Hex? GetHex() => throw new NotImplementedException();
    public Hex? GetLastHex() => throw new NotImplementedException();
    public bool IsHighlighted() => throw new NotImplementedException();
    public bool IsTargeted() => throw new NotImplementedException();
    public SceneObject GetTokenImage() => throw new NotImplementedException();
}
