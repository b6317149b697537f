namespace Ostrovane.Model;

/// <summary>What printed rules are put together from.</summary>
internal partial class CardModel
{
    /// <summary>The sections of a rule text; a null one is left out.</summary>
    protected static string Sections(params IEnumerable<string?> sections) => string.Join(RULE_TEXT_HR, sections.Where(section => section != null));

    /// <summary>One picture for each attack die.</summary>
    protected static string Dice(int count) => string.Concat(Enumerable.Repeat("<sprite=0/>", count));
}
