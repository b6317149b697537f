/*
 * Plays whole fights in which allies and rivals enter, act, fall and are restored, mostly where a
 * board space, another figure or an interruption gets in the way. Each test builds its own
 * `Fight`, often through `Start` or `StartAtBuzzsaw`, places the figures and then lets an ally
 * exhaust or a rival activate. Where the moment in between matters, the task is started without
 * waiting, the screen is driven to that point, and only then is the state checked. `OnStep` adds a
 * card that interferes with a walk.
 */
using static Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Tests;

/// <summary>How allies and rivals come and go, and their abilities where they meet others.</summary>
public sealed class AllyRivalCardTests
{
    private const FighterModel.FighterId Kyoryu = FighterModel.FighterId.Kyoryu;
    private const FighterModel.FighterId Friend = FighterModel.FighterId.Max;

    /// <summary>
    /// Lies on the stage that `StartAtBuzzsaw` chooses, and means nothing on the others.
    /// </summary>
    private static readonly (int X, int Y) Buzzsaw = (10, -2);

    [Fact]
    public void An_ally_enters_beside_its_fighter_and_waits_for_his_turn_while_a_rival_enters_beside_the_boss()
    {
        // Allies and rivals are listed by fighter: the null leaves the first fighter without
        // either, and index 1 belongs to the second.
        using var fight = Fight.Arcade(new Lineup { Fighters = [Kyoryu, Friend], Allies = [null, Jin], Rivals = [null, Zane] });
        var (ally, rival, fighter) = (fight.Game.GetAllies()[1]!, fight.Game.GetRivals()[1]!, fight.Fighters[1]);

        Assert.Equal(1, fight.Board.GetTokenDistance(ally.GetToken(), fighter.GetToken()));
        Assert.Equal(1, fight.Board.GetTokenDistance(rival.GetToken(), fight.Enemy.GetToken()));
        Assert.Equal([rival], fighter.GetCardsInThreatArea());
        Assert.False(ally.CanExhaust());

        fight.StartTurn(fighter);
        Assert.True(ally.CanExhaust());
        // Even in the turn of the fighter whom it threatens, a rival has nothing to exhaust,
        // although it shares its card class with the allies.
        Assert.False(rival.CanExhaust());
    }

    [Fact]
    public void A_rival_who_leaps_to_an_entry_delivers_before_his_turn_ends()
    {
        using var fight = Fight.Arcade(new Lineup { Stage = StageModel.StageId.SupplyAndDemand, Rivals = [Shadow], Answers = [(3, 4)] });
        var shadow = fight.Game.GetRivals()[0]!;
        fight.Crates().Place(fight.Fighter, 5, 5).Place(shadow.GetCharacter()!, 8, 1).Carry(shadow.GetCharacter()!, CardModel.CardColor.Blue);
        fight.AllDice();

        // Not awaited, because the activation stops for the player's choice and later for a
        // message.
        var activation = shadow.DoActivate(null);
        fight.Screen.AdvanceUntil(fight.Board.IsChoiceOpen, "the choice of a space").Tap(4, 6);
        fight.Screen.AdvanceUntil(() => fight.Screen.IsOnScreen("CONTRABAND has been lost!"), "the loss").Advance(2);

        // The message is up and two more seconds have passed, yet the activation must still be
        // waiting. Only the "OK" below lets it end, so the turn cannot run on ahead of the
        // delivery.
        Assert.False(activation.IsCompleted);
        fight.Run(activation, "OK");
    }

    [Fact]
    public void Standing_or_fallen_they_survive_undo_continuing_and_restart()
    {
        using var fight = Fight.Arcade(new Lineup { Fighters = [Kyoryu, Friend], Allies = [Jin, Leeta], Rivals = [Zane, Juan] });
        // The slots are Jin, Leeta, Zane and Juan, who start with 7, 4, 9 and 6 health. Jin loses
        // 2 and keeps 5, Leeta is discarded, Zane loses all 9, and Juan is untouched: 5, 0, 0, 6.
        fight.Damage(Slots()[0], Attack.Type.Direct, 2);
        fight.Run(Slots()[1].GetMainCard().Discard());
        fight.Damage(Slots()[2], Attack.Type.Direct, 9);
        // This card is not Zane's own, which `AssertHealth` expects to lie in no area once he has
        // fallen.
        Assert.Single(fight.Fighter.GetCardsInLootArea());
        AssertHealth(5, 0, 0, 6);

        fight.Damage(Slots()[3], Attack.Type.Direct, 6);
        // Takes back only the last blow, which felled Juan; the two who fell earlier must stay
        // fallen.
        fight.Undo();
        AssertHealth(5, 0, 0, 6);
        fight.SaveAndContinue();
        AssertHealth(5, 0, 0, 6);

        fight.Game.RestartGame();
        fight.Screen.PlaySetUp();
        // A restart brings back the fallen too, with full health.
        AssertHealth(7, 4, 9, 6);

        // Asks the game again at each call, so the checks do not depend on figures that an undo, a
        // load or a restart may have replaced.
        List<CharacterModel> Slots() => [.. fight.Game.GetAllies().Concat(fight.Game.GetRivals()).Select(card => card!.GetCharacter()!)];

        // Health, board and cards must agree: a figure with health left stands on a space and its
        // card lies in an area, a fallen one has neither.
        void AssertHealth(params int[] health)
        {
            Assert.Equal(health, Slots().Select(figure => figure.GetHealth()));
            Assert.Equal(health.Select(left => left > 0), Slots().Select(figure => fight.At(figure) != null));
            Assert.Equal(health.Select(left => left > 0), Slots().Select(figure => figure.GetMainCard().GetAssignedArea() != null));
        }
    }

    [Fact]
    public void An_ally_offers_no_second_exhaust_while_its_ability_runs()
    {
        using var fight = Start();
        var card = fight.Ally(Juan, 1, 2).GetMainCard();

        var ability = card.DoExhaust(null);
        Assert.False(card.CanExhaust());
        fight.Run(ability, "DONE");
    }

    [Theory]
    [InlineData(Isabella)]
    [InlineData(Jin)]
    [InlineData(Kemono)]
    [InlineData(Shadow)]
    [InlineData(ProjectX)]
    [InlineData(ShinYokai)]
    [InlineData(TigerAzules)]
    [InlineData(Leeta)]
    internal void An_ally_that_falls_in_a_buzzsaw_does_nothing_more(AllyRivalCard.CardRef kind)
    {
        using var fight = StartAtBuzzsaw();
        var ally = fight.Ally(kind, 9, -2);
        // With 1 health left, the first wound from the saw fells the ally. The boss waits just
        // behind the saw with a punch token, so that an attack going on after the fall would cost
        // him the token or a wound.
        fight.Place(fight.Enemy, 11, -2).Tokens(fight.Enemy, punch: 1).Tokens(ally).Health(ally, 1);

        fight.Exhaust(ally.GetMainCard(), Buzzsaw);

        Assert.Equal((0, 1, 0), (fight.Enemy.GetWounds(), fight.Enemy.GetDefense(), ally.GetDefense()));
        // The fighter has not moved, which matters for those abilities that can put him on another
        // space, such as Shadow's and Leeta's.
        Assert.Equal((0, 2), fight.At(fight.Fighter));
    }

    [Fact]
    public void A_rival_that_falls_on_its_way_does_not_attack_and_the_next_threat_follows()
    {
        using var fight = Start();
        var (darius, anastasia) = (fight.Rival(Darius, 3, 2), fight.Rival(Anastasia, 0, 6));
        // The 99 wounds fell Darius on his first step, in the middle of his own activation.
        OnStep(fight, darius, () => darius.AddWounds(99));

        fight.React(fight.Fighter);

        // The single wound is from Anastasia, whose threat must still be carried out after Darius
        // has dropped out.
        Assert.Equal((1, 3), (fight.Fighter.GetWounds(), darius.GetDefense()));
        Assert.Equal([anastasia.GetMainCard()], fight.Fighter.GetCardsInThreatArea());
    }

    [Fact]
    public void Isabella_attacks_from_the_space_of_a_friend_whom_she_passes()
    {
        using var fight = Start();
        var isabella = fight.Ally(Isabella, 2, 2);
        fight.Place(fight.Fighter, 3, 2).Place(fight.Enemy, 2, 3).Tokens(fight.Enemy, 0, 0, 0);

        fight.Dice("punch").Exhaust(isabella.GetMainCard(), (4, 2));

        // The boss on 2,3 is beside 3,2, the fighter's space, but two away from 4,2. The wound can
        // therefore not come from the end of her walk.
        Assert.Equal(((4, 2), (3, 2), 1), (fight.At(isabella), fight.At(fight.Fighter), fight.Enemy.GetWounds()));
    }

    [Fact]
    public void Isabella_attacks_from_where_a_buzzsaw_has_thrown_her_and_stops_there()
    {
        using var fight = StartAtBuzzsaw();
        var isabella = fight.Ally(Isabella, 9, -2);
        fight.Place(fight.Enemy, 10, 0).Tokens(fight.Enemy).Tokens(isabella);

        // The path leads over the saw to 11,-2, and the last answer is the space to which she is
        // thrown. Of these spaces only 10,-1 is beside the boss on 10,0, so his wound proves where
        // she struck from, and her place shows that the rest of the path was dropped.
        fight.Dice("punch").Exhaust(isabella.GetMainCard(), Answer.Path(Buzzsaw, (11, -2)), (10, -1));

        Assert.Equal(((10, -1), 4, 1), (fight.At(isabella), isabella.GetWounds(), fight.Enemy.GetWounds()));
    }

    [Fact]
    public void Leeta_lets_her_fighter_interact_from_her_space_but_only_in_his_own_turn()
    {
        using var fight = Start(Kyoryu, Friend);
        var (cache, leeta) = (fight.Objective(CardModel.CardColor.Red, 4, 2), fight.Ally(Leeta, 4, 2));
        // It is the other fighter's turn, so the first exhaust must get by with "DONE" and no
        // offer to interact.
        fight.Place(fight.Enemy, 5, 2).Tokens(fight.Enemy, 0, 0, 0).Turn(fight.Fighters[1]);

        fight.Dice("punch").Exhaust(leeta.GetMainCard(), "DONE");
        Assert.Equal(2, fight.Enemy.GetWounds());

        fight.StartTurn(fight.Fighter);
        fight.Exhaust(leeta.GetMainCard(), "DONE", "Perform an Interact Action or skip to attack.", cache);
        Assert.Equal(fight.Fighter, cache.GetAssignedCharacter());
        // The objective went to the fighter although he is back on 0,2 and Leeta still holds 4,2:
        // he stood on her space only for the interaction.
        Assert.Equal((fight.Fighter.GetToken(), leeta.GetToken()), (fight.Space(0, 2).GetToken(), fight.Space(4, 2).GetToken()));
    }

    [Fact]
    public void A_fighter_whose_space_was_taken_while_he_stood_in_for_Leeta_steps_aside()
    {
        using var fight = Start();
        var leeta = fight.Ally(Leeta, 4, 2);

        using (fight.Game.Session.StandIn(fight.Fighter.GetToken(), leeta.GetToken()!))
            fight.Place(fight.Enemy, 0, 2);

        Assert.Equal(1, fight.Board.GetTokenDistance(fight.Fighter.GetToken(), fight.Enemy.GetToken()));
        // Space and token must agree for all three, or a figure would be on the board without its
        // space knowing.
        Assert.All<CharacterModel>([fight.Fighter, fight.Enemy, leeta], figure => Assert.Equal(figure.GetToken(), figure.GetToken()!.GetHex()!.GetToken()));
    }

    [Fact]
    public void An_undo_during_Leeta_s_offer_leaves_no_old_token_on_the_board()
    {
        using var fight = Start();
        fight.Objective(CardModel.CardColor.Red, 4, 2);
        var card = fight.Ally(Leeta, 4, 2).GetMainCard();
        fight.Game.CaptureGameState();
        card.DoExhaust(null).Forget();
        fight.Screen.Advance().Tap("DONE").AdvanceUntil(() => fight.At(fight.Fighter) == (4, 2), "the offer");

        fight.Undo();

        // Compares with the tokens that the game holds after the undo. A token left over from
        // before would fill the space and fail here.
        Assert.Equal(fight.Fighter.GetToken(), fight.Space(0, 2).GetToken());
        Assert.Equal(fight.Game.GetAllies()[0]!.GetToken(), fight.Space(4, 2).GetToken());
    }

    [Theory]
    [InlineData(Drago, 3, 2)]
    [InlineData(Isabella, 4, 1)]
    internal void Only_as_rivals_do_they_blunt_direct_damage(AllyRivalCard.CardRef kind, int damage, int wounds)
    {
        using var fight = Start();
        var (ally, rival) = (fight.Ally(kind, 1, 2), fight.Rival(kind, 5, 2));

        fight.Damage(ally, Attack.Type.Direct, damage);
        fight.Damage(rival, Attack.Type.Direct, damage);

        // The ally takes the full damage. The rival takes less: Drago 2 of 3, Isabella 1 of 4.
        Assert.Equal((damage, wounds), (ally.GetWounds(), rival.GetWounds()));
    }

    [Fact]
    public void Sera_spends_what_she_has_gathered_on_everyone_near()
    {
        using var fight = Start();
        var (sera, ally) = (fight.Rival(SeraOQuinn, 7, 2), fight.Ally(WanBo, 0, 1));
        fight.Activate(sera);
        fight.Activate(sera);

        fight.Dice("punch punch punch kick").Activate(sera);

        // The power from the first two activations is used up by the third. The ally on 0,1 is
        // beside the fighter and takes the same 6 wounds as he does.
        Assert.Equal((6, 6, 0), (fight.Fighter.GetWounds(), ally.GetWounds(), sera.GetMainCard().GetPower()));
    }

    [Fact]
    public void Shin_Yokai_gains_the_tokens_that_were_spent_against_him()
    {
        using var fight = Start();
        var shin = fight.Rival(ShinYokai, 4, 2);
        fight.Tokens(fight.Fighter, 1, 2, 0).Tokens(shin, 0, 0, 0);

        fight.Dice("punch kick kick grapple grapple").Activate(shin, "KICK", "KICK", "DONE");

        // Punch, kick, grapple: the two kick tokens that the fighter spent have gone over to the
        // rival, the punch token that he kept has not.
        Assert.Equal([0, 2, 0], shin.GetAllDefense());
    }

    [Fact]
    public void Rival_Leeta_stabs_runs_to_a_crate_space_and_throws_from_there()
    {
        using var fight = Start();
        // The places are worked out from a crate space of the stage: she starts one space beside
        // it, with the fighter on her other side, so he is two away once she has reached it.
        var crate = fight.Stage.GetLootSpawnLocations()[2];
        var leeta = fight.Rival(Leeta, crate.x - 1, crate.y);
        fight.Place(fight.Fighter, crate.x - 2, crate.y);

        fight.Dice("punch").Activate(leeta);

        Assert.Equal(((crate.x, crate.y), 3), (fight.At(leeta), fight.Fighter.GetWounds()));
    }

    /// <summary>The first fighter at the edge of the board, without tokens, and the boss far from him.</summary>
    private static Fight Start(params FighterModel.FighterId[] fighters)
    {
        var fight = Fight.Arcade(fighters);
        // Without tokens the fighter has nothing to ward off damage with, so the wounds that the
        // tests expect are the full ones.
        fight.Crates().Place(fight.Fighter, 0, 2).Place(fight.Enemy, 11, -6).Tokens(fight.Fighter, 0, 0, 0);
        return fight;
    }

    private static Fight StartAtBuzzsaw()
    {
        // Unlike `Start`, this leaves the fighter his tokens and the boss where he entered; the
        // tests place the boss themselves.
        var fight = Fight.Arcade(EnemyModel.BossId.Dmitri, StageModel.StageId.VurivOvarurozavo);
        fight.Place(fight.Fighter, 0, 2);
        return fight;
    }

    /// <summary>A trap that every step of the figure sets off.</summary>
    private static void OnStep(Fight fight, CharacterModel figure, Func<Task> effect) =>
        fight.Game.GetMainCards().Add(new TestCard(fight.Game) { Moved = (token, _) => token == figure.GetToken() ? effect() : Task.CompletedTask });
}
