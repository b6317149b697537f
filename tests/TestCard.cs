namespace Ostrovane.Tests;

/// <summary>A card without a deck that does only what a test wants of it.</summary>
internal sealed class TestCard(GameManager game, CardModel.SpecialType specialType = CardModel.SpecialType.Item)
    : CardModel(game, 0, CardType.Special, true)
{
    /// <summary>What the card's minion takes from whoever passes it.</summary>
    public int Toll { get; init; }

    /// <summary>Its rules, as its face shows them.</summary>
    public List<RuleIcon>? Icons { get; set; }

    /// <summary>How the card reacts to the steps that it is told of.</summary>
    public Func<BoardToken, Hex?, Task>? Moved { get; set; }

    /// <summary>What the card does about an attack on its holder.</summary>
    public Func<Attack, Task>? Attacked { get; init; }

    public List<string> Steps { get; } = [];

    public override string GetRefName() => "Test";

    public override string GetDisplayName() => "Test";

    public override SpecialType GetSpecialType() => specialType;

    public override List<RuleIcon>? GetRuleIcons(bool front) => Icons;

    public override int GetNeighborMovementCost(BoardToken neighbor, int hexCount) => Toll * hexCount;

    public override Task ModifyIncomingAttack(Attack attack) => Attacked?.Invoke(attack) ?? Task.CompletedTask;

    public override async Task HandleTokenMoved(BoardToken token, Hex? fromHex, Hex? toHex, bool isMove)
    {
        Steps.Add($"{fromHex?.GetIndex()}{(isMove ? ">" : "=")}{toHex?.GetIndex()}");
        if (Moved != null)
            await Moved(token, toHex);
    }
}
