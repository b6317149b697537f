/*
 * Plays single parts of hero stories to their end, with the goal met and with it missed, and
 * checks the outcome and the reason given for a defeat. A test opens a part with Begin, which can
 * also prepare the story pool, brings the figures, cards and tokens into the state the goal looks
 * at, and then calls Finish with the expected outcome. Where a defeat comes at once, the test
 * reads Result without calling Finish. The texts, cards and figures handed to calls such as
 * Exhaust, Activate and React are the prompts and choices in the order the game brings them up.
 */
using static Ostrovane.Stories.HeroStoryModel.StoryId;
using static Ostrovane.Tests.StoryFights;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Tests;

/// <summary>Every goal of a hero story, met and missed.</summary>
public sealed class HeroGoalTests
{
    /// <summary>
    /// Runs a theory twice, with the value serving both as the switch for the set-up and as the
    /// outcome handed to Finish.
    /// </summary>
    public static TheoryData<bool> MetAndMissed => [true, false];

    [Theory]
    [InlineData(nameof(PushingTheLimits), "3B", "Hanzo", "HANZO has not been defeated.")]
    [InlineData(nameof(Unspoken), "2B", "Drago", "DRAGO has not been defeated.")]
    [InlineData(nameof(Comeback), "1", "Isabella", "ISABELLA has not been defeated.")]
    [InlineData(nameof(OffDuty), "1", "Jin", "JIN has not been defeated.")]
    [InlineData(nameof(LittleSister), "3A", "Anastasia", "ANASTASIA was not defeated.")]
    [InlineData(nameof(LittleSister), "3B", "Anastasia", "ANASTASIA was not defeated.")]
    [InlineData(nameof(HeadOfTheDragon), "1", "Shadow", "SHADOW was not defeated.")]
    [InlineData(nameof(HeadOfTheDragon), "3A", "Jackal", "THE JACKAL was not defeated.")]
    [InlineData(nameof(HeadOfTheDragon), "3B", "Jackal WanBo", "THE JACKAL and WAN BO were not both defeated.")]
    [InlineData(nameof(FamilyBusiness), "3B", "TigerAzules", "TIGER AZULES was not defeated.")]
    [InlineData(nameof(DarkMatters), "1", "Kemono", "KEMONO was not defeated.")]
    [InlineData(nameof(DarkMatters), "2B", "ProjectX", "PROJECT X was not defeated.")]
    [InlineData(nameof(Dismount), "1", "Shadow", "SHADOW was not defeated.")]
    [InlineData(nameof(Dismount), "2B", "Darius", "DARIUS was not defeated.")]
    [InlineData(nameof(Dismount), "3A", "Shadow", "SHADOW was not defeated.")]
    [InlineData(nameof(Dismount), "3B", "Shadow", "SHADOW was not defeated.")]
    [InlineData(nameof(DyingLight), "1", "Dmitri", "DMITRI was not defeated.")]
    [InlineData(nameof(AnEmptyShell), "3A", "Shadow", "SHADOW was not defeated.")]
    public void A_victory_counts_only_once_the_rivals_have_fallen(string story, string part, string rivals, string reason)
    {
        foreach (var isMet in new[] { true, false })
        {
            using var fight = Begin(Enum.Parse<HeroStoryModel.StoryId>(story), part);
            // AnEmptyShell needs this: HeroRuleTests shows that a counter of 1 on the main card
            // keeps wounds off Shadow.
            fight.Fighter.GetMainCard().SetGenericCounter(0);
            // A missed run leaves the last rival standing. For "Jackal WanBo" just the Jackal
            // falls, which shows that one of two is not enough; with a single name nobody falls.
            foreach (var rival in rivals.Split(' ').SkipLast(isMet ? 0 : 1))
                fight.Run(fight.Figure(Enum.Parse<Who>(rival)).AddWounds(99));
            fight.SaveAndContinue();
            fight.Finish(isMet, reason);
        }
    }

    [Theory]
    [InlineData(nameof(KiddingAround), "3A", "Zane", "ally")]
    [InlineData(nameof(KiddingAround), "3B", "Zane", null)]
    [InlineData(nameof(Unspoken), "1", "Drago", null)]
    [InlineData(nameof(Comeback), "3A", "Isabella", "ally")]
    [InlineData(nameof(Comeback), "3B", "Isabella", "rival")]
    [InlineData(nameof(FathersDay), "2A", "MaryAnn", null)]
    [InlineData(nameof(FathersDay), "3A", "MaryAnn", null)]
    [InlineData(nameof(CriminalBackground), "1", "Leeta", null)]
    [InlineData(nameof(CriminalBackground), "2B", "Leeta", "rival")]
    [InlineData(nameof(AnEmptyShell), "1", "Leeta", null)]
    public void The_fall_of_a_ward_ends_the_game(string id, string part, string name, string? carriedAs)
    {
        var ward = Enum.Parse<Who>(name);
        foreach (var isMet in new[] { true, false })
        {
            using var fight = Begin(Enum.Parse<HeroStoryModel.StoryId>(id), part, story =>
            {
                // A ward carried over from an earlier part has to be in the pool before the game
                // starts, as ally or as rival, with the other slot emptied. With null both slots
                // are empty and the part itself must bring the figure.
                story.SetAllyInStoryPool(carriedAs == "ally" ? (int)ward : AllyRivalModel.NONE);
                story.SetRivalInStoryPool(carriedAs == "rival" ? (int)ward : AllyRivalModel.NONE);
            });
            var figure = fight.Figure(ward);
            // Leaves the ward a single wound from falling, so the met run shows that a badly hurt
            // ward still allows a victory.
            fight.Run(figure.AddWounds(figure.GetHealth() - 1));
            if (isMet)
            {
                fight.Finish(isMet, "");
                continue;
            }

            // The one missing wound ends the game on the spot, so the result stands without a call
            // to Finish.
            fight.Run(figure.AddWounds(1), $"{figure.GetDisplayName()} has been defeated...", "OK");
            Assert.Equal((false, $"{figure.GetDisplayName()} has been defeated."), fight.Result);
        }
    }

    [Theory]
    [MemberData(nameof(MetAndMissed))]
    public void Kyoryu_uses_up_his_perk(bool isMet)
    {
        using var fight = Begin(PushingTheLimits, "1");
        fight.StartTurn(fight.Fighter);
        var perk = fight.Card(KyoryuCard.CardRef.StormsDisciple);
        Assert.Equal(10, perk.GetPower());
        // The card starts with 10 power and each use removes 1. From 1 the single use below takes
        // it out of play, from 2 it leaves 1 behind and the goal is missed.
        fight.Run(perk.SetPower(isMet ? 1 : 2));

        fight.Exhaust(perk, "POWER", "REMOVE 1");

        fight.Finish(isMet, "STORM'S DISCIPLE has not been removed from play.");
    }

    [Theory]
    [MemberData(nameof(MetAndMissed))]
    public void Sera_does_not_fall_before_she_has_confessed(bool isMet)
    {
        using var fight = Begin(NoTrustFund, "1");
        fight.Tokens(fight.Fighter, punch: 4, kick: 1);

        // Four punch tokens are paid here, yet she neither falls nor keeps a wound. The fighter is
        // left with the kick token, 5 - 4 = 1, and the payment has to outlast the save.
        fight.Fell(fight.Figure(Who.SeraOQuinn), "PUNCH", "PUNCH", "PUNCH", "PUNCH", "DONE");
        fight.SaveAndContinue();
        Assert.Equal((0, 1), (fight.Figure(Who.SeraOQuinn).GetWounds(), fight.Fighter.GetDefense()));
        fight.Fell(fight.Figure(Who.SeraOQuinn), isMet ? ["KICK", "DONE", "SERA O'QUINN has confessed!", "OK"] : ["DONE"]);

        // Her confession gives back what was paid: 4 punch and 1 kick. In the missed run the four
        // punch tokens stay gone and the kick was never spent.
        Assert.Equal([isMet ? 4 : 0, 1, 0], fight.Fighter.GetAllDefense());
        Assert.Equal(isMet, fight.At(fight.Figure(Who.SeraOQuinn)) == null);
        fight.Finish(isMet, "SERA O'QUINN has not confessed.");
    }

    [Theory]
    [MemberData(nameof(MetAndMissed))]
    public void Dmitri_catching_Sera_costs_two_cards_or_the_game(bool isMet)
    {
        using var fight = Begin(NoTrustFund, "2A", WithAlly(Who.SeraOQuinn));
        fight.Place(fight.Enemy, 5, 5).Place(fight.Figure(Who.SeraOQuinn), 5, 0);
        // The price is two cards. With one card in hand there is no way to pay, so Sera turns
        // rival and that card stays in the hand.
        var hand = Enumerable.Range(1, isMet ? 2 : 1).Select(id => fight.Take(fight.Fighter.GetDeck(), id)).ToList();
        hand.ForEach(fight.Fighter.AddCardToHand);

        // The first reaction asks for nothing; the choice comes with the second.
        fight.React(fight.Fighter);
        fight.React(fight.Fighter, isMet ? [hand[0], hand[1]] : ["SERA has become a rival...", "OK"]);

        Assert.Equal(isMet ? null : (false, "SERA became a rival."), fight.Result);
        Assert.Equal(isMet ? 0 : 1, fight.Fighter.GetCardsInHand().Count);
    }

    [Theory]
    [MemberData(nameof(MetAndMissed))]
    public void Dmitri_has_a_figure_of_his_own_where_he_is_not_the_boss(bool isMet)
    {
        using var fight = Begin(NoTrustFund, "3A");
        fight.Place(fight.Fighter, 5, 0).Place(fight.Part().GetCharacter()!, 5, 4);
        fight.SaveAndContinue();

        fight.Dice("punch punch kick").React(fight.Fighter);
        Assert.Equal(3, fight.Fighter.GetWounds());
        // Ten direct damage fells him and nine does not, so the missed run stops one short.
        fight.Damage(fight.Part().GetCharacter()!, Attack.Type.Direct, isMet ? 10 : 9);
        fight.SaveAndContinue();

        fight.Finish(isMet, "DMITRI has not been defeated.");
    }

    [Theory]
    [MemberData(nameof(MetAndMissed))]
    public void Natalia_or_Zane_draws_the_fire_and_his_last_wound_ends_the_game(bool isMet)
    {
        using var fight = Begin(KiddingAround, "2A", story => story.SetPerkInStoryPool(true));
        fight.Place(fight.Fighter, 5, 0).Place(fight.Enemy, 5, 3).Tokens(fight.Fighter, punch: 1);
        // Zane can take the fire three times and still stand; a fourth time ends the game.
        for (var wounds = 0; wounds < 3; wounds++)
            fight.Activate(fight.Part(), "Zane");

        if (isMet)
        {
            // With the enemy beside the fighter the fourth activation is given no choice of Zane,
            // and he survives.
            fight.Beside(fight.Enemy, fight.Fighter).Activate(fight.Part());
            fight.Finish(isMet, "");
            return;
        }
        fight.Activate(fight.Part(), "Zane", "Zane has been defeated...", "OK");
        Assert.Equal((false, "ZANE has been defeated."), fight.Result);
    }

    /// <summary>The card is exhausted once a turn, and only where the part says.</summary>
    [Theory]
    [InlineData(nameof(KiddingAround), "2B", "You have found the serum!", "The serum has not been found.")]
    [InlineData(nameof(FamilyBusiness), "2A", "You have convinced TIGER AZULES!", "TIGER AZULES was not convinced.")]
    [InlineData(nameof(DarkMatters), "2A", "You have tracked down PROJECT X!", "PROJECT X was not tracked down.")]
    [InlineData(nameof(DyingLight), "3A", null, "All 3 illusions were not removed from the DYING LIGHT story card.")]
    public void Three_turns_in_the_right_place_meet_the_goal(string id, string part, string? news, string reason)
    {
        var story = Enum.Parse<HeroStoryModel.StoryId>(id);
        foreach (var isMet in new[] { true, false })
        {
            using var fight = Begin(story, part);
            // The card is made ready first, so that the refusal on the next line comes from the
            // fighter's place and not from the card being exhausted.
            fight.Part().SetExhausted(false);
            Assert.False(fight.Part().CanExhaust());
            // The right place differs by story: the space of the first objective token, a loot
            // spawn space, or a space beside the named figure.
            if (story == KiddingAround)
                fight.Place(fight.Fighter, fight.Board.GetObjectiveTokens()[0].GetHex()!.GetIndex());
            else if (story == DarkMatters)
                fight.Place(fight.Fighter, fight.Stage.GetLootSpawnLocations()[0]);
            else
                fight.Beside(fight.Fighter, fight.Figure(story == DyingLight ? Who.ShinYokai : Who.TigerAzules));

            for (var turn = 1; turn <= (isMet ? 3 : 2); turn++)
            {
                // The news comes with the third use and not before. DyingLight has none, so its
                // last use brings up no prompt either.
                fight.Exhaust(fight.Part(), turn == 3 && news != null ? [news, "OK"] : []);
                Assert.False(fight.Part().CanExhaust());
                // A new turn is needed before the card can be used again, as the check above shows
                // it refused for the rest of this one.
                fight.StartTurn(fight.Fighter);
            }
            fight.Finish(isMet, reason);
        }
    }

    [Theory]
    [MemberData(nameof(MetAndMissed))]
    public void Falling_minions_tell_where_Regina_is_and_free_ones_cover_the_trail(bool isMet)
    {
        using var fight = Begin(Unspoken, "2A");
        var minion = fight.Minion(TheCartelCard.CardRef.Ignacio, 8, 1);
        fight.Activate(fight.Part());
        Assert.Equal(6, fight.Part().GetPower());
        // The activation with a free minion on the board has brought the power to 6. Setting it to
        // 1 lets a single answer decide the goal.
        fight.Run(fight.Part().SetPower(1));
        fight.Tokens(fight.Fighter, kick: 1).Power(fight.Fighter, 0);

        fight.Fell(minion, "Discard 1 defense towards learning Regina's whereabouts?", isMet ? "Yes" : "No");

        // The pairs are defense and power. "Yes" pays the one token and the fighter still gains 1
        // power for the minion, while "No" keeps the token but gains no power.
        Assert.Equal(isMet ? (0, 1) : (1, 0), (fight.Fighter.GetDefense(), fight.Fighter.GetPower()));
        fight.SaveAndContinue();
        fight.Finish(isMet, "You did not learn Regina's whereabouts.");
    }

    [Theory]
    [MemberData(nameof(MetAndMissed))]
    public void The_evidence_lies_on_an_active_objective(bool isMet)
    {
        using var fight = Begin(Comeback, "2A");
        var table = fight.Board.GetObjectiveTokens()[0];
        // Both runs use the same token and the same space, so the active flag alone decides
        // whether the fighter may interact.
        table.GetObjectiveCard()!.SetActive(isMet);
        fight.Place(fight.Fighter, table.GetHex()!.GetIndex());

        Assert.Equal(isMet, fight.Part().CanInteract(fight.Fighter));
        if (isMet)
            fight.Interact(fight.Part(), "You have acquired the evidence!", "OK");

        // Taking the evidence uses up the fighter's action; in the missed run it is still there.
        Assert.Equal(!isMet, fight.Fighter.CanPerformAction());
        fight.Finish(isMet, "The evidence has not been acquired.");
    }

    [Theory]
    [MemberData(nameof(MetAndMissed))]
    public void Four_contacts_are_interrogated_beside_a_wounded_enemy_for_a_card_each(bool isMet)
    {
        using var fight = Begin(OffDuty, "2A");
        fight.Beside(fight.Fighter, fight.Enemy).StartTurn(fight.Fighter);
        Assert.False(fight.Part().CanExhaust());
        // Standing beside the enemy was not enough for the check above; the enemy has to be
        // wounded too.
        fight.Wounds(fight.Enemy, 1);

        for (var id = 1; id <= 4; id++)
        {
            var card = fight.Take(fight.Fighter.GetDeck(), id);
            fight.Fighter.AddCardToHand(card);
            // Three cards are paid in both runs. The fourth is either paid, which brings the news,
            // or refused with "DONE".
            fight.Exhaust(fight.Part(), id < 4 ? [card] : isMet ? [card, "You have interrogated the contacts!", "OK"] : ["DONE"]);
            fight.StartTurn(fight.Fighter);
        }

        // Once four contacts are done the card stays closed even though a new turn has begun.
        Assert.Equal(!isMet, fight.Part().CanExhaust());
        fight.Finish(isMet, "Not enough contacts have been interrogated.");
    }

    [Theory]
    [MemberData(nameof(MetAndMissed))]
    public void Ying_Hua_must_keep_her_one_lead(bool isMet)
    {
        using var fight = Begin(OffDuty, "2B", story => story.SetPenaltyInStoryPool(true));

        // The reaction demands one of the two. Giving up the power costs the single lead that the
        // goal counts, while "CARD" leaves it in place.
        fight.React(fight.Fighter, isMet ? "CARD" : "POWER");

        fight.Finish(isMet, "CHASING LEADS does not have 1 power.");
    }

    [Theory]
    [InlineData("2A", 4, "VIKTOR has gotten away!", "VIKTOR got away.")]
    [InlineData("2B", 3, "VIKTOR and ANTON have gotten away!", "VIKTOR and ANTON got away.")]
    public void Only_ammo_keeps_the_traitors_from_getting_away(string part, int turns, string news, string reason)
    {
        using var fight = Begin(LittleSister, part);
        fight.Fighter.GetMainCard().SetGenericCounter(0);
        var gun = fight.InPlay(DmitriCard.CardRef.Snapshot, counter: 1);

        fight.React(fight.Fighter, gun);
        Assert.Equal(0, gun.GetGenericCounter());
        // The reaction paid with ammo does not count towards the escape. For 2A, three unpaid ones
        // follow here and the fourth, after the loop, ends the game; for 2B it is two and then the
        // third.
        for (var turn = 1; turn < turns; turn++)
            fight.React(fight.Fighter);
        Assert.Null(fight.Result);
        fight.React(fight.Fighter, news, "OK");

        Assert.Equal((false, reason), fight.Result);
    }

    [Theory]
    [MemberData(nameof(MetAndMissed))]
    public void The_family_loses_a_token_whenever_Juan_pays_none(bool isMet)
    {
        using var fight = Begin(FamilyBusiness, "1");
        // Without tokens the fighter cannot pay for the next two reactions, and each costs the
        // family one of its tokens.
        fight.Tokens(fight.Fighter);
        fight.React(fight.Fighter);
        fight.React(fight.Fighter);

        fight.Tokens(fight.Fighter, kick: 1);
        // A third unpaid reaction takes the last family token. Paying the kick token saves it.
        fight.React(fight.Fighter, isMet ? ["KICK", "DONE"] : ["DONE"]);

        fight.Finish(isMet, "FAMILY BUSINESS has no more tokens.");
    }

    [Theory]
    [MemberData(nameof(MetAndMissed))]
    public void Juan_puts_five_crates_aside(bool isMet)
    {
        using var fight = Begin(FamilyBusiness, "2B");
        // The crates lie at (5, 0) to (5, 4) and the fighter starts one space before them, so each
        // walk below is a single step onto the next crate.
        fight.Place(fight.Fighter, 5, -1).Crates(Enumerable.Range(0, 5).Select(y => new CubeIndex(5, y)));

        for (var y = 0; y < 5; y++)
            fight.Walk(fight.Fighter, [(5, y)], isMet || y < 4 ? "YES" : "NO");

        // The crate that is not put aside gives the fighter a loot card as usual; the five put
        // aside give none.
        Assert.Equal(isMet ? 0 : 1, fight.Fighter.GetCardsInLootArea().Count);
        fight.Finish(isMet, "5 crate tokens were not collected.");
    }

    [Theory]
    [InlineData("1", true)]
    [InlineData("1", false)]
    [InlineData("2B", true)]
    [InlineData("2B", false)]
    public void Axel_must_end_the_alert(string part, bool isMet)
    {
        // For 2B the penalty has to be in the story pool before the game starts, while part 1 is
        // expected to have AMBER ALERT without it.
        using var fight = Begin(FathersDay, part, story => story.SetPenaltyInStoryPool(part == "2B"));
        fight.Place(fight.Fighter, fight.Stage.GetLootSpawnLocations()[0]).Tokens(fight.Fighter, 1, 1, 1);

        if (isMet)
            fight.Interact(fight.Cards(AxelCard.CardRef.AmberAlert).Single());

        fight.Finish(isMet, "AMBER ALERT has not been removed from play.");
    }

    [Theory]
    [MemberData(nameof(MetAndMissed))]
    public void Four_open_vats_are_too_many(bool isMet)
    {
        using var fight = Begin(CriminalBackground, "2A", WithAlly(Who.Leeta));
        Assert.Equal(2 + 5, fight.Figure(Who.Leeta).GetDefense());

        // Sets the flag on every objective, so the state after the set-up does not matter. Indexes
        // 0 to 2 make three active ones, which is still allowed, and index 3 makes the fourth.
        foreach (var (index, vat) in fight.Board.GetObjectiveTokens().Index())
            vat.GetObjectiveCard()!.SetActive(index < (isMet ? 3 : 4));

        fight.Finish(isMet, "There were 4 active objectives.");
    }

    [Theory]
    [MemberData(nameof(MetAndMissed))]
    public void Mack_takes_the_ammunition_of_the_carbine_for_cards_in_play(bool isMet)
    {
        using var fight = Begin(AnEmptyShell, "2A");
        var carbine = fight.Card(TheCartelCard.CardRef.FlintlockCarbine);
        fight.Run(carbine.SetPower(3));
        CardModel[] cards = [fight.InPlay(MackCard.CardRef.TemperedRage), fight.InPlay(MackCard.CardRef.VengefulNature)];
        Assert.False(fight.Part().CanDoSpecial());

        // Each use takes a card in play and 1 power from the carbine: 3 becomes 2 here and 1 after
        // the second use. One power collected is not enough for the goal.
        fight.Beside(fight.Fighter, fight.Enemy).Special(fight.Part(), cards[0]);
        fight.Special(fight.Part(), isMet ? cards[1] : "DONE");

        Assert.Equal(isMet ? 1 : 2, carbine.GetPower());
        fight.Finish(isMet, "Only 1 power collected.");
    }

    [Theory]
    [MemberData(nameof(MetAndMissed))]
    public void A_contact_whom_Tiger_has_shielded_stays_his_ally(bool isMet)
    {
        using var fight = Begin(EnMemoria, "1");
        var contact = fight.Game.GetAllies()[0]!;
        // The contact starts one token short of the 2 defense that the goal asks for, and the
        // fighter has the kick tokens to make up for it.
        fight.Tokens(fight.Fighter, kick: 2).Tokens(contact.GetCharacter()!, punch: 1);

        fight.Special(fight.Part(), isMet ? ["KICK", "DONE"] : ["DONE"]);
        // Offering the choice uses up the special for the turn, even when it was answered with
        // "DONE".
        Assert.False(fight.Part().CanDoSpecial());
        fight.EndTurn(fight.Fighter);
        fight.Turn(fight.Fighter);
        Assert.True(fight.Part().CanDoSpecial());

        fight.Finish(isMet, "Contact does not have 2 defense.");
        // The story pool is read after the upgrades are chosen, as the ally is carried over on the
        // way to the next part.
        fight.Screen.ChooseUpgrades();
        Assert.Equal(isMet ? contact.GetRef() : AllyRivalModel.NONE, fight.Game.GetStory()!.GetAllyInStoryPool());
    }

    [Theory]
    [MemberData(nameof(MetAndMissed))]
    public void Tiger_trades_a_token_for_his_seventh_card(bool isMet)
    {
        using var fight = Begin(EnMemoria, "2A", story => story.GetSuccesses().Add(true));
        Assert.All(fight.Fighter.GetAllDefense(), tokens => Assert.True(tokens > 0));
        // Six cards leave the hand one short. The seventh has to come from the activation, which
        // gives it for the kick token.
        for (var id = 1; id <= 6; id++)
            fight.Fighter.AddCardToHand(fight.Take(fight.Fighter.GetDeck(), id));

        fight.Activate(fight.Part(), isMet ? ["KICK", "DONE"] : ["DONE"]);

        fight.Finish(isMet, "Tiger has less than 7 cards in his hand.");
    }

    [Theory]
    [MemberData(nameof(MetAndMissed))]
    public void Tiger_holds_back_three_blows_and_pays_to_keep_them(bool isMet)
    {
        using var fight = Begin(EnMemoria, "3A");
        fight.Tokens(fight.Enemy).Tokens(fight.Fighter, kick: 1);
        // Three punches of 2 would make 6 wounds. The enemy takes 3, so one damage of each blow is
        // held back on the story card, just enough for the goal.
        for (var blows = 0; blows < 3; blows++)
        {
            var blow = new Attack(Attack.Type.Punch, 2);
            blow.SetAttacker(fight.Fighter);
            fight.Run(blow.ApplyDamage(fight.Game, fight.Enemy), "Punch");
        }
        Assert.Equal(3, fight.Enemy.GetWounds());

        // Without the payment the card loses damage and falls below the 3 it needs.
        fight.Activate(fight.Part(), isMet ? ["KICK", "DONE"] : ["DONE"]);

        fight.Finish(isMet, "Less than 3 damage on the story card.");
    }

    [Theory]
    [InlineData("2A", "pigeon", true)]
    [InlineData("2A", "pigeon", false)]
    [InlineData("3A", "bounty", true)]
    [InlineData("3A", "bounty", false)]
    public void Clint_brings_in_whom_the_card_names(string part, string quarry, bool isMet)
    {
        using var fight = Begin(Wanted, part);
        fight.SaveAndContinue();
        var card = (WantedStoryCard)fight.Part();
        // The target is read from the card after the save, and its name is used in the expected
        // texts, so the test holds for whichever target the game has picked.
        Assert.StartsWith($"{card.GetTargetDisplayName()} is the {quarry}.", card.GetRuleText(true));

        // Felling the bounty of part 3A brings a reward, and the damage chosen here goes to the
        // enemy, hence the 5 wounds below. The pigeon of 2A brings up no prompt.
        if (isMet)
            fight.Run(card.GetTargetInThreatArea()!.GetCharacter()!.AddWounds(99), part == "3A" ? ["5 DAMAGE"] : []);

        Assert.Equal(isMet && part == "3A" ? 5 : 0, fight.Enemy.GetWounds());
        fight.Finish(isMet, $"The {quarry}, {card.GetTargetDisplayName()}, was not defeated.");
    }
}
