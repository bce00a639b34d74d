namespace Zorbly.Stories;

/// <summary>A place in a film that answers a touch: something flies up there, and it sounds.</summary>
public sealed class FilmSpot : Component, IPointerDown
{
    const float between = 0.2f; // seconds, for children that drum with their fingers

    public ParticleSystem Bits = null!;
    public int Count = 5;
    public AudioClip? Sound;

    float last = -1;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (Time.Now < last + between) return;
        last = Time.Now;
        var (origin, direction) = Camera.Main!.ScreenRay(pointer.Position);
        Bits.Transform.Position = origin + direction * ((Transform.Position.Z - origin.Z) / direction.Z);
        Bits.Emit(Count);
        Audio.Play(Sound, 0.6f);
    }
}
