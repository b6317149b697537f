/*
 * Resolves the cards drawn from the stage deck, most of which push the clones toward waking or
 * strengthen those already awake. Waiting clones that hold a serum gain power through
 * AddCloningPower, which wakes a clone at its threshold and may end the game. Several cards first
 * look for clones in play and turn to the waiting ones only if there are none. Directive
 * programming works for the fighters instead: it drains the waiting clones and lends a fighter
 * control of an active one.
 */
namespace Ostrovane.Decks;

/// <summary>What the cards that the stage draws do.</summary>
internal sealed partial class OriginalCopyCard
{
    private async Task RevealAcceleratedMutation(Action? minimizeCard)
    {
        // A list of its own, so clones that wake and leave the cloning area neither disturb the
        // loop nor lower the count tested below.
        var clones = SerumClones;
        foreach (var clone in clones)
            await AddCloningPower(clone);
        await Discard();
        // With no or one serum clone the card was weak, so another is drawn in its place. This
        // card is discarded and minimized before that.
        if (clones.Count >= 2)
            return;

        await Time.Wait(0.5f);
        minimizeCard?.Invoke();
        await DrawAndShow();
    }

    private async Task RevealDeadlySecurityProtocols()
    {
        using (_gameManager.Session.DeferBadges(_board))
        {
            foreach (var fighter in _board.GetFighterTokens().Where(fighter => IsNearTerminal(fighter, 2)))
            {
                // Any defense at all prevents the damage: a fighter with 1 loses that token and
                // nothing more, one with 0 takes 3.
                if (fighter.GetCharacter() is { } figure && figure.GetDefense() > 0)
                    await DiscardDefense(figure, 1);
                else
                    await Damage([fighter], Attack.Type.General, 3);
            }
        }
        PlaySound(SoundManager.Effect.Blaster);
        ShowEffect(VFXManager.Effect.Sparks, _board.GetObjectiveTokens());
        await Time.Wait(0.5f);

        // Enemies must be next to a terminal to profit, while fighters are hit from 2 spaces away.
        foreach (var enemy in _board.GetEnemyTokens().Where(enemy => IsNearTerminal(enemy, 1)))
            enemy.GetCharacter()?.AddDefense(Defense.Type.Random, 1);

        // The objective tokens are the terminals; with both flags false, neither active nor
        // inactive ones are filtered out.
        bool IsNearTerminal(BoardToken token, int range) =>
            _board.GetObjectiveTokens(token, range, onlyInactive: false, onlyActive: false).Count > 0;
    }

    private async Task RevealRegenerativeTests()
    {
        // Clones in play take the whole benefit, and the waiting ones then gain nothing.
        if (GetClones() is { Count: > 0 } clones)
        {
            foreach (var clone in clones)
            {
                HealQuietly(3, clone.GetCharacter()!);
                clone.GetCharacter()!.AddDefense(Defense.Type.Random, 2);
            }
            PlaySound(SoundManager.Effect.Computer);
            return;
        }

        foreach (var clone in SerumClones)
        {
            await AddCloningPower(clone);
            // Given after the power, whether the clone woke or still waits: one at power 2 wakes
            // first and then gains its 2 defense.
            clone.GetCharacter()!.AddDefense(Defense.Type.Random, 2);
        }
    }

    private async Task RevealDevotedSubjects()
    {
        // The boss gains one token for each clone in play, and the serum clones advance only when
        // that count is 0.
        if (GetClones().Count is > 0 and var count)
        {
            _gameManager.GetEnemy().AddDefense(Defense.Type.Random, count);
            PlaySound(SoundManager.Effect.Computer);
            return;
        }

        foreach (var clone in SerumClones)
            await AddCloningPower(clone);
    }

    private void DrawExperimentalSerums()
    {
        // Any minion will do here, not just a clone, and the same holds for the choice on reveal.
        if (_board.GetMinionTokens().Count == 0)
            GiveWayToNextCard();
    }

    private async Task RevealExperimentalSerums()
    {
        // If nobody is wounded, all minions tie at 0 and the player chooses among them.
        var mostWounded = _board.GetMinionTokens().AllMaxBy(minion => minion.GetCharacter()!.GetWounds());
        if (await PickTarget(mostWounded, "Select the minion to gain EXPERIMENTAL SERUMS.") is { } subject)
        {
            CardOf(subject).AddAttachedCard(this);
            HealQuietly(4, subject.GetCharacter()!);
            PlaySound(SoundManager.Effect.Computer);
        }
        else
        {
            await DiscardAudibly(this);
        }
    }

    private async Task InteractDirectiveProgrammingAccess(FighterModel fighter)
    {
        Pulse(GetObjectiveUnder(fighter)?.GetToken());
        // Sets waking back by one step: a clone at 2 would wake with its next power, but at 1 it
        // needs two more.
        foreach (var waiting in SerumClones)
            await waiting.SetPower(waiting.GetPower() - 1);

        if (await PickTarget(GetClones(), "Select the clone to control.") is { } clone)
        {
            _board.HighlightToken(clone);
            await GiveDirectives(clone);
            _board.HighlightFighter(_gameManager.GetActiveFighter());
        }
        // The card is spent even if there was no clone to control.
        await DiscardAudibly(this);
    }

    /// <summary>Each directive can be given once. One that came to nothing stays on offer.</summary>
    private async Task GiveDirectives(BoardToken clone)
    {
        List<string> options = ["Move", "Attack", "Draw Cards", "Done"];
        // Ends when only "Done" is left, when the clone falls during a directive, or when the game
        // is over.
        while (options.Count > 1 && IsStanding(clone) && !IsGameOver)
        {
            // The answer is an index into the options as they stand now, so it is turned into its
            // text before the list shrinks.
            var directive = options[await _gameManager.AskQuestion("Choose the clone directive...", [.. options])];
            PlaySound(SoundManager.Effect.ComputerBeep);
            switch (directive)
            {
                case "Move":
                    // An empty path means that the clone stayed put, and the move can be chosen
                    // again.
                    if ((await MoveUpTo(clone, 3)).Count > 0)
                        options.Remove(directive);
                    break;
                case "Attack":
                    await AttackOwnSide(clone.GetCharacter()!, range: 1);
                    // Crossed off however the attack went.
                    options.Remove(directive);
                    break;
                case "Draw Cards":
                    if (await LetNeighborDraw(clone))
                        options.Remove(directive);
                    break;
                default:
                    // An empty list fails the loop condition, which is how "Done" ends the
                    // directives.
                    options.Clear();
                    break;
            }
            await Time.Wait(0.5f);
        }
    }

    /// <summary>False when no fighter stands next to the clone.</summary>
    private async Task<bool> LetNeighborDraw(BoardToken clone)
    {
        var neighbors = _board.GetFighterTokens(clone, 1, isPlayerFightersOnly: true);
        // Without a fighter chosen, the false result keeps "Draw Cards" among the options in
        // GiveDirectives.
        if (await PickFigure(neighbors, "Select the fighter to draw 2 cards.") is not FighterModel fighter)
        {
            await Tell("No fighters in range of the clone.");
            return false;
        }

        await DrawAndShow(fighter, 2);
        return true;
    }
}
