/*
 * Plays fights against the boss Ah Long and covers his Heavenly Dragon cards, which lie in front
 * of fighters, as well as his gear and minions. The constructor returns the dragons that were
 * dealt at random to the deck, and tests put chosen ones back with `Threat` or `Reveal`. They then
 * set dice and tokens, trigger one card or attack, and compare wounds and tokens. The setup class
 * leaves the deal alone and checks it for different team sizes. Arrays from `GetAllDefense` run
 * punch, kick, grapple.
 */
using static Ostrovane.Decks.TheGoldenDragonsCard.CardRef;

namespace Ostrovane.Tests;

public sealed class TheGoldenDragonsCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(EnemyModel.BossId.AhLong, FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max);

    // Chance has dealt the Heavenly Dragon cards; each test lays out those that it wants.
    public TheGoldenDragonsCardTests()
    {
        // Hero is three spaces from the boss and Friend far from both. Several tests depend on
        // Friend being out of reach.
        _fight.Place(Hero, 5, 0).Place(Friend, 11, -6).Place(Boss, 5, 3);
        foreach (var card in _fight.Cards(BlackTyphoonKick).Concat(_fight.Cards(PhasingHookPunch)))
            _fight.Run(card.ReturnToDeck());
    }

    private FighterModel Hero => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void Only_the_cards_of_those_whom_ah_long_does_not_attack_show_mercy()
    {
        // The boss attacks Hero, who stands beside him, so only Friend's cards may show mercy.
        // Friend gives the grapple named in the answers and keeps his punch, and the boss goes
        // from five wounds to four.
        _fight.Place(Hero, 5, 2).Wounds(Boss, 5).Tokens(Hero, kick: 2).Tokens(Friend, punch: 1, grapple: 1);
        _fight.Threat(PhasingHookPunch);
        _fight.Threat(PhasingHookPunch, Friend);
        _fight.Threat(BlackTyphoonKick, Friend);

        _fight.Dice("punch punch punch punch").Activate(Boss, "GRAPPLE", "DONE");

        Assert.Equal((5, 4), (Hero.GetWounds(), Boss.GetWounds()));
        Assert.Equal([0, 1, 0], Hero.GetAllDefense());
        Assert.Equal([1, 0, 0], Friend.GetAllDefense());
    }

    /// <summary>
    /// The boss is on row 3. From row 1 Hero is two spaces away and takes three wounds; from row 0
    /// he is three away, and the boss gets a kick token instead.
    /// </summary>
    [Theory]
    [InlineData(1, 3, 0)]
    [InlineData(0, 0, 1)]
    public void A_drawn_heavenly_dragon_strikes_its_fighter_within_two_spaces(int row, int wounds, int tokens)
    {
        _fight.Place(Hero, 5, row);
        _fight.Reveal(BlackTyphoonKick);

        _fight.React(Hero);

        Assert.Equal((wounds, tokens), (Hero.GetWounds(), Boss.GetDefense(Defense.Type.Kick)));
    }

    [Fact]
    public void A_heavenly_dragon_drawn_for_nobody_only_guards()
    {
        // During the boss's turn no fighter is drawing, so the card falls to the boss himself.
        // Hero stands right beside him and must still stay unhurt.
        _fight.Place(Hero, 5, 2).Turn(Boss);
        var card = _fight.Reveal(PhasingHookPunch);

        _fight.Activate(card);

        Assert.Equal((Boss, 0, 1), (card.GetAssignedCharacter(), Hero.GetWounds(), Boss.GetDefense(Defense.Type.Punch)));
    }

    [Fact]
    public void Five_wounds_at_once_free_one_fighter_of_a_heavenly_dragon()
    {
        var (own, friends) = (_fight.Threat(BlackTyphoonKick), _fight.Threat(PhasingHookPunch, Friend));

        // The token blocks one of the first five damage, so only four wounds land and no card is
        // freed. The second hit lands all five, making nine, and the answers choose Friend and his
        // card.
        _fight.Tokens(Boss, kick: 1);
        _fight.Damage(Boss, Attack.Type.Kick, 5);
        _fight.Damage(Boss, Attack.Type.Kick, 5, Friend, friends);

        Assert.Equal((false, true, 9), (own.IsDiscarded(), friends.IsDiscarded(), Boss.GetWounds()));
    }

    [Fact]
    public void The_clutch_strengthens_its_own_attack_and_robs_who_is_out_of_reach()
    {
        _fight.Tokens(Hero, grapple: 2).Tokens(Friend, punch: 1, grapple: 2);

        _fight.Dice("kick kick kick kick").Activate(_fight.InPlay(MercilessClutch), "DONE");

        // Four dice give five wounds, the extra one coming from the card. Friend is out of reach:
        // he loses one of three tokens instead of health, and the boss gains a grapple.
        Assert.Equal((5, 2, 0, 2), (Hero.GetWounds(), Hero.GetDefense(), Friend.GetWounds(), Friend.GetDefense()));
        Assert.Equal([0, 0, 1], Boss.GetAllDefense());
    }

    [Fact]
    public void The_armor_blocks_first_and_fires_what_is_left_at_everybody()
    {
        // The armor draws one punch and two kicks, and holds them on a character of its own. After
        // continuing, the card is looked up again rather than kept in a variable.
        _fight.RandomTokens(Defense.Type.Punch, Defense.Type.Kick, Defense.Type.Kick).Activate(_fight.InPlay(InvincibleArmor));
        _fight.SaveAndContinue();

        _fight.Tokens(Boss, punch: 2);
        // The armor's punch blocks one damage and a token of the boss the other, which leaves him
        // one of two.
        _fight.Damage(Boss, Attack.Type.Punch, 2, "PUNCH", "DONE");
        Assert.Equal((0, 1), (Boss.GetWounds(), Boss.GetDefense()));

        _fight.Tokens(Hero, kick: 1);
        _fight.Activate(_fight.Card(InvincibleArmor), "KICK", "DONE");
        // The two kicks left on the armor hit both fighters. Hero blocks one and takes one wound,
        // Friend takes two, and the armor then holds three new tokens.
        Assert.Equal((1, 2), (Hero.GetWounds(), Friend.GetWounds()));
        Assert.Equal([3, 0, 0], _fight.Card(InvincibleArmor).GetCharacter()!.GetAllDefense());
    }

    [Fact]
    public void Shadowson_fills_each_kind_up_to_two()
    {
        _fight.Tokens(Boss, kick: 1, grapple: 3);
        _fight.Activate(_fight.Card(Shadowson));

        // Punch rises from 0 to 2 and kick from 1 to 2, while the three grapples are not cut down
        // to two.
        Assert.Equal([2, 2, 3], Boss.GetAllDefense());
    }

    /// <summary>
    /// Hero stands on (5, 0), so `from` and `to` are also distances to him. Rows with an empty dice
    /// string show what happens without a roll: Jin from 4 closes in to 1, deals three wounds and
    /// takes a token, whereas WanBo from 4 stops at 3 and only takes a token.
    /// </summary>
    [Theory]
    [InlineData("Jin", 1, "kick kick kick kick", 1, 4, 0)]
    [InlineData("Jin", 4, "", 1, 3, 1)]
    [InlineData("Dao", 5, "kick kick kick", 3, 3, 2)]
    [InlineData("WanBo", 2, "kick kick kick kick kick", 1, 5, 0)]
    [InlineData("WanBo", 3, "", 2, 2, 0)]
    [InlineData("WanBo", 4, "", 3, 0, 1)]
    public void A_minion_acts_by_its_distance(string kind, int from, string dice, int to, int wounds, int tokens)
    {
        _fight.Place(Boss, 0, 9);
        var minion = _fight.Minion(Enum.Parse<TheGoldenDragonsCard.CardRef>(kind), 5, from);

        // Clearing the minion's tokens first makes `tokens` count just those gained by the
        // activation.
        _fight.Tokens(minion);
        _fight.Dice(dice).Activate(minion);

        Assert.Equal(((5, to), wounds, tokens), (_fight.At(minion), Hero.GetWounds(), minion.GetDefense()));
    }
}

public sealed class TheGoldenDragonsSetupTests
{
    [Theory]
    [InlineData(1, 20)]
    [InlineData(4, 35)]
    public void Each_fighter_starts_under_one_heavenly_dragon_and_adds_to_ah_longs_health(int count, int health)
    {
        FighterModel.FighterId[] team =
            [FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Megan, FighterModel.FighterId.Dmitri, FighterModel.FighterId.Max];
        using var fight = Fight.Arcade(EnemyModel.BossId.AhLong, team[..count]);
        // Continuing from a save before the asserts means that they hold for the restored fight
        // too. Shadowson is then discarded on purpose, and must still be in play below.
        fight.SaveAndContinue();
        fight.Run(fight.Card(Shadowson).Discard());

        Assert.All(fight.Fighters, fighter => Assert.Equal("HEAVENLY DRAGON", Assert.Single(fighter.GetCardsInThreatArea()).GetSubtitle(true)));
        // Both rows fit 15 health plus 5 per fighter: 20 for one, 35 for four. Of the four
        // dragons, those without a fighter lie in the discard pile, three or none here.
        Assert.Equal((health, 4 - count), (fight.Enemy.GetHealth(), fight.Enemy.GetDeck().GetDiscardedCards().Count));
        Assert.Equal(["AH LONG", "SHADOWSON"], fight.Enemy.GetCardsInPlayArea().Select(card => card.GetDisplayName()));
    }
}
