/*
 * Setting or reading the rule icon here throws NotImplementedException.
 */
namespace Ostrovane.Ui;

internal class RuleIconImage : Component
{
    public void SetRuleIcon(RuleIcon icon) => throw new NotImplementedException();

    public RuleIcon GetRuleIcon() => throw new NotImplementedException();
}
