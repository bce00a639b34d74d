using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>
/// One reading head on a clip's samples, as the mixer moves it. A plain value: a copy of it can play on by itself,
/// which is how a sound that is cut short fades out.
/// </summary>
struct Playhead
{
    /// <summary>Sounds rise and end within this many frames, so that samples that don't begin or end at zero never click.</summary>
    public const int ShortRamp = 64;

    /// <summary>Changes of volume and starts in the middle of a sound take this many frames.</summary>
    public const int LongRamp = 512;

    const float Scale = 1f / 32768;

    // What each of the four samples around a place weighs there: a polynomial of the way from the second to the third.
    static readonly Vector128<float> cubic = Vector128.Create(-0.5f, 1.5f, -1.5f, 0.5f), square = Vector128.Create(1, -2.5f, 2, -0.5f);
    static readonly Vector128<float> linear = Vector128.Create(-0.5f, 0, 0.5f, 0), start = Vector128.Create(0f, 1, 0, 0);

    readonly short[] samples;
    readonly int frames, channels;

    float left, right;
    float leftGoal, rightGoal;
    int ramp;

    public Playhead(short[] samples, int channels, double position, long delay)
    {
        this.samples = samples;
        this.channels = channels;
        frames = samples.Length / channels;
        Position = position;
        Delay = delay;
        ramp = RiseTime;
    }

    /// <summary>In frames of the clip.</summary>
    public double Position { get; private set; }

    /// <summary>Frames of output still to wait before the first sample.</summary>
    public long Delay { get; private set; }

    /// <summary>Frames of the clip for each frame of output; 0 holds the sound, silently.</summary>
    public double Step;
    public bool Loop;
    public bool Paused;

    public readonly bool Ended => frames == 0 || !Loop && Position >= frames;
    public readonly bool Sounds => !Paused && !Ended && Step > 0 && Delay == 0 && (left != 0 || right != 0);

    readonly int RiseTime => Position == 0 ? ShortRamp : LongRamp;

    public void SetGains(float newLeft, float newRight)
    {
        if (newLeft == leftGoal && newRight == rightGoal || !float.IsFinite(newLeft + newRight)) return;
        leftGoal = newLeft;
        rightGoal = newRight;
        ramp = Math.Max(ramp, left == 0 && right == 0 ? RiseTime : LongRamp);
    }

    /// <summary>Its next samples rise from silence again.</summary>
    public void Rise()
    {
        left = right = 0;
        ramp = RiseTime;
    }

    /// <summary>Moves on by a number of output frames, and adds what it plays to <paramref name="output"/> unless that is empty.</summary>
    public void Move(int count, Span<float> output)
    {
        if (Paused || Step <= 0) return;
        int done = (int)Math.Min(Delay, count);
        Delay -= done;
        while (done < count && !Ended)
        {
            if (Position >= frames) Position %= frames;
            int part = Math.Min(count - done, (int)Math.Min(int.MaxValue, Math.Ceiling((frames - Position) / Step)));
            part = Math.Max(part, 1);
            if (ramp > 0) part = Math.Min(part, ramp);
            double untilEnd = frames - Position;
            bool ending = !Loop && untilEnd <= ShortRamp * Step;
            if (!Loop && !ending) part = Math.Min(part, (int)Math.Min(int.MaxValue, Math.Ceiling(untilEnd / Step - ShortRamp)));

            float leftStep = ramp > 0 ? (leftGoal - left) / ramp : 0, rightStep = ramp > 0 ? (rightGoal - right) / ramp : 0;
            if (!output.IsEmpty && (left != 0 || right != 0 || ramp > 0))
            {
                var target = output.Slice(done * 2, part * 2);
                if (ending)
                {
                    float fade = (float)(untilEnd / (ShortRamp * Step)), fadeStep = -1f / ShortRamp;
                    Add(target, left * fade, right * fade, left * fadeStep, right * fadeStep);
                }
                else Add(target, left, right, leftStep, rightStep);
            }

            if (ramp > 0)
            {
                ramp -= part;
                left = ramp == 0 ? leftGoal : left + leftStep * part;
                right = ramp == 0 ? rightGoal : right + rightStep * part;
            }
            Position += part * Step;
            if (Loop && Position >= frames) Position %= frames;
            done += part;
        }
    }

    readonly void Add(Span<float> output, float l, float r, float leftStep, float rightStep)
    {
        l *= Scale; r *= Scale; leftStep *= Scale; rightStep *= Scale;
        int second = channels > 1 ? 1 : 0;
        if (Step == 1 && Position == (int)Position)
        {
            var source = samples.AsSpan((int)Position * channels);
            for (int i = 0, at = 0; i + 1 < output.Length; i += 2, at += channels)
            {
                output[i] += source[at] * l;
                output[i + 1] += source[at + second] * r;
                l += leftStep; r += rightStep;
            }
            return;
        }

        // A cubic through the four nearest samples keeps voices bright at 22 and 44 kHz. The way between two samples is
        // counted in 32 bits of a whole number, far quicker than rounding for each sample.
        long position = (long)(Position * (1L << 32)), step = (long)(Step * (1L << 32));
        for (int i = 0; i + 1 < output.Length; i += 2, position += step)
        {
            int at = (int)(position >> 32);
            var t = Vector128.Create((uint)position * (1f / (1L << 32)));
            var weights = ((cubic * t + square) * t + linear) * t + start;
            float first, other;
            if (at < 1 || at + 2 >= frames || channels > 2)
            {
                first = Vector128.Dot(Near(at, 0), weights);
                other = second == 0 ? first : Vector128.Dot(Near(at, second), weights);
            }
            else if (channels == 1)
            {
                var near = Vector128.CreateScalarUnsafe(MemoryMarshal.Read<long>(MemoryMarshal.AsBytes(samples.AsSpan(at - 1, 4)))).AsInt16();
                first = other = Vector128.Dot(Vector128.ConvertToSingle(Vector128.WidenLower(near)), weights);
            }
            else
            {
                var (early, late) = Vector128.Widen(Vector128.Create<short>(samples.AsSpan((at - 1) * 2, 8)));
                var both = Vector128.ConvertToSingle(early) * Vector128.Shuffle(weights, Vector128.Create(0, 0, 1, 1))
                    + Vector128.ConvertToSingle(late) * Vector128.Shuffle(weights, Vector128.Create(2, 2, 3, 3));
                first = both[0] + both[2];
                other = both[1] + both[3];
            }
            output[i] += first * l;
            output[i + 1] += other * r;
            l += leftStep; r += rightStep;
        }
    }

    readonly Vector128<float> Near(int at, int channel) =>
        Vector128.Create(Sample(at - 1, channel), Sample(at, channel), Sample(at + 1, channel), Sample(at + 2, channel));

    readonly float Sample(int frame, int channel)
    {
        if (Loop) frame = (frame + frames) % frames;
        return frame >= 0 && frame < frames ? samples[frame * channels + channel] : 0;
    }
}
