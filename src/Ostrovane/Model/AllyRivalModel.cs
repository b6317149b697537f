namespace Ostrovane.Model;

/// <summary>The figure of an ally or rival card.</summary>
internal sealed class AllyRivalModel : CharacterModel
{
    /// <summary>Set-up code: no ally or rival.</summary>
    public const int NONE = -2;

    /// <summary>Set-up code: any unlocked character.</summary>
    public const int RANDOM = -1;

    public AllyRivalModel(GameManager gameManager, CardModel card)
        : base(gameManager, card)
    {
    }

    public AllyRivalModel(GameManager gameManager, GameSaveData.CharacterSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    public override CardClass GetCardClass() => throw new NotImplementedException();

    public override string GetResourceName() => GetMainCard().GetRefName();

    public override string GetDisplayName() => GetMainCard().GetDisplayName();

    public bool IsAlly() => throw new NotImplementedException();

    public List<CardModel> GetAttachments() => throw new NotImplementedException();
}
