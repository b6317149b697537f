namespace Ostrovane.Tests;

/// <summary>Dice and random defense tokens that fall as a test has said.</summary>
internal sealed class LoadedDice : DiceCup
{
    private static readonly Dictionary<string, DiceImage.DiceFace> Words = new()
    {
        ["hit"] = DiceImage.DiceFace.Success,
        ["guard"] = DiceImage.DiceFace.Guard,
        ["both"] = DiceImage.DiceFace.SuccessAndGuard,
        ["crit"] = DiceImage.DiceFace.Crit,
        ["punch"] = DiceImage.DiceFace.Punch,
        ["kick"] = DiceImage.DiceFace.Kick,
        ["grapple"] = DiceImage.DiceFace.Grapple,
    };

    public Queue<DiceImage.DiceFace> Next { get; } = [];

    /// <summary>What a die shows when the next faces have run out.</summary>
    public List<DiceImage.DiceFace> Always { get; set; } = [];

    public Queue<Defense.Type> NextTokens { get; } = [];

    /// <summary>What the test has not named is left to chance, and no fault.</summary>
    public bool IsFair { get; set; }

    /// <summary>The dice that did not fall as the test has said.</summary>
    public List<string> Faults { get; } = [];

    public static List<DiceImage.DiceFace> Parse(string faces) =>
        [.. faces.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(word => Words[word])];

    public override TFace Roll<TFace>(TFace[] faces)
    {
        List<DiceImage.DiceFace> named = Next.TryDequeue(out var next) ? [next] : Always;
        if (named.Cast<TFace>().Where(faces.Contains).ToList() is [var face, ..])
            return face;
        if (IsFair)
            return base.Roll(faces);

        var die = faces[0] is DiceImage.DiceFace.Success ? "A fighter's die" : "An enemy's die";
        Faults.Add(named == Always ? $"{die} is rolled for which the test names no face." : $"{die} is rolled, which has no face {next}.");
        return faces[0];
    }

    public override Defense.Type DrawToken(Defense.Type[] kinds) =>
        NextTokens.TryDequeue(out var kind) ? kind : IsFair ? base.DrawToken(kinds) : Defense.Type.Punch;
}
