/*
 * Tests minions that the stage copies from other factions, as they wake, fight, fall and return to
 * their tank. The first test takes a clone through a whole life, including saving and continuing,
 * while the others use Engage to begin with a weakened clone beside the fighter. Each test owns
 * its fight and must dispose it, also when Engage has created it.
 */
using static Ostrovane.Decks.OriginalCopyCard.CardRef;
using static Ostrovane.Model.FighterModel.FighterId;

namespace Ostrovane.Tests;

/// <summary>A clone's own boss is not on the board, so no minion may count on him.</summary>
public sealed class CloneTests
{
    [Theory]
    [InlineData("ANASTASIA")]
    [InlineData("IGNACIO")]
    [InlineData("TYRONE")]
    [InlineData("JIN")]
    [InlineData("DAO")]
    [InlineData("ABOLO")]
    [InlineData("FELICIA SALT")]
    [InlineData("POWER SOLDIER")]
    [InlineData("MARIONETTE DOLL")]
    public void A_minion_of_any_other_faction_wakes_fights_and_returns_to_a_tank(string original)
    {
        // These two minions get Dmitri as the boss of the game, since with Juan they would meet
        // their own boss. The other names can be played against Juan.
        var boss = original is "IGNACIO" or "TYRONE" ? EnemyModel.BossId.Dmitri : EnemyModel.BossId.Juan;
        using var fight = Fight.Arcade(new Lineup { Stage = StageModel.StageId.OriginalCopy, Boss = boss, Answers = [original] }).LeaveToChance();
        var card = fight.Stage.GetCardsOfType(CardModel.CardType.Minion)[0];
        card.AddAttachedCard(fight.Card(VandalSerum));
        fight.Run(card.SetPower(2));
        // With 50 health the fighter outlives the clone's attack, whatever the dice bring, so the
        // test can go on to defeat the clone.
        fight.Health(fight.Fighter, 50).Place(fight.Fighter, 2, 2);
        fight.Reveal(DevotedSubjects);
        fight.SaveAndContinue();

        fight.React(fight.Fighter);
        // The clone is fetched only after the game was saved and continued, because objects from
        // before may no longer be part of it.
        var clone = Assert.Single(fight.Fighter.GetMinions());
        // Wounds equal to his remaining health defeat him exactly. He must then stand on a stage
        // space and no longer count among the minions on the board.
        fight.Run(clone.AddWounds(clone.GetHealth()));

        Assert.Contains($"{original} (Blue) Activate", fight.Log);
        Assert.Equal(Hex.SpecialType.Stage, clone.GetToken()!.GetHex()!.GetSpecialType());
        Assert.Empty(fight.Board.GetMinionTokens());
    }

    [Theory]
    [InlineData("IGNACIO")]
    [InlineData("TYRONE")]
    [InlineData("ABOLO")]
    public void A_clone_that_falls_in_its_own_activation_neither_gains_nor_takes_anything_from_its_tank(string original)
    {
        using var fight = Engage(Juan, original, out var clone);
        fight.InPlay(JuanCard.CardRef.ConArtist);
        fight.Tokens(fight.Fighter, punch: 1).Power(fight.Fighter, 1);
        if (original == "TYRONE")
            ((JuanCard)fight.InPlay(JuanCard.CardRef.StreetTough)).GainAmmo();

        fight.AllDice().Activate(clone, original == "TYRONE" ? ["YES"] : ["PUNCH", "DONE", clone]);

        Assert.Equal((false, 0), (clone.IsStanding(), clone.GetDefense()));
        // The fighter began with 1 punch token and 1 power. The sum is compared, so the total must
        // still be 2 whichever of the two kinds it is held in.
        Assert.Equal(2, fight.Fighter.GetDefense() + fight.Fighter.GetPower());
    }

    [Theory]
    [InlineData(Dmitri, DmitriCard.CardRef.HeelCrush, true, "DONE")]
    [InlineData(Gabriel, GabrielCard.CardRef.KnifehandStrike, false, null)]
    internal void A_card_that_stays_with_a_standing_enemy_is_spent_on_a_clone_that_it_defeats(
        FighterModel.FighterId fighter, object kind, bool isUpgraded, string? answers)
    {
        using var fight = Engage(fighter, "TYRONE", out var clone);
        // The attribute passes values from different card enums through one parameter, so it is
        // typed as object and cast back to Enum here.
        var card = fight.Hand((Enum)kind, isUpgraded);

        fight.AllDice().Play(card, Answer.List(answers));

        Assert.Equal((false, true), (clone.IsStanding(), card.IsDiscarded()));
    }

    /// <summary>A clone without tokens and with 1 health left stands next to the fighter.</summary>
    private static Fight Engage(FighterModel.FighterId fighter, string original, out CharacterModel clone)
    {
        var fight = Fight.Arcade(new Lineup
        {
            Stage = StageModel.StageId.OriginalCopy,
            Boss = EnemyModel.BossId.Dmitri,
            Fighters = [fighter],
            Answers = [original],
        });
        var card = fight.Stage.GetCardsOfType(CardModel.CardType.Minion)[0];
        // The card is put into the threat area and readied by hand, which saves the test from
        // having to reveal a card that would wake the clone.
        fight.Fighter.AddCardToThreatArea(card);
        card.SetExhaustedGreen(false);
        clone = card.GetCharacter()!;
        // The spaces (4, 0) and (5, 0) touch. With no tokens and 1 health, a single point of
        // damage that gets through fells the clone.
        fight.Crates().Place(fight.Fighter, 4, 0).Place(clone, 5, 0).Tokens(clone, 0, 0, 0).Health(clone, 1);
        return fight;
    }
}
