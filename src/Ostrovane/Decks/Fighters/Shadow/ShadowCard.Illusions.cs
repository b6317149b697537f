namespace Ostrovane.Decks;

/// <summary>An illusion is a card, a figure and a token. The board's tokens are the only record of which ones there are.</summary>
internal sealed partial class ShadowCard
{
    private const int MostIllusions = 3;
    private const float PortalSeconds = 0.5f;

    private bool HasIllusion => GetIllusions().Count > 0;

    /// <summary>In parts of his story Shadow cannot keep up all of them.</summary>
    private int IllusionLimit => _gameManager.GetStory()?.GetCurrentPart() switch
    {
        DyingLightStoryCard { Part: HeroStoryCard.CardRef.Part2B } => 2,
        DyingLightStoryCard { Part: HeroStoryCard.CardRef.Part3A } part => MostIllusions - part.GetGenericCounter(),
        _ => MostIllusions,
    };

    public int GetIllusionsUnengagedCount() => GetIllusions().Count(illusion => !illusion.IsEngaged());

    /// <summary>The player places an illusion within a range of Shadow; 0 is anywhere. Null when none was placed.</summary>
    public Task<BoardToken?> CreateIllusion(int range) => CreateIllusion(
        range == Anywhere ? _board.GetHexes(requireEmpty: true) : _board.GetHexesInRange(Actor?.GetHex(), range, isEmptyOnly: true));

    /// <summary>The player places an illusion in one of the spaces, at the limit in place of another. Null when none was placed.</summary>
    public async Task<BoardToken?> CreateIllusion(List<Hex> spaces)
    {
        if (IllusionLimit <= 0 || spaces.Count == 0)
            return null;

        if (GetIllusions().Count >= IllusionLimit)
        {
            if (await AskTarget(GetIllusions(), "Select the illusion to remove.", required: false) is not { } old)
                return null;
            await RemoveIllusion(old, skipDelay: false);
        }

        if (await _board.PlayerToChooseHex(spaces, "Select the space to place the illusion.", required: false) is not { } space)
            return null;

        var illusion = await SpawnIllusion(space);
        PlaySound(SoundManager.Effect.WhooshAdd);
        ShowEffect(VFXManager.Effect.PortalWhite, illusion);
        await Time.Wait(PortalSeconds);
        return illusion;
    }

    /// <summary>Puts an illusion on a space, whatever the limit and without any show.</summary>
    public Task<BoardToken?> SpawnIllusion(Hex space)
    {
        var card = (ShadowCard)GetFighter().CreateCard(Cards.IdsOf(CardRef.Illusion)[0], revealed: false, register: true);
        card._specialCharacter = new SpecialModel(_gameManager, card, maxHealth: 1, isDefenseAllowed: false, isWoundsAllowed: true);
        return _board.SpawnSpecialToken(card, space.GetIndex(), effects: false);
    }

    /// <summary>This is no defeat: it costs Shadow nothing, and no card hears of it.</summary>
    public async Task RemoveIllusion(BoardToken illusion, bool skipDelay)
    {
        PlaySound(SoundManager.Effect.WhooshDiscard);
        ShowEffect(VFXManager.Effect.PortalWhite, illusion);
        _board.RemoveToken(illusion);
        if (!skipDelay)
            await Time.Wait(PortalSeconds);
    }

    public async Task SwapSpacesWithIllusion(BoardToken illusion)
    {
        if (!IsPresent(illusion))
            return;

        var shadow = GetFighter().GetToken();
        _board.SwapTokens(shadow, illusion);
        PlaySound(SoundManager.Effect.Whoosh);
        ShowEffect(VFXManager.Effect.PortalWhite, [illusion, shadow]);
        await Time.Wait(PortalSeconds);
    }

    private async Task DefeatIllusion()
    {
        await _specialCharacter!.Defeated();
        await Hit(GetFighter(), GetDefaultAttackEffects(Attack.Type.Direct, 1));
        _gameManager.UnregisterCard(this);
    }

    private List<BoardToken> GetIllusions() => _board.GetSpecialTokens(typeof(ShadowCard));

    /// <summary>An effect can outlast an illusion that it began with: one that has gone or fallen since does nothing.</summary>
    private static bool IsPresent(BoardToken illusion) => illusion.GetHex() != null && IsStanding(illusion);

    /// <summary>The illusions as they are now, each looked at again when its turn comes.</summary>
    private IEnumerable<BoardToken> EachIllusion() => GetIllusions().Where(IsPresent);

    private async Task PickIllusionAndSwap()
    {
        if (await PickTarget(GetIllusions(), "Select the illusion to swap spaces with.") is { } illusion)
            await SwapSpacesWithIllusion(illusion);
    }

    private async Task PickIllusionAndMove(int spaces)
    {
        if (await PickTarget(GetIllusions(), "Select the illusion to move.", required: false) is { } illusion)
            await MoveIllusion(illusion, spaces);
    }

    private Task MoveIllusion(BoardToken illusion, int spaces) => MoveUpTo(illusion, spaces, "Select the path to move the illusion.");

    private Task<List<BoardToken>> AttackWith(BoardToken illusion, Attack.Type type, int diceCount) =>
        DoFighterDiceAttack(illusion.GetCharacter()!, targetCount: 1, targetRange: 1, type, diceCount, GetDefaultAttackEffects());
}
