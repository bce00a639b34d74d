namespace Engine;

/// <summary>Throws a value to and fro around where it is, less and less, until it rests there again.</summary>
sealed class ShakeTween<T>(T subject, Func<T, Vector3> get, Action<T, Vector3> set, float strength, float seconds) : Tween<T>(subject, seconds) where T : class
{
    const int throwsPerSecond = 10;
    readonly Vector3[] throws = new Vector3[Math.Max(2, (int)(throwsPerSecond * seconds)) + 1];
    Vector3 rest;

    protected override void Begin()
    {
        rest = get(Subject);
        // Each throw goes roughly against the one before; the first and the last are at rest.
        var direction = Vector3.Normalize(Chance.InUnitBall() + new Vector3(1e-3f));
        for (int i = 1; i < throws.Length - 1; i++)
        {
            throws[i] = direction * (strength * (1 - (i - 1f) / (throws.Length - 2)));
            direction = -Vector3.Normalize(direction + 0.7f * Chance.InUnitBall());
        }
    }

    protected override void Apply(float share)
    {
        float place = Math.Clamp(share, 0, 1) * (throws.Length - 1);
        int last = Math.Min((int)place, throws.Length - 2);
        set(Subject, rest + Vector3.Lerp(throws[last], throws[last + 1], Ease.InOutSine.At(place - last)));
    }
}
