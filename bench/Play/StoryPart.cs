namespace Ostrovane.Bench;

/// <summary>A part of a hero story or a team story.</summary>
/// <param name="Results">Of the parts before it, on one of the ways that lead to it.</param>
internal sealed record StoryPart(bool IsTeam, int Story, int Part, bool[] Results) : Outing("story")
{
    private static readonly Lazy<StoryPart[]> Reachable = new(() => Workbench.Use(FindAll));

    /// <summary>Every part that a player can reach, once for each way to a hero's part: the story pool differs by it.</summary>
    public static StoryPart[] All => Reachable.Value;

    public StoryCard CreateCard(GameManager game) =>
        (IsTeam ? new TeamStoryModel(game, Story, []) : (StoryModel)new HeroStoryModel(game, Story)).CreateCard(Part);

    public override string ToString() =>
        $"{(IsTeam ? TeamStoryModel.DisplayNames : HeroStoryModel.DisplayNames)[Story]} {(TeamStoryCard.CardRef)Part}";

    private static StoryPart[] FindAll(GameManager game)
    {
        var heroes = Matchup.Playable.SelectMany(hero => From(new StoryPart(false, (int)hero, 0, [])));
        var teams = Enum.GetValues<TeamStoryModel.StoryId>().SelectMany(story => From(new StoryPart(true, (int)story, 0, [])));
        return [.. heroes, .. teams.DistinctBy(part => (part.Story, part.Part))];

        IEnumerable<StoryPart> From(StoryPart part) =>
        [
            part,
            .. from isWon in new[] { true, false }
               let next = part.CreateCard(game).GetNextPart(isWon)
               where next >= 0
               from later in From(part with { Part = next, Results = [.. part.Results, isWon] })
               select later,
        ];
    }
}
