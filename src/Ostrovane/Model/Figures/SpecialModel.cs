/*
 * Models a token figure whose owning card decides its health and whether it takes defense or
 * wounds. Wounds that are allowed go through AddWounds, which updates the figure first and then
 * tells the main card, so the card can react. The three flags make a round trip through
 * GetSaveData and the restoring constructor, so a new flag has to be added to both.
 */
namespace Ostrovane.Model;

/// <summary>The figure of an objective, an item or another special token. Its card decides what damage does to it.</summary>
internal sealed class SpecialModel : CharacterModel
{
    private readonly bool _isDefenseAllowed;
    private readonly bool _isWoundsAllowed;
    private bool _isHealthShown;

    /// <summary>
    /// Without further arguments the figure has zero health, allows defense and takes no wounds.
    /// </summary>
    public SpecialModel(GameManager gameManager, CardModel card)
        : this(gameManager, card, 0, true, false)
    {
    }

    public SpecialModel(GameManager gameManager, CardModel card, int maxHealth, bool isDefenseAllowed, bool isWoundsAllowed)
        : base(gameManager, card)
    {
        _maxHealth = maxHealth;
        _isDefenseAllowed = isDefenseAllowed;
        _isWoundsAllowed = isWoundsAllowed;
    }

    /// <summary>The card that owns the figure places its token again.</summary>
    public SpecialModel(GameManager gameManager, GameSaveData.CharacterSaveData saveData)
        : base(gameManager, saveData)
    {
        _isDefenseAllowed = saveData._isDefenseAllowed;
        _isWoundsAllowed = saveData._isWoundsAllowed;
        _isHealthShown = saveData._isHealthShown;
    }

    public override CardClass GetCardClass() => throw new NotSupportedException("Cannot create cards from an objective.");

    public override string GetResourceName() => $"{GetMainCard().GetRefName()}{GetMainCard().GetColor()}";

    public override string GetDisplayName() => GetMainCard().GetDisplayName();

    /// <summary>
    /// True while the health display is on, defense is allowed, wounds are not and _token is null;
    /// a change to any of the four ends it.
    /// </summary>
    public override bool IsTokenStore() => _isHealthShown && _isDefenseAllowed && !_isWoundsAllowed && _token == null;

    public bool GetHealthShown() => _isHealthShown;

    public void SetHealthShown(bool healthShown) => _isHealthShown = healthShown;

    public override bool GetDefenseAllowed() => _isDefenseAllowed;

    public override async Task AddWounds(int wounds)
    {
        // A hit that changes nothing must also not reach the card, so it stops here.
        if (GetHealth() <= 0 || wounds <= 0 || !_isWoundsAllowed)
            return;

        // Taken before the wounds land, because health is different afterwards: 5 wounds on 2
        // health give an excess of 3.
        var excess = Math.Max(0, wounds - GetHealth());
        await base.AddWounds(wounds);
        // The card gets the full number of wounds as well as the excess, 5 and 3 in that case.
        GetMainCard().SpecialCharacterWounded(wounds, excess);
    }

    public override GameSaveData.CharacterSaveData GetSaveData()
    {
        var saveData = base.GetSaveData();
        // Objectives, items and other tokens of this class are all saved under this one type.
        saveData._characterType = GameSaveData.CharacterType.ObjectiveCharacter;
        saveData._isDefenseAllowed = _isDefenseAllowed;
        saveData._isWoundsAllowed = _isWoundsAllowed;
        saveData._isHealthShown = _isHealthShown;
        return saveData;
    }
}
