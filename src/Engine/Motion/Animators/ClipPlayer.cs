namespace Engine;

/// <summary>Plays a single clip on its object when asked, without states.</summary>
[ExecutionOrder(-1000)] // before the late frames of components that follow what it moved
public sealed class ClipPlayer : Component
{
    public AnimationClip? Clip;
    public bool PlaysAtStart;

    ClipBinding? binding;
    AnimationClip? bound;
    Vector4[] pose = [];
    double time;

    public bool IsPlaying { get; private set; }

    /// <summary>From its start.</summary>
    public void Play()
    {
        time = 0;
        IsPlaying = Clip != null;
    }

    /// <summary>The pose stays as it is.</summary>
    public void Stop() => IsPlaying = false;

    protected override void OnStarted() { if (PlaysAtStart) Play(); }

    protected override void OnLateFrame()
    {
        if (!IsPlaying || Clip is not { Length: > 0 } clip) return;
        if (!ReferenceEquals(bound, clip))
        {
            (bound, binding) = (clip, new(Transform, [clip]));
            pose = new Vector4[binding.SlotCount];
        }
        double before = time;
        time += Time.Delta / clip.Length;
        IsPlaying = clip.IsLooping || time < 1;
        binding!.Sample(clip, (float)(IsPlaying ? time - Math.Floor(time) : 1) * clip.Length, pose);
        binding.Write(pose);
        int firstCall = Animators.DueCount;
        Animators.CollectEvents(clip, before, time);
        Animators.CallEvents(Object, firstCall);
    }
}
