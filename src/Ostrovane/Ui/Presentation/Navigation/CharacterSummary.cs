using Ostrovane.Art;

namespace Ostrovane.Ui;

/// <summary>A character in one glance: its token, health and defense, and whether it has acted in this round.</summary>
internal class CharacterSummary : Component
{
    private BoardToken? _token;

    internal required SummaryTile _backgroundImage;
    internal required SceneObject _activatedImage;
    internal required SceneObject _highlightImage;
    internal required Image _tokenImage;
    internal required SceneObject _defenseImage;
    internal required Label _defenseText;
    internal required Label _healthText;

    public void SetToken(GameManager gameManager, BoardToken token)
    {
        _token = token;
        _backgroundImage.Get<Clickable>()!.SetOnClick(ShowInNav);
        _tokenImage.Sprite = token.GetSprite();
        _highlightImage.Active = token.IsHighlighted();
        if (token.GetCharacter() is { } character)
        {
            _backgroundImage.Spot = Cast.Find(character is EnemyModel enemy ? enemy.GetBossDisplayName() : character.GetDisplayName()).Spot;
            _healthText.Text = $"{character.GetHealth()}";
            _defenseText.Text = $"{character.GetDefense()}";
            _defenseImage.Active = _defenseText.Active = character.GetDefense() > 0;
        }
        _activatedImage.Active = HasActed(gameManager, token);
    }

    public void ShowInNav() => _token?.ShowInNav();

    private static bool HasActed(GameManager gameManager, BoardToken token)
    {
        var character = token.GetCharacter();
        var mainCard = character?.GetMainCard();
        var fighter = mainCard?.GetAssignedCharacter() as FighterModel;
        return token.GetTokenType() switch
        {
            BoardToken.TokenType.Fighter => character is FighterModel { } own && own.GetPhase() == FighterModel.Phase.Complete,
            BoardToken.TokenType.Boss => gameManager.GetTurn() == GameManager.Turn.Stage,
            BoardToken.TokenType.Minion or BoardToken.TokenType.Rival when fighter != null =>
                mainCard!.IsExhausted() || HasReacted(fighter, mainCard),
            BoardToken.TokenType.Ally when fighter != null =>
                mainCard!.IsExhausted() && fighter.GetPhase() != FighterModel.Phase.NotStarted,
            _ => false,
        };
    }

    private static bool HasReacted(FighterModel fighter, CardModel card) => fighter.GetPhase() switch
    {
        FighterModel.Phase.Draw or FighterModel.Phase.Complete => true,
        FighterModel.Phase.React => card.GetAssignedArea()?.IndexOf(card) < fighter.GetNextReaction(),
        _ => false,
    };
}
