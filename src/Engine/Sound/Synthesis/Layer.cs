namespace Ostrovane.Engine;

/// <summary>What surrounds an item: how much higher and longer all sounds, who sings, and where chance begins.</summary>
internal readonly record struct Setting(float Tune, float Slow, string? Singer, uint Seed);

/// <summary>One source of a recipe: first its waves, then filters, tremolo and envelope.</summary>
internal sealed partial class Layer
{
    private const int Rate = AudioClip.SampleRate;

    /// <summary>Moving numbers are looked at once in so many samples.</summary>
    private const int BlockLength = 32;

    /// <summary>Filters that have no quality of their own are flat up to their edge.</summary>
    private const float FlatQuality = 0.7f;

    private readonly RecipeBook _book;
    private readonly Item _item;
    private readonly Setting _setting;
    private readonly float _attack, _hold, _decay;
    private readonly Track _track;
    private Chance _chance;

    private Layer(RecipeBook book, Item item, Setting setting)
    {
        (_book, _item, _setting) = (book, item, setting);
        _chance = new Chance(setting.Seed);
        _attack = item.Number("a", 0.001f);
        _hold = item.Number("h");
        _decay = item.Number("d", 0.1f);
        _track = new Track((int)(Length * setting.Slow * Rate));
    }

    /// <summary>Seconds before the sound is slowed down, as all times in recipes.</summary>
    private float Length => _attack + _hold + _decay;

    private Span<float> Samples => _track.Samples;

    /// <summary>The sound of a source; null when the item is something else.</summary>
    public static Track? Render(RecipeBook book, Item item, Setting setting)
    {
        if (item.Name is not ("noise" or "tone" or "pluck" or "voice"))
            return null;

        var layer = new Layer(book, item, setting);
        layer.Fill();
        layer.Filter(Pass.Band, "bp", item.Number("q", 1));
        layer.Filter(Pass.Low, "lp", FlatQuality);
        layer.Filter(Pass.High, "hp", FlatQuality);
        layer.Tremble();
        layer.Shape();
        return layer._track;
    }

    private void Fill()
    {
        switch (_item.Name)
        {
            case "tone":
                Ring();
                break;
            case "pluck":
                Pluck();
                break;
            case "voice":
                Sing();
                break;
            default:
                foreach (ref var sample in Samples)
                    sample = _chance.Next();
                break;
        }
    }

    private void Filter(Pass pass, string key, float quality)
    {
        if (Moving(key) is not { } frequency)
            return;
        var filter = default(Filter);
        for (var start = 0; start < _track.Length; start += BlockLength)
        {
            filter.Tune(frequency.At(Time(start)) * _setting.Tune, quality);
            filter.Apply(pass, Block(start));
        }
    }

    private void Tremble()
    {
        if (Moving("am") is not { } frequency)
            return;
        var depth = _item.Number("depth", 1);
        var phase = 0f;
        for (var start = 0; start < _track.Length; start += BlockLength)
        {
            var step = frequency.At(Time(start)) * _setting.Tune * MathF.Tau / Rate;
            foreach (ref var sample in Block(start))
            {
                sample *= 1 - depth * (0.5f + 0.5f * MathF.Cos(phase));
                phase += step;
            }
        }
    }

    private void Shape()
    {
        var attack = (int)(_attack * _setting.Slow * Rate);
        for (var i = 0; i < Math.Min(attack, _track.Length); i++)
        {
            var rise = MathF.Sin(MathF.PI / 2 * i / attack);
            Samples[i] *= rise * rise;
        }

        // What was struck or plucked dies away by itself.
        if (_item.Name == "pluck" || _item.Text("damp") != null)
            Track.FadeOut(Samples, 0.009f);
        else
            Decay(Samples[Math.Min(_track.Length, attack + (int)(_hold * _setting.Slow * Rate))..], _item.Number("c", 7));
    }

    /// <summary>A bent fall that ends at exactly 0.</summary>
    private static void Decay(Span<float> samples, float bend)
    {
        var end = Math.Exp(-bend);
        var step = Math.Exp(-bend / samples.Length);
        var level = 1.0;
        foreach (ref var sample in samples)
        {
            sample *= (float)((level - end) / (1 - end));
            level *= step;
        }
    }

    private Curve? Moving(string key) => _item.Text(key) is { } text ? new Curve(text, Length) : null;

    private float Time(int sample) => sample / (Rate * _setting.Slow);

    private Span<float> Block(int start) => Samples.Slice(start, Math.Min(BlockLength, _track.Length - start));
}
