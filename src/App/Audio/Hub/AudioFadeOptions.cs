namespace Lumetto.Yiro;

/// <summary>How a sound rises and falls. Each way follows an <see cref="Ease"/>, an <see cref="AnimationCurve"/>, or a straight line.</summary>
public class AudioFadeOptions
{
    public AudioFadeOptions() => FadeInOption = FadeOutOption = Ease.Linear;

    public AudioFadeOptions(float inTime, float outTime = 0, float fadeInVolume = 1)
    {
        FadeInTime = inTime;
        FadeOutTime = outTime;
        FadeInVolume = fadeInVolume;
    }

    public AudioFadeOptions(float inTime, Ease inEase, float fadeInVolume, float outTime = 0, Ease? outEase = null) : this(inTime, outTime, fadeInVolume) =>
        (FadeInOption, FadeOutOption) = (inEase, outEase);

    public AudioFadeOptions(float inTime, AnimationCurve inCurve, float fadeInVolume, float outTime = 0, AnimationCurve? outCurve = null)
        : this(inTime, outTime, fadeInVolume) =>
        (FadeInOption, FadeOutOption) = (inCurve, outCurve);

    /// <summary>Seconds.</summary>
    public float FadeInTime { get; set; }
    public object? FadeInOption { get; set; }

    /// <summary>Where it rises to.</summary>
    public float FadeInVolume { get; set; } = 1;

    /// <summary>Seconds. A sound that doesn't loop begins to fall so long before its end.</summary>
    public float FadeOutTime { get; set; }
    public object? FadeOutOption { get; set; }
}
