namespace Ostrovane.Engine;

/// <summary>
/// Music that never ends: every instrument plays into a ring, so that what still sounds at the end is heard at the
/// beginning.
/// </summary>
internal sealed class Score(RecipeBook book, string path, Item keys)
{
    private const int StepsPerBar = 16;

    /// <summary>No drum sounds the same twice.</summary>
    private const int DrumTakes = 3;

    /// <summary>So many bars are played before the first one: what still sounds of them belongs to the music.</summary>
    private const int LeadIn = 2;

    /// <summary>The last touch is quick: so many bars get it at once.</summary>
    private const int BarsPerStep = 8;

    /// <summary>How long a choked note takes to fall silent.</summary>
    private const float ChokeSeconds = 0.011f;

    private readonly List<Row> _rows = [];
    private readonly int _stepLength = (int)keys.Number("step");
    private readonly int[] _scale = [.. keys.Text("scale")!.Split(',').Select(int.Parse)];

    private int BarLength => StepsPerBar * _stepLength;

    public void AddRow(string part, Item rowKeys) => _rows.Add(new Row(part, rowKeys));

    public void AddBar(char letter, string steps) => _rows[^1].Patterns[letter] = steps;

    /// <summary>Which bar follows which, one letter for each; a point rests.</summary>
    public void Play(string letters) => _rows[^1].Bars = letters.Replace(" ", "");

    public IEnumerable<float[]?> Render()
    {
        var seed = Chance.Seed(path);
        var sounds = new Dictionary<(Row, int, int), Track>();
        var ring = new float[_rows[0].Bars.Length * BarLength];
        var notes = _rows.SelectMany(row => Notes(row, ring.Length)).ToLookup(note => note.Start / BarLength);
        var blend = new Blend(keys.Number("t"));
        for (var start = -LeadIn * BarLength; start < ring.Length; start += BarLength)
        {
            foreach (var note in notes[(start + ring.Length) % ring.Length / BarLength])
            {
                if (!sounds.TryGetValue((note.Row, note.Pitch, note.Take), out var sound))
                {
                    var setting = new Setting(MathF.Pow(2, note.Pitch / 12f), 1, null, Chance.Seed(seed, note.Take));
                    sounds[(note.Row, note.Pitch, note.Take)] = sound = new Synthesizer(book).Render(book.Part(note.Row.Part), setting);
                    sound.Normalize();
                    yield return null;
                }
                blend.Strike(sound, note, note.Start % BarLength);
            }
            blend.Take(BarLength, start < 0 ? [] : ring.AsSpan(start));
            yield return null;
        }

        var level = Decibels.ToFactor(book.Family(path)[0].Number("level") - blend.Level);
        for (var start = 0; start < ring.Length; start += BarLength)
        {
            foreach (ref var sample in ring.AsSpan(start, BarLength))
                sample = Mastering.Limit(sample * level);
            if (start / BarLength % BarsPerStep == 0)
                yield return null;
        }
        yield return ring;
    }

    private IEnumerable<Note> Notes(Row row, int ringLength)
    {
        var chance = new Chance(Chance.Seed(row.Part));
        List<Note> notes = [];
        for (var step = 0; step < row.Bars.Length * StepsPerBar; step++)
        {
            var sign = row.Patterns.TryGetValue(row.Bars[step / StepsPerBar], out var pattern) ? pattern[step % StepsPerBar] : '.';
            if (sign == '.')
                continue;

            var degree = char.IsDigit(sign) ? sign - '0' : sign - 'a' + 10;
            var start = (int)((step + (step % 2 == 1 ? keys.Number("swing") : 0)) * _stepLength);
            var accent = row.IsDrum ? degree / 9f : step % 4 == 0 ? 1 : 0.8f;
            var pitch = row.IsDrum ? 0 : 12 * (degree / _scale.Length) + _scale[degree % _scale.Length];
            notes.Add(new Note(row, start, pitch, row.IsDrum ? notes.Count % DrumTakes : 0, accent * (1 + 0.12f * chance.Next()), int.MaxValue));
        }
        if (!row.IsChoked)
            return notes;
        return notes.Select((note, i) => note with { Length = (notes[(i + 1) % notes.Count].Start - note.Start + ringLength) % ringLength });
    }

    /// <param name="Take">Which of several recordings of the same note is heard.</param>
    /// <param name="Length">Samples until the next note chokes it.</param>
    private readonly record struct Note(Row Row, int Start, int Pitch, int Take, float Strength, int Length);

    private sealed class Row(string part, Item keys)
    {
        public string Part => part;
        public Item Keys => keys;
        public Dictionary<char, string> Patterns { get; } = [];
        public string Bars { get; set; } = "";
        public bool IsDrum { get; } = keys.Text("drum") != null;
        public bool IsChoked { get; } = keys.Text("choke") != null;
    }

    /// <summary>The notes that still sound, with their room. Bar by bar it gives away what is finished, and listens how loud all is.</summary>
    private sealed class Blend(float roomSeconds)
    {
        private readonly Track _dry = new(0);
        private readonly Track _sent = new(0);
        private readonly Room _room = new(roomSeconds, 3000);
        private Filter _bottom = Mastering.Bottom;
        private Filter _top = Mastering.Top;
        private Loudness _ear = new();
        private double _power;
        private long _count;

        public float Level => Loudness.Of(_power / _count);

        public void Strike(Track track, Note note, int start)
        {
            const int choke = (int)(ChokeSeconds * AudioClip.SampleRate);
            var sound = track.Samples;
            if (note.Length < sound.Length - choke)
            {
                sound = sound[..(note.Length + choke)].ToArray();
                Track.FadeOut(sound, ChokeSeconds);
            }
            var gain = note.Row.Keys.Gain("g") * note.Strength;
            _dry.Add(sound, start, gain);
            _sent.Add(sound, start, gain * note.Row.Keys.Gain("send"));
        }

        /// <summary>Finishes the next samples and writes them down if there is a place for them.</summary>
        public void Take(int length, Span<float> into)
        {
            _dry.Grow(length);
            _sent.Grow(length);
            var samples = _dry.Samples[..length];
            var sent = _sent.Samples;
            var (bottom, top, ear) = (_bottom, _top, _ear);
            for (var i = 0; i < samples.Length; i++)
            {
                samples[i] = top.Low(bottom.High(samples[i] + _room.Next(sent[i])));
                var weighed = ear.Weigh(samples[i]);
                _power += weighed * weighed;
            }
            (_bottom, _top, _ear) = (bottom, top, ear);
            _count += length;
            if (into.Length > 0)
                samples.CopyTo(into);
            _dry.Drop(length);
            _sent.Drop(length);
        }
    }
}
