/*
 * Offers a button for each page that has a link and opens it in the browser. Create and HasLinks
 * apply the same test, and the title menu leaves out its STORE button when HasLinks is false.
 */
using Ostrovane.Ui;

namespace Ostrovane.Frontend;

/// <summary>Where the game can be rated and bought. Only what has a page is offered.</summary>
internal sealed class StoreStep : Component
{
    private static readonly (string Caption, string Icon, string Link)[] Pages =
    [
        ("RATE THE GAME", "Star", Links.Rating),
        ("BUY THE BOARD GAME", "Cart", Links.Retailer),
        ("VISIT THE MAKERS", "Store", Links.MakerStore),
    ];

    internal TitleScreen _titleScreen = null!;
    internal required TapeButton _doneButton;

    public static bool HasLinks => Pages.Any(page => page.Link.Length > 0);

    public static SceneObject Create()
    {
        var menu = new StepMenu("STORE", columns: 1);
        foreach (var (caption, icon, link) in Pages)
            if (link.Length > 0)
                menu.AddEntry(caption, icon).OnClick = () => Host.Current.Platform.OpenUrl(link);
        // AddDone comes after the loop because it takes its place from the number of entries.
        menu.Add(new StoreStep { _doneButton = menu.AddDone() });
        return menu;
    }

    public override void Start() => _doneButton.OnClick = GoBack;

    public void GoBack() => _titleScreen.ShowTitleScreen();
}
