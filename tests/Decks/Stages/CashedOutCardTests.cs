/*
 * Tests a stage on which tables, gamblers and pit bosses feed power to a card called THE HOUSE,
 * which wins the game at 10 power. Each test sets tables active or inactive, gives tokens and
 * power, and then lets the fight run a stage turn, reveal a card or interact. Results are read
 * from the power of THE HOUSE, the state of the tables and the cards and tokens of the two
 * fighters.
 */
using static Ostrovane.Decks.CashedOutCard.CardRef;
using static Ostrovane.Model.CardModel.CardColor;
using static Ostrovane.Model.FighterModel.FighterId;

namespace Ostrovane.Tests;

public sealed class CashedOutCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(EnemyModel.BossId.Dmitri, StageModel.StageId.CashedOut, Kyoryu, Max);

    /// <summary>
    /// Looked up anew on each read. Undoing or continuing a game can replace the card objects, so a
    /// reference kept from before could be out of date.
    /// </summary>
    private CardModel House => _fight.Card(TheHouse);

    /// <summary>
    /// Valid only while the fighter has a card in his threat area. With none there the index
    /// throws.
    /// </summary>
    private CardModel Gambler => _fight.Fighter.GetCardsInThreatArea()[0];

    private FighterModel Friend => _fight.Fighters[1];

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void The_boss_takes_a_table_on_his_way_and_THE_HOUSE_wins_with_10_power()
    {
        _fight.ObjectiveOnBoard(Red).SetActive(true);
        _fight.ObjectiveOnBoard(Yellow).SetActive(true);
        // THE HOUSE starts 2 short of its goal, so this one stage turn is enough to end the game
        // as a loss for the players.
        _fight.Run(House.SetPower(8));

        _fight.StageTurn();

        Assert.Equal((6, 1), _fight.At(_fight.Enemy));
        Assert.Equal(10, House.GetPower());
        Assert.Equal((false, "THE HOUSE has gained 10 power."), _fight.Result);
    }

    [Fact]
    public void Only_a_minion_who_is_a_pit_boss_takes_a_table()
    {
        var minion = _fight.Minion(TheBrotherhoodCard.CardRef.Boris, 8, -2);
        // The minion steps off and back onto (8, -2), so he really enters the space, and the blue
        // table still stays inactive. Only after PIT BOSS is attached does an activation take it.
        _fight.Walk(minion, [(8, -3), (8, -2)]);
        Assert.False(_fight.ObjectiveOnBoard(Blue).IsActive());

        _fight.Attach(PitBoss, minion);
        _fight.Activate(_fight.Stage);

        Assert.True(_fight.ObjectiveOnBoard(Blue).IsActive());
    }

    [Fact]
    public void Robbing_a_table_gives_the_fighter_power_and_CASH_though_the_enemy_is_displayed()
    {
        _fight.ObjectiveOnBoard(Green).SetActive(true);
        _fight.Run(House.SetPower(2));
        _fight.Discarded(LootCard.CardRef.Cash);
        _fight.Loot(LootCard.CardRef.Cash);
        _fight.Place(Friend, 3, 1).Turn(Friend);
        _fight.Game.DisplayEnemy();

        _fight.Interact(_fight.Stage.GetMainCard());

        // The 2 power of THE HOUSE moves to the friend, whose turn it is, and the robbed table
        // becomes inactive again.
        Assert.Equal((0, 2), (House.GetPower(), Friend.GetPower()));
        Assert.Equal("CASH", Assert.Single(Friend.GetCardsInLootArea()).GetDisplayName());
        Assert.False(_fight.ObjectiveOnBoard(Green).IsActive());
    }

    [Fact]
    public void Wounds_cost_a_gambler_his_tokens_and_then_pay_THE_HOUSE()
    {
        // The card is kept in a local because the property reads the threat area, which the
        // gambler leaves when discarded.
        var gambler = Gambler;
        _fight.Tokens(gambler.GetCharacter()!, kick: 1, grapple: 1);

        // A hit takes one token however many wounds it deals, so 2 damage removes only the kick.
        // The next hit takes the grapple, and the third finds no token: the gambler is discarded
        // and THE HOUSE gains 1. Wounds come to 2 + 1 + 1 = 4.
        _fight.Damage(_fight.Fighter, Attack.Type.Direct, 2);
        Assert.Equal([0, 0, 1], gambler.GetCharacter()!.GetAllDefense());

        _fight.Damage(_fight.Fighter, Attack.Type.Direct, 1);
        _fight.Damage(_fight.Fighter, Attack.Type.Direct, 1);
        Assert.True(gambler.IsDiscarded());
        Assert.Equal((1, 4), (House.GetPower(), _fight.Fighter.GetWounds()));
    }

    [Theory]
    [InlineData(0, 4, "YES", 2)]
    [InlineData(1, 4, null, 3)]
    public void A_gambler_with_3_tokens_leaves_by_a_start_space(int x, int y, string? answer, int power)
    {
        _fight.Run(House.SetPower(3));
        _fight.Place(_fight.Fighter, x, y).Tokens(_fight.Fighter, kick: 2).Tokens(Gambler.GetCharacter()!, punch: 2);

        // Passing on one kick gives the gambler 2 + 1 = 3 tokens. At (0, 4) he may then leave,
        // which lowers THE HOUSE from 3 to 2. At (1, 4) nothing is asked and he stays.
        _fight.React(_fight.Fighter, ["KICK", "DONE", .. Answer.List(answer)]);

        Assert.Equal(power, House.GetPower());
        Assert.Equal(answer == null ? 1 : 0, _fight.Fighter.GetCardsInThreatArea().Count);
        Assert.Equal(FighterModel.Phase.Draw, _fight.Fighter.GetPhase());
    }

    [Fact]
    public void PIT_BOSS_brings_a_discarded_minion_back_for_the_chosen_fighter()
    {
        var discarded = _fight.Discarded(new CardKind(TheBrotherhoodCard.CardRef.Drago, Red));
        _fight.Place(Friend, 10, 3);

        var pitBoss = _fight.Reveal(PitBoss, "Select the minion to draw as a PIT BOSS.", discarded, Friend);

        var minion = Assert.Single(Friend.GetMinions());
        // The equal id shows that the discarded minion itself came back. He stands at (11, 3),
        // next to the friend chosen in the answers.
        Assert.Equal((discarded.GetId(), (11, 3)), (minion.GetId(), _fight.At(minion)));
        Assert.Equal([pitBoss], minion.GetAttachments());
    }

    [Fact]
    public void BLIND_BET_keeps_what_was_bet_on_and_passes_over_an_empty_deck()
    {
        _fight.ObjectiveOnBoard(Red).SetActive(true);
        _fight.ObjectiveOnBoard(Blue).SetActive(true);
        // The friend's deck is emptied and must be skipped without a question. Two bets are made:
        // the attack card is kept in hand, and the other card goes to the discard pile.
        _fight.Only(Friend.GetDeck()).Stack(KyoryuCard.CardRef.Skystrike, KyoryuCard.CardRef.Shockwave);

        _fight.Reveal(BlindBet, "ATTACK", "TACTIC");

        Assert.Equal(CardModel.CardType.Attack, Assert.Single(_fight.Fighter.GetCardsInHand()).GetCardType());
        Assert.Single(_fight.Fighter.GetDeck().GetDiscardedCards());
    }

    [Fact]
    public void LOOSE_CHIPS_is_paid_by_the_fighter_or_else_to_THE_HOUSE_and_opens_the_farthest_table()
    {
        _fight.Tokens(_fight.Fighter, punch: 3).Place(_fight.Enemy, 1, 6);

        // The first fighter pays 2 of his 3 tokens and keeps 1. The friend pays nothing, so THE
        // HOUSE gains 1 instead.
        _fight.Reveal(LooseChips, "2 DEFENSE", "NONE");

        Assert.Equal((1, 1), (_fight.Fighter.GetDefense(), House.GetPower()));
        Assert.True(_fight.ObjectiveOnBoard(Blue).IsActive());
    }

    [Fact]
    public void COLLATERAL_DAMAGE_asks_until_it_is_paid_but_not_for_a_card_that_must_stay()
    {
        var card = _fight.Hand(KyoryuCard.CardRef.Skystrike);
        _fight.Threat(FrightenedGambler);
        _fight.Fighter.AddCardToPlayArea(_fight.Enemy.CreateCard(0, revealed: true, register: true)); // No boss card is ever discarded.

        // The answers NO and DONE pay nothing, so the demand returns until the hand card is chosen
        // and confirmed.
        _fight.Reveal(CollateralDamage, "NO", "Discard up to 2 cards from your hand.", "DONE", card, "YES");

        Assert.True(card.IsDiscarded());
    }

    [Fact]
    public void Tables_gamblers_and_pit_bosses_survive_undo_and_continuing()
    {
        _fight.ObjectiveOnBoard(Red).SetActive(true);
        _fight.Attach(PitBoss, _fight.Minion(TheBrotherhoodCard.CardRef.Boris, 8, -2));
        _fight.Tokens(Gambler.GetCharacter()!, kick: 1);
        _fight.Reveal(ArmedDealers);
        Assert.Equal((1, 0), (House.GetPower(), Gambler.GetCharacter()!.GetDefense()));

        // Undo takes back the reveal with its effect on THE HOUSE and the gambler. The stage turn
        // after saving and loading then shows that tables and pit boss still work, as THE HOUSE
        // reaches 3.
        _fight.Undo();
        _fight.SaveAndContinue();
        _fight.StageTurn();

        Assert.Equal((3, 1), (House.GetPower(), Gambler.GetCharacter()!.GetDefense()));
        Assert.Equal(5, _fight.Board.GetObjectiveTokens().Count);
    }
}
