/*
 * Gives a card its Do methods as entry points and its virtual Resolve methods as the places where
 * a card class puts its own effect. The defaults differ by action: a reveal does nothing, a feint
 * or a discard ends in Discard, and playing or a special throws. A card class that offers one of
 * the last two therefore has to override its Resolve method.
 */
namespace Ostrovane.Model;

/// <summary>The one frame around everything that a card does, and what each action does by itself.</summary>
internal partial class CardModel
{
    /// <summary>
    /// The callback may be null, so an action calls it with a null check.
    /// </summary>
    public delegate Task CustomCardAction(CardModel card, Action? minimizeCard);

    public Task CardRevealed(Action? minimizeCard) => throw new NotImplementedException();
    public Task DoPlayCard(Action? minimizeCard) => throw new NotImplementedException();
    public Task DoInteract(FighterModel fighter) => throw new NotImplementedException();
    public Task DoExhaust(Action? minimizeCard) => throw new NotImplementedException();
    public Task DoAction(Action? minimizeCard) => throw new NotImplementedException();
    public Task DoFeint(Action? minimizeCard) => throw new NotImplementedException();
    public Task DoSpecial() => throw new NotImplementedException();
    public Task DoDiscard() => throw new NotImplementedException();
    public Task DoActivate(Action? minimizeCard) => throw new NotImplementedException();

    /// <summary>The action behind a button of the zoomed card.</summary>
    public CustomCardAction? GetAction(string caption) => throw new NotImplementedException();

    protected void LogException(string action, Exception e) => throw new NotImplementedException();

    public virtual Task ResolveReveal(Action? minimizeCard) => Task.CompletedTask;
    /// <summary>
    /// Throws at the call itself and not through the returned task, because the method is not
    /// async.
    /// </summary>
    public virtual Task ResolvePlayCard(Action? minimizeCard) => throw new NotSupportedException("DoPlayCard not supported");
    public virtual Task ResolveAction(Action? minimizeCard) => throw new NotImplementedException();
    public virtual Task ResolveExhaust(Action? minimizeCard) => throw new NotImplementedException();
    /// <summary>
    /// Discards without calling minimizeCard; an override that needs the zoomed card out of the way
    /// calls it itself. Discard is virtual too, so overriding that changes this default and
    /// ResolveDiscard together.
    /// </summary>
    public virtual Task ResolveFeint(Action? minimizeCard) => Discard();
    public virtual Task ResolveInteract(FighterModel fighter) => throw new NotImplementedException();
    public virtual Task ResolveSpecial() => throw new NotSupportedException("DoSpecial not supported");
    public virtual Task ResolveDiscard() => Discard();
    public virtual Task ResolveActivation(Action? minimizeCard) => throw new NotImplementedException();
}
