/*
 * Covers the boss Jackal, who moves into a marionette doll when her health runs out and is
 * defeated only when none is left. Tests place dolls at chosen distances, deal damage, and check
 * her health, her place and the discard pile. The discard pile matters because a doll that she
 * takes over must not land there, unlike one that has fallen. The remaining tests trigger her turn
 * and her other cards on the same shared `_fight`.
 */
using static Ostrovane.Decks.TheKingdomTheJackalCard.CardRef;

namespace Ostrovane.Tests;

public sealed class TheKingdomTheJackalCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(EnemyModel.BossId.Jackal, FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max);

    public TheKingdomTheJackalCardTests() => _fight.Place(Hero, 5, 0).Place(Friend, 11, -6).Place(Boss, 5, 3);

    private FighterModel Hero => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    public void Dispose() => _fight.Dispose();

    private List<CardModel> DiscardPile => Boss.GetDeck().GetDiscardedCards();

    /// <summary>
    /// The doll on (7, 3) is two spaces away and the one on (5, 6) three, so she takes the former
    /// first. Twelve damage exceeds her health by 2 or by 7, yet she has eight health in both rows:
    /// the excess is not carried over.
    /// </summary>
    [Theory]
    [InlineData(10)]
    [InlineData(5)]
    public void The_jackal_lives_on_in_the_nearest_doll_and_falls_after_the_last(int health)
    {
        _fight.Minion(MarionetteDoll, 5, 6);
        _fight.Minion(MarionetteDoll, 7, 3, Friend);

        _fight.Health(Boss, health);
        _fight.Damage(Boss, Attack.Type.Direct, 12);
        Assert.Equal((8, (7, 3)), (Boss.GetHealth(), _fight.At(Boss)));
        Assert.Empty(Friend.GetCardsInThreatArea());

        _fight.SaveAndContinue();
        _fight.Damage(Boss, Attack.Type.Direct, 8);
        Assert.Equal((8, (5, 6)), (Boss.GetHealth(), _fight.At(Boss)));
        Assert.Empty(DiscardPile);

        // With no doll left, the same eight damage ends the game.
        _fight.Damage(Boss, Attack.Type.Direct, 8);
        Assert.Equal((true, "THE JACKAL has been defeated."), _fight.Result);
    }

    [Fact]
    public void A_doll_that_she_has_taken_over_is_not_hit_by_the_rest_of_the_attack()
    {
        var doll = _fight.Minion(MarionetteDoll, 5, 1);
        _fight.Health(Boss, 1);

        var blast = new Attack(Attack.Type.Direct, 6);
        // Both tokens are targets of one attack. The first hit puts her into the doll on (5, 1),
        // whose token is still next in the list; a second hit would leave her at 2 instead of 8.
        _fight.Run(Hero.GetMainCard().ResolveFighterAttackResult(Hero, [Boss.GetToken(), doll.GetToken()!], blast));

        Assert.Equal((8, (5, 1)), (Boss.GetHealth(), _fight.At(Boss)));
        Assert.Empty(DiscardPile);
        Assert.Empty(_fight.Game.GetLootDeck().GetDrawnCards());
    }

    [Fact]
    public void The_pain_of_a_fallen_doll_can_drive_her_into_another()
    {
        // The two other dolls are both three spaces from her, so the nearest one is a tie and the
        // player is asked. The fallen doll's pain is what brings her down from five health.
        var (fallen, _, _) = (_fight.Minion(MarionetteDoll, 5, 4), _fight.Minion(MarionetteDoll, 5, 6), _fight.Minion(MarionetteDoll, 8, 3));
        _fight.Health(Boss, 5).Turn(Boss);

        _fight.Damage(fallen, Attack.Type.Direct, 5, "Select the MARRIONETTE DOLL to convert into THE JACKAL.", (8, 3));

        Assert.Equal((8, (8, 3)), (Boss.GetHealth(), _fight.At(Boss)));
        Assert.Equal([fallen.GetMainCard()], DiscardPile);
    }

    [Fact]
    public void She_closes_in_to_three_spaces_and_fills_her_tokens_up()
    {
        Assert.Equal(5, Boss.GetDefense());
        _fight.Place(Boss, 5, 5).Tokens(Boss, kick: 2).Minion(MarionetteDoll, 0, 9);

        // She walks from five spaces away to three and attacks from there. Her two tokens are
        // first topped up to the starting five.
        _fight.Dice("kick kick kick").EnemyTurn();

        Assert.Equal(((5, 3), 3, 5 + 1), (_fight.At(Boss), Hero.GetWounds(), Boss.GetDefense()));
    }

    [Fact]
    public void The_sisters_bring_the_first_fallen_doll_back_to_a_chosen_fighter_and_then_guard_it()
    {
        var sisters = _fight.InPlay(SistersOfFlesh);
        // The green doll is discarded first, so its color shows which card came back.
        _fight.Discarded(new CardKind(MarionetteDoll, CardModel.CardColor.Green));
        _fight.Discarded(MarionetteDoll);
        _fight.Place(Friend, 0, 7);

        _fight.Activate(sisters, Friend);
        // The second activation finds a doll in play. It adds a token, 2 + 1, and leaves the other
        // card in the pile.
        _fight.Activate(sisters);

        var doll = Assert.Single(Friend.GetMinions());
        Assert.Equal((CardModel.CardColor.Green, (0, 9), 2 + 1), (doll.GetMainCard().GetColor(), _fight.At(doll), doll.GetDefense()));
        Assert.Single(_fight.Board.GetMinionTokens());
    }

    [Fact]
    public void The_sisters_without_any_doll_leave_and_the_enemy_turn_still_ends()
    {
        var sisters = _fight.InPlay(SistersOfFlesh);

        _fight.Dice("kick kick kick").EnemyTurn();

        // The card takes itself out of play during the enemy turn. Reaching the stage's turn shows
        // that the loop over her cards got past it.
        Assert.Contains(sisters.GetId(), Boss.GetDeck().GetDeckCardIds());
        Assert.Equal(GameManager.Turn.Stage, _fight.Game.GetTurn());
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 2)]
    public void The_lance_finds_the_farthest_fighter_unless_he_gives_up_a_tactic(bool isGivenUp, int wounds)
    {
        var tactic = _fight.Place(Friend, 5, 1).InPlay(KyoryuCard.CardRef.Shockwave);

        // Friend is the nearer of the two, so Hero is the target. The cast gives both branches of
        // the conditional a common type.
        _fight.Reveal(DarkLance, isGivenUp ? tactic : (Answer)"DONE");

        Assert.Equal((wounds, 0, isGivenUp), (Hero.GetWounds(), Friend.GetWounds(), tactic.IsDiscarded()));
    }

    [Fact]
    public void The_invasion_hurts_for_each_card_that_is_kept()
    {
        var hand = Enumerable.Range(0, 3).Select(_ => _fight.Hand(KyoryuCard.CardRef.Skystrike)).ToList();

        // Hero discards one of three cards and keeps two, at two wounds each. Friend was given no
        // hand and stays unhurt.
        _fight.Reveal(NeuralInvasion, hand[2], "DONE");

        Assert.Equal((4, 0), (Hero.GetWounds(), Friend.GetWounds()));
    }
}
