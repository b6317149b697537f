/*
 * Plays the Jackal's cards in scripted fights and compares the state that is left. xUnit makes a
 * new instance for each test, so the constructor lays out a fresh fight and Dispose ends it. A
 * test sets wounds, tokens and cards, often attaches the possession with Possess, fixes the dice
 * before the play that rolls them, and hands over the player's answers in the order of the
 * prompts. The clone test builds a fight of its own because it needs another stage.
 */
using static Ostrovane.Decks.JackalCard.CardRef;
using Cartel = Ostrovane.Decks.TheCartelCard.CardRef;

namespace Ostrovane.Tests;

public sealed class JackalCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(FighterModel.FighterId.Jackal, FighterModel.FighterId.Kyoryu);

    public JackalCardTests() => _fight.Crates().Place(Jackal, 4, 0).Place(Friend, 0, 0).Place(Boss, 10, 0);

    private FighterModel Jackal => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    public void Dispose() => _fight.Dispose();

    /// <summary>
    /// Goes through the main card on each read, so it stays valid after continuing or an undo. Null
    /// means that nobody is possessed.
    /// </summary>
    private CharacterModel? Possessed => ((JackalCard)Jackal.GetMainCard()).GetPossessedEnemy();

    [Fact]
    public void Influence_possesses_an_enemy_and_lets_a_friend_play_out_of_turn()
    {
        var minion = _fight.Minion(Cartel.Tyrone, 8, 0);
        var tactic = _fight.Hand(KyoryuCard.CardRef.Shockwave);

        _fight.Action(Jackal.GetMainCard(), "KICK", "DONE", Friend, "INFLUENCE: Select the card to play from KYORYU's hand.", tactic);

        Assert.Equal((minion, 2, 1), (Possessed, minion.GetDefense(), Jackal.GetDefense(Defense.Type.Kick)));
        Assert.Contains(tactic, Friend.GetCardsInPlayArea());
        Assert.Equal((true, false), (Jackal.GetToken().IsEngaged(), minion.GetToken()!.IsEngaged()));
        Assert.Equal((true, false), (Jackal.CanPlayCard(), Friend.IsBonusAction()));
    }

    [Fact]
    public void Dominate_reaches_the_possessed_enemy_anywhere_and_heals_by_its_wounds()
    {
        Possess(Boss);
        _fight.Power(Jackal, 0, isCharged: true).Wounds(Jackal, 5).Tokens(Boss, 1, 0, 0);

        // Three hits less the boss's one defense make 2 wounds, and the Jackal heals by the same
        // number: 5 - 2 = 3.
        _fight.Dice("hit hit hit").Action(Jackal.GetMainCard());

        Assert.Equal((2, 3), (Boss.GetWounds(), Jackal.GetWounds()));
    }

    [Fact]
    public void The_possession_survives_continuing_and_comes_back_with_an_undo()
    {
        var minion = _fight.Minion(Cartel.Ignacio, 8, 0);
        _fight.Wounds(minion, 4);
        Possess(minion);
        _fight.InPlay(MindSpike);
        _fight.Hand(ForcedDirective);
        _fight.SaveAndContinue();
        Assert.Equal("IGNACIO", Possessed?.GetDisplayName());

        _fight.Feint(_fight.Card(MindSpike));
        Assert.Null(Possessed);
        Assert.Equal("POSSESSION", Assert.Single(Jackal.GetMainCard().GetAttachments()).GetDisplayName());
        Assert.False(_fight.Card(ForcedDirective).CanPlayCard());

        _fight.Undo();
        // Compares with the character now on the board, since the local minion dates from before
        // the game was continued and undone.
        Assert.Same(_fight.Board.GetMinionTokens()[0].GetCharacter(), Possessed);
        Assert.True(_fight.Card(ForcedDirective).CanPlayCard());
    }

    [Fact]
    public void A_possessed_minion_activates_once_and_stays_possessed()
    {
        var (first, second) = (_fight.Minion(Cartel.Ignacio, 10, 2), _fight.Minion(Cartel.Ignacio, 11, 2));
        Possess(first);

        _fight.React(Jackal);

        // The color tells the two copies of Ignacio apart in the log, and Assert.Single fails on a
        // second activation as well as on a missing one.
        Assert.All([first, second], minion => Assert.Single(_fight.Screen.Log, line => line.EndsWith($"({minion.GetMainCard().GetColor()}) Activate")));
        Assert.Same(first, Possessed);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 2)]
    public void A_directed_enemy_attacks_its_neighbours_with_its_own_dice(bool isUpgraded, int woundsOfBoss)
    {
        var (puppet, victim) = (_fight.Minion(Cartel.Ignacio, 7, 0), _fight.Minion(Cartel.Ignacio, 9, 1));
        _fight.Tokens(victim, 0, 0, 0);
        Possess(puppet);

        // The puppet walks from (7, 0) to (9, 0), next to both the boss and the victim. The basic
        // card then asks for one target; the upgraded one strikes both for 2 without asking, hence
        // its shorter list of answers.
        _fight.Dice("punch kick").Play(_fight.Hand(ForcedDirective, isUpgraded), isUpgraded ? [(9, 0)] : [(9, 0), victim]);

        Assert.Equal((2, woundsOfBoss), (victim.GetWounds(), Boss.GetWounds()));
    }

    [Fact]
    public void An_effect_goes_on_when_it_has_defeated_the_possessed_enemy()
    {
        var puppet = _fight.Minion(Cartel.Ignacio, 7, 0);
        _fight.Wounds(puppet, 5).Tokens(puppet, 0, 0, 0);
        Possess(puppet);

        // The two hits finish the puppet, yet the same play still wounds the boss, so an effect
        // must cope with the possession ending halfway through.
        _fight.Dice("hit hit").Play(_fight.Hand(TightenTheReins), "DONE");

        Assert.Equal((null, 2), (Possessed, Boss.GetWounds()));
    }

    [Fact]
    public void An_ability_played_past_its_gate_does_nothing()
    {
        var ability = _fight.Hand(TightenTheReins);

        _fight.Action(Jackal.GetMainCard(), Jackal, ability);

        Assert.Equal((true, true), (ability.IsDiscarded(), Jackal.CanPlayCard()));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(5, 2)]
    public void Dread_spreads_from_a_target_that_is_still_possessed(int wounds, int defenseOfBoss)
    {
        var puppet = _fight.Minion(Cartel.Ignacio, 8, 0);
        _fight.Wounds(puppet, wounds).Tokens(puppet, 0, 0, 0).Tokens(Boss, 2, 0, 0);
        Possess(puppet);

        // An unhurt puppet survives the hits, and the boss loses one of his 2 defense. With 5
        // wounds the puppet falls, the possession ends, and the boss keeps both.
        _fight.Dice("hit hit").Play(_fight.Hand(GraspingDread));

        Assert.Equal(defenseOfBoss, Boss.GetDefense());
    }

    [Fact]
    public void A_growing_presence_drains_defense_and_then_heals()
    {
        Possess(Boss);
        _fight.InPlay(GrowingPresence, isUpgraded: true);
        _fight.InPlay(GrowingPresence);

        _fight.Tokens(Boss, 0, 1, 0).Wounds(Jackal, 3);
        // Of the two copies, one moves the boss's only defense to the Jackal; the other finds none
        // left and heals him from 3 wounds to 2.
        _fight.StartTurn(Jackal);

        Assert.Equal((0, 1, 2), (Boss.GetDefense(), Jackal.GetDefense(), Jackal.GetWounds()));
    }

    [Fact]
    public void Biopsychic_trades_a_card_in_hand_for_a_discarded_one()
    {
        var (held, discarded) = (_fight.Hand(KyoryuCard.CardRef.Skystrike), _fight.Discarded(KyoryuCard.CardRef.Shockwave));

        _fight.Exhaust(_fight.InPlay(Biopsychic), Friend, held, discarded);

        Assert.Equal([discarded], Friend.GetCardsInHand());
        Assert.Equal([held], Friend.GetDeck().GetDiscardedCards());
    }

    /// <summary>
    /// Skips the action with its questions and attaches the card directly. The possession must
    /// exist at this point, or the null-forgiving operator hides a null.
    /// </summary>
    private void Possess(CharacterModel enemy) => enemy.GetMainCard().AddAttachedCard(((JackalCard)Jackal.GetMainCard()).GetPossession()!);
}

public sealed class JackalCardCloneTests
{
    [Fact]
    public void A_defeated_clone_takes_no_possession_back_into_its_tank()
    {
        var lineup = new Lineup { Fighters = [FighterModel.FighterId.Jackal], Stage = StageModel.StageId.OriginalCopy, Answers = ["JIN"] };
        using var fight = Fight.Arcade(lineup).LeaveToChance();
        var (jackal, clone) = ((JackalCard)fight.Fighter.GetMainCard(), fight.Stage.GetCardsOfType(CardModel.CardType.Minion)[0]);
        fight.Fighter.AddCardToThreatArea(clone);
        clone.AddAttachedCard(jackal.GetPossession()!);

        // The blow has to defeat the clone outright, because the test is about the clone returning
        // to the stage's play area without the possession still attached.
        fight.Damage(jackal.GetPossessedEnemy()!, Attack.Type.Direct, 99);

        Assert.Contains(clone, fight.Stage.GetCardsInPlayArea());
        Assert.Null(jackal.GetPossessedEnemy());
    }
}
