namespace Engine;

/// <summary>
/// Turns voices into stereo samples. It knows no device and no clock: asking for samples moves its time on.
/// The game speaks to it once a frame (<see cref="Commit"/>, <see cref="ReadBack"/>); a device may fill its buffer from
/// another thread meanwhile, and each waits for the other some microseconds at most.
/// </summary>
public sealed class Mixer
{
    /// <summary>Frames per second of the output.</summary>
    public const int Rate = 48000;

    const int Block = 256;
    const int TailFrames = Playhead.LongRamp;
    const float MasterSmoothing = 1f / 240;

    readonly Lock mixing = new();
    readonly List<Voice> joining = [], voices = [];
    readonly float[] tail = new float[TailFrames * 2], fading = new float[TailFrames * 2];
    int tailStart, tailLeft;
    readonly float[] part = new float[Block * 2];
    Crowd crowd = new();
    SpeechLead speech = new();
    Limiter limiter = new();
    float master = 1, masterGoal = 1;
    bool holds;
    long time;
    int lastVoice, lastSilent;

    /// <summary>Gain above all voices.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>Silence above all voices, which play on and keep their volumes.</summary>
    public bool Mute { get; set; }

    /// <summary>Silences the voices that there are, or ends that. They play on and keep their gains; one that is made meanwhile can be heard.</summary>
    public void SilenceVoices(bool silent) => lastSilent = silent ? lastVoice : 0;

    /// <summary>Voices are numbered from 1 as they are made.</summary>
    internal int NumberVoice() => ++lastVoice;

    internal bool IsSilent(int voice) => voice <= lastSilent;

    /// <summary>Holds every voice and the mixer's time. The voices still count as playing.</summary>
    public bool Paused { get; set; }

    /// <summary>Frames of output since the beginning.</summary>
    public long Time => Interlocked.Read(ref time);

    /// <summary>What sounds or is about to, for tools that listen. Only between frames, and without a device.</summary>
    public IReadOnlyList<Voice> Voices => voices;

    internal void Join(Voice voice)
    {
        if (voice.InMixer) return;
        voice.InMixer = true;
        joining.Add(voice);
    }

    /// <summary>Takes over all that the game asked for since the last time, at one and the same sample.</summary>
    public void Commit()
    {
        lock (mixing)
        {
            voices.AddRange(joining);
            joining.Clear();
            if (Paused && !holds)
            {
                foreach (var voice in voices) voice.Cut();
            }
            holds = Paused;
            masterGoal = Mute ? 0 : Math.Max(0, Volume);
            if (time == 0) master = masterGoal;
            foreach (var voice in voices) voice.Commit();
            RemoveFinished();
        }
    }

    /// <summary>Brings the voices' positions and ends up to the mixer's time.</summary>
    public void ReadBack()
    {
        lock (mixing)
        {
            foreach (var voice in voices) voice.ReadBack();
            RemoveFinished();
        }
    }

    void RemoveFinished()
    {
        for (int i = voices.Count - 1; i >= 0; i--)
        {
            if (!voices[i].IsOver) continue;
            voices[i].InMixer = false;
            voices.RemoveAt(i);
        }
    }

    /// <summary>The next samples, left and right in turn. Clips that are still being decoded are waited for.</summary>
    public void Render(Span<float> stereo)
    {
        foreach (var voice in voices) voice.Clip?.DecodeAll();
        Fill(stereo);
    }

    /// <summary>Lets time pass without making any samples, at next to no cost.</summary>
    public void Skip(int frames)
    {
        lock (mixing)
        {
            tailLeft = 0;
            tail.AsSpan().Clear();
            if (holds) return;
            foreach (var voice in voices) voice.Move(frames, []);
            time += frames;
        }
    }

    /// <summary>The next samples for a device, which can't wait: a part that isn't decoded yet is silent.</summary>
    internal void Fill(Span<float> stereo)
    {
        stereo.Clear();
        while (!stereo.IsEmpty)
        {
            var block = stereo[..Math.Min(stereo.Length, Block * 2)];
            lock (mixing) Mix(block);
            stereo = stereo[block.Length..];
        }
    }

    void Mix(Span<float> block)
    {
        int frames = block.Length / 2;
        if (!holds)
        {
            float loudest = 0;
            speech.Listen(voices);
            foreach (var voice in voices) loudest = MathF.Max(loudest, Add(voice, block));
            crowd.Hold(block, loudest);
            time += frames;
        }
        AddTail(block);
        for (int i = 0; i + 1 < block.Length && (master != 1 || masterGoal != 1); i += 2)
        {
            master += (masterGoal - master) * MasterSmoothing;
            if (Math.Abs(masterGoal - master) < 1e-5f) master = masterGoal;
            block[i] *= master;
            block[i + 1] *= master;
        }
        limiter.Apply(block);
    }

    float Add(Voice voice, Span<float> block)
    {
        var own = part.AsSpan(0, block.Length);
        own.Clear();
        voice.Move(block.Length / 2, own);
        speech.Hold(voice, own);
        return voice.Loudness = Crowd.Add(own, block, voice.Loudness);
    }

    /// <summary>Lets a sound that is cut off here fade within the next hundredth of a second, whatever its voice does then.</summary>
    internal void FadeOut(Playhead head)
    {
        fading.AsSpan().Clear();
        head.Move(TailFrames, fading);
        for (int i = 0; i < TailFrames; i++)
        {
            float gain = 1 - (i + 1f) / TailFrames;
            int at = (tailStart + i) % TailFrames * 2;
            tail[at] += fading[i * 2] * gain;
            tail[at + 1] += fading[i * 2 + 1] * gain;
        }
        tailLeft = TailFrames;
    }

    void AddTail(Span<float> block)
    {
        for (int i = 0; i + 1 < block.Length && tailLeft > 0; i += 2, tailLeft--)
        {
            int at = tailStart * 2;
            block[i] += tail[at];
            block[i + 1] += tail[at + 1];
            tail[at] = tail[at + 1] = 0;
            tailStart = (tailStart + 1) % TailFrames;
        }
    }
}
