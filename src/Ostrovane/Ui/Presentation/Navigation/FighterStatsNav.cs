/*
 * Adds the power number to the inherited stats and chooses whose numbers they are: the fixed
 * fighter's or the displayed one's.
 */
namespace Ostrovane.Ui;

/// <summary>A fighter's numbers, with his power.</summary>
internal class FighterStatsNav : StatsNav
{
    private FighterModel? _fixedFighter;

    internal required Label _powerText;
    internal required SceneObject _powerImage;

    public override void Init(GameManager gameManager)
    {
        base.Init(gameManager);
        _powerImage.Get<Clickable>()!.SetOnClick(gameManager.GetBoardManager().ShowAllCurrentPower);
    }

    public override void SetFixedDisplay(FighterModel? fighter)
    {
        base.SetFixedDisplay(fighter);
        _fixedFighter = fighter;
    }

    /// <summary>
    /// With a fixed display a null fighter stays null; it does not fall back to the displayed one.
    /// </summary>
    protected override CharacterModel? GetCharacter(GameManager gameManager) =>
        _fixedDisplay ? _fixedFighter : gameManager.GetDisplayedFighter();

    protected override void ShowStats(CharacterModel character)
    {
        base.ShowStats(character);
        // The cast relies on GetCharacter, which yields only fighters here.
        Show(_powerText, ((FighterModel)character).GetPower());
    }
}
