namespace Zorbly.Home;

/// <summary>A string of flags. Each touch sends a gust through them, from one end to the other.</summary>
public sealed class HomeFlags : Component, IPointerDown
{
    const float wide = 34; // degrees
    const float later = 0.07f; // seconds from one flag to the next
    const float length = 1.6f;
    const int swings = 3;

    public AudioClip? Sound;

    /// <summary>When each gust began that still blows.</summary>
    readonly List<float> gusts = [];
    List<Transform> flags = [];

    protected override void OnCreated() => flags = Object.GetAllInChildren<Transform>().FindAll(static part => part.Name.StartsWith("Flag", StringComparison.Ordinal));

    public void OnPointerDown(PointerEvent pointer)
    {
        Audio.Play(Sound, 0.7f);
        gusts.Add(Time.Now);
        if (gusts.Count == 1) StartRoutine(Wave());
    }

    IEnumerator Wave()
    {
        while (gusts.Count > 0)
        {
            for (int i = 0; i < flags.Count; i++)
            {
                float angle = 0;
                foreach (float begin in gusts) angle += AngleAt(Time.Now - begin - i * later);
                flags[i].LocalEuler = new(0, 0, Math.Clamp(angle, -2 * wide, 2 * wide));
            }
            if (Time.Now - gusts[0] > length + later * flags.Count) gusts.RemoveAt(0);
            yield return null;
        }
    }

    static float AngleAt(float time)
    {
        float done = Math.Clamp(time / length, 0, 1);
        return wide * (1 - done) * MathF.Sin(done * swings * MathF.Tau);
    }
}
