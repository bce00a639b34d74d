namespace Zorbly.Stories;

/// <summary>A friend who laughs when touched.</summary>
public sealed class Ticklish : Component, IPointerDown
{
    const float laughter = 1.1f; // seconds

    public Animator Body = null!;
    public AudioClip? Giggle;

    /// <summary>Fly up with the laughter, if there are any.</summary>
    public ParticleSystem? Hearts;

    float until;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (Time.Now < until) return;
        until = Time.Now + laughter;
        Body.PlayOnce("happy");
        Audio.Play(Giggle, 0.7f);
        if (Hearts == null) return;
        Hearts.Transform.Position = Transform.Position + new Vector3(0, 2, -0.6f);
        Hearts.Emit(5);
    }
}
