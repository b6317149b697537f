using Ostrovane.Ui;

namespace Ostrovane.Frontend;

/// <summary>The panel through which HANZO speaks. It shows the current step, and opens the card that the step is about.</summary>
internal sealed partial class TutorialPopup : GameplayPopup
{
    /// <summary>The steps before this one are the introduction, in front of a picture of the stage.</summary>
    private const int FirstStepAtTable = 3;

    private GameManager _gameManager = null!;

    /// <summary>The boss's card is first explained, then activated. Its buttons wait for that.</summary>
    private SceneObject? _bossButtons;

    private FighterModel Fighter => _gameManager.GetFighters()[0];

    private TutorialManager Tutorial => _gameManager.GetTutorialManager();

    private bool IsNextExpected => Tutorial.GetCurrentStep()._action == TutorialManager.Action.Next;

    public override void Start()
    {
        _nextButton.OnClick = Next;
        _rulebookButton.OnClick = OptionsMenuStep.OpenRulebook;
        _upArrowImage.Get<Clickable>()!.SetOnClick(ShrinkPopup);
        _downArrowImage.Get<Clickable>()!.SetOnClick(GrowPopup);
        Object.StartRoutine(KeepOutOfTheWay());
    }

    public TutorialPopup ShowTutorial(GameManager gameManager)
    {
        _gameManager = gameManager;
        Reset();
        return this;
    }

    public void Next() => Tutorial.CompleteStep();

    /// <summary>Shows the current step, unfolded.</summary>
    public void Reset()
    {
        var step = Tutorial.GetCurrentStep();
        Object.Active = step._description != null;
        if (step._description == null)
            return;

        if (step._action == TutorialManager.Action.CompleteMove)
            _gameManager.GetBoardManager().GetHex(new CubeIndex(step._target!))!.SetHighlightedLocked(true);
        _sheet.Title = step._title ?? "TUTORIAL";
        _descriptionText.Text = step._description;
        Present(Tutorial.GetCurrentStepIndex());
        GrowPopup();
        if (Tutorial.GetCurrentStepIndex() == 0)
            _borderImage.Get<CardReveal>()!.DoMoveIn();
    }

    public void GrowPopup() => Unfold(true);

    /// <summary>Folds the box to a strip at the top of the screen.</summary>
    public void ShrinkPopup() => Unfold(false);

    private void Unfold(bool isOpen)
    {
        var index = Tutorial.GetCurrentStepIndex();
        _upArrowImage.Active = isOpen && index >= FirstStepAtTable;
        _downArrowImage.Active = !isOpen;
        _hanzoImage.Active = _descriptionText.Active = isOpen;
        _nextButton.Active = IsNextExpected;
        _rulebookButton.Active = IsNextExpected && Links.RuleBook.Length > 0;
        for (var i = 0; i < _stepObjects.Length; i++)
            _stepObjects[i].Active = isOpen && _stepIndexes[i] == index;
        MoveTo(_place = FindPlace());
    }

    /// <summary>What the script shows by itself at a step.</summary>
    private void Present(int index)
    {
        switch (index)
        {
            case 0:
                SlideIn(_kyoryuImage);
                break;
            case 1:
                SlideIn(_dmitriImage);
                SlideOut(_kyoryuImage);
                break;
            case 2:
                SlideOut(_dmitriImage);
                break;
            case FirstStepAtTable:
                LandStage();
                break;
            case 9 or 15:
                _gameManager.ZoomCard(Fighter.GetMainCard());
                break;
            case 10 or 11:
                ZoomInstead(Fighter.GetCardsInHand()[2]).Forget();
                break;
            case 21:
                _gameManager.ZoomCard(Fighter.GetCardsInThreatArea()[0]);
                break;
            case 27:
                _gameManager.DisplayEnemy();
                _bossButtons = _gameManager.ZoomCard(_gameManager.GetEnemy().GetMainCard())!._allButtonPanel;
                _bossButtons.Active = false;
                break;
            case 28:
                _bossButtons!.Active = true;
                break;
            case 31:
                _gameManager.DisplayEnemy();
                break;
            case 32:
                _gameManager.DisplayEnemy();
                _gameManager.ZoomCard(_gameManager.GetStage().GetCardsInPlayArea()[1]);
                break;
            case 33:
                _gameManager.CloseCardPopups().Forget();
                break;
            case 123:
                _nextButton.Caption = "COMPLETE";
                _gameManager.GetEnemy().GetToken()!.BlinkToRemove();
                break;
        }

        static void SlideIn(SceneObject portrait) => portrait.Get<CardReveal>()!.DoMoveIn();

        static void SlideOut(SceneObject portrait) => portrait.Get<CardReveal>()!.DoMoveOut(() => portrait.Active = false);
    }

    /// <summary>A player who has gone on while the open cards were closing gets the card of his new step only.</summary>
    private async Task ZoomInstead(CardModel card)
    {
        var index = Tutorial.GetCurrentStepIndex();
        await _gameManager.CloseCardPopups();
        if (Tutorial.GetCurrentStepIndex() == index)
            _gameManager.ZoomCard(card);
    }

    private void LandStage()
    {
        _kyoryuImage.Active = _dmitriImage.Active = false;
        _stagePreviewImage.Get<AutoScroll>()!.SetPaused(true);
        _stagePreviewImage.Get<TransformToTarget>()!
            .DoGradualTransformToTarget(_gameManager.GetBoardManager().Object, () => _stagePreviewImage.Active = false);
    }
}
