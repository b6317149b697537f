namespace Ostrovane.Decks;

internal sealed partial class TheCartelCard : EnemyCard
{
    public static readonly int[] COUNTS_BY_REF = [];
    public static readonly CardType[] TYPES_BY_REF = [];
    public static readonly bool[] COLORS_BY_REF = [];

    public TheCartelCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, COLORS_BY_REF, revealed)
    {
    }

    public TheCartelCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override CardRow? Row => null;
}
