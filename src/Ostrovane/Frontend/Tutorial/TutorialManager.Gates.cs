namespace Ostrovane.Frontend;

// Every control asks here whether the tutorial allows what it is about to do. Without a tutorial all is allowed.
partial class TutorialManager
{
    private bool _skipNextCompleteStep;

    /// <summary>Lets the next completion pass without moving the script on: its action belongs to one already accepted.</summary>
    public void SetSkipNextCompleteStep(bool isSkipped) => _skipNextCompleteStep = isSkipped;

    /// <summary>Whether the step waits for this action.</summary>
    public bool CheckNextStep(Action action) => !IsTutorialInProgress() || GetCurrentStep()._action == action;

    /// <summary>Whether the step waits for one of these actions; a refusal can be heard.</summary>
    public bool CheckNextStep(List<Action> actions) => !IsTutorialInProgress() || actions.Exists(CheckNextStep) || Refuse();

    public bool CheckNextStep(string caption, CardModel card) => CheckNextStep(GetAction(caption), card);

    /// <summary>Whether the step waits for this action on this card.</summary>
    public bool CheckNextStep(Action action, CardModel card) =>
        !IsTutorialInProgress()
        || CheckNextStep(action) && GetCurrentStep()._cardType == card.GetType() && GetCurrentStep()._cardRef == card.GetRef();

    /// <summary>The action behind the caption of a card's button.</summary>
    public Action GetAction(string caption) => caption switch
    {
        "PLAY CARD" => Action.PlayCard,
        "ACTION" => Action.ActionCard,
        "EXHAUST" => Action.Exhaust,
        "FEINT" => Action.Feint,
        "INTERACT" => Action.Interact,
        "ACTIVATE" => Action.Activate,
        "DISCARD" => Action.Discard,
        _ => Action.Next,
    };

    public bool CompleteStep() => CompleteStep(Action.Next);

    /// <summary>Reports what the player is about to do. False: the tutorial waits for something else, and it must not happen.</summary>
    public bool CompleteStep(Action action) => Complete(() => CheckNextStep(action));

    public bool CompleteStep(string caption, CardModel card) => CompleteStep(GetAction(caption), card);

    public bool CompleteStep(Action action, CardModel card) => Complete(() => CheckNextStep(action, card));

    public bool CompleteStep(Action action, int count) => Complete(() => CheckNextStep(action) && GetCurrentStep()._result == count);

    /// <summary>Reports a move that ends on the space with this address.</summary>
    public bool CompleteMoveStep(string target) => CompleteOnSpace(Action.CompleteMove, target);

    /// <summary>Reports the choice of the one token on the space with this address.</summary>
    public bool CompleteTargetTokens(string target) => CompleteOnSpace(Action.TargetToken, target);

    private bool CompleteOnSpace(Action action, string space) => Complete(() => CheckNextStep(action) && GetCurrentStep()._target == space);

    private bool Complete(Func<bool> isExpected)
    {
        if (!IsTutorialInProgress())
            return true;
        if (_skipNextCompleteStep)
        {
            _skipNextCompleteStep = false;
            return true;
        }
        if (!isExpected())
            return Refuse();

        ProgressTutorial();
        return true;
    }

    private bool Refuse()
    {
        _gameManager!.GetSoundManager().PlaySound(SoundManager.UIAudio.Error);
        return false;
    }
}
