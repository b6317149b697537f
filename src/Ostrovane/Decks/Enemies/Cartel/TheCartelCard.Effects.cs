/*
 * Carries out the effects of the Cartel's cards, most of which revolve around Juan and his
 * carbine. The carbine's power is its ammunition: UnloadFlintlockCarbine spends it for the carbine
 * itself, Double Barrel and Getaway, while the carbine's activation, Human Shields and Double
 * Barrel can restore it. Each of them looks the carbine up in play and copes with its absence. The
 * minions Ignacio, Tyrone and Lucille act on their own, moving, attacking and handing out or
 * taking away resources.
 */
namespace Ostrovane.Decks;

/// <summary>What the Cartel's cards do when they are revealed or activated.</summary>
internal sealed partial class TheCartelCard
{
    /// <summary>Shots in the carbine.</summary>
    private const int MaxPower = 2;

    /// <summary>Juan starts with his carbine, loaded.</summary>
    public override async Task DoSetup()
    {
        await base.DoSetup();
        await PutIntoPlay(Cards.IdsOf(CardRef.FlintlockCarbine));
    }

    /// <summary>
    /// Null while the carbine is not in play, which callers have to check before touching its
    /// power.
    /// </summary>
    private CardModel? GetFlintlock() => GetCardsInPlay(CardRef.FlintlockCarbine).FirstOrDefault();

    private async Task UnloadFlintlockCarbine()
    {
        if (GetFlintlock() is not { } carbine || carbine.GetPower() == 0)
        {
            Log("Unload skipped (no power)");
            return;
        }

        Log("Unload");
        var juan = GetEnemy().GetToken();
        // Fighters 2 to 4 spaces away qualify, while one at distance 1 is too close for the
        // carbine.
        var candidates = _board.GetFighterTokens(juan, 4).FindAll(fighter => _board.GetTokenDistance(juan, fighter) != 1);
        if (await PickTarget(candidates, "Select the fighter to target.") is { } target)
        {
            // Power is spent only once a target is chosen, so a carbine without anyone to shoot at
            // keeps its load.
            await carbine.SetPower(carbine.GetPower() - 1);
            await Shoot(target, Attack.Type.General, 4, Weapon.Shotgun);
        }
        _gameManager.ResetNav(true);
    }

    private async Task ActivateJuan()
    {
        var juan = GetEnemy();
        // Engagement decides the order as well: an engaged Juan attacks, slips away and gains 1
        // token, an unengaged one gains 2 and closes in to 4 spaces, the reach of his carbine.
        if (juan.GetToken().IsEngaged())
        {
            await AttackAdjacent(diceCount: 3);
            await Retreat(2);
            juan.AddDefense(Defense.Type.Random, 1);
        }
        else
        {
            juan.AddDefense(Defense.Type.Random, 2);
            await AdvanceWithinRangeClosestFighter(movement: 3, stopAtRange: 4, willAttackRange: 0);
        }
        await Time.Wait(0.5f);
    }

    private async Task ActivateIgnacio()
    {
        var ignacio = _minion!;
        if (ignacio.GetDefense() > 0)
        {
            // Keeps all fighters who share the greatest distance within 5 spaces: at distances 2,
            // 5 and 5, the choice is between the last two. The damage equals Ignacio's defense, so
            // 3 tokens make a shot of 3.
            var farthest = _board.GetFighterTokens(GetToken(), 5).AllMaxBy(fighter => _board.GetTokenDistance(GetToken(), fighter));
            if (await PickTarget(farthest, "Select the fighter to damage.") is { } target)
                await Shoot(target, Attack.Type.General, ignacio.GetDefense(), Weapon.Sidearm);
        }

        await AdvanceToClosestFighter(3);
        await AttackAdjacent(diceCount: 2);
        await Retreat(2);
        // Checked last, because the fight may have cost him his tokens or felled him. Only an
        // Ignacio still standing with none left gets 3 new ones.
        if (ignacio.IsStanding() && ignacio.GetDefense() == 0)
            ignacio.AddDefense(Defense.Type.Random, 3);
        await Time.Wait(0.5f);
    }

    private async Task ActivateTyrone()
    {
        await AdvanceToClosestFighter(3);
        // The loss of a resource is a substitute for the attack, so it is skipped whenever Tyrone
        // found someone to hit.
        if (await AttackAdjacent(diceCount: 3) != null)
            return;

        var closest = _board.GetClosestTokens(_board.GetFighterTokens(isPlayerFightersOnly: true), StandingToken?.GetHex(), 1, 0);
        if (await PickFigure(closest, "Select the fighter to target.") is FighterModel fighter)
            await DiscardResource(fighter);
    }

    /// <summary>The fighter gives up a defense token, a power or a card.</summary>
    private async Task DiscardResource(FighterModel fighter)
    {
        // Lists only what the fighter can actually give up. The strings are both the labels of the
        // question and the cases below, so they must be changed together.
        List<string> options = [];
        if (fighter.GetDefense() > 0)
            options.Add("1 Defense");
        if (fighter.GetPower() > 0)
            options.Add("1 Power");
        if (fighter.GetCardsInHand().Count > 0)
            options.Add("1 Card");

        // The answer is an index into options: with only power and a card to give, answer 1 means
        // the card. A single option is taken without asking, and an empty list yields null below,
        // so nothing is lost.
        var choice = options.Count > 1
            ? await _gameManager.AskQuestion($"Which resource will {fighter.GetDisplayName()} discard?", [.. options])
            : 0;
        switch (options.ElementAtOrDefault(choice))
        {
            case "1 Defense":
                await DiscardDefense(fighter, 1);
                break;
            case "1 Power":
                fighter.RemovePower(1);
                break;
            case "1 Card":
                await DiscardFromHand(fighter, "Select the card to discard.");
                break;
        }
    }

    private async Task ActivateLucille()
    {
        await DoAttack(targetCount: 6, targetRange: 1, diceCount: 4,
            new Attack(SoundManager.Effect.Hit, VFXManager.Effect.HitSmall, VFXManager.Effect.SwordCircle));
        // Lucille may be gone from the board after her attack, and then she neither moves nor
        // protects anyone.
        if (GetToken() is not { } lucille)
            return;

        var engaged = _board.GetOtherEnemyTokens(lucille, 0).FindAll(enemy => enemy.IsEngaged());
        var goal = await PickTarget(_board.GetClosestTokens(lucille, engaged), "Select the enemy to move towards.");
        await MoveToward(lucille, goal?.GetHex(), 3);

        // Measured from the space where she ends her move, so walking toward an engaged comrade
        // can bring more enemies within reach of the token.
        foreach (var enemy in _board.GetOtherEnemyTokens(lucille, 4))
            enemy.GetCharacter()?.AddDefense(Defense.Type.Random, 1);
        await Time.Wait(0.5f);
    }

    private async Task ActivateFlintlockCarbine()
    {
        // With any shot left the carbine fires, and only an empty one is reloaded. From 2 power
        // that means two shots, then a reload, provided there is a target each time.
        if (_power > 0)
        {
            await UnloadFlintlockCarbine();
            return;
        }

        PlaySound(SoundManager.Effect.ShotgunReload);
        await SetPower(MaxPower);
        await Time.Wait(0.5f);
    }

    private async Task ActivateHumanShields()
    {
        // Juan with two other figures within 3 spaces gains 3 tokens. The tokens come before the
        // check for shields, so he gets them even when the card is discarded.
        GetEnemy().AddDefense(Defense.Type.Random, CountFiguresNearJuan());
        if (GetHumanShields().Count == 0)
        {
            await Discard();
            // The limit keeps the carbine from holding more than MaxPower: 1 becomes 2, and 2
            // stays.
            if (GetFlintlock() is { } carbine && carbine.GetPower() < MaxPower)
                await carbine.SetPower(carbine.GetPower() + 1);
        }
        await Time.Wait(0.5f);
    }

    /// <summary>Juan counts himself too.</summary>
    private int CountFiguresNearJuan() => _board.GetFigureTokens(GetEnemy().GetToken(), 3).Count;

    private List<BoardToken> GetHumanShields() => _board.GetMinionTokens(GetEnemy(), 5);

    private async Task RevealDoubleBarrel()
    {
        if (_board.GetFighterTokens(GetToken(), 4).Count > 0)
        {
            // Each call checks the power again and picks its own target, so a carbine with 1 power
            // fires once and the second call only logs.
            await UnloadFlintlockCarbine();
            await UnloadFlintlockCarbine();
            return;
        }

        if (GetFlintlock() is { } carbine)
            await carbine.SetPower(MaxPower);
        GetEnemy().AddDefense(Defense.Type.Random, 3);
        foreach (var fighter in _gameManager.GetFighters())
            await DiscardFighterCard(fighter, "Select the card to discard from the play area.");
    }

    private async Task RevealGetaway()
    {
        var juan = GetEnemy().GetToken();
        var entries = _board.GetHexes(_gameManager.GetStage().GetMinionSpawnLocations());
        // Offers the entries whose nearest fighter is farthest away: with distances of 2, 6 and 6,
        // the two at 6.
        var entry = await PickHex(entries.AllMaxBy(GetDistanceToClosestFighter), "Select the space to be the GETAWAY target.");
        // An occupied entry is replaced by an empty space close to it. A missing entry does not
        // equal false, so it stays null and Juan keeps his place.
        if (entry?.IsEmpty() == false)
            entry = await _board.GetClosestEmptyHex(entry, "Select the space to place JUAN.");
        if (entry != null)
        {
            // Shown before the move, so the smoke rises where Juan was standing.
            ShowEffect(VFXManager.Effect.SmokeSmall, juan);
            juan.SetHex(entry, isMove: false);
            PlaySound(SoundManager.Effect.WhooshSmall);
            await Time.Wait(0.5f);
        }
        // Fired after the move, so range is measured from the new space. It also happens when Juan
        // could not move.
        await UnloadFlintlockCarbine();
    }

    /// <summary>
    /// Without any fighter each entry gets -1, so they all tie and all are offered.
    /// </summary>
    private int GetDistanceToClosestFighter(Hex hex) =>
        _board.GetClosestFighterTokens(hex, 1, 0) is [var fighter, ..] ? _board.GetHexDistance(hex, fighter.GetHex()) : -1;
}
