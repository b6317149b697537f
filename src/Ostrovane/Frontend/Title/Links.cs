namespace Ostrovane.Frontend;

/// <summary>Pages that the game opens in the browser. An empty one has no button.</summary>
internal static class Links
{
    public const string RuleBook = "";
    public const string Rating = "";
    public const string Retailer = "";
    public const string MakerStore = "";
}
