namespace Ostrovane.Engine;

/// <summary>The walls around a sound: only what they throw back.</summary>
internal sealed class Room
{
    private readonly Delay _first = new(113);
    private readonly Delay _second = new(337);
    private readonly Delay[] _walls = [new(601), new(887), new(1151), new(1439)];
    private readonly float[] _returns;
    private readonly float _softness;
    private float _soft0, _soft1, _soft2, _soft3;

    /// <param name="seconds">How long the room takes to fall silent.</param>
    /// <param name="highest">What is above this frequency the walls swallow.</param>
    public Room(float seconds, float highest = 3500)
    {
        _returns = [.. _walls.Select(wall => MathF.Pow(10, -3 * wall.Length / (AudioClip.SampleRate * seconds)))];
        _softness = 1 - MathF.Exp(-MathF.Tau * highest / AudioClip.SampleRate);
    }

    public float Next(float sample)
    {
        sample = _second.Scatter(_first.Scatter(sample));
        var (wall0, wall1, wall2, wall3) = (_walls[0].Out, _walls[1].Out, _walls[2].Out, _walls[3].Out);
        var half = (wall0 + wall1 + wall2 + wall3) / 2;
        _walls[0].Push(_soft0 += _softness * (sample + _returns[0] * (wall0 - half) - _soft0));
        _walls[1].Push(_soft1 += _softness * (sample + _returns[1] * (wall1 - half) - _soft1));
        _walls[2].Push(_soft2 += _softness * (sample + _returns[2] * (wall2 - half) - _soft2));
        _walls[3].Push(_soft3 += _softness * (sample + _returns[3] * (wall3 - half) - _soft3));
        return wall0 - wall1 + wall2 - wall3;
    }

    private sealed class Delay(int length)
    {
        private readonly float[] _samples = new float[length];
        private int _place;

        public int Length => _samples.Length;

        /// <summary>What went in that long ago.</summary>
        public float Out => _samples[_place];

        public void Push(float sample)
        {
            _samples[_place] = sample;
            _place = _place + 1 < _samples.Length ? _place + 1 : 0;
        }

        /// <summary>Spreads a sound over time and keeps its colour.</summary>
        public float Scatter(float sample)
        {
            const float share = 0.6f;
            var delayed = Out;
            var mixed = sample + share * delayed;
            Push(mixed);
            return delayed - share * mixed;
        }
    }
}
