using Ostrovane.Ui;

namespace Ostrovane.Frontend;

/// <summary>A step to a new game, with its way on, its way back and the box that tells why an entry is locked.</summary>
internal abstract class WizardStep : Component
{
    private UnlockInfoBox? _unlockInfoBox;
    private double _appeared;

    protected TitleScreen _titleScreen = null!;

    internal required StepFrame _frame;
    internal string _unlockInfoBoxPrefab = "Prefabs/Frontend/UnlockInfoBox";

    public override void Start()
    {
        _appeared = Time.Now;
        _frame.ContinueButton.OnClick = () => Do(NextStep);
        _frame.BackButton.OnClick = () => Do(PreviousStep);
    }

    public abstract void NextStep();

    public abstract void PreviousStep();

    public virtual void ShowUnlockInfo(int index)
    {
        _unlockInfoBox ??= CreateBox<UnlockInfoBox>(_unlockInfoBoxPrefab);
        _unlockInfoBox.ShowInfo(_titleScreen, GetUnlockType(), index, IsOnLeftHalf(index));
    }

    public void HideUnlockInfo() => _unlockInfoBox?.HideInfo();

    protected abstract CharacterSelectStep.Usage GetUnlockType();

    protected abstract bool IsOnLeftHalf(int index);

    /// <summary>The second click of a double click falls on the step that the first one has opened: it chooses nothing there.</summary>
    protected void Do(Action choice)
    {
        if (Time.Now - _appeared >= Clickable.DoubleClickTime)
            choice();
    }

    protected T CreateBox<T>(string path) where T : class => _titleScreen.GetGameManager().CreateObject(Object, path).Get<T>()!;
}
