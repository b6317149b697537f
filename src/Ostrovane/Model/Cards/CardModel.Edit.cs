/*
 * Lets the player change a card by hand in edit mode: its stats, its active state, its place among
 * the piles and the space of its token. The Can checks tell whether an edit is possible; the Do
 * methods don't repeat them, so a caller must ask first. Each dialog answer is an index looked up
 * with ElementAtOrDefault, so an index outside the list changes no stat and moves no card. Edits
 * that may wound a figure or take a card or token away finish with PerformLootDraws.
 */
namespace Ostrovane.Model;

/// <summary>What the sandbox editor does with a card.</summary>
internal partial class CardModel
{
    public bool CanEditMoveCard() => _gameManager.IsEditMode() && _type is not (CardType.Fighter or CardType.Boss or CardType.StageRules);
    public bool CanEditMoveToken() => _gameManager.IsEditMode() && (IsMainFigure || GetToken() != null);
    public bool CanEditStats() => _gameManager.IsEditMode();
    public bool CanToggleActive() => _gameManager.IsEditMode() && _type == CardType.Objective;

    private bool IsMainFigure => _type is CardType.Fighter or CardType.Boss;

    public async Task DoEditStats()
    {
        // A fighter's or boss's main card edits its source character, other cards the character
        // they answer with. Without one only the card's own numbers are offered, which is why the
        // wounds and defense cases can rely on a character.
        var character = IsMainFigure ? GetSourceCharacter() : GetCharacter();
        string[] stats = character != null ? ["WOUNDS", "DEFENSE", "POWER", "COUNTER"] : ["POWER", "COUNTER"];
        var answer = await _gameManager.AskQuestion("Choose the stats to edit.", stats, true);

        switch (stats.ElementAtOrDefault(answer))
        {
            case "WOUNDS":
                var wounds = await ChooseEditAmount("How many wounds to add or remove?");
                // The sign picks the method and the amount is passed on as positive: -5 becomes
                // RemoveWounds(5). No choice gives 0 and ends in RemoveWounds(0).
                if (wounds > 0)
                    await character!.AddWounds(wounds);
                else
                    character!.RemoveWounds(-wounds);
                break;

            case "DEFENSE":
                var isAdding = await _gameManager.AskQuestion("Add or remove defense?", ["ADD", "REMOVE"]) == 0;
                await _gameManager.ChooseDefenseTokens(character!, isAdding ? 3 : -1, isAdding, isBlocking: false, isRequired: false);
                break;

            case "POWER":
                var power = await ChooseEditAmount("How much power to add or remove?");
                // Only a fighter keeps power on the character; otherwise the change goes to this
                // card's own _power.
                if (character is not FighterModel fighter)
                    await SetPower(_power + power);
                else if (power > 0)
                    await fighter.AddPower(power);
                else
                    fighter.RemovePower(-power);
                break;

            case "COUNTER":
                // The counter belongs to this card, even when the other stats go to a character.
                IncreaseGenericCounter(await ChooseEditAmount("How much to add or remove?"));
                break;
        }
        await _gameManager.PerformLootDraws();
    }

    public async Task<int> ChooseEditAmount(string instructions)
    {
        int[] amounts = [-5, -1, 1, 5];
        // Answer 0 gives -5 and answer 3 gives 5; an index outside the list gives 0, which callers
        // treat as no change.
        return amounts.ElementAtOrDefault(await _gameManager.AskQuestion(instructions, ["-5", "-1", "+1", "+5"], true));
    }

    public Task DoToggleActive()
    {
        // An objective of another class stays as it is. After the switch the holder's token is
        // refreshed, if there is one, so that its mini tokens match the new state.
        if (this is StageCard card)
        {
            card.SetActive(!card.IsActive());
            _assignedCharacter?.GetToken()?.UpdateAttachedMiniTokens();
        }
        return Task.CompletedTask;
    }

    public async Task DoEditMoveCard()
    {
        var places = GetEditPlaces();
        var answer = await _gameManager.AskQuestion("Choose where to move the card.", [.. places], true);
        switch (places.ElementAtOrDefault(answer))
        {
            // Must stand before the plain case, since an objective goes to a chosen holder and not
            // to its source character. It breaks instead of returning, so that its token leaves
            // the board below.
            case "PLAY AREA" when _type == CardType.Objective:
                if (await ChooseObjectiveHolder() is not { } holder)
                    return;
                MoveToPlayArea(holder);
                break;

            case "PLAY AREA":
                MoveToPlayArea(GetSourceCharacter()!);
                return;

            case "HAND":
                // The cast holds because GetEditPlaces offers the hand only when the source
                // character is a fighter.
                SetExhausted(false);
                ((FighterModel)GetSourceCharacter()!).AddCardToHand(this);
                return;

            case "DISCARD":
                await DiscardAttachments();
                if (!_isDiscarded) // A minion may fall with the loss of its gear.
                    await Discard();
                if (!_isDiscarded) // A carried objective is dropped on the board instead.
                    return;
                break;

            case "DECK":
                await ReturnToDeck();
                break;

            case "REMOVE":
                await RemoveFromGame();
                break;

            default:
                return;
        }

        // The other cards of an enemy answer with their boss's token.
        if (GetToken() is { } token && (token.GetObjectiveCard() ?? token.GetCharacter()?.GetMainCard()) == this)
            _board.RemoveToken(token);
        await _gameManager.PerformLootDraws();
    }

    private List<string> GetEditPlaces()
    {
        var owner = GetSourceCharacter();
        var isObjective = _type == CardType.Objective;

        // A copy that was made during play, a recruit for one, would be one card too many in the piles.
        if (_sourceDeck?.Holds(this) == false)
            return isObjective ? ["PLAY AREA", "REMOVE"] : ["REMOVE"];

        // A fallen minion's figure does not come back with its card.
        var isLasting = _type is not (CardType.Event or CardType.Attack) && !(_type == CardType.Minion && _isDiscarded);

        // Example: a discarded event of a fighter, not in hand, gets HAND and DECK; it isn't
        // lasting, so no PLAY AREA. With no owner the play area test is null and fails too, which
        // keeps the owner non-null when that place is chosen.
        List<string> places = [];
        if (isObjective || (isLasting && owner?.GetCardsInPlayArea().Contains(this) == false))
            places.Add("PLAY AREA");
        if (!isObjective && owner is FighterModel fighter && !fighter.GetCardsInHand().Contains(this))
            places.Add("HAND");
        if (!_isDiscarded)
            places.Add("DISCARD");
        places.Add(_sourceDeck != null ? "DECK" : "REMOVE");
        return places;
    }

    private void MoveToPlayArea(CharacterModel character)
    {
        // A discarded card has to leave the discarded state before it joins a play area.
        if (_isDiscarded)
            ReturnToDrawn();
        character.AddCardToPlayArea(this);
    }

    private async Task<CharacterModel?> ChooseObjectiveHolder()
    {
        List<BoardToken> candidates = [.. _board.GetFighterTokens(true), _gameManager.GetEnemy().GetToken()];
        var holder = await AskTarget(candidates, "Select the character to hold the objective.", required: false);
        // Null when nobody is picked; the caller then leaves the card where it was.
        return holder?.GetCharacter();
    }

    public async Task DoEditMoveToken()
    {
        // A main figure's token is reached through its character, any other through the card
        // itself.
        var token = IsMainFigure ? GetSourceCharacter()?.GetToken() : GetToken();
        if (token == null)
            return;

        var hex = await _board.PlayerToChooseHex(_board.GetHexes(requireEmpty: true), "Select the space to move the token.", false);
        if (hex != null)
        {
            token.SetHex(hex, isMove: false);
            PlaySound(SoundManager.Effect.DropObject);
            ShowEffect(VFXManager.Effect.DustPoof, token);
        }
        await _gameManager.PerformLootDraws();
    }
}
