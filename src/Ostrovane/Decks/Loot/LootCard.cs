namespace Ostrovane.Decks;

/// <summary>The items that fighters find.</summary>
internal sealed partial class LootCard : CardModel
{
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

    public static readonly int[] COUNTS_BY_REF = [1, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2];
    public static readonly CardType[] TYPES_BY_REF = [CardType.Special, .. Enumerable.Repeat(CardType.Loot, 15)];
    public static readonly List<int> CashIds = [19, 20];

    public LootCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    public LootCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    public FighterModel? GetFighter() => GetAssignedCharacter() as FighterModel;

    public override string GetRefName() => ((CardRef)_ref).ToString();

    public override string GetDisplayName() => throw new NotImplementedException();

    public override void CardDrawn() => throw new NotImplementedException();

    public bool CanAddAttackBonus(CharacterModel character, List<BoardToken> targets, Attack.Type attackType) => throw new NotImplementedException();

    public int GetAttackBonus() => throw new NotImplementedException();
}
