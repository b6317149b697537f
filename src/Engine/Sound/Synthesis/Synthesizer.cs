/*
 * Mixes items into a track in their written order, so a drive or a room treats only what that
 * track already holds. Other names are sounds, repeated as the item asks: Layer makes the basic
 * ones, and the rest are parts of the book, rendered by the same rules into a track of their own.
 */
namespace Ostrovane.Engine;

/// <summary>Puts the items of a recipe together.</summary>
internal sealed class Synthesizer(RecipeBook book)
{
    public Track Render(Item[] items, Setting setting)
    {
        var track = new Track(0);
        for (var place = 0; place < items.Length; place++)
            Add(track, items[place], setting with { Seed = Chance.Seed(setting.Seed, place) });
        return track;
    }

    /// <summary>Adds a source or a part, or treats what is there.</summary>
    public void Add(Track track, Item item, Setting setting)
    {
        switch (item.Name)
        {
            case "drive":
                Drive(track, item.Number("k", 1));
                break;
            case "room":
                AddRoom(track, item.Number("t"), item.Gain("g"));
                break;
            // RecipeBook reads the level itself; without this case it would be looked up as a
            // part.
            case "level":
                break;
            default:
                Repeat(track, item, setting);
                break;
        }
    }

    private void Repeat(Track track, Item item, Setting setting)
    {
        var count = (int)item.Number("n", 1);
        var vary = item.Number("vary");
        // There is one gap fewer than sounds: n = 5 asks for At(0) to At(3), so the curve spans 3.
        // Max keeps the span above 0 when n is 1 or 2.
        var gap = new Curve(item.Text("gap") ?? "0.1", Math.Max(1, count - 2));
        var start = item.Number("at");
        var gain = item.Gain("g");
        var inner = setting with
        {
            Tune = setting.Tune * item.Number("tune", 1) * MathF.Pow(2, item.Number("up") / 12),
            Slow = setting.Slow * item.Number("slow", 1),
            Singer = item.Singer ?? setting.Singer,
        };

        for (var repetition = 0; repetition < count; repetition++)
        {
            var seed = Chance.Seed(setting.Seed, repetition);
            // Inverted because the layer starts its own chance from the plain seed.
            var chance = new Chance(~seed);
            var (pitch, loudness) = (1f, gain);
            // The first sound is played as written. Later shifts in time add up in start, while
            // pitch and loudness vary afresh each time.
            if (repetition > 0)
            {
                pitch = MathF.Pow(2, vary * chance.Next());
                start += gap.At(repetition - 1) * (1 + vary * chance.Next());
                loudness *= 1 - 0.35f * vary * (1 + chance.Next());
            }
            using var sound = RenderOne(item, inner with { Tune = inner.Tune * pitch, Seed = seed });
            // Dividing by the peak makes the loudest sample equal to loudness, whatever the item
            // is made of. The item's own slow stretches its sound but not its gaps, as start takes
            // only the outer one.
            track.Add(sound.Samples, (int)(start * setting.Slow * AudioClip.SampleRate), loudness / sound.Peak);
            gain *= item.Gain("fade");
        }
    }

    private Track RenderOne(Item item, Setting setting) => Layer.Render(book, item, setting) ?? Render(book.Part(item.Name), setting);

    private static void Drive(Track track, float strength)
    {
        // The peak is raised to k, bent, and divided back to about 1. With k = 1 a sample at half
        // the peak ends near 0.61.
        var gain = strength / track.Peak;
        var full = Track.Saturate(strength);
        foreach (ref var sample in track.Samples)
            sample = Track.Saturate(gain * sample) / full;
    }

    private static void AddRoom(Track track, float seconds, float gain)
    {
        var room = new Room(seconds);
        // Grown before the loop, so that the room is fed silence and rings out: 0.8 s more for t =
        // 1.
        track.Grow(track.Length + (int)(0.8f * seconds * AudioClip.SampleRate));
        foreach (ref var sample in track.Samples)
            sample += gain * room.Next(sample);
    }
}
