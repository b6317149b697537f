using System.Diagnostics.CodeAnalysis;

namespace Ostrovane.Model;

/// <summary>The steps that card effects share.</summary>
internal partial class CardModel
{
    /// <summary>The range that leaves nobody out.</summary>
    protected const int Anywhere = 0;

    /// <summary>As a number of targets: everybody in range.</summary>
    protected const int Everyone = 0;

    private const int SniperRange = 6;
    private const float ShotPause = 0.5f;

    /// <summary>The token that walks and shoots in this card's effects.</summary>
    protected virtual BoardToken? Actor => GetToken() ?? _assignedCharacter?.GetToken();

    /// <summary>Prompts then answer at once with nothing, so every loop around one must end.</summary>
    protected bool IsGameOver => _gameManager.GetTurn() == GameManager.Turn.GameOver;

    /// <summary>The only candidate, or the player's choice among several. Null when there is none.</summary>
    protected async Task<BoardToken?> PickTarget(List<BoardToken> candidates, string instructions, bool required = true) =>
        candidates.Count > 1 ? await AskTarget(candidates, instructions, required) : candidates.FirstOrDefault();

    /// <summary>The player's choice, asked for even when there is only one candidate.</summary>
    protected async Task<BoardToken?> AskTarget(List<BoardToken> candidates, string instructions, bool required = true) =>
        (await _board.PlayerToChooseTargets(candidates, 1, instructions, required)).FirstOrDefault();

    /// <summary>The player's choice of so many candidates; all of them when there are no more, or for <see cref="Everyone"/>.</summary>
    protected async Task<List<BoardToken>> PickTargets(List<BoardToken> candidates, int count, string instructions, bool required = true) =>
        count > 0 && count < candidates.Count ? await _board.PlayerToChooseTargets(candidates, count, instructions, required) : candidates;

    /// <summary>The figure of the only candidate, or of the player's choice among several.</summary>
    protected async Task<CharacterModel?> PickFigure(List<BoardToken> candidates, string instructions, bool required = true) =>
        (await PickTarget(candidates, instructions, required))?.GetCharacter();

    /// <summary>The only player's fighter, or one of the player's choice.</summary>
    protected async Task<FighterModel?> PickFighter(string instructions, bool required = true) =>
        await PickFigure(_board.GetFighterTokens(isPlayerFightersOnly: true), instructions, required) as FighterModel;

    /// <summary>The only space, or the player's choice among several. Null when there is none.</summary>
    protected Task<Hex?> PickHex(List<Hex> hexes, string instructions, bool required = true) =>
        _board.PickHex(hexes, instructions, required);

    /// <summary>The game waits until the player has read the news.</summary>
    protected Task Tell(string news) => _gameManager.AskQuestion(news, ["OK"]);

    /// <summary>Whether the player wants something that a card only offers.</summary>
    protected async Task<bool> Confirm(string question, string accept = "Yes", string decline = "No") =>
        await _gameManager.AskQuestion(question, [accept, decline]) == 0;

    /// <summary>The player walks the card's token up to a number of spaces. Gives the chosen path.</summary>
    protected Task<List<Hex>> MoveUpTo(int range) => MoveUpTo(Actor, range);

    /// <summary>The player walks any token up to a number of spaces. Gives the chosen path.</summary>
    protected async Task<List<Hex>> MoveUpTo(BoardToken? token, int range, string instructions = "Select the path to move.")
    {
        if (token == null)
            return [];

        var path = await _board.PlayerToSelectPath(token, range, instructions);
        await token.Move(path);
        return path;
    }

    /// <summary>Applies an attack to a figure, which blocks what it can.</summary>
    protected Task Hit(CharacterModel target, Attack attack, bool skipVFXDelay = false) =>
        attack.ApplyDamage(_gameManager, target, skipVFXDelay);

    /// <summary>Applies an attack to the figure of a token; a token without one takes nothing.</summary>
    protected Task Hit(BoardToken target, Attack attack, bool skipVFXDelay = false) =>
        target.GetCharacter() is { } character ? Hit(character, attack, skipVFXDelay) : Task.CompletedTask;

    /// <summary>The figures of the tokens that have one.</summary>
    protected static List<CharacterModel> FiguresOf(List<BoardToken> tokens) =>
        [.. tokens.Select(token => token.GetCharacter()).OfType<CharacterModel>()];

    /// <summary>The players' own fighters among the tokens, without the rest of their side.</summary>
    protected static List<FighterModel> FightersOf(List<BoardToken> tokens) => [.. FiguresOf(tokens).OfType<FighterModel>()];

    /// <summary>Whether there is a token, and its figure has not fallen.</summary>
    protected static bool IsStanding([NotNullWhen(true)] BoardToken? target) => target?.GetCharacter()?.IsStanding() == true;

    /// <summary>A figure loses defense tokens; the player chooses which, where there is a choice. Gives how many of each kind.</summary>
    /// <param name="cause">What the player is told, where the card's name does not say enough.</param>
    protected Task<int[]> DiscardDefense(CharacterModel character, int amount, string? cause = null) =>
        _gameManager.ChooseDefenseTokens(
            character, amount, isAdding: false, isBlocking: false, isRequired: true, cause ?? $"Because of {GetDisplayName()}.");

    /// <summary>A figure may give up so many defense tokens, any number for 0. Gives how many of each kind.</summary>
    protected Task<int[]> OfferDefense(CharacterModel character, int limit) =>
        _gameManager.ChooseDefenseTokens(character, limit, isAdding: false, isBlocking: false, isRequired: false);

    /// <summary>A figure may pay a price in defense tokens. True when it has given up that many.</summary>
    protected async Task<bool> MayPayDefense(CharacterModel character, int price = 1) =>
        (await OfferDefense(character, price)).Sum() == price;

    /// <summary>A figure gains defense tokens of the player's choice.</summary>
    protected Task GainDefense(int amount, CharacterModel character, bool isRequired = true) =>
        _gameManager.ChooseDefenseTokens(character, amount, isAdding: true, isBlocking: false, isRequired);

    /// <summary>The player moves up to a number of defense tokens from one figure to another. Gives how many of each kind.</summary>
    protected async Task<int[]> TakeDefense(CharacterModel from, int limit, CharacterModel to, bool isRequired = false)
    {
        var tokens = await _gameManager.ChooseDefenseTokens(from, limit, isAdding: false, isBlocking: false, isRequired);
        to.AddDefense(tokens);
        return tokens;
    }

    /// <summary>A figure heals and is seen to, without a voice and without a wait.</summary>
    protected void HealQuietly(int damage, CharacterModel character)
    {
        character.RemoveWounds(damage);
        ShowEffect(VFXManager.Effect.Heal, character.GetToken());
    }

    /// <summary>Exhausts a minion's card, and the minion is seen to reel.</summary>
    protected void Stun(BoardToken minion)
    {
        minion.GetCharacter()?.GetMainCard().SetExhausted(true);
        ShowEffect(VFXManager.Effect.HitStun, minion);
    }

    /// <summary>No roll and no block: the minion just falls.</summary>
    protected Task FinishOff(BoardToken token)
    {
        ShowEffect(VFXManager.Effect.HitSpikes, token);
        return token.GetCharacter() is { } minion ? minion.AddWounds(minion.GetHealth()) : Task.CompletedTask;
    }

    /// <summary>Damages a target and fires at it. Its badges change when the shot has landed.</summary>
    protected Task Shoot(BoardToken target, Attack.Type type, int damage, Weapon weapon) => Shoot([target], type, damage, weapon);

    /// <summary>Damages all targets, then fires at them, with some seconds from one shot to the next.</summary>
    /// <param name="shooters">Who fires, one after the other, instead of the card's own token.</param>
    protected Task Shoot(
        List<BoardToken> targets, Attack.Type type, int damage, Weapon weapon, float interval = 0, List<BoardToken>? shooters = null) =>
        Shoot(targets, () => Damage(targets, type, damage), weapon, interval, shooters);

    /// <summary>Makes an attack that brings no sound and no effect of its own, then fires at these targets.</summary>
    protected Task Shoot(
        List<BoardToken> targets, Func<Task> attack, Weapon weapon, float interval = 0, List<BoardToken>? shooters = null) =>
        Shoot(async () =>
        {
            await attack();
            return targets;
        }, weapon, interval, shooters);

    /// <summary>Fires at whom the attack has hit. The attack brings no sound and no effect of its own.</summary>
    protected async Task<List<BoardToken>> Shoot(
        Func<Task<List<BoardToken>>> attack, Weapon weapon, float interval = 0, List<BoardToken>? shooters = null)
    {
        if (weapon.IsAimed)
            await Time.Wait(ShotPause);

        List<BoardToken> targets;
        using (_gameManager.Session.DeferBadges(_board))
        {
            targets = await attack();
            foreach (var shooter in shooters ?? (Actor is { } actor ? [actor] : []))
            {
                await _gameManager.GetVFXManager().FireProjectile(weapon.Projectile,
                    weapon.SourceSound, weapon.SourceEffect, shooter, weapon.TargetSound, weapon.TargetEffect, targets, interval);
            }
        }
        if (!weapon.IsAimed)
            await Time.Wait(ShotPause);
        return targets;
    }

    /// <summary>Fires at a space and damages everyone in the blast.</summary>
    protected async Task Shoot(Hex space, List<BoardToken> blast, Attack.Type type, int damage, Weapon weapon)
    {
        using (_gameManager.Session.DeferBadges(_board))
        {
            await Damage(blast, type, damage);
            if (Actor is { } shooter)
            {
                await _gameManager.GetVFXManager().FireProjectile(weapon.Projectile,
                    weapon.SourceSound, weapon.SourceEffect, shooter, weapon.TargetSound, weapon.TargetEffect, space);
            }
        }
        await Time.Wait(ShotPause);
    }

    /// <summary>Fires 1 direct damage at the nearest fighter who is not engaged with the shooter.</summary>
    protected async Task ShootClosestUnengagedFighter(Weapon weapon)
    {
        if (await PickTarget(_board.GetClosestFighterTokens(Actor, 2, 0), "Select the fighter to target.") is { } target)
            await Shoot(target, Attack.Type.Direct, 1, weapon);
    }

    /// <summary>ANASTASIA, as minion and as rival, fires at the nearest fighter in range or else comes into range.</summary>
    protected async Task SnipeOrCloseIn()
    {
        if (await PickTarget(_board.GetClosestFighterTokens(GetToken(), 0, SniperRange), "Select the fighter to damage.") is { } target)
            await Shoot(target, Attack.Type.Direct, 1, Weapon.AssaultRifle);
        else
            await AdvanceWithinRangeClosestFighter(movement: 3, stopAtRange: SniperRange, willAttackRange: 0);
    }

    /// <summary>Damages all targets without sound, effect or wait: the card shows the hit in its own way.</summary>
    protected async Task Damage(List<BoardToken> targets, Attack.Type type, int damage)
    {
        foreach (var target in targets)
            await Hit(target, Attack.Silent(type, damage), skipVFXDelay: true);
    }
}
