/*
 * Fills an info sheet with the name, emblem and text of one entry, and reacts to its button.
 * ShowInfo notes the title screen and the kind of entry, then hands Show to ShowAt, which runs it
 * at once if the box already stands on that side, or else when it next comes in. The stored index
 * and kind later tell ViewDeck what to open: a deck preview or, for a challenge, a choice of
 * completed parts to replay.
 */
using Ostrovane.Art;
using Ostrovane.Ui;

namespace Ostrovane.Frontend;

/// <summary>Describes the entry that was tapped last, and lets the player look through its deck.</summary>
internal sealed class MoreInfoBox : SideBox
{
    public enum SelectionType { Fighter, Enemy, Stage, Hero, Challenge }

    private int _index;
    private SelectionType _selectionType;

    internal required TapeButton _viewDeckButton;

    public static SceneObject Create()
    {
        // The same button becomes a child of the sheet and a field of the component, which sets
        // its click and caption. SideBox looks up CardReveal and Clickable on this object, so both
        // have to be among the components.
        var button = new DialogButton("VIEW DECK", "CardsPlaying", 27, ButtonKind.Other);
        return new InfoSheet(room: 200)
        {
            Active = false,
            Children = [button.AtFoot(22, 18, 278, 48)],
            Components = [new CardReveal(), new Clickable(), new MoreInfoBox { _viewDeckButton = button }],
        };
    }

    public override void Start()
    {
        base.Start();
        _viewDeckButton.OnClick = ViewDeck;
    }

    public void ShowInfo(TitleScreen titleScreen, int index, SelectionType selectionType, bool isRight)
    {
        // Both fields are set before ShowAt, because Show reads the kind from its field and may
        // run immediately.
        _titleScreen = titleScreen;
        _selectionType = selectionType;
        ShowAt(isRight, () => Show(index));
    }

    public void Show(int index)
    {
        _index = index;
        switch (_selectionType)
        {
            case SelectionType.Enemy:
                // The first boss gives the emblem, while the colour comes from the enemy's own id.
                var boss = Cast.Find(EnemyModel.BossDisplayNames[(int)EnemyModel.Bosses[index][0]]);
                Sheet.Show(EnemyModel.DisplayNames[index], boss.Emblem, Cast.FactionSpot(((EnemyModel.EnemyId)index).ToString()),
                    EnemyModel.MoreInfo[index]);
                Sheet.ShowRating("COMPLEXITY", EnemyModel.Complexity[index]);
                break;
            case SelectionType.Stage:
                var look = StageLook.Of((StageModel.StageId)index);
                Sheet.Show(StageModel.DisplayNames[index], look.Emblem, look.Spot.Paler(0.2f), StageModel.MoreInfo[index]);
                Sheet.ShowRating("COMPLEXITY", StageModel.Complexity[index]);
                break;
            case SelectionType.Challenge:
                Sheet.Show(ChallengesManager.DisplayNames[index], "Trophy", Inks.Success, ChallengesManager.MoreInfo[index]);
                Sheet.ShowRating("DIFFICULTY RATING", ChallengesManager.Difficulty[index]);
                _viewDeckButton.Caption = "REPLAY";
                // Without a completed part there is nothing to replay, so the button is hidden.
                _viewDeckButton.Active = ChallengesManager.GetInstance().GetCompletedParts(index) > 0;
                break;
            // Fighters and heroes share this case, since a hero story has the id of its fighter.
            default:
                var who = Cast.Find(FighterModel.DisplayNames[index]);
                Sheet.Show(who.Name, who.Emblem, who.Spot, FighterModel.MoreInfo[index]);
                Sheet.ShowRating("COMPLEXITY", FighterModel.Complexity[index]);
                break;
        }
    }

    public void ViewDeck()
    {
        // This only starts the box moving out; the index and kind remain and are read below.
        HideInfo();
        if (_selectionType == SelectionType.Challenge)
        {
            ReplayChallenge().Forget();
            return;
        }

        var gameManager = _titleScreen.GetGameManager();
        var story = _selectionType == SelectionType.Hero ? StoriesManager.GetInstance().GetHeroStory(_index) : null;
        // A hero story supplies its own first fighter. For a plain fighter the story is null, so a
        // new model is made from the index.
        CharacterModel owner = _selectionType switch
        {
            SelectionType.Enemy => new EnemyModel(gameManager, (EnemyModel.EnemyId)_index),
            SelectionType.Stage => new StageModel(gameManager, (StageModel.StageId)_index),
            _ => story?.InitFighters()[0] ?? new FighterModel(gameManager, (FighterModel.FighterId)_index),
        };
        gameManager.PreviewDeck(owner, story, true).Forget();
    }

    /// <summary>Lets the player pick one of the parts that are completed, and starts it.</summary>
    private async Task ReplayChallenge()
    {
        var gameManager = _titleScreen.GetGameManager();
        var challenges = ChallengesManager.GetInstance();
        // Parts count from 0: with two completed, cards for parts 0 and 1 are offered.
        var parts = Enumerable.Range(0, challenges.GetCompletedParts(_index))
            .Select(part => (CardModel)challenges.CreateCard(_index, part, false)).ToList();
        var picker = gameManager.CreateUICanvasObject(gameManager.GetCardsCustomActionPopupPrefab()).Get<CardsCustomActionPopup>()!;
        await picker.ZoomCardsAction(gameManager, parts, 0, 1, true, "Choose the challenge to replay.", "REPLAY", false, (card, _) =>
        {
            _titleScreen.CompleteChallengeStep(_index, card.GetId());
            return Task.CompletedTask;
        });
    }
}
