/// <summary>Takes its object away when the sound on it is over, however often it was started again, slowed down or paused.</summary>
sealed class EndsWithSound : Component
{
    protected override void OnFrame()
    {
        if (Get<AudioSource>() is not { } source || !source.IsPlaying && !source.IsPaused) Object.DestroyNow();
    }
}
