/*
 * Checks that a rule icon built from a type and an effect gives the expected prefab name and
 * caption, where null stands for an icon without a prefab and the common folder is cut off the
 * path by its length.
 */
using static Ostrovane.Model.RuleIcon;

namespace Ostrovane.Tests;

public class RuleIconTests
{
    [Theory]
    [InlineData(IconType.DamageKick, EffectType.None, "DamageKick", "NONE")]
    [InlineData(IconType.OpEffectType, EffectType.Reference, "EffectReference", "REFERENCE")]
    [InlineData(IconType.OpEffectType, EffectType.Exhaust, "EffectLabel", "EXHAUST")]
    [InlineData(IconType.OpEffectType, EffectType.PlayCard, null, "PLAY CARD")]
    [InlineData(IconType.OpDivider, EffectType.None, null, "NONE")]
    internal void A_line_names_its_view_and_its_action(IconType type, EffectType effect, string? view, string caption)
    {
        var icon = new RuleIcon(type, effect);

        Assert.Equal(view, icon.HasPrefab() ? icon.GetPrefabPath()["Prefabs/RuleIcons/".Length..] : null);
        Assert.Equal(caption, icon.GetEffectString());
    }
}
