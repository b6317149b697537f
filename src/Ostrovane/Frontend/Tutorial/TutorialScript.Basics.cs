/*
 * Holds the welcome and the first two rounds as arrays of steps, written in the order in which the
 * player meets them. Helpers such as Explain, Use, Roll and MoveTo make a step, and calls such as
 * With, About and WithSummary refine it. TutorialPopup shows the current step, and its NEXT button
 * completes it through the TutorialManager. Order and numbers carry meaning: the texts quote
 * damage, wounds and tokens that follow from the dice faces and choices of nearby steps, and later
 * rounds build on them. The cues for dice and damage types also decide when the popup shows its
 * legends.
 */
using static Ostrovane.Decks.KyoryuCard.CardRef;
using static Ostrovane.Decks.TheBrotherhoodCard.CardRef;
using static Ostrovane.Frontend.TutorialManager;
using static Ostrovane.Frontend.TutorialManager.Action;
using static Ostrovane.Ui.DiceImage.DiceFace;

namespace Ostrovane.Frontend;

// The first two rounds: every part of a round, and every kind of card.
partial class TutorialScript
{
    /// <summary>
    /// Three steps of talk before the first turn, with the cues EnterFighter, EnterBoss and
    /// ExitBoss in that order, so the boss is brought in before he is sent off. EnterFighter also
    /// makes Reset call DoMoveIn on the box, once the text has been set and the box has its place.
    /// The sentence about the RULE BOOK appears only if Links.RuleBook is not empty. Unfold applies
    /// the same test to the button, so the text does not promise a button that stays hidden. Change
    /// both conditions together.
    /// </summary>
    private static Step[] Welcome() =>
    [
        Say("HANZO'S TRAINING",
            "There you are, <b>KYORYU</b>. One day you may take down <b>THE KINGDOM</b>. Today you learn to stay on your feet. "
                + "Don't mind the noodles: I can teach and eat."
                + (Links.RuleBook.Length > 0 ? " What I leave out is behind the <b>RULE BOOK</b> button." : ""),
            "My <b>TRAINING MODE</b> waits on the title screen: choose <b>CHALLENGES</b>, then <b>BASIC TRAINING</b>.",
            "If you are new to Ostrovane, I recommend trying <b>TRAINING MODE</b> after this tutorial. "
                + "When you are ready, click <b>NEXT</b> to continue.").With(Cue.EnterFighter),
        Explain("VICTORY CONDITION",
            "You face <b>THE BROTHERHOOD</b> on the stage <b>ROZO RAZIDOVAR</b>. Their boss is <b>DMITRI</b>. He has no manners.",
            $"You <b>win</b> when his health{Health} reaches 0.",
            "You <b>lose</b> when yours does, or when he collects 3 of the 5 <b>WEAPONS CACHE</b> objectives.").With(Cue.EnterBoss),
        Explain("HIGH LEVEL",
            "A fight is made of <b>cards</b> from several decks, <b>tokens</b> on the board, and <b>dice</b>.",
            "I will walk you through one whole fight. Do as I say, and we finish before the broth is cold.").With(Cue.ExitBoss),
    ];

    /// <summary>
    /// The texts depend on the listed faces. Success, Crit and SuccessAndGuard deal 1 damage each,
    /// 3 in all; BORIS blocks 2 and takes 1 wound, which leaves him 5 of 6 health, and the one
    /// guard gives 1 punch defense. A Crit rolls another die, so its extra face is in the list too:
    /// three faces stand for two dice. ChooseDefense(0) then keeps that token for later rounds.
    /// LEAD PIPE and ORA BAKUDAN are introduced here because the player discards the first in round
    /// 2 and plays the second in round 3.
    /// </summary>
    private static Step[] Round1() =>
    [
        StartTurn("Fighters take their turns in any order. Each begins with the <b>THREAT PHASE</b>: draw 1 enemy card.", ClickStartTurn)
            .WithSummary().With(Cue.LandStage),
        Reveal("MINION CARDS", "BORIS",
            "BORIS is a <b>minion</b>. His card goes to your <b>THREAT</b> area, and his token onto the board.",
            $"He has <b>6 health</b>{Health}, <b>2 attack dice</b>{WhiteDice} and <b>2 punch defense</b>{PunchDefense}. "
                + "His first ability is <b>ongoing</b>: it always holds. The second happens when you <b>Activate</b> him."),
        StartMove("ACT PHASE",
            "The <b>ACT PHASE</b> has three steps, in any order.",
            "<b>MOVE STEP:</b> move up to 3 spaces.\n<b>CARD STEP:</b> play 1 card from your hand.\n"
                + "<b>ACTION STEP:</b> sprint, defend, use a card's Action, or interact.").WithSummary(),
        MoveTo("[1,-1,0]",
            "<b>Crates</b> hold loot. Click a space to plan a path there, or click spaces on the way to choose the route. "
                + "Confirm with a second click on the last one, or with <b>DONE</b>.",
            "Move KYORYU onto the highlighted <b>crate</b>\ntoken, in order to continue."),
        Reveal("LOOT CARDS", "LEAD PIPE",
            "<b>Loot</b> comes from crates and from defeated enemies. "
                + "It waits in your <b>LOOT</b> area until you <b>discard</b> it for its effect.",
            "A pipe. Not what I taught you, but keep it."),
        ExplainTurn("FIGHTER CARDS", "You have moved. Next comes the <b>CARD STEP</b>. First let us see what you hold.")
            .About(Subject.Hand),
        ExplainCard("FIGHTER CHARACTER CARD",
            "Every fighter deck has one <b>character card</b>. It starts in play and cannot be discarded. "
                + $"You have <b>20 health</b>{Health}, a <b>charge value of 6</b>{Power} and a <b>punch</b>{PunchDamage} for your Action.",
            "When your power reaches the charge value, the card flips to its stronger, <b>charged</b> side.").With(Cue.OpenFighterCard),
        ExplainCard("TACTIC CARDS",
            $"<b>Tactics</b> stay in play. GATHERING STORM gives you <b>1 power</b>{Power} every turn, "
                + "and one more <b>Action</b> to choose from.",
            "The <b>star</b> marks it as unique: only one copy can be in play.").With(Cue.OpenTactic),
        Use(PlayCard, GatheringStorm, "PLAY CARD", "Play <b>GATHERING STORM</b> to continue.").With(Cue.OpenTactic),
        ExplainTurn("ACTION STEP",
            "That leaves the <b>ACTION STEP</b>: one action each turn.",
            "BORIS is next to you, which the cards call <b>engaged</b>. Greet him.").About(Subject.Fighter | Subject.Minions),
        Explain("FIGHTER ATTACKS",
            $"You attack with red dice{RedDice}. A <b>SUCCESS</b> is a hit and deals 1 damage. "
                + "A <b>GUARD</b> gives you 1 defense token of the attack's type. One side does both.",
            "A <b>CRITICAL</b> deals 1 damage and rolls another die.").With(Cue.FighterDice),
        Explain("DAMAGE TYPES",
            "Damage comes in five types. <b>PUNCH</b>, <b>KICK</b> and <b>GRAPPLE</b> are blocked by defense tokens of the same type, "
                + "one for one.",
            "Any defense blocks <b>GENERAL</b> damage. None blocks <b>DIRECT</b> damage.").With(Cue.DamageTypes),
        Use(ActionCard, Kyoryu, "ACTION", "Perform the <b>Action</b> on <b>CHANNEL TEMPEST</b> to continue.").With(Cue.OpenFighterCard),
        FirstRoll(Success, Crit, SuccessAndGuard),
        Explain("ATTACK RESOLUTION",
            $"You dealt <b>3 punch damage</b>{PunchDamage}. BORIS blocked 2 with his punch defense and took <b>1 wound</b>. "
                + "I have had worse from soup.",
            $"Your guard gave you <b>1 punch defense</b>{PunchDefense}.").About(Subject.Stats | Subject.Fighter | Subject.Minions),
        Explain("POWER & CHARGE",
            $"That action also gave you <b>power</b>{Power}. "
                + "When you have <b>6</b>, your charge value, it charges you: those 6 go, and your card flips.",
            "Many cards let you <b>spend</b> power instead. Save it or spend it: you cannot do both.").About(Subject.Stats),
        ExplainTurn("REACT PHASE", "Now the <b>REACT PHASE</b>: each card in your <b>THREAT</b> area activates.").About(Subject.Threat),
        Explain("ENEMY ATTACKS",
            $"Enemies roll white dice{WhiteDice}, and those never miss: <b>PUNCH</b>, <b>KICK</b> and <b>GRAPPLE</b> are on 2 sides each. "
                + "BORIS need not move to reach you, so he rolls a third die.",
            "You may <b>block</b> with matching defense tokens. "
                + $"You don't have to, but <b>each damage you block gives you 1 power</b>{Power}.")
            .About(Subject.Stats).With(Cue.EnemyDice),
        Use(Activate, Boris, "ACTIVATE", "Click <b>Activate</b> on <b>BORIS</b> to continue.").With(Cue.OpenThreat),
        FirstRoll(Punch, Kick, Grapple),
        ChooseDefense(0,
            $"Blocking the punch would give you <b>1 power</b>{Power}. But some effects ask for defense tokens, so keep yours this time. "
                + "<b>RESET</b> takes a choice back.",
            "Do not spend your defense to block. Click <b>DONE</b> to continue."),
        DrawCard(DrawFighterCard, "The <b>DRAW PHASE</b> ends your turn: draw 1 card from your own deck.").WithSummary(),
        Reveal("KEYWORDS", "ORA BAKUDAN",
            "Once it is in play, this tactic has two uses. Neither takes your action.",
            "<b>Exhaust:</b> use it at any time, then not again until your next turn.",
            "<b>Feint:</b> use it during your own turn. <b>It costs you the card</b>, which is discarded."),
        ExplainTurn("ENEMY TURN", "After all fighters comes the <b>ENEMY TURN</b>: each card in the enemy's area activates.")
            .About(Subject.EnemyCards),
        ExplainCard("BOSS CARD",
            "Every fight has one <b>boss</b>. His card starts in play and cannot be discarded.",
            $"DMITRI has <b>20 health</b>{Health} for each fighter and attacks with <b>4 dice</b>{WhiteDice}. "
                + "Do not stand there and count them.").On(Dmitri).With(Cue.OpenBossCard),
        Use(Activate, Dmitri, "ACTIVATION PHASE", "Click <b>Activate</b> on the <b>DMITRI</b> card to continue.")
            .With(Cue.OfferBossActions),
        Reveal("GEAR CARDS", "N-40 PUNISHER",
            "With nobody to attack, DMITRI used <b>Equip</b> and drew <b>gear</b>. It goes into the enemy's area and activates after him.",
            $"From afar this gun has one shot: <b>1 direct damage</b>{DirectDamage} to you."),
        Use(Activate, N40Punisher, "ACTIVATE", "Perform <b>Activate</b> on <b>N-40 PUNISHER</b> to continue."),
        Use(Activate, RozoRazidovarCard.CardRef.StageRules, "STAGE TURN",
            "Last comes the <b>STAGE TURN</b>: the stage's cards activate, then a new one is drawn. "
                + "STAGE RULES is the first card under the name ROZO RAZIDOVAR.",
            "Perform <b>Activate</b> on <b>STAGE RULES</b> to continue.").With(Cue.ShowEnemy),
        ExplainCard("OBJECTIVES",
            "A WEAPONS CACHE is an <b>objective</b>, with a token on the board. "
                + "It is <b>inactive</b> until somebody picks it up, then <b>active</b>.",
            $"Its carrier's attacks deal <b>+1 direct damage</b>{DirectDamage}. If DMITRI carries 3, you lose.")
            .About(Subject.Objectives).With(Cue.OpenObjective),
        DrawCard(DrawStageCard, "The stage has a <b>DRAW PHASE</b> too. It is rarely good news.").WithSummary().With(Cue.CloseCards),
        Reveal("ATTACHING CARDS", "RECOVERED SIDEARM",
            "Some cards <b>attach</b> to another, and show there as a small token. This one goes to BORIS. Now he has a gun."),
    ];

    /// <summary>
    /// The first MoveTo names the space that KYORYU reached in round 1, so it is finished with DONE
    /// and no path, and all 3 spaces are left for the second move. BORIS enters with 5 health: EYE
    /// OF THE STORM deals 3 grapple damage that he cannot block, which leaves the 2 that the text
    /// for LEAD PIPE quotes. He has to fall before the second StartMove, since his ability would
    /// hold the player. The numbers of a space add up to zero, as hex cube coordinates do: [1,-1,0]
    /// to [1,2,-3] is 3 spaces, a full move.
    /// </summary>
    private static Step[] Round2() =>
    [
        StartTurn("That was your first round of Ostrovane, and you are still standing. Again.", ClickStartTurn).WithSummary(),
        Reveal("EVENT CARDS", "EXTRA AMMO", "An <b>event</b> happens once and is then discarded. This one will sting."),
        StartMove("ACT PHASE", "You would like to walk away from BORIS. Try it.").WithSummary().About(Subject.Fighter | Subject.Minions),
        MoveTo("[1,-1,0]",
            $"BORIS's ongoing ability holds you: moving costs <b>1 grapple defense</b>{GrappleDefense}, and you have none.",
            "Click <b>DONE</b> without a highlighted path to continue.") with { _vertical = Vertical.Top },
        ExplainTurn("ATTACK & ABILITY CARDS",
            "So deal with BORIS first. <b>Attack</b> and <b>ability</b> cards work once and are then discarded.").About(Subject.Hand),
        Use(PlayCard, EyeOfTheStorm, "PLAY CARD",
            "A <b>gold frame</b> marks each card that you can use now. Click it to open it.",
            $"Know your enemy: click a sign under your name, such as{Health}, to see that number on every token.",
            "Play the <b>EYE OF THE STORM</b> card to continue.").About(Subject.Stats | Subject.Minions | Subject.Boss),
        Roll(Success, Crit, SuccessAndGuard),
        SpendPower(0,
            $"This card can trade power{Power} for defense{AnyDefense}. Save your power. {CountStartsOver}",
            "Click <b>REMOVE 0</b> to continue."),
        Explain("ATTACK RESOLUTION",
            $"You dealt <b>3 grapple damage</b>{GrappleDamage}. BORIS had nothing to block it with and took <b>3 wounds</b>.",
            $"Your guard gave you <b>1 grapple defense</b>{GrappleDefense}.").About(Subject.Stats | Subject.Fighter | Subject.Minions),
        Use(Discard, LootCard.CardRef.LeadPipe, "PLAY CARD",
            "BORIS has 2 health left. Finish him with the pipe in your <b>LOOT</b> area. Loot takes none of your steps.",
            "Discard the <b>LEAD PIPE</b> loot card to continue.").About(Subject.Minions),
        Reveal("LOOT CARDS", "BRASS KNUCKLES", "BORIS is down, and a defeated minion leaves <b>loot</b>. He won't be needing these."),
        StartMove("MOVE 3", "Nobody holds you now, and you still have all 3 spaces of your move.").WithSummary().About(Subject.Fighter),
        MoveTo("[1,2,-3]",
            $"An objective adds <b>1 direct damage</b>{DirectDamage} to your attacks, and DMITRI must not collect 3. Get there first.",
            "Move onto the <b>red objective</b> to continue."),
        ExplainTurn("ACTION",
            "Your <b>ACTION STEP</b> is one of these four.",
            $"<b>SPRINT:</b> move 3 more spaces.\n<b>DEFEND:</b> gain 2 random defense{AnyDefense}.\n"
                + "<b>ACTION:</b> use the Action on a card in play.\n<b>INTERACT:</b> use the Interact on a card."),
        Use(Interact, RozoRazidovarCard.CardRef.Objective, "OBJECTIVE",
            "STAGE RULES lets you pick it up by interacting. <b>That takes your action</b> for this turn.",
            "Click the space with the <b>KYORYU</b> and <b>red objective</b> tokens, and then click <b>INTERACT</b> to continue.")
            .About(Subject.Fighter),
        Explain("OBJECTIVE",
            "The WEAPONS CACHE now lies with your cards <b>IN PLAY</b>.",
            $"Each time you take damage, you must discard <b>1 defense</b>{AnyDefense} to hold on to it. "
                + "If you have none, you <b>drop</b> it.").About(Subject.CardsInPlay),
        DrawCard(DrawFighterCard).WithSummary(),
        Reveal("FIGHTER CARDS", "SKYSTRIKE", "Your deck has <b>24 cards</b>, 3 copies of each. You will see SKYSTRIKE again."),
        ActivateDmitri("ENEMY TURN"),
        Reveal("EQUIP", "ANASTASIA",
            $"DMITRI's <b>Equip</b> drew ANASTASIA. She is no gear, so she is discarded, and he gains <b>1 defense</b>{AnyDefense}."),
        ActivateStage("STAGE TURN"),
        DrawCard(DrawStageCard, "The stage did not move DMITRI: no objective is <b>inactive</b>.").WithSummary().About(Subject.Boss),
        Reveal("OBJECTIVE", "WEAPONS CACHE",
            "And here is the next one. There are <b>5 objectives</b> among the 20 cards of the stage deck."),
    ];
}
