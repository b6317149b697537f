/*
 * Ties each Dmitri card to its rules and effects by one number, _ref, which is both the index into
 * the Cards table and, cast to CardRef, the key of the switches. The Can gates narrow the shared
 * FighterCard gates to the cards that have such an effect, often with a check for ammo. The
 * Resolve methods run the card's own effect first and then the base step, which does the common
 * part, such as discarding a played attack. HEEL CRUSH leaves that path when it sticks to an
 * enemy: it skips the base step and is detached in ResolveActivation.
 */
namespace Ostrovane.Decks;

/// <summary>DMITRI loads his tactics with ammo and fires it off.</summary>
internal sealed partial class DmitriCard : FighterCard
{
    /// <summary>
    /// The order must match the rows of Cards, because the same _ref picks from both: 4 is
    /// FireInTheHole here and the fifth row there. A member inserted in only one of them would pair
    /// later cards with the wrong name and type.
    /// </summary>
    public enum CardRef
    {
        Dmitri,
        Rearm,
        SurgicalStrike,
        HeelCrush,
        FireInTheHole,
        Snapshot,
        PackingHeat,
        BattlefieldCommander,
        SoldiersDiscipline,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.Dmitri, "WET WORK", CardType.Fighter, AttackType: Attack.Type.Punch, ChargedName: "LOCK & LOAD"),
        new(CardRef.Rearm, "REARM", CardType.Attack, Copies: 3, Attack.Type.Grapple),
        new(CardRef.SurgicalStrike, "SURGICAL STRIKE", CardType.Attack, Copies: 3, Attack.Type.Punch),
        new(CardRef.HeelCrush, "HEEL CRUSH", CardType.Attack, Copies: 3, Attack.Type.Kick),
        new(CardRef.FireInTheHole, "FIRE IN THE HOLE", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.Snapshot, "SNAPSHOT", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.PackingHeat, "PACKING HEAT", CardType.Tactic, Copies: 3),
        new(CardRef.BattlefieldCommander, "BATTLEFIELD COMMANDER", CardType.Ability, Copies: 3),
        new(CardRef.SoldiersDiscipline, "SOLDIER'S DISCIPLINE", CardType.Ability, Copies: 3),
    ];

    /// <summary>
    /// Static initializers run from top to bottom, so this table and the next must stay below
    /// Cards, which would still be null if they read it earlier.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();

    public DmitriCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    public DmitriCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// A _ref outside the table gives null instead of an exception, and the base class then falls
    /// back on defaults such as the name UNKNOWN.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    public override bool CanAction() => base.CanAction() && Kind switch
    {
        CardRef.Dmitri => true,
        CardRef.FireInTheHole => HasAmmo,
        _ => false,
    };

    /// <summary>
    /// PACKING HEAT also needs another card that can take ammo; leaving itself out keeps it from
    /// counting as its own receiver.
    /// </summary>
    public override bool CanExhaust() => base.CanExhaust() && HasAmmo && Kind switch
    {
        CardRef.Snapshot => true,
        CardRef.PackingHeat => GetCardsThatCanTakeAmmo(exclude: this).Count > 0,
        _ => false,
    };

    /// <summary>
    /// The "or" joins two patterns, not two conditions, so the base gate and HasAmmo apply to both
    /// cards.
    /// </summary>
    public override bool CanFeint() => base.CanFeint() && HasAmmo && Kind is CardRef.Snapshot or CardRef.PackingHeat;

    /// <summary>
    /// The base gate would accept cards in play or in the threat area, so this turns interaction
    /// off for the whole deck.
    /// </summary>
    public override bool CanInteract(FighterModel? fighter) => false;

    /// <summary>FIRE IN THE HOLE can be given up for ammo, once upgraded also outside Dmitri's turn.</summary>
    public override bool CanDiscard() =>
        Kind == CardRef.FireInTheHole && IsInHand
        && (_isUpgraded || _gameManager.GetActiveFighter() == GetFighter())
        && GetCardsThatCanTakeAmmo().Count > 0;

    /// <summary>Whoever carries HEEL CRUSH stays where it is.</summary>
    public override bool CanMove(BoardToken? token, List<Hex> path, int willAttackRange, bool retreating) => Kind != CardRef.HeelCrush;

    public override Task TurnStarted() => Kind == CardRef.Snapshot ? ReloadSnapshot() : Task.CompletedTask;

    public override async Task ResolvePlayCard(Action? minimizeCard)
    {
        // On true the base step is skipped, so the play step has to be completed here. On false
        // the card matches no arm of the switch below and the base step discards it like other
        // attacks.
        if (Kind == CardRef.HeelCrush && await PlayHeelCrush())
        {
            // It stays with the enemy instead of being discarded.
            GetFighter().CompleteActStep(FighterModel.ActStep.PlayCard);
            return;
        }

        await (Kind switch
        {
            CardRef.Rearm => PlayRearm(),
            CardRef.SurgicalStrike => PlaySurgicalStrike(),
            CardRef.BattlefieldCommander => PlayBattlefieldCommander(),
            CardRef.SoldiersDiscipline => PlaySoldiersDiscipline(),
            _ => Task.CompletedTask,
        });
        await base.ResolvePlayCard(minimizeCard);
    }

    public override async Task ResolveAction(Action? minimizeCard)
    {
        // DoSideAction runs just one of the two methods, and removes the charge after the charged
        // one.
        await (Kind switch
        {
            CardRef.Dmitri => DoSideAction(DoActionWetWork, DoActionLockAndLoad),
            CardRef.FireInTheHole => DoActionFireInTheHole(),
            _ => Task.CompletedTask,
        });
        await base.ResolveAction(minimizeCard);
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.Snapshot => ExhaustSnapshot(),
            CardRef.PackingHeat => ExhaustPackingHeat(),
            _ => Task.CompletedTask,
        });
        await base.ResolveExhaust(minimizeCard);
    }

    public override async Task ResolveFeint(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.Snapshot => FeintSnapshot(),
            CardRef.PackingHeat => FeintPackingHeat(),
            _ => Task.CompletedTask,
        });
        await base.ResolveFeint(minimizeCard);
    }

    public override async Task ResolveDiscard()
    {
        // CanDiscard has already required a card that can take this ammo.
        if (Kind == CardRef.FireInTheHole)
            await Add1Ammo();
        await base.ResolveDiscard();
    }

    /// <summary>HEEL CRUSH lets go of its enemy, whose own card ends the activation.</summary>
    public override Task ResolveActivation(Action? minimizeCard) =>
        Kind == CardRef.HeelCrush && _assignedCharacter is { } enemy ? enemy.GetMainCard().RemoveAttachedCard(this) : Task.CompletedTask;
}
