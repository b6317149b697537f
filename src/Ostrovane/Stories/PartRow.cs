namespace Ostrovane.Stories;

/// <summary>One part in a story's table. What a row leaves out is left to chance or to the story pool.</summary>
/// <param name="Won">What a success changes in the story pool.</param>
/// <param name="Lost">What a failure changes in it.</param>
/// <param name="WithPerk">The part is played with the fighter's perk, earned or not.</param>
internal sealed record PartRow(
    Enum Part,
    PartPlace Place = PartPlace.Nowhere,
    EnemyModel.EnemyId? Enemy = null,
    EnemyModel.BossId? Boss = null,
    StageModel.StageId? Stage = null,
    Extra? Ally = null,
    Extra? Rival = null,
    PartGoal? Goal = null,
    PoolChange? Won = null,
    PoolChange? Lost = null,
    bool WithPerk = false,
    bool WithPenalty = false);

/// <summary>Where a part's card lies during its game.</summary>
internal enum PartPlace { Nowhere, WithStage, WithEnemy, InPlay, InPlayExhausted, AmongThreats }

/// <summary>An ally or rival as the set-up and the story pool know one.</summary>
internal readonly record struct Extra(int Code)
{
    public static readonly Extra Nobody = new(AllyRivalModel.NONE);
    public static readonly Extra Anybody = new(AllyRivalModel.RANDOM);

    public static implicit operator Extra(AllyRivalCard.CardRef character) => new((int)character);
}

/// <summary>The upgrades to choose after a part, and the entries of the story pool that it sets; the others stay.</summary>
internal sealed record PoolChange(int Upgrades, Extra? Ally = null, Extra? Rival = null, bool? Perk = null, bool? Penalty = null);

/// <summary>The two goals that most hero stories share. The name is the one that the card prints.</summary>
internal abstract record PartGoal(AllyRivalCard.CardRef Character, string Name);

/// <summary>A victory counts only once this rival has fallen.</summary>
internal sealed record Defeat(AllyRivalCard.CardRef Character, string Name, string Reason) : PartGoal(Character, Name);

/// <summary>The game is lost as soon as this ally or rival falls.</summary>
internal sealed record Protect(AllyRivalCard.CardRef Character, string Name, bool IsAlly) : PartGoal(Character, Name);
