/*
 * Lets the player choose one stage or chance, and previews a chosen stage's board. SelectStage
 * must come first, as it supplies the title screen and the preview image; after that each accepted
 * tap changes the selection, and Reset brings tiles, random slot, continue button and preview in
 * line with it.
 */
using Ostrovane.Ui;

namespace Ostrovane.Frontend;

/// <summary>The last step to a game: the stage, whose board fills the screen behind the tiles once it is chosen.</summary>
internal sealed class StageSelectStep : SelectStep
{
    public const float PreviewShade = 0.59f;

    private Image _previewImage = null!;
    /// <summary>
    /// Random is also the value before anything is chosen; only _isSelected tells that state from a
    /// choice of chance.
    /// </summary>
    private int _selected = Random;
    private bool _isSelected;

    /// <summary>Keeps the tiles readable over the board.</summary>
    internal required Shade _previewShade;

    public void SelectStage(TitleScreen titleScreen, Image previewImage, int stageId)
    {
        // Reset needs the preview image, so the fields are set first. Random as stageId means that
        // nothing is chosen yet.
        _titleScreen = titleScreen;
        _previewImage = previewImage;
        _selected = stageId;
        _isSelected = stageId != Random;
        Reset();
    }

    public void StageClicked(int index)
    {
        // Chance has index -1 and no tile, so the sign is tested before the array is read.
        if (index >= 0 && _tiles[index].IsLocked)
        {
            ShowUnlockInfo(index);
            return;
        }

        // Compares with the old selection, so it must precede the next line. With 3 chosen, a tap
        // on 3 gives it up, while a tap on 5 moves the choice there.
        _isSelected = !_isSelected || index != _selected;
        _selected = index;
        if (_isSelected)
            ShowMoreInfo(index);
        else
            HideMoreInfo();
        Reset();
    }

    public void Reset()
    {
        foreach (var (i, tile) in _tiles.Index())
        {
            tile.IsLocked = !AchievementsModel.GetInstance().IsUnlocked((StageModel.StageId)i);
            tile.IsChosen = _isSelected && _selected == i;
        }
        _selectRandom!.IsChosen = _isSelected && _selected == Random;
        _frame.ContinueButton.Active = _isSelected;
        ShowPreview(_isSelected && _selected != Random ? (StageModel.StageId)_selected : null);
    }

    public override void NextStep()
    {
        _frame.ContinueButton.Active = false;
        _titleScreen.CompleteStageStep(_selected);
    }

    public override void PreviousStep()
    {
        _frame.ContinueButton.Active = false;
        _titleScreen.GoBackFromStageStep();
    }

    public override MoreInfoBox.SelectionType GetMoreInfoType() => MoreInfoBox.SelectionType.Stage;

    protected override CharacterSelectStep.Usage GetUnlockType() => CharacterSelectStep.Usage.Stages;

    protected override void Clicked(int index) => StageClicked(index);

    private void ShowPreview(StageModel.StageId? stage)
    {
        _previewImage.Active = _previewShade.Active = stage != null;
        _previewImage.Sprite = stage == null ? null : Resources.Load<Sprite>($"Sprites/Boards/{stage}");
    }
}
