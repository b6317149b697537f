/*
 * Lets the player pick an amount of power by tapping a token, then takes that amount from a
 * fighter or a card. ChoosePowerTokens stores the source and the limit, hooks up the token and the
 * button, and waits until ClosePopup sets _isDone. Until then taps change only _count, and the
 * source loses its power once, after the wait. Each change of _count is followed by Reset, which
 * brings the display up to date.
 */
using Ostrovane.Art;

namespace Ostrovane.Ui;

/// <summary>Asks how much power to spend: each tap on the token takes one more.</summary>
internal class PowerTokenPopup : GameplayPopup
{
    private GameManager _gameManager = null!;
    /// <summary>
    /// At least one of fighter and card must be given; if both are, the fighter pays and the card
    /// sets the colour of the sheet.
    /// </summary>
    private FighterModel? _fighter;
    private CardModel? _card;
    private int _limit;
    private int _count;
    private bool _isDone;

    internal required Sheet _sheet;
    internal required TokenPile _power;
    internal required TapeButton _doneButton;

    public static SceneObject Create()
    {
        Sheet sheet;
        TapeButton done;
        TokenPile power;

        return new SceneObject
        {
            Name = nameof(PowerTokenPopup),
            Size = (420, 400),
            Position = (0, -14),
            Children =
            [
                new BoardShade(),
                sheet = new Sheet { Size = (420, 400) },
                power = new TokenPile((canvas, _) => Glyphs.Paint(canvas, RuleIcon.IconType.Power, 0, 0, 172))
                {
                    Radius = 100, CountRadius = 29, CountPlace = (66, 58), Position = (0, 24),
                    Components = [new Clickable { _sound = SoundManager.UIAudio.ClickShort }],
                },
                new Hint("TAP THE TOKEN TO SPEND POWER") { FontSize = 16, Color = Inks.Ash, Size = (400, 20), Position = (0, -96) },
                done = new DialogButton("", null, 36) { Size = (260, 56), Position = (0, -148) },
            ],
            Components =
            [
                new Canvas(),
                new MainLayout { _layoutAlignment = MainLayout.LayoutAlignment.Board },
                new PowerTokenPopup { _sheet = sheet, _power = power, _doneButton = done },
            ],
        };
    }

    private int AvailablePower => _fighter?.GetPower() ?? _card!.GetPower();

    /// <summary>
    /// A limit of zero or less means no limit: with 5 power, limit 3 allows 3 and limit 0 allows 5.
    /// </summary>
    private int MostPower => _limit > 0 ? Math.Min(_limit, AvailablePower) : AvailablePower;

    /// <summary>Spends power of the fighter or, without one, of the card, and gives how much.</summary>
    public async Task<int> ChoosePowerTokens(GameManager gameManager, string title, FighterModel? fighter, CardModel? card, int limit)
    {
        _gameManager = gameManager;
        _fighter = fighter;
        _card = card;
        _limit = limit;
        _sheet.Title = title;
        _sheet.Spot = card != null ? CardInks.Of(card).Spot : Cast.Find(fighter!.GetDisplayName()).Spot;
        _power.Get<Clickable>()!.SetOnClick(DoClick);
        _doneButton.OnClick = ClosePopup;
        Reset();

        await WaitFor(() => _isDone);
        if (fighter != null)
            fighter.RemovePower(_count);
        else
            await card!.SetPower(card.GetPower() - _count);
        return _count;
    }

    public void DoClick()
    {
        // A tap past the maximum starts over, which is the way to lower the amount: with a maximum
        // of 2 it goes 0, 1, 2, 0. With no power it stays at 0.
        _count = _count < MostPower ? _count + 1 : 0;
        Reset();
    }

    public void ClosePopup()
    {
        // When the tutorial does not accept this amount, the dialog stays open and the player can
        // go on tapping.
        if (!_gameManager.GetTutorialManager().CompleteStep(TutorialManager.Action.PowerTokens, _count))
            return;

        _isDone = true;
        Object.Destroy();
    }

    private void Reset()
    {
        // The pile previews what would be left; nothing has been taken from the source yet.
        _power.Count = AvailablePower - _count;
        _power.IsOffered = _count < (_limit > 0 ? _limit : AvailablePower);
        _doneButton.Caption = $"REMOVE {_count}";
        _doneButton.Kind = _count > 0 ? ButtonKind.Main : ButtonKind.Other;
    }
}
