/*
 * Checks that a minion defeated in the middle of its own activation neither moves nor strikes any
 * further. Trap is a card of the test's own, added to the game's main cards so that it hears of
 * moves and wounds. It defeats its Victim at the first such event and notes the fighter's wounds
 * at that moment. If the wounds are still the same after the activation, nothing followed the
 * fall.
 */
namespace Ostrovane.Tests;

public sealed class EnemyCardTests
{
    /// <summary>From afar it falls with its first step, from next to the fighter with its first blow.</summary>
    [Theory]
    [InlineData("Mack")]
    [InlineData("AhLong")]
    [InlineData("Kemono")]
    public void A_minion_that_falls_in_its_own_activation_does_no_more(string boss)
    {
        using var fight = Fight.Arcade(Enum.Parse<EnemyModel.BossId>(boss));
        fight.Place(fight.Fighter, 5, -3).Place(fight.Enemy, 0, 9).Only(fight.Game.GetLootDeck());
        fight.LeaveToChance();
        var trap = new Trap(fight.Game);
        fight.Game.GetMainCards().Add(trap);

        foreach (var id in new[] { 1, 6, 11 })
        {
            // The fighter stands at (5, -3), so row 5 is eight spaces away and row -2 is next to
            // him.
            foreach (var row in new[] { 5, -2 })
            {
                // This card is made only to learn the name by which the minion is dealt.
                var name = fight.Enemy.CreateCard(id, revealed: false, register: false).GetDisplayName();
                var minion = trap.Victim = fight.DealMinion(fight.Fighter, name, new CubeIndex(5, row));
                fight.Health(fight.Fighter, 100).Tokens(fight.Fighter);

                fight.Activate(minion);

                Assert.True(minion.GetMainCard().IsDiscarded(), $"{name} from row {row}");
                Assert.Equal((null, trap.WoundsAtFall), (fight.At(minion), fight.Fighter.GetWounds()));
            }
        }
    }

    /// <summary>Defeats a minion as soon as anything moves or the fighter is wounded.</summary>
    private sealed class Trap(GameManager game) : CardModel(game, 0, CardType.Special, revealed: true)
    {
        public MinionModel Victim { get; set; } = null!;

        /// <summary>The fighter's, with those of the blow that set the trap off.</summary>
        public int WoundsAtFall { get; private set; }

        public override string GetRefName() => nameof(Trap);

        public override string GetDisplayName() => "TRAP";

        /// <summary>
        /// Only real moves count; being placed on the board does not spring the trap.
        /// </summary>
        public override Task HandleTokenMoved(BoardToken token, Hex? fromHex, Hex? toHex, bool isMove) => isMove ? Spring(0) : Task.CompletedTask;

        public override async Task<int> HandleCharacterWounded(CharacterModel character, int wounds)
        {
            // The victim's own wounds are reported here too and must not spring the trap again.
            if (character is FighterModel)
                await Spring(wounds);
            return wounds;
        }

        private async Task Spring(int wounds)
        {
            // Without this, a blow after the fall would overwrite WoundsAtFall, and the test could
            // not notice it.
            if (Victim.GetHealth() == 0)
                return;

            // The blow is not yet part of GetWounds while it is being handled, so it is added: 0
            // wounds and a blow of 2 give 2.
            WoundsAtFall = _gameManager.GetFighters()[0].GetWounds() + wounds;
            await Victim.AddWounds(Victim.GetHealth());
        }
    }
}
