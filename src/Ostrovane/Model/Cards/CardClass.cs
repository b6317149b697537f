namespace Ostrovane.Model;

/// <summary>How a deck makes its cards: new ones by id, and saved ones from their record.</summary>
internal sealed record CardClass(
    Func<GameManager, int, CardDeckModel?, bool, CardModel> Create,
    Func<GameManager, GameSaveData.CardSaveData, CardModel> Restore);
