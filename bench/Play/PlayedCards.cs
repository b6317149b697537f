namespace Ostrovane.Bench;

/// <summary>The kinds of card that have come into play or resolved. An upgrade is a kind of its own, and so is each side of an ally.</summary>
internal sealed class PlayedCards
{
    private readonly HashSet<(Type Deck, int Ref, bool IsOtherSide)> _kinds = [];

    /// <summary>What a player can meet and none of these games has seen. MAX cannot be met.</summary>
    public static List<(string Deck, string Name)> FindMissing(IEnumerable<PlayedCards> games)
    {
        var played = games.SelectMany(game => game._kinds).ToHashSet();
        return Workbench.Use(game => CreateAll(game).DistinctBy(KindOf).Where(card => !played.Contains(KindOf(card)))
            .Select(card => (card.GetType().Name, NameOf(card))).ToList());
    }

    /// <summary>A fighter's card is also revealed when it only goes to his hand.</summary>
    public void AddResolving(CardModel card, string action)
    {
        if (card is not FighterCard || action != "Revealed")
            _kinds.Add(KindOf(card));
    }

    /// <summary>A fighter's card that is only attached to another has not been played.</summary>
    public void AddTable(GameManager game)
    {
        foreach (var figure in TableCheck.GetFigures(game))
        {
            AddInPlay(figure.GetMainCard());
            figure.GetCardsInPlayArea().ForEach(AddInPlay);
        }
        foreach (var fighter in game.GetFighters())
        {
            fighter.GetCardsInThreatArea().ForEach(AddInPlay);
            fighter.GetCardsInLootArea().ForEach(AddInPlay);
        }
    }

    private void AddInPlay(CardModel card)
    {
        _kinds.Add(KindOf(card));
        foreach (var attached in card.GetAttachments())
            if (attached is not FighterCard)
                AddInPlay(attached);
    }

    private static IEnumerable<CardModel> CreateAll(GameManager game) =>
    [
        .. KnownDeck.All.Where(deck => deck.Name != $"fighter {FighterModel.FighterId.Max}").SelectMany(deck => deck.CreateCards(game)),
        .. StoryPart.All.Select(part => part.CreateCard(game)),
        .. ChallengePart.All.Select(part => game.GetChallengesManager().CreateCard((int)part.Challenge, part.Number - 1, register: false)),
    ];

    private static (Type, int, bool) KindOf(CardModel card) =>
        (card.GetType(), card.GetRef(), card is AllyRivalCard extra ? extra.IsAlly() : card.IsUpgraded());

    private static string NameOf(CardModel card) => card switch
    {
        AllyRivalCard extra => $"{card.GetRefName()} as {(extra.IsAlly() ? "ally" : "rival")}",
        ChallengeCard => $"part {card.GetRef() + 1}",
        _ => card.GetRefName() + (card.IsUpgraded() ? "*" : ""),
    };
}
