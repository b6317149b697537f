/*
 * Shows the name and banner of a fighter, the enemy or the stage, and lets taps change the
 * displayed character. Init stores the controller and binds the taps, SetFixedDisplay may tie the
 * panel to one character, and Reset then fills it in. Without a fixed display the panel follows
 * the game and hides while the other side is displayed.
 */
using Ostrovane.Art;

namespace Ostrovane.Ui;

/// <summary>Names a character and steps to the next or the previous one.</summary>
internal class TitleNav : NavigationComponent
{
    public enum TitleType { Fighter, Enemy, Stage }

    private GameManager? _gameManager;
    private FighterModel? _fixedFighter;
    private bool _fixedDisplay;

    internal required TitleType _titleType;
    internal Image? _titleImage;

    /// <summary>What a tap displays the fixed character on, where there is no banner.</summary>
    internal SceneObject? _titleTap;
    internal required Label _titleText;
    internal SceneObject? _nextImage;
    internal SceneObject? _previousImage;

    /// <summary>Prints what else shows the character's face or colour.</summary>
    internal Action<Character>? _print;

    public override void Init(GameManager gameManager)
    {
        _gameManager = gameManager;
        (_titleTap ?? _titleImage)?.Get<Clickable>()?.SetOnClick(ShowThisCharacter);
        _nextImage?.Get<Clickable>()?.SetOnClick(gameManager.DisplayNextCharacter);
        _previousImage?.Get<Clickable>()?.SetOnClick(gameManager.DisplayPreviousCharacter);
    }

    public override void SetFixedDisplay(FighterModel? fighter)
    {
        // Null stands for the enemy's side: a tap then calls DisplayEnemy, and a Fighter title
        // falls back to the displayed fighter.
        _fixedFighter = fighter;
        _fixedDisplay = true;
    }

    public override void Reset(bool immediate)
    {
        // A fixed panel stays visible whoever is displayed. Otherwise a Fighter title needs a
        // displayed fighter, while Enemy and Stage titles need that there is none.
        Object.Active = _gameManager != null && (_fixedDisplay || _gameManager.IsFighterDisplayed() == (_titleType == TitleType.Fighter));
        if (!Object.Active)
            return;

        CharacterModel character = _titleType switch
        {
            TitleType.Fighter => (_fixedFighter ?? _gameManager!.GetDisplayedFighter())!,
            TitleType.Enemy => _gameManager!.GetEnemy(),
            TitleType.Stage => _gameManager!.GetStage(),
        };
        _titleText.Text = character.GetDisplayName();
        // The stage has no banner of its own here and shares the boss's with the enemy.
        if (_titleImage != null)
            _titleImage.Sprite = character is FighterModel fighter ? fighter.GetBannerSprite() : GetBossBanner();
        // An enemy is looked up by its boss name, which need not be the name printed in the title.
        _print?.Invoke(Cast.Find(character is EnemyModel enemy ? enemy.GetBossDisplayName() : character.GetDisplayName()));
    }

    private Sprite? GetBossBanner() => Resources.Load<Sprite>("Sprites/UI/Banner" + _gameManager!.GetEnemy().GetBossId());

    /// <summary>A tap on the banner of a character that is not displayed.</summary>
    private void ShowThisCharacter()
    {
        // Only a fixed panel can name a character who is not displayed, so a tap on any other does
        // nothing.
        if (!_fixedDisplay || _gameManager == null)
            return;
        if (_fixedFighter != null)
            _gameManager.DisplayFighter(_fixedFighter);
        else
            _gameManager.DisplayEnemy();
    }
}
