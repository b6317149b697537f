/*
 * Looks for contradictions in the state of a running game and describes each as a sentence.
 * FindFaults gathers the figures once and hands them, with one shared list of faults, to the
 * checks of decks, areas, numbers and board; an empty list means that nothing was found. IsAtRest
 * and IsStuck answer a separate question: whether the game waits for the player, and whether it
 * then offers him anything. The checks only query the game, so they can run after any press.
 */
namespace Ostrovane.Bench;

/// <summary>What must hold at any moment of a running game, whatever the player does.</summary>
internal static class TableCheck
{
    public static List<string> FindFaults(GameManager game)
    {
        var faults = new List<string>();
        var figures = GetFigures(game);
        CheckDecks(game, faults);
        CheckAreas(game, figures, faults);
        CheckNumbers(figures, faults);
        // Hexes and tokens point at each other, and the two sides are compared only when no action
        // is under way.
        if (game.Session.IsIdle)
            CheckBoard(game.GetBoardManager(), faults);
        return faults;
    }

    /// <summary>
    /// An idle session is not enough: a step must be allowed to begin, and the game must not be
    /// paused.
    /// </summary>
    public static bool IsAtRest(GameManager game) => game.Session.IsIdle && CardActions.CanBeginStep(game) && !game.IsPaused();

    /// <summary>Nothing is under way, and the panel of whoever's turn it is offers no step.</summary>
    public static bool IsStuck(GameManager game)
    {
        if (!IsAtRest(game))
            return false;

        var displayed = game.GetDisplayedFighter();
        // Between two fighters nobody is active; then the first who has not started yet counts. If
        // all have started, this is null.
        var active = game.GetActiveFighter() ?? game.GetFighters().Find(fighter => fighter.GetPhase() == FighterModel.Phase.NotStarted);
        // In the fighters' turn the panel must show that fighter, in any other turn no fighter at
        // all. Otherwise the player is only looking at somebody else, and a missing button proves
        // nothing.
        var isInTurn = displayed == (game.GetTurn() == GameManager.Turn.Fighter ? active : null);
        // NEXT FIGHTER does not count as a step, so a panel with only this button is stuck.
        return isInTurn && !game.GetNavContainer().Object.AllInChildren<TapeButton>()
            .Any(button => button is { IsVisible: true, IsEnabled: true, Caption: not "NEXT FIGHTER" });
    }

    /// <summary>
    /// Fighters, enemy and stage come first; hidden characters and those on tokens are added only
    /// if they are not in the list yet. CheckAreas relies on this: a figure listed twice would have
    /// its cards reported as lying in two places.
    /// </summary>
    public static List<CharacterModel> GetFigures(GameManager game)
    {
        List<CharacterModel> figures = [.. game.GetFighters(), game.GetEnemy(), game.GetStage()];
        foreach (var hidden in game.GetHiddenCharacters())
            Add(hidden);
        foreach (var token in game.GetBoardManager().GetTokens())
            Add(token.GetCharacter());
        return figures;

        void Add(CharacterModel? figure)
        {
            if (figure != null && !figures.Contains(figure))
                figures.Add(figure);
        }
    }

    /// <summary>Each card of a deck is in it, drawn or discarded: once, and none is lost.</summary>
    private static void CheckDecks(GameManager game, List<string> faults)
    {
        Check("Loot", game.GetLootDeck(), GameManager.LOOT_DECK_SIZE);
        foreach (var owner in game.GetFighters().Concat<CharacterModel>([game.GetEnemy(), game.GetStage()]))
            Check(owner.GetDisplayName(), owner.GetDeck()!, owner.GetStartingDeckSize());

        void Check(string name, CardDeckModel deck, int size)
        {
            // Indexed by card id, with slot 0 for ids outside 1 to size. With size 3 the ids 1, 2,
            // 2 and 7 give 1, 1, 2, 0: id 2 is there twice and id 3 is missing.
            var counts = new int[size + 1];
            deck.GetDeckCardIds().ForEach(Count);
            deck.GetDrawnCards().ForEach(card => Count(card.GetId()));
            deck.GetDiscardedCards().ForEach(card => Count(card.GetId()));
            for (var id = 1; id <= size; id++)
                if (counts[id] == 0 || counts[id] > 1 && !HasCopies(deck, id))
                    faults.Add($"{name}: {counts[id]} cards have the id {id}.");

            void Count(int id) => counts[id >= 1 && id <= size ? id : 0]++;
        }

        // Each fighter who is knocked down gets a new card, which then stays with the deck.
        static bool HasCopies(CardDeckModel deck, int id) => deck.GetDrawnCards().OfType<VurivOvarurozavoCard>()
            .Any(card => card.GetId() == id && card.GetRef() == (int)VurivOvarurozavoCard.CardRef.KnockedDown);
    }

    /// <summary>No card lies in two areas, and each knows in which it lies.</summary>
    private static void CheckAreas(GameManager game, List<CharacterModel> figures, List<string> faults)
    {
        // Shared by all the visits below, so a card in one figure's hand and another's play area
        // is noticed. The capacity is no limit.
        var seen = new HashSet<CardModel>(capacity: 64);
        foreach (var figure in figures)
            Visit(figure.GetCardsInPlayArea());
        foreach (var fighter in game.GetFighters())
        {
            Visit(fighter.GetCardsInHand());
            Visit(fighter.GetCardsInThreatArea());
            Visit(fighter.GetCardsInLootArea());
        }

        // Each card gets at most one fault, the first that applies. Attachments are followed only
        // from a card without one, so cards attached in a ring cannot make this run forever.
        void Visit(List<CardModel> area)
        {
            foreach (var card in area)
            {
                if (!seen.Add(card))
                    faults.Add($"{card.GetDisplayName()} lies in two places.");
                else if (card.IsDiscarded())
                    faults.Add($"{card.GetDisplayName()} is discarded and still in play.");
                else if (card.GetAssignedArea()?.Contains(card) != true)
                    faults.Add($"{card.GetDisplayName()} does not know where it lies.");
                else
                    Visit(card.GetAttachments());
            }
        }
    }

    private static void CheckNumbers(List<CharacterModel> figures, List<string> faults)
    {
        foreach (var figure in figures)
        {
            // Only fighters have power; for others it is null, and null < 0 is false.
            var (health, defense, power) = (figure.GetHealth(), figure.GetAllDefense(), (figure as FighterModel)?.GetPower());
            // Wounds and power are tested but not printed: if the numbers in the message look
            // right, one of those two is negative.
            if (health < 0 || figure.GetWounds() < 0 || defense.Any(tokens => tokens < 0) || power < 0)
                faults.Add($"{figure.GetDisplayName()} has less than nothing: health {health}, defense {string.Join("/", defense)}.");
        }
    }

    /// <summary>Whoever takes a space stands on exactly one, and that one knows it.</summary>
    private static void CheckBoard(BoardManager board, List<string> faults)
    {
        // Both directions are needed. If A and B both claim hex 12 and it holds B, this loop finds
        // nothing, and the next one reports A. Tokens without a hex are passed over there.
        foreach (var hex in board.GetHexes(false))
            if (hex.GetToken() is { } token && (token.GetHex() != hex || token.Object.IsDestroyed))
                faults.Add($"{hex.GetIndex()} holds {Name(token)}, who is not there.");
        foreach (var token in board.GetFigureTokens())
            if (token.GetHex() is { } place && place.GetToken() != token)
                faults.Add($"{Name(token)} stands on {place.GetIndex()}, which holds {(place.GetToken() is { } other ? Name(other) : "nobody")}.");

        static string Name(BoardToken token) => token.GetCharacter()?.GetDisplayName() ?? token.GetTokenType().ToString();
    }
}
