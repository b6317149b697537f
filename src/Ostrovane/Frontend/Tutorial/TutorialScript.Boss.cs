/*
 * Scripts rounds 3 to 5, from the first shot at DMITRI to his defeat. The steps continue from the
 * cards, tokens and positions that the earlier rounds leave behind: BRASS KNUCKLES and SKYSTRIKE
 * come from round 2, and ORA BAKUDAN is played in round 3, exhausted in each of the three rounds
 * and given up for its Feint at the end. A play is followed by the target, roll or choice that it
 * asks for, in that order. Changing a face, a space or a choice therefore means checking the later
 * steps and the numbers in their texts.
 */
using static Ostrovane.Decks.KyoryuCard.CardRef;
using static Ostrovane.Frontend.TutorialManager;
using static Ostrovane.Frontend.TutorialManager.Action;
using static Ostrovane.Ui.DiceImage.DiceFace;

namespace Ostrovane.Frontend;

// The last three rounds: the plan against DMITRI, and how it works out.
partial class TutorialScript
{
    /// <summary>
    /// ORA BAKUDAN has to be in play before it can be exhausted, so PlayCard comes first, followed
    /// by exhaust, target and roll. The shot comes before the move and is aimed from [1,2,-3] at
    /// [2,5,-7], 4 spaces away. The move to [3,2,-5] uses 2 of the 3 spaces and puts KYORYU one
    /// space from [4,2,-6], where SKYSTRIKE takes him in round 4. DEFEND adds 2 tokens to the stock
    /// that the block in round 5 draws on.
    /// </summary>
    private static Step[] Round3() =>
    [
        StartTurn("Click <b>START TURN</b> to begin round 3.").WithSummary(),
        Reveal("MINION CARDS", "DRAGO",
            "The 20 cards of an enemy deck hold <b>3 kinds of minion</b>, 3 to 5 copies of each. DRAGO is the large kind."),
        Explain("PLANNING",
            "Think first. It is cheaper than bleeding. And zoom the board out, with the mouse wheel or two fingers: "
                + "that shows DMITRI's <b>health</b> above it.",
            "DMITRI walks toward the closest <b>inactive objective</b>, so you know his way. Hit him <b>at range</b>, then cut him off.")
            .About(Subject.Fighter | Subject.Boss | Subject.Objectives),
        Use(PlayCard, OraBakudan, "ORA BAKUDAN",
            "In play, it gives you a ranged attack every round: click it there and <b>Exhaust</b> it. "
                + "Keep its <b>Feint</b> for the last blow.",
            "Play the <b>ORA BAKUDAN</b> card to continue."),
        ExhaustOraBakudan(),
        TargetDmitri("[2,5,-7]"),
        Roll(Success),
        StartMove("MOVE 3").WithSummary(),
        MoveTo("[3,2,-5]"),
        OverBoard(Defend, "DEFEND",
            $"Nobody is in range, so defend: <b>2 random defense tokens</b>{AnyDefense}.",
            "Click <b>ACTION</b>, and then <b>DEFEND</b> to continue."),
        ActivateDrago(),
        DrawCard(DrawFighterCard),
        Reveal("RIDING LIGHTNING", "RIDING LIGHTNING",
            $"Another <b>tactic</b>. It gives power{Power} every turn, so it is worth playing early. In some other fight."),
        ActivateDmitri("REACT PHASE"),
        Reveal("EQUIP", "FULLY LOADED", "This time <b>Equip</b> drew FULLY LOADED. No gear either, so it is discarded."),
        ActivateStage("REACT PHASE"),
        DrawCard(DrawStageCard),
        Reveal("GEAR", "HIDDEN BALLISTIC VEST", "More <b>gear</b>. The vest attaches to a minion and makes him harder to put down."),
    ];

    /// <summary>
    /// SKYSTRIKE moves KYORYU to [4,2,-6], next to DMITRI at [5,2,-7], so the move step is still
    /// free for the retreat to [7,-1,-6], exactly 3 spaces. The punch lists five faces: two dice of
    /// its own, two from the knuckles and one that the Crit rolls. After DRAGO's roll come two
    /// defense choices: the first is the block, left at 0, and the second is the token paid to keep
    /// the objective. KANKETSUSEN is drawn here because round 5 plays it.
    /// </summary>
    private static Step[] Round4() =>
    [
        StartTurn("The plan for this round: hurt DMITRI, then be somewhere else.", "Click <b>START TURN</b> to begin round 4."),
        Reveal("MINION CARDS", "ANASTASIA",
            $"ANASTASIA shoots from up to <b>6 spaces</b> away, and her damage is <b>direct</b>{DirectDamage}. Remember the distance."),
        Use(PlayCard, Skystrike, "PLAY CARD",
            "In order to close the distance with <b>DMITRI</b> without spending your move step, "
                + "play the <b>SKYSTRIKE</b> attack card to continue.").About(Subject.Boss | Subject.Fighter),
        MoveTo("[4,2,-6]"),
        Roll(Guard, Success),
        SpendPower(1,
            $"SKYSTRIKE can turn power{Power} into general damage{GeneralDamage}. {CountStartsOver}",
            "To deal 1 additional damage, click the <b>power token</b> once, and <b>REMOVE 1</b> to continue."),
        Use(ActionCard, Kyoryu, "ACTION", "Perform the <b>Action</b> on the <b>KYORYU</b> card to continue."),
        Use(CustomAction, LootCard.CardRef.BrassKnuckles, "ACTION",
            $"This attack is a punch{PunchDamage}, so you may discard the knuckles for <b>2 more dice</b>{RedDice}. {ConfirmDiscard}",
            "Click the <b>BRASS KNUCKLES</b> card to continue."),
        Roll(Success, Success, Crit, Guard, Success),
        ExhaustOraBakudan(),
        TargetDmitri("[5,2,-7]"),
        Roll(Success),
        StartMove("MOVE 3", "Now leave: away from DMITRI, and out of ANASTASIA's range.")
            .WithSummary().About(Subject.Fighter | Subject.Boss | Subject.Minions),
        MoveTo("[7,-1,-6]"),
        ActivateDrago(),
        Roll(Punch, Kick, Grapple),
        ChooseDefense(0, "Keep your defense once more. You will want it soon. <b>RESET</b> takes a choice back.", ClickDone).AboveDialog(),
        ChooseDefense(1,
            $"You took damage while carrying an objective: discard <b>1 defense</b>{AnyDefense}, or you would drop it. "
                + "This is no block, so it gives no power.",
            "Choose any type of defense to discard, and then click <b>DONE</b> to continue."),
        Use(Activate, TheBrotherhoodCard.CardRef.Anastasia, "REACT PHASE",
            "Click <b>ACTIVATE</b> on the\n<b>ANASTASIA</b> card to continue."),
        DrawCard(DrawFighterCard),
        Reveal("KANKETSUSEN", "KANKETSUSEN", "KANKETSUSEN <b>pulls an enemy</b> toward you, then hits <b>every enemy</b> next to you."),
        ActivateDmitri("REACT PHASE"),
        Reveal("EQUIP", "ANASTASIA", "Another ANASTASIA, and <b>Equip</b> discards her too. The man cannot find his own gear."),
        ActivateStage("REACT PHASE"),
        DrawCard(DrawStageCard),
        Reveal("GEAR", "RECOVERED SIDEARM", "Another sidearm for another minion. End this before they all have one."),
    ];

    /// <summary>
    /// The roll of Punch, Punch and Kick is blocked with exactly 3 tokens, and the 3 power this
    /// gives matches what SpendPower(3) asks for after the Feint. KANKETSUSEN pulls DMITRI from
    /// [8,-1,-7], 2 spaces from KYORYU at [9,0,-9], to [9,-1,-8], which is adjacent as the knife
    /// demands; later targets use the new space. The last roll holds five hits against 2 health,
    /// and its two guards are the 2 tokens that ChooseDefense(2) hands out. The closing step
    /// carries Cue.Finish and has to stay last.
    /// </summary>
    private static Step[] Round5() =>
    [
        StartTurn($"DMITRI is down to <b>10 health</b>{Health}, and my bowl is nearly empty.", "Click <b>START TURN</b> to begin round 5.")
            .WithSummary().About(Subject.Boss),
        Reveal("KEYWORDS", "STEELY DEFENSE",
            $"Your sixth power{Power} has charged you, and none too soon. This event <b>activates</b> DRAGO before you can act."),
        Roll(Punch, Punch, Kick),
        ChooseDefense(3,
            $"This is what you saved them for. Block the whole attack: <b>3 damage blocked is 3 power</b>{Power}.",
            "Click <b>MAXIMUM</b> and <b>DONE</b> to continue."),
        StartMove("MOVE 3", "There is a <b>crate</b> in range. Never pass one by."),
        MoveTo("[9,0,-9]", "Move to the highlighted crate to continue."),
        Reveal("LOOT", "BUTTERFLY KNIFE", $"The knife adds <b>2 dice</b>{RedDice} to an attack on an <b>adjacent</b> target."),
        Use(ActionCard, Kyoryu, "ACTION", "Perform the <b>Action</b> on the charged <b>KYORYU</b> card to continue."),
        Roll(Guard, Success, Success),
        Use(PlayCard, Kanketsusen, "KANKETSUSEN", "Play the <b>KANKETSUSEN</b> card to continue."),
        TargetDmitri("[8,-1,-7]"),
        Use(CustomAction, LootCard.CardRef.ButterflyKnife, "ACTION",
            $"Now DMITRI is adjacent, and the knife is worth <b>2 more dice</b>{RedDice}. {ConfirmDiscard}",
            "Click the <b>BUTTERFLY KNIFE</b> card to continue."),
        Roll(Guard, Success, Success, Crit, Guard),
        ExhaustOraBakudan(),
        TargetDmitri("[9,-1,-8]"),
        Roll(Success),
        Use(Feint, OraBakudan, "FEINT",
            $"DMITRI has <b>2 health</b>{Health} and no defense. A Feint <b>discards its card</b>, but you won't need it again.",
            "Click <b>FEINT</b> on <b>ORA BAKUDAN</b> to continue.").About(Subject.Boss),
        SpendPower(3, "Click the <b>power token</b> 3 times, and then <b>REMOVE 3</b> to continue."),
        TargetDmitri("[9,-1,-8]"),
        Roll(SuccessAndGuard, Guard, Success, Crit, Crit, Success),
        ChooseDefense(2, "Your guards earned <b>2 defense tokens</b>. First click any two.", ClickDone).AboveDialog(),
        Say("CONCLUSION",
            "DMITRI is down. Congratulations. That was almost adequate.",
            "While a card resolves, the <b>pause</b> button in the corner lets you look around, and <b>play</b> resumes.",
            "The menu in the other corner has <b>Undo Last Move</b> for your last 2 plays, <b>Settings</b>, the <b>Icon Key</b>, "
                + "<b>Logs</b> of the last 2 rounds, and your <b>Achievements</b>.",
            "Now go. And bring back dumplings.",
            "Click <b>COMPLETE</b> to finish.").With(Cue.Finish),
    ];
}
