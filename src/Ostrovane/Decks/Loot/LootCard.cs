/*
 * Defines the loot items: their table of names and copies, when each may be used, and how it is
 * given away or spent. A card's _ref is both its CardRef and its row in Cards, so Kind drives the
 * switches throughout. CardDrawn puts a drawn item in a fighter's loot area, and from then on
 * GetFighter names the holder on whom the checks depend. CanDiscard and CanDoSpecial decide
 * whether an item may be used, ResolveDiscard and ResolveSpecial carry it out, and the attack
 * items go through CanAddAttackBonus and GetAttackBonus instead.
 */
namespace Ostrovane.Decks;

/// <summary>An item from the loot deck, the one deck without an owner. Its holder is the fighter in whose loot area it lies.</summary>
internal sealed partial class LootCard : CardModel
{
    /// <summary>
    /// The order must match the rows of Cards, because _ref is cast to this enum and also used as
    /// an index into the table. NA holds place 0, so Shuriken is 1 and Cash is 10.
    /// </summary>
    public enum CardRef
    {
        NA,
        Shuriken,
        Soda,
        CookedTurkey,
        SmokeBombs,
        Flashbang,
        ButterflyKnife,
        StinkBomb,
        EnergyDrink,
        MartialArtsMagazine,
        Cash,
        Sneakers,
        BrassKnuckles,
        LeatherWhip,
        LeadPipe,
        MolotovCocktail,
    }

    /// <summary>
    /// Row number equals _ref. A row inserted in the middle shifts the later ones, and with them
    /// the enum values and the art files, which are loaded by number.
    /// </summary>
    private static readonly CardRow[] Cards =
    [
        // Every deck begins with a main card; the loot deck has none.
        new(CardRef.NA, "UNKNOWN", CardType.Special),
        new(CardRef.Shuriken, "SHURIKEN", CardType.Loot, Copies: 2),
        new(CardRef.Soda, "SODA", CardType.Loot, Copies: 2),
        new(CardRef.CookedTurkey, "COOKED TURKEY", CardType.Loot, Copies: 2),
        new(CardRef.SmokeBombs, "SMOKE BOMBS", CardType.Loot, Copies: 2),
        new(CardRef.Flashbang, "FLASHBANG", CardType.Loot, Copies: 2),
        new(CardRef.ButterflyKnife, "BUTTERFLY KNIFE", CardType.Loot, Copies: 2),
        new(CardRef.StinkBomb, "STINK BOMB", CardType.Loot, Copies: 2),
        new(CardRef.EnergyDrink, "ENERGY DRINK", CardType.Loot, Copies: 2),
        new(CardRef.MartialArtsMagazine, "MARTIAL ARTS MAGAZINE", CardType.Loot, Copies: 2),
        new(CardRef.Cash, "CASH", CardType.Loot, Copies: 2),
        new(CardRef.Sneakers, "SNEAKERS", CardType.Loot, Copies: 2),
        new(CardRef.BrassKnuckles, "BRASS KNUCKLES", CardType.Loot, Copies: 2),
        new(CardRef.LeatherWhip, "LEATHER WHIP", CardType.Loot, Copies: 2),
        new(CardRef.LeadPipe, "LEAD PIPE", CardType.Loot, Copies: 2),
        new(CardRef.MolotovCocktail, "MOLOTOV COCKTAIL", CardType.Loot, Copies: 2),
    ];

    /// <summary>
    /// Static fields are initialised in the order they are written, so these three must stay below
    /// Cards; above it they would read a null table.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();
    /// <summary>
    /// CASHED OUT passes these ids to the loot deck when a fighter searches for Cash.
    /// </summary>
    public static readonly List<int> CashIds = Cards.IdsOf(CardRef.Cash);

    public LootCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    /// <summary>
    /// Restoring takes two steps: this constructor reads the saved data, and CompleteRestore later
    /// attaches the loot deck.
    /// </summary>
    public LootCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    private CardRef Kind => (CardRef)_ref;

    /// <summary>
    /// Null while the item is assigned to nobody, or to a character that is not a fighter. Callers
    /// must allow for that.
    /// </summary>
    public FighterModel? GetFighter() => _assignedCharacter as FighterModel;

    public override string GetRefName() => Kind.ToString();

    /// <summary>
    /// A _ref outside the table gives "UNKNOWN" rather than an exception.
    /// </summary>
    public override string GetDisplayName() => Cards.ElementAtOrDefault(_ref)?.Name ?? "UNKNOWN";

    public override string GetPrefabResourcePath() => "Prefabs/Cards/LootCard";

    /// <summary>
    /// The art is found by number, not by name: Cash, with _ref 10, loads "Art10".
    /// </summary>
    public override Sprite? GetComponentSprite(CardComponent component) => component switch
    {
        CardComponent.Art => Resources.Load<Sprite>($"Sprites/Cards/Loot/Art{_ref}"),
        CardComponent.ArtBackground => Resources.Load<Sprite>("Sprites/Cards/Loot/ArtBackground"),
        CardComponent.Reverse => Resources.Load<Sprite>("Sprites/Cards/Loot/Reverse"),
        _ => null,
    };

    public override string GetSpecialCaption() => IsGift ? "GIVE" : base.GetSpecialCaption();

    private bool IsGift => Kind is CardRef.Soda or CardRef.CookedTurkey;

    /// <summary>Whether the holder's turn is under way.</summary>
    private bool IsHoldersTurn => GetFighter()?.IsInTurn() == true;

    public override bool CanDiscard()
    {
        // The pattern also binds fighter for the arms below, so an item without a holder is
        // refused before any board query.
        if (_gameManager.IsPaused() || GetFighter() is not { } fighter || !IsAllowedByTutorial(TutorialManager.Action.Discard))
            return false;

        // The default arm refuses the attack items and allows the rest. Sneakers has a bonus of 2,
        // so it is refused here and offered through CanAddAttackBonus; EnergyDrink has 0 and is
        // allowed.
        return Kind switch
        {
            CardRef.Shuriken or CardRef.CookedTurkey => IsHoldersTurn,
            CardRef.Flashbang => _board.GetEnemyTokens(fighter, 1).Count > 0,
            CardRef.Cash => _board.GetMinionTokens(fighter, 4).Count > 0,
            CardRef.LeadPipe => fighter.GetToken().IsEngaged(),
            _ => GetAttackBonus() == 0,
        };
    }

    public override bool CanDoSpecial() => IsGift && !_gameManager.IsPaused() && IsHoldersTurn && GetReceivers().Count > 0;

    /// <summary>The dice that an attack gains when its attacker discards this card for it.</summary>
    public int GetAttackBonus() =>
        Kind is CardRef.ButterflyKnife or CardRef.Sneakers or CardRef.BrassKnuckles or CardRef.LeatherWhip ? 2 : 0;

    /// <summary>
    /// ButterflyKnife needs at least one target at a distance of exactly 1, so an empty target list
    /// gives false. The other three look only at the type of attack.
    /// </summary>
    public bool CanAddAttackBonus(CharacterModel character, List<BoardToken> targets, Attack.Type attackType) => Kind switch
    {
        CardRef.ButterflyKnife => targets.Exists(target => _board.GetTokenDistance(character.GetToken(), target) == 1),
        CardRef.Sneakers => attackType == Attack.Type.Kick,
        CardRef.BrassKnuckles => attackType == Attack.Type.Punch,
        CardRef.LeatherWhip => attackType == Attack.Type.Grapple,
        _ => false,
    };

    /// <summary>The fighter on display is the one who draws. Only the editor draws beside the enemy's column.</summary>
    public override void CardDrawn()
    {
        // The last fallback takes the first fighter, so the list must not be empty.
        var fighter = _gameManager.GetDisplayedFighter() ?? _gameManager.GetActiveFighter() ?? _gameManager.GetFighters()[0];
        fighter.AddCardToLootArea(this);
        base.CardDrawn();
    }

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        // The item brings its own 3 power, which is set before the base class goes on with the
        // reveal.
        if (Kind == CardRef.SmokeBombs)
            await SetPower(3);
        await base.ResolveReveal(minimizeCard);
    }

    public override async Task ResolveSpecial()
    {
        // The choice is optional. When it is declined, or the item is no gift, chosen is null and
        // the item stays where it is.
        var chosen = IsGift ? await PickTarget(GetReceivers(), "Select the fighter to give to.", required: false) : null;
        if (chosen?.GetCharacter() is FighterModel receiver)
            receiver.AddCardToLootArea(this);
    }

    /// <summary>The item stays with its holder when its effect has not taken place.</summary>
    public override async Task ResolveDiscard()
    {
        // Each handler reports whether its effect took place. The attack items have no handler and
        // count as used at once, since their effect is the number from GetAttackBonus.
        var isUsed = await (Kind switch
        {
            CardRef.Shuriken => Shuriken(),
            CardRef.Soda => Soda(),
            CardRef.CookedTurkey => CookedTurkey(),
            CardRef.SmokeBombs => SmokeBombs(),
            CardRef.Flashbang => Flashbang(),
            CardRef.StinkBomb => StinkBomb(),
            CardRef.EnergyDrink => EnergyDrink(),
            CardRef.MartialArtsMagazine => MartialArtsMagazine(),
            CardRef.Cash => Cash(),
            CardRef.LeadPipe => LeadPipe(),
            CardRef.MolotovCocktail => MolotovCocktail(),
            _ => Task.FromResult(true),
        });
        if (isUsed)
            await base.ResolveDiscard();
    }

    /// <summary>The loot deck has no figure by which the base could find it.</summary>
    public override void CompleteRestore(
        GameSaveData.CardSaveData saveData, Dictionary<string, CharacterModel> characters, Dictionary<string, CardModel> cards)
    {
        // The deck is set first, so it is already known when the base class completes the restore.
        SetDeck(_gameManager.GetLootDeck());
        base.CompleteRestore(saveData, characters, cards);
    }

    private List<BoardToken> GetReceivers() => _board.GetOtherFighterTokens(GetFighter()?.GetToken(), 1, isPlayerFightersOnly: true);
}
