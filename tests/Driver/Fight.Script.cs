using Ostrovane.Bench;

namespace Ostrovane.Tests;

// Dice and answers, strictly: what the test has not named fails it, and so does what it has named in vain.
partial class Fight
{
    /// <summary>Seconds. Dialogs look for their answers no more often.</summary>
    public const float Frame = 0.1f;

    // In frames.
    private const int Calm = 6;
    private const int Patience = 50;
    private const int LongestEffect = 6000;

    private Random? _chance;

    /// <summary>The faces of the dice of the next thing played: hit, guard, both, crit (which adds a die); punch, kick, grapple.</summary>
    public Fight Dice(string faces)
    {
        LoadedDice.Parse(faces).ForEach(_dice.Next.Enqueue);
        return this;
    }

    /// <summary>From now on every die that is not named shows this: one face for the fighters' dice, one for the enemy's.</summary>
    public Fight AllDice(string faces = "hit punch")
    {
        _dice.Always = LoadedDice.Parse(faces);
        return this;
    }

    /// <summary>The next random defense tokens. Those that are not named are Punch tokens.</summary>
    public Fight RandomTokens(params Defense.Type[] kinds)
    {
        Array.ForEach(kinds, _dice.NextTokens.Enqueue);
        return this;
    }

    /// <summary>From now on chance rolls the dice and answers the prompts, for tests that only look for what breaks.</summary>
    public Fight LeaveToChance(int seed = 7)
    {
        _chance = new Random(seed);
        _dice.IsFair = true;
        return this;
    }

    /// <summary>Lets an effect run until the table is at rest. The answers are given in their order.</summary>
    public void Run(Task effect, params Answer[] answers) => Drive(effect, answers, _chance == null ? null : prompt => prompt.GiveAny(_chance));

    public T Run<T>(Task<T> effect, params Answer[] answers)
    {
        Run((Task)effect, answers);
        return effect.GetAwaiter().GetResult();
    }

    /// <summary>Presses a button of the panels or of a result screen, and answers what comes of it.</summary>
    public void Press(string caption, params Answer[] answers)
    {
        Screen.Note($"press {caption}");
        Refresh();
        for (var frame = 0; !Prompt.Screen(Screen).Give(caption); frame++)
        {
            if (frame > Patience)
                throw Screen.Failure($"\"{caption}\" cannot be pressed.");
            Screen.Host.Frame(Frame);
        }
        Run(Task.CompletedTask, answers);
    }

    /// <param name="otherwise">Answers the prompts that the script does not.</param>
    private void Drive(Task effect, Answer[] answers, Func<Prompt, bool>? otherwise = null)
    {
        var script = new Queue<Answer>(answers.SelectMany(answer => answer.Several ?? [answer]));
        var (unanswered, calm) = (0, 0);
        for (var frame = 0; calm < (script.Count > 0 ? Patience : Calm); frame++)
        {
            Screen.Host.Frame(Frame);
            CheckFaults(effect);
            var prompt = Prompt.Find(Screen);
            if (frame > LongestEffect)
                throw Screen.Failure($"The effect does not end. {prompt}");

            calm = prompt == null && effect.IsCompleted && IsAtRest() ? calm + 1 : 0;
            if (prompt is { IsNotice: true })
                prompt.Dismiss();
            unanswered = prompt is not { IsNotice: false } || Follow(prompt, script) || otherwise?.Invoke(prompt) == true ? 0 : unanswered + 1;
            if (unanswered > Patience)
                throw Screen.Failure(script.TryPeek(out var next)
                    ? $"The answer {next} does not fit the prompt {prompt}"
                    : $"Unexpected prompt {prompt}");
        }

        if (script.Count > 0)
            throw Screen.Failure($"No prompt came for: {string.Join(", ", script)}");
        if (_dice.Next.Count > 0)
            throw Screen.Failure($"No dice were rolled for: {string.Join(", ", _dice.Next)}");
        if (Result == null && Game.IsGameInProgress() && TableCheck.FindFaults(Game) is [_, ..] faults)
            throw Screen.Failure(string.Join("\n", faults));
    }

    private bool Follow(Prompt prompt, Queue<Answer> script)
    {
        if (!script.TryPeek(out var answer) || !prompt.Give(answer))
            return false;
        Screen.Note(script.Dequeue().Name);
        return true;
    }

    private bool IsAtRest() =>
        !Game.IsGameStarted() || Game.Session is { IsIdle: true, IsStepRunning: false } && !Board.IsChoiceOpen()
            && !Screen.Host.Find("ForegroundCanvas")!.Children.Any(dialog => dialog.Get<CardPopup>() != null);

    /// <summary>An effect that the end of the game or an undo has broken off has not failed.</summary>
    private void CheckFaults(Task effect)
    {
        if (effect.Exception?.InnerException is { } exception and not AbortedException)
            throw Screen.Failure(exception.ToString());
        Screen.ExpectNoFailures();
        if (_dice.Faults.Count > 0)
            throw Screen.Failure(string.Join("\n", _dice.Faults));
    }
}
