using Ostrovane.Ui;
using static Ostrovane.Frontend.TutorialManager;

namespace Ostrovane.Frontend;

/// <summary>The panel through which HANZO speaks. It shows the current step, and opens the card that the step is about.</summary>
internal sealed partial class TutorialPopup : GameplayPopup
{
    private GameManager _gameManager = null!;

    private TutorialManager Tutorial => _gameManager.GetTutorialManager();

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
        // The second click of a double click falls on a lesson that nobody has read yet.
        Host.Current.Input.MakeNew(_nextButton);
        Object.Active = step._description != null;
        if (step._description == null)
            return;

        _sheet.Title = step._title ?? "TUTORIAL";
        _descriptionText.Text = step._description;
        Present(step._cue);
        GrowPopup();

        // Only now is it known where the box has to arrive.
        if (step._cue == Cue.EnterFighter)
            _borderImage.Get<CardReveal>()!.DoMoveIn();
    }

    public void GrowPopup() => Unfold(true);

    /// <summary>Folds the box to a strip at the top of the screen.</summary>
    public void ShrinkPopup() => Unfold(false);

    private void Unfold(bool isOpen)
    {
        var step = Tutorial.GetCurrentStep();
        _upArrowImage.Active = isOpen && !step.IsIntroduction;
        _downArrowImage.Active = !isOpen;
        _hanzoImage.Active = _descriptionText.Active = isOpen;
        _nextButton.Active = step._action == TutorialManager.Action.Next;
        _rulebookButton.Active = _nextButton.Active && Links.RuleBook.Length > 0;
        for (var i = 0; i < _stepObjects.Length; i++)
            _stepObjects[i].Active = isOpen && _stepIndexes[i] == Tutorial.GetCurrentStepIndex();
        MoveTo(_place = FindPlace());
    }
}
