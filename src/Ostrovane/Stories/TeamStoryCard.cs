/*
 * Lets a team story part set itself up for the whole group. DoSetup picks a holder, gives the card
 * its place, runs the part's own setup and adds the random rivals before the base setup. GetStory
 * supplies the story behind the names and header art.
 */
namespace Ostrovane.Stories;

/// <summary>A part of a team story: five games, each with one more rival for every fighter.</summary>
internal abstract class TeamStoryCard : StoryCard
{
    /// <summary>
    /// Part casts the stored _ref to this enum, so the order matters: a _ref of 2 is Part2B.
    /// </summary>
    public enum CardRef { Part1, Part2A, Part2B, Part3A, Part3B, Part4A, Part4B, Part5A, Part5B }

    protected TeamStoryCard(GameManager gameManager, int id, TeamStoryModel story)
        : base(gameManager, id, story)
    {
    }

    protected TeamStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    public CardRef Part => (CardRef)_ref;

    protected List<FighterModel> Fighters => _gameManager.GetFighters();

    /// <summary>
    /// Hero story ids index FighterModel.DisplayNames directly, so both must keep the same
    /// numbering.
    /// </summary>
    protected override Tale Tale => new(_story.GetRefName(), GetStory().GetHeroStoryIds().ConvertAll(id => FighterModel.DisplayNames[id]));

    public TeamStoryModel GetStory() => (TeamStoryModel)_story;

    public override string GetSubtitle(bool front) => "TEAM STORY";

    public override Sprite? GetComponentSprite(CardComponent component) => component switch
    {
        CardComponent.FooterBackground => Resources.Load<Sprite>("Sprites/Cards/Common/FooterGray"),
        CardComponent.HeaderBackground => Resources.Load<Sprite>($"Sprites/Cards/Stories/TeamStories/{_story.GetRefName()}"),
        _ => null,
    };

    /// <summary>The part's own rivals come before the random ones, which are then none of them.</summary>
    public override async Task DoSetup()
    {
        // Without a holder the card takes no place, but the rest of the setup still runs.
        if (await ChooseHolder() is { } holder)
            TakePlace(holder);
        await SetUpPart();
        // One entry for each fighter: three fighters add three.
        await AddRivals([.. Fighters.Select(_ => Extra.Anybody)]);
        await base.DoSetup();
    }

    private async Task<FighterModel?> ChooseHolder() => Row.Place switch
    {
        PartPlace.InPlay => await PickFighter("Select the fighter to put this card in their play area."),
        PartPlace.AmongThreats => await PickFighter("Select the fighter to put this card in their threat area."),
        _ => Fighters[0],
    };
}
