/*
 * Runs the race for the weapons caches, from dealing them out to the defeat of the fighters.
 * DoSetup brings one objective into play per fighter. Fighters collect them through
 * InteractObjective, the boss through ActivateStageRules, and both end in PickUp on the card of
 * the cache itself. While carried, a cache strengthens attacks and can be lost again in
 * HandleCharacterWounded. CountObjectives is the common measure behind the loss check, the icons
 * and the damage of Weapon Jam.
 */
namespace Ostrovane.Decks;

/// <summary>The rules card and the weapons caches.</summary>
internal sealed partial class RozoRazidovarCard
{
    private const int LossCount = 3;

    public int GetCapturedWeaponCount() => CountObjectives(_gameManager.GetEnemy());

    public override async Task DoSetup()
    {
        await base.DoSetup();
        foreach (var _ in _gameManager.GetFighters())
        {
            if (await GetStage().DrawObjective(_gameManager) is { } objective)
                await objective.CardRevealed(null);
        }
        // Shuffled only after the last objective is out, so the draws above leave no trace in the
        // order of the deck.
        GetStage().GetDeck().ShuffleDeck();
    }

    /// <summary>Every carried cache adds its own damage.</summary>
    public override Task ModifyOutgoingAttack(List<BoardToken> targets, Attack attack)
    {
        if (Kind == CardRef.Objective)
            attack.AddDamage(Attack.Type.Direct, 1, this);
        return Task.CompletedTask;
    }

    /// <summary>Whoever suffers damage pays for the caches it carries: with a defense token, else with a cache.</summary>
    public override async Task<int> HandleCharacterWounded(CharacterModel character, int wounds)
    {
        var carried = character.GetCardsInPlayArea().OfType<StageCard>().Where(card => card.GetCardType() == CardType.Objective).ToList();
        if (wounds <= 0 || carried.Count == 0)
            return wounds;

        var paid = await DiscardDefense(character, 1, "The price of damage while carrying an objective.");
        // A cache is dropped only if nothing was paid and no defense is left. A carrier with 1
        // token pays it and keeps everything; one with 0 tokens and 2 caches loses one of them at
        // random, back to the stage play area.
        if (paid.Sum() == 0 && character.GetDefense() == 0)
            await DropObjective(Host.Current.Random.Pick(carried), addToStagePlayArea: true);
        return wounds;
    }

    /// <summary>The boss goes for the nearest cache that nobody has.</summary>
    private async Task ActivateStageRules()
    {
        var boss = _gameManager.GetEnemy();
        var objective = await MoveTowardInactiveObjective(boss.GetToken(), 3, "Select the objective to move to.");
        // Nothing is picked up if there was no objective to go for, or if 3 spaces were not enough
        // to reach its hex.
        if (objective?.GetObjectiveCard() is not RozoRazidovarCard card || objective.GetHex() != boss.GetToken().GetHex())
            return;

        // This runs on the rules card, so the pickup has to be called on the cache's own card.
        card.PickUp(boss);
        await CheckLossCondition();
    }

    private Task InteractObjective(FighterModel fighter)
    {
        PickUp(fighter);
        return Task.CompletedTask;
    }

    private void PickUp(CharacterModel carrier)
    {
        SetActive(true);
        carrier.AddCardToPlayArea(this);
        // The token leaves the board once the card has a carrier, so the cache is not shown in
        // both places.
        if (GetToken() is { } token)
            _board.RemoveToken(token);
        PlaySound(SoundManager.Effect.GrabObject);
    }

    /// <summary>
    /// Called only after the boss has picked something up, as a fighter's pickup cannot raise the
    /// boss's count. The count is announced and logged before the game ends, so the third cache is
    /// still reported.
    /// </summary>
    private async Task CheckLossCondition()
    {
        var enemy = _gameManager.GetEnemy();
        var boss = enemy.GetMainCard().GetDisplayName();
        var count = GetCapturedWeaponCount();
        var objectives = $"{count} objective{(count > 1 ? "s" : "")}";

        await Tell($"{boss} has {objectives}!");
        _gameManager.GetLog().Log(enemy, $"Has {objectives}");
        if (count >= LossCount)
            _gameManager.ShowGameOver(false, $"{boss} has {LossCount} objectives.");
    }

    private static int CountObjectives(CharacterModel character) => character.GetCardsOfType(CardType.Objective).Count;
}
