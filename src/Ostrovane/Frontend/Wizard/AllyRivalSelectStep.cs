/*
 * Lets the player hand out characters to the fighters, for allies or for rivals depending on
 * _isAllies. AssignAlliesRivals must come first: it takes over the lists, labels the tiles and
 * draws the state. A tap on a tile goes through SetNextFighterAllyRival, while a drop on a row or
 * a click on it goes straight to SetFighterAllyRival; both end in Reset, which redraws rows and
 * tiles from the two lists. NextStep passes the list of the current side to the title screen.
 */
using Ostrovane.Art;
using Ostrovane.Ui;

namespace Ostrovane.Frontend;

/// <summary>The step that gives each fighter an ally, and once more a rival: taps fill the fighters in turn, a drag picks one.</summary>
internal sealed class AllyRivalSelectStep : WizardStep
{
    public const int NONE = AllyRivalModel.NONE;
    public const int RANDOM = AllyRivalModel.RANDOM;

    private const int Columns = 7;

    private List<int> _fighterIds = [];

    // By fighter; empty until the first one is given somebody.
    private List<int> _allyIds = [];
    /// <summary>
    /// When the caller passes a list, it is kept and edited in place, so the caller sees each
    /// change at once.
    /// </summary>
    private List<int> _rivalIds = [];
    private int _nextFighter;
    private bool _isAllies;

    internal required FighterRoster _roster;

    /// <summary>By character; the last one is chance.</summary>
    internal required FaceTile[] _tiles;
    internal required TapeButton _viewCardsButton;
    internal string _cardsPopupPrefab = "Prefabs/Dialogs/CardsPreviewPopup";

    /// <summary>The character that the player is dragging.</summary>
    public int Dragged { get; set; } = NONE;

    private static IEnumerable<int> Characters => Enumerable.Range(0, AllyRivalCard.DisplayNames.Length);

    /// <summary>
    /// Both sides share the same code by editing this list; the other one is only read, to hide its
    /// characters.
    /// </summary>
    private List<int> Assigned => _isAllies ? _allyIds : _rivalIds;

    public static SceneObject Create()
    {
        var frame = new StepFrame("");
        var viewCards = new TapeButton("VIEW CARDS", "CardsPlaying") { Kind = ButtonKind.Other, CaptionSize = 28 };
        frame.AddButton(viewCards, -302, 214);
        var roster = new FighterRoster { Position = (-426, 0) };
        FaceTile[] places = [.. Characters.Append(RANDOM).Select((id, index) => CreateTile(index).ShowEmpty(GetName(id)))];
        // A second set of tiles lies exactly over the empty places, so a place with its name stays
        // visible when its tile is hidden or dragged away. Index 8, for example, is column 1 of
        // row 1: x = 118.5 - 121 = -2.5 and y = 172 - 172 = 0.
        FaceTile[] tiles = [.. places.Select((_, index) => CreateTile(index))];

        return new SceneObject
        {
            Stretch = true,
            Children = [frame, roster, .. places, new SceneObject { Children = tiles }],
            Components = [new AllyRivalSelectStep { _frame = frame, _roster = roster, _tiles = tiles, _viewCardsButton = viewCards }],
        };

        static FaceTile CreateTile(int index) =>
            new(Tiles.Small) { Position = (index % Columns * 118.5f - 121, 172 - index / Columns * 172) };
    }

    /// <summary>Takes both lists: a character that is used on one side is not to be had on the other.</summary>
    public void AssignAlliesRivals(TitleScreen titleScreen, List<int> fighterIds, List<int>? allyIds, List<int>? rivalIds, bool isAllies)
    {
        _titleScreen = titleScreen;
        _fighterIds = fighterIds;
        _allyIds = allyIds ?? [];
        _rivalIds = rivalIds ?? [];
        _isAllies = isAllies;

        if (isAllies)
            _frame.ShowHeading("ALLIES", "To decrease the challenge, choose up to 1 Ally per Fighter");
        else
            _frame.ShowHeading("RIVALS", "To increase the challenge, choose up to 1 Rival per Fighter");
        _roster.Show(fighterIds);
        // The pairing relies on _tiles having the order that Create gave it: the characters by id,
        // then RANDOM.
        foreach (var (tile, id) in _tiles.Zip(Characters.Append(RANDOM)))
            Offer(tile, id);
        Reset();
    }

    public override void Start()
    {
        base.Start();
        _viewCardsButton.OnClick = () => Do(() => ViewCards().Forget());
        // A click on a row takes its character away again, and the same row accepts drops.
        foreach (var (index, row) in _roster.Rows.Index())
        {
            row.OnClick = () => Do(() => SetFighterAllyRival(index, NONE));
            row.Add(new AllyRivalDragTarget(this, index));
        }
    }

    /// <summary>Gives the character to the fighter whose turn it is; after the last one the first is next again.</summary>
    public void SetNextFighterAllyRival(int allyRivalId)
    {
        if (IsLocked(allyRivalId))
        {
            ShowUnlockInfo(allyRivalId);
            return;
        }

        var fighterIndex = _nextFighter;
        // Moves on before the assignment, because the Reset in there already marks the next row.
        // With three fighters the taps go to 0, 1, 2 and 0 again. At least one fighter is needed,
        // or the remainder divides by zero.
        _nextFighter = (_nextFighter + 1) % _fighterIds.Count;
        SetFighterAllyRival(fighterIndex, allyRivalId);
    }

    /// <summary>A fighter who is left without anybody is filled next.</summary>
    public void SetFighterAllyRival(int fighterIndex, int allyRivalId)
    {
        HideUnlockInfo();
        HighlightFighter(fighterIndex, false);
        // Fills the list up to one entry for each fighter, so that any row can be set first: with
        // three fighters and an empty list, a drop on the last row gives NONE, NONE and the
        // character. A list longer than the fighters would make Repeat throw.
        Assigned.AddRange(Enumerable.Repeat(NONE, _fighterIds.Count - Assigned.Count));
        Assigned[fighterIndex] = allyRivalId;
        if (allyRivalId == NONE)
            _nextFighter = fighterIndex;
        Reset();
    }

    public void HighlightFighter(int fighterIndex, bool highlight) => _roster.Rows[fighterIndex].IsHighlighted = highlight;

    public void Reset()
    {
        foreach (var (index, row) in _roster.Rows.Index())
        {
            // The list may still be shorter than the rows; a row without an entry counts as NONE.
            var id = index < Assigned.Count ? Assigned[index] : NONE;
            if (id == NONE)
                row.Assigned.ShowEmpty("NONE");
            else
                row.Assigned.Show(GetFace(id), GetName(id));
            row.Assigned.IsNext = index == _nextFighter;
        }

        // A character in either list loses its tile, and one that was replaced gets it back here.
        // RANDOM is not among Characters, so its tile stays and can be given to several fighters.
        foreach (var id in Characters)
            _tiles[id].Active = !_allyIds.Contains(id) && !_rivalIds.Contains(id);
    }

    /// <summary>Shows this side of everybody who can be chosen.</summary>
    public Task ViewCards()
    {
        HideUnlockInfo();
        var gameManager = _titleScreen.GetGameManager();
        List<CardModel> cards = [.. Characters.Where(id => !IsLocked(id)).Select(id => new AllyRivalCard(gameManager, id, _isAllies))];
        return gameManager.CreateUICanvasObject(_cardsPopupPrefab).Get<CardsPreviewPopup>()!
            .PreviewCards(gameManager, cards, showShader: true, isEdit: false);
    }

    public override void NextStep()
    {
        if (_isAllies)
            _titleScreen.CompleteAlliesStep(_allyIds);
        else
            _titleScreen.CompleteRivalsStep(_rivalIds);
    }

    public override void PreviousStep()
    {
        if (_isAllies)
            _titleScreen.GoBackFromAlliesStep();
        else
            _titleScreen.GoBackFromRivalsStep();
    }

    protected override CharacterSelectStep.Usage GetUnlockType() => CharacterSelectStep.Usage.AlliesRivals;

    protected override bool IsOnLeftHalf(int index) => _tiles[index].WorldPosition.X <= 0;

    /// <summary>
    /// RANDOM is tested first because it stands for no character and has no achievement to look up.
    /// </summary>
    private static bool IsLocked(int id) => id != RANDOM && !AchievementsModel.GetInstance().IsUnlocked((AllyRivalCard.CardRef)id);

    private static string GetFace(int id) => id == RANDOM ? Tiles.Chance : $"{(AllyRivalCard.CardRef)id}";

    private static string GetName(int id) => id == RANDOM ? "RANDOM" : AllyRivalCard.DisplayNames[id];

    private void Offer(FaceTile tile, int id)
    {
        tile.Show(GetFace(id), GetName(id), IsLocked(id));
        tile.HitTarget = true;
        tile.OnClick = () => Do(() => SetNextFighterAllyRival(id));
        tile.Add(new ButtonSound());
        // A locked tile can still be tapped, which explains how to unlock it, but it cannot be
        // dragged. That matters because a drop calls SetFighterAllyRival, which does not check the
        // lock.
        if (!IsLocked(id))
            tile.Add(new AllyRivalDraggable(this, id));
    }
}
