using static Ostrovane.Model.CardModel;

namespace Ostrovane.Ui;

/// <summary>A card face put together from the pictures that the card supplies, its texts, and its rules as text or as icons.</summary>
internal partial class CardImageComponentized : CardImage
{
    private const int TextAlways = 1;

    private int _lastRuleIconographyLevel;

    internal SceneObject _componentContainer = null!;
    internal Image _artBackgroundImage = null!;
    internal Image _artImage = null!;

    /// <summary>The card's mark: its attack kind, or the sign that tells copies apart.</summary>
    internal Image? _headerBackgroundImage;

    /// <summary>The kind of damage that the dice of a character card or a tactic deal.</summary>
    internal Image? _attackTypeImage;
    internal Image? _counterBackgroundImage;
    internal Image? _terrainImage;

    /// <summary>The board from above, on the side that tells how to set the stage up.</summary>
    internal SetupBoard? _setupImage;
    internal SceneObject? _terrainBackgroundImage;
    internal Label? _terrainText;
    internal SceneObject? _uniqueTactic;
    internal SceneObject? _upgradeIcon;

    /// <summary>Lies on the seam between art and rules and moves with it.</summary>
    internal SceneObject _verticalAdjustableArea = null!;
    internal SceneObject _ruleIconArea = null!;
    internal CardTitle _headerText = null!;
    internal CardSubtitle _dividerText = null!;
    internal RuleText _ruleText = null!;
    internal SceneObject? _defenseStats;
    internal SceneObject? _chargedImage;
    internal SceneObject? _chargingImage;
    internal Label? _chargingText;

    private CardIconSummary Strip => _ruleIconArea.Get<CardIconSummary>()!;

    private bool IsInHand =>
        _cardModel.GetAssignedCharacter() is FighterModel fighter && _cardModel.GetAssignedArea() == fighter.GetCardsInHand();

    public override void ShowSide(bool front)
    {
        var type = _cardModel.GetCardType();
        var fighterCard = _cardModel as FighterCard;
        var isUpgraded = front && fighterCard != null && _cardModel.IsUpgraded();
        var terrain = front && type == CardType.StageRules ? (_cardModel as StageCard)?.GetTerrainName() : null;

        _componentContainer.Active = _plateLayer.Active = front || type is CardType.Fighter or CardType.StageRules or CardType.Challenge;
        SetComponentActive(_chargedImage, !front && type == CardType.Fighter);
        SetComponentActive(_chargingImage, front && type == CardType.Fighter);
        SetComponentActive(_chargingText, front && type == CardType.Fighter);
        SetComponentActive(_uniqueTactic, front && fighterCard?.IsUniqueTactic() == true);
        SetComponentActive(_terrainBackgroundImage, terrain != null);
        SetComponentActive(_upgradeIcon, isUpgraded);

        AssignComponentSprite(_artBackgroundImage, front || type == CardType.StageRules ? CardComponent.ArtBackground
            : type == CardType.Fighter ? CardComponent.ArtBackgroundReverse : CardComponent.Reverse);
        AssignComponentSprite(_artImage, CardComponent.Art);
        if (_setupImage != null)
            _setupImage.Stage = !front && type == CardType.StageRules ? _cardModel.GetSourceCharacter() : null;
        AssignComponentSprite(_headerBackgroundImage, CardComponent.HeaderBackground);
        AssignComponentSprite(_counterBackgroundImage, CardComponent.GenericCounter);
        AssignComponentSprite(_attackTypeImage, front ? CardComponent.AttackType : CardComponent.AttackTypeReverse);
        if (type != CardType.Fighter && fighterCard?.HasAttackMark() != true)
            SetComponentActive(_attackTypeImage, false);
        AssignComponentSprite(_terrainImage, CardComponent.Terrain);

        _headerText.Text = _cardModel.GetTitle(front);
        _dividerText.Text = _cardModel.GetSubtitle(front);
        SetText(_terrainText, terrain ?? "");
        if (front && type == CardType.Fighter && _cardModel.GetSourceCharacter() is FighterModel fighter)
            SetText(_chargingText, $"{fighter.GetChargeValue()}");

        ShowInks(isUpgraded);
        ResetRules();
        Arrange();
    }

    public override void Reset()
    {
        base.Reset();

        // A change of the setting reaches every card that is shown.
        var level = SettingsModel.GetInstance().GetRuleIconographyLevel();
        if (_lastRuleIconographyLevel != 0 && _lastRuleIconographyLevel != level)
        {
            _isShowRuleText = level == TextAlways;
            ShowSide(!_isFaceDown);
        }
        _lastRuleIconographyLevel = level;

        ResetRules();

        // Main cards name their full health only: the panels show what they have now.
        var isMain = _cardModel.GetCardType() is CardType.Fighter or CardType.Boss;
        ((StatPlate)_healthText!).IsMaximum = GetFigure() is FighterModel or EnemyModel;
        var isStore = GetFigure()?.IsTokenStore() == true && _cardModel.GetAssignedArea() != null && !IsInHand;
        SetComponentActive(_defenseStats, isStore || !isMain && GetFigure()?.GetDefense() > 0);
        foreach (var plate in new[] { _punchDefenseText, _kickDefenseText, _grappleDefenseText })
            (plate as StatPlate)?.IsZeroShown = isStore;
        Arrange();
    }

    public override bool CanShowStats(CharacterModel character) => character switch
    {
        SpecialModel special => special.GetHealthShown(),
        _ => character.GetHealth() > 0 || character.GetDefense() > 0 || character.GetAttackDiceCount() > 0,
    };

    /// <summary>Only fighters have icons on a back.</summary>
    public override bool HasRuleIcons() =>
        _cardModel.GetRuleIcons(!_isFaceDown) != null && (!_isFaceDown || _cardModel.GetCardType() == CardType.Fighter);

    public override SceneObject? GetEffectObject(string effect) =>
        _ruleIconArea.Active ? Strip.GetEffectObject(effect, !_isFaceDown) : null;

    public override List<string> GetEffects() => _ruleIconArea.Active ? Strip.GetEffects(!_isFaceDown) : [];

    private void AssignComponentSprite(Image? image, CardComponent component)
    {
        var sprite = _cardModel.GetComponentSprite(component);
        if (image == null)
            return;
        image.Active = sprite != null;
        image.Sprite = sprite;
    }

    /// <summary>A card without icons for this side shows its rules as text, whatever is asked for.</summary>
    private void ResetRules()
    {
        var hasRules = _print != CardPrint.Tiny;
        _ruleText.Active = hasRules && (_isShowRuleText || !HasRuleIcons());
        _ruleIconArea.Active = hasRules && !_ruleText.Active;
        if (_ruleIconArea.Active)
            Strip.SetCardModel(_cardModel, !_isFaceDown);
    }
}
