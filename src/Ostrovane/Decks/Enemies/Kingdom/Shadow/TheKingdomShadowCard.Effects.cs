/*
 * Carries out the setup, reveals and activations of Shadow's cards, which move him about the map
 * and shift defense tokens from the fighters to him. ResolveReveal and ResolveActivation pick the
 * method to run, and Warp is the shared way to put him on a space without walking. Order matters
 * throughout, because ranges are measured from where his token stands at that moment and token
 * counts change as the steps go on. FAN OF BLADES keeps its stolen tokens in _minion, which its
 * reveal creates.
 */
namespace Ostrovane.Decks;

/// <summary>What Shadow's cards do when they are revealed or activated.</summary>
internal sealed partial class TheKingdomShadowCard
{
    private static readonly Weapon Blades = new(
        VFXManager.Projectile.MagicMissileWhite,
        SoundManager.Effect.Whoosh, VFXManager.Effect.NovaWhiteLarge,
        SoundManager.Effect.HitShadow, VFXManager.Effect.SwordHit);

    /// <summary>
    /// The with expression copies Blades, so only the sound at the target differs; HexedSword
    /// builds on this copy in turn.
    /// </summary>
    private static readonly Weapon FanBlade = Blades with { TargetSound = SoundManager.Effect.Hit };

    private static readonly Weapon HexedSword =
        FanBlade with { SourceEffect = VFXManager.Effect.MuzzleWhite, TargetEffect = VFXManager.Effect.SwordFlash };

    /// <summary>The tokens of each kind that PRESCIENCE gives.</summary>
    private int PrescienceDefense => GetEnemy().GetDefense() == 0 ? 2 : 0;

    /// <summary>
    /// The three entries are one for each type of defense token, so Shadow starts with nine on top
    /// of whatever the base sets up.
    /// </summary>
    public override async Task DoSetup()
    {
        await base.DoSetup();
        GetEnemy().AddDefense([3, 3, 3]);
    }

    /// <summary>
    /// The portal is shown twice on the same token, before and after SetHex, so that it appears at
    /// both the old and the new space. The placement is flagged as not being a move.
    /// </summary>
    private async Task Warp(Hex hex)
    {
        var shadow = GetEnemy().GetToken();
        PlaySound(SoundManager.Effect.Whoosh);
        ShowEffect(VFXManager.Effect.PortalWhite, shadow);
        shadow.SetHex(hex, isMove: false);
        ShowEffect(VFXManager.Effect.PortalWhite, shadow);
        await Time.Wait(0.5f);
    }

    private async Task ActivateShadow()
    {
        var shadow = GetEnemy().GetToken();
        var attacked = await Shoot(() => DoAttack(targetCount: Everyone, targetRange: 6, diceCount: 2, Attack.Silent()), Blades);
        // With nobody attacked there is no one to move to and no token to gain, so the activation
        // ends here.
        if (attacked.Count == 0)
            return;

        // Distance is measured from the space he attacked from, so this has to come before the
        // warp.
        var farthest = await PickTarget(_board.GetFarthestTokens(shadow, attacked), "Select the fighter to move to.");
        var beside = _board.GetEmptyAdjacentHexes(farthest?.GetHex(), isReturnClosestIfNone: false);
        // If no adjacent space is empty, or he may not move, only the warp is skipped; the tokens
        // below are still gained.
        if (await _board.GetClosestHex(shadow, beside, "Select the space to move to.") is { } hex
            && GetEnemy().CanMove([hex], willAttackRange: 0, retreating: false))
        {
            await Warp(hex);
        }

        // Three fighters attacked give three random tokens.
        GetEnemy().AddDefense(Defense.Type.Random, attacked.Count);
        await Time.Wait(0.5f);
    }

    /// <summary>
    /// All three entries are read before AddDefense changes anything, so they agree: with no tokens
    /// he gets 2, 2 and 2, and with even one token he gets 0, 0 and 0.
    /// </summary>
    private Task ActivatePrescience()
    {
        GetEnemy().AddDefense([PrescienceDefense, PrescienceDefense, PrescienceDefense]);
        return Time.Wait(0.5f);
    }

    private Task RevealFanOfBlades()
    {
        InitTokenStore();
        return Task.CompletedTask;
    }

    private async Task ActivateFanOfBlades()
    {
        // The sandbox editor can lay the card out without its reveal.
        var fan = _minion ?? InitTokenStore();
        // The list is taken once and reused below, so a fighter pays either as engaged or as not
        // engaged, never both.
        var engaged = FightersWithin(1);
        foreach (var fighter in engaged)
            await TakeDefense(fighter, 1, fan, isRequired: true);

        foreach (var fighter in FightersWithin(Anywhere).Except(engaged))
        {
            var question = $"{fighter.GetDisplayName()} to suffer 1 direct damage or discard 2 defense.";
            // A fighter with fewer than two tokens is not asked and takes the damage. A yes to the
            // question means the damage, a no means the tokens.
            if (fighter.GetDefense() >= 2 && !await Confirm(question, "1 Damage", "2 Defense"))
                await TakeDefense(fighter, 2, fan, isRequired: true);
            else
                await Shoot(fighter.GetToken(), Attack.Type.Direct, 1, FanBlade);
        }
        await Time.Wait(0.5f);
    }

    private async Task RevealHexedSwords()
    {
        // The theft comes before the attacks, so engaged fighters, who are also within 4 spaces,
        // face them with one token less.
        foreach (var figure in FiguresOf(_board.GetFighterTokens(GetToken(), 1)))
            await TakeDefense(figure, 1, GetEnemy(), isRequired: true);

        foreach (var target in _board.GetFighterTokens(GetToken(), 4))
        {
            if (target.GetCharacter() is not { } figure)
                continue;

            var tactics = figure.GetCardsOfType(CardType.Tactic);
            var question = $"{figure.GetDisplayName()} to discard 1 Tactic card or be attacked.";
            // Without a Tactic there is no question and the attack follows. Each target can have
            // its own attack cancelled, since it is offered alone.
            if (tactics.Count > 0 && await Confirm(question, "Discard", "Attack"))
                await _gameManager.DiscardCards(tactics, required: 1, max: 1, "Select the card to discard.");
            else if (!await _gameManager.CancelEnemyAttack(GetEnemy(), GetDisplayName(), [target]))
                await ShootWithDice(target, diceCount: 2, Attack.Silent(Attack.Type.General, 1), HexedSword);
        }
    }

    private async Task RevealSpiritStep()
    {
        var prey = GetRevealingFighter().GetToken();
        // Occupied entry spaces are left out. If none is free, Shadow stays where he is and the
        // rest of the card still happens.
        var entries = _board.GetHexes(_gameManager.GetStage().GetMinionSpawnLocations()).FindAll(hex => hex.GetToken() == null);
        if (await _board.GetClosestHex(prey, entries, "Select the space to place SHADOW.") is { } entry)
            await Warp(entry);

        GetEnemy().AddDefense(Defense.Type.Random, 3);
        await MoveToward(GetToken(), prey.GetHex(), 3);

        var whirl = new Attack(SoundManager.Effect.Hit, VFXManager.Effect.SwordHit, VFXManager.Effect.SwordCircle);
        // Engagement is judged after the advance, so this strikes whoever is next to his final
        // space.
        await DoAttack(targetCount: Everyone, targetRange: 1, diceCount: 2, whirl);
    }
}
