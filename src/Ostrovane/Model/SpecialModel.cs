/*
 * Keeps the switches of a token figure and takes its display name from the main card. Defense is
 * fixed at construction, while wounds and the health display can be switched during play.
 */
namespace Ostrovane.Model;

/// <summary>The figure of an objective, an item or another special token.</summary>
internal sealed class SpecialModel : CharacterModel
{
    private readonly bool _isDefenseAllowed;
    private bool _isWoundsAllowed;
    private bool _isHealthShown;

    /// <summary>
    /// The short form passes on zero health, defense allowed and wounds not allowed.
    /// </summary>
    public SpecialModel(GameManager gameManager, CardModel card)
        : this(gameManager, card, 0, true, false)
    {
    }

    public SpecialModel(GameManager gameManager, CardModel card, int maxHealth, bool isDefenseAllowed, bool isWoundsAllowed)
        : base(gameManager, card) => throw new NotImplementedException();

    public SpecialModel(GameManager gameManager, GameSaveData.CharacterSaveData saveData)
        : base(gameManager, saveData) => throw new NotImplementedException();

    public override CardClass GetCardClass() => throw new NotImplementedException();

    public override string GetResourceName() => throw new NotImplementedException();

    public override string GetDisplayName() => GetMainCard().GetDisplayName();

    public bool GetWoundsAllowed() => _isWoundsAllowed;

    /// <summary>
    /// Stores the flag and does nothing else; wounds already on the figure are not touched here.
    /// </summary>
    public void SetWoundsAllowed(bool woundsAllowed) => _isWoundsAllowed = woundsAllowed;

    public bool GetHealthShown() => _isHealthShown;

    /// <summary>
    /// Independent of the wounds flag, so either can change without the other.
    /// </summary>
    public void SetHealthShown(bool healthShown) => _isHealthShown = healthShown;

    public override bool GetDefenseAllowed() => _isDefenseAllowed;
}
