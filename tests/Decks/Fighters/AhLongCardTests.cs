/*
 * Checks Ah Long as a fighter, whose cards can be attached to enemies as banes that are set off or
 * spent later. The constructor puts Long beside a boss stripped of his tokens, so that wounds can
 * be counted directly. Tests use `Attach` for banes that should already be there, then play or
 * exhaust a card with the answers in the order in which the prompts come, and compare
 * `GetBaneCards` with the discard pile. The second class builds fights with a stage, where an
 * enemy can fall without its card being discarded.
 */
using static Ostrovane.Decks.AhLongCard.CardRef;
using static Ostrovane.Decks.TheBrotherhoodCard.CardRef;

namespace Ostrovane.Tests;

public sealed class AhLongCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(EnemyModel.BossId.Dmitri, FighterModel.FighterId.AhLong, FighterModel.FighterId.Max);

    public AhLongCardTests() => _fight.Place(Long, 4, 0).Place(Friend, 0, 0).Place(Boss, 5, 0).Tokens(Boss);

    private FighterModel Long => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void Banes_stay_on_their_minion_across_undo_and_continuing_and_fall_with_it()
    {
        // The boss moves away so that Drago, who takes his place beside Long, is the one attacked
        // and given banes.
        _fight.Place(Boss, 9, 2).Minion(Drago, 5, 0);
        _fight.Hand(DragonsDue, isUpgraded: true);
        _fight.Dice("hit hit").Action(Long.GetMainCard(), "KICK", DragonsDue);
        _fight.Exhaust(_fight.InPlay(PathToPurity));
        // Undo takes back the first use of the card, so repeating it must leave one new bane and
        // not two.
        _fight.Undo();
        _fight.Exhaust(_fight.Card(PathToPurity));
        _fight.SaveAndContinue();

        // Drago and his banes are fetched after continuing, since the asserts are about the
        // restored fight.
        var drago = Long.GetMinions()[0];
        var banes = AhLongCard.GetBaneCards(drago);
        Assert.Equal(["DRAGON'S DUE", "NEUTRALIZING CHOKE"], banes.Select(card => card.GetDisplayName()));
        Assert.All(banes, bane => Assert.NotNull(bane.GetMiniSprite()));

        _fight.Tokens(drago).Health(drago, 3).Wounds(Long, 5);
        _fight.Exhaust(_fight.InPlay(Judgement), drago, DragonsDue);
        Assert.Equal((0, 2), (drago.GetHealth(), Long.GetWounds()));
        // `Assert.Equal` compares the order too: the later bane reaches the pile before the
        // earlier one.
        Assert.Equal([banes[1], banes[0]], Long.GetDeck().GetDiscardedCards());
    }

    [Fact]
    public void Nothing_is_attached_to_an_enemy_that_the_attack_has_defeated()
    {
        // One health lets the kick defeat Boris before a card could be attached. Instead, a card
        // ends up in Long's hand, and it is played against a second Boris with the same outcome.
        _fight.Place(Boss, 9, 2).Health(_fight.Minion(Boris, 5, 0), 1);
        _fight.Dice("hit hit").Action(Long.GetMainCard(), "KICK");
        _fight.Health(_fight.Minion(Boris, 3, 0), 1);
        _fight.Run(Assert.Single(Long.GetCardsInLootArea()).Discard());

        _fight.Dice("hit hit").Play(Assert.Single(Long.GetCardsInHand()));

        // The played card is the single one in the discard pile, which shows that it did not
        // vanish with its target.
        Assert.Equal((23, 1), (Long.GetDeck().GetDeckCardIds().Count, Long.GetDeck().GetDiscardedCards().Count));
    }

    [Fact]
    public void A_unique_tactic_replaces_its_copy_in_play_or_on_an_enemy()
    {
        var (first, second, third) = (_fight.Attach(Judgement, Boss), _fight.Hand(Judgement), _fight.Hand(Judgement));

        // The copy on the boss goes when the second is played; the second, now in play, goes when
        // the third is attached. Thus both places are checked for copies.
        _fight.Play(second);
        Assert.True(first.IsDiscarded());

        _fight.StartTurn(Long, "JUDGEMENT: Select the card to attach to the target.", third);
        Assert.True(second.IsDiscarded());
        Assert.Equal([third], AhLongCard.GetBaneCards(Boss));
    }

    [Fact]
    public void Banes_add_dice_to_dragons_due_and_discarded_ones_to_armor_breaker()
    {
        var drago = _fight.Minion(Drago, 8, 0);
        var (first, second, third) = (_fight.Attach(Judgement, Boss), _fight.Attach(DivineFocus, Boss), _fight.Attach(PathToPurity, drago));

        _fight.Dice("hit hit hit hit").Play(_fight.Hand(DragonsDue), Friend);
        _fight.Turn(Long);
        // The answers name an enemy, then its banes, then "DONE" before the next enemy. Four hits
        // from each of the two cards make eight wounds, and the bane that was not chosen stays on
        // the boss.
        _fight.Dice("hit hit hit hit").Play(_fight.Hand(ArmorBreaker), Boss, first, "DONE", drago, third, "DONE");

        Assert.Equal((8, 1), (Boss.GetWounds(), Friend.GetCardsInHand().Count));
        Assert.Equal([second], AhLongCard.GetBaneCards(Boss));
    }

    [Fact]
    public void Suffer_the_divine_sets_off_every_bane_of_one_enemy()
    {
        var drago = _fight.Minion(Drago, 8, 0);
        _fight.Attach(NeutralizingChoke, drago);
        // Four different banes lie on the boss and one on Drago. The answers below pick the boss
        // and then set his off in another order than they were attached, so the player decides the
        // sequence.
        Array.ForEach([Judgement, PathToPurity, SufferTheSins, ArmorBreaker], kind => _fight.Attach(kind, Boss));
        _fight.Place(Friend, 6, 0).Wounds(Friend, 6).Tokens(Boss, kick: 1).Tokens(drago).Power(Long, 0, isCharged: true);

        _fight.Dice("hit hit hit hit hit").Action(
            Long.GetMainCard(), "PUNCH", Boss,
            ArmorBreaker, "DONE",
            SufferTheSins, "Select the fighter to heal 5 damage.", Friend,
            Judgement, "CARD & POWER", "ATTACK",
            PathToPurity, "DISCARD");

        Assert.Equal((3 + 2 + 3, 2, 1), (Boss.GetWounds(), drago.GetWounds(), Friend.GetWounds()));
        // The charge is spent by this action. The one power comes from the "CARD & POWER" answer,
        // as Long began with none.
        Assert.Equal((1, 1, 2, false), (Long.GetDefense(), Long.GetPower(), Long.GetCardsInHand().Count, Long.IsCharged()));
    }

    /// <summary>
    /// Two banes lie on the boss. The plain card leaves one of them; the upgraded one asks for more
    /// answers, spends both and adds four wounds.
    /// </summary>
    [Theory]
    [InlineData(false, 1, 1)]
    [InlineData(true, 1 + 4, 0)]
    public void Directed_hatreds_bane_sets_off_the_others_and_spends_them(bool isUpgraded, int wounds, int left)
    {
        var (hatred, choke) = (_fight.Attach(DirectedHatred, Boss, isUpgraded), _fight.Attach(NeutralizingChoke, Boss));

        _fight.Exhaust(_fight.InPlay(Judgement), isUpgraded ? [Boss, hatred, choke, choke, hatred] : [Boss, hatred, choke]);

        Assert.Equal((wounds, left, 1), (Boss.GetWounds(), AhLongCard.GetBaneCards(Boss).Count, Long.GetPower()));
    }

    /// <summary>
    /// Two power pay for two cards, so DragonsDue stays in the discard pile. The plain card uses
    /// the power up, while the upgraded one leaves it at two.
    /// </summary>
    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 2)]
    public void Directed_hatred_attaches_a_card_for_each_power_and_is_not_offered_to_its_own_effect(bool isUpgraded, int power)
    {
        var (focus, choke) = (_fight.Discarded(DivineFocus), _fight.Discarded(NeutralizingChoke));
        _fight.Discarded(DragonsDue);
        _fight.Power(Long, 2);

        _fight.Play(_fight.Hand(DirectedHatred, isUpgraded), "DISCARD", focus, "DISCARD", choke, focus, Long, Long);

        Assert.Equal([focus, choke], AhLongCard.GetBaneCards(Boss));
        Assert.Equal((power, false), (Long.GetPower(), Long.CanPlayCard()));
    }

    [Fact]
    public void Divine_focus_spends_the_action_though_a_copy_replaces_it_meanwhile()
    {
        var (first, second) = (_fight.InPlay(DivineFocus), _fight.Hand(DivineFocus));

        // The second copy is attached in the middle of the first one's action, and uniqueness
        // discards the first while it is still resolving. The action must be spent all the same,
        // and the right to play a card must remain.
        _fight.Dice("hit hit").Action(first, Long, "ACTION", Long.GetMainCard(), "PUNCH", second);

        Assert.True(first.IsDiscarded());
        Assert.Equal((false, true), (Long.CanPerformAction(), Long.CanPlayCard()));
    }

    [Fact]
    public void A_bane_does_not_move_the_reactions_on()
    {
        var (first, second) = (_fight.Minion(Boris, 3, 0), _fight.Minion(Boris, 4, 1));
        _fight.Attach(Judgement, first);
        _fight.Attach(DragonsDue, second);

        // Both Boris minions stand beside Long and carry a bane. Six wounds and the draw phase
        // show that both attacked and that the reactions ended normally.
        _fight.AllDice().React(Long);

        Assert.Equal((6, FighterModel.Phase.Draw), (Long.GetWounds(), Long.GetPhase()));
    }
}

/// <summary>Enemies of the stages that fall without their card being discarded.</summary>
public sealed class AhLongOnStageTests
{
    [Fact]
    public void A_fallen_recruit_gives_his_banes_back()
    {
        using var fight = Fight.Arcade(EnemyModel.BossId.Dmitri, StageModel.StageId.RevodEvavevod, FighterModel.FighterId.AhLong);
        fight.LeaveToChance().Run(((RevodEvavevodCard)fight.Stage.GetMainCard()).Recruit(fight.Fighter.GetToken(), true));
        // The recruit is a special token of the stage, not a minion, so he is found through the
        // board.
        var recruit = Assert.Single(fight.Board.GetSpecialTokens(typeof(RevodEvavevodCard))).GetCharacter()!;
        var bane = fight.Attach(NeutralizingChoke, recruit);

        // Damage equal to his health makes him fall, and the bane must return to its owner's
        // discard pile.
        fight.Damage(recruit, Attack.Type.Direct, recruit.GetHealth());

        Assert.Equal([bane], fight.Fighter.GetDeck().GetDiscardedCards());
    }

    [Fact]
    public void Nothing_follows_a_defeated_clone_into_its_tank()
    {
        using var fight = Fight.Arcade(
            new Lineup { Fighters = [FighterModel.FighterId.AhLong], Stage = StageModel.StageId.OriginalCopy, Answers = ["ANASTASIA"] });
        var card = fight.Stage.GetCardsOfType(CardModel.CardType.Minion)[0];
        // The serum, the power and the reveal bring a clone out of the stage's minion card.
        card.AddAttachedCard(fight.Card(OriginalCopyCard.CardRef.VandalSerum));
        fight.LeaveToChance().Run(card.SetPower(2));
        fight.Reveal(OriginalCopyCard.CardRef.DevotedSubjects);
        var clone = Assert.Single(fight.Fighter.GetMinions());
        var bane = (AhLongCard)fight.Attach(NeutralizingChoke, clone);
        fight.Place(fight.Fighter, 2, 2).Place(clone, 3, 2).Tokens(clone).Health(clone, 1);

        // One health means that the attack defeats the clone, so the played card must not be
        // attached. Resolving the old bane afterwards must not wound it either.
        fight.AllDice().Play(fight.Hand(NeutralizingChoke));
        fight.Run(bane.ResolveBane());

        Assert.Equal([bane], AhLongCard.GetBaneCards(clone));
        // Zero wounds and a stage space show that the clone is back in its tank, restored, and
        // still carries just the earlier bane.
        Assert.Equal((0, Hex.SpecialType.Stage), (clone.GetWounds(), clone.GetToken()!.GetHex()!.GetSpecialType()));
    }
}
