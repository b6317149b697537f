/*
 * Plays the cards of fighters, bosses, stages and the loot deck through a running fight in which
 * chance gives the answers, so a test passes when nothing throws or hangs; there are no
 * assertions. Fighter and loot cards go through UseInEveryWay, which tries one use after another,
 * while boss and stage cards go through UseDeck, which reveals a card and then plays its owner's
 * turn. Both call Refresh first, so that each card meets a healthy fighter with resources and near
 * enemies. The fight is shared by the cards of one test, so what earlier cards did to decks, hands
 * and board carries over to later ones.
 */
using Ostrovane.Bench;

namespace Ostrovane.Tests;

/// <summary>Uses every kind of card of every deck in every way that it offers. Chance answers; nothing may fail or get stuck.</summary>
public static class CardPlayTests
{
    /// <summary>So much that no single card ends the game.</summary>
    private const int Health = 60;

    /// <summary>The first card of each kind of minion, in every enemy's deck.</summary>
    private static readonly int[] MinionIds = [1, 6, 11];

    public sealed class Fighters
    {
        /// <summary>Every fighter meets two of the bosses, and the next fighter two others.</summary>
        public static TheoryData<string, string, bool> Rows
        {
            get
            {
                var (rows, bosses) = (new TheoryData<string, string, bool>(), KnownDeck.Bosses.ToList());
                // The bosses are taken in pairs and wrap round the list. The fighter with the
                // value 3 gets the indexes 6 and 7, each modulo the number of bosses. The second
                // row of a pair is the upgraded one.
                foreach (var fighter in KnownDeck.Fighters)
                    for (var turn = 0; turn < 2; turn++)
                        rows.Add($"{fighter}", $"{bosses[(2 * (int)fighter + turn) % bosses.Count]}", turn == 1);
                return rows;
            }
        }

        [Theory]
        [MemberData(nameof(Rows))]
        public void Play_their_cards(string id, string against, bool isUpgraded)
        {
            var kind = Enum.Parse<FighterModel.FighterId>(id);
            // The friend must be someone else than the fighter under test, so Kyoryu gets Megan
            // and the others get Kyoryu.
            var friend = kind == FighterModel.FighterId.Kyoryu ? FighterModel.FighterId.Megan : FighterModel.FighterId.Kyoryu;
            // The plain row is fought alone and the upgraded row with a friend, so two rows cover
            // both the solo and the team branches of the cards.
            using var fight = Fight.Arcade(Enum.Parse<EnemyModel.BossId>(against), isUpgraded ? [kind, friend] : [kind]).LeaveToChance();
            BringMinions(fight);

            // The cards made here serve only to read their kind. ToList fixes the groups before
            // any play can change the decks.
            var kinds = KnownDeck.GetIds(fight.Fighter).GroupBy(id => fight.Fighter.CreateCard(id, true, false).GetRef()).ToList();
            // TakeWhile is asked again before each kind, so the loop stops as soon as a card has
            // ended the game.
            foreach (var copies in kinds.TakeWhile(_ => fight.Result == null))
            {
                Refresh(fight, fight.Fighter);
                // With no copy left in deck or hand there is nothing to play, and the kind is
                // passed over.
                if (Bring(fight, [.. copies]) is not { } card)
                    continue;
                card.SetUpgraded(isUpgraded && KnownDeck.IsUpgradable(card));
                UseInEveryWay(fight, card);
            }
            // The cards that are still in play now get a start and an end of turn, unless the game
            // is over. Starting the turn may itself end it, hence the second check.
            if (fight.Result == null)
                fight.StartTurn(fight.Fighter);
            if (fight.Result == null)
                fight.EndTurn(fight.Fighter);
        }

        /// <summary>Earlier cards may have drawn or used up copies of the kind.</summary>
        private static CardModel? Bring(Fight fight, List<int> ids)
        {
            var (fighter, deck) = (fight.Fighter, fight.Fighter.GetDeck());
            // The id 0 stands for the main card, which is not drawn from the deck.
            if (ids[0] == 0)
                return fighter.GetMainCard();
            // Ids beyond the starting deck size are not part of the deck at the start, so such a
            // card is revealed and not looked for.
            if (ids[0] > fighter.GetStartingDeckSize())
                return fight.Reveal(deck, ids[0]);
            // Find gives 0 when no copy is in the deck, and the pattern rejects that.
            if (ids.Find(deck.GetDeckCardIds().Contains) is > 0 and var id)
                fighter.AddCardToHand(fight.Take(deck, id));
            // Finds the copy just added, or one that an earlier card had drawn; null if there is
            // neither.
            return fighter.GetCardsInHand().Find(card => ids.Contains(card.GetId()));
        }
    }

    public sealed class Enemies
    {
        public static TheoryData<string> Rows => [.. KnownDeck.Bosses.Select(boss => $"{boss}")];

        [Theory]
        [MemberData(nameof(Rows))]
        public void Play_their_cards(string boss)
        {
            using var fight = Fight.Arcade(Enum.Parse<EnemyModel.BossId>(boss), FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max).LeaveToChance();
            // Owner and turn are passed as functions because UseDeck may restart the game from a
            // save, after which the figures have to be read from the fight again.
            UseDeck(fight, () => fight.Enemy, () => fight.EnemyTurn());
        }
    }

    public sealed class Stages
    {
        public static TheoryData<string> Rows => [.. KnownDeck.Stages.Select(stage => $"{stage}")];

        [Theory]
        [MemberData(nameof(Rows))]
        public void Play_their_cards(string stage)
        {
            using var fight = Fight.Arcade(
                EnemyModel.BossId.Juan, Enum.Parse<StageModel.StageId>(stage), FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max).LeaveToChance();
            BringMinions(fight);
            UseDeck(fight, () => fight.Stage, () => fight.StageTurn());
        }
    }

    public sealed class Loot
    {
        [Fact]
        public void Is_used_up()
        {
            using var fight = Fight.Arcade(FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max).LeaveToChance();
            BringMinions(fight);
            // The filter runs lazily, just before each id is used, so loot that an earlier card
            // took out of the deck is skipped.
            foreach (var id in Enumerable.Range(1, GameManager.LOOT_DECK_SIZE).Where(id => fight.Game.GetLootDeck().GetDeckCardIds().Contains(id)))
            {
                Refresh(fight, fight.Fighter);
                UseInEveryWay(fight, fight.Reveal(fight.Game.GetLootDeck(), id));
            }
        }
    }

    private static void BringMinions(Fight fight)
    {
        foreach (var id in MinionIds.Where(fight.Enemy.GetDeck().GetDeckCardIds().Contains))
            fight.Reveal(fight.Enemy.GetDeck(), id);
    }

    /// <summary>A card that takes its play back restores the game, and is none of it any more.</summary>
    private static void UseInEveryWay(Fight fight, CardModel card)
    {
        // Kept from before the first use, because fight.Game may lead to another session once a
        // card has restored the game. When this one has ended, the remaining uses are dropped.
        var session = fight.Game.Session;
        Use(card.CanPlayCard, fight.Play);
        Use(card.CanAction, fight.Action);
        // The second action runs only if the card still offers one after the first, which reaches
        // cards with several charges.
        Use(card.CanAction, fight.Action);
        Use(card.CanExhaust, fight.Exhaust);
        Use(() => card.CanInteract(fight.Fighter), fight.Interact);
        Use(card.CanFeint, fight.Feint);
        Use(card.CanDiscard, fight.Discard);
        Use(card.CanDoSpecial, fight.Special);
        Use(() => card is FighterCard && fight.Fighter.GetCardsInThreatArea().Contains(card), fight.Activate);

        void Use(Func<bool> isOffered, Action<CardModel, Answer[]> use)
        {
            if (session.IsEnded || fight.Result != null)
                return;
            // Refreshing has to come before the question, since position, tokens and turn can
            // decide whether a use is offered.
            Refresh(fight, fight.Fighter);
            if (isOffered())
                use(card, []);
        }
    }

    /// <summary>Reveals each card, uses it and plays the owner's turn. A game that a card ends is taken up where it was before.</summary>
    private static void UseDeck(Fight fight, Func<CharacterModel> owner, Action playTurn)
    {
        foreach (var id in Enumerable.Range(1, owner().GetStartingDeckSize()).Where(id => owner().GetDeck()!.GetDeckCardIds().Contains(id)))
        {
            // Needs a fight with two fighters: even ids go to the first and odd ids to the second.
            var fighter = fight.Fighters[id % 2];
            Refresh(fight, fighter);
            // Saved after the refresh and before the reveal, so a restart brings back a healthy
            // table without this card's effects.
            var before = new GameSaveData(fight.Game);
            var card = fight.Reveal(owner().GetDeck()!, id);
            // Any step can end the game, so the result is checked again before each one.
            if (fight.Result == null && card.CanInteract(fighter))
                fight.Interact(card);
            if (fight.Result == null && card.GetAssignedCharacter() == fighter && fighter.GetCardsInThreatArea().Contains(card))
                fight.Activate(card);
            if (fight.Result == null)
                playTurn();
            if (fight.Result != null)
                fight.Game.StartGame(before);
        }
    }

    /// <summary>A fighter about to act, with something to spend and the enemies beside him. Nobody is about to fall.</summary>
    private static void Refresh(Fight fight, FighterModel fighter)
    {
        foreach (var figure in fight.Fighters.Append<CharacterModel>(fight.Enemy))
            fight.Health(figure, Health);
        fight.Tokens(fighter, 1, 1, 1).Power(fighter, 3, fighter.IsCharged()).Turn(fighter);

        var board = fight.Board;
        // Only enemies on the board and more than two spaces away are moved; one at distance 2
        // stays.
        foreach (var enemy in board.GetEnemyTokens().Where(enemy => enemy.GetHex() != null && board.GetTokenDistance(enemy, fighter.GetToken()) > 2))
        {
            // Looked up anew for each enemy, since the one placed before may have taken a space.
            // If no neighbouring space is free, the closest one is used, so that there is a first
            // entry to take.
            var space = board.GetEmptyAdjacentHexes(fighter.GetToken().GetHex(), isReturnClosestIfNone: true)[0].GetIndex();
            fight.Place(enemy, space.x, space.y);
        }
    }
}
