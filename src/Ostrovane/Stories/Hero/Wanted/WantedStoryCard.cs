/*
 * Gives the fighter one figure to defeat in each of three parts: a random rival in the first two,
 * a strengthened minion in the last. SetUpPart brings the figure in and SetTarget stores its guid
 * and label in the card's generic value, from which the rules, the progress bar, the missed goal
 * and the reward are all worked out. The guid finds the figure again, and the label can still name
 * it when it is no longer in the threat area.
 */
using static Ostrovane.Stories.HeroStoryCard.CardRef;
using static Ostrovane.Stories.PartPlace;
using EnemyId = Ostrovane.Model.EnemyModel.EnemyId;

namespace Ostrovane.Stories;

/// <summary>Clint's story, without branches: three figures to bring in. The card's value names each, as "guid|label".</summary>
internal sealed class WantedStoryCard : HeroStoryCard
{
    /// <summary>
    /// Only the A branches have rows, so a B part would have none to look up.
    /// </summary>
    private static readonly PartRow[] Table =
    [
        new(Part1, InPlay, Won: new(2), Lost: new(1)),
        new(Part2A, InPlay, Won: new(2), Lost: new(1)),
        new(Part3A, InPlay, EnemyId.TheKingdom, Won: new(2), Lost: new(1)),
    ];

    public WantedStoryCard(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public WantedStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    /// <summary>
    /// The case for Part3A must precede the general one, which would match its label too.
    /// </summary>
    protected override string[] Rules => GetTargetDisplayName() switch
    {
        null => [],
        var label when Part == Part3A =>
        [
            Warrant(label),
            "<b>Special Rules:</b> The bounty starts with +5P health. After the bounty is defeated, CLINT may draw 1 card or deal the boss 5 direct damage.",
        ],
        var label => [Warrant(label)],
    };

    /// <summary>
    /// A target that has left the threat area gives a null character, which fills the bar at 1 of
    /// 1.
    /// </summary>
    protected override RuleIcon[] Icons =>
        [GetProgressRuleIcon(GetTargetInThreatArea()?.GetCharacter(), $"Defeat the {Quarry}:", isRed: false)];

    protected override string? MissedGoal =>
        GetTargetInThreatArea() != null ? $"The {Quarry}, {GetTargetDisplayName()}, was not defeated." : null;

    private string Quarry => Part switch
    {
        Part1 => "target",
        Part2A => "pigeon",
        _ => "bounty",
    };

    /// <summary>
    /// The limit of 2 keeps a label whole even if it holds a bar: "g|A|B" gives "g" and "A|B". A
    /// missing value, or one without a bar, counts as no target.
    /// </summary>
    private string[]? Target => GetGenericValue()?.Split('|', 2) is { Length: 2 } target ? target : null;

    public void SetTarget(CardModel card) =>
        SetGenericValue($"{card.GetGuid()}|{card.GetDisplayName()}{(card.GetColor() == CardColor.None ? "" : $" ({card.GetColor()})")}");

    public string? GetTargetGuid() => Target?[0];

    public string? GetTargetDisplayName() => Target?[1];

    public CardModel? GetTargetInThreatArea() => Target == null ? null : GetFighter().GetCardsInThreatArea().Find(IsTarget);

    public AllyRivalCard? GetTargetRival() => _gameManager.GetRivals().Find(IsTarget);

    /// <summary>
    /// Leaves out the base method, which only watches Protect goals, and no row here has one.
    /// </summary>
    public override async Task HandleCharacterDefeated(CharacterModel character)
    {
        if (Part != Part3A || !IsTarget(character.GetMainCard()))
            return;

        var question = $"Bounty defeated! Play a card or deal 5 direct damage to {Enemy.GetMainCard().GetDisplayName()}?";
        if (await Confirm(question, "PLAY CARD", "5 DAMAGE"))
            await ((FighterCard)GetFighter().GetMainCard()).PlayCardFromHand(GetFighter());
        else
            await Shoot(Enemy.GetToken(), Attack.Type.Direct, 5, Weapon.Revolver with { IsAimed = true });
    }

    public override Task UpgradeStoryPool(bool success)
    {
        // A rival still in the game after a failure goes into the story pool. The row's Lost
        // change names no rival, so the base call does not replace it. In Part3A the target is a
        // minion, so nothing is found.
        if (!success && GetTargetRival() is { } rival)
            _story.SetRivalInStoryPool(rival.GetRef());
        return base.UpgradeStoryPool(success);
    }

    protected override async Task SetUpPart()
    {
        // Null means that no rival could be picked or no minion drawn; the part then goes on
        // without a target, and MissedGoal stays null.
        if (await (Part == Part3A ? AddBounty() : AddRivalSetup(AllyRivalModel.RANDOM)) is not { } target)
            return;

        // The target must be stored before the zoom, since the card's text and bar are read from
        // it.
        SetTarget(target);
        _gameManager.ZoomCard(this);
    }

    private async Task<CardModel?> AddBounty()
    {
        if (await Enemy.GetDeck().DrawSpecificCard(_gameManager, MinionIds, revealed: false) is not { } card)
            return null;

        GetFighter().AddCardToThreatArea(card);
        await _gameManager.ShowDrawnCard(card);
        var minion = card.GetCharacter()!;
        // A minion with a maximum of 4 goes to 9, and the progress bar measures against the raised
        // value.
        minion.SetMaxHealth(minion.GetMaxHealth() + 5);
        return card;
    }

    private string Warrant(string label) => $"{label} is the {Quarry}. If you complete the stage before defeating the {Quarry}, you lose.";

    /// <summary>
    /// Accepts null because the list of rivals can have empty slots.
    /// </summary>
    private bool IsTarget(CardModel? card) => card != null && card.GetGuid() == GetTargetGuid();
}
