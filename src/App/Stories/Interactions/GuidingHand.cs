namespace Zorbly.Stories;

/// <summary>A hand on the screen that shows a way between two places, as long as it is asked for in each frame.</summary>
public sealed class GuidingHand : Component
{
    const float seconds = 1.4f;   // for the way
    const float rest = 0.3f;      // seconds before it begins again

    /// <summary>From the middle of the picture to the tip of its finger.</summary>
    public Vector2 Tip = new(-10, 80);

    /// <summary>It appears after so many seconds without a touch.</summary>
    public float Patience;

    Image picture = null!;
    readonly IdleClock idle = new();
    float time;
    int askedIn = -1;
    (Vector2 From, Vector2 To) way;

    /// <summary>It begins to show something.</summary>
    public event Action? Appeared;

    /// <summary>What it shows, or will show if the child waits, on the screen.</summary>
    public (Vector2 From, Vector2 To)? Way => IsAsked ? way : null;

    bool IsAsked => askedIn >= Time.Frame - 1;

    public void Show(Vector3 from, Vector3 to) => ShowOnScreen(Camera.Main!.WorldToScreen(from).AsVector2(), Camera.Main!.WorldToScreen(to).AsVector2());

    /// <summary>The same between two places of the screen. If they are one, it taps there.</summary>
    public void ShowOnScreen(Vector2 from, Vector2 to)
    {
        if (!IsAsked)
        {
            time = 0;
            idle.Restart();
        }
        askedIn = Time.Frame;
        way = (from, to);
        float before = idle.Seconds;
        idle.Count(Patience > 0 && Input.IsDown());
        if (idle.Seconds < Patience) return;
        if (before < Patience)
        {
            time = 0;
            Appeared?.Invoke();
        }
        time += Time.Delta;
        float share = Ease.InOutSine.At(Math.Clamp((time - rest) / seconds, 0, 1));
        // Near the lower edge it points down from above, or it wouldn't be seen.
        bool isTurned = MathF.Min(from.Y, to.Y) < Tip.Y * 2;
        Transform.LocalEuler = new(0, 0, isTurned ? 180 : 0);
        var place = Vector2.Lerp(from, to, share) + (isTurned ? Tip : -Tip);
        if (from == to) place.Y -= 26 * MathF.Abs(MathF.Sin(time * 4));
        Transform.Position = new(place, 0);
        if (time > seconds + 2 * rest) time = 0;
    }

    protected override void OnCreated() => picture = Get<Image>()!;
    protected override void OnLateFrame() => picture.Alpha = IsAsked && idle.Seconds >= Patience ? MathF.Min(1, picture.Alpha + Time.Delta * 5) : MathF.Max(0, picture.Alpha - Time.Delta * 5);
}
