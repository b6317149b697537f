/*
 * Shows one board token as a small tile with face, health, defense and a mark for having acted.
 * Create builds the parts and hands them to the component; CharactersSummaryNav then calls
 * SetToken for the content and SetWidth for the arrangement at each refresh. A tap on the tile
 * shows the token in the column. Whether a character has acted is worked out from the turn, the
 * fighter's phase and the state of the character's main card.
 */
using Ostrovane.Art;

namespace Ostrovane.Ui;

/// <summary>A character in one glance: its token, health and defense, and whether it has acted in this round.</summary>
internal class CharacterSummary : Component
{
    /// <summary>
    /// CharactersSummaryNav keeps the width between these two limits; a row that is still too long
    /// at the narrowest is scaled down as a whole.
    /// </summary>
    public const float Widest = 125;
    public const float Narrowest = 58;
    public const float Height = 80;

    private const float Badge = 32;

    /// <summary>
    /// The token shown last, which a tap opens. Null until SetToken, and then ShowInNav does
    /// nothing.
    /// </summary>
    private BoardToken? _token;

    internal required SummaryTile _backgroundImage;
    internal required SceneObject _activatedImage;
    internal required SceneObject _highlightImage;
    internal required Image _tokenImage;
    internal required SceneObject _defenseImage;
    internal required Label _defenseText;
    internal required SceneObject _healthImage;
    internal required Label _healthText;

    public static SceneObject Create()
    {
        var tile = new SummaryTile { Components = [Clickable.Tapped()] };
        // The face takes no hits, so that a tap on it reaches the tile with the Clickable.
        var token = new Image { HitTarget = false, KeepAspect = true };
        SceneObject lit = new SummaryFrame(), acted = new ActedMark();
        SceneObject heart = new BoardSign(BoardSigns.Health), shield = new BoardSign(BoardSigns.Defense);
        Label health = Number(), defense = Number();
        return new SceneObject
        {
            Anchor = (0, 0.5f),
            Children = [tile, lit, token, acted, heart, health, shield, defense],
            Components =
            [
                new CharacterSummary
                {
                    _backgroundImage = tile, _activatedImage = acted, _highlightImage = lit, _tokenImage = token,
                    _defenseImage = shield, _defenseText = defense, _healthImage = heart, _healthText = health,
                },
            ],
        };

        static Label Number() => new() { FontSize = 18, Weight = 900, FontWidth = 75 };
    }

    /// <summary>The numbers stand beside the face; in a crowded row they stand under it.</summary>
    public void SetWidth(float width)
    {
        var isWide = width >= 100;
        // At width 125 the face is 74 wide and the signs stand at x 81 and 79. At 58 the face
        // fills the width and the signs stand below at x -1 and 27, overlapping by 4.
        var (margin, face) = isWide ? (7, 74) : (3, Math.Min(width, 62));
        Object.Size = (width, Height);
        _backgroundImage.At(margin, 8, width - 2 * margin, 68);
        // Reaches 2 beyond the tile on each side, which leaves a rim visible around it.
        _highlightImage.At(margin - 2, 6, width - 2 * margin + 4, 72);
        Vector corner = isWide ? (margin - 2, 5) : ((width - face) / 2, 2);
        _tokenImage.At(corner.X, corner.Y, face, face);
        // 0.16 + 0.68 + 0.16 makes 1, so the mark is centred on the face.
        _activatedImage.At(corner.X + face * 0.16f, corner.Y + face * 0.16f, face * 0.68f, face * 0.68f);
        Put(_healthImage, _healthText, isWide ? (width - Badge - 12, 11) : (width / 2 - Badge + 2, 47));
        Put(_defenseImage, _defenseText, isWide ? (width - Badge - 14, 43) : (width / 2 - 2, 47));

        static void Put(SceneObject sign, Label number, Vector place)
        {
            sign.At(place.X, place.Y, Badge, Badge);
            number.At(place.X, place.Y, Badge, Badge - 2);
        }
    }

    /// <summary>
    /// A view is reused for whichever token now has its place in the row, so the click, face and
    /// marks are set again each time.
    /// </summary>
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
            // Shield and number both disappear at zero defense, while health is shown even at
            // zero.
            _defenseImage.Active = _defenseText.Active = character.GetDefense() > 0;
        }
        _activatedImage.Active = HasActed(gameManager, token);
    }

    public void ShowInNav() => _token?.ShowInNav();

    private static bool HasActed(GameManager gameManager, BoardToken token)
    {
        var character = token.GetCharacter();
        var mainCard = character?.GetMainCard();
        // Null without a main card or when the card is not assigned to a fighter. Minions, rivals
        // and allies then fall through to false.
        var fighter = mainCard?.GetAssignedCharacter() as FighterModel;
        // A fighter is done when its phase is complete, the boss during the stage's turn. An
        // exhausted ally counts only once its fighter's round has started.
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

    /// <summary>
    /// While the fighter reacts, its place in the area decides: with 2 as the next reaction, the
    /// cards at 0 and 1 have reacted and the one at 2 has not.
    /// </summary>
    private static bool HasReacted(FighterModel fighter, CardModel card) => fighter.GetPhase() switch
    {
        FighterModel.Phase.Draw or FighterModel.Phase.Complete => true,
        FighterModel.Phase.React => card.GetAssignedArea()?.IndexOf(card) < fighter.GetNextReaction(),
        _ => false,
    };
}
