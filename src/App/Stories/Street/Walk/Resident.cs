namespace Zorbly.Street;

/// <summary>Lives in the street: waves when the finch comes by, and laughs when it is touched.</summary>
public sealed class Resident : Component, IPointerDown
{
    const float reach = 2.6f;

    public Transform Finch = null!;
    public AudioClip? Giggle, Hello;

    /// <summary>A resident who looks out of a house asks the finch in.</summary>
    public StreetDoor? Door;

    Animator animator = null!;
    bool isNear;
    float laughsUntil;

    protected override void OnStarted() => animator = Get<Animator>()!;

    protected override void OnFrame()
    {
        bool now = MathF.Abs(Finch.Position.X - Transform.Position.X) < reach;
        if (now && !isNear && Time.Now > laughsUntil)
        {
            animator.PlayOnce("wave");
            Audio.Play(Hello, 0.8f);
        }
        isNear = now;
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        Door?.OnPointerDown(pointer);
        if (Time.Now < laughsUntil) return;
        laughsUntil = Time.Now + 1.1f;
        animator.PlayOnce("happy");
        Audio.Play(Giggle, 0.7f);
    }
}
