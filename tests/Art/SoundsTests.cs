/*
 * Renders every recipe in sounds.txt and measures the samples. The paths in the book are first
 * held against those the game's enums lead to. Then clips are checked for likeness, loudness,
 * length, ends and share of high and low tones, and the theme for its seam and its beginning. The
 * rendered sounds are shared by the tests through All, so nothing may change those arrays; Filter
 * and HalfOctave work on copies.
 */
namespace Ostrovane.Tests.Art;

/// <summary>Every sound that the game can ask for, by its path.</summary>
public sealed class SoundsTests
{
    private const string Theme = "Audio/Music/OstrovaneTheme";

    /// <summary>What is deeper, a small loudspeaker hardly plays.</summary>
    private const float LaptopBottom = 300;

    private static readonly RecipeBook Book = new(ArtFiles.Lines("sounds.txt"));

    /// <summary>
    /// Rendered once, in parallel, when a test first asks for it. An exception in any recipe
    /// therefore fails every test that uses the sounds.
    /// </summary>
    private static readonly Lazy<Dictionary<string, float[]>> All =
        new(() => Book.Paths.AsParallel().ToDictionary(path => path, path => Make(path)));

    /// <summary>
    /// Render gives a sequence, and its last entry is the finished sound.
    /// </summary>
    private static float[] Make(string path) => Book.Render(path).Last()!;

    [Fact]
    public void Everything_that_the_game_can_name_has_a_recipe()
    {
        using var test = new Engine.TestHost();
        List<string?> paths = [Theme];
        // Some names stand for one of three sounds.
        for (var draw = 0; draw < 30; draw++)
        {
            // If the three are equally likely, thirty draws miss a given one with a chance of
            // (2/3)^30, about five in a million.
            paths.AddRange(ValuesOf<SoundManager.Effect>().Skip(1).Select(SoundManager.GetResourcePath));
            foreach (var profile in ValuesOf<SoundManager.VoiceProfile>())
                paths.AddRange(ValuesOf<SoundManager.Voice>().Select(voice => SoundManager.GetResourcePath(profile, voice)));
        }
        paths.AddRange(ValuesOf<SoundManager.DeathOnly>().Skip(1).Select(SoundManager.GetResourcePath));
        foreach (var profile in ValuesOf<SoundManager.AnnouncerProfile>())
            paths.AddRange(ValuesOf<SoundManager.Announcement>().Select(line => SoundManager.GetResourcePath(profile, line)));
        paths.AddRange(ValuesOf<SoundManager.UIAudio>().Skip(1).Select(sound => $"Audio/UI/{sound}"));

        // Works both ways: a name without a recipe fails, and so does a recipe that no name leads
        // to.
        Assert.Equal(Book.Paths.Order(), paths.Distinct().Order());

        static T[] ValuesOf<T>() where T : struct, Enum => Enum.GetValues<T>();
    }

    /// <summary>
    /// Renders the sound anew and holds it against the stored one, sample by sample.
    /// </summary>
    [Fact]
    public void A_sound_is_the_same_every_time() => Assert.All(["Audio/Effects/Hit/ElectricPunch", "Audio/Voices/Male4/Medium1"],
        path => Assert.Equal(All.Value[path], Make(path)));

    /// <summary>Chance makes the samples of any two differ, so it is their course in time and pitch that is compared.</summary>
    [Fact]
    public void No_two_clips_sound_alike()
    {
        var courses = All.Value.Where(clip => clip.Key != Theme).Select(clip => (Path: clip.Key, Course: CourseOf(clip.Value))).ToList();

        // The difference runs from 0 for equal courses to 1 for courses that share nothing: (3, 1)
        // and (2, 2) give 2 / 8 = 0.25. Ordinal order takes each pair once and no clip with
        // itself.
        Assert.Empty(
            from one in courses
            from other in courses
            where string.CompareOrdinal(one.Path, other.Path) < 0
            let difference = one.Course.Zip(other.Course, (a, b) => Math.Abs(a - b)).Sum() / (one.Course.Sum() + other.Course.Sum())
            where difference < 0.08
            select $"{one.Path} and {other.Path}: {difference:0.000}");
    }

    [Fact]
    public void Every_clip_is_clean_and_as_loud_and_long_as_its_family() => Assert.All(All.Value.Where(clip => clip.Key != Theme), clip =>
    {
        var (path, sound) = clip;
        // A peak of 0.708 lies 3 dB below full scale.
        Assert.InRange(sound.Max(MathF.Abs), 0.1f, 0.708f);
        Assert.InRange(sound.Average(), -0.004f, 0.004f);
        // A clip that began or ended away from zero would click.
        Assert.InRange(MathF.Abs(sound[0]), 0, 0.001f);
        Assert.InRange(MathF.Abs(sound[^1]), 0, 0.002f);

        var (loudness, shortest, longest) = FamilyOf(path);
        Assert.InRange(Loudness.OfLoudestPart(sound), loudness - 1, loudness + 1);
        // At 44,100 samples a second, 44.1 samples make a millisecond: 4410 are 100 ms.
        Assert.InRange(sound.Length / 44.1f, shortest, longest);
    });

    [Fact]
    public void Hits_start_hard_with_weight_and_bite_and_nothing_hisses() => Assert.All(All.Value.Where(clip => clip.Key != Theme), clip =>
    {
        var (path, sound) = clip;
        // This one holds for every clip; what follows is for hits only.
        Assert.InRange(PartOf(sound, Pass.High, 10000), 0, 0.025f);
        if (!path.StartsWith("Audio/Effects/Hit/", StringComparison.Ordinal))
            return;

        Assert.InRange(PartOf(sound, Pass.Low, 150), 0.06f, 1);
        Assert.InRange(PartOf(sound, Pass.High, 2000), 0.01f, 1);
        var peak = sound.Max(MathF.Abs);
        // From a tenth to seven tenths of the peak in at most 8 ms, which is 352 samples.
        Assert.InRange((First(0.7f) - First(0.1f)) / 44.1f, 0, 8);

        int First(float level) => Array.FindIndex(sound, sample => MathF.Abs(sample) > level * peak);
    });

    [Fact]
    public void The_theme_runs_into_itself_without_a_seam()
    {
        var theme = All.Value[Theme];
        // 4,409,600 samples, just under 100 seconds.
        Assert.Equal(40 * 16 * 6890, theme.Length);
        Assert.InRange(theme.Max(MathF.Abs), 0.1f, 0.708f);
        // When the theme repeats, its first sample follows its last, so a jump between them would
        // be heard.
        Assert.InRange(MathF.Abs(theme[0] - theme[^1]), 0, 0.002f);

        // One Loudness weighs all samples in their order, and the mean of their squares gives the
        // level.
        var ear = new Loudness();
        Assert.InRange(Loudness.Of(theme.Average(sample => Math.Pow(ear.Weigh(sample), 2))), -24, -22);
    }

    [Fact]
    public void The_theme_has_its_tune_from_the_beginning()
    {
        var theme = All.Value[Theme];
        // The first twentieth, about five seconds, must have a larger share of its energy above
        // LaptopBottom than the theme as a whole.
        Assert.True(PartOf(theme[..(2 * 16 * 6890)], Pass.High, LaptopBottom) > PartOf(theme, Pass.High, LaptopBottom));
    }

    [Fact]
    public void A_refusal_is_heard_over_the_click_that_comes_with_it()
    {
        // Two more than each click, measured after the low tones are gone, so a refusal can't pass
        // by its bass alone.
        Assert.All(["Click", "ClickBack", "ClickShort"], click => Assert.InRange(OnLaptop("Error") - OnLaptop(click), 2, float.MaxValue));

        static float OnLaptop(string name) => Loudness.OfLoudestPart(Filter(All.Value[$"Audio/UI/{name}"], Pass.High, LaptopBottom));
    }

    /// <summary>Whoever shouts comes last in the recipe.</summary>
    [Fact]
    public void No_band_drowns_who_shouts_with_it()
    {
        const string announcers = "Audio/Announcers/";
        // Cuts the last part from each announcer's line, which leaves the same recipe without the
        // voice. Other lines stay as they are.
        var bands = new RecipeBook(ArtFiles.Lines("sounds.txt").Select(line =>
            line.StartsWith(announcers, StringComparison.Ordinal) ? line[..line.LastIndexOf(';')] : line));

        Assert.All(Book.Paths.Where(path => path.StartsWith(announcers, StringComparison.Ordinal)), path =>
        {
            var band = bands.Render(path).Last()!;
            // From 120 to 2,700 Hz.
            var rises = Enumerable.Range(2, 10).Select(step => EnergyOf(HalfOctave(All.Value[path], step)) / EnergyOf(HalfOctave(band, step)));
            // The voice must lift at least one half octave by 3 dB, which is about twice the
            // energy; the others may stay level.
            Assert.InRange(10 * MathF.Log10(rises.Max()), 3, float.MaxValue);
        });
    }

    /// <summary>The level, and the shortest and longest time in milliseconds.</summary>
    private static (float Loudness, float Shortest, float Longest) FamilyOf(string path) => path.Split('/') switch
    {
        [_, "UI", "Dice"] => (-25, 1000, 1200),
        [_, "UI", "Error"] => (-24, 40, 120),
        [_, "UI", _] => (-28, 40, 120),
        [_, "Announcers", ..] => (-15, 500, 2000),
        [_, "Voices", ..] => (-18, 150, 600),
        [_, _, "Hit", var name] => (name.StartsWith("Punch", StringComparison.Ordinal) ? -14 : -15, 120, 400),
        [_, _, "Weapon", var name] => (name.StartsWith("Explosion", StringComparison.Ordinal) ? -13 : -14, 120, 900),
        _ => (-19, 120, 900),
    };

    /// <summary>The strength in each half octave from 60 Hz up, in each 25 ms of the first second.</summary>
    private static double[] CourseOf(float[] sound)
    {
        // 1102 samples are 25 ms, and 40 such moments make a second.
        const int moment = 1102, moments = 40;
        return [.. Enumerable.Range(0, 15).SelectMany(step =>
        {
            var strengths = HalfOctave(sound, step).Chunk(moment).Select(part => Math.Sqrt(EnergyOf(part)));
            // Zeros fill up short clips and Take cuts long ones, so every course has 15 * 40 = 600
            // values and two can be compared place by place. A clip of 120 ms has 5 moments of
            // sound and 35 of silence.
            return strengths.Concat(new double[moments]).Take(moments);
        })];
    }

    /// <summary>How much of the energy lies above or below a frequency.</summary>
    private static float PartOf(float[] sound, Pass pass, float frequency) => EnergyOf(Filter(sound, pass, frequency)) / EnergyOf(sound);

    /// <summary>
    /// A sum and not a mean, so it grows with the length of the sound.
    /// </summary>
    private static float EnergyOf(float[] sound) => sound.Sum(sample => sample * sample);

    private static float[] Filter(float[] sound, Pass pass, float frequency)
    {
        // Apply changes the array it is given, and the sounds in All are shared.
        float[] part = [.. sound];
        // The second pass makes the cut steeper than one filter does.
        for (var slope = 0; slope < 2; slope++)
            new Filter(frequency, 0.7f).Apply(pass, part);
        return part;
    }

    /// <param name="step">Half octaves above 60 Hz.</param>
    private static float[] HalfOctave(float[] sound, int step)
    {
        float[] band = [.. sound];
        // Two steps double the frequency: step 2 is 120 Hz, and step 14, the last in CourseOf, is
        // 7680 Hz.
        new Filter(60 * MathF.Pow(2, step / 2f), 4).Apply(Pass.Band, band);
        return band;
    }
}
