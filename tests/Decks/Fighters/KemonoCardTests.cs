/*
 * Plays Kemono's cards in scripted fights, following the current that is kept as a counter on his
 * cards in play. Current is placed, spent for damage, or used up to heal him when he becomes
 * charged, and several tests change the game while such an effect is still waiting. The
 * constructor sets Kemono beside the boss in a fight made anew for each test. Answers go in prompt
 * order, and a prompt's text may stand among them to pin down its wording.
 */
using static Ostrovane.Decks.KemonoCard.CardRef;
using Cartel = Ostrovane.Decks.TheCartelCard.CardRef;

namespace Ostrovane.Tests;

public sealed class KemonoCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(FighterModel.FighterId.Kemono, FighterModel.FighterId.Max);

    public KemonoCardTests() => _fight.Crates().Place(Kemono, 4, 0).Place(Friend, 0, 0).Place(Boss, 5, 0);

    private FighterModel Kemono => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void Current_fills_the_surge_cards_and_then_hurts()
    {
        var (aura, lashes) = (_fight.InPlay(ElectricAura, counter: 3), _fight.InPlay(LambentLashes, counter: 1));

        // Refused, chosen, placed without a choice, without room.
        _fight.Dice("crit hit hit hit").Play(_fight.Hand(TheRack), "DONE", aura);

        // The refused current costs a wound, the chosen one takes the aura from 3 to 4, the next
        // goes to the lashes as the only card with room, and the last finds none and costs the
        // second wound.
        Assert.Equal((4, 2, 2), (aura.GetGenericCounter(), lashes.GetGenericCounter(), Kemono.GetWounds()));
    }

    [Fact]
    public void The_sixth_slap_is_the_last()
    {
        // The first slap needs no answer and each YES adds one, so five of them make six. Each
        // slap also wounds Kemono once.
        _fight.AllDice().Play(_fight.Hand(SextupleSlap), "YES", "YES", "YES", "YES", "1 attack remaining. Attack again?", "YES");

        Assert.Equal((6, 6), (Boss.GetWounds(), Kemono.GetWounds()));
    }

    [Fact]
    public void Nothing_hurts_after_the_winning_blow()
    {
        _fight.Health(Boss, 1).Health(Kemono, 1);

        // Kemono has 1 health as well, so the slap's cost to himself would defeat him if it were
        // still paid after the boss has fallen.
        _fight.Dice("hit").Play(_fight.Hand(SextupleSlap));

        Assert.Equal((true, 1), (_fight.Result?.IsVictory, Kemono.GetHealth()));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 2)]
    [InlineData(5, 3)]
    public void A_charge_heals_for_up_to_three_current(int wounds, int spent)
    {
        var aura = _fight.InPlay(ElectricAura, counter: 4);
        _fight.Power(Kemono, 4).Wounds(Kemono, wounds);

        // Each current spent is one answer and heals one wound. With 5 wounds and 4 current it
        // stops at three, leaving 2 wounds and 1 current; unhurt, he is asked nothing.
        _fight.Exhaust(_fight.InPlay(LambentLashes), [.. Enumerable.Repeat<Answer>(aura, spent)]);

        Assert.Equal((wounds - spent, 4 - spent), (Kemono.GetWounds(), aura.GetGenericCounter()));
        // The healing is logged once as a total, not once for each current.
        Assert.Equal(spent > 0 ? [$"KEMONO Wounds -{spent}"] : [], _fight.Screen.Log.Where(line => line.Contains("Wounds -")));
    }

    [Fact]
    public void The_action_that_charges_and_its_heal_are_one_move()
    {
        _fight.InPlay(ElectricAura, counter: 2);
        _fight.InPlay(LambentLashes);
        _fight.Power(Kemono, 4).Wounds(Kemono, 1);
        _fight.SaveAndContinue();

        // By the real buttons, which take the snapshots.
        _fight.Game.ZoomCard(_fight.Card(LambentLashes));
        _fight.Press("EXHAUST", ElectricAura);
        // The latest snapshot must already contain the heal. Otherwise the single undo below would
        // take back the heal alone and leave Kemono charged.
        Assert.Equal(new GameSaveData(_fight.Game).ToString(), _fight.Game.GetGameSnapshots()[^1].ToString());
        Assert.Equal((true, 0, 1), State());

        _fight.Undo();
        Assert.Equal((false, 1, 2), State());

        (bool, int, int) State() => (Kemono.IsCharged(), Kemono.GetWounds(), _fight.Card(ElectricAura).GetGenericCounter());
    }

    [Fact]
    public void Lashing_out_spends_current_on_every_enemy_in_range()
    {
        var (minion, channel) = (_fight.Minion(Cartel.Ignacio, 8, 0), _fight.InPlay(ChanneledStatic, counter: 3));
        _fight.Power(Kemono, 0, isCharged: true).Tokens(minion, 0, 0, 0);

        // Two of the three current are added to the three hits, giving 5 wounds to each enemy. The
        // last one goes after DONE, with the YES that exhausts the card.
        _fight.Dice("hit hit hit").Action(Kemono.GetMainCard(), channel, channel, "DONE", "YES");

        Assert.Equal((5, 5), (Boss.GetWounds(), minion.GetWounds()));
        Assert.Equal((0, true, false), (channel.GetGenericCounter(), channel.IsExhausted(), Kemono.IsCharged()));
    }

    [Theory]
    [InlineData(nameof(LambentLashes), 2)]
    [InlineData(nameof(ChanneledStatic), 1)]
    public void Only_static_can_be_blocked(string kind, int wounds)
    {
        _fight.Tokens(Boss, 0, 1, 0);

        // Two current meet one defense: the lashes ignore it and deal 2, the static loses one and
        // deals 1.
        _fight.Feint(_fight.InPlay(Enum.Parse<KemonoCard.CardRef>(kind), counter: 2));

        Assert.Equal(wounds, Boss.GetWounds());
    }

    [Fact]
    public void Shock_and_awe_heals_no_uncharged_kemono_and_plays_another_card()
    {
        var (aura, lashes) = (_fight.InPlay(ElectricAura), _fight.InPlay(LambentLashes, counter: 2));
        _fight.Wounds(Kemono, 2).Stack(ChanneledStatic);

        _fight.Play(_fight.Hand(ShockAndAwe, isUpgraded: true), Kemono, ChanneledStatic);

        Assert.Equal((1, 2, 2, 1), (aura.GetGenericCounter(), lashes.GetGenericCounter(), Kemono.GetWounds(), Kemono.GetPower()));
        Assert.Contains(_fight.Card(ChanneledStatic), Kemono.GetCardsInPlayArea());
    }

    [Fact]
    public void Current_that_is_lost_while_the_charge_heal_waits_heals_nothing()
    {
        var (old, copy) = (_fight.InPlay(ElectricAura, counter: 2), _fight.Hand(ElectricAura));
        _fight.Power(Kemono, 4).Wounds(Kemono, 3);

        // The new copy replaces the old aura while the heal is pending. Choosing the old one then
        // pays nothing, because its current left play with it, and the 3 wounds stay.
        _fight.Play(_fight.Hand(ShockAndAwe, isUpgraded: true), Kemono, copy, old);

        Assert.Equal((true, 3), (old.IsDiscarded(), Kemono.GetWounds()));
    }

    [Fact]
    public void A_charge_that_is_spent_while_it_heals_costs_no_more_current()
    {
        var (aura, _) = (_fight.InPlay(ElectricAura, counter: 4), _fight.InPlay(LambentLashes, counter: 1));
        _fight.Power(Kemono, 0, isCharged: true).Wounds(Kemono, 3);
        // Started without waiting for it, so that the test can step in between two answers.
        Kemono.GetMainCard().FighterCharged().Forget();
        Assert.True(Prompt.Find(_fight.Screen.Advance(1))!.Give(aura));

        _fight.Screen.Advance(2);
        // The charge has to go after the first current is paid and before the second answer is
        // given. Only the first one then counts: current 4 to 3, wounds 3 to 2.
        Kemono.RemoveCharged();
        _fight.Run(Task.CompletedTask, aura);

        Assert.Equal((3, 2), (aura.GetGenericCounter(), Kemono.GetWounds()));
    }

    [Fact]
    public void A_card_that_is_being_played_does_not_count_against_the_hand_size_limit()
    {
        var held = _fight.Hand(TheRack);
        Kemono.SetHandSizeLimit(1);

        // Two cards are in hand when the play begins, one over the limit of 1, and the play ends
        // with exactly the one allowed.
        _fight.Play(_fight.Hand(ShockAndAwe), Kemono, held, "DONE");

        Assert.Equal((1, false), (Kemono.GetCardsInHand().Count, Kemono.CanPlayCard()));
    }

    [Fact]
    public void The_field_shares_out_a_token_for_each_current_until_the_game_is_over()
    {
        _fight.InPlay(ElectricAura, counter: 3);

        _fight.Play(_fight.Hand(NeutralizingField), Friend, Kemono, "Select the fighter to gain defense (1 remaining).", Friend);
        Assert.Equal((1, 2), (Kemono.GetDefense(), Friend.GetDefense()));

        var late = _fight.Hand(NeutralizingField);
        _fight.Damage(Boss, Attack.Type.Direct, Boss.GetHealth());
        // The boss is defeated before this copy is played, so its three current must hand out
        // nothing and both defenses stay as they were.
        _fight.Run(late.DoPlayCard(null));
        Assert.Equal((1, 2), (Kemono.GetDefense(), Friend.GetDefense()));
    }
}
