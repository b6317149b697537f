/*
 * One table describes the fighters, a row each, and code outside this class reads it through
 * arrays that hold one column each. The number of a FighterId is the index into these arrays, so
 * the rows must stand in the order of the enum. A fighter keeps that number as its id and looks up
 * its name, health, charge value, voice and cards with it. To add a fighter, add an enum member
 * and a row at the same position; the arrays then grow by themselves.
 */
namespace Ostrovane.Model;

internal sealed partial class FighterModel
{
    /// <summary>
    /// The numbers count up from 0 in the order written here and serve as array indexes, so moving
    /// a member without its row gives fighters each other's data. Inserting one in the middle
    /// shifts those after it, and a number kept outside the code would then mean another fighter.
    /// The spelling matters as well: GetResourceName returns the member's name, from which the
    /// banner path is built, so a renamed member needs a renamed banner. RANDOM is -1 and has no
    /// row; it must become a real id before a fighter is built, because an index of -1 throws.
    /// </summary>
    public enum FighterId
    {
        Kyoryu,
        Megan,
        Natalia,
        Gabriel,
        Brandon,
        /// <summary>
        /// Number 5. The two names differ by more than case here: ToString gives YingHua, so the
        /// banner is loaded from Sprites/UI/BannerYingHua, while DisplayNames[5] is YING HUA.
        /// </summary>
        YingHua,
        Dmitri,
        AhLong,
        Juan,
        Jackal,
        Kemono,
        Shadow,
        Axel,
        Rhys,
        Mack,
        TigerAzules,
        Clint,
        /// <summary>
        /// Number 17, the last index of the 18 rows. A member added below gets 18 and needs a
        /// nineteenth row, or its first lookup throws an IndexOutOfRangeException.
        /// </summary>
        Max,
    }

    /// <summary>The deck without the fighter card, which has id 0.</summary>
    public const int FULL_DECK_SIZE = 24;

    /// <summary>In one game.</summary>
    public const int MOST_FIGHTERS = 4;

    /// <summary>Asks the set-up for any unlocked fighter.</summary>
    public const int RANDOM = -1;

    /// <param name="Charge">The power at which the fighter becomes charged.</param>
    private sealed record Row(
        FighterId Id, string Name, int Health, int Charge, int Complexity, SoundManager.VoiceProfile Voice, CardClass Cards, string MoreInfo);

    /// <summary>
    /// Must stand above the arrays built from it: static fields are initialised in the order of the
    /// text, and with Rows still null the first Select would throw and leave the class unusable.
    /// The arrays below go by position and ignore the Id of a row, so two swapped rows still
    /// compile but mix up their fighters. Each CardClass holds two functions that build the same
    /// class of card, the first from a card id, a deck and the revealed flag, the second from saved
    /// data. Change both together.
    /// </summary>
    private static readonly Row[] Rows =
    [
        new(FighterId.Kyoryu, "KYORYU", 20, 6, 1, SoundManager.VoiceProfile.Male3, new(
            (game, id, deck, revealed) => new KyoryuCard(game, id, deck, revealed),
            (game, saved) => new KyoryuCard(game, saved)),
            "Kyoryu carries a storm inside him. His <b>Tempest</b> tactics feed him power turn after turn, and most of his "
                + "attacks spend it on more dice, more targets or a stronger guard. Once charged, he calls down lightning on three "
                + "enemies at a time. A sturdy fighter and a good first choice."),
        new(FighterId.Megan, "MEGAN", 16, 4, 1, SoundManager.VoiceProfile.Female3, new(
            (game, id, deck, revealed) => new MeganCard(game, id, deck, revealed),
            (game, saved) => new MeganCard(game, saved)),
            "Megan turns her <b>Chi</b> into force. Bring out her Chi tactics first: her best attacks grow with every Chi card in play, "
                + "and her own action sets off their <b>Channeled</b> effects. She cannot take as many blows as others, "
                + "so let the enemy come to her once she is ready."),
        new(FighterId.Natalia, "NATALIA", 18, 6, 2, SoundManager.VoiceProfile.Female2, new(
            (game, id, deck, revealed) => new NataliaCard(game, id, deck, revealed),
            (game, saved) => new NataliaCard(game, saved)),
            "Natalia strikes from where nobody looks. Her <b>Stealth</b> cards go on working after they are spent: "
                + "some of her effects grow with every Stealth card in her discard pile, others bring one back. "
                + "Once charged, she moves farther and adds damage that no defense token stops."),
        new(FighterId.Gabriel, "GABRIEL", 15, 8, 2, SoundManager.VoiceProfile.Male2, new(
            (game, id, deck, revealed) => new GabrielCard(game, id, deck, revealed),
            (game, saved) => new GabrielCard(game, saved)),
            "Gabriel wins fights at arm's length. All his attacks are <b>Strike</b> cards, and most of his other cards let him "
                + "play another one at once or take one back from his discard pile. He also pries defense tokens from the enemies "
                + "beside him. He has little health to spare, so make every exchange count."),
        new(FighterId.Brandon, "BRANDON", 20, 5, 3, SoundManager.VoiceProfile.Male1, new(
            (game, id, deck, revealed) => new BrandonCard(game, id, deck, revealed),
            (game, saved) => new BrandonCard(game, saved)),
            "Every card in Brandon's deck hides a second move, its <b>Combo</b> effect. Combos wait until another of his cards "
                + "sets them off, from his hand or even from his discard pile. Plan a few cards ahead and a single hit turns into a "
                + "whole routine."),
        new(FighterId.YingHua, "YING HUA", 20, 4, 3, SoundManager.VoiceProfile.Female1, new(
            (game, id, deck, revealed) => new YingHuaCard(game, id, deck, revealed),
            (game, saved) => new YingHuaCard(game, saved)),
            "Ying Hua studies her enemies before she takes them down. She discards cards from the enemy deck, and the more of a "
                + "kind lie in its discard pile, the harder she hits. Her attacks can also exhaust the cards she has in play for extra "
                + "force. Keep an eye on what the enemy has already lost."),
        new(FighterId.Dmitri, "DMITRI", 20, 8, 3, SoundManager.VoiceProfile.Male2, new(
            (game, id, deck, revealed) => new DmitriCard(game, id, deck, revealed),
            (game, saved) => new DmitriCard(game, saved)),
            "Dmitri brings guns to a fist fight. He loads his tactics with <b>ammo</b> tokens and fires them off as shots, "
                + "actions and quick reactions. With a full magazine he controls the whole board, with an empty one he is just a tough "
                + "man in a bad mood. His HEEL CRUSH pins an enemy to the spot."),
        new(FighterId.AhLong, "AH LONG", 18, 5, 3, SoundManager.VoiceProfile.Male1, new(
            (game, id, deck, revealed) => new AhLongCard(game, id, deck, revealed),
            (game, saved) => new AhLongCard(game, saved)),
            "Ah Long leaves a mark on everyone he meets. He attaches his own cards to his enemies, where each one becomes a <b>Bane</b> "
                + "that he can set off against its carrier. Cards on an enemy are cards out of his hand, "
                + "so choose well what to keep and what to give away."),
        new(FighterId.Juan, "JUAN", 16, 3, 3, SoundManager.VoiceProfile.Male2, new(
            (game, id, deck, revealed) => new JuanCard(game, id, deck, revealed),
            (game, saved) => new JuanCard(game, saved)),
            "Juan makes sure that everybody gets a turn. He gives other fighters extra cards and actions, covers them and talks "
                + "his way out of attacks. His shotgun holds two shells: fire both, then find the time to <b>Reload</b>. The more "
                + "friends he has around him, the better he gets."),
        new(FighterId.Jackal, "JACKAL", 16, 4, 3, SoundManager.VoiceProfile.Female3, new(
            (game, id, deck, revealed) => new JackalCard(game, id, deck, revealed),
            (game, saved) => new JackalCard(game, saved)),
            "Jackal never fights alone, she borrows an enemy. Her <b>Possession</b> token takes hold of one foe, "
                + "whom she then moves around, makes attack its own friends, or drains of its defense. "
                + "She reaches the possessed enemy from anywhere on the board. Pick your puppet with care."),
        new(FighterId.Kemono, "KEMONO", 30, 5, 2, SoundManager.VoiceProfile.Male4, new(
            (game, id, deck, revealed) => new KemonoCard(game, id, deck, revealed),
            (game, saved) => new KemonoCard(game, saved)),
            "Kemono has more health than anyone else, and he burns through it. His <b>Surge</b> tactics store Current, which he "
                + "spends on damage, healing and defense, but when there is no room left for more, the Current hurts him instead. He "
                + "heals only while he is charged, so time your surges well."),
        new(FighterId.Shadow, "SHADOW", 15, 4, 4, SoundManager.VoiceProfile.Male1, new(
            (game, id, deck, revealed) => new ShadowCard(game, id, deck, revealed),
            (game, saved) => new ShadowCard(game, saved)),
            "Is that Shadow, or one of his <b>Illusions</b>? Up to three of them stand on the board, draw attacks, strike at his "
                + "side and trade places with him. Some effects let one vanish for a greater reward, but each one that is defeated "
                + "wounds him. A demanding fighter who rewards a good eye for positions."),
        new(FighterId.Axel, "AXEL", 18, 4, 1, SoundManager.VoiceProfile.Male3, new(
            (game, id, deck, revealed) => new AxelCard(game, id, deck, revealed),
            (game, saved) => new AxelCard(game, saved)),
            "Axel's best weapon is a good guard. He gains defense tokens quickly, takes them from his enemies, and earns extra "
                + "dice when he holds more than they do. He can also give his tokens up to weaken an enemy or to deal damage. Simple to "
                + "play and hard to bring down."),
        new(FighterId.Rhys, "RHYS", 18, 5, 3, SoundManager.VoiceProfile.Male1, new(
            (game, id, deck, revealed) => new RhysCard(game, id, deck, revealed),
            (game, saved) => new RhysCard(game, saved)),
            "Rhys trusts his knives. While a copy of <b>Rhys' Piece</b> lies in front of him, all his attacks cut deeper, "
                + "and he can throw it at any enemy on the board. He may hold two at once, and many of his cards hand him the next one. "
                + "Wounded minions are easy prey for him."),
        new(FighterId.Mack, "MACK", 18, 6, 4, SoundManager.VoiceProfile.Male2, new(
            (game, id, deck, revealed) => new MackCard(game, id, deck, revealed),
            (game, saved) => new MackCard(game, saved)),
            "Mack is a marksman with a conscience. He holds three <b>Mercy</b> tokens: give them up for sudden shots and strong effects, "
                + "or win them back by holding his fists in check. With no mercy left his attacks are at their most dangerous. "
                + "Finding the right moment for either is his whole art."),
        new(FighterId.TigerAzules, "TIGER AZULES", 22, 6, 1, SoundManager.VoiceProfile.Male3, new(
            (game, id, deck, revealed) => new TigerAzulesCard(game, id, deck, revealed),
            (game, saved) => new TigerAzulesCard(game, saved)),
            "Tiger Azules lifts, throws and carries his enemies wherever he wants them. Each of his tactics strengthens one kind "
                + "of attack and shrugs off the same kind when it comes at him. Build up to his <b>charged attack</b>, which sends a "
                + "foe flying across the board and into everyone in the way."),
        new(FighterId.Clint, "CLINT", 17, 5, 2, SoundManager.VoiceProfile.Male4, new(
            (game, id, deck, revealed) => new ClintCard(game, id, deck, revealed),
            (game, saved) => new ClintCard(game, saved)),
            "Clint takes his time. His tactics gather <b>tokens</b> at the start of each of his turns, and the longer he waits, "
                + "the more they are worth. Spend them on defense, on damage, or on a better aim for any fighter of the team. Patience "
                + "wins his duels."),
        new(FighterId.Max, "MAX", 18, 0, 4, SoundManager.VoiceProfile.Male2, new(
            (game, id, deck, revealed) => new FighterCardTemplate(game, id, deck, revealed),
            (game, saved) => new FighterCardTemplate(game, saved)),
            "Max fights with two cybernetic arms that share one <b>power supply</b>. Every strong move drains it, and every pause "
                + "fills it again. Decide each turn which arm deserves the energy."),
    ];

    /// <summary>
    /// GetDisplayName reads this with the fighter's id, for example for the message at the end of a
    /// lost game: DisplayNames[2] is NATALIA. The text is only for display; resources go by the
    /// enum member's name.
    /// </summary>
    public static readonly string[] DisplayNames = [.. Rows.Select(row => row.Name)];
    /// <summary>
    /// The full health of a new fighter, from 15 for Gabriel and Shadow to 30 for Kemono. The
    /// constructor for a new game copies the value into _maxHealth, while the one for a saved game
    /// leaves the health to its base class.
    /// </summary>
    public static readonly int[] HealthValues = [.. Rows.Select(row => row.Health)];
    /// <summary>
    /// Both the threshold and the price of a charge: AddPower compares the power with it, and
    /// GainCharge takes the same amount away. For Juan it is 3, so going from 2 power to 5 charges
    /// him and leaves 2. A lower value lets a fighter charge earlier and also keep more power
    /// afterwards.
    /// </summary>
    public static readonly int[] ChargeValues = [.. Rows.Select(row => row.Charge)];
    /// <summary>
    /// A rating from 1 to 4 of how hard a fighter is to play: Kyoryu, called a good first choice in
    /// his text, has 1, and Shadow, called demanding, has 4.
    /// </summary>
    public static readonly int[] Complexity = [.. Rows.Select(row => row.Complexity)];
    /// <summary>
    /// Several fighters share a voice, such as Gabriel, Dmitri, Juan, Mack and Max with Male2, so a
    /// profile does not tell which fighter is speaking.
    /// </summary>
    public static readonly SoundManager.VoiceProfile[] VoiceProfiles = [.. Rows.Select(row => row.Voice)];
    /// <summary>
    /// GetCardClass returns the entry for the fighter's id. The functions in it capture nothing and
    /// get the game and the deck as arguments, so one entry can serve several fighters and games.
    /// </summary>
    public static readonly CardClass[] FighterCards = [.. Rows.Select(row => row.Cards)];

    /// <summary>What the title screen tells about each fighter.</summary>
    public static readonly string[] MoreInfo = [.. Rows.Select(row => row.MoreInfo)];
}
