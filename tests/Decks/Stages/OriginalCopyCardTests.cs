/*
 * Plays a two-fighter game on the cloning stage and checks how clones gain power, wake as minions,
 * are beaten and return to their tanks. xUnit builds a new instance, and so a new fight, for each
 * test. A test prepares clones with Treat or Wake, drives the game through _fight, with expected
 * prompts and answers as trailing arguments, and compares the resulting state. Waiting and
 * WithSerum query the stage whenever they are read, so their contents change as clones leave and
 * return.
 */
using static Ostrovane.Decks.OriginalCopyCard.CardRef;
using static Ostrovane.Model.CardModel.CardColor;
using static Ostrovane.Model.FighterModel.FighterId;

namespace Ostrovane.Tests;

/// <summary>BORIS is cloned in the tanks on 2,3, 5,-2, 2,6, 8,3 and 8,0. The terminals next to them are on 3,2, 5,-1, 3,5, 7,3 and 7,0.</summary>
public sealed class OriginalCopyCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(new Lineup
    {
        Stage = StageModel.StageId.OriginalCopy,
        Fighters = [Kyoryu, Max],
        Answers = [TheBrotherhoodCard.CardRef.Boris],
    });

    private OriginalCopyCard Rules => (OriginalCopyCard)_fight.Stage.GetMainCard();

    /// <summary>
    /// A woken clone is missing from this list until it is beaten, so index 0 can mean another
    /// clone after a wake. Clones that hold a serum are included; WithSerum narrows the list to
    /// them.
    /// </summary>
    private List<CardModel> Waiting => Rules.GetClonesInCloningArea(false, false);

    private List<CardModel> WithSerum => Rules.GetClonesInCloningArea(true, false);

    private FighterModel Friend => _fight.Fighters[1];

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void The_fifth_clone_that_wakes_loses_the_game()
    {
        Waiting.ForEach(clone => Treat(clone, power: 2));
        Assert.Empty(_fight.Board.GetMinionTokens());

        // Reaching 2 power alone puts no minion on the board; the stage turn does. Friend is
        // chosen three times among the answers, which accounts for his three minions against two
        // for the first fighter.
        _fight.StageTurn(Friend, "OK", "OK", Friend, "OK", "OK", Friend, "OK");

        Assert.Equal((2, 3), (_fight.Fighter.GetMinions().Count, Friend.GetMinions().Count));
        Assert.Equal((false, "5 clones are active."), _fight.Result);
    }

    [Fact]
    public void One_clone_gains_power_for_each_active_terminal_and_each_terminal_taken_gives_a_serum()
    {
        var clones = Waiting;
        // Three clones hold a serum, so two are left without one. That fits the prompts: two of
        // the three enemies next to terminals move, clones[4] is chosen for one serum, and
        // clones[3] gets the other without a question.
        clones[..3].ForEach(clone => Treat(clone, power: 0));
        _fight.ObjectiveOnBoard(Blue).SetActive(true);
        var (first, second) = (_fight.Minion(TheCartelCard.CardRef.Ignacio, 7, 4), _fight.Minion(TheCartelCard.CardRef.Ignacio, 3, 6));
        var third = _fight.Minion(TheCartelCard.CardRef.Ignacio, 7, -1);

        _fight.StageTurn(
            "Select 1 clone to gain power.", clones[1],
            "Select 2 enemies to move.", first, "Select 1 enemy to move.", second,
            "Select the clone to gain VANDAL SERUM.", clones[4]);

        Assert.Equal(((7, 3), (3, 5), (7, -1)), (_fight.At(first), _fight.At(second), _fight.At(third)));
        Assert.Equal([0, 1, 0, 0, 0], clones.Select(clone => clone.GetPower()));
        Assert.Equal(clones, WithSerum);
    }

    [Fact]
    public void A_beaten_clone_leaves_its_tokens_and_loot_and_clears_a_tank_for_itself()
    {
        var clone = Wake(Waiting[0]);
        // Friend occupies the tank at 2,3, so he has to be displaced to 1,3 for the beaten clone
        // to return there. The clone's two punch tokens end up with the fighter whose turn it is.
        _fight.Place(clone, 2, 1).Place(Friend, 2, 3).Tokens(clone, punch: 2).Turn(_fight.Fighter);

        _fight.Damage(clone, Attack.Type.Direct, 9, "Select the space to displace the token.", (1, 3));

        Assert.Equal(((2, 3), (1, 3)), (_fight.At(clone), _fight.At(Friend)));
        Assert.Equal((0, 0, 2), (clone.GetWounds(), clone.GetDefense(), _fight.Fighter.GetDefense()));
        Assert.Single(_fight.Fighter.GetCardsInLootArea());
        Assert.Equal((5, 1), (Waiting.Count, WithSerum.Count));
    }

    [Fact]
    public void No_blast_and_no_second_blow_reaches_a_clone_in_its_tank()
    {
        // The tuple is evaluated from left to right: the first clone has left the area by the
        // second read, so Waiting[0] is then a different one.
        var (beaten, asleep) = (Wake(Waiting[0]), Waiting[0].GetCharacter()!);
        _fight.Place(beaten, 2, 2).Tokens(asleep, punch: 1).Turn(_fight.Fighter);
        _fight.Damage(beaten, Attack.Type.Direct, 9);

        _fight.Damage(beaten, Attack.Type.Direct, 9);
        _fight.Damage(asleep, Attack.Type.General, 3);

        Assert.Equal((0, 0, 1), (beaten.GetWounds(), asleep.GetWounds(), asleep.GetDefense()));
        Assert.Single(_fight.Fighter.GetCardsInLootArea());
    }

    [Fact]
    public void A_clone_sent_back_while_its_reaction_is_due_holds_nobody_up_and_neither_walks_nor_attacks()
    {
        var clone = Wake(Waiting[0]);
        var card = (EnemyCard)clone.GetMainCard();
        _fight.Place(clone, 2, 2).Place(_fight.Fighter, 1, 3).Turn(_fight.Fighter, FighterModel.Phase.React);

        _fight.Damage(clone, Attack.Type.Direct, 9);
        // The clone is back in its tank at 2,3 by now. The walk must leave it there and the attack
        // must yield nothing, while the phase still passes from React to Draw.
        _fight.Walk(clone, [(1, 4)]);

        Assert.Empty(_fight.Run(card.DoAttack(targetCount: 1, targetRange: 1, diceCount: 2)));
        Assert.Equal(((2, 3), FighterModel.Phase.Draw), (_fight.At(clone), _fight.Fighter.GetPhase()));
    }

    [Fact]
    public void A_lost_game_does_not_wait_for_the_choice_among_enemies_next_to_terminals()
    {
        Waiting.ForEach(clone => Treat(clone, power: 2));
        foreach (var (x, y) in new[] { (7, 4), (3, 6), (7, -1) })
            _fight.Minion(TheCartelCard.CardRef.Ignacio, x, y);
        // Three enemies next to terminals would call for a choice, and the activation below is
        // given no answer for it.
        _fight.LeaveToChance();

        _fight.Activate(_fight.Stage);

        Assert.Equal((false, "5 clones are active."), _fight.Result);
        Assert.False(_fight.Game.Session.IsActing(Rules));
    }

    [Fact]
    public void A_minion_of_a_third_faction_is_no_clone()
    {
        _fight.Game.AddHiddenCharacter(new EnemyModel(_fight.Game, EnemyModel.EnemyId.TheGoldenDragons));
        var stranger = _fight.Minion((TheGoldenDragonsCard.CardRef)1, 9, 1);

        _fight.Damage(stranger, Attack.Type.Direct, 20);

        Assert.True(stranger.GetMainCard().IsDiscarded());
        Assert.Equal(5, Waiting.Count);
    }

    [Fact]
    public void A_terminal_turns_a_clone_on_the_boss_and_takes_its_serum_back()
    {
        var clone = Wake(Waiting[0]);
        _fight.ObjectiveOnBoard(Red).SetActive(true);
        _fight.Place(clone, 2, 2).Place(_fight.Fighter, 5, -1).Tokens(_fight.Enemy).Turn(_fight.Fighter);

        _fight.Dice("punch kick").Interact(Rules.GetCardInPlay(ComputerTerminals)!);

        // The two dice give the boss two wounds. The clone returns to its tank as after a defeat,
        // but gives up its serum, so WithSerum is 0 instead of 1.
        Assert.Equal((2, (2, 3)), (_fight.Enemy.GetWounds(), _fight.At(clone)));
        Assert.Equal((5, 0), (Waiting.Count, WithSerum.Count));
        Assert.False(_fight.ObjectiveOnBoard(Red).IsActive());
    }

    [Fact]
    public void Directives_are_given_once_each_and_end_with_the_game()
    {
        var clone = Wake(Waiting[0]);
        var access = _fight.Reveal(DirectiveProgrammingAccess);
        _fight.Place(clone, 5, 5).Place(_fight.Fighter, 5, -1).Health(_fight.Enemy, 1).Tokens(_fight.Enemy).Turn(_fight.Fighter);

        _fight.Dice("punch kick").Interact(access, "DRAW CARDS", "No fighters in range of the clone.", "OK", "ATTACK");

        Assert.True(_fight.Result?.IsVictory);
        _fight.Screen.Advance(3);
        Assert.True(access.IsDiscarded());
    }

    /// <summary>
    /// With one clone treated, the first waiting clone ends at 2 power; with two it ends at 1. The
    /// extra point is the mark of the further card.
    /// </summary>
    [Theory]
    [InlineData(1, 2)]
    [InlineData(2, 1)]
    public void ACCELERATED_MUTATION_draws_another_card_unless_it_feeds_two_clones(int treated, int power)
    {
        Waiting[..treated].ForEach(clone => Treat(clone, power: 0));
        _fight.Stack(ExperimentalSerums, DevotedSubjects);

        _fight.Reveal(AcceleratedMutation);

        Assert.Equal(power, Waiting[0].GetPower());
    }

    [Fact]
    public void DEADLY_SECURITY_PROTOCOLS_takes_a_token_or_wounds_near_a_terminal()
    {
        _fight.Place(_fight.Fighter, 3, 0).Place(Friend, 7, -2).Place(_fight.Enemy, 7, 4).Tokens(Friend, kick: 2).Tokens(_fight.Enemy);

        _fight.Reveal(DeadlySecurityProtocols);

        Assert.Equal((3, 0, 1, 1), (_fight.Fighter.GetWounds(), Friend.GetWounds(), Friend.GetDefense(), _fight.Enemy.GetDefense()));
    }

    [Fact]
    public void Clones_and_serums_survive_undo_and_continuing()
    {
        Wake(Waiting[0]);
        Treat(Waiting[0], power: 1);
        _fight.Place(_fight.Fighter.GetMinions()[0], 2, 2);
        _fight.Damage(_fight.Fighter.GetMinions()[0], Attack.Type.Direct, 9);

        // Undo takes back the defeat: the first clone is awake again and four wait, one of them
        // treated. Beating it after the reload shows that it is still known as a clone, since it
        // rejoins the four and brings its own serum.
        _fight.Undo();
        _fight.SaveAndContinue();

        Assert.Equal((4, 1), (Waiting.Count, Assert.Single(WithSerum).GetPower()));
        Assert.Equal(5, _fight.Board.GetHexes(Hex.SpecialType.Stage).Count);
        _fight.Damage(Assert.Single(_fight.Board.GetMinionTokens()).GetCharacter()!, Attack.Type.Direct, 9);
        Assert.Equal((5, 2), (Waiting.Count, WithSerum.Count));
    }

    /// <summary>
    /// Attaches a serum that lies in no area, then sets the power. Such a serum must exist, because
    /// Find returns null when there is none left.
    /// </summary>
    private void Treat(CardModel clone, int power)
    {
        clone.AddAttachedCard(_fight.Cards(VandalSerum).Find(serum => serum.GetAssignedArea() == null)!);
        _fight.Run(clone.SetPower(power));
    }

    /// <summary>
    /// Brings a waiting clone to 2 power and reveals DevotedSubjects, answering with the first
    /// fighter, who receives the minion. The clone keeps the serum from Treat, which a later defeat
    /// leaves with it.
    /// </summary>
    private CharacterModel Wake(CardModel clone)
    {
        Treat(clone, power: 2);
        _fight.Reveal(DevotedSubjects, _fight.Fighter, "OK");
        return clone.GetCharacter()!;
    }
}
