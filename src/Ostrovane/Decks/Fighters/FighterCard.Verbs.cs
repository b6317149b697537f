namespace Ostrovane.Decks;

/// <summary>The steps that the effects of fighters' cards share.</summary>
internal abstract partial class FighterCard
{
    /// <summary>Fighters' cards walk and shoot from their fighter's space.</summary>
    protected override BoardToken? Actor => GetFighter().GetToken();

    /// <summary>An enemy is next to the fighter.</summary>
    protected bool IsEngaged => GetFighter().GetToken().IsEngaged();

    /// <summary>The value of an upgraded card, or of a plain one.</summary>
    protected T Upgraded<T>(T upgraded, T plain) => _isUpgraded ? upgraded : plain;

    /// <summary>Rule icons that only the upgraded card shows.</summary>
    protected RuleIcon[] UpgradedOnly(RuleIcon[] icons) => _isUpgraded ? icons : [];

    /// <summary>Rule icons that an upgrade takes away.</summary>
    protected RuleIcon[] PlainOnly(RuleIcon[] icons) => _isUpgraded ? [] : icons;

    /// <summary>The action of the character card: one for each side. The charged side's spends the charge.</summary>
    protected async Task DoSideAction(Func<Task> uncharged, Func<Task> charged)
    {
        if (!GetFighter().IsCharged())
        {
            await uncharged();
            return;
        }
        await charged();
        GetFighter().RemoveCharged();
    }

    /// <summary>Follows the base action of a card that can leave play during it: the fighter's action is spent all the same.</summary>
    protected void CompleteActionOutOfPlay()
    {
        if (_assignedCharacter is not FighterModel)
            GetFighter().CompleteActStep(FighterModel.ActStep.Action);
    }

    /// <summary>An attack with dice on enemies in range. It sounds and looks like the deck's attacks unless told otherwise.</summary>
    public Task<List<BoardToken>> DoAttack(
        int targetCount, int targetRange, Attack.Type attackType, int diceCount, Attack? bonusDamage = null) =>
        DoFighterDiceAttack(GetFighter(), targetCount, targetRange, attackType, diceCount, bonusDamage ?? GetDefaultAttackEffects());

    /// <summary>The attack of most cards: on 1 enemy next to the fighter. Gives that enemy, or null when nobody was attacked.</summary>
    protected async Task<BoardToken?> AttackAdjacent(Attack.Type attackType, int diceCount, Attack? bonusDamage = null) =>
        (await DoAttack(targetCount: 1, targetRange: 1, attackType, diceCount, bonusDamage)).FirstOrDefault();

    /// <summary>An attack with dice on 1 enemy in range, at whom the weapon then fires. Gives that enemy, or null.</summary>
    protected async Task<BoardToken?> ShootWithDice(int range, Attack.Type attackType, int diceCount, Weapon weapon) =>
        (await Shoot(() => DoAttack(targetCount: 1, range, attackType, diceCount, Attack.Silent()), weapon)).FirstOrDefault();

    /// <summary>Fixed damage with the deck's own sound and hit effect.</summary>
    public Attack GetDefaultAttackEffects(Attack.Type attackType, int damage)
    {
        var attack = GetDefaultAttackEffects();
        attack.AddDamage(attackType, damage);
        return attack;
    }

    /// <summary>The enemies up to a number of spaces from the fighter; those within 1 space are engaged with it.</summary>
    protected List<BoardToken> EnemiesWithin(int range) => _board.GetEnemyTokens(GetFighter(), range);

    /// <summary>The enemies in a figure's range that hold a defense token.</summary>
    public List<BoardToken> GetEnemiesWithDefense(CharacterModel character, int range) =>
        _board.GetEnemyTokens(character, range).FindAll(enemy => enemy.GetCharacter()?.GetDefense() > 0);

    /// <summary>The only engaged enemy, or the player's choice among several.</summary>
    protected Task<BoardToken?> PickEngagedEnemy(string instructions, bool required = true) =>
        PickTarget(EnemiesWithin(1), instructions, required);

    /// <summary>The fighter leaps onto a space, without walking there.</summary>
    protected void LandOn(Hex space)
    {
        GetFighter().GetToken().SetHex(space, isMove: false);
        PlaySound(SoundManager.Effect.Footstep);
        ShowEffect(VFXManager.Effect.DustPoof, space);
    }

    /// <summary>The fighter gains defense tokens of the player's choice.</summary>
    protected Task GainDefense(int amount, bool isRequired = true) => GainDefense(amount, GetFighter(), isRequired);

    /// <summary>The player moves up to a number of a figure's defense tokens to the fighter. Gives how many of each kind.</summary>
    protected Task<int[]> TakeDefense(CharacterModel from, int limit, bool isRequired = false) =>
        TakeDefense(from, limit, GetFighter(), isRequired);

    /// <summary>Takes defense tokens off each of the enemies; gives how many of each kind in all.</summary>
    public async Task<int[]> RemoveDefenseTokensPerEnemy(List<BoardToken> enemies, int removeAmount)
    {
        var removed = new int[Defense.Kinds.Length];
        using (_gameManager.Session.DeferBadges(_board))
        {
            foreach (var character in FiguresOf(enemies))
            {
                var tokens = await DiscardDefense(character, removeAmount);
                for (var type = 0; type < removed.Length; type++)
                    removed[type] += tokens[type];
            }
        }
        return removed;
    }

    /// <summary>The fighter, or another figure, heals to the sound of the fighter's voice.</summary>
    protected async Task Heal(int damage, CharacterModel? character = null)
    {
        HealQuietly(damage, character ?? GetFighter());
        PlaySound(SoundManager.Voice.Light);
        await Time.Wait(0.5f);
    }

    /// <summary>A fighter heals to the sound of their own voice, and the game goes on at once.</summary>
    protected void HealAloud(int damage, FighterModel fighter)
    {
        HealQuietly(damage, fighter);
        PlaySound(fighter, SoundManager.Voice.Light);
    }

    /// <summary>The voice of the card's own fighter.</summary>
    protected void PlaySound(SoundManager.Voice voice) => PlaySound(GetFighter(), voice);

    /// <summary>Spends power of the player's choice, up to a limit; 0 is no limit.</summary>
    protected Task<int> SpendPower(int limit = 0) => _gameManager.ChoosePowerTokens(GetDisplayName(), GetFighter(), limit);

    /// <summary>This deck's cards in the fighter's play area that meet a condition.</summary>
    protected List<CardModel> GetCardsInPlay<TDeck>(Predicate<TDeck> condition) where TDeck : FighterCard =>
        GetFighter().GetCardsInPlayArea().FindAll(card => card is TDeck ownCard && condition(ownCard));

    /// <summary>The players' fighters on the board, in its order.</summary>
    protected List<FighterModel> PlayerFighters => FightersOf(_board.GetFighterTokens(isPlayerFightersOnly: true));

    /// <summary>An upgraded card takes all of the candidates, a plain one the only one or the player's choice.</summary>
    protected async Task<List<BoardToken>> EachOrOne(List<BoardToken> candidates, string instructions, bool required = true) =>
        _isUpgraded ? candidates : await PickTarget(candidates, instructions, required) is { } one ? [one] : [];

    /// <summary>Does something for each player's fighter within a range, the owner included.</summary>
    protected async Task ForEachFighter(int range, Func<FighterModel, Task> effect)
    {
        foreach (var fighter in FightersOf(_board.GetFighterTokens(Actor, range, isPlayerFightersOnly: true)))
            await effect(fighter);
    }

    /// <summary>The fighter draws a card and the player sees it.</summary>
    protected Task<CardModel?> DrawAndShow() => DrawAndShow(GetFighter());

    /// <summary>The player picks discarded cards, which go back into their fighter's hand.</summary>
    protected Task TakeBackIntoHand(
        List<CardModel> discarded, int required, int max, string instructions, string caption, bool isAudible = false) =>
        _gameManager.ZoomCardsCustomAction([.. discarded], required, max, instructions, caption, (card, _) =>
        {
            ((FighterCard)card).GetFighter().AddCardToHand(card);
            if (isAudible)
                PlaySound(SoundManager.Effect.WhooshAdd);
            return Task.CompletedTask;
        });

    /// <summary>Exhausts this card, without its Exhaust effect, if the player agrees.</summary>
    protected async Task<bool> OfferExhaust(string question, string accept = "EXHAUST")
    {
        if (!await Confirm(question, accept, "SKIP"))
            return false;

        SetExhausted(true);
        return true;
    }

    /// <summary>A fighter of the player's choice draws a card. Gives that fighter.</summary>
    public async Task<FighterModel?> ChooseFighterToDrawCard(string instructions = "Select the fighter to draw a card.", bool required = true)
    {
        var fighter = await PickFighter(instructions, required);
        if (fighter != null)
            await DrawAndShow(fighter);
        return fighter;
    }

    /// <summary>A fighter of the player's choice may play any card from the hand, whatever its gate says.</summary>
    public async Task ChooseFighterToPlayCard()
    {
        if (await PickFighter("Select the fighter to play a card.") is { } fighter)
            await OfferCardToPlay(fighter, fighter.GetCardsInHand());
    }

    /// <summary>This card lets a fighter play one of some cards in hand as a bonus. One that is just being played is left out.</summary>
    protected Task OfferCardToPlay(FighterModel fighter, List<CardModel> cards) =>
        _gameManager.ZoomCardsCustomAction(
            ExceptActing(cards), required: 0, max: 1,
            $"{GetDisplayName()}: Select the card to play from {fighter.GetDisplayName()}'s hand.", "PLAY CARD", PlayAsBonus);

    /// <summary>Lets a fighter play one card from the hand outside the steps of a turn.</summary>
    public Task PlayCardFromHand(FighterModel fighter) =>
        _gameManager.ZoomCardsCustomAction(
            ExceptActing(fighter.GetCardsInHand()).FindAll(card => card.CanPlayCardOutOfTurn()), required: 0, max: 1,
            $"{fighter.GetDisplayName()}: Select a card to play from your hand.", "PLAY CARD", PlayAsBonus);
}
