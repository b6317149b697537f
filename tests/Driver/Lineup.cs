namespace Ostrovane.Tests;

/// <summary>What a test's game is set up with. In a story, what the part itself names holds over this.</summary>
internal sealed record Lineup
{
    public FighterModel.FighterId[] Fighters { get; init; } = [FighterModel.FighterId.Kyoryu];

    public EnemyModel.BossId Boss { get; init; } = EnemyModel.BossId.Juan;

    public StageModel.StageId Stage { get; init; } = StageModel.StageId.RozoRazidovar;

    /// <summary>In the order of the fighters.</summary>
    public AllyRivalCard.CardRef?[] Allies { get; init; } = [];

    public AllyRivalCard.CardRef?[] Rivals { get; init; } = [];

    /// <summary>Each is given to the first prompt of the set-up that offers it; the others get the default answer.</summary>
    public Answer[] Answers { get; init; } = [];

    public int Seed { get; init; } = 1;
}
