using Ostrovane.Art;

namespace Ostrovane.Ui;

/// <summary>Where the parts of a face go: the art gives way to the rules, and a small view is written larger.</summary>
internal partial class CardImageComponentized
{
    /// <summary>Across a narrower strip than this a title would be too small.</summary>
    private const float SpineBelow = 300;

    /// <summary>What a title across a covered card leaves free: the edge before it, and the next card's gold frame.</summary>
    private const float TitleMargins = 44;

    /// <summary>Rules that are higher reach into a small card's title of two lines.</summary>
    private const float RoomBelowTitle = 525;

    private CardPrint _print;
    private float _freeWidth = CardFace.Width;

    internal CardMarkPlace _markPlace;
    internal CardBody _body = null!;
    internal RulesPanel _rulesPanel = null!;
    internal CardFooter _footer = null!;
    internal CardFrame _frame = null!;
    internal SceneObject _plateLayer = null!;
    internal SceneObject _markLayer = null!;
    internal StatPlate[] _plates = [];

    private bool IsSmall => _print != CardPrint.Full;

    private bool IsCovered => _freeWidth < CardFace.Width - 2 * CardFace.Edge;

    private bool HasCopyMark => _markPlace == CardMarkPlace.Corner && _headerBackgroundImage?.Active == true
        && _cardModel.GetColor() != CardModel.CardColor.None;

    public override void SetShownWidth(float width)
    {
        foreach (var kept in Object.Children.OfType<Flattened>())
            kept.RestingScale = width / CardFace.Width;
        var print = width >= CardFace.SmallWidth ? CardPrint.Full
            : width * Host.Current.Scene.PixelsPerUnit >= CardFace.TinyPixels ? CardPrint.Small : CardPrint.Tiny;
        if (_print == print)
            return;

        var wasTiny = _print == CardPrint.Tiny;
        _print = print;
        _highlightImage!.InChildren<CardHighlight>()!.IsSmall = _staticHighlightImage!.InChildren<CardHighlight>()!.IsSmall = IsSmall;
        _footer.IsSmall = IsSmall;
        _dividerText.Active = !IsSmall;
        _rulesPanel.Active = _verticalAdjustableArea.Active = _markLayer.Active = print != CardPrint.Tiny;
        if (wasTiny || print == CardPrint.Tiny)
            ResetRules();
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

        if (_print == CardPrint.Tiny)
        {
            ArrangeTiny();
            return;
        }

        var foot = IsSmall ? 18 : 40;
        var margin = IsSmall ? 22 : 36;
        var width = CardFace.Width - 2 * margin;
        var isText = _ruleText.Active;
        var rules = isText ? ShowRuleText(width) : ShowRuleIcons(width);

        // The panel ends a little above the rules, and short rules stand in its middle.
        var panel = Math.Max(rules + (!isText ? 56 : IsSmall ? 46 : 62), isText ? 150 : 136);
        var seam = CardFace.Height - foot - panel;
        var rulesTop = CardFace.Height - foot - rules - (!isText ? 16 : IsSmall ? 6 : 18);
        rulesTop -= Math.Max(0, (rulesTop - seam - 46) / 2 - 6);
        if (isText)
            _ruleText.At(margin, rulesTop, width, rules);
        else
            _ruleIconArea.At(margin - CardFace.Edge, rulesTop, width, rules);

        _verticalAdjustableArea.At(0, seam, CardFace.Width, 0);
        _rulesPanel.At(CardFace.Edge, seam, CardFace.Width - 2 * CardFace.Edge, CardFace.Height - CardFace.Edge - seam);
        PlaceArt(seam + 44, foot);
        ArrangeMarks(seam);
    }

    private void PlaceArt(float bottom, float foot)
    {
        const float width = CardFace.Width - 2 * CardFace.Edge;
        _footer.At(CardFace.Edge, CardFace.Height - foot, width, foot - CardFace.Edge);
        var mark = _markPlace == CardMarkPlace.Art ? _headerBackgroundImage : null;
        foreach (var art in new[] { _artBackgroundImage, _artImage, _chargedImage, _setupImage, mark })
            art?.At(CardFace.Edge, CardFace.Edge, width, bottom - CardFace.Edge);
    }

    /// <summary>The picture fills the card. Of its numbers one is left, at the foot: the health, or else what lies on it.</summary>
    private void ArrangeTiny()
    {
        const float foot = 40, markSize = 150;
        PlaceArt(CardFace.Height - foot, foot);
        var plates = ShowPlates(plate => plate == _healthText ? !plate.IsMaximum : plate == _powerText || plate == _counterText, most: 1);
        FitTitle(CardFace.Width - TitleMargins, isTight: false, isEdgeTaken: plates.Count > 0 || HasCopyMark);
        PlaceStamps(hasPlates: false);
        var size = StatPlate.TinySize * Math.Clamp(_freeWidth / StatPlate.TinySize.X, 0.6f, 1);
        var top = CardFace.Height - CardFace.Edge - (plates.Count > 0 ? size.Y : 0);
        plates.ForEach(plate => plate.Place(CardFace.Edge, top, size));
        if (HasCopyMark)
            PlaceMark(_headerBackgroundImage!, CardFace.Edge + markSize / 2, top - markSize / 2 - StatPlate.Gap, markSize);
        PlaceAttachments(isEdgeTaken: true);
    }

    private float ShowRuleIcons(float width)
    {
        _ruleIconArea.SetWidth(width);
        Strip.Arrange(IsSmall);
        return Strip.GetRuleIconsHeight(!_isFaceDown);
    }

    private float ShowRuleText(float width)
    {
        _ruleText.SetWidth(width);
        var inks = _rulesPanel.Paper!;
        var text = _cardModel.GetRuleText(!_isFaceDown);
        if (IsSmall)
            _ruleText.Show(text, inks, 30, 27, 455);
        else
            _ruleText.Show(text, inks, 24, 17, 330);

        // Some stages have more to say than fits below the title at a size that is easy to read.
        if (_ruleText.TextHeight > RoomBelowTitle)
            _ruleText.Show(text, inks, 27, 20, RoomBelowTitle);
        return _ruleText.TextHeight + 4;
    }

    /// <summary>The marks on the seam and in the upper right corner, the numbers, and what they leave for the title.</summary>
    private void ArrangeMarks(float seam)
    {
        var seamMark = _markPlace == CardMarkPlace.Seam ? _headerBackgroundImage : _attackTypeImage;
        PlaceMark(seamMark!, _uniqueTactic?.Active == true ? 322 : 426, seam - 16, IsSmall ? 112 : 96);
        if (_uniqueTactic != null)
            PlaceMark(_uniqueTactic, 434, -16, IsSmall ? 118 : 101);

        var isCharging = _chargingImage?.Active == true;
        if (_chargingText != null)
            _chargingText.FontSize = IsSmall ? 76 : 46;
        var (hasCopyMark, isUpgraded) = (HasCopyMark, _upgradeIcon?.Active == true);

        // A covered card has no room for what never changes.
        var plates = ShowPlates(plate => !(IsCovered && plate.IsMaximum));
        var hasBadges = hasCopyMark || plates.Count > 0;
        var isCornerTaken = isCharging || isUpgraded || !IsCovered && hasBadges;
        var titleWidth = IsSmall ? isCornerTaken ? 292 : 380 : isCornerTaken ? 338 : 426;
        FitTitle(titleWidth, isTight: seam < CardFace.Height * 0.45f, isEdgeTaken: hasBadges);
        PlaceStamps(hasPlates: plates.Count > 0);
        if (IsCovered)
        {
            StackAtLeft(plates, hasCopyMark);
            return;
        }

        if (hasCopyMark)
            PlaceMark(_headerBackgroundImage!, 446, 60, IsSmall ? 80 : 64);
        var top = isCharging ? 130 : hasCopyMark ? IsSmall ? 106 : 102 : isUpgraded ? 88 : 24;
        StackOnArt(plates, top, seamMark!.Active || _uniqueTactic?.Active == true ? seam - 70 : seam + 10, seam + 30);
    }

    private List<StatPlate> ShowPlates(Func<StatPlate, bool> hasRoom, int most = int.MaxValue)
    {
        var plates = new List<StatPlate>();
        foreach (var plate in _plates)
        {
            var isShown = plates.Count < most && plate.IsNeeded && hasRoom(plate);
            plate.Alpha = isShown ? 1 : 0;
            if (isShown)
                plates.Add(plate);
        }
        return plates;
    }

    /// <summary>A covered title shrinks into the free strip. Where that is narrow it runs down it, unless marks stand there.</summary>
    private void FitTitle(float width, bool isTight, bool isEdgeTaken) =>
        _headerText.Space = _freeWidth < SpineBelow && !isEdgeTaken && _cardModel.GetAttachments().Count == 0
            ? new(_print, Math.Clamp(_freeWidth - 2 * CardFace.Edge, 50, _print == CardPrint.Tiny ? 150 : 84), IsSpine: true)
            : new(_print, IsCovered ? Math.Clamp(_freeWidth - TitleMargins, 180, width) : width, isTight);

    /// <summary>Down the right edge as far as the art goes, then down the left edge, then the middle: no plate lies on the rules.</summary>
    private void StackOnArt(List<StatPlate> plates, float top, float rightEnd, float end)
    {
        var column = 0;
        foreach (var plate in plates)
        {
            var size = plate.SizeOn(IsSmall);
            if (plate != plates[0] && column < 2 && top + size.Y > (column == 0 ? rightEnd : end))
                (column, top) = (column + 1, _headerText.Bottom + StatPlate.Gap);
            var room = CardFace.Width - size.X;
            plate.Place(column switch { 0 => room - 4, 1 => 4, _ => room / 2 }, top, size);
            top += size.Y + StatPlate.Gap;
        }
        PlaceAttachments(isEdgeTaken: column > 0);
    }

    /// <summary>A stamp stands beside the plates. On a small view it goes below them, or covers those of a discarded card.</summary>
    private void PlaceStamps(bool hasPlates)
    {
        foreach (var stamp in new[] { _discardedObject, _exhaustedImage, _greenExhaustedImage })
            (stamp as CardStamp)?.Place = (hasPlates, IsSmall) switch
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
            var size = plate.SizeOn(IsSmall);
            size *= Math.Clamp(_freeWidth / size.X, 0.6f, 1);
            plate.Place(2, top, size);
            top += size.Y + StatPlate.Gap;
        }
        PlaceAttachments(isEdgeTaken: hasCopyMark || plates.Count > 0);
    }

    private static void PlaceMark(SceneObject mark, float x, float y, float size) => mark.At(x - size / 2, y - size / 2, size, size);
}
