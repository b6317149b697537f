namespace Ostrovane.Model;

/// <summary>The steps that card effects share.</summary>
internal partial class CardModel
{
    /// <summary>The only candidate, or the player's choice among several; null when there is none.</summary>
    protected Task<BoardToken?> PickTarget(List<BoardToken> candidates, string instructions, bool required = true) => throw new NotImplementedException();

    /// <summary>The player's choice, asked for even when there is one candidate only.</summary>
    protected Task<BoardToken?> AskTarget(List<BoardToken> candidates, string instructions, bool required = false) => throw new NotImplementedException();

    /// <summary>The only space, or the player's choice among several; null when there is none.</summary>
    protected Task<Hex?> PickHex(List<Hex> hexes, string instructions, bool required = true) => throw new NotImplementedException();

    /// <summary>The player moves the token up to a number of spaces. Returns the path taken.</summary>
    protected Task<List<Hex>> MoveUpTo(BoardToken? token, int range, string instructions = "Select the path to move.") => throw new NotImplementedException();

    /// <summary>Damages a target and fires at it; its badges change when the shot lands.</summary>
    protected Task Shoot(BoardToken? shooter, BoardToken target, Attack.Type type, int damage, Weapon weapon) => throw new NotImplementedException();

    /// <summary>Damages all targets and fires at them one after the other.</summary>
    protected Task Shoot(BoardToken? shooter, List<BoardToken> targets, Attack.Type type, int damage, Weapon weapon, float delay = 0) => throw new NotImplementedException();

    /// <summary>Fires at the targets of an attack of any kind; their badges change when the shot lands.</summary>
    protected Task<List<BoardToken>> Shoot(BoardToken? shooter, Func<Task<List<BoardToken>>> attack, Weapon weapon, float delay = 0) => throw new NotImplementedException();
}
