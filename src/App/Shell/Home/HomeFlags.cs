namespace Zorbly.Home;

/// <summary>A string of flags. A touch sends a gust through them, from one end to the other.</summary>
public sealed class HomeFlags : Component, IPointerDown
{
    const float wide = 34; // degrees
    const float later = 0.07f; // seconds from one flag to the next
    const float length = 1.6f;
    const int swings = 3;

    public AudioClip? Sound;

    List<Transform> flags = [];
    bool isWaving;

    protected override void OnCreated() => flags = Object.GetAllInChildren<Transform>().FindAll(static part => part.Name.StartsWith("Flag", StringComparison.Ordinal));

    public void OnPointerDown(PointerEvent pointer)
    {
        if (isWaving) return;
        Audio.Play(Sound, 0.7f);
        StartRoutine(Wave());
    }

    IEnumerator Wave()
    {
        isWaving = true;
        for (float time = 0; time < length + later * flags.Count; time += Time.Delta)
        {
            for (int i = 0; i < flags.Count; i++)
            {
                float done = Math.Clamp((time - i * later) / length, 0, 1);
                flags[i].LocalEuler = new(0, 0, wide * (1 - done) * MathF.Sin(done * swings * MathF.Tau));
            }
            yield return null;
        }
        isWaving = false;
    }
}
