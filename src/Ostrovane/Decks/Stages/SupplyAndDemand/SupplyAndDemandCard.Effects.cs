/*
 * Resolves the shooting cards and the boss's rise, all of which turn on IsInCover. Strafe is the
 * shared burst: the two reveals that use it fire first and only then look at the board to see
 * whether a stage card is drawn. CountLost, which belongs to the contraband rules, feeds
 * GetKingpinDefense, and the printed icons use that number as well.
 */
namespace Ostrovane.Decks;

/// <summary>The gunfire of the deck, and what cover does against it.</summary>
internal sealed partial class SupplyAndDemandCard
{
    private async Task ActivatePinnedDown()
    {
        if (_assignedCharacter is not FighterModel fighter)
            return;

        if (IsInCover(fighter.GetToken()))
        {
            fighter.AddDefense(Defense.Type.Random, 1);
            await Time.Wait(0.5f);
        }
        else
        {
            await Hit(fighter.GetToken(), new Attack(Attack.Type.Direct, 1, SoundManager.Effect.Pistol, VFXManager.Effect.HitBullet));
        }
    }

    private async Task RevealDriveBy(Action? minimizeCard)
    {
        await Strafe(_board.GetFighterTokens(), general: 2, direct: 1);
        if (IsContrabandLoose())
            return;

        minimizeCard?.Invoke();
        await DrawAndShow();
    }

    private async Task RevealCrossfire(Action? minimizeCard)
    {
        await Strafe(_board.GetFigureTokens(), general: 0, direct: 1);
        minimizeCard?.Invoke();
        // The filter is lazy, so each fighter's cover is tested when his turn comes, after the
        // draws before him.
        foreach (var fighter in _gameManager.GetFighters().Where(fighter => IsInCover(fighter.GetToken())))
        {
            _gameManager.DisplayFighter(fighter);
            await DrawAndShow(fighter);
        }
        if (!IsFighterIsCover())
            await DrawAndShow();
    }

    /// <summary>One burst hits all of these figures that are not in cover.</summary>
    private async Task Strafe(List<BoardToken> figures, int general, int direct)
    {
        List<BoardToken> targets = [];
        using (_gameManager.Session.DeferBadges(_board))
        {
            // Tested just before each hit and not up front, so a figure that an earlier hit has
            // taken out is skipped. Those hit are gathered in targets, for one sound and one
            // effect call at the end instead of one per figure.
            foreach (var figure in figures.Where(figure => CanStillAct(figure) && !IsInCover(figure)))
            {
                var attack = Attack.Silent(Attack.Type.General, general);
                attack.AddDamage(Attack.Type.Direct, direct);
                await Hit(figure, attack, skipVFXDelay: true);
                targets.Add(figure);
            }
        }
        PlaySound(SoundManager.Effect.MachineGunBurst);
        ShowEffect(VFXManager.Effect.HitBullet, targets);
        await Time.Wait(0.5f);
    }

    private async Task RevealKingpinRising()
    {
        _gameManager.GetEnemy().AddDefense(Defense.Type.Random, GetKingpinDefense());

        var inCover = _board.GetFighterTokens().Count(IsInCover);
        var carriers = await PickTargets(GetEnemies(isCarrying: true), inCover, $"Select {inCover} enemies to move towards entry spaces.");
        foreach (var carrier in carriers.Where(CanStillAct))
            await MoveToClosest(carrier, EntrySpaces, 1, "Select the entry space to move towards");
        _board.HighlightBoss();
    }

    /// <summary>
    /// With 2 power on the Network the boss gains 4; with no Network in play CountLost is 0 and so
    /// is this.
    /// </summary>
    private int GetKingpinDefense() => 2 * CountLost();

    private bool IsContrabandLoose() => _board.GetObjectiveTokens().Count > 0;

    private bool IsFighterIsCover() => _gameManager.GetFighters().Exists(fighter => IsInCover(fighter.GetToken()));

    /// <summary>
    /// A missing token, or one that has no hex, counts as not in cover.
    /// </summary>
    private static bool IsInCover(BoardToken? token) => token?.GetHex()?.GetSpecialType() == Hex.SpecialType.Stage;
}
