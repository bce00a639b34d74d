using Lumetto.Zorbly.Mellowby;

namespace Zorbly.Street;

/// <summary>Shines over the street once the child has brought it home, and says thank you when it is touched.</summary>
public sealed class GratefulStar : Component, IPointerDown
{
    const float between = 2.5f; // seconds

    public StoryType Story;
    public Animator Body = null!;
    public ParticleSystem Sparks = null!;
    public AudioClip? Arrive, Giggle;

    /// <summary>Key of what it says.</summary>
    public string Thanks = "";

    float silentUntil;

    protected override void OnStarted()
    {
        Object.Active = StoryVisit.IsCompleted(Story);
        if (Object.Active) StartRoutine(Appear());
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        Sparks.Emit(8);
        Audio.Play(Giggle, 0.6f);
        if (Time.Now < silentUntil) return;
        silentUntil = Time.Now + between;
        Body.PlayOnce("happy");
        StreetVoices.Say(Thanks);
    }

    IEnumerator Appear()
    {
        var size = Transform.LocalScale;
        Transform.LocalScale = default;
        yield return Wait.Seconds(1.2f); // for the mask to open
        Audio.Play(Arrive, 0.5f);
        Sparks.Emit(14);
        Body.PlayOnce("happy");
        yield return Transform.ScaleTo(size, 0.7f).Ease(Ease.OutBack);
        Transform.LocalMoveYTo(Transform.LocalPosition.Y + 0.25f, 1.3f).Ease(Ease.InOutSine).Yoyo();
    }
}
