/*
 * Show fills in one achievement: isOn picks the sprite, and one still missing is also dimmed to
 * 0.6. A view without a caption leaves _text null.
 */
namespace Ostrovane.Ui;

/// <summary>One achievement, earned or still to earn.</summary>
internal class Achievement : Component
{
    private const float MissingAlpha = 0.6f;

    internal required Image _image;
    internal Label? _text;
    internal required Sprite? _onSprite;
    internal required Sprite? _offSprite;

    public void Show(string text, bool isOn)
    {
        if (_text != null)
            _text.Text = text;
        _image.Sprite = isOn ? _onSprite : _offSprite;
        _image.Alpha = isOn ? 1 : MissingAlpha;
    }
}
