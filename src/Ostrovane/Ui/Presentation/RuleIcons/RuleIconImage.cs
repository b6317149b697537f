/*
 * Puts one rule icon's text, colour and width into its view. RuleIconStrip sets IsOnLightPaper
 * while it builds the views and then calls SetRuleIcon, also to update a view in place. The width
 * set here decides how the strip wraps its rows, and a changed width makes it lay them out again.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>One icon of a strip with its text. Icons are built in a box of 100 and scaled by their strip.</summary>
internal class RuleIconImage : Component
{
    private const float TextMargin = 20;

    private RuleIcon _ruleIcon = null!;

    internal Label? _text;

    /// <summary>No band lies behind the icon. White letters would blur there on a small card.</summary>
    public bool IsOnLightPaper { get; set; }

    public RuleIcon GetRuleIcon() => _ruleIcon;

    public void SetRuleIcon(RuleIcon icon)
    {
        // Must come before SetText, which reads the colour and the type from this field.
        _ruleIcon = icon;
        // An effect's tab has room for the first letter of its name only.
        if (icon.GetIconType() == RuleIcon.IconType.OpEffectType)
            SetText(icon.GetEffectString()[..1]);
        else
            SetText(icon.GetText());
        if (icon.IsProgressBar())
            Object.InChildren<ProgressBar>()?.SetProgress(icon.GetProgressCurrent(), icon.GetProgressMax());
    }

    private void SetText(string? text)
    {
        if (_text == null)
            return;
        _text.Active = text != null;
        _text.Text = text?.Trim() ?? "";
        _text.Color = _ruleIcon.GetColor() switch
        {
            RuleIcon.TextColor.Blue => new SKColor(0xFF6FA0FF),
            RuleIcon.TextColor.Green => new SKColor(0xFF45DB4F),
            RuleIcon.TextColor.Red => new SKColor(0xFFFF5A5E),
            _ => _text.Color,
        };
        // The "or" belongs to the pattern, so Default and Black both need light paper and no
        // progress bar.
        if (IsOnLightPaper && !_ruleIcon.IsProgressBar() && _ruleIcon.GetColor() is RuleIcon.TextColor.Default or RuleIcon.TextColor.Black)
            (_text.Color, _text.OutlineWidth) = (Inks.Ink, 0);
        switch (_ruleIcon.GetIconType())
        {
            case RuleIcon.IconType.OpText:
                Object.SetWidth(_text.TextSize.X + TextMargin);
                break;
            // Effect bands and progress bars keep the width they have. Other icons get their
            // type's width plus that of the text, if there is one.
            case not (RuleIcon.IconType.OpEffectType or RuleIcon.IconType.ProgressGreen or RuleIcon.IconType.ProgressRed):
                Object.SetWidth(RuleIconTemplates.WidthOf(_ruleIcon.GetIconType()) + (text == null ? 0 : _text.TextSize.X));
                break;
        }
    }
}
