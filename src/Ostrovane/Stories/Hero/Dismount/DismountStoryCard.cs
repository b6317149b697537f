/*
 * Runs a five-part hero story in which Shadow is the rival to beat and Darius becomes ally or
 * rival by the results. The static table sets up the parts, and the overrides add what differs. In
 * Part 1 the card's activation hurts the fighter while he is adjacent to Shadow. Setup for Part 3A
 * searches the deck for a tactic and strengthens Shadow, and setup for Part 3B adds a minion from
 * another faction.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Stories.HeroStoryCard.CardRef;
using static Ostrovane.Stories.PartPlace;
using Effect = Ostrovane.Model.RuleIcon.EffectType;
using StageId = Ostrovane.Model.StageModel.StageId;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Stories;

/// <summary>Kemono's story: he throws off Shadow, who steers him.</summary>
internal sealed class DismountStoryCard : HeroStoryCard
{
    private static readonly Defeat ThrowShadow = new(Who.Shadow, "Shadow", "SHADOW was not defeated.");

    private static readonly PartRow[] Table =
    [
        new(Part1, AmongThreats, Rival: Who.Shadow, Goal: ThrowShadow, Won: new(2), Lost: new(1)),
        new(Part2A, Nowhere, Stage: StageId.SuddenDeath, Ally: Who.Darius, Won: new(2, Ally: Who.Darius), Lost: new(1, Rival: Who.Darius)),
        new(Part2B, WithStage, Stage: StageId.SuddenDeath, Rival: Who.Darius,
            Goal: new Defeat(Who.Darius, "Darius", "DARIUS was not defeated."),
            Won: new(1, Ally: Who.Darius), Lost: new(1, Rival: Who.Darius)),
        new(Part3A, WithStage, Rival: Who.Shadow, Goal: ThrowShadow, Won: new(2), Lost: new(1, Ally: Extra.Nobody)),
        new(Part3B, WithStage, Rival: Who.Shadow, Goal: ThrowShadow, Won: new(1), Lost: new(1)),
    ];

    public DismountStoryCard(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public DismountStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    protected override string[] Rules =>
        Part == Part1 ? ["<b>Activate:</b> If Shadow is engaged with you, this card deals you 1 direct damage."] : [];

    protected override RuleIcon[] Icons => Part == Part1 ? [new(DamageDirect, "1", Effect.Activate), new(TargetSingle, "1")] : [];

    private CharacterModel? Shadow => GetRivalInPlay(Who.Shadow)?.GetCharacter();

    public override bool CanActivate() => Part == Part1 && IsDue;

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        // Adjacency is tested here and not in CanActivate, so a due activation still resolves
        // through the base method when Shadow is out of reach, only without damage.
        if (AreAdjacent(GetFighter(), Shadow))
            await Hit(GetFighter(), new Attack(Attack.Type.Direct, 1));
        await base.ResolveActivation(minimizeCard);
    }

    protected override async Task SetUpPart()
    {
        if (Part == Part3A)
        {
            await SearchForTactic();
            Shadow?.AddDefense([3, 3, 3]);
        }
        else if (Part == Part3B)
        {
            await AddPursuer();
        }
    }

    /// <summary>The whole deck goes through the discard pile; each kind of tactic in it is offered once.</summary>
    private async Task SearchForTactic()
    {
        var deck = GetFighter().GetDeck();
        List<CardModel> cards = [];
        // Each card is discarded as soon as it is drawn, so the tactic chosen below is already in
        // the pile that PlayFromDiscardPile takes it from.
        while (!deck.IsDeckEmpty())
        {
            cards.Add(deck.DrawCardAtIndex(_gameManager, revealed: false, 0));
            await cards[^1].Discard();
        }

        var tactics = cards.Where(card => card.GetCardType() == CardType.Tactic).DistinctBy(card => card.GetRef()).ToList();
        tactics.ForEach(tactic => tactic.SetRevealed(true));
        // Nothing is required, so the player may decline. The discards return to the deck only
        // after this choice; returning them earlier would take the offered cards out of the
        // discard pile.
        await _gameManager.ZoomCardsCustomAction(
            tactics, required: 0, max: 1, "DISMOUNT: Select the Tactic card to put into play.", "PLAY CARD", PlayFromDiscardPile);
        await deck.ReturnDiscardedCards(_gameManager);
    }

    /// <summary>A minion of another faction joins the fight; its faction stays in the game, hidden, to own its card.</summary>
    private async Task AddPursuer()
    {
        // Leaves out the faction being fought and those not unlocked. A model is built for each
        // remaining faction to get at its deck, but only the chosen one joins the game below.
        var decks = Enum.GetValues<EnemyModel.EnemyId>()
            .Where(faction => (int)faction != Enemy.GetId() && AchievementsModel.GetInstance().IsUnlocked(faction))
            .Select(faction => new EnemyModel(_gameManager, faction, (EnemyModel.BossId)EnemyModel.DEFAULT_BOSS).GetDeck());
        var deck = await _gameManager.ChooseDeck([.. decks], "Select the enemy deck to draw a minion from.");
        if (deck == null || await deck.DrawSpecificCard(_gameManager, MinionIds, revealed: false) is not { } minion)
            return;

        // Reached only with a minion drawn: without a chosen deck or a matching card the method
        // has already returned, so no hidden faction is added for nothing.
        GetFighter().AddCardToThreatArea(minion);
        _gameManager.AddHiddenCharacter(deck.GetCharacter()!);
        await _gameManager.ShowDrawnCard(minion);
    }
}
