/*
 * Checks the stage that sends recruits against the fighter from a limited supply, which wounds the
 * boss when it runs out. The constructor puts the fighter at 1,5 and the boss at 11,2, and the
 * tests build on these places. Recruit brings in a recruit through the rules card and moves it to
 * the wanted space, which also takes one from the supply of 30. A separate class covers the set-up
 * for two fighters.
 */
using static Ostrovane.Decks.RevodEvavevodCard.CardRef;
using static Ostrovane.Model.CardModel;
using static Ostrovane.Model.FighterModel;

namespace Ostrovane.Tests;

public sealed class RevodEvavevodCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(EnemyModel.BossId.Juan, StageModel.StageId.RevodEvavevod);

    public RevodEvavevodCardTests() => _fight.Crates().Place(Fighter, 1, 5).Place(_fight.Enemy, 11, 2);

    private FighterModel Fighter => _fight.Fighter;

    private RevodEvavevodCard Rules => (RevodEvavevodCard)_fight.Stage.GetMainCard();

    private CardModel Supply => Rules.GetCardInPlay(FreshRecruits)!;

    /// <summary>
    /// The newest recruit comes last, which is why Recruits[^1] is read right after one has
    /// entered.
    /// </summary>
    private List<BoardToken> Recruits => _fight.Board.GetSpecialTokens(typeof(RevodEvavevodCard));

    /// <summary>
    /// Four spaces are blocked in the normal course of the game, and none while a recruit is
    /// entering with the recruit spaces open.
    /// </summary>
    private int BlockedSpaces => _fight.Board.GetHexes(Hex.SpecialType.BlockedSpace).Count;

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void Recruits_advance_and_attack_with_a_die_more_near_the_boss_and_then_another_one_enters()
    {
        _fight.Place(Fighter, 5, 2);
        var (near, far) = (Recruit(7, 2), Recruit(2, 2));
        _fight.Objective(CardColor.Blue, 5, 1, isActive: true);

        // The boss comes to within 3 spaces of the first recruit only.
        _fight.Dice("punch punch  kick  grapple grapple").Activate(Rules);

        // The first recruit ends exactly 3 spaces from the boss, the second 5, so one of them gets
        // the additional die. The supply is 30 - 3 = 27: two recruits from the preparation and the
        // one that enters at 5,6.
        Assert.Equal([(9, 2), (6, 2), (4, 2), (5, 6)], [_fight.At(_fight.Enemy), _fight.At(near), _fight.At(far), _fight.At(Recruits[^1])]);
        Assert.Equal((5, 27, 4), (Fighter.GetWounds(), Supply.GetGenericCounter(), BlockedSpaces));
    }

    [Fact]
    public void An_empty_supply_wounds_the_boss_and_so_wins_the_game()
    {
        Supply.SetGenericCounter(0);
        // The three punch tokens do not help the boss: the wounds from the empty supply pass them
        // by.
        _fight.Health(_fight.Enemy, 2).Tokens(_fight.Enemy, punch: 3);

        _fight.React(Fighter);

        Assert.Empty(Recruits);
        Assert.Equal((true, "JUAN has been defeated."), _fight.Result);
    }

    [Fact]
    public void A_beaten_recruit_returns_to_the_supply_and_his_excess_damage_can_be_spent_on_it()
    {
        var recruit = Recruit(2, 5);
        var finisher = _fight.InPlay(DemoralizingFinisher, holder: Fighter);
        var surrounded = _fight.Threat(Surrounded);
        _fight.Run(surrounded.SetPower(4));

        // One point defeats the recruit, who goes back to make 30 again, and 4 - 1 = 3 points are
        // left over. The finisher later spends these on the supply, which gives 30 - 3 = 27.
        _fight.Damage(recruit, Attack.Type.Kick, 4);
        Assert.Equal(30, Supply.GetGenericCounter());
        Assert.Empty(_fight.Game.GetRegisteredCards());
        Assert.True(surrounded.IsDiscarded());

        _fight.Feint(finisher);
        Assert.Equal(27, Supply.GetGenericCounter());
    }

    [Fact]
    public void An_exhausted_recruit_is_defeated_once()
    {
        var recruit = Recruit(2, 5);

        // Exhausting the recruit and then wounding him are two possible ways out. If both counted,
        // the supply would show 31.
        recruit.GetMainCard().SetExhausted(true);
        _fight.Damage(recruit, Attack.Type.Kick, 1);

        Assert.Empty(Recruits);
        Assert.Equal(30, Supply.GetGenericCounter());
    }

    [Fact]
    public void The_action_that_beats_the_up_and_comer_ends_only_after_his_defeat()
    {
        var upAndComer = _fight.Objective(CardColor.Blue, 2, 5, isActive: true);
        var crowbar = _fight.Carry(Fighter, CardColor.Red, isActive: false);
        _fight.Health(upAndComer.GetCharacter()!, 1).Tokens(_fight.Enemy);
        Supply.SetGenericCounter(1);

        // The shortfall waits for the player, who chooses between two shields.
        _fight.InPlay(TheCartelCard.CardRef.HumanShields);
        var shield = _fight.Minion(TheCartelCard.CardRef.Ignacio, 10, 2);
        _fight.Minion(TheCartelCard.CardRef.Ignacio, 11, 1);
        _fight.Tokens(shield);
        _fight.Dice("hit").Exhaust(crowbar, shield);

        Assert.Equal((0, 2), (Supply.GetGenericCounter(), shield.GetWounds()));
        Assert.Contains(1, _fight.Stage.GetDeck().GetDeckCardIds());
        // No snapshot may show a figure still on the board with as many wounds as health, or undo
        // could return to the moment between a fatal blow and its defeat. Figures without health
        // are left out, since 0 wounds would equal their maximum of 0.
        Assert.All(_fight.Game.GetGameSnapshots().SelectMany(snapshot => snapshot._characters), figure =>
            Assert.False(figure._maxHealth > 0 && figure._wounds == figure._maxHealth && figure._tokenLocationIndex != null));
    }

    [Fact]
    public void A_recruit_who_falls_before_his_turn_does_not_attack()
    {
        Recruit(2, 5);
        var second = Recruit(1, 6);
        _fight.Dice("punch");

        // The activation is started but not yet run to its end, so the second recruit falls while
        // it is under way. The one scripted die is then the first recruit's.
        var activation = Rules.DoActivate(null);
        _fight.Run(second.AddWounds(1));
        _fight.Run(activation);

        Assert.Equal(1, Fighter.GetWounds());
    }

    [Fact]
    public void In_the_editor_the_rules_card_places_a_recruit_and_keeps_its_activation()
    {
        _fight.Turn(_fight.Stage);
        _fight.Game.StartEditMode();

        _fight.Run(Rules.DoActivate(null));
        _fight.Game.EndEditMode();

        Assert.Equal((0, 4), _fight.At(Assert.Single(Recruits)));
        Assert.True(Rules.CanActivate());
    }

    [Fact]
    public void A_crowbar_costs_a_defense_token_and_hits_two()
    {
        var crowbar = _fight.Objective(CardColor.Red, 1, 5);
        Recruit(2, 5);
        Recruit(1, 6);
        _fight.Tokens(Fighter);
        // Without a defense token the crowbar cannot be picked up, although the fighter stands on
        // its space.
        Assert.False(crowbar.CanDoSpecial());

        _fight.Tokens(Fighter, kick: 1).Turn(Fighter);
        _fight.Special(crowbar);
        _fight.Dice("hit").Exhaust(crowbar);

        Assert.Empty(Recruits);
        Assert.Equal((0, null), (Fighter.GetDefense(), crowbar.GetToken()));
    }

    /// <summary>
    /// In the last case the fighter has just the 2 health that the price costs, so he falls to 0
    /// and gets no action, which keeps his defense at 0.
    /// </summary>
    [Theory]
    [InlineData(20, "YES, DEFEND", 2)]
    [InlineData(20, "NO", 0)]
    [InlineData(2, "YES", 0)]
    public void Edge_of_defeat_trades_wounds_for_an_action_if_the_fighter_lives(int health, string answers, int defense)
    {
        Recruit(2, 5);
        Recruit(1, 6);
        _fight.Health(Fighter, health).Tokens(Fighter);

        _fight.Reveal(EdgeOfDefeat, ["Should KYORYU suffer 2 damage to perform an action.", .. Answer.List(answers)]);

        Assert.Equal((answers == "NO" ? health : health - 2, defense), (Fighter.GetHealth(), Fighter.GetDefense()));
    }

    [Fact]
    public void Surrounded_costs_a_token_for_each_recruit_nearby_and_comes_once_to_a_fighter()
    {
        Recruit(3, 5);
        Recruit(4, 5);
        var surrounded = _fight.Reveal(Surrounded);
        _fight.Tokens(Fighter, punch: 3);

        // The recruits are two and three spaces from the fighter. He goes from 3 tokens to 2, so
        // one of them counts as nearby and the farther one does not.
        _fight.Activate(surrounded);

        Assert.Equal(2, Fighter.GetDefense());
        Assert.True(_fight.Reveal(Surrounded).IsDiscarded());
    }

    [Fact]
    public void Recruits_supply_and_blocked_spaces_outlast_undo_and_continuing()
    {
        _fight.React(Fighter);
        _fight.Damage(Recruits[0].GetCharacter()!, Attack.Type.Kick, 1);

        _fight.Undo();
        _fight.SaveAndContinue();

        Assert.Equal(((0, 4), 29, 4), (_fight.At(Assert.Single(Recruits)), Supply.GetGenericCounter(), BlockedSpaces));
        _fight.Damage(Recruits[0].GetCharacter()!, Attack.Type.Kick, 1);
        Assert.Equal(30, Supply.GetGenericCounter());
    }

    [Fact]
    public void A_game_left_while_the_recruit_spaces_are_open_blocks_nothing_in_the_next()
    {
        _fight.Place(Fighter, 2, 0);
        // The recruiting is left pending on purpose: the game is cleared while the spaces are
        // open. What remains of it must not block spaces afterwards, even when time moves on.
        Rules.Recruit(Fighter.GetToken(), isUnblockRecruitSpaces: true).Forget();
        _fight.Screen.Advance(0.5f);
        Assert.Equal(0, BlockedSpaces);

        _fight.Game.ClearGame();
        _fight.Screen.Advance(0.5f);

        Assert.Equal(0, BlockedSpaces);
    }

    /// <summary>
    /// The fighter must be on the board, as his position is read first. He is moved to 0,3 while
    /// the recruit enters next to him, and then put back, so the caller's layout holds. Each call
    /// lowers the supply by one.
    /// </summary>
    private CharacterModel Recruit(int x, int y)
    {
        var (fighterX, fighterY) = _fight.At(Fighter)!.Value;
        _fight.Place(Fighter, 0, 3);
        _fight.Run(Rules.Recruit(Fighter.GetToken(), isUnblockRecruitSpaces: true));
        _fight.Place(Recruits[^1], x, y).Place(Fighter, fighterX, fighterY);
        return Recruits[^1].GetCharacter()!;
    }
}

public sealed class RevodEvavevodCardSetupTests
{
    [Fact]
    public void The_set_up_deals_an_underdog_to_each_fighter_and_lays_out_four_crowbars()
    {
        using var fight = Fight.Arcade(EnemyModel.BossId.Juan, StageModel.StageId.RevodEvavevod, FighterId.Kyoryu, FighterId.Max);

        // Each fighter holds exactly one threat card, and neither of the two ids is left in the
        // deck that is compared next.
        Assert.Equal([14, 15], fight.Fighters.Select(fighter => Assert.Single(fighter.GetCardsInThreatArea()).GetId()));
        Assert.Equal([1, 7, 8, 9, 10, 11, 12, 13, 18, 19, 20], fight.Stage.GetDeck().GetDeckCardIds());
        Assert.Equal(4, fight.Board.GetObjectiveTokens().Count);
        Assert.Equal(8, fight.Reveal(new CardKind(Objective, CardColor.Blue)).GetCharacter()!.GetHealth());
    }
}
