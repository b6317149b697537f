using SkiaSharp;

namespace Ostrovane.Board;

/// <summary>A number on a token that shows for a moment.</summary>
internal sealed class TokenBadge : Image
{
    private const float FadeTime = 0.2f;
    private const float ShowTime = 2;

    private readonly Label _number;
    private int _shows;

    public TokenBadge(string sprite, SKColor ink, float fontSize = 14.5f) : base(sprite)
    {
        Active = false;
        _number = Add(new Label { FontSize = fontSize, Weight = 900, FontWidth = 75, Color = ink });
    }

    /// <summary>Shows the number; one that still shows is replaced and stays for the full time.</summary>
    public void Show(string number, Action? hidden = null)
    {
        _number.Text = number;
        var show = ++_shows;
        var opacity = Active ? Alpha : 0;
        Active = true;

        Animate(ShowTime, progress =>
        {
            if (show == _shows)
                Alpha = Math.Min(1, Math.Min(opacity + progress * ShowTime / FadeTime, (1 - progress) * ShowTime / FadeTime));
        }, () =>
        {
            if (show != _shows)
                return;
            Active = false;
            hidden?.Invoke();
        });
    }
}
