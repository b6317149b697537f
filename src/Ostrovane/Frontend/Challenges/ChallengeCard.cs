namespace Ostrovane.Frontend;

/// <summary>The goal of one part of a challenge: it tells after every step whether the part is decided.</summary>
internal abstract class ChallengeCard : CardModel
{
    public enum ChallengeResult { Continue, Success, Failed }

    public const string CHECK_LOOT_CAPTION = "Check Loot";
    public const string CHECK_LOOT_TEXT =
        $"<b>{CHECK_LOOT_CAPTION}:</b> View the top 3 cards of the loot draw deck, in case they are important for solving the challenge.";

    protected ChallengeCard(GameManager gameManager, int id)
        : base(gameManager, id, CardType.Challenge, true)
    {
    }

    protected ChallengeCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    public virtual ChallengesManager.ChallengeId GetChallenge() => ChallengesManager.ChallengeId.Basics;

    public virtual string GetFighterResourceName() => "Kyoryu";

    /// <summary>Whether the part is won or failed by now. The reason changes only with a decision.</summary>
    public virtual ChallengeResult CheckChallengeResult(ref string reason) => ChallengeResult.Continue;

    /// <summary>A finished game counts as won only when the challenge says so.</summary>
    public virtual bool CheckSuccessCriteria(bool victory, ref string reason) => CheckChallengeResult(ref reason) == ChallengeResult.Success;

    public override string GetRefName() => GetChallenge().ToString();

    public override string GetDisplayName() => ChallengesManager.DisplayNames[(int)GetChallenge()];

    public override string GetSubtitle(bool front) =>
        $"{GetCardType().ToString().ToUpperInvariant()} {GetId() + 1} / {ChallengesManager.NumberOfParts[(int)GetChallenge()]}";

    public override string GetPrefabResourcePath() => "Prefabs/Cards/StoryCard";

    public override Sprite? GetComponentSprite(CardComponent component) => component switch
    {
        CardComponent.FooterBackground => Resources.Load<Sprite>($"Sprites/Cards/Fighters/{GetFighterResourceName()}/Footer"),
        CardComponent.HeaderBackground => Resources.Load<Sprite>($"Sprites/Cards/Stories/HeroStories/{GetFighterResourceName()}"),
        _ => null,
    };

    public override bool IsDiscardAllowed() => false;

    public override bool CanDoSpecial() => true;

    public override string GetSpecialCaption() => CHECK_LOOT_CAPTION;

    public override Task ResolveSpecial()
    {
        var deck = _gameManager.GetLootDeck();
        _gameManager.ZoomCards([.. deck.GetDeckCardIds().Take(3).Select(id => deck.CreateCard(_gameManager, id, false, false))]);
        return Task.CompletedTask;
    }

    public override Task ResolveReveal(Action? minimizeCard)
    {
        _gameManager.GetFighters()[0].AddCardToPlayArea(this);
        return Task.CompletedTask;
    }

    public override GameSaveData.CardSaveData GetSaveData()
    {
        var saveData = base.GetSaveData();
        saveData._isChallenge = true;
        return saveData;
    }
}
