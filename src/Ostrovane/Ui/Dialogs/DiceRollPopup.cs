/*
 * Declares a gameplay popup that rolls dice and promises itself as the result, so that the caller
 * can then read or change successes and guards or take the enemy's attack from it. Each member
 * throws NotImplementedException when called.
 */
namespace Ostrovane.Ui;

internal class DiceRollPopup : GameplayPopup
{
    public static SceneObject Create() => throw new NotImplementedException();

    public Task<DiceRollPopup> RollDice(GameManager gameManager, string title, int count, bool isFighterDice, bool isAutoClose, Attack.AutoCrit autoCrit) => throw new NotImplementedException();

    public int GetSuccesses() => throw new NotImplementedException();

    public void AddSuccesses(int amount) => throw new NotImplementedException();

    public int GetGuards() => throw new NotImplementedException();

    public void RemoveGuards(int amount) => throw new NotImplementedException();

    public Attack GetEnemyAttack() => throw new NotImplementedException();

    public override void PausePopup() => throw new NotImplementedException();

    public override void UnPausePopup() => throw new NotImplementedException();
}
