namespace Ostrovane.Decks;

/// <summary>
/// The rules card, the recruits and their supply. The FRESH RECRUITS card in play counts the supply; each recruit on the board
/// is a further card of that kind, which lies in no area.
/// </summary>
internal sealed partial class RevodEvavevodCard
{
    private const int FullSupply = 30;
    private const int ShortfallDamage = 2;
    private const int UpAndComerLoss = 3;
    private const int Advance = 2;

    private RevodEvavevodCard? SupplyCard => (RevodEvavevodCard?)GetCardInPlay(CardRef.FreshRecruits);

    /// <summary>A fresh recruit on the board, or the UP-AND-COMER, who is treated like one.</summary>
    private bool IsRecruit => GetSpecialType() == SpecialType.Enemy && GetToken() != null;

    /// <summary>The supply, when this is the FRESH RECRUITS card in play.</summary>
    public int GetRecruitSupply() => GetGenericCounter();

    public void IncreaseRecruitSupply() => IncreaseGenericCounter(1);

    /// <summary>The boss pays for a supply that falls short: once, however many are missing.</summary>
    public async Task DecreaseRecruitSupply(int amount = 1)
    {
        var isShort = GetRecruitSupply() < amount;
        DecreaseGenericCounter(amount);
        if (!isShort)
            return;

        var attack = new Attack(Attack.Type.Direct, ShortfallDamage, SoundManager.Effect.Hit, VFXManager.Effect.HitSpikes);
        await Hit(_gameManager.GetEnemy(), attack);
    }

    public override async Task DoSetup()
    {
        await base.DoSetup();
        await DrawForSetup(Cards.IdsOf(CardRef.FreshRecruits)[0]);
        GetStage().GetDeck().ShuffleDeck();
        await DealToThreatAreas(Cards.IdsOf(CardRef.TrueUnderdog));

        // The first objective, the UP-AND-COMER, stays in the deck.
        foreach (var id in Cards.IdsOf(CardRef.Objective).Skip(1))
        {
            if (await DrawForSetup(id) is { } crowbar)
                await crowbar.CardRevealed(null);
        }
        GetStage().MarkTerrain(Hex.SpecialType.BlockedSpace);
    }

    /// <summary>Places a recruit from the supply on the empty recruit space nearest to the fighter.</summary>
    /// <param name="isUnblockRecruitSpaces">False when the caller has opened the recruit spaces already.</param>
    public async Task Recruit(BoardToken fighter, bool isUnblockRecruitSpaces)
    {
        if (SupplyCard is not { } supply)
            return;

        if (supply.GetRecruitSupply() == 0)
        {
            await supply.DecreaseRecruitSupply();
            return;
        }

        using var opened = isUnblockRecruitSpaces ? OpenRecruitSpaces() : null;
        var nearest = _board.GetClosestHexes(fighter.GetHex(), GetStage().GetTerrainHexes(), requireEmpty: true);
        if (await PickHex(nearest, "Select the space to place the new recruit.") is not { } space)
            return;

        await _board.SpawnSpecialToken(CreateRecruit(), space.GetIndex(), effects: true);
        await supply.DecreaseRecruitSupply();
    }

    /// <summary>A recruit who would be exhausted is defeated.</summary>
    public override void SetExhausted(bool exhausted, bool log)
    {
        var isDefeat = exhausted && !_isExhausted && IsRecruit && IsStanding(GetToken());
        base.SetExhausted(exhausted, log);
        if (isDefeat)
            DefeatRecruit();
    }

    public override void SpecialCharacterWounded(int wounds, int excessWounds)
    {
        if (!IsRecruit || IsStanding(GetToken()))
            return;

        // An exhausted one is on his way out already.
        if (!_isExhausted)
            DefeatRecruit();
        if (_gameManager.GetActiveFighter() is { } fighter)
            GetCardInPlay(fighter, CardRef.DemoralizingFinisher)?.SetGenericCounter(excessWounds);
    }

    private void DefeatRecruit() => RunBeside(async () =>
    {
        await (IsUpAndComer ? DefeatUpAndComer() : DefeatFreshRecruit());
        if (_gameManager.GetActiveFighter() is { } fighter && GetCardInThreatArea(fighter, CardRef.Surrounded) is { } surrounded)
            await surrounded.LoosenSurrounded();
    });

    private async Task DefeatFreshRecruit()
    {
        await DiscardAttachments();
        _gameManager.UnregisterCard(this);
        SupplyCard?.IncreaseRecruitSupply();
        await _specialCharacter!.Defeated();
    }

    private async Task DefeatUpAndComer()
    {
        if (SupplyCard is { } supply)
            await supply.DecreaseRecruitSupply(UpAndComerLoss);
        await _objectiveCharacter!.Defeated();
        await Discard();
        await GetStage().GetDeck().ReturnDiscardedCards(_gameManager);
    }

    private async Task ActivateStageRules()
    {
        await AdvanceObjectiveToClosestFighter(_gameManager.GetEnemy().GetToken(), Advance);
        using (OpenRecruitSpaces())
        {
            foreach (var recruit in GetFreshRecruits())
                await AdvanceAndAttack(recruit, diceCount: 1);
            foreach (var upAndComer in _board.GetObjectiveTokens().FindAll(objective => objective.IsEnemyToken()))
                await AdvanceAndAttack(upAndComer, diceCount: 2);
            _board.HighlightBoss();

            foreach (var fighter in _board.GetFighterTokens(isPlayerFightersOnly: true))
                await Recruit(fighter, isUnblockRecruitSpaces: false);
        }
        await Time.Wait(0.5f);
    }

    private async Task AdvanceAndAttack(BoardToken recruit, int diceCount)
    {
        if (!CanStillAct(recruit))
            return;

        _board.HighlightToken(recruit);
        await AdvanceObjectiveToClosestFighter(recruit, Advance);
        if (!CanStillAct(recruit))
            return;

        var isNearBoss = _board.GetTokenDistance(recruit, _gameManager.GetEnemy().GetToken()) <= 3;
        await DoEnemyDiceAttack(recruit.GetCharacter()!, targetCount: 1, targetRange: 1, isNearBoss ? diceCount + 1 : diceCount);
    }

    /// <summary>The recruit spaces are blocked, except while recruits enter or walk.</summary>
    private IDisposable OpenRecruitSpaces() => _gameManager.Session.UnblockTerrain(GetStage());

    /// <summary>A recruit who is not on the board yet. The supply does not change.</summary>
    public RevodEvavevodCard CreateRecruit()
    {
        var recruit = (RevodEvavevodCard)GetStage().CreateCard(Cards.IdsOf(CardRef.FreshRecruits)[0], revealed: false, register: true);
        recruit.SetGenericCounter(0);
        recruit._specialCharacter = new SpecialModel(_gameManager, recruit, maxHealth: 1, isDefenseAllowed: false, isWoundsAllowed: true);
        return recruit;
    }

    private void InitUpAndComer()
    {
        var health = 4 * LiveCount(() => _gameManager.GetFighters().Count, 1);
        _isActive = true;
        _objectiveCharacter = new SpecialModel(_gameManager, this, health, isDefenseAllowed: false, isWoundsAllowed: true);
        _objectiveCharacter.SetHealthShown(true);
    }

    private List<BoardToken> GetFreshRecruits() => _board.GetSpecialTokens(typeof(RevodEvavevodCard));

    private int CountRecruitsNear(CharacterModel? fighter, int range) =>
        _board.GetTokensInRange(GetFreshRecruits(), fighter?.GetToken(), 1, range).Count;

    private static RevodEvavevodCard? GetCardInPlay(FighterModel fighter, CardRef kind) => FindCard(fighter.GetCardsInPlayArea(), kind);

    private static RevodEvavevodCard? GetCardInThreatArea(FighterModel fighter, CardRef kind) =>
        FindCard(fighter.GetCardsInThreatArea(), kind);

    private static RevodEvavevodCard? FindCard(List<CardModel> area, CardRef kind) =>
        area.OfType<RevodEvavevodCard>().FirstOrDefault(card => card.Kind == kind);
}
