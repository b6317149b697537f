/*
 * Puts tokens on the board and takes them off again. The spawn methods first settle the space, if
 * need be through PickHex or PlayerToChooseHex, and then all go through the private Spawn, which
 * creates, initialises, places and lists the token. RemoveToken undoes the placing and listing. An
 * aborted choice throws before Spawn is reached, so it leaves no half-made token behind.
 */
namespace Ostrovane.Board;

// Tokens enter and leave the board. Where a choice of the space comes back empty, the game has just ended and no token is made.
partial class BoardManager
{
    public BoardToken? SpawnFighter(FighterModel fighter, Hex? location, bool effects)
    {
        if (location == null)
        {
            Host.Current.DebugLog("Attempting to spawn a fighter without a spawn location.");
            return null;
        }

        return Spawn(location, token => token.InitFighter(_gameManager, fighter), effects);
    }

    /// <summary>
    /// The location must be a space of the board, since the result of the lookup is passed on
    /// unchecked.
    /// </summary>
    public BoardToken SpawnBoss(EnemyModel boss, CubeIndex location, bool effects) =>
        Spawn(GetHex(location)!, token => token.InitBoss(_gameManager, boss), effects);

    public BoardToken SpawnLoot(CubeIndex location, bool effects) =>
        Spawn(GetHex(location)!, token => token.InitLoot(_gameManager), effects, SoundManager.Effect.DropObject, isBeneath: true);

    public BoardToken? SpawnMinion(MinionModel minion, Hex? hex, bool effects) =>
        hex == null ? null : Spawn(hex, token => token.InitMinion(_gameManager, minion), effects);

    public BoardToken? SpawnAllyRival(AllyRivalModel character, Hex? hex, bool effects) =>
        hex == null ? null : Spawn(hex, token => token.InitAllyRival(_gameManager, character), effects);

    /// <summary>The minion enters where the stage lets minions in, as near as possible to the active fighter.</summary>
    public async Task<BoardToken?> SpawnMinion(MinionModel minion)
    {
        // Between turns of fighters the first fighter stands in, so there must be at least one.
        var fighter = _gameManager.GetActiveFighter() ?? _gameManager.GetFighters()[0];
        // A fighter who has left the board still counts from his last space. Without either space
        // no minion enters.
        if ((fighter.GetToken()?.GetHex() ?? fighter.GetToken()?.GetLastHex()) is not { } fighterHex)
            return null;

        var hex = await GetMinionSpawnHex(minion, fighterHex.GetIndex(), _gameManager.GetStage().GetMinionSpawnLocations());
        return SpawnMinion(minion, hex, true);
    }

    /// <summary>An ally enters beside the fighter whom it serves, a rival beside the boss.</summary>
    public async Task<BoardToken?> SpawnAllyRival(AllyRivalModel character)
    {
        var card = character.GetMainCard();
        var anchor = character.IsAlly() ? card.GetAssignedCharacter() : _gameManager.GetEnemy();
        // When all neighbors are occupied, the closest empty spaces are offered instead. A missing
        // anchor gives an empty list, which passes through the choice as null and makes no token.
        var hexes = GetEmptyAdjacentHexes(anchor?.GetToken()?.GetHex(), true);
        // PlayerToChooseHex, unlike PickHex, also asks when there is just one space.
        var hex = await PlayerToChooseHex(hexes, $"Select the space to place {card.GetDisplayName()}.", true);
        return SpawnAllyRival(character, hex, true);
    }

    public async Task<BoardToken?> SpawnObjective(StageCard card, CubeIndex location, bool effects)
    {
        if (await GetSpawnHex(card, location) is not { } hex)
            return null;

        var isItem = card.GetSpecialType() == CardModel.SpecialType.Item;
        // Spawn is told to show no effects, because the fitting sound depends on what the token
        // is, and IsFigureToken can be asked only after init has run. Items drop, figures step,
        // and any other objective appears silently.
        var token = Spawn(hex, token => token.InitObjective(_gameManager, card), false, isBeneath: isItem);
        if (effects && isItem)
            ShowArrival(token, SoundManager.Effect.DropObject);
        else if (effects && token.IsFigureToken())
            ShowArrival(token, SoundManager.Effect.Footstep);
        return token;
    }

    public async Task<BoardToken?> SpawnSpecialToken(CardModel card, CubeIndex location, bool effects)
    {
        if (await GetSpawnHex(card, location) is not { } hex)
            return null;

        var isItem = card.GetSpecialType() == CardModel.SpecialType.Item;
        // The drop sound fits all special tokens here, so Spawn can show the arrival itself; only
        // items go beneath the others.
        return Spawn(hex, token => token.InitSpecialToken(_gameManager, card), effects, SoundManager.Effect.DropObject, isItem);
    }

    public void RemoveToken(BoardToken token) => RemoveToken(token, true);

    /// <summary>Takes a token off the board at once. One that is not destroyed here does it itself.</summary>
    public void RemoveToken(BoardToken token, bool destroy)
    {
        // The space is freed before the token leaves the list. IsRemoved stays set for code that
        // still holds the token, such as PlayerToSelectPath, which then returns an empty path.
        token.SetHex(null, false);
        token.IsRemoved = true;
        _tokens.Remove(token);
        if (destroy)
            token.Object.Destroy();
    }

    public Task<Hex?> GetClosestEmptyHex(Hex center, string instructions) => GetClosestEmptyHex([center], instructions);

    /// <summary>
    /// Each center adds its own closest empty spaces, even if those of another center are nearer:
    /// with one at distance 1 from the first and one at distance 3 from the second, the player may
    /// pick either.
    /// </summary>
    public Task<Hex?> GetClosestEmptyHex(List<Hex> centers, string instructions) =>
        PickHex([.. centers.SelectMany(center => _grid.GetClosestEmptyHexes(center.GetIndex()))], instructions);

    /// <summary>
    /// For a token off the board all the spaces tie, so the player chooses among all of them.
    /// </summary>
    public Task<Hex?> GetClosestHex(BoardToken token, List<Hex> hexes, string instructions) =>
        PickHex(GetClosestHexes(token.GetHex(), hexes), instructions);

    public Task<Hex?> GetMinionSpawnHex(MinionModel minion, CubeIndex fighterLocation, CubeIndex[] spawnLocations)
    {
        var instructions = $"Select the space for {minion.GetMainCard().GetDisplayName()} to enter.";
        // Empty entrances come first, even if a nearer one is occupied: with an occupied one at
        // distance 2 and an empty one at 4, the minion enters at 4. Only when all are occupied
        // does it enter as close as possible to the nearest entrance.
        var hexes = GetClosestHexes(fighterLocation, spawnLocations, true);
        return hexes.Count > 0
            ? PickHex(hexes, instructions)
            : GetClosestEmptyHex(GetClosestHexes(fighterLocation, spawnLocations, false), instructions);
    }

    /// <summary>Items lie under whatever stands on the space; anything else needs an empty one.</summary>
    private async Task<Hex?> GetSpawnHex(CardModel card, CubeIndex location)
    {
        var hex = GetHex(location)!;
        return hex.IsEmpty() || card.GetSpecialType() == CardModel.SpecialType.Item
            ? hex
            : await GetClosestEmptyHex(hex, $"Select the space to place the {card.GetDisplayName()} token.");
    }

    private BoardToken Spawn(
        Hex hex, Action<BoardToken> init, bool effects, SoundManager.Effect sound = SoundManager.Effect.Footstep, bool isBeneath = false)
    {
        // Index 0 puts the token before its siblings in the token area, and null adds it in the
        // usual place.
        var token = _tokenArea.Add(BoardToken.Create(), isBeneath ? 0 : null).Get<BoardToken>()!;
        init(token);
        // Undoes the scale of the board, so badges keep their size: at a scale of 0.5 the badge
        // scale is 2.
        token.SetBadgeScale(1 / Object.Scale.Y);
        token.SetHex(hex, false);
        // Listed only after init and SetHex, so that searches through the list find the token with
        // its type and its space.
        _tokens.Add(token);
        if (effects)
            ShowArrival(token, sound);
        return token;
    }

    private void ShowArrival(BoardToken token, SoundManager.Effect sound)
    {
        _gameManager.GetSoundManager().PlaySound(sound);
        _gameManager.GetVFXManager().ShowEffect(VFXManager.Effect.DustPoof, token);
    }
}
