/*
 * Carries out the events and the gear, from the choice of a target to the damage and the discard.
 * For the sidearm and the vest, a Draw method may settle matters the moment the card is drawn, and
 * the Reveal method offers a choice only while _assignedCharacter is still null. GiveTo hands gear
 * to its receiver or discards it when there is none. Afterwards _assignedCharacter names the
 * holder, from which the grenade's activation, the mines and the loss of the vest take their
 * target or position.
 */
namespace Ostrovane.Decks;

/// <summary>What the events and the gear of the deck do.</summary>
internal sealed partial class RozoRazidovarCard
{
    /// <summary>The boss fires when its weapon jams.</summary>
    protected override BoardToken? Actor => Kind == CardRef.WeaponJam ? _gameManager.GetEnemy().GetToken() : base.Actor;

    /// <summary>
    /// Hits the figure with the most objectives, then lets the boss fire one point of direct damage
    /// per objective it still carries. If nobody carries any, there is no target and the card is
    /// merely discarded.
    /// </summary>
    private async Task RevealWeaponJam()
    {
        var enemy = _gameManager.GetEnemy();
        var carriers = new List<CharacterModel>([enemy, .. _gameManager.GetFighters()]).FindAll(character => CountObjectives(character) > 0);
        // AllMaxBy keeps ties: with the boss at 2, one fighter at 2 and another at 1, the choice
        // is between the first two.
        var target = await PickTarget([.. carriers.AllMaxBy(CountObjectives).Select(character => character.GetToken()!)],
            "Select the target to damage.");
        if (target == null)
        {
            PlaySound(SoundManager.Effect.WhooshDiscard);
        }
        else
        {
            await Hit(target, new Attack(Attack.Type.General, 2, SoundManager.Effect.ExplosionSmall, VFXManager.Effect.ExplosionMini));

            // Counted afresh: the damage may have made the boss drop one.
            if (GetCapturedWeaponCount() is > 0 and var damage)
            {
                var fighters = _board.GetFighterTokens(isPlayerFightersOnly: true);
                await Shoot(fighters, Attack.Type.Direct, damage, Weapon.MachineGun, Weapon.BURST_INTERVAL);
            }
            _gameManager.ResetNav(true);
        }
        await Discard();
    }

    private async Task RevealSupplyTruck()
    {
        _gameManager.GetEnemy().ReturnDiscardedCards(CardType.Minion);
        var minions = _board.GetMinionTokens();
        // Only minions on the board gain defense. With none there, the discarded minions still go
        // back and only the sound differs.
        foreach (var minion in minions)
            minion.GetCharacter()?.AddDefense(Defense.Type.Random, 1);
        PlaySound(minions.Count > 0 ? SoundManager.Effect.GearMovement : SoundManager.Effect.WhooshDiscard);
        await Discard();
    }

    private async Task RevealStrayGrenade()
    {
        // Every fighter tied for the fewest minions is a candidate. The card is not discarded
        // here, since it stays with the receiver until it is thrown or goes off.
        var fighters = _gameManager.GetFighters().AllMinBy(fighter => fighter.GetMinions().Count);
        if (await PickFighter(fighters, "Select the fighter to receive the STRAY GRENADE.") is not { } receiver)
            return;

        receiver.AddCardToThreatArea(this);
        PlaySound(SoundManager.Effect.GrabObject);
    }

    private async Task InteractStrayGrenade(FighterModel fighter)
    {
        List<BoardToken> candidates = [.. _board.GetOtherEnemyTokens(fighter.GetToken(), 4),
            .. _board.GetOtherFighterTokens(fighter.GetToken(), 4)];
        if (await PickTarget(candidates, "Select the target of the STRAY GRENADE.") is { } target)
        {
            using (_gameManager.Session.DeferBadges(_board))
            {
                // The neighbours are collected before the hit, because the hit may remove or move
                // the target they are measured from. The target is taken out, so it suffers 3
                // general damage but not the extra 1 direct.
                var splashed = _board.GetFigureTokens(target, 1).FindAll(figure => figure != target);
                await Hit(target, Attack.Silent(Attack.Type.General, 3));
                await Damage(splashed, Attack.Type.Direct, 1);
            }
            PlaySound(SoundManager.Effect.ExplosionMedium);
            ShowEffect(VFXManager.Effect.ExplosionSpikes, target);
        }
        // The discard stands outside the condition, so the grenade is spent even when no target
        // was picked.
        await Discard();
    }

    private async Task ActivateStrayGrenade()
    {
        if (_assignedCharacter is not FighterModel fighter)
            return;

        await Hit(fighter, Explosion(3));
        await Discard();
    }

    private void DrawRecoveredSidearm()
    {
        // With no minion to arm, the card makes way for another as soon as it is drawn.
        if (GetFarthestMinionsOfLeastThreatened().Count == 0)
            GiveWayToNextCard();
    }

    private async Task RevealRecoveredSidearm()
    {
        if (_assignedCharacter == null)
            await GiveTo(await PickTarget(GetFarthestMinionsOfLeastThreatened(), "Select the minion to receive the RECOVERED SIDEARM."),
                SoundManager.Effect.GrabObject);
    }

    private Task ActivateRecoveredSidearm() => ShootClosestUnengagedFighter(Weapon.Sidearm);

    private void DrawHiddenBallisticVest()
    {
        // The pattern matches a list of exactly one minion. With a tie or no minion at all, the
        // card stays unassigned and RevealHiddenBallisticVest deals with it.
        if (GetMinionsForHiddenBallisticVest() is not [var minion])
            return;

        ((MinionModel)minion.GetCharacter()!).AddAttachedCard(this);
        PlaySound(SoundManager.Effect.GearMovement);
    }

    private async Task RevealHiddenBallisticVest()
    {
        if (_assignedCharacter == null)
            await GiveTo(await PickTarget(GetMinionsForHiddenBallisticVest(), "Select the minion to receive the HIDDEN VALLISTIC VEST."),
                SoundManager.Effect.GearMovement);
        // Still unassigned here means that GiveTo found no receiver and has discarded the vest.
        if (_assignedCharacter is not { } minion)
            return;

        // TakeBackHealth undoes this bonus of 2, so the two amounts must be changed together.
        minion.SetMaxHealth(minion.GetMaxHealth() + 2);
        minion.RemoveWounds(2);
        minion.AddDefense(Defense.Type.Random, 1);
    }

    private List<BoardToken> GetMinionsForHiddenBallisticVest() =>
        _board.GetMinionTokens().AllMinBy(minion => minion.GetCharacter()!.GetHealth());

    /// <summary>Who loses the vest loses its health, and so perhaps its last.</summary>
    private async Task TakeBackHealth()
    {
        if (_assignedCharacter is not { } minion)
            return;

        // With 1 or 2 health left, losing 2 is fatal and is dealt as wounds, so that the minion
        // dies by the usual route. From 3 upwards the maximum just drops by 2.
        if (minion.GetHealth() < 3)
            await minion.AddWounds(2);
        else
            minion.SetMaxHealth(minion.GetMaxHealth() - 2);
    }

    private async Task RevealProximityMine() =>
        await GiveTo(await PickTarget(GetEnemiesForProximityMine(), "Select the enemy to receive the PROXIMITY MINE."),
            SoundManager.Effect.GrabObject);

    /// <summary>The enemies farthest from any fighter, none of them engaged.</summary>
    private List<BoardToken> GetEnemiesForProximityMine() =>
        _board.GetEnemyTokens()
            .Where(enemy => _board.GetFighterTokens(enemy, 1).Count == 0 && _board.GetClosestFighterTokens(enemy, 2, 0).Count > 0)
            .AllMaxBy(enemy => _board.GetTokenDistance(enemy, _board.GetClosestFighterTokens(enemy, 2, 0)[0]));

    /// <summary>Every mine within reach of a step goes off.</summary>
    public override async Task HandleTokenMoved(BoardToken token, Hex? fromHex, Hex? toHex, bool isMove)
    {
        // Only real moves by tokens other than enemies count, so being placed on the board sets
        // off nothing.
        if (!isMove || token.IsEnemyToken())
            return;

        foreach (var mine in GetStage().GetDeck().GetDrawnCards().OfType<RozoRazidovarCard>()
            .Where(card => card.Kind == CardRef.ProximityMine).ToList())
        {
            // A mine whose carrier has no place on the board is skipped. A distance of 2 triggers
            // it, 3 does not, and two mines in reach explode one after the other for 5 damage
            // each.
            if (mine._assignedCharacter?.GetToken()?.GetHex() is not { } hex || _board.GetHexDistance(hex, toHex) > 2)
                continue;

            // Gone before the blast, which a fighter may answer with another step.
            await mine.Discard();
            await Hit(token, Explosion(5));
            _gameManager.ResetNav(true);
        }
    }

    /// <summary>Arms a minion or the boss. Gear that nobody can take is discarded.</summary>
    private async Task GiveTo(BoardToken? receiver, SoundManager.Effect sound)
    {
        // Minions get the card attached, the boss gets it in its play area. A null receiver, as
        // after an empty choice, lands in the default case, which also swaps the sound.
        switch (receiver?.GetCharacter())
        {
            case MinionModel minion:
                minion.AddAttachedCard(this);
                break;
            case EnemyModel boss:
                boss.AddCardToPlayArea(this);
                break;
            default:
                await Discard();
                sound = SoundManager.Effect.WhooshDiscard;
                break;
        }
        PlaySound(sound);
    }

    private static Attack Explosion(int damage) =>
        new(Attack.Type.General, damage, SoundManager.Effect.ExplosionMedium, VFXManager.Effect.ExplosionSpikes);
}
