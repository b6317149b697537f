namespace Ostrovane.Model;

internal abstract partial class CardModel
{
    /// <summary>Moves this card's token towards the closest fighter until that is in range.</summary>
    public Task AdvanceWithinRangeClosestFighter(int movement, int stopAtRange, int willAttackRange) =>
        throw new NotImplementedException();

    public Task<int> Retreat(int movement) => throw new NotImplementedException();

    /// <summary>Moves a token straight away from an adjacent opponent; gives the length of its way.</summary>
    public Task<int> Retreat(BoardToken retreatingToken, int movement) => throw new NotImplementedException();

    /// <summary>Lets the fighter defend, act, sprint or interact outside its normal steps.</summary>
    public Task PerformBonusAction(FighterModel fighter) => throw new NotImplementedException();
}
