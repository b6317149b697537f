/*
 * Defines the cards of Brandon's deck and routes each game event to the effect of the card it
 * reaches. The number in _ref picks both the row in Cards and the Kind, and the overrides switch
 * on Kind to choose a method. Playing, acting, exhausting and revealing run the card's own effect
 * first and then the base class's step. Combos come in through ResolveSpecial, whichever effect
 * set them off. The dice and wound overrides let cards take part in an attack as it is worked out.
 */
namespace Ostrovane.Decks;

/// <summary>Each of BRANDON's cards has a second effect, its Combo, which others set off from the hand or the discard pile.</summary>
internal sealed partial class BrandonCard : FighterCard
{
    /// <summary>
    /// The values are also positions in Cards, so both lists must keep the same order. BiteBack is
    /// 4, and the row at index 4 is BITE BACK. A member inserted into one list only would give the
    /// later cards the wrong row.
    /// </summary>
    public enum CardRef
    {
        Brandon,
        NunchakuGrab,
        ViperJab,
        DragonsTeeth,
        BiteBack,
        ViperStance,
        ChameleonStance,
        HalfInchPunch,
        FlipKick,
        FilmCrew,
        SomethingToProve,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.Brandon, "BACK FIST", CardType.Fighter, AttackType: Attack.Type.Punch, ChargedName: "THE DRAGON'S REACH"),
        new(CardRef.NunchakuGrab, "NUNCHAKU GRAB", CardType.Attack, Copies: 3, Attack.Type.Grapple),
        new(CardRef.ViperJab, "VIPER JAB", CardType.Attack, Copies: 3, Attack.Type.Punch),
        new(CardRef.DragonsTeeth, "DRAGON'S TEETH", CardType.Attack, Copies: 3, Attack.Type.Kick),
        new(CardRef.BiteBack, "BITE BACK", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.ViperStance, "VIPER STANCE", CardType.Tactic, Copies: 3),
        new(CardRef.ChameleonStance, "CHAMELEON STANCE", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.HalfInchPunch, "HALF INCH PUNCH", CardType.Ability, Copies: 3),
        new(CardRef.FlipKick, "FLIP KICK", CardType.Ability, Copies: 3),
        new(CardRef.FilmCrew, "FILM CREW", CardType.Perk),
        new(CardRef.SomethingToProve, "SOMETHING TO PROVE", CardType.Penalty),
    ];

    /// <summary>
    /// Static fields are set in the order they are written, so Cards must stay above these two,
    /// which are computed from it.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();

    public BrandonCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    public BrandonCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// Gives null, and does not throw, when _ref lies outside the table.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    /// <summary>
    /// Makes a new Attack on each call, so damage added to one attack does not carry over into the
    /// next.
    /// </summary>
    public override Attack GetDefaultAttackEffects() => new(SoundManager.Effect.Hit, VFXManager.Effect.HitFlashOrange);

    public override bool CanAction() => base.CanAction() && Kind == CardRef.Brandon;

    /// <summary>His other Exhaust effects have no button: each is offered at its moment.</summary>
    public override bool CanExhaust() => base.CanExhaust() && Kind == CardRef.ChameleonStance;

    public override bool CanFeint() => false;

    public override bool CanInteract(FighterModel? fighter) => false;

    /// <summary>
    /// Leaves out the base check that CanAction and CanExhaust make: the kind and IsDue alone
    /// decide.
    /// </summary>
    public override bool CanActivate() => Kind == CardRef.SomethingToProve && IsDue;

    /// <summary>The character card answers for VIPER STANCE, since it is asked before other fighters' attacks too.</summary>
    public override async Task<int> GetBonusAttackDice(
        CharacterModel attacker, List<BoardToken> targets, Attack.Type attackType, Attack bonusDamage) =>
        Kind switch
        {
            CardRef.Brandon => await OfferViperStances(attacker, bonusDamage),
            CardRef.ChameleonStance when !_isExhausted => 1,
            _ => 0,
        };

    public override Task ModifyAttackDice(CharacterModel attacker, DiceRollPopup roller) =>
        Kind == CardRef.FilmCrew ? OfferFilmCrew(roller) : Task.CompletedTask;

    /// <summary>
    /// Wounds of any other character pass through unchanged. For Brandon the result is what remains
    /// after Bite Back.
    /// </summary>
    public override Task<int> HandleCharacterWounded(CharacterModel character, int wounds) =>
        character == GetFighter() ? OfferBiteBack(wounds) : Task.FromResult(wounds);

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        if (Kind == CardRef.FilmCrew)
            await RevealFilmCrew();
        await base.ResolveReveal(minimizeCard);
    }

    public override async Task ResolvePlayCard(Action? minimizeCard)
    {
        // Only the method of the matching arm is called, so one effect starts and is awaited.
        // Kinds that are not listed go straight to the base step.
        await (Kind switch
        {
            CardRef.NunchakuGrab => PlayNunchakuGrab(),
            CardRef.ViperJab => PlayViperJab(minimizeCard),
            CardRef.DragonsTeeth => PlayDragonsTeeth(),
            CardRef.HalfInchPunch => PlayHalfInchPunch(),
            CardRef.FlipKick => PlayFlipKick(),
            _ => Task.CompletedTask,
        });
        await base.ResolvePlayCard(minimizeCard);
    }

    public override async Task ResolveAction(Action? minimizeCard)
    {
        if (Kind == CardRef.Brandon)
            await DoSideAction(DoActionBackFist, DoActionTheDragonsReach);
        await base.ResolveAction(minimizeCard);
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        // Bite Back is listed although CanExhaust refuses it, because OfferBiteBack exhausts it
        // through DoExhaust. Viper Stance and Film Crew have no arm, since their gain is applied
        // where they are offered.
        await (Kind switch
        {
            CardRef.BiteBack => ExhaustBiteBack(),
            CardRef.ChameleonStance => ExhaustChameleonStance(),
            _ => Task.CompletedTask,
        });
        // Must follow the effect. OfferBiteBack counts on a card still being unmarked while it
        // acts, and filters it out by asking the session.
        await base.ResolveExhaust(minimizeCard);
    }

    /// <summary>The Combos. No button offers them, only Brandon's other effects.</summary>
    public override Task ResolveSpecial() => Kind switch
    {
        CardRef.NunchakuGrab => ComboNunchakuGrab(),
        CardRef.ViperJab => ComboViperJab(),
        CardRef.DragonsTeeth => ComboDragonsTeeth(),
        CardRef.BiteBack => ComboBiteBack(),
        CardRef.ViperStance => ComboViperStance(),
        CardRef.ChameleonStance => ComboChameleonStance(),
        CardRef.HalfInchPunch => ComboHalfInchPunch(),
        CardRef.FlipKick => ComboFlipKick(),
        _ => Task.CompletedTask,
    };

    /// <summary>The penalty ends its fighter's reaction itself.</summary>
    public override Task ResolveActivation(Action? minimizeCard) =>
        Kind == CardRef.SomethingToProve ? ActivateSomethingToProve() : Task.CompletedTask;
}
