namespace Ostrovane.Decks;

/// <summary>What Juan's cards do outside their own actions.</summary>
internal sealed partial class JuanCard
{
    private const int StreetToughRange = 3;

    /// <summary>The card during which CON ARTIST last struck back: it does so once for each. Not saved.</summary>
    private CardModel? _lastResolvedCard;

    private int StreetToughDamage => Upgraded(4, 3);

    public override Task TurnStarted()
    {
        _lastResolvedCard = null;
        return Kind == CardRef.ProvideCover ? GainDefense(GetAmmoCount()) : Task.CompletedTask;
    }

    /// <summary>STREET TOUGH shoots first, whoever the attack is meant for.</summary>
    public override async Task<bool> CancelEnemyAttack(CharacterModel attacker, string name, List<BoardToken> targets)
    {
        if (Kind != CardRef.StreetTough || _isExhausted || !IsLoaded)
            return false;
        if (attacker.GetToken() is not { } token || _board.GetTokenDistance(token, Actor) > StreetToughRange)
            return false;
        if (!await Confirm($"Exhaust JUAN's STREET TOUGH and spend 1 ammo to cancel the attack from {name}?", "YES", "NO"))
            return false;

        SetExhausted(true);
        SpendAmmo();
        await FireShotgun(token, StreetToughDamage);
        return true;
    }

    /// <summary>CON ARTIST strikes back.</summary>
    public override async Task HandleCharacterDefended(CharacterModel character, Defense.Type defense, int amount, bool blocking)
    {
        var resolving = _gameManager.GetCardBeingResolved();
        if (resolving == _lastResolvedCard || GetCardsInPlay<JuanCard>(card => card.Kind == CardRef.ConArtist).Count == 0)
            return;

        _lastResolvedCard = resolving;
        if (await AskTarget(EnemiesWithin(1), "Select the enemy to damage from CON ARTIST.", required: false) is { } target)
            await Hit(target, GetDefaultAttackEffects(Attack.Type.Direct, 1));
    }

    /// <summary>In one part of his story, Juan can put crates aside instead of opening them.</summary>
    public override async Task<CardModel?> DrawLoot(bool fromCrate)
    {
        if (fromCrate
            && GetFighter().GetCardsInPlayArea().Find(IsCrateStash) is { } stash
            && await Confirm("Place token on FAMILY BUSINESS instead of drawing a loot card?", "YES", "NO"))
        {
            stash.IncreaseGenericCounter(1);
            _gameManager.ResetNav(true);
            return null;
        }
        return await base.DrawLoot(fromCrate);
    }

    private static bool IsCrateStash(CardModel card) => card is FamilyBusinessStoryCard { Part: HeroStoryCard.CardRef.Part2B };
}
