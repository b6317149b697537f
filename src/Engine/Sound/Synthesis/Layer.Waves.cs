namespace Ostrovane.Engine;

// Tones and strings.
partial class Layer
{
    /// <summary>Partials above this would only hiss.</summary>
    private const float HighestPartial = 0.35f * Rate;

    private void Ring()
    {
        var pitch = Moving("f")!;
        var tilt = _item.Number("tilt", 0.5f);
        foreach (var ratio in _book.Ratios(_item.Text("r") ?? "1"))
        {
            if (pitch.At(0) * _setting.Tune * ratio > HighestPartial)
                continue;
            var level = MathF.Pow(ratio, -tilt);
            if (_item.Text("w") is { } wave)
                AddEdged(pitch, ratio, level, isSquare: wave == "sqr");
            else
                AddSine(pitch, ratio, level, Damping(ratio));
        }
    }

    /// <summary>What a partial keeps of its level from one sample to the next: of something struck, the high ones die first.</summary>
    private float Damping(float ratio) =>
        _item.Text("damp") == null ? 1 : MathF.Exp(-7 * MathF.Pow(ratio, _item.Number("damp")) / (_decay * _setting.Slow * Rate));

    private void AddSine(Curve pitch, float ratio, float level, float keep)
    {
        var phase = 0f;
        for (var start = 0; start < _track.Length; start += BlockLength)
        {
            var block = Block(start);
            var step = MathF.Tau * pitch.At(Time(start)) * _setting.Tune * ratio / Rate;
            var (sin, cos) = MathF.SinCos(phase);
            var (turnSin, turnCos) = MathF.SinCos(step);
            (sin, cos, turnSin, turnCos) = (sin * level, cos * level, turnSin * keep, turnCos * keep);
            foreach (ref var sample in block)
            {
                sample += sin;
                (sin, cos) = (sin * turnCos + cos * turnSin, cos * turnCos - sin * turnSin);
            }
            level *= MathF.Pow(keep, block.Length);
            phase = (phase + step * block.Length) % MathF.Tau;
        }
    }

    /// <summary>A saw or a square wave without the false tones that hard edges would give.</summary>
    private void AddEdged(Curve pitch, float ratio, float level, bool isSquare)
    {
        var phase = 0f;
        for (var start = 0; start < _track.Length; start += BlockLength)
        {
            var step = pitch.At(Time(start)) * _setting.Tune * ratio / Rate;
            foreach (ref var sample in Block(start))
            {
                var turn = 2 * (Edge(phase / step) + Edge((phase - 1) / step));
                sample += level * (isSquare
                    ? (phase < 0.5f ? 1 : -1) + turn - 2 * Edge((phase - 0.5f) / step)
                    : 2 * phase - 1 - turn);
                phase += step;
                if (phase >= 1)
                    phase--;
            }
        }
    }

    /// <summary>What rounds off a jump by +1 that is so many samples away.</summary>
    private static float Edge(float distance) => distance switch
    {
        >= 0 and < 1 => -0.5f * (1 - distance) * (1 - distance),
        > -1 and < 0 => 0.5f * (1 + distance) * (1 + distance),
        _ => 0,
    };

    /// <summary>A pulse runs round a delay line and loses its edge at every turn, as on a string.</summary>
    private void Pluck()
    {
        var frequency = Moving("f")!.At(0) * _setting.Tune;
        var period = Rate / frequency - 0.5f;
        var line = StartString((int)(period - 0.2f));

        // The line holds whole samples; an all-pass delays by the rest.
        var rest = period - line.Length;
        var allPass = (1 - rest) / (1 + rest);
        var gain = MathF.Pow(10, -3 / (frequency * _decay * _setting.Slow));
        float last = 0, lastMean = 0, delayed = 0;
        var place = 0;
        foreach (ref var sample in Samples)
        {
            sample = line[place];
            var mean = gain * (sample + last) / 2;
            delayed = allPass * (mean - delayed) + lastMean;
            (last, lastMean) = (sample, mean);
            line[place] = delayed;
            place = place + 1 < line.Length ? place + 1 : 0;
        }
    }

    private float[] StartString(int length)
    {
        var pick = _item.Number("pick", 0.2f);
        var bright = _item.Number("bright", 0.5f);
        var line = new float[length];
        for (var i = 0; i < length; i++)
            line[i] = (i < pick * length ? 1 - pick : -pick) + 0.15f * _chance.Next();

        var soft = 0f;
        for (var i = 0; i < 3 * length; i++)
            line[i % length] = soft += bright * (line[i % length] - soft);
        return line;
    }
}
