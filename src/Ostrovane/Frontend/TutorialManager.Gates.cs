/*
 * Declares the questions and reports about the current step, overloaded by what a caller has at
 * hand: an action, a list of actions, a button's caption with its card, a count or a target's
 * name. Each body throws NotImplementedException, so a call ends in that exception and gives no
 * answer.
 */
namespace Ostrovane.Frontend;

partial class TutorialManager
{
    public bool CheckNextStep(Action action) => throw new NotImplementedException();
    public bool CheckNextStep(List<Action> actions) => throw new NotImplementedException();
    public bool CheckNextStep(string caption, CardModel card) => throw new NotImplementedException();
    public bool CheckNextStep(Action action, CardModel card) => throw new NotImplementedException();
    public Action GetAction(string caption) => throw new NotImplementedException();
    public void SetSkipNextCompleteStep(bool isSkipped) => throw new NotImplementedException();
    public bool CompleteStep() => throw new NotImplementedException();
    public bool CompleteStep(Action action) => throw new NotImplementedException();
    public bool CompleteStep(string caption, CardModel card) => throw new NotImplementedException();
    public bool CompleteStep(Action action, CardModel card) => throw new NotImplementedException();
    public bool CompleteStep(Action action, int count) => throw new NotImplementedException();
    public bool CompleteMoveStep(string target) => throw new NotImplementedException();
    public bool CompleteTargetTokens(string target) => throw new NotImplementedException();
}
