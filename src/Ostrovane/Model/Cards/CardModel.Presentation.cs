namespace Ostrovane.Model;

/// <summary>What all decks put their printed rules together from, and how their effects are seen and heard.</summary>
internal partial class CardModel
{
    /// <summary>The sections of a rule text; a null one is left out.</summary>
    protected static string Sections(params IEnumerable<string?> sections) =>
        string.Join(RULE_TEXT_HR, sections.Where(section => section != null));

    /// <summary>One picture for each attack die.</summary>
    protected static string Dice(int count) => string.Concat(Enumerable.Repeat("<sprite=0/>", count));

    /// <summary>The same with a blank from die to die.</summary>
    protected static string SpacedDice(int count) => string.Join(' ', Enumerable.Repeat(Dice(1), count));

    /// <summary>A number that only a running game can give; a card outside one shows its preview.</summary>
    protected int LiveCount(Func<int> count, int preview) => _gameManager.IsGameInProgress() ? count() : preview;

    protected void PlaySound(SoundManager.Effect sound) => _gameManager.GetSoundManager().PlaySound(sound);

    protected void PlaySound(FighterModel fighter, SoundManager.Voice voice) => _gameManager.GetSoundManager().PlaySound(fighter, voice);

    protected void ShowEffect(VFXManager.Effect effect, BoardToken? token) => _gameManager.GetVFXManager().ShowEffect(effect, token);

    protected void ShowEffect(VFXManager.Effect effect, Hex space) => _gameManager.GetVFXManager().ShowEffect(effect, space);

    protected void ShowEffect(VFXManager.Effect effect, List<BoardToken> tokens) => _gameManager.GetVFXManager().ShowEffect(effect, tokens);
}
