/*
 * Walks a running game from its figures, card lists and decks, and appends a record of what it
 * meets to the snapshot's _characters and _cards. CollectGame is the way in; the other methods
 * pass figures and cards on to CollectCard and CollectCharacter, which do the adding. Two sets
 * remember what was met, so that something reached by several paths is recorded once. The pruning
 * of fighters' guids must stay last, because it compares them with the finished card list.
 */
namespace Ostrovane.Game;

partial class GameSaveData
{
    /// <summary>Collects the record of every figure and card of a game, each once.</summary>
    private sealed class Collector(GameSaveData saveData)
    {
        private readonly HashSet<CharacterModel> _characters = [];
        /// <summary>
        /// A second record of the same card or figure would make SavedGameCheck refuse the game,
        /// since it keys both by guid.
        /// </summary>
        private readonly HashSet<CardModel> _cards = [];

        public void CollectGame(GameManager gameManager)
        {
            CollectFigure(gameManager.GetEnemy());
            CollectFigure(gameManager.GetStage());
            foreach (var character in gameManager.GetFighters().Concat(gameManager.GetHiddenCharacters()))
                CollectFigure(character);

            // Allies and rivals can hold empty slots; CollectCard passes over the nulls.
            foreach (var card in gameManager.GetRegisteredCards().Concat(gameManager.GetAllies()).Concat(gameManager.GetRivals()))
                CollectCard(card);
            CollectDeck(gameManager.GetLootDeck());
            CollectCard(gameManager.GetStory()?.GetCurrentPart());

            // A fighter may have used or attacked a card that has left the game since.
            var guids = saveData._cards.Select(card => card._guid).ToHashSet();
            foreach (var character in saveData._characters)
            {
                character._fighterInteractionGuids.RemoveAll(guid => !guids.Contains(guid));
                character._fighterAttackTargetGuids.RemoveAll(guid => !guids.Contains(guid));
            }
        }

        private void CollectFigure(CharacterModel character)
        {
            CollectCharacter(character);
            CollectCard(character.GetMainCard());
            CollectDeck(character.GetDeck());
        }

        /// <summary>
        /// Cards not yet drawn get no record here. The deck's own record accounts for them by id,
        /// in _cardsDeckIds.
        /// </summary>
        private void CollectDeck(CardDeckModel? deck)
        {
            if (deck == null)
                return;

            foreach (var card in deck.GetDrawnCards().Concat(deck.GetDiscardedCards()))
                CollectCard(card);
        }

        private void CollectCard(CardModel? card)
        {
            if (card == null || !_cards.Add(card))
                return;

            saveData._cards.Add(card.GetSaveData());
            CollectCharacter(card.GetSpecialCharacter());
            // A figure that a card brings along gets only its own record: it has no deck to walk,
            // and its main card is the card at hand.
            CollectCharacter(card switch
            {
                EnemyCard enemyCard => enemyCard.GetMinion(),
                StageCard stageCard => stageCard.GetObjectiveCharacter(),
                AllyRivalCard allyRivalCard => allyRivalCard.GetCharacter(),
                StoryCard storyCard => storyCard.GetStoryCharacter(),
                _ => null,
            });
        }

        private void CollectCharacter(CharacterModel? character)
        {
            if (character != null && _characters.Add(character))
                saveData._characters.Add(character.GetSaveData());
        }
    }
}
