namespace Ostrovane.Ui;

/// <summary>Announces a fighter who can be chosen from now on.</summary>
internal class FighterUnlock : Component
{
    internal required Image _image;
    internal required Label _text;

    public void Show(int fighterId)
    {
        _text.Text = FighterModel.DisplayNames[fighterId] + " fighter unlocked!";
        _image.Sprite = Resources.Load<Sprite>($"Sprites/Tokens/Fighters/{(FighterModel.FighterId)fighterId}");
    }
}
