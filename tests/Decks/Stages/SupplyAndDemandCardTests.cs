/*
 * Follows contraband on the SUPPLY AND DEMAND stage from pick-up to delivery, loss or destruction.
 * The constructor sets the fighter on (0, 2) and the boss on (9, 1), while the blue contraband
 * lies on (3, 4). A test either lets a stage turn fetch it or hands it over with Carry. Deliveries
 * add up as power on DISTRIBUTION NETWORK, so tests read that number together with the carrier's
 * attachments and the objective tokens left on the board.
 */
using static Ostrovane.Decks.SupplyAndDemandCard.CardRef;
using static Ostrovane.Decks.TheCartelCard.CardRef;
using static Ostrovane.Model.CardModel;

namespace Ostrovane.Tests;

/// <summary>The entry spaces are (4, 7) and (7, -4); (1, 4) is cover.</summary>
public sealed class SupplyAndDemandCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(new Lineup { Stage = StageModel.StageId.SupplyAndDemand, Answers = [(3, 4)] });

    public SupplyAndDemandCardTests() => _fight.Crates().Place(Fighter, 0, 2).Place(Boss, 9, 1).Tokens(Fighter).Tokens(Boss);

    private FighterModel Fighter => _fight.Fighter;

    private EnemyModel Boss => _fight.Enemy;

    private CardModel Network => _fight.Card(DistributionNetwork);

    private StageCard Contraband => (StageCard)_fight.Card(new CardKind(Objective, CardColor.Blue));

    public void Dispose() => _fight.Dispose();

    /// <summary>
    /// The power is set beforehand so that one delivery decides the case: 3 becomes 4 and the game
    /// goes on, 4 becomes 5 and it is lost.
    /// </summary>
    [Theory]
    [InlineData(3, null)]
    [InlineData(4, "DISTRIBUTION NETWORK has gained 5 power.")]
    public void An_enemy_fetches_contraband_and_the_fifth_delivery_loses_the_game(int lost, string? reason)
    {
        var minion = _fight.Minion(Ignacio, 3, 2);
        _fight.Run(Network.SetPower(lost));

        // Fetching exhausts the minion, so the delivery takes a second stage turn.
        _fight.StageTurn();
        Assert.Equal([Contraband], minion.GetAttachments());
        Assert.True(Contraband.IsActive() && minion.GetMainCard().IsExhausted());

        _fight.StageTurn("CONTRABAND has been lost!", "OK");
        Assert.Equal((lost + 1, reason), (Network.GetPower(), _fight.Result?.Reason));
        // Written as "not true" because both rows must pass: without a result the value is null,
        // after the loss it is false.
        Assert.NotEqual(true, _fight.Result?.IsVictory);
        Assert.Contains(1, _fight.Stage.GetDeck().GetDeckCardIds());
    }

    [Fact]
    public void A_carrier_who_is_thrown_to_an_entry_and_then_wounded_delivers_and_drops_nothing()
    {
        _fight.Carry(Boss, CardColor.Blue);

        // (4, 6) borders the entry space (4, 7), and isMove: false puts him there without a walk.
        // The OK is given while the wound runs, and by its end the contraband counts as delivered,
        // so no token is dropped.
        Boss.GetToken().SetHex(_fight.Space(4, 6), isMove: false);
        _fight.Run(Boss.AddWounds(1), "OK");

        Assert.Equal(1, Network.GetPower());
        Assert.Empty(_fight.Board.GetObjectiveTokens());
    }

    /// <summary>
    /// With 1 token and 1 damage the token pays and the contraband is kept. Without a token the
    /// contraband is dropped. With 2 tokens and 6 damage the minion falls and loses both, one token
    /// and the contraband.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 0, true)]
    [InlineData(0, 1, 0, false)]
    [InlineData(2, 6, 1, false)]
    public void A_wounded_carrier_pays_with_a_token_or_the_contraband_and_a_fallen_one_with_both(int defense, int damage, int left, bool isKept)
    {
        var minion = _fight.Minion(Ignacio, 5, 1);
        _fight.Tokens(minion, kick: defense).Carry(minion, CardColor.Blue);

        // A space is answered only when the contraband falls; when it is kept no prompt may come,
        // so the list is empty.
        _fight.Damage(minion, Attack.Type.Direct, damage, isKept ? [] : [(5, 2)]);

        Assert.Equal((left, isKept, isKept ? null : (5, 2)), (minion.GetDefense(), Contraband.IsActive(), _fight.At(Contraband.GetToken())));
    }

    [Fact]
    public void A_carrier_behind_a_human_shield_pays_nothing()
    {
        _fight.Tokens(Boss, kick: 1).Carry(Boss, CardColor.Blue);
        _fight.InPlay(HumanShields);
        // The shield must stand beside the boss, who is on (9, 1).
        _fight.Tokens(_fight.Minion(Ignacio, 8, 1));

        _fight.Damage(Boss, Attack.Type.Direct, 1);

        Assert.Equal((1, true), (Boss.GetDefense(), Contraband.IsActive()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void In_its_own_activation_a_carrier_does_not_move_away_from_the_entry(bool isCarrying)
    {
        var minion = _fight.Minion(Ignacio, 4, 4);
        // The fighter stands on the far side from the entry (4, 7), so approaching him means
        // leaving it. The carrier stays on (4, 4); the minion with empty hands moves off.
        _fight.Place(Fighter, 4, -2);
        if (isCarrying)
            _fight.Carry(minion, CardColor.Blue);

        _fight.AllDice().Activate(minion);

        Assert.Equal(isCarrying, _fight.At(minion) == (4, 4));
    }

    [Fact]
    public void A_fighter_destroys_contraband_under_his_feet()
    {
        Assert.False(Contraband.CanInteract(Fighter));
        _fight.Place(Fighter, 3, 4);

        _fight.Interact(Contraband, "KICK", "PUNCH", "DONE");

        Assert.Equal(2, Fighter.GetDefense());
        Assert.Empty(_fight.Board.GetObjectiveTokens());
        Assert.Contains(1, _fight.Stage.GetDeck().GetDeckCardIds());
    }

    [Theory]
    [InlineData(1, 4, 0, 1, 1)]
    [InlineData(0, 2, 5, 0, 0)]
    public void Cover_keeps_all_gunfire_off(int x, int y, int wounds, int defense, int cards)
    {
        // Cutting the deck to three cards makes its final count exact: one card is left when the
        // fighter is in cover, none when he is in the open.
        _fight.Place(Fighter, x, y).Only(_fight.Stage.GetDeck(), KingpinRising, DriveBy, Crossfire);

        _fight.Reveal(DriveBy);
        _fight.Reveal(Crossfire);
        _fight.React(Fighter);

        Assert.Equal((wounds, defense, cards, 1), (Fighter.GetWounds(), Fighter.GetDefense(), Fighter.GetCardsInHand().Count, Boss.GetWounds()));
        Assert.Equal(cards, _fight.Stage.GetDeck().GetDeckCardIds().Count);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Kingpin_moves_one_carrier_for_each_fighter_in_cover_and_all_for_none(bool isInCover)
    {
        var minion = _fight.Minion(Ignacio, 4, 3);
        _fight.Place(Boss, 7, 0).Place(Fighter, 1, isInCover ? 4 : 3);
        _fight.Run(Network.SetPower(2));
        _fight.Carry(minion, CardColor.Blue);
        _fight.Carry(Boss, CardColor.Red);

        // In cover the player picks one carrier: the minion goes from (4, 3) to (4, 4) and the
        // boss stays on (7, 0). In the open there is no prompt and both advance, the boss to (7,
        // -1).
        _fight.Reveal(KingpinRising, isInCover ? ["Select 1 enemies to move towards entry spaces.", minion] : []);

        Assert.Equal(((4, 4), (7, isInCover ? 0 : -1), 4), (_fight.At(minion), _fight.At(Boss), Boss.GetDefense()));
    }

    [Fact]
    public void Undo_and_continuing_deliver_nothing_and_pick_nothing_up()
    {
        _fight.Carry(_fight.Minion(Ignacio, 4, 6), CardColor.Red);
        // One activation now has both effects waiting: the minion on (4, 6) can deliver and the
        // boss stands on the blue contraband. After the undo neither may have happened, nor may
        // the reload set them off again.
        _fight.Place(Boss, 3, 4);
        _fight.Activate(_fight.Stage.GetMainCard(), "OK");

        _fight.Undo();
        _fight.SaveAndContinue();

        Assert.Equal((0, (3, 4)), (Network.GetPower(), _fight.At(Contraband.GetToken())));
        Assert.Single(_fight.Card(Ignacio).GetAttachments());
        Assert.Equal(10, _fight.Board.GetHexes(Hex.SpecialType.Stage).Count);
    }
}
