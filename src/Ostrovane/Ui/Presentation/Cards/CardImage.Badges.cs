/*
 * Fills the number badges of a card and builds the marks of its attachments. Reset in the other
 * half of the class calls the three reset methods here, and each reads the card model afresh. The
 * badge fields may be null, in which case that badge is passed over. Attachment marks are
 * destroyed and rebuilt at each reset, then spaced along their strip, which also gives each
 * attached card the pose it moves from or to. The card model has to be set before any of this
 * runs.
 */
namespace Ostrovane.Ui;

/// <summary>The numbers on a card, and the marks of the cards attached to it.</summary>
internal partial class CardImage
{
    private const float AttachmentGap = 10;

    /// <summary>
    /// The marks now shown, in the order of the card's attachments; LayOutAttachments pairs them by
    /// index.
    /// </summary>
    private readonly List<SceneObject> _attachments = [];
    private bool _isAttachClickable;

    internal SceneObject? _characterStats;
    internal Label? _healthText;
    internal Label? _punchDefenseText;
    internal Label? _kickDefenseText;
    internal Label? _grappleDefenseText;
    internal SceneObject? _attachmentArea;
    internal Func<SceneObject>? _attachmentPrefab;
    internal SceneObject? _powerStats;
    internal Label? _powerText;
    internal SceneObject? _counterStat;
    internal Label? _counterText;
    internal Label? _multipleText;
    internal SceneObject? _attackStats;
    internal Label? _attackText;

    public void SetAttachClickable(bool clickable)
    {
        // The marks get their click handlers only when they are made, so a change of the flag
        // rebuilds them.
        _isAttachClickable = clickable;
        ResetAttachments();
    }

    /// <summary>
    /// With several attachments all are zoomed together and the index plays no part. With one or
    /// none the index picks the card, and ElementAtOrDefault gives null when there is none at that
    /// place.
    /// </summary>
    public void AttachmentClicked(int index)
    {
        var cards = _cardModel.GetAttachments();
        if (cards.Count > 1)
            _gameManager.ZoomCards(cards);
        else
            _gameManager.ZoomCard(cards.ElementAtOrDefault(index));
    }

    protected static void SetText(Label? label, string text)
    {
        if (label != null)
            label.Text = text;
    }

    /// <summary>The figure whose numbers the card shows.</summary>
    protected CharacterModel? GetFigure() => _cardModel switch
    {
        EnemyCard card when card.GetCardType() != CardModel.CardType.Boss => card.GetMinion(),
        StoryCard card => card.GetStoryCharacter(),
        EnemyCard or StageCard or AllyRivalCard => _cardModel.GetCharacter(),
        _ when _cardModel.GetCardType() == CardModel.CardType.Fighter => _cardModel.GetCharacter(),
        _ => _cardModel.GetSpecialCharacter(),
    };

    private void ResetStats()
    {
        var figure = GetFigure();
        SetComponentActive(_characterStats, figure != null && CanShowStats(figure));
        if (figure != null)
        {
            SetComponentActive(_healthText, !figure.IsTokenStore());
            // Fighters and enemies print their maximum health here, other figures their current
            // health.
            SetText(_healthText, (figure is FighterModel or EnemyModel ? figure.GetMaxHealth() : figure.GetHealth()).ToString());
            SetText(_punchDefenseText, figure.GetDefense(Defense.Type.Punch).ToString());
            SetText(_kickDefenseText, figure.GetDefense(Defense.Type.Kick).ToString());
            SetText(_grappleDefenseText, figure.GetDefense(Defense.Type.Grapple).ToString());
        }

        // The dice belong to the card's own character, which can differ from the figure above, so
        // this badge is shown or hidden on its own.
        var character = _cardModel.GetCharacter();
        SetComponentActive(_attackStats, character != null && CanShowStats(character));
        SetText(_attackText, character?.GetAttackDiceCount().ToString() ?? "");
    }

    private void ResetCounters()
    {
        ShowCount(_powerStats, _powerText, _cardModel.GetPower());
        ShowCount(_counterStat, _counterText, _cardModel.GetGenericCounter());
        // The label is its own badge here. A count of 3 reads "x3", and a count of 0 hides it.
        ShowCount(_multipleText, _multipleText, _cardModel.GetMultiple(), "x");

        void ShowCount(SceneObject? badge, Label? label, int count, string prefix = "")
        {
            SetComponentActive(badge, count > 0 && !_cardModel.IsDiscarded());
            SetText(label, prefix + count);
        }
    }

    private void ResetAttachments()
    {
        if (_attachmentArea == null || _attachmentPrefab == null)
            return;
        // The old marks go before the checks below, so a card that was discarded since loses them.
        foreach (var mark in _attachments)
            mark.Destroy();
        _attachments.Clear();

        // A zoomed card is not revealed either: it has left its panel. Its marks are the only way to its attachments.
        if (!_cardModel.IsRevealed() && !_isAttachClickable || _cardModel.IsDiscarded())
            return;

        var cards = _cardModel.GetAttachments();
        for (var i = 0; i < cards.Count; i++)
        {
            // A copy for the handler: the loop variable is shared by all passes, so each tap would
            // otherwise see its final value.
            var index = i;
            // The prefab has to yield an Image, and one with a Clickable when the marks can be
            // tapped.
            var mark = (Image)_gameManager.CreateObject(_attachmentArea, _attachmentPrefab());
            mark.Sprite = cards[i].GetAttachSprite();
            mark.HitTarget = _isAttachClickable;
            if (_isAttachClickable)
                mark.Get<Clickable>()!.SetOnClick(() => AttachmentClicked(index));
            _attachments.Add(mark);
        }
        LayOutAttachments(_attachmentArea, cards);
    }

    /// <summary>From one end of the strip; marks that do not fit overlap evenly. A zoomed attached card grows out of its mark.</summary>
    private void LayOutAttachments(SceneObject area, List<CardModel> cards)
    {
        // The size of the first mark stands for all of them, so there has to be one.
        if (_attachments.Count == 0)
            return;
        // The longer side of the area gives the direction; a square area counts as vertical.
        var isHorizontal = area.Height < area.Width;
        var length = isHorizontal ? area.Width : area.Height;
        var size = isHorizontal ? _attachments[0].Width : _attachments[0].Height;
        var step = size + AttachmentGap;
        // The last mark needs no gap after it. In a strip of 200, three marks of 50 take 170 and
        // keep the step of 60; five would take 290, so the step shrinks to 150 / 4 = 37.5.
        if (step * cards.Count - AttachmentGap > length)
            step = (length - size) / Math.Max(1, cards.Count - 1);
        for (var i = 0; i < cards.Count; i++)
        {
            // Measured from the middle of the area to the middle of the mark. Five marks of 50 in
            // a strip of 200 stand at -75, -37.5, 0, 37.5 and 75.
            var offset = (size - length) / 2 + step * i;
            // Y grows upwards, so the minus sign puts the first mark at the top of a vertical
            // strip.
            Vector position = isHorizontal ? (offset, 0) : (0, -offset);
            _attachments[i].LocalPosition = position;
            // The scale shrinks a card to the height of its mark: 50 on a card of 700 gives about
            // 0.07 of this card's scale. The place is passed both within the area and in the
            // world, for local and global moves.
            cards[i].SetTargetTransform(Object.Scale * (_attachments[i].Height / Object.Height), 1, position, area.ToWorld(position), 0);
        }
    }
}
