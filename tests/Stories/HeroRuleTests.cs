/*
 * Checks the special rules that parts of hero stories bring into play: wounds and tokens at the
 * start, altered dice and limits, payments asked for, and the cards and figures they move. A test
 * usually opens the part with Begin, arranges the board and then reads wounds, defense or cards
 * from the game itself, so Finish is rarely needed. Two tests go through Start and Fight.Of
 * instead, because they have to answer the prompts of the set-up themselves with PlaySetUp before
 * they can look at its result.
 */
using static Ostrovane.Stories.HeroStoryModel.StoryId;
using static Ostrovane.Tests.StoryFights;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Tests;

/// <summary>What the parts of hero stories change in their games, besides the goal.</summary>
public sealed class HeroRuleTests
{
    [Theory]
    [InlineData(nameof(Unspoken), "2B", 1)]
    [InlineData(nameof(OffDuty), "3B", 2)]
    [InlineData(nameof(LittleSister), "1", 3)]
    [InlineData(nameof(LittleSister), "3B", 2)]
    public void The_hero_begins_wounded(string story, string part, int wounds)
    {
        using var fight = Begin(Enum.Parse<HeroStoryModel.StoryId>(story), part);
        Assert.Equal(wounds, fight.Fighter.GetWounds());
    }

    [Theory]
    [InlineData(nameof(Unspoken), "2B", "Drago", 2, 0, 4)]
    [InlineData(nameof(Comeback), "1", "Isabella", 0, 6, 0)]
    [InlineData(nameof(Dismount), "3A", "Shadow", 5, 5, 3)]
    public void The_rival_begins_well_guarded(string story, string part, string rival, int punch, int kick, int grapple)
    {
        using var fight = Begin(Enum.Parse<HeroStoryModel.StoryId>(story), part);
        Assert.Equal([punch, kick, grapple], fight.Figure(Enum.Parse<Who>(rival)).GetAllDefense());
    }

    [Fact]
    public void In_the_tournament_Kyoryu_rolls_a_die_less()
    {
        using var fight = Begin(PushingTheLimits, "2A");
        fight.Beside(fight.Fighter, fight.Enemy).Tokens(fight.Enemy);

        // Three dice are asked for but two results are laid out, because the part takes one die
        // away. With the enemy's tokens cleared, both hits become wounds.
        fight.Dice("hit hit").Run(fight.Fighter.GetMainCard().DoFighterDiceAttack(fight.Fighter, 1, 1, Attack.Type.Punch, diceCount: 3));

        Assert.Equal(2, fight.Enemy.GetWounds());
    }

    /// <summary>The driver would hand the fighter a fresh turn, so the test plays the set-up and starts the turn itself.</summary>
    [Theory]
    [InlineData(nameof(PushingTheLimits))]
    [InlineData(nameof(Dismount))]
    public void A_tactic_played_at_the_set_up_leaves_the_first_turn_its_card(string id)
    {
        using var fight = Fight.Of(game => Start(game, Enum.Parse<HeroStoryModel.StoryId>(id), "3A"));
        // The prompt that mentions a tactic gets its first card, and the others get their default
        // answer, so that a tactic is sure to be in play when the first turn starts.
        fight.PlaySetUp(prompt => prompt.ToString().Contains("Tactic") ? prompt.Give(Answer.FirstCard) : prompt.GiveDefault());

        Assert.Single(fight.Fighter.GetCardsOfType(CardModel.CardType.Tactic));
        Assert.Empty(fight.Fighter.GetDeck().GetDiscardedCards());
        fight.LeaveToChance().Run(fight.Fighter.StartTurn());
        fight.Fighter.CompletePhase(FighterModel.Phase.Threat);
        // If the tactic from the set-up counted as the turn's card, this would be false.
        Assert.True(fight.Fighter.CanPlayCard());
    }

    [Fact]
    public void A_storys_card_in_play_pays_for_nothing()
    {
        using var fight = Begin(Wanted, "1", lineup: new() { Stage = StageModel.StageId.RightToRemainSilent });
        fight.Carry(fight.Enemy, CardModel.CardColor.Red);
        var intel = fight.Card(RightToRemainSilentCard.CardRef.RecoveredIntel);

        fight.Reveal(RightToRemainSilentCard.CardRef.InterrogationEfforts);

        Assert.Equal(1, intel.GetPower());
    }

    [Fact]
    public void The_staff_nearest_to_Megan_grows_more_afraid_until_it_is_lost()
    {
        using var fight = Begin(NoTrustFund, "2B");
        var staff = fight.Board.GetObjectiveTokens()[0].GetObjectiveCard()!;
        // At 3 power the staff is two reactions from its end: the first brings it to 4, the next
        // takes its token off the board.
        fight.Beside(fight.Fighter, staff.GetCharacter()!).Run(staff.SetPower(3));

        fight.React(fight.Fighter);
        Assert.Equal(4, staff.GetPower());
        fight.React(fight.Fighter, "OK");

        Assert.Null(staff.GetToken());
    }

    [Fact]
    public void Dmitri_as_the_boss_charges_with_four_dice_and_stops_when_Sera_falls()
    {
        using var fight = Begin(NoTrustFund, "3A", WithAlly(Who.SeraOQuinn), new() { Boss = EnemyModel.BossId.Dmitri });
        var sera = fight.Figure(Who.SeraOQuinn);
        // Sera has no tokens and 4 health, so the four punches laid out below are just enough to
        // fell her.
        fight.Place(fight.Enemy, 5, 5).Place(sera, 5, 2).Tokens(sera).Health(sera, 4);
        var minion = fight.Minion(TheBrotherhoodCard.CardRef.Anastasia, 10, 3);

        fight.AllDice().Dice("punch punch punch punch").React(fight.Fighter);

        Assert.Null(fight.At(sera));
        // The story card leaves its area along with Sera, and the game can still be won without
        // her.
        Assert.Null(fight.Part().GetAssignedArea());
        Assert.NotEqual((10, 3), fight.At(minion));
        fight.Finish(isMet: true, "");
    }

    [Fact]
    public void Agent_West_hits_anybody_but_the_boss()
    {
        using var fight = Begin(NoTrustFund, "3B");
        Assert.False(fight.Part().CanExhaust());
        fight.SaveAndContinue();
        var minion = fight.Minion(TheCartelCard.CardRef.Tyrone, 8, 1);

        foreach (var target in new CharacterModel[] { fight.Enemy, minion })
        {
            // The card can be used once it has been made ready, so each target needs a turn of its
            // own.
            fight.StartTurn(fight.Fighter);
            fight.Exhaust(fight.Part(), target);
        }

        // The boss may be chosen as a target but takes no wound from it.
        Assert.Equal((0, 1), (fight.Enemy.GetWounds(), minion.GetWounds()));
    }

    [Fact]
    public void Alone_Natalia_holds_two_tokens_of_a_kind_and_with_Zane_the_boss_guards_himself()
    {
        using (var fight = Begin(KiddingAround, "2B"))
        {
            fight.SaveAndContinue();
            // Five of each kind are offered and two of each are kept.
            fight.Fighter.AddDefense([5, 5, 5]);
            Assert.Equal([2, 2, 2], fight.Fighter.GetAllDefense());
        }
        using (var fight = Begin(KiddingAround, "3A", WithAlly(Who.Zane)))
        {
            fight.Tokens(fight.Enemy);
            fight.Activate(fight.Part());
            Assert.Equal((2, 2 + 4), (fight.Enemy.GetDefense(), fight.Figure(Who.Zane).GetDefense()));
        }
    }

    [Theory]
    [InlineData("KICK, KICK, DONE", 0)]
    [InlineData("KICK, DONE", 3)]
    public void Anastasias_blast_hits_all_around_Dmitri_unless_he_pays_two_tokens(string answers, int wounds)
    {
        using var fight = Begin(LittleSister, "3A");
        var anastasia = fight.Figure(Who.Anastasia);
        // Two kick tokens are the price for stopping the blast. With one token the answer "KICK"
        // pays half of it, and all three wounds still come.
        fight.Beside(anastasia, fight.Fighter).Tokens(anastasia).Health(anastasia, 3).Tokens(fight.Fighter, kick: wounds == 0 ? 2 : 1);

        fight.Activate(fight.Part(), Answer.List(answers));

        Assert.Equal(wounds, fight.Fighter.GetWounds());
        Assert.Equal(wounds > 0, fight.Part().GetAssignedArea() == null);
    }

    [Fact]
    public void Shadow_asks_until_Ah_Long_gives_up_a_bane_or_takes_the_damage()
    {
        using var fight = Begin(HeadOfTheDragon, "1");
        fight.Tokens(fight.Fighter);
        var bane = fight.Attach(AhLongCard.CardRef.Judgement, fight.Enemy);

        // Shadow has no bane to give up, so choosing him brings the question back. The second
        // round names the enemy, who carries the bane, and that settles it without a wound.
        fight.Activate(fight.Part(), "DISCARD", fight.Figure(Who.Shadow), "DISCARD", fight.Enemy, bane);
        Assert.Equal((true, 0), (bane.IsDiscarded(), fight.Fighter.GetWounds()));
        fight.Activate(fight.Part(), "DAMAGE");

        Assert.Equal(1, fight.Fighter.GetWounds());
    }

    [Theory]
    [InlineData(nameof(HeadOfTheDragon), "3B")]
    [InlineData(nameof(FathersDay), "2B")]
    public void The_card_takes_a_token_each_turn(string story, string part)
    {
        using var fight = Begin(Enum.Parse<HeroStoryModel.StoryId>(story), part);
        fight.Tokens(fight.Fighter, kick: 2);

        fight.Activate(fight.Part());

        Assert.Equal(1, fight.Fighter.GetDefense());
    }

    [Fact]
    public void More_crates_than_loot_show_each_card_once_and_Juan_keeps_one()
    {
        using var fight = Begin(FamilyBusiness, "2B");
        var loot = fight.Game.GetLootDeck();
        // Two cards in the loot deck against a counter of 4, so there are more crates than cards
        // to show.
        fight.Only(loot, LootCard.CardRef.Soda, LootCard.CardRef.Cash);
        fight.Part().SetGenericCounter(4);
        fight.Game.DisplayEnemy();

        fight.Action(fight.Part(), LootCard.CardRef.Cash);

        Assert.Equal("CASH", Assert.Single(fight.Fighter.GetCardsInLootArea()).GetDisplayName());
        // The card that was not chosen goes back into the deck and not to the discards, and the
        // counter on the part is not spent.
        Assert.Equal((1, 0), (loot.GetDeckCardIds().Count, loot.GetDiscardedCards().Count));
        Assert.Equal(4, fight.Part().GetGenericCounter());
    }

    [Fact]
    public void Mack_gets_the_loot_of_his_choice_while_the_enemys_side_is_shown()
    {
        using var fight = Begin(AnEmptyShell, "1");
        Assert.False(fight.Part().CanInteract(fight.Fighter));
        // From the starting space the card refuses, as checked above; the loot spawn space allows
        // it.
        fight.Place(fight.Fighter, fight.Stage.GetLootSpawnLocations()[0]);
        fight.Game.DisplayEnemy();

        fight.Interact(fight.Part(), LootCard.CardRef.Shuriken);

        Assert.Equal("SHURIKEN", Assert.Single(fight.Fighter.GetCardsInLootArea()).GetDisplayName());
        Assert.False(fight.Fighter.CanPerformAction());
    }

    [Theory]
    [InlineData(0, true, 2)]
    [InlineData(1, true, 0)]
    [InlineData(0, false, 0)]
    public void Only_a_merciless_Mack_wounds_Shadow(int mercy, bool isMacksCard, int wounds)
    {
        using var fight = Begin(AnEmptyShell, "3A");
        fight.Fighter.GetMainCard().SetGenericCounter(mercy);
        var card = isMacksCard ? fight.Fighter.GetMainCard() : fight.Stage.GetMainCard();

        // The wounds have to fall between StartResolving and EndResolving, since the card being
        // resolved decides whether they count. They do for Mack's own card with a counter of 0,
        // but not with a counter of 1 or for the stage's card.
        fight.Game.StartResolving(card, "Action");
        fight.Figure(Who.Shadow).AddWounds(2).Forget();
        fight.Game.EndResolving(card);

        Assert.Equal(wounds, fight.Figure(Who.Shadow).GetWounds());
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void Shadow_hurts_Kemono_only_while_they_are_engaged(bool isEngaged, int wounds)
    {
        using var fight = Begin(Dismount, "1");
        if (isEngaged)
            fight.Beside(fight.Fighter, fight.Figure(Who.Shadow));

        fight.Activate(fight.Part());

        Assert.Equal(wounds, fight.Fighter.GetWounds());
    }

    [Fact]
    public void Kemonos_pursuer_is_of_another_faction_and_fights_and_falls_like_any_minion()
    {
        using var fight = Begin(Dismount, "3B").LeaveToChance();
        fight.SaveAndContinue();
        var pursuer = fight.Fighter.GetCardsInThreatArea().OfType<EnemyCard>().Single();
        // Which minion comes is left to chance, so the test rules out a faction instead of naming
        // a card.
        Assert.IsNotType<TheCartelCard>(pursuer);
        fight.Beside(pursuer.GetCharacter()!, fight.Fighter).Tokens(fight.Fighter);

        fight.Activate(pursuer);
        Assert.True(fight.Fighter.GetWounds() > 0);
        fight.Fell(pursuer.GetCharacter()!);

        // A fallen pursuer returns to the discards of the deck it came from, which belongs to the
        // hidden character and not to the enemy in play.
        Assert.Same(pursuer, Assert.Single(fight.Game.GetHiddenCharacters()[0].GetDeck()!.GetDiscardedCards()));
    }

    [Fact]
    public void Cornered_Shadow_buys_cards_with_wounds()
    {
        using var fight = Fight.Of(game => Start(game, DyingLight, "3B"));

        // The answer buys two cards for two wounds on top of the four cards of the opening hand.
        fight.PlaySetUp(answers: "2 DAMAGE");

        Assert.Equal((2, 4 + 2), (fight.Fighter.GetWounds(), fight.Fighter.GetCardsInHand().Count));
        Assert.Equal([1, 1, 1], fight.Fighter.GetAllDefense());
        Assert.NotNull(fight.At(fight.Figure(Who.Kemono)));
    }

    [Fact]
    public void Shadows_illusion_fades_as_he_reacts()
    {
        using var fight = Begin(DyingLight, "1");
        fight.Run(((ShadowCard)fight.Fighter.GetMainCard()).SpawnIllusion(fight.Space(8, 1)));
        var illusions = fight.Board.GetSpecialTokens(typeof(ShadowCard));

        // With a single illusion on the board there is nothing to choose, so the space is given as
        // an answer just when there are more. The one at (8, 1) has to fade either way.
        fight.Activate(fight.Part(), illusions.Count > 1 ? [(8, 1)] : []);

        Assert.Null(fight.Space(8, 1).GetToken());
    }

    [Theory]
    [InlineData("2B", 0, 2)]
    [InlineData("3A", 0, 0)]
    [InlineData("3A", 1, 1)]
    public void Shadow_keeps_up_fewer_illusions(string part, int wonBack, int limit)
    {
        using var fight = Begin(DyingLight, part).LeaveToChance();
        fight.Part().DecreaseGenericCounter(wonBack);

        // Five tries are more than any limit listed above, so the number left on the board is the
        // limit itself. In 3A it starts at 0 and rises by one for the illusion won back.
        for (var tries = 0; tries < 5; tries++)
            fight.Run(((ShadowCard)fight.Fighter.GetMainCard()).CreateIllusion(range: 2));

        Assert.Equal(limit, fight.Board.GetSpecialTokens(typeof(ShadowCard)).Count);
    }

    [Fact]
    public void The_card_that_fells_the_bounty_is_not_offered_as_the_reward()
    {
        using var fight = Begin(Wanted, "3A");
        var bounty = ((WantedStoryCard)fight.Part()).GetTargetInThreatArea()!.GetCharacter()!;
        fight.Beside(bounty, fight.Fighter).Tokens(bounty).Health(bounty, 1);
        var (blow, reward) = (fight.Hand(ClintCard.CardRef.CheapShot), fight.Hand(ClintCard.CardRef.TrueGrit));

        // The bounty has 1 health and no tokens, so this blow fells it while still being played.
        // The reward then offers a card to play, and the first one offered must be the other card,
        // not the blow.
        fight.AllDice().Play(blow, "PLAY CARD", Answer.FirstCard);

        Assert.Contains(reward, fight.Fighter.GetCardsInPlayArea());
        Assert.False(fight.Fighter.CanPlayCard());
    }

    /// <summary>
    /// Starts a new story at the given part for the tests that play the set-up themselves. The part
    /// has to be set before StartGame, which sets the game up from the story.
    /// </summary>
    private static void Start(GameManager game, HeroStoryModel.StoryId id, string part)
    {
        var story = StoriesManager.GetInstance().StartNewHeroStory((int)id);
        story.SetCurrentPart(IdOf(part));
        game.StartGame(story);
    }
}
