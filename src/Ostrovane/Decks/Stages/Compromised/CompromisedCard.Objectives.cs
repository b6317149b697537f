/*
 * Runs the life of the staff tokens, from set-up to rescue or capture. Fear is the power on a
 * staff's card: activating an inactive staff raises it, a fighter's interaction turns it into
 * defense and makes the staff active, and an active staff flees instead. Moves and calming both
 * lead to CheckObjectiveRescued, while the intruders' activation closes in, frightens and may end
 * in DefeatObjective. Captured staff are attached to the intruders' card, and that pile is the
 * loss counter.
 */
namespace Ostrovane.Decks;

/// <summary>The staff, whose fear is the power on their cards, and the intruders who hunt them.</summary>
internal sealed partial class CompromisedCard
{
    /// <summary>A staff's health: at so much fear an enemy next to it defeats it.</summary>
    public const int MaxFear = 5;

    /// <summary>
    /// Also feeds the rule text, the icon and the game-over message.
    /// </summary>
    private const int LossCount = 2;

    private StageCard? Intruders => GetCardInPlay(CardRef.ArmedIntruders);

    public override async Task DoSetup()
    {
        // The intruders and the chosen staff are taken out first, so the shuffle covers what is
        // left of the deck. The terrain is marked with the same hex type that
        // CheckObjectiveRescued tests for.
        await base.DoSetup();
        await DrawForSetup(Cards.IdsOf(CardRef.ArmedIntruders)[0]);
        await SpawnChosenObjectivePerFighter();
        GetStage().GetDeck().ShuffleDeck();
        GetStage().MarkTerrain(Hex.SpecialType.Stage);
    }

    /// <summary>This staff gains 1 fear, up to its health.</summary>
    public Task IncreaseFear()
    {
        Log("Power +1");
        PlaySound(SoundManager.Effect.HitShadow);
        ShowEffect(VFXManager.Effect.Fear, GetToken());
        // Needs the character that InitCard creates for objective cards alone. At 5 fear, Min(5,
        // 6) leaves the power at 5.
        return SetPower(Math.Min(_objectiveCharacter!.GetHealth(), _power + 1));
    }

    /// <summary>The intruders capture a staff; the second one loses the game.</summary>
    public async Task DefeatObjective(CardModel objective)
    {
        // Without the intruders in play there is no pile to add to, so the staff is left as it is.
        if (Intruders is not { } intruders)
            return;

        await Tell($"{objective.GetDisplayName()} has been defeated!");
        _gameManager.GetSoundManager().PlaySound(SoundManager.VoiceProfile.Female3, SoundManager.Voice.Death);
        objective.Log("Defeated");
        objective.GetToken()?.BlinkToRemove();
        intruders.AddAttachedCard(objective);
        // Checked after attaching, so this staff is included: with one captured before, the count
        // is now 2 and the game is lost.
        if (CountCaptured() >= LossCount)
            _gameManager.ShowGameOver(false, $"{LossCount} {objective.GetDisplayName()} have been defeated.");
    }

    public override Task HandleTokenMoved(BoardToken token, Hex? fromHex, Hex? toHex, bool isMove) =>
        token.GetObjectiveCard() is { } staff ? ReactToMove(isMove, () => CheckObjectiveRescued(staff)) : Task.CompletedTask;

    /// <summary>A staff without fear is rescued as soon as it is in a safe room.</summary>
    private async Task CheckObjectiveRescued(CardModel staff)
    {
        // A token that stands on no hex fails the last test too. Staff waiting in a safe room with
        // fear left are not rescued until that fear is gone.
        if (staff.GetPower() > 0 || staff.GetToken() is not { } token || token.GetHex()?.GetSpecialType() != Hex.SpecialType.Stage)
            return;

        await Tell($"{staff.GetDisplayName()} has been rescued!");
        _board.RemoveToken(token);
        await staff.ReturnToDeck();
        // The whole party is rewarded, whoever calmed or led the staff.
        foreach (var fighter in _gameManager.GetFighters())
        {
            await fighter.AddPower(1);
            _gameManager.DisplayFighter(fighter);
            _gameManager.DrawLoot(fighter);
        }
    }

    private async Task InteractStageRules(FighterModel fighter)
    {
        var token = await PickTarget(GetStaffToCalm(fighter), "Select the SCARED STAFF to set active.");
        if (token?.GetObjectiveCard() is not { } staff)
            return;

        staff.SetActive(true);
        // Read the fear before it is cleared: a staff with 3 fear gives 3 random defense tokens
        // and then drops to 0.
        fighter.AddDefense(Defense.Type.Random, staff.GetPower());
        await staff.SetPower(0);
        // Calming moves no token, so a staff already in a safe room has to be checked here.
        await CheckObjectiveRescued(staff);
    }

    private async Task ActivateObjective()
    {
        if (!_isActive)
            await IncreaseFear();
        else if (GetToken() is { } token)
            await MoveToward(token, await PickHex(GetRefuges(token), "Select the space to move the SCARED STAFF."), 2);
        await Time.Wait(0.5f);

        // A staff that has fled to safety has left the play area, and may have been the last card to activate.
        if (IsReturnedToDeck())
            GetStage().CompleteActivation(_gameManager, null);
    }

    /// <summary>Of the spaces within reach, those farthest from any enemy, and of these the nearest to a safe room.</summary>
    private List<Hex> GetRefuges(BoardToken staff)
    {
        var enemies = _board.GetEnemyTokens().Select(enemy => enemy.GetHex()).OfType<Hex>().ToList();
        var safeRooms = GetStage().GetTerrainHexes();
        // Distance from enemies is decided first and safe rooms only break ties. Of spaces 4, 4
        // and 3 away from the nearest enemy the last drops out; if the other two lie 2 and 1 from
        // a safe room, the second remains. Spaces still tied are left to the player.
        return _board.GetHexesInRange(staff.GetHex(), 2, isEmptyOnly: true)
            .AllMaxBy(space => DistanceToNearest(space, enemies))
            .AllMinBy(space => DistanceToNearest(space, safeRooms));

        int DistanceToNearest(Hex space, List<Hex> others) =>
            _board.GetHexDistance(space, _board.GetClosestHexes(space, others).FirstOrDefault());
    }

    private async Task ActivateArmedIntruders()
    {
        foreach (var enemy in _board.GetEnemyTokens().Where(CanStillAct))
            await CloseIn(enemy);
        _board.HighlightBoss();

        // Looked up after every enemy has moved, so staff reached in this activation are
        // frightened at once.
        var cornered = _board.GetObjectiveTokens().FindAll(staff => _board.GetEnemyTokens(staff, 1).Count > 0);
        await Frighten(cornered);

        // Read after Frighten: a staff that came in with 4 fear is now at 5 and can be defeated
        // straight away. Only one is picked, however many qualify.
        var terrified = cornered.FindAll(staff => FearOf(staff) >= MaxFear);
        if (terrified.Count > 0)
            await Time.Wait(0.5f);
        if (await PickTarget(terrified, "Select the SCARED STAFF to be defeated.") is { } victim)
            await DefeatObjective(victim.GetObjectiveCard()!);
        await Time.Wait(0.5f);
    }

    private async Task CloseIn(BoardToken enemy)
    {
        _board.HighlightToken(enemy);
        var nearest = _board.GetClosestTokens(enemy, _board.GetObjectiveTokens());
        // The nearest staff are equally far, so the first speaks for all. An enemy already next to
        // one stays where it is.
        if (nearest.Count == 0 || _board.GetTokenDistance(enemy, nearest[0]) == 1)
            return;

        var staff = await PickTarget(nearest, $"Select the SCARED STAFF to move {NameOf(enemy)} towards.");
        await MoveToward(enemy, staff?.GetHex(), 3);
    }

    private static async Task Frighten(List<BoardToken> staff)
    {
        // Each token must carry a COMPROMISED objective card, or the cast fails.
        foreach (var token in staff)
            await ((CompromisedCard)token.GetObjectiveCard()!).IncreaseFear();
    }

    private static int FearOf(BoardToken staff) => staff.GetObjectiveCard()!.GetPower();

    /// <summary>
    /// Shared by CanInteract and InteractStageRules, so the interaction is offered on the same
    /// condition by which its targets are found.
    /// </summary>
    private List<BoardToken> GetStaffToCalm(FighterModel fighter) =>
        _board.GetObjectiveTokens(fighter.GetToken(), 1, onlyInactive: true, onlyActive: false);

    private int CountCaptured() => Intruders?.GetAttachments().Count ?? 0;
}
