/*
 * Guards the painting of the window: a partial redraw has to look like a whole one, unchanged
 * cards must keep their pictures, and a rehearsal must run without failures or files. The central
 * test plays a round with a Watcher in the scene, whose Update draws each frame twice, once with a
 * lasting renderer and once with a new one, and collects the differences as text. The test reads
 * the Watcher's count and faults only after the round is over.
 */
using System.Numerics;
using static Ostrovane.Decks.KyoryuCard.CardRef;

namespace Ostrovane.Tests;

/// <summary>The window paints only what has changed. Whatever paints beyond its bounds is cut off there, or leaves traces.</summary>
public sealed class RedrawTests
{
    [Fact]
    public void Over_a_played_round_a_partial_redraw_equals_a_whole_one()
    {
        using var fight = Fight.Arcade().LeaveToChance();
        SettingsModel.GetInstance().SetSpeedCardDrawnClick(true);
        fight.Place(fight.Fighter, 4, 0).Place(fight.Enemy, 5, 0).Tokens(fight.Fighter, 2, 2, 2).Turn(fight.Fighter, FighterModel.Phase.NotStarted);
        var watcher = new Watcher();
        // As a component in the scene the watcher is updated along with the game, so it has to be
        // added before the first button is pressed.
        fight.Screen.Host.Scene.Root.Add(watcher);

        fight.Game.ResetNav(true);
        fight.Screen.Tap("START TURN").Advance(1.2f).Tap("TAP TO CONTINUE");
        fight.Run(Task.CompletedTask);
        fight.Run(fight.Fighter.AddPower(fight.Fighter.GetChargeValue()));
        fight.Play(fight.Hand(Kanketsusen));
        // Chance decides which of these captions come up, so those not on the screen are passed
        // over. Some stand twice because they can be needed twice.
        foreach (var caption in new[] { "COMPLETE", "REACT", "DRAW CARD", "ENEMY TURN", "ACTIVATE", "ACTIVATE", "DRAW CARD" })
            if (fight.Screen.IsOnScreen(caption))
                fight.Press(caption);

        Assert.Equal(2, fight.Game.GetRound());
        // Without a lower limit the test would also pass if the watcher had hardly drawn anything.
        Assert.InRange(watcher.Frames, 100, int.MaxValue);
        Assert.True(watcher.Faults.Count == 0, string.Join("; ", watcher.Faults));
    }

    [Fact]
    public void A_refresh_that_changes_nothing_paints_no_card_again()
    {
        using var fight = Fight.Arcade();
        for (var i = 0; i < 6; i++)
            fight.Fighter.AddCardToHand(fight.Fighter.GetDeck().DrawCardAtIndex(fight.Game, true, 0));
        // The first refresh sets the standard, and the second has to find the same looks in the
        // same order. The check between them rules out two empty lists.
        var before = Refresh();
        Assert.NotEmpty(before);
        Assert.Equal(before, Refresh());

        int[] Refresh()
        {
            fight.Game.ResetNav(true);
            // The picture itself is thrown away. Taking it makes the scene paint, so the looks are
            // read after painting.
            ScreenCapture.Take().Dispose();
            return [.. fight.Screen.Host.Scene.Root.AllInChildren<Flattened>().Where(kept => kept.IsVisible).Select(kept => kept.Look)];
        }
    }

    [Fact]
    public void The_rehearsal_reaches_the_table_and_writes_no_file()
    {
        using var test = new Engine.TestHost();
        Rehearsal.Play(test.Host);

        Assert.True(GameManager.Find().IsGameStarted());
        Assert.Empty(test.Failures);
        Assert.Empty(Directory.GetFileSystemEntries(test.Folder));
    }

    /// <summary>Draws every frame as the window does, and holds it against a whole picture.</summary>
    private sealed class Watcher : Component, IUpdate
    {
        /// <summary>What moves is drawn from bitmaps of a similar size, which differ a little.</summary>
        private const int Tolerance = 100;

        /// <summary>
        /// This renderer and the bitmap _shown live through all frames, so a region wrongly left
        /// unpainted stays visible in _shown. The picture in _whole comes from a new renderer each
        /// time, which has no earlier frame to build on.
        /// </summary>
        private readonly Renderer _renderer = new(Host.Current.Scene);
        private readonly SKBitmap _shown = NewPicture();
        private readonly SKBitmap _whole = NewPicture();
        /// <summary>
        /// Objects of the same type, size and text are measured only once, which spares painting
        /// each of them in each frame.
        /// </summary>
        private readonly HashSet<(Type, float, float, string?)> _measured = [];

        public int Frames { get; private set; }

        public List<string> Faults { get; } = [];

        public void Update(float seconds)
        {
            using SKCanvas shown = new(_shown), whole = new(_whole);
            // An empty result means that nothing was painted. Such updates are neither counted nor
            // compared.
            if (_renderer.Draw(shown, Host.Current.Scene.Pixels).IsEmpty)
                return;

            Frames++;
            new Renderer(Host.Current.Scene).Draw(whole, Host.Current.Scene.Pixels);
            ReadOnlySpan<byte> a = _shown.GetPixelSpan(), b = _whole.GetPixelSpan();
            var at = a.CommonPrefixLength(b);
            // Equal stretches are skipped in one go, and a byte within the tolerance is stepped
            // over. If byte 40 differs slightly and the next 10 are equal, the search goes on at
            // 40 + 1 + 10 = 51. It reaches the end only if no byte differs too much.
            while (at < a.Length && Math.Abs(a[at] - b[at]) <= Tolerance)
                at += 1 + a[(at + 1)..].CommonPrefixLength(b[(at + 1)..]);
            if (at < a.Length)
                Faults.Add($"frame {Frames} at {at / 4 % _shown.Width},{at / 4 / _shown.Width}");

            // This has to follow the comparison, because Spills wipes the bitmap _whole and paints
            // on it.
            foreach (var entry in DisplayList.Of(Host.Current.Scene).ToList())
            {
                var (part, text) = (entry.Object, TestGame.TextOf(entry.Object));
                if (_measured.Add((part.GetType(), part.Width, part.Height, text)) && Spills(whole, entry))
                    Faults.Add($"{part.GetType().Name} {text} paints beyond its bounds");
            }
        }

        public override void OnDestroy()
        {
            _shown.Dispose();
            _whole.Dispose();
        }

        /// <summary>A cut shows only when something beside the object changes, which this round may never do.</summary>
        private bool Spills(SKCanvas canvas, DisplayEntry entry)
        {
            // World coordinates start in the middle with Y upwards, pixels at the top left with Y
            // downwards. In a picture of 1334 x 750 the point (0, 375) becomes (667, 0).
            var toPixels = Matrix3x2.CreateScale(1, -1) * Matrix3x2.CreateTranslation(_whole.Width / 2f, _whole.Height / 2f);
            canvas.Clear();
            canvas.Save();
            // Difference keeps the bounds out of the clip, so only what is painted outside them
            // reaches the cleared bitmap. Any byte that is not zero is then a spill.
            canvas.ClipRect(entry.Bounds(toPixels, Renderer.Overlap), SKClipOperation.Difference);
            Renderer.DrawEntry(canvas, entry, toPixels);
            canvas.Restore();
            return _whole.GetPixelSpan().ContainsAnyExcept((byte)0);
        }

        private static SKBitmap NewPicture() => new(Host.Current.Scene.Pixels.Width, Host.Current.Scene.Pixels.Height);
    }
}
