namespace Ostrovane.Decks;

/// <summary>The POSSESSION card is always attached: to the possessed enemy's card, or else to Jackal's own.</summary>
internal sealed partial class JackalCard
{
    /// <summary>Only the character card knows it. Not saved: a restore finds it again.</summary>
    private CardModel? _possessionCard;

    private bool IsPossessing => GetPossessedEnemy() != null;

    public CardModel? GetPossession() => ((JackalCard)GetFighter().GetMainCard())._possessionCard;

    public CharacterModel? GetPossessedEnemy() =>
        GetPossession()?.GetAssignedCharacter() is { } carrier && carrier != GetFighter() ? carrier : null;

    public bool IsPossessed(BoardToken enemy) => enemy.GetCharacter()?.GetMainCard().GetAttachments().Exists(IsPossession) == true;

    public static bool IsPossession(CardModel card) => card is JackalCard { Kind: CardRef.Possession };

    /// <summary>Lets the player possess an enemy in range of a fighter. Without a new one, the former stays possessed.</summary>
    public async Task PossessEnemy(CharacterModel fighter, int range)
    {
        var target = await PickTarget(_board.GetEnemyTokens(fighter, range), "Select the enemy to possess.", required: false);
        if (target?.GetCharacter()?.GetMainCard() is not { } card || GetPossession() is not { } possession)
            return;

        card.AddAttachedCard(possession);
        _gameManager.GetLog().Log($"{card.GetDisplayName()} Possessed");
        PlaySound(SoundManager.Effect.HitShadow);
        ShowEffect(VFXManager.Effect.SmokePurple, target);
        await Time.Wait(0.5f);
    }

    /// <summary>Runs an effect on the possessed enemy's token, if there is one. Its defeat ends the possession, not the effect.</summary>
    private Task WithPossessed(Func<BoardToken, Task> effect) =>
        GetPossessedEnemy()?.GetToken() is { IsRemoved: false } token ? effect(token) : Task.CompletedTask;

    /// <summary>For Jackal, the possessed enemy is always 1 space away.</summary>
    public override List<BoardToken> OverrideTokensInProximity(
        List<BoardToken> allTokens, List<BoardToken> filteredTokens, int lowerRange, int upperRange)
    {
        if (lowerRange <= 1 && upperRange >= 1
            && GetPossessedEnemy()?.GetToken() is { } token && allTokens.Contains(token) && !filteredTokens.Contains(token))
        {
            filteredTokens.Add(token);
        }
        return filteredTokens;
    }

    /// <summary>POSSESSION comes back to Jackal instead.</summary>
    public override Task Discard()
    {
        if (Kind != CardRef.Possession)
            return base.Discard();

        GetFighter().GetMainCard().AddAttachedCard(this);
        return Task.CompletedTask;
    }

    public override void CompleteRestore(
        GameSaveData.CardSaveData saveData, Dictionary<string, CharacterModel> characters, Dictionary<string, CardModel> cards)
    {
        base.CompleteRestore(saveData, characters, cards);
        if (Kind == CardRef.Jackal)
            _possessionCard = cards.Values.FirstOrDefault(IsPossession);
    }

    private Task RevealPossession(Action? minimizeCard)
    {
        minimizeCard?.Invoke();
        _possessionCard = GetFighter().CreateCard(Cards.IdsOf(CardRef.Possession)[0], revealed: false, register: true);
        _possessionCard.CardDrawn();
        AddAttachedCard(_possessionCard);
        SetRevealed(true);
        return _gameManager.RevealCardNoFlip(_possessionCard, isShaderClear: true, isClickToReveal: true);
    }
}
