/*
 * Describes one line of an icon strip as an icon, a card action, an optional text and a progress
 * count. The constructors fill in what their kind of line needs and leave the rest at its default;
 * after that, just ClearEffect changes a line. A view can ask HasPrefab and GetPrefabPath what to
 * load, Compare whether an existing view can be used again, and Content whether anything it shows
 * has changed.
 */
namespace Ostrovane.Model;

/// <summary>One line of a card's icon strip.</summary>
internal sealed class RuleIcon
{
    /// <summary>
    /// GetPrefabPath builds a path from these names, so renaming a member also changes the path of
    /// its view.
    /// </summary>
    public enum IconType
    {
        Ammo, AttackRed, AttackWhite, CardBlank, CardDiscard, CardExhaust, Current,
        DamageDirect, DamageGeneral, DamagePunch, DamageKick, DamageGrapple,
        DefenseBlank, DefenseGrapple, DefenseKick, DefensePunch,
        Health, Move, HexBlank, HexCover, HexEntry, HexSafeRoom, Illusion, MoveRetreat,
        ObjectiveActive, ObjectiveInactive, OpDivider, OpEffectType, OpNext, OpOr, OpText,
        Possessed, Power, ProgressGreen, ProgressRed, ShotgunAmmo, TargetMulti, TargetSingle, Wound,
    }

    /// <summary>The card action that a line belongs to.</summary>
    public enum EffectType { None, Ongoing, Reference, Action, PlayCard, Interact, Activate, Exhaust, Feint, Discard, Special }

    /// <summary>
    /// Default comes first and so has the value 0, which is what _color holds after the
    /// constructors that take no colour.
    /// </summary>
    public enum TextColor { Default, Black, Blue, Green, Red }

    private readonly IconType _iconType;
    private EffectType _effectType;
    private readonly string? _text;
    private string? _specialEffect;
    private readonly TextColor _color;
    private readonly int _progressCurrent;
    private readonly int _progressMax;

    /// <summary>
    /// Makes a line that names a card action. The special text counts in GetEffectString just for
    /// EffectType.Special, but it is part of Content for any action.
    /// </summary>
    public RuleIcon(EffectType effectType, string? specialEffect = null)
    {
        _iconType = IconType.OpEffectType;
        _effectType = effectType;
        _specialEffect = specialEffect;
    }

    public RuleIcon(IconType type, EffectType effectType = EffectType.None)
    {
        _iconType = type;
        _effectType = effectType;
    }

    public RuleIcon(IconType type, string? text, EffectType effectType = EffectType.None) : this(type, text, TextColor.Default, effectType)
    {
    }

    public RuleIcon(IconType type, string? text, TextColor color, EffectType effectType = EffectType.None) : this(type, effectType)
    {
        _text = text;
        _color = color;
    }

    /// <summary>
    /// Leaves the action at None and the colour at Default. The numbers are stored as given,
    /// without a check that the current one lies within the maximum.
    /// </summary>
    public RuleIcon(IconType type, string? text, int progressCurrent, int progressMax) : this(type)
    {
        _text = text;
        _progressCurrent = progressCurrent;
        _progressMax = progressMax;
    }

    /// <summary>All that the line says, as a value that can be compared.</summary>
    public Line Content => new(_iconType, _effectType, _text, _specialEffect, _color, _progressCurrent, _progressMax);

    public IconType GetIconType() => _iconType;
    public EffectType GetEffectType() => _effectType;
    public string? GetSpecialEffect() => _specialEffect;
    public string? GetText() => _text;
    public TextColor GetColor() => _color;
    public int GetProgressCurrent() => _progressCurrent;
    public int GetProgressMax() => _progressMax;
    /// <summary>
    /// A maximum of 0 marks a line without a bar, so a progress line built with a maximum of 0 does
    /// not count as one either.
    /// </summary>
    public bool IsProgressBar() => _progressMax != 0;

    /// <summary>
    /// Turns an OpEffectType line into one without a view, because HasPrefab is false for None;
    /// lines with another icon keep theirs. A Content value taken earlier is a copy and still holds
    /// the old action.
    /// </summary>
    public void ClearEffect()
    {
        _effectType = EffectType.None;
        _specialEffect = null;
    }

    /// <summary>The name of the line's card action, as its button shows it.</summary>
    public string GetEffectString() => _effectType switch
    {
        EffectType.PlayCard => "PLAY CARD",
        EffectType.Special => _specialEffect?.ToUpperInvariant() ?? "",
        _ => _effectType.ToString().ToUpperInvariant(),
    };

    /// <summary>Whether the line has a view of its own.</summary>
    public bool HasPrefab() => _iconType switch
    {
        IconType.OpDivider => false,
        IconType.OpEffectType => _effectType is not (EffectType.None or EffectType.PlayCard or EffectType.Discard),
        _ => true,
    };

    /// <summary>
    /// The switch binds before the plus, so the folder stands before either result: Ammo gives
    /// Prefabs/RuleIcons/Ammo, an OpEffectType line with Ongoing ends in EffectOngoing, and one
    /// with Action in EffectLabel. HasPrefab is not consulted here, so a path comes back even for
    /// OpDivider.
    /// </summary>
    public string GetPrefabPath() => "Prefabs/RuleIcons/" + _iconType switch
    {
        IconType.OpEffectType => "Effect" + (_effectType is EffectType.Ongoing or EffectType.Reference ? _effectType : "Label"),
        _ => _iconType.ToString(),
    };

    /// <summary>Whether the view of the other line can show this one.</summary>
    public bool Compare(RuleIcon? other) =>
        other != null && _iconType == other._iconType && _effectType == other._effectType && _color == other._color;

    /// <summary>
    /// Equality goes member by member, with strings compared by their characters, so two lines
    /// built separately are equal when all seven values match. Compare is looser: it ignores text,
    /// special text and progress.
    /// </summary>
    public readonly record struct Line(
        IconType Icon, EffectType Effect, string? Text, string? Special, TextColor Color, int Progress, int Goal);
}
