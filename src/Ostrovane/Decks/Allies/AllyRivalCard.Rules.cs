namespace Ostrovane.Decks;

/// <summary>How allies and rivals enter the game, when they act, and how they leave it.</summary>
internal partial class AllyRivalCard
{
    /// <summary>An ally stands by the fighter on display; a rival threatens that fighter.</summary>
    public override void CardDrawn()
    {
        _allyRivalCharacter.LogStartingDefense();
        if (_isAlly)
            _gameManager.GetDisplayedFighter()?.AddCardToPlayArea(this);
        else
            _gameManager.GetDisplayedFighter()?.AddCardToThreatArea(this);
        base.CardDrawn();
    }

    /// <summary>An ally needs no turn. It is exhausted only after its ability, and must not begin that twice.</summary>
    public override bool CanExhaust() =>
        _isAlly && !_isExhausted && !_gameManager.IsPaused() && !_gameManager.Session.IsActing(this)
        && GetFighter()?.GetCardsInPlayArea().Contains(this) == true;

    public override bool CanActivate() => !_isAlly && IsDue;

    public override void SetExhausted(bool exhausted, bool log)
    {
        base.SetExhausted(exhausted, log);
        GetToken()?.Reset();
    }

    /// <summary>The card goes with its figure: to discard one that still stands is to defeat it.</summary>
    public override Task Discard() =>
        _allyRivalCharacter.GetHealth() > 0 ? _allyRivalCharacter.AddWounds(_allyRivalCharacter.GetHealth()) : base.Discard();

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        await _board.SpawnAllyRival(_allyRivalCharacter);
        await base.ResolveReveal(minimizeCard);
        if (_isAlly)
        {
            SetExhausted(true, log: false);
            _gameManager.RegisterAlly(this);
        }
        else
        {
            _gameManager.RegisterRival(this);
        }
    }

    /// <summary>A story's rival enters on one of these spaces; without any, where all rivals do.</summary>
    protected async Task EnterAmong(List<Hex> spaces)
    {
        if (spaces.Count == 0)
            await _board.SpawnAllyRival(_allyRivalCharacter);
        else if (await _board.PlayerToChooseHex(spaces, $"Select the space to place {GetDisplayName()}.", required: true) is { } space)
            _board.SpawnAllyRival(_allyRivalCharacter, space, effects: true);
        _gameManager.RegisterRival(this);
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.Hanzo => ExhaustHanzoAlly(),
            CardRef.Isabella => ExhaustIsabellaAlly(),
            CardRef.Zane => ExhaustZaneAlly(),
            CardRef.SeraOQuinn => ExhaustSeraOQuinnAlly(),
            CardRef.Drago => ExhaustDragoAlly(),
            CardRef.Jin => ExhaustJinAlly(),
            CardRef.Dmitri => ExhaustDmitriAlly(),
            CardRef.AhLong => ExhaustAhLongAlly(),
            CardRef.Juan => ExhaustJuanAlly(),
            CardRef.Jackal => ExhaustJackalAlly(),
            CardRef.Kemono => ExhaustKemonoAlly(),
            CardRef.Shadow => ExhaustShadowAlly(),
            CardRef.Anastasia => ExhaustAnastasiaAlly(),
            CardRef.Darius => ExhaustDariusAlly(),
            CardRef.ProjectX => ExhaustProjectXAlly(),
            CardRef.ShinYokai => ExhaustShinYokaiAlly(),
            CardRef.TigerAzules => ExhaustTigerAzulesAlly(),
            CardRef.WanBo => ExhaustWanBoAlly(),
            CardRef.MaryAnn => ExhaustMaryAnn(),
            CardRef.Leeta => ExhaustLeeta(),
        });
        await base.ResolveExhaust(minimizeCard);
    }

    /// <summary>What is attached to a rival acts after it; then the fighter's next threat is due.</summary>
    public override async Task ResolveActivation(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.Hanzo => ActivateHanzoRival(),
            CardRef.Isabella => ActivateIsabellaRival(),
            CardRef.Zane => ActivateZaneRival(),
            CardRef.SeraOQuinn => ActivateSeraOQuinnRival(),
            CardRef.Drago => ActivateDragoRival(),
            CardRef.Jin => ActivateJinRival(),
            CardRef.Dmitri => ActivateDmitriRival(),
            CardRef.AhLong => ActivateAhLongRival(),
            CardRef.Juan => ActivateJuanRival(),
            CardRef.Jackal => ActivateJackalRival(),
            CardRef.Kemono => ActivateKemonoRival(),
            CardRef.Shadow => ActivateShadowRival(),
            CardRef.Anastasia => ActivateAnastasiaRival(),
            CardRef.Darius => ActivateDariusRival(),
            CardRef.ProjectX => ActivateProjectXRival(),
            CardRef.ShinYokai => ActivateShinYokaiRival(),
            CardRef.TigerAzules => ActivateTigerAzulesRival(),
            CardRef.WanBo => ActivateWanBoRival(),
            CardRef.MaryAnn => ActivateMaryAnn(),
            CardRef.Leeta => ActivateLeeta(),
        });
        await ActivateAttachments();
        GetFighter()?.CompleteReaction(this);
    }

    public Task ModifyAttackAsDefender(Attack attack)
    {
        switch (Kind)
        {
            case CardRef.Drago when !_isAlly:
                attack.RemoveDamage(Attack.Type.Direct, 1, this);
                break;
            case CardRef.Isabella when !_isAlly:
                attack.ConvertAllDamage(Attack.Type.General);
                break;
        }
        return Task.CompletedTask;
    }

    /// <summary>Rival HANZO hits harder, unless a fighter buys that off with a power.</summary>
    public async Task ModifyAttackAsAttacker(List<BoardToken> targets, Attack attack)
    {
        if (_isAlly || Kind != CardRef.Hanzo)
            return;

        var isBoughtOff = targets.FirstOrDefault()?.GetCharacter() is FighterModel fighter
            && await _gameManager.ChoosePowerTokens(GetDisplayName(), fighter, limit: 1) == 1;
        if (!isBoughtOff)
            attack.AddDamage(Attack.Type.General, 2, this);
    }
}
