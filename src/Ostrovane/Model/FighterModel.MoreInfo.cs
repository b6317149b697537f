namespace Ostrovane.Model;

internal sealed partial class FighterModel
{
    /// <summary>What the title screen tells about each fighter.</summary>
    public static readonly string[] MoreInfo =
    [
        // Kyoryu
        "Kyoryu carries a storm inside him. His <b>Tempest</b> tactics feed him power turn after turn, and most of his attacks "
            + "spend it on more dice, more targets or a stronger guard. Once charged, he calls down lightning on three enemies at a time. "
            + "A sturdy fighter and a good first choice.",

        // Megan
        "Megan turns her <b>Chi</b> into force. Bring out her Chi tactics first: her best attacks grow with every Chi card in play, "
            + "and her own action sets off their <b>Channeled</b> effects. She cannot take as many blows as others, "
            + "so let the enemy come to her once she is ready.",

        // Natalia
        "Natalia strikes from where nobody looks. Her <b>Stealth</b> cards go on working after they are spent: "
            + "some of her effects grow with every Stealth card in her discard pile, others bring one back. "
            + "Once charged, she moves farther and adds damage that no defense token stops.",

        // Gabriel
        "Gabriel wins fights at arm's length. All his attacks are <b>Strike</b> cards, and most of his other cards let him play another one at once "
            + "or take one back from his discard pile. He also pries defense tokens from the enemies beside him. "
            + "He has little health to spare, so make every exchange count.",

        // Brandon
        "Every card in Brandon's deck hides a second move, its <b>Combo</b> effect. Combos wait until another of his cards sets them off, "
            + "from his hand or even from his discard pile. Plan a few cards ahead and a single hit turns into a whole routine.",

        // Ying Hua
        "Ying Hua studies her enemies before she takes them down. She discards cards from the enemy deck, "
            + "and the more of a kind lie in its discard pile, the harder she hits. Her attacks can also exhaust the cards she has in play for extra force. "
            + "Keep an eye on what the enemy has already lost.",

        // Dmitri
        "Dmitri brings guns to a fist fight. He loads his tactics with <b>ammo</b> tokens and fires them off as shots, actions and quick reactions. "
            + "With a full magazine he controls the whole board, with an empty one he is just a tough man in a bad mood. "
            + "His HEEL CRUSH pins an enemy to the spot.",

        // Ah Long
        "Ah Long leaves a mark on everyone he meets. He attaches his own cards to his enemies, where each one becomes a <b>Bane</b> "
            + "that he can set off against its carrier. Cards on an enemy are cards out of his hand, "
            + "so choose well what to keep and what to give away.",

        // Juan
        "Juan makes sure that everybody gets a turn. He gives other fighters extra cards and actions, covers them and talks his way out of attacks. "
            + "His shotgun holds two shells: fire both, then find the time to <b>Reload</b>. "
            + "He is at his best in a team that stays close together.",

        // Jackal
        "Jackal never fights alone, she borrows an enemy. Her <b>Possession</b> token takes hold of one foe, "
            + "whom she then moves around, makes attack its own friends, or drains of its defense. "
            + "She reaches the possessed enemy from anywhere on the board. Pick your puppet with care.",

        // Kemono
        "Kemono has more health than anyone else, and he burns through it. His <b>Surge</b> tactics store Current, which he spends on damage, "
            + "healing and defense, but when there is no room left for more, the Current hurts him instead. "
            + "He heals only while he is charged, so time your surges well.",

        // Shadow
        "Is that Shadow, or one of his <b>Illusions</b>? Up to three of them stand on the board, draw attacks, strike at his side "
            + "and trade places with him. Some effects let one vanish for a greater reward, but each one that is defeated wounds him. "
            + "A demanding fighter who rewards a good eye for positions.",

        // Axel
        "Axel's best weapon is a good guard. He gains defense tokens quickly, takes them from his enemies, and earns extra dice when he holds more than they do. "
            + "He can also give his tokens up to weaken an enemy or to deal damage. Simple to play and hard to bring down.",

        // Rhys
        "Rhys trusts his knives. While a copy of <b>Rhys' Piece</b> lies in front of him, all his attacks cut deeper, "
            + "and he can throw it at any enemy on the board. He may hold two at once, and many of his cards hand him the next one. "
            + "Wounded minions are easy prey for him.",

        // Mack
        "Mack is a marksman with a conscience. He holds three <b>Mercy</b> tokens: give them up for sudden shots and strong effects, "
            + "or win them back by holding his fists in check. With no mercy left his attacks are at their most dangerous. "
            + "Finding the right moment for either is his whole art.",

        // Tiger Azules
        "Tiger Azules lifts, throws and carries his enemies wherever he wants them. Each of his tactics strengthens one kind of attack "
            + "and shrugs off the same kind when it comes at him. Build up to his <b>charged attack</b>, "
            + "which sends a foe flying across the board and into everyone in the way.",

        // Clint
        "Clint takes his time. His tactics gather <b>tokens</b> at the start of each of his turns, and the longer he waits, the more they are worth. "
            + "Spend them on defense, on damage, or on a better aim for any fighter of the team. Patience wins his duels.",

        // Max
        "Max fights with two cybernetic arms that share one <b>power supply</b>. Every strong move drains it, and every pause fills it again. "
            + "Decide each turn which arm deserves the energy.",
    ];
}
