namespace Ostrovane.Ui;

/// <summary>The strip of rule icons on a card face. It knows where each effect of the card is shown.</summary>
internal class CardIconSummary : Component
{
    private readonly RuleIconStrip _front = new();

    /// <summary>Only a fighter's main card has rules on its back.</summary>
    private readonly RuleIconStrip _reverse = new();
    private CardModel _cardModel = null!;

    /// <summary>Small views show their icons larger.</summary>
    public void Arrange(bool isSmall)
    {
        _front.Layout(Object, isSmall);
        _reverse.Layout(Object, isSmall);
    }

    public void SetCardModel(CardModel card, bool front)
    {
        _cardModel = card;
        Reset(front);
    }

    public void Reset(bool front)
    {
        Build(_front, true, front);
        if (_cardModel.GetCardType() == CardModel.CardType.Fighter)
            Build(_reverse, false, !front);
    }

    public SceneObject? GetEffectObject(string effect, bool front) =>
        (front ? _front : _reverse).Effects.GetValueOrDefault(effect.ToUpperInvariant());

    /// <summary>The effects that can be used, without lasting rules and references.</summary>
    public List<string> GetEffects(bool front) =>
        [.. (front ? _front : _reverse).Effects.Keys.Where(effect => effect is not ("ONGOING" or "REFERENCE"))];

    public float GetRuleIconsHeight(bool front) => (front ? _front : _reverse).Height;

    private void Build(RuleIconStrip strip, bool side, bool isVisible)
    {
        var icons = _cardModel.GetRuleIcons(side) ?? [];
        if (!strip.Follow(icons, isVisible))
            return;
        AddMarkers(icons);
        icons.RemoveAll(icon => icon.GetIconType() == RuleIcon.IconType.OpText && icon.GetText() == "");
        strip.Show(Object, icons, CardInks.Of(_cardModel), isVisible);
    }

    /// <summary>Gives each effect a marker of its own right after the icon that carried it.</summary>
    private static void AddMarkers(List<RuleIcon> icons)
    {
        for (var i = icons.Count - 1; i >= 0; i--)
        {
            var icon = icons[i];
            if (icon.GetIconType() == RuleIcon.IconType.OpEffectType || icon.GetEffectType() == RuleIcon.EffectType.None)
                continue;
            icons.Insert(i + 1, new RuleIcon(icon.GetEffectType(), icon.GetSpecialEffect()));
            if (HasOtherEffect(icons[..i], icon.GetEffectType()))
                icons.Insert(i, new RuleIcon(RuleIcon.IconType.OpDivider));
            icon.ClearEffect();
        }
    }

    /// <summary>Whether the last row of these icons belongs to another effect. A row has room for one tab only.</summary>
    private static bool HasOtherEffect(List<RuleIcon> icons, RuleIcon.EffectType effect) => Enumerable.Reverse(icons)
        .TakeWhile(icon => icon.GetIconType() != RuleIcon.IconType.OpDivider)
        .Select(icon => icon.GetEffectType())
        .Any(other => other != effect && other is not (RuleIcon.EffectType.None or RuleIcon.EffectType.Reference));
}
