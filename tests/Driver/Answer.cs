namespace Ostrovane.Tests;

/// <summary>What the player does at a prompt. A caption, a space, a figure, a token, a card, a kind of card or a deck is one.</summary>
internal sealed record Answer(string Name)
{
    /// <summary>Backs out of a card or a question that may stay unanswered.</summary>
    public static readonly Answer Close = new("close it");

    /// <summary>Whichever card a list offers first.</summary>
    public static readonly Answer FirstCard = new("the first card") { IsCard = _ => true };

    /// <summary>The button to press.</summary>
    public string? Caption { get; private init; }

    /// <summary>What the prompt must say. It then waits for the next answer.</summary>
    public string? Text { get; private init; }

    /// <summary>The space to choose, or those through which a path leads. A figure may move before it is chosen.</summary>
    public Func<CubeIndex?[]>? Spaces { get; private init; }

    public Func<CardModel, bool>? IsCard { get; private init; }

    /// <summary>The answers for which this one stands, if it is several.</summary>
    public Answer[]? Several { get; private init; }

    /// <summary>The taps of one dialog under one name.</summary>
    public static Answer All(Answer[] answers) => new(string.Join(", ", answers.AsEnumerable())) { Several = answers };

    /// <summary>A path through these spaces.</summary>
    public static Answer Path(params (int X, int Y)[] spaces) =>
        new($"space {string.Join(' ', spaces)}") { Spaces = () => [.. spaces.Select(space => new CubeIndex(space.X, space.Y))] };

    /// <summary>A sentence is what the prompt says; anything else is a caption.</summary>
    public static implicit operator Answer(string text) =>
        text[^1] is '.' or '?' or '!' ? new($"read \"{text}\"") { Text = text } : new(text) { Caption = text };

    public static implicit operator Answer((int X, int Y) space) => Path(space);

    public static implicit operator Answer(Hex space) => Path((space.GetIndex().x, space.GetIndex().y));

    public static implicit operator Answer(BoardToken token) =>
        new($"{token.GetTokenType()} token") { Spaces = () => [token.GetHex()?.GetIndex()] };

    public static implicit operator Answer(CharacterModel figure) =>
        new(figure.GetDisplayName()) { Spaces = () => [figure.GetToken()?.GetHex()?.GetIndex()] };

    /// <summary>In a list the card, on the board its token. A list of a deck's cards makes its own, so the id counts.</summary>
    public static implicit operator Answer(CardModel card) => new(card.GetDisplayName())
    {
        IsCard = other => other == card || card.GetDeck() != null && (other.GetDeck(), other.GetId()) == (card.GetDeck(), card.GetId()),
        Spaces = () => [card.GetToken()?.GetHex()?.GetIndex()],
    };

    public static implicit operator Answer(CardKind kind) => new(kind.ToString()) { IsCard = kind.Matches };

    public static implicit operator Answer(Enum kind) => new CardKind(kind);

    public static implicit operator Answer(CardDeckModel deck) =>
        new($"deck of {deck.GetCharacter()?.GetDisplayName() ?? "loot"}") { IsCard = card => card.GetDeck() == deck };

    /// <summary>Captions as a table's row holds them: "KICK, DONE". None for null.</summary>
    public static Answer[] List(string? captions) => [.. captions?.Split(", ").Select(caption => (Answer)caption) ?? []];

    public override string ToString() => Name;
}
