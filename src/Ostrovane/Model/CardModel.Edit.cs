/*
 * Groups the sandbox editor's operations on a card; all but DoToggleActive return a Task, so
 * callers await them before reading the card again.
 */
namespace Ostrovane.Model;

/// <summary>What the sandbox editor does with a card.</summary>
internal partial class CardModel
{
    public Task DoEditStats() => throw new NotImplementedException();
    public Task<int> ChooseEditAmount(string instructions) => throw new NotImplementedException();
    public void DoToggleActive() => throw new NotImplementedException();
    public Task DoEditMoveCard() => throw new NotImplementedException();
    public Task DoEditMoveToken() => throw new NotImplementedException();
}
