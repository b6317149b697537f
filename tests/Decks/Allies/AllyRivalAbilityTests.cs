/*
 * Turns what an ability changes into one line of text and compares it with the expected line. Both
 * theories set up the row and then call `Watch`, which notes where the figures stand and what they
 * hold, plays the ability with the answers from `Parse`, and writes down the differences. The text
 * has a fixed order: fighter, ally or rival, boss, minion, and for each the space first, then
 * wounds, tokens, power and cards. Unchanged figures are left out, so a case also fails when the
 * ability touches somebody whom the text does not name.
 */
using static Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Tests;

/// <summary>
/// Every ability on one row of the board, with all that it changes. Each die deals 1 punch; whoever can be hit holds 1 grapple
/// token, which only general damage takes. A number among the answers is a space of the row.
/// </summary>
public sealed class AllyRivalAbilityTests : IDisposable
{
    /// <summary>
    /// The y of the whole row. `Parse` adds it to a number among the answers, and `Watch` leaves it
    /// out of a space it reports, so the cases need only x.
    /// </summary>
    private const int Row = 2;

    private readonly Fight _fight = Fight.Arcade();

    public void Dispose() => _fight.Dispose();

    // The fighter stands on 0 and the ally on 1; the minion stands in the next row, beside the spaces with its number and the next one.
    [Theory]
    [InlineData(Hanzo, 4, 11, "3", "fighter power +1, ally to 3, boss wounds +4")]
    [InlineData(Hanzo, 5, 11, "4", "fighter power +1, ally to 4, boss wounds +3")]
    [InlineData(Isabella, 6, 2, "5", "ally to 5, boss wounds +1, minion wounds +1")]
    [InlineData(Zane, 5, 11, "KICK, DONE, 4", "fighter tokens +1, ally to 4, boss tokens -1")]
    [InlineData(SeraOQuinn, 6, 11, "4", "ally to 4, boss wounds +3")]
    [InlineData(Drago, 5, 11, "4, ATTACK", "ally to 4, boss wounds +2")]
    [InlineData(Drago, 5, 11, "4, DEFENSE", "ally to 4 tokens +1")]
    [InlineData(Drago, 6, 11, "4", "ally to 4 tokens +1")]
    [InlineData(Jin, 5, 4, "4", "ally to 4, boss wounds +2 tokens -1, minion wounds +2 tokens -1")]
    [InlineData(Dmitri, 8, 9, "4", "ally to 4, boss wounds +3, minion tokens -1")]
    [InlineData(AhLong, 2, 3, "3", "ally to 3, boss wounds +3, minion wounds +3")]
    [InlineData(AhLong, 2, 11, "DONE", "boss wounds +3")]
    [InlineData(Juan, 10, 11, "4", "ally to 4, boss wounds +2")]
    [InlineData(Juan, 11, 11, "4", "ally to 4")]
    [InlineData(Jackal, 7, 11, "4, 9", "ally to 4, boss to 9 tokens -1, minion tokens -1")]
    [InlineData(Kemono, 5, 4, "4", "ally to 4, boss wounds +3, minion wounds +3")]
    [InlineData(Shadow, 5, 11, "4, YES", "fighter to 4, ally to 0, boss wounds +2")]
    [InlineData(Shadow, 6, 11, "4, NO", "ally to 4")]
    [InlineData(Anastasia, 10, 11, "4", "ally to 4, boss wounds +2")]
    [InlineData(Darius, 6, 5, "4", "ally to 4, boss wounds +3, minion wounds +3")]
    [InlineData(ProjectX, 5, 6, "4", "ally to 4, boss to 8 tokens -1, minion tokens -1")]
    [InlineData(ShinYokai, 5, 4, "4, ATTACK", "ally to 4, boss wounds +4, minion wounds +4")]
    [InlineData(ShinYokai, 5, 4, "4, HEAL & DEFENSE", "ally to 4 wounds -1 tokens +1")]
    [InlineData(TigerAzules, 5, 8, "4, 8", "ally to 4, boss to 8 wounds +2, minion wounds +1")]
    [InlineData(WanBo, 4, 3, "2", "ally to 2 tokens +1, boss wounds +4, minion wounds +4")]
    [InlineData(WanBo, 3, 11, "2", "ally to 2, boss wounds +4")]
    [InlineData(MaryAnn, 2, 11, "3", "fighter power +1, ally to 3, boss wounds +3")]
    [InlineData(MaryAnn, 5, 11, "4", "ally to 4")]
    [InlineData(Leeta, 7, 11, "6", "ally to 6 tokens +1, boss wounds +2")]
    internal void An_ally_does_what_its_card_says(AllyRivalCard.CardRef kind, int boss, int minion, string answers, string changes)
    {
        // The three numbers are punch, kick and grapple tokens. All this happens before `Watch`
        // takes its first count, so none of it appears in the text.
        _fight.Place(_fight.Fighter, 0, Row).Place(_fight.Enemy, boss, Row).Tokens(_fight.Enemy, 0, 0, 1);
        var tyrone = _fight.Minion(TheCartelCard.CardRef.Tyrone, minion, Row + 1);
        var ally = _fight.Ally(kind, 1, Row);
        // The wound gives a healing ability something to heal: Shin Yokai's second choice shows as
        // "wounds -1", which an unhurt ally could not show.
        _fight.Tokens(tyrone, 0, 0, 1).Wounds(ally, 1);

        // For Tiger Azules the answers "4, 8" become the spaces 4,2 and 8,2. The boss goes from 5
        // to 8 and takes 2 wounds, which gives "boss to 8 wounds +2"; the minion on 8,3 is then
        // beside him and takes 1.
        Assert.Equal(changes, Watch(() => _fight.Exhaust(ally.GetMainCard(), Parse(answers)), ("ally", ally), ("minion", tyrone)));
        // Holds for an ally that declines its move as well, such as Ah Long, who is answered with
        // "DONE" and stays on 1.
        Assert.True(ally.GetMainCard().IsExhausted());
    }

    // The fighter stands on 4.
    [Theory]
    [InlineData(Hanzo, 10, "REMOVE 0, DONE", "fighter wounds +5, rival to 5")]
    [InlineData(Hanzo, 5, "POWER, REMOVE 1", "fighter wounds +3 power -1")]
    [InlineData(Isabella, 9, "", "fighter wounds +2, rival to 5")]
    [InlineData(Isabella, 5, "", "fighter wounds +2 tokens -1, rival to 8 tokens +1")]
    [InlineData(Zane, 8, "DONE", "fighter wounds +2, rival to 5 tokens +2")]
    [InlineData(Zane, 5, "DISCARD", "fighter power -1 cards -1")]
    [InlineData(SeraOQuinn, 9, "", "rival to 6 power +1")]
    [InlineData(SeraOQuinn, 5, "", "fighter wounds +4")]
    [InlineData(Drago, 8, "", "fighter wounds +4, rival to 5")]
    [InlineData(Drago, 9, "", "rival to 6 tokens +1")]
    [InlineData(Jin, 5, "", "fighter wounds +4")]
    [InlineData(Jin, 8, "DONE", "fighter wounds +3, rival to 5 tokens +1")]
    [InlineData(Dmitri, 5, "", "fighter wounds +3, rival to 8")]
    [InlineData(Dmitri, 8, "GRAPPLE, DONE", "fighter wounds +3 tokens -1 power +1")]
    [InlineData(Dmitri, 9, "", "")]
    [InlineData(AhLong, 8, "", "fighter wounds +4, rival to 5")]
    [InlineData(Juan, 5, "", "fighter wounds +3, rival to 7 tokens +1")]
    [InlineData(Juan, 9, "", "rival to 6 tokens +2")]
    [InlineData(Jackal, 5, "", "fighter wounds +3, rival to 8")]
    [InlineData(Jackal, 9, "", "fighter to 7")]
    [InlineData(Kemono, 8, "", "fighter wounds +4, rival to 5 tokens +2")]
    [InlineData(Kemono, 9, "", "rival to 6 tokens +2")]
    [InlineData(Shadow, 10, "3", "fighter wounds +3, rival to 3 tokens +1")]
    [InlineData(Shadow, 11, "", "")]
    [InlineData(Anastasia, 5, "", "fighter wounds +2, rival to 8")]
    [InlineData(Anastasia, 10, "", "fighter wounds +1")]
    [InlineData(Anastasia, 11, "", "rival to 10")]
    [InlineData(Darius, 10, "", "fighter wounds +3, rival to 6 tokens +2")]
    [InlineData(Darius, 9, "", "fighter wounds +3, rival to 5")]
    [InlineData(ProjectX, 8, "DONE", "fighter to 1, rival to 5")]
    [InlineData(ProjectX, 5, "GRAPPLE, DONE", "fighter tokens -1")]
    [InlineData(ShinYokai, 8, "", "fighter wounds +5, rival to 5")]
    [InlineData(ShinYokai, 9, "", "rival to 6 wounds -1 tokens +1")]
    [InlineData(TigerAzules, 8, "", "fighter to 1 wounds +3, rival to 5")]
    [InlineData(WanBo, 6, "", "fighter wounds +5, rival to 5")]
    [InlineData(WanBo, 7, "DONE", "fighter wounds +2, rival to 6")]
    [InlineData(WanBo, 8, "", "rival to 7 tokens +1")]
    [InlineData(MaryAnn, 5, "", "fighter wounds +3, rival to 8")]
    [InlineData(MaryAnn, 10, "", "fighter power -1, rival to 7")]
    internal void A_rival_does_what_its_card_says(AllyRivalCard.CardRef kind, int start, string answers, string changes)
    {
        // The fighter gets one token and one power because some rivals take them or let him spend
        // them; with none, "tokens -1" and "power -1" could not come about. The boss stands far
        // off the row and is named in none of the expected texts, so he must stay as he is.
        _fight.Place(_fight.Fighter, 4, Row).Place(_fight.Enemy, 11, -6).Tokens(_fight.Fighter, 0, 0, 1).Power(_fight.Fighter, 1);
        // A card to lose: Zane, starting beside the fighter, makes him discard it, which shows as
        // "cards -1".
        _fight.Hand(KyoryuCard.CardRef.Shockwave);
        var rival = _fight.Rival(kind, start, Row);
        // As for the allies, a wound that can be healed; Shin Yokai does so from 9.
        _fight.Wounds(rival, 1);

        // Here the rival acts through the fighter's reaction to his threats, not by a direct call.
        // Dmitri from 9 changes nothing, and the expected text is then empty.
        Assert.Equal(changes, Watch(() => _fight.React(_fight.Fighter, Parse(answers)), ("rival", rival)));
        // The turn must go on to the next phase whatever the rival did, even if it did nothing.
        Assert.Equal(FighterModel.Phase.Draw, _fight.Fighter.GetPhase());
    }

    /// <summary>
    /// Splits at comma and space, so "HEAL &amp; DEFENSE" stays one caption. A part that is a whole
    /// number becomes a space of the row, "4" giving 4,2; "REMOVE 0" is no number and stays a
    /// caption. An empty text gives no answers.
    /// </summary>
    private static Answer[] Parse(string answers) =>
        [.. answers.Split(", ", StringSplitOptions.RemoveEmptyEntries).Select(answer => int.TryParse(answer, out var x) ? (Answer)(x, Row) : answer)];

    /// <summary>Plays, and tells what that has changed about the fighter, the character, the boss and whoever else is named.</summary>
    private string Watch(Action play, (string Name, CharacterModel Figure) character, params (string Name, CharacterModel Figure)[] others)
    {
        // The order of this list is the order of the text. A new figure put in elsewhere would
        // break the expected texts of both theories.
        List<(string Name, CharacterModel Figure)> watched = [("fighter", _fight.Fighter), character, ("boss", _fight.Enemy), .. others];
        // `ConvertAll` and the array from `Count` are filled at once. A lazy `Select` would be
        // read only after `play` and would find no difference.
        var before = watched.ConvertAll(one => (Space: _fight.At(one.Figure), Numbers: Count(one.Figure)));
        _fight.Crates();
        _fight.AllDice();
        play();

        // Pairs each figure with its earlier state and reads it again now. On the row a move is
        // written as " to 4"; off the row both coordinates appear, and a figure that has left the
        // board gives " to " with nothing after it. The format puts a sign before the difference:
        // wounds going from 1 to 0 give " wounds -1", from 0 to 3 " wounds +3". Equal values give
        // no text, and a figure without any text is dropped.
        return string.Join(", ",
            from pair in watched.Zip(before)
            let space = _fight.At(pair.First.Figure)
            let move = space == pair.Second.Space ? "" : space?.Y == Row ? $" to {space?.X}" : $" to {space}"
            let numbers = Count(pair.First.Figure).Zip(pair.Second.Numbers, (now, then) =>
                now == then ? "" : $" {now.Name} {now.Value - then.Value:+0;-0}")
            let change = move + string.Concat(numbers)
            where change != ""
            select pair.First.Name + change);

        // Returns the numbers in a fixed order, which `Zip` relies on to compare like with like.
        // Fighters hold their power themselves, the others on their main card. Only fighters have
        // a hand, so the others count 0 cards and never show a change there.
        static (string Name, int Value)[] Count(CharacterModel figure) =>
        [
            ("wounds", figure.GetWounds()), ("tokens", figure.GetDefense()),
            ("power", (figure as FighterModel)?.GetPower() ?? figure.GetMainCard().GetPower()),
            ("cards", (figure as FighterModel)?.GetCardsInHand().Count ?? 0),
        ];
    }
}
