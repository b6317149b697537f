/*
 * Each test begins one part of a team story, brings it straight to the moment its rule is about,
 * and checks what the part's card then does. Tokens, places and power are set by hand so that the
 * outcome does not depend on the draw. Where the goal of a part is at stake, Finish lets the boss
 * fall and compares the result and its reason. Kyoryu and Mack play in this order unless a line-up
 * is given, so Fighters[1] is Mack.
 */
using static Ostrovane.Stories.TeamStoryModel.StoryId;
using static Ostrovane.Tests.StoryFights;

namespace Ostrovane.Tests;

/// <summary>The goals and rules of the team stories, played by two fighters.</summary>
public sealed class TeamRuleTests
{
    [Theory]
    [InlineData(nameof(RiseOfTheKingdom), "1", 2, "")]
    [InlineData(nameof(RiseOfTheKingdom), "5A", 3, "")]
    [InlineData(nameof(RiseOfTheKingdom), "5B", 4, "Jackal Kemono")]
    [InlineData(nameof(IslandGetaway), "3B", 3, "")]
    [InlineData(nameof(IslandGetaway), "4A", 3, "Zane")]
    [InlineData(nameof(IslandGetaway), "4B", 4, "Dmitri AhLong")]
    [InlineData(nameof(IslandGetaway), "5A", 4, "Shadow Jackal")]
    [InlineData(nameof(IslandGetaway), "5B", 4, "AhLong")]
    public void The_parts_own_rivals_come_first_and_then_one_for_each_fighter(string story, string part, int count, string first)
    {
        using var fight = Begin(Enum.Parse<TeamStoryModel.StoryId>(story), part);

        var rivals = fight.Game.GetRivals().OfType<AllyRivalCard>().ToList();

        Assert.Equal(count, rivals.DistinctBy(rival => rival.Kind).Count());
        // The text is only the beginning of the list, so an empty one leaves the names open.
        Assert.StartsWith(first, string.Join(' ', rivals.Select(rival => rival.Kind)));
        // The rivals are shared out evenly between the two: 3 give one or two to each, 4 give
        // exactly two.
        Assert.All(fight.Fighters, fighter =>
            Assert.InRange(rivals.Count(rival => rival.GetFighter() == fighter), count / 2, (count + 1) / 2));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_keycard_costs_the_tokens_that_lie_on_it_and_no_action(bool isMet)
    {
        using var fight = Begin(RiseOfTheKingdom, "2A");
        // Two activations lay one token each on the card, first the kick and then the grapple.
        // Those two are the price.
        fight.RandomTokens(Defense.Type.Kick, Defense.Type.Grapple).Activate(fight.Part());
        fight.Activate(fight.Part());
        fight.SaveAndContinue();
        var mack = fight.Fighters[1];
        fight.Beside(mack, fight.Enemy).Turn(mack).Tokens(mack, punch: 2, kick: 2, grapple: isMet ? 1 : 0);

        Assert.Equal(isMet, fight.Part().CanInteract(mack));
        if (isMet)
            fight.Interact(fight.Part(), "You have gained the keycard!", "OK");

        // In the order punch, kick, grapple: 2, 2, 1 less one kick and one grapple leaves 2, 1, 0.
        // Without a grapple the price cannot be paid, and 2, 2, 0 stays untouched.
        Assert.Equal([2, isMet ? 1 : 2, 0], mack.GetAllDefense());
        Assert.True(mack.CanPerformAction());
        fight.SaveAndContinue();
        fight.Finish(isMet, "You do not have the keycard.");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Dmitri_answers_only_to_tokens_that_he_lacks(bool isMet)
    {
        using var fight = Begin(RiseOfTheKingdom, "2B");
        var mack = fight.Fighters[1];
        // Dmitri holds a punch and no kick, so a KICK counts and a PUNCH does not. Mack has four
        // kicks, enough for all four questions.
        fight.Beside(mack, fight.Enemy).Tokens(mack, punch: 1, kick: 4).Tokens(fight.Enemy, punch: 1);

        for (var question = 1; question <= 4; question++)
        {
            // Each question uses up the action, so Mack needs a new turn for the next.
            fight.Turn(mack);
            // Three kicks are not yet enough. The fourth question decides: another kick brings the
            // closing message with its OK, a punch leaves the goal unmet.
            fight.Interact(fight.Part(), question < 4 ? ["KICK", "DONE"] : isMet ? ["KICK", "DONE", "OK"] : ["PUNCH", "DONE"]);
            Assert.False(mack.CanPerformAction());
        }

        fight.Finish(isMet, "DMITRI was not interrotated successfully.");
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void Left_alone_Dmitri_guards_himself(bool isEngaged, int tokens)
    {
        using var fight = Begin(IslandGetaway, "1");
        fight.Tokens(fight.Enemy);
        if (isEngaged)
            fight.Beside(fight.Fighter, fight.Enemy);

        fight.Activate(fight.Part());

        Assert.Equal(tokens, fight.Enemy.GetDefense());
    }

    [Fact]
    public void A_fighter_may_begin_in_cover()
    {
        var cover = StageModel.GetTerrainLocations(StageModel.StageId.SupplyAndDemand)[0];

        // The place is asked for while the fight is being set up, so the answer has to go in with
        // the line-up.
        using var fight = Begin(IslandGetaway, "2A", new() { Answers = ["Select a cover space to place KYORYU.", (cover.x, cover.y)] });

        Assert.Equal((cover.x, cover.y), fight.At(fight.Fighter));
    }

    [Fact]
    public void The_fifth_power_drained_from_the_bombs_uses_the_card_up()
    {
        using var fight = Begin(ForRansom, "2A");
        var bomb = fight.Board.GetObjectiveTokens()[0].GetObjectiveCard()!;
        // Each use moves one power from the bomb to the card. The bomb goes 3, 2, 1 and the card
        // 3, 4, 5, and at 5 the card leaves the table.
        fight.Run(bomb.SetPower(3));
        fight.Run(fight.Part().SetPower(3));

        fight.Exhaust(fight.Part(), bomb);
        Assert.False(fight.Part().CanExhaust());
        // The card can be used once until its fighter's next turn starts.
        fight.StartTurn((FighterModel)fight.Part().GetAssignedCharacter()!);
        fight.Exhaust(fight.Part(), bomb);

        Assert.Equal(1, bomb.GetPower());
        Assert.Null(fight.Part().GetAssignedArea());
    }

    [Fact]
    public void Those_who_come_late_find_the_bombs_ticking_and_are_shot_at()
    {
        using var fight = Begin(ForRansom, "2B");

        // The power is summed over the bombs, so how it is spread among them is left open.
        Assert.Equal(2, fight.Board.GetObjectiveTokens().Sum(bomb => bomb.GetObjectiveCard()!.GetPower()));
        Assert.All(fight.Fighters, fighter => Assert.Equal(1, fighter.GetWounds()));
    }

    [Fact]
    public void The_feint_is_used_up_only_by_taking_a_serum_off()
    {
        using var fight = Begin(ForRansom, "3A");
        var lab = (OriginalCopyCard)fight.Stage.GetMainCard();
        var clone = fight.Take(TheGoldenDragonsCard.CardRef.Jin);
        fight.Stage.AddCardToPlayArea(clone);
        fight.Board.SpawnMinion((MinionModel)clone.GetCharacter()!, fight.Space(8, 1), false);
        // The clone has to carry a serum, or there would be nothing for the feint to take off.
        clone.AddAttachedCard(fight.Card(OriginalCopyCard.CardRef.VandalSerum));
        fight.Turn((FighterModel)fight.Part().GetAssignedCharacter()!);

        // Answering DONE takes nothing off, so the card can still feint on the next line.
        fight.Feint(fight.Part(), "DONE");
        fight.Feint(fight.Part(), clone);

        Assert.DoesNotContain(clone, lab.GetClonesInCloningArea(onlyWithVandalSerum: true, onlyWithoutVandalSerum: false));
        Assert.False(fight.Part().CanFeint());
    }

    [Fact]
    public void One_fighter_suffers_until_he_reaches_a_terminal()
    {
        using var fight = Begin(ForRansom, "3B");
        var fighter = (FighterModel)fight.Part().GetAssignedCharacter()!;

        fight.Activate(fight.Part());
        Assert.Contains(fight.Part(), fighter.GetCardsInThreatArea());
        // The card leaves only when it is activated with the fighter on the terminal's space;
        // moving there is not enough. The two wounds are the total after both activations.
        fight.Place(fighter, fight.Board.GetObjectiveTokens()[0].GetHex()!.GetIndex());
        fight.Activate(fight.Part());

        Assert.Equal(2, fighter.GetWounds());
        Assert.Null(fight.Part().GetAssignedArea());
    }

    [Theory]
    [InlineData("4A", "CALMING WORDS")]
    [InlineData("5B", "INFECTED RAT")]
    public void Each_of_four_fighters_gets_exactly_one(string part, string name)
    {
        // Four fighters are named because the usual line-up has only two. The words lie in the
        // play area, the rat in the threat area.
        using var fight = Begin(ForRansom, part, new() { Fighters = Enum.GetValues<FighterModel.FighterId>()[..4] });

        Assert.All(fight.Fighters, fighter =>
            Assert.Single(part == "4A" ? fighter.GetCardsInPlayArea() : fighter.GetCardsInThreatArea(), card => card.GetDisplayName() == name));
    }

    [Fact]
    public void After_a_success_no_addict_is_left_in_the_deck()
    {
        using var fight = Begin(ForRansom, "5A");
        fight.SaveAndContinue();

        // The deck holds only ids, so each is made into a card to compare its name. This happens
        // after a restart, so the restored deck is the one searched.
        var left = fight.Stage.GetDeck().GetDeckCardIds().Select(id => fight.Stage.CreateCard(id, true, false));

        Assert.DoesNotContain(left, card => card.GetDisplayName() == "VANDAL ADDICT");
    }
}
