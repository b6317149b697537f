using Ostrovane.Ui;

namespace Ostrovane.Frontend;

/// <summary>A box that slides in at the edge of the screen away from the tapped entry, and out again when it is tapped itself.</summary>
internal abstract class SideBox : Component
{
    private const float Margin = 10;
    private const float Middle = 20;

    private bool _isRight;
    private bool _isLeaving;
    private (bool IsRight, Action Fill)? _next;

    protected TitleScreen _titleScreen = null!;

    protected InfoSheet Sheet => (InfoSheet)Object;

    private CardReveal Reveal => Object.Get<CardReveal>()!;

    public override void Start() => Object.Get<Clickable>()!.SetOnClick(HideInfo);

    /// <summary>Where the middle of the box stands.</summary>
    public float GetXPos() => (_isRight ? 1 : -1) * ((Host.Current.Scene.Root.Width - Object.Width) / 2 - Margin);

    public void HideInfo()
    {
        _next = null;
        Leave();
    }

    /// <summary>Fills the box in place, or lets it come in, from the other side if need be.</summary>
    protected void ShowAt(bool isRight, Action fill)
    {
        if (Object.Active && !_isLeaving && isRight == _isRight)
        {
            fill();
            return;
        }
        _next = (isRight, fill);
        if (Object.Active)
            Leave();
        else
            Appear();
    }

    private void Leave()
    {
        if (_isLeaving || !Object.Active)
            return;

        _isLeaving = true;
        Reveal.DoMoveOut(() =>
        {
            _isLeaving = false;
            Object.Active = false;
            Appear();
        });
    }

    private void Appear()
    {
        if (_next is not { } next)
            return;

        _next = null;
        _isRight = next.IsRight;
        next.Fill();
        Object.AnchorMin = Object.AnchorMax = (_isRight ? 1 : 0, 0.5f);
        Object.LocalPosition = (GetXPos(), Middle);
        Reveal.SetStartEdge(_isRight ? CardReveal.RIGHT : CardReveal.LEFT);
        Reveal.DoMoveIn();
    }
}
