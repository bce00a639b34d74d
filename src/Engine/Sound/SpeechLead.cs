namespace Engine;

/// <summary>
/// Lets a child understand what is said: effects are held down while a voice speaks, and music, which is recorded below
/// speech, makes a little room.
/// </summary>
struct SpeechLead()
{
    /// <summary>Some 14 dB less, so that an effect as loud as a voice also leaves its quiet syllables to be heard.</summary>
    const float Held = 0.2f;

    /// <summary>Music goes down by so much of what effects do: 3 dB, which aren't heard as a change.</summary>
    const float MusicShare = 0.37f;

    const float Down = 0.18f;   // for each block of 5 ms, so that it is down in 20 ms
    const float Up = 0.015f;    // and back in a quarter of a second

    float gain = 1, next = 1;

    public void Listen(List<Voice> voices)
    {
        gain = next;
        bool isSpeaking = false;
        foreach (var voice in voices) isSpeaking |= voice.Speaks;
        next = isSpeaking ? MathF.Max(Held, gain - Down) : MathF.Min(1, gain + Up);
    }

    /// <summary>Lowers a voice's part of the block.</summary>
    public readonly void Hold(Voice voice, Span<float> part)
    {
        if (gain == 1 && next == 1 || voice.IsSpeech) return;
        float share = voice.IsEffect ? 1 : MusicShare;
        float now = 1 - share * (1 - gain), step = share * (next - gain) * 2 / part.Length;
        for (int i = 0; i + 1 < part.Length; i += 2)
        {
            now += step;
            part[i] *= now;
            part[i + 1] *= now;
        }
    }
}
