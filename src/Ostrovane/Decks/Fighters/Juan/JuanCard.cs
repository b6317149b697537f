/*
 * Defines Juan's deck, decides when each card may be used and sends each use to its effect. _ref
 * selects the row in Cards and, as Kind, the branch of each switch. The Can methods add the kind
 * and, for effects that need one, a loaded shell to the base check; the matching Resolve methods
 * await the effect and then the base method. RELOAD takes a path of its own: CanDoSpecial offers
 * it outside the normal turn checks, and ResolveSpecial trades the charged state for a shell.
 */
namespace Ostrovane.Decks;

/// <summary>JUAN hands out cards and actions, and makes the two shells of his shotgun count.</summary>
internal sealed partial class JuanCard : FighterCard
{
    /// <summary>
    /// Each value is the index of its row in Cards, so the two lists have to keep the same order.
    /// </summary>
    public enum CardRef
    {
        Juan,
        Reloading,
        NothingToLose,
        Kickback,
        ProvideCover,
        ConArtist,
        StreetTough,
        Scattershot,
        CutEmDown,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.Juan, "HOT LEAD", CardType.Fighter, ChargedName: "DOUBLE-BARRELED DIPLOMACY"),
        new(CardRef.Reloading, "RELOADING", CardType.Attack, Copies: 3, Attack.Type.Grapple),
        new(CardRef.NothingToLose, "NOTHING TO LOSE", CardType.Attack, Copies: 3, Attack.Type.Punch),
        new(CardRef.Kickback, "KICKBACK", CardType.Attack, Copies: 3, Attack.Type.Kick),
        new(CardRef.ProvideCover, "PROVIDE COVER", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.ConArtist, "CON ARTIST", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.StreetTough, "STREET TOUGH", CardType.Tactic, Copies: 3),
        new(CardRef.Scattershot, "SCATTERSHOT", CardType.Ability, Copies: 3),
        new(CardRef.CutEmDown, "CUT 'EM DOWN", CardType.Ability, Copies: 3),
    ];

    /// <summary>
    /// Has to stay below Cards, since static fields are initialised from top to bottom.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();

    public JuanCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    public JuanCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    /// <summary>
    /// PlayScattershot and PlayCutEmDown spend a shell as their first step without testing for one,
    /// so the test has to be made here.
    /// </summary>
    public override bool CanPlayCard() => base.CanPlayCard() && (Kind is not (CardRef.Scattershot or CardRef.CutEmDown) || IsLoaded);

    /// <summary>
    /// The switch binds tighter than &amp;&amp;, so the base check applies to each arm. PROVIDE
    /// COVER needs a loaded shell even though the player may then decline the shot.
    /// </summary>
    public override bool CanAction() => base.CanAction() && Kind switch
    {
        CardRef.Juan or CardRef.ConArtist => true,
        CardRef.ProvideCover => IsLoaded,
        _ => false,
    };

    public override bool CanExhaust() => base.CanExhaust() && Kind is CardRef.ConArtist or CardRef.StreetTough;

    /// <summary>
    /// Goes by the card type, which covers PROVIDE COVER, CON ARTIST and STREET TOUGH. A tactic
    /// added to Cards would be offered a feint at once and needs its own arm in ResolveFeint.
    /// </summary>
    public override bool CanFeint() => base.CanFeint() && _type == CardType.Tactic;

    public override bool CanInteract(FighterModel? fighter) => false;

    /// <summary>RELOAD waits for no turn.</summary>
    public override bool CanDoSpecial() =>
        Kind == CardRef.Juan && !_gameManager.IsPaused() && GetFighter().IsCharged() && GetEmptyCount() > 0;

    public override async Task ResolvePlayCard(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.Reloading => PlayReloading(),
            CardRef.NothingToLose => PlayNothingToLose(),
            CardRef.Kickback => PlayKickback(),
            CardRef.Scattershot => PlayScattershot(),
            CardRef.CutEmDown => PlayCutEmDown(),
            _ => Task.CompletedTask,
        });
        await base.ResolvePlayCard(minimizeCard);
    }

    public override async Task ResolveAction(Action? minimizeCard)
    {
        // DoSideAction takes the action of the front first and that of the reverse second.
        await (Kind switch
        {
            CardRef.Juan => DoSideAction(DoActionHotLead, DoActionDoubleBarreledDiplomacy),
            CardRef.ProvideCover => DoActionProvideCover(),
            CardRef.ConArtist => DoActionConArtist(),
            _ => Task.CompletedTask,
        });
        await base.ResolveAction(minimizeCard);

        // The action that CON ARTIST grants may have played the copy that replaces it.
        if (Kind == CardRef.ConArtist)
            CompleteActionOutOfPlay();
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.ConArtist => ExhaustConArtist(),
            CardRef.StreetTough => ExhaustStreetTough(),
            _ => Task.CompletedTask,
        });
        await base.ResolveExhaust(minimizeCard);
    }

    public override async Task ResolveFeint(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.ProvideCover => FeintProvideCover(),
            CardRef.ConArtist => FeintConArtist(),
            CardRef.StreetTough => FeintStreetTough(),
            _ => Task.CompletedTask,
        });
        await base.ResolveFeint(minimizeCard);
    }

    public override Task ResolveSpecial()
    {
        if (Kind == CardRef.Juan && GetFighter().IsCharged())
        {
            // Loads one shell and gives up the charge for it, so RELOAD is not on offer again
            // until Juan is charged anew.
            GainAmmo();
            GetFighter().RemoveCharged();
        }
        return Task.CompletedTask;
    }
}
