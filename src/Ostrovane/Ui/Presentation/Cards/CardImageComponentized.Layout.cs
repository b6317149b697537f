using Ostrovane.Art;

namespace Ostrovane.Ui;

/// <summary>Where the parts of a face go: the art gives way to the rules, and a small view is written larger.</summary>
internal partial class CardImageComponentized
{
    private bool _isSmall;
    private float _freeWidth = CardFace.Width;

    internal CardMarkPlace _markPlace;
    internal CardBody _body = null!;
    internal RulesPanel _rulesPanel = null!;
    internal CardFooter _footer = null!;
    internal CardFrame _frame = null!;
    internal SceneObject _plateLayer = null!;
    internal StatPlate[] _plates = [];

    public override void SetShownWidth(float width)
    {
        foreach (var kept in Object.Children.OfType<Flattened>())
            kept.RestingScale = width / CardFace.Width;
        if (_isSmall == width < CardFace.SmallWidth)
            return;
        _isSmall = !_isSmall;
        _highlightImage!.InChildren<CardHighlight>()!.IsSmall = _staticHighlightImage!.InChildren<CardHighlight>()!.IsSmall = _isSmall;
        _headerText.IsSmall = _isSmall;
        _footer.IsSmall = _isSmall;
        _dividerText.Active = !_isSmall;
        Arrange();
    }

    public override void SetFreeWidth(float width)
    {
        if (_freeWidth == width)
            return;
        _freeWidth = width;
        Arrange();
    }

    private void ShowInks(bool isUpgraded)
    {
        var inks = CardInks.Of(_cardModel);
        _body.Spot = inks.Spot;
        _rulesPanel.Paper = inks;
        _headerText.Spot = isUpgraded ? Inks.Gold : inks.Spot;
        _dividerText.Spot = inks.Subtitle;
        _footer.Spot = inks.Spot;
        _footer.Text = _cardModel.GetSourceCharacter()?.GetDisplayName() ?? _cardModel.GetSubtitle(true);
        _frame.Line = (_rulesPanel.Paper.IsDark ? inks.Spot.Darker(0.35f) : inks.Spot, isUpgraded);
    }

    private void Arrange()
    {
        if (!_componentContainer.Active)
        {
            _artBackgroundImage.At(0, 0, CardFace.Width, CardFace.Height);
            return;
        }

        var foot = _isSmall ? 18 : 40;
        var margin = _isSmall ? 22 : 36;
        var width = CardFace.Width - 2 * margin;
        var isText = _ruleText.Active;
        var rules = isText ? ShowRuleText(width) : ShowRuleIcons(width);

        // The panel ends a little above the rules, and short rules stand in its middle.
        var panel = Math.Max(rules + (!isText ? 56 : _isSmall ? 46 : 62), isText ? 150 : 136);
        var seam = CardFace.Height - foot - panel;
        var rulesTop = CardFace.Height - foot - rules - (!isText ? 16 : _isSmall ? 6 : 18);
        rulesTop -= Math.Max(0, (rulesTop - seam - 46) / 2 - 6);
        if (isText)
            _ruleText.At(margin, rulesTop, width, rules);
        else
            _ruleIconArea.At(margin - CardFace.Edge, rulesTop, width, rules);

        _verticalAdjustableArea.At(0, seam, CardFace.Width, 0);
        _rulesPanel.At(CardFace.Edge, seam, CardFace.Width - 2 * CardFace.Edge, CardFace.Height - CardFace.Edge - seam);
        _footer.At(CardFace.Edge, CardFace.Height - foot, CardFace.Width - 2 * CardFace.Edge, foot - CardFace.Edge);
        var mark = _markPlace == CardMarkPlace.Art ? _headerBackgroundImage : null;
        foreach (var art in new[] { _artBackgroundImage, _artImage, _chargedImage, _setupImage, mark })
            art?.At(CardFace.Edge, CardFace.Edge, CardFace.Width - 2 * CardFace.Edge, seam + 44 - CardFace.Edge);
        ArrangeMarks(seam);
    }

    private float ShowRuleIcons(float width)
    {
        _ruleIconArea.SetWidth(width);
        Strip.Arrange(_isSmall);
        return Strip.GetRuleIconsHeight(!_isFaceDown);
    }

    private float ShowRuleText(float width)
    {
        _ruleText.SetWidth(width);
        var inks = _rulesPanel.Paper!;
        var text = _cardModel.GetRuleText(!_isFaceDown);
        if (_isSmall)
            _ruleText.Show(text, inks, 30, 27, 455);
        else
            _ruleText.Show(text, inks, 24, 17, 330);
        return _ruleText.TextHeight + 4;
    }

    /// <summary>The marks on the seam and in the upper right corner, the numbers, and what they leave for the title.</summary>
    private void ArrangeMarks(float seam)
    {
        var seamMark = _markPlace == CardMarkPlace.Seam ? _headerBackgroundImage : _attackTypeImage;
        PlaceMark(seamMark!, _uniqueTactic?.Active == true ? 322 : 426, seam - 16, _isSmall ? 112 : 96);
        if (_uniqueTactic != null)
            PlaceMark(_uniqueTactic, 434, -16, _isSmall ? 118 : 101);

        var isCharging = _chargingImage?.Active == true;
        if (_chargingText != null)
            _chargingText.FontSize = _isSmall ? 66 : 46;
        var hasCopyMark = _markPlace == CardMarkPlace.Corner && _headerBackgroundImage?.Active == true
            && _cardModel.GetColor() != CardModel.CardColor.None;
        var isUpgraded = _upgradeIcon?.Active == true;
        var isCovered = _freeWidth < CardFace.Width - 2 * CardFace.Edge;

        // A covered card has no room for what never changes.
        var plates = _plates.Where(plate => plate.IsNeeded && !(isCovered && plate.IsMaximum)).ToList();
        foreach (var plate in _plates)
            plate.Alpha = plates.Contains(plate) ? 1 : 0;

        var isCornerTaken = isCharging || isUpgraded || !isCovered && (hasCopyMark || plates.Count > 0);
        _headerText.IsTight = seam < CardFace.Height * 0.52f;
        var titleWidth = _isSmall ? isCornerTaken ? 292 : 380 : isCornerTaken ? 338 : 426;

        // The title shrinks into the free strip, but not below what can be read.
        _headerText.MaxWidth = isCovered ? Math.Clamp(_freeWidth - 28, 228, titleWidth) : titleWidth;
        PlaceStamps(hasPlates: plates.Count > 0);
        if (isCovered)
        {
            StackAtLeft(plates, hasCopyMark);
            return;
        }

        if (hasCopyMark)
            PlaceMark(_headerBackgroundImage!, 446, 60, _isSmall ? 80 : 64);
        var top = isCharging ? 130 : hasCopyMark ? _isSmall ? 106 : 102 : isUpgraded ? 88 : 24;
        StackOnArt(plates, top, seamMark!.Active || _uniqueTactic?.Active == true ? seam - 70 : seam + 10, seam + 30);
    }

    /// <summary>Down the right edge as far as the art goes, then down the left edge, then the middle: no plate lies on the rules.</summary>
    private void StackOnArt(List<StatPlate> plates, float top, float rightEnd, float end)
    {
        var column = 0;
        foreach (var plate in plates)
        {
            var size = plate.SizeOn(_isSmall);
            if (plate != plates[0] && column < 2 && top + size.Y > (column == 0 ? rightEnd : end))
                (column, top) = (column + 1, _headerText.Bottom + StatPlate.Gap);
            var room = CardFace.Width - size.X;
            plate.Place(column switch { 0 => room - 4, 1 => 4, _ => room / 2 }, top, size);
            top += size.Y + StatPlate.Gap;
        }
        PlaceAttachments(isEdgeTaken: column > 0);
    }

    /// <summary>A stamp stands beside the plates. A small view has no room there: it goes below them, or covers those of a discarded card.</summary>
    private void PlaceStamps(bool hasPlates)
    {
        foreach (var stamp in new[] { _discardedObject, _exhaustedImage, _greenExhaustedImage }.OfType<CardStamp>())
            stamp.Place = (hasPlates, _isSmall) switch
            {
                (true, false) => (-50, -98, 0.74f),
                (true, true) when stamp != _discardedObject => (0, 200, 1),
                _ => (0, -98, 1),
            };
    }

    private void PlaceAttachments(bool isEdgeTaken) =>
        _attachmentArea?.At(isEdgeTaken ? 156 : 22, Math.Max(120, _headerText.Bottom + StatPlate.Gap), 76, 280);

    /// <summary>Under the title, in the strip that the next card leaves free.</summary>
    private void StackAtLeft(List<StatPlate> plates, bool hasCopyMark)
    {
        var top = _headerText.Bottom + StatPlate.Gap;
        if (hasCopyMark)
        {
            var size = Math.Min(_freeWidth, 92);
            PlaceMark(_headerBackgroundImage!, 8 + size / 2, top + size / 2, size);
            top += size + StatPlate.Gap;
        }
        foreach (var plate in plates)
        {
            var size = plate.SizeOn(_isSmall);
            size *= Math.Clamp(_freeWidth / size.X, 0.6f, 1);
            plate.Place(2, top, size);
            top += size.Y + StatPlate.Gap;
        }
        PlaceAttachments(isEdgeTaken: hasCopyMark || plates.Count > 0);
    }

    private static void PlaceMark(SceneObject mark, float x, float y, float size) => mark.At(x - size / 2, y - size / 2, size, size);
}
