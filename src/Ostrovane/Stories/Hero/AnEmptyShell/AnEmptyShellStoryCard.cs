/*
 * Runs a hero story in three parts, with the current Part selecting the rules, the icons and which
 * actions are open. Part1 lets a fighter on a crate space pick a loot card. In Part2A a fighter
 * pays with cards to move power from the enemy's carbine to this card, and _power counts towards
 * the goal. Part3A filters wounds so that Shadow is hurt only under certain conditions. The Can
 * methods decide whether an action is offered, and the matching Resolve methods carry it out.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Stories.HeroStoryCard.CardRef;
using static Ostrovane.Stories.PartPlace;
using Effect = Ostrovane.Model.RuleIcon.EffectType;
using EnemyId = Ostrovane.Model.EnemyModel.EnemyId;
using StageId = Ostrovane.Model.StageModel.StageId;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Stories;

/// <summary>Mack's story, without branches: he looks for whoever ordered the one shot that he regrets.</summary>
internal sealed class AnEmptyShellStoryCard : HeroStoryCard
{
    /// <summary>Two for each fighter, and a hero story has one.</summary>
    private const int AmmoNeeded = 2;

    /// <summary>
    /// One row for each part. Rules, Icons and the checks below switch on the same part names, so a
    /// new part needs an entry in each.
    /// </summary>
    private static readonly PartRow[] Table =
    [
        new(Part1, WithStage, Ally: Who.Leeta, Goal: new Protect(Who.Leeta, "Leeta", IsAlly: true),
            Won: new(2, Perk: true), Lost: new(1, Penalty: true)),
        new(Part2A, WithStage, EnemyId.TheCartel, Stage: StageId.SuddenDeath, Rival: Who.MaryAnn,
            Won: new(2), Lost: new(1, Rival: Who.MaryAnn)),
        new(Part3A, WithStage, Rival: Who.Shadow, Goal: new Defeat(Who.Shadow, "Shadow", "SHADOW was not defeated."),
            Won: new(2, Ally: Who.MaryAnn), Lost: new(1, Perk: false)),
    ];

    public AnEmptyShellStoryCard(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public AnEmptyShellStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    protected override string[] Rules => Part switch
    {
        Part1 => ["<b>Interact:</b> If you are in a crate space, search the loot deck for a card of your choice and gain it."],
        Part2A =>
        [
            $"If you complete the stage before collecting {AmmoNeeded} power on this card, you lose.",
            "<b>Special Rules:</b> During their turn, a fighter engaged with Juan may discard 1 card they control to move 1 power from 1812 Flintlock Carbine to this card.",
        ],
        Part3A => ["<b>Special Rules:</b> Shadow cannot be damaged except by Mack while he has no mercy tokens on his fighter character card."],
        _ => [],
    };

    protected override RuleIcon[] Icons => Part switch
    {
        Part1 => [new(Effect.Interact), new(CardBlank, "+1"), new(OpText, "Loot")],
        Part2A =>
        [
            new(ProgressGreen, "Ammo collected:", _power, AmmoNeeded), new(OpDivider),
            new(Effect.Special, GetSpecialCaption()), new(Power, "+1"), new(OpText, "from Flintlock"),
        ],
        Part3A => [new(Effect.Ongoing), new(OpText, "0 Mercy to damage Shadow")],
        _ => [],
    };

    /// <summary>
    /// Reaching the end of Part2A with 1 power gives "Only 1 power collected."; from 2 on, the base
    /// class decides.
    /// </summary>
    protected override string? MissedGoal => Part == Part2A && _power < AmmoNeeded ? $"Only {_power} power collected." : base.MissedGoal;

    /// <summary>
    /// What the fighter can pay with: the cards in play without the character card, less those that
    /// ExceptActing takes out. It is worked out anew on each read.
    /// </summary>
    private List<CardModel> Payment => ExceptActing(GetFighter().GetCardsInPlayExceptMainCard());

    /// <summary>
    /// Null when no such card lies in the enemy's play area, which both callers must allow for.
    /// </summary>
    public CardModel? Get1812FlintLockCarbine() =>
        Enemy.GetCardsInPlayArea().OfType<EnemyCard>().FirstOrDefault(card => card.IsKind(TheCartelCard.CardRef.FlintlockCarbine));

    public override string GetSpecialCaption() => "TAKE 1 POWER";

    public override bool CanInteract(FighterModel fighter) =>
        Part == Part1 && !_gameManager.IsPaused() && fighter.CanPerformAction() && !fighter.HasInteracted(this) && IsOnCrateSpace;

    /// <summary>
    /// Without a carbine the comparison is null &gt; 0, which is false, so no separate null check
    /// is needed.
    /// </summary>
    public override bool CanDoSpecial() =>
        Part == Part2A && Get1812FlintLockCarbine()?.GetPower() > 0 && AreAdjacent(GetFighter(), Enemy)
        && Payment.Count > 0;

    public override async Task ResolveInteract(FighterModel fighter)
    {
        await _gameManager.ShowDrawnCard(await _gameManager.GetLootDeck().DrawCardPlayerChoice(_gameManager, revealed: false, fighter));
        // Comes after the loot has been drawn and shown, so the base class finishes the
        // interaction last.
        await base.ResolveInteract(fighter);
    }

    public override async Task ResolveSpecial()
    {
        // The carbine is looked up before the player is asked, so nobody discards a card for power
        // that is not there. If no discard is made, both power counts stay as they are.
        if (Get1812FlintLockCarbine() is not { } carbine
            || !await MayDiscard(Payment, "Discard a card from play to take 1 power."))
            return;

        // One power moves across: 3 on the carbine and 0 here become 2 and 1.
        await carbine.SetPower(carbine.GetPower() - 1);
        await SetPower(_power + 1);
        PlaySound(SoundManager.Effect.ShotgunReload);
    }

    /// <summary>
    /// Returns how many wounds go through. Other characters and other parts get the number back
    /// unchanged, and a blocked hit on Shadow becomes 0 with the reason in the log.
    /// </summary>
    public override Task<int> HandleCharacterWounded(CharacterModel character, int wounds)
    {
        if (Part != Part3A || !Is(character.GetMainCard(), Who.Shadow) || WhyShadowEscapes() is not { } reason)
            return Task.FromResult(wounds);

        Log(reason);
        return Task.FromResult(0);
    }

    /// <summary>
    /// Null means that the wounds count. The source is checked before the mercy tokens, so when
    /// both stand in the way the log names the source.
    /// </summary>
    private string? WhyShadowEscapes()
    {
        // Loot cards pass as well as Mack's own, and so does damage while no card is being
        // resolved.
        if (_gameManager.GetCardBeingResolved() is not (null or MackCard or LootCard))
            return "Shadow only damaged by MACK";
        // A single token is enough to block the damage.
        return GetFighter().GetMainCard().GetGenericCounter() > 0 ? "Shadow only damaged when MACK has no Mercy" : null;
    }
}
