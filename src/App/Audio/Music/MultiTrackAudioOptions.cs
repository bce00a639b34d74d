namespace Lumetto.Yiro;

/// <summary>How a <see cref="MultiTrackAudio"/> brings its tracks to the fore.</summary>
public class MultiTrackAudioOptions
{
    /// <summary>Level of the track that is heard.</summary>
    public float targetVolume = 1;

    /// <summary>The track that is heard first.</summary>
    public int initTrackIndex;

    /// <summary>Seconds. At 0 levels change only by <see cref="MultiTrackAudio.Volume"/>.</summary>
    public float fadeDuration = 1;

    /// <summary>An <see cref="Ease"/> or an <see cref="AnimationCurve"/>; anything else is a straight line.</summary>
    public object? fadeOption = Ease.Linear;
}
