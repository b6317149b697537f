/*
 * Tests a fighter who shares the board with illusions: tokens that can be hit, swapped with her or
 * replaced, and whose fall costs her a wound. AddIllusion puts them down and the Illusions list
 * reads their spaces back from the board, so tests follow both who stands where and in which order
 * they came. Several cases let illusions fall at the same moment or while a prompt is open, since
 * state shared between those running tasks is easily counted twice. HitAll creates that overlap.
 */
using static Ostrovane.Decks.ShadowCard.CardRef;
using Cartel = Ostrovane.Decks.TheCartelCard.CardRef;

namespace Ostrovane.Tests;

public sealed class ShadowCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(FighterModel.FighterId.Shadow, FighterModel.FighterId.Mack);

    public ShadowCardTests() => _fight.Crates().Place(Shadow, 5, 0).Place(_fight.Fighters[1], 0, 0).Place(Boss, 5, 1).Tokens(Boss);

    private FighterModel Shadow => _fight.Fighter;

    private EnemyModel Boss => _fight.Enemy;

    /// <summary>
    /// Read from the board on each use, so it stays right after an undo or a reload. A new illusion
    /// comes last, and one that swaps places with her keeps its position in the list.
    /// </summary>
    private List<(int X, int Y)?> Illusions => _fight.Board.GetSpecialTokens(typeof(ShadowCard)).ConvertAll(_fight.At);

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void A_fourth_illusion_takes_the_place_of_another_across_undo_and_continuing()
    {
        var (near, _, _) = (AddIllusion(6, 0), AddIllusion(2, 0), AddIllusion(8, 0));

        // Shadow at (5, 0) trades places with the illusion at (6, 0), the one at (2, 0) is removed
        // and a new one appears at (4, 1). This leaves (5, 0), (8, 0), (4, 1) in that order.
        _fight.AllDice().Action(Shadow.GetMainCard(), near, "Select the illusion to remove.", (2, 0), (4, 1), "KICK", "DONE");
        Assert.Equal(((6, 0), 1, 0), (_fight.At(Shadow), Shadow.GetDefense(), Shadow.GetWounds()));

        var lucille = _fight.Minion(Cartel.Lucille, 9, 0);
        // Lucille stands next to (8, 0) and fells that illusion, at the price of 1 wound for
        // Shadow. The undo below must bring back both the illusion and her health.
        _fight.Activate(lucille);
        Assert.Equal([(5, 0), (4, 1)], Illusions);
        Assert.Equal(1, Shadow.GetWounds());

        _fight.Undo();
        _fight.SaveAndContinue();
        Assert.Equal([(5, 0), (8, 0), (4, 1)], Illusions);
        Assert.Equal(0, Shadow.GetWounds());
    }

    [Fact]
    public void An_illusion_that_falls_while_a_friend_is_asked_is_whole_in_the_next_snapshot()
    {
        var illusion = AddIllusion(8, 0);
        _fight.InPlay(MackCard.CardRef.TemperedRage);

        _fight.Run(new Attack(Attack.Type.Punch, 1).ApplyDamage(_fight.Game, illusion), "SKIP");

        Assert.Equal((0, 1), (Illusions.Count, Shadow.GetWounds()));
        // A fresh save of the present state must equal the latest snapshot. They would differ if
        // the snapshot had been taken halfway, while the friend's prompt was still open.
        Assert.Equal(new GameSaveData(_fight.Game).ToString(), _fight.Game.GetGameSnapshots()[^1].ToString());
    }

    [Fact]
    public void Illusions_that_fall_together_ask_a_friend_for_his_rage_once()
    {
        CharacterModel[] illusions = [AddIllusion(8, 0), AddIllusion(6, 0), AddIllusion(2, 0)];
        _fight.InPlay(MackCard.CardRef.TemperedRage);
        var mercy = _fight.Fighters[1].GetMainCard();
        mercy.SetGenericCounter(1);

        _fight.Run(HitAll(illusions), "DRAW CARD");

        // Three illusions fall, but the counter rises only from 1 to 2 and a single card is drawn.
        Assert.Equal((2, 1), (mercy.GetGenericCounter(), Shadow.GetCardsInHand().Count));
    }

    [Fact]
    public void Illusions_that_fall_together_take_one_token_after_the_other_from_the_carrier_of_an_objective()
    {
        CharacterModel[] illusions = [AddIllusion(8, 0), AddIllusion(6, 0), AddIllusion(2, 0)];
        // Two tokens for three falls: each fall must see what the one before has left, so that the
        // last finds none. The 3 wounds still land in full.
        _fight.Tokens(Shadow, punch: 1, kick: 1).Carry(Shadow, CardModel.CardColor.Red);

        _fight.Run(HitAll(illusions), "KICK", "DONE", (4, 0));

        Assert.Equal((3, 0), (Shadow.GetWounds(), Shadow.GetDefense()));
        Assert.DoesNotContain(Shadow.GetCardsInPlayArea(), card => card.GetCardType() == CardModel.CardType.Objective);
    }

    [Fact]
    public void The_legion_gains_one_token_for_each_different_target()
    {
        var minion = _fight.Power(Shadow, 0, isCharged: true).Minion(Cartel.Ignacio, 9, 0);
        AddIllusion(6, 0);
        AddIllusion(8, 0);
        AddIllusion(2, 0);

        _fight.Dice("hit hit hit guard hit hit").Action(Shadow.GetMainCard(), "KICK", "KICK", "DONE");

        // Five hits from several figures split into 3 and 2 wounds, yet she gains only 2 tokens,
        // one for the boss and one for Ignacio.
        Assert.Equal((3, 2, 2, false), (Boss.GetWounds(), minion.GetWounds(), Shadow.GetDefense(), Shadow.IsCharged()));
    }

    [Fact]
    public void An_illusion_taken_back_during_a_shadestrike_does_not_attack()
    {
        var (removed, _) = (AddIllusion(6, 0), AddIllusion(2, 0));
        var card = _fight.Hand(Shadestrike, isUpgraded: true);
        AddIllusion(8, 0);

        _fight.Dice("hit hit hit").Play(card, removed, (4, 1), (8, 0));

        Assert.Equal([(2, 0), (8, 0), (4, 1)], Illusions);
        Assert.Equal(3, Boss.GetWounds());
    }

    [Fact]
    public void An_illusion_that_falls_before_its_turn_is_passed_over()
    {
        AddIllusion(9, 0);
        AddIllusion(7, -3);
        _fight.Place(Shadow, 2, 0).Place(Boss, 9, -2).InPlay(Cartel.OnAlert);

        // The first one startles Juan, who shoots the second.
        _fight.Play(_fight.Hand(OneWithTheDark), "MOVE", (9, -1), (7, -3));

        // The illusion from (9, 0) has stepped to (9, -1). The one at (7, -3) was shot before it
        // could move, which is Shadow's 1 wound.
        Assert.Equal([(9, -1)], Illusions);
        Assert.Equal(((2, 0), 1), (_fight.At(Shadow), Shadow.GetWounds()));
    }

    [Theory]
    [InlineData("SHADOW", 3, 1)]
    [InlineData("ILLUSION", 1, 0)]
    public void Lightsbane_lets_shadow_take_an_illusions_damage(string target, int wounds, int illusions)
    {
        _fight.InPlay(Lightsbane);

        // Taking the kick herself costs Shadow all 3 points but saves the illusion. Letting the
        // illusion take it costs her just the 1 wound for its fall.
        _fight.Damage(AddIllusion(8, 0), Attack.Type.Kick, 3, target);

        Assert.Equal((wounds, illusions), (Shadow.GetWounds(), Illusions.Count));
    }

    [Fact]
    public void A_shattered_self_cancels_an_attack_on_an_illusion_or_swaps_out_of_turn()
    {
        var (first, second) = (_fight.Hand(ShatteredSelf), _fight.Hand(ShatteredSelf));
        var minion = _fight.Place(Boss, 9, -3).Minion(Cartel.Lucille, 9, 0);
        AddIllusion(8, 0);

        _fight.Activate(minion, "SKIP", "DISCARD");
        Assert.Equal(((5, 0), false, true), (_fight.At(Shadow), first.IsDiscarded(), second.IsDiscarded()));

        _fight.Turn(Boss);
        _fight.Discard(first);
        Assert.Equal(((8, 0), (5, 0)), (_fight.At(Shadow), Illusions[0]));
    }

    [Fact]
    public void A_shattered_self_that_is_paying_for_a_swap_cancels_nothing()
    {
        var (card, illusion) = (_fight.Hand(ShatteredSelf), AddIllusion(8, 0));

        // Started but not awaited, so the card is still in the middle of its discard when the
        // attack arrives. Running the task at the end lets it finish before the fight is disposed.
        var swap = card.DoDiscard();

        Assert.False(_fight.Run(_fight.Game.CancelEnemyAttack(Boss, "JUAN", [illusion.GetToken()!])));
        _fight.Run(swap);
    }

    [Fact]
    public void Projections_strike_twice_with_shadow_and_keep_what_was_blocked()
    {
        _fight.Tokens(Boss, grapple: 2);

        _fight.Play(_fight.Hand(FocusedProjections), (7, 0), (6, 0));

        // Three points of damage in total: the 2 that were blocked become her grapple tokens, and
        // 1 gets through.
        Assert.Equal([0, 0, 2], Shadow.GetAllDefense());
        Assert.Equal(1, Boss.GetWounds());
    }

    /// <summary>
    /// WhenAll goes through the whole sequence first, so each attack starts before the others have
    /// finished and their prompts can overlap.
    /// </summary>
    private Task HitAll(CharacterModel[] figures) =>
        Task.WhenAll(figures.Select(figure => new Attack(Attack.Type.Punch, 1).ApplyDamage(_fight.Game, figure)));

    /// <summary>
    /// Runs the spawn to its end and hands back the figure, not the token. If no token came back,
    /// the call on it would throw here, in the setup.
    /// </summary>
    private CharacterModel AddIllusion(int x, int y) =>
        _fight.Run(((ShadowCard)Shadow.GetMainCard()).SpawnIllusion(_fight.Space(x, y)))!.GetCharacter()!;
}
