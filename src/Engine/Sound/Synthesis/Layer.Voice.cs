/*
 * Fills the layer's track with a voice. Sing takes each trait from the item or else from the
 * singer's profile, then works block by block: it retunes the three lowest resonances along the
 * vowel curves, sets the pitch step, and sends each sample from Throat through all resonances in
 * turn. Throat and Resonance keep state between samples, so blocks must run in order. Noise and
 * deviations draw from the shared _chance, so an added or removed draw changes all that follows.
 */
namespace Ostrovane.Engine;

// A human voice: pulses of the throat, coloured by the mouth.
partial class Layer
{
    private const int Resonances = 11;

    private void Sing()
    {
        var profile = _book.Profile(_setting.Singer ?? throw new FormatException("Nobody sings the voice."));
        float Trait(string key) => _item.Number(key, profile.Number(key));

        var throat = new Throat
        {
            Open = Trait("open"),
            Sharpness = Trait("edge"),
            Rough = Trait("rough"),
        };
        var (air, tract, ownPitch) = (Trait("air"), Trait("tract"), profile.Number("f"));
        // The curve multiplies the singer's own pitch, so a constant 1 leaves that pitch as it is.
        var pitch = Moving("f") ?? new Curve("1", Length);
        var breath = new Curve(_item.Text("b") ?? "0", Length, isRatio: false);
        var vowels = _item.Text("v")!;
        Curve[] formants = [.. Enumerable.Range(0, 3).Select(i => new Curve(vowels, Length, isRatio: false, vowel => _book.Vowel(vowel)[i]))];

        var mouth = new Resonance[Resonances];
        // The other eight stay put while the vowels move: 3500, 4550 and so on up to 10850 Hz,
        // before tract scales them.
        for (var i = formants.Length; i < mouth.Length; i++)
            mouth[i].Tune((3500 + 1050 * (i - formants.Length)) * tract);

        for (var start = 0; start < _track.Length; start += BlockLength)
        {
            var time = Time(start);
            for (var i = 0; i < formants.Length; i++)
                mouth[i].Tune(formants[i].At(time) * tract);
            throat.Drift(ref _chance);

            // Tuned higher, the same person shouts higher: the mouth keeps its size.
            var step = ownPitch * pitch.At(time) * _setting.Tune / Rate;
            var share = Math.Clamp(breath.At(time) + air, 0, 1);
            foreach (ref var sample in Block(start))
            {
                var sound = throat.Next(step, share, ref _chance);
                foreach (ref var resonance in mouth.AsSpan())
                    sound = resonance.Next(sound);
                sample = sound;
            }
        }
    }

    private struct Throat
    {
        /// <summary>One pole at 1000 Hz: what lies above it makes a voice sharp.</summary>
        private const float Softness = 0.133f;

        private float _phase, _pace, _height, _drift, _soft;
        private bool _isWeak;

        /// <summary>
        /// With a pace of 0 the phase would never advance, and no pulse would ever start to set
        /// another.
        /// </summary>
        public Throat() => (_pace, _height) = (1, 1);

        /// <summary>The part of each pulse in which the throat is open.</summary>
        public required float Open { get; init; }

        public required float Sharpness { get; init; }

        public required float Rough { get; init; }

        /// <summary>Nobody holds a pitch quite still.</summary>
        public void Drift(ref Chance chance) => _drift = 0.995f * _drift + 0.0015f * chance.Next();

        public float Next(float step, float breath, ref Chance chance)
        {
            step *= _pace * (1 + _drift);
            var part = _phase / Open;
            // The pulse peaks at 1/3 after a third of its open part, crosses zero at two thirds
            // and ends at -1. The jump back to 0 is the +1 that Edge rounds off. Rise and dip have
            // equal areas, so the pulse adds no constant offset.
            var flow = _height * ((part < 1 ? part * (2 - 3 * part) : 0) + Edge((_phase - Open) / step));
            _soft += Softness * (flow - _soft);
            flow += Sharpness * (flow - _soft);
            var sound = flow * (1 - breath) + breath * chance.Next() * (part < 1 ? 0.6f : 0.25f);

            _phase += step;
            if (_phase >= 1)
                StartPulse(ref chance);
            return sound;
        }

        /// <summary>In a rough voice no pulse is like the last, and every second one is weak: that growls.</summary>
        private void StartPulse(ref Chance chance)
        {
            // Keeps the fraction beyond 1, since a reset to 0 would lengthen each pulse and lower
            // the pitch.
            _phase--;
            _isWeak = !_isWeak;
            _pace = 1 + 0.12f * Rough * chance.Next();
            // With Rough at 1, strong pulses lie between 0.6 and 1.4, weak ones between 0.1 and
            // 0.9.
            _height = 1 + 0.4f * Rough * chance.Next() - (_isWeak ? 0.5f * Rough : 0);
        }
    }

    /// <summary>One of the hollows of the mouth.</summary>
    private struct Resonance
    {
        private float _input, _last, _beforeLast;
        /// <summary>
        /// The last two outputs. Tune does not touch them, so the ringing goes on across blocks.
        /// </summary>
        private float _first, _second;

        public void Tune(float frequency)
        {
            var width = 70 + 0.04f * frequency;
            var radius = MathF.Exp(-MathF.PI * width / Rate);
            _beforeLast = -radius * radius;
            _last = 2 * radius * MathF.Cos(MathF.Tau * frequency / Rate);
            // Gives a constant input a gain of 1, so that a chain of resonances keeps the level of
            // the lowest frequencies.
            _input = 1 - _last - _beforeLast;
        }

        public float Next(float sample)
        {
            var sound = _input * sample + _last * _first + _beforeLast * _second;
            (_first, _second) = (sound, _first);
            return sound;
        }
    }
}
