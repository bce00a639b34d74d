namespace Lumetto.Yiro;

/// <summary>Holds one sound down below a volume while another one plays. Meanwhile the sound keeps the level it is to come back to.</summary>
sealed class Ducking(float volume, float seconds)
{
    float share;

    public bool IsReleased { get; private set; }
    public bool IsOver => IsReleased && share == 0;

    /// <summary>Begins where others have brought the sound already, so that it doesn't rise between two voices.</summary>
    public void Begin(float level, float heard)
    {
        if (level > volume) share = Math.Clamp((level - heard) / (level - volume), 0, 1);
    }

    public void Release() => IsReleased = true;

    public void Step(float delta)
    {
        float step = seconds > 0 ? delta / seconds : 1;
        share = Math.Clamp(share + (IsReleased ? -step : step), 0, 1);
    }

    public float Lower(float level) => level + (Math.Min(level, volume) - level) * share;
}
