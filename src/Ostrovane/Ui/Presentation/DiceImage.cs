namespace Ostrovane.Ui;

internal class DiceImage : Component
{
    public enum DiceFace { Success, Guard, SuccessAndGuard, Crit, Punch, Kick, Grapple }

    public void StartRolling() => throw new NotImplementedException();

    public DiceFace DoRoll() => throw new NotImplementedException();

    public DiceFace SimulateRoll(DiceFace face) => throw new NotImplementedException();

    public DiceFace SimulateRoll(int index) => throw new NotImplementedException();

    public bool IsRolled() => throw new NotImplementedException();

    public DiceFace GetResult() => throw new NotImplementedException();

    public Attack.Type GetAttackType() => throw new NotImplementedException();
}
