namespace Zorbly.Stories;

/// <summary>A hand on the screen that shows a way between things of the scene, as long as somebody asks for it each frame.</summary>
public sealed class GuidingHand : Component
{
    const float seconds = 1.4f, rest = 0.3f;   // for the way, and before it begins again

    /// <summary>From the middle of the picture to the tip of its finger.</summary>
    public Vector2 Tip = new(-10, 80);

    Image picture = null!;
    float time;
    int askedIn = -1;

    public void Show(Vector3 from, Vector3 to)
    {
        if (askedIn < Time.Frame - 1) time = 0;
        askedIn = Time.Frame;
        time += Time.Delta;
        var eye = Camera.Main!;
        float share = Ease.InOutSine.At(Math.Clamp((time - rest) / seconds, 0, 1));
        var place = Vector3.Lerp(eye.WorldToScreen(from), eye.WorldToScreen(to), share);
        Transform.Position = new(place.X - Tip.X, place.Y - Tip.Y, 0);
        if (time > seconds + 2 * rest) time = 0;
    }

    protected override void OnCreated() => picture = Get<Image>()!;
    protected override void OnLateFrame() => picture.Alpha = askedIn >= Time.Frame - 1 ? MathF.Min(1, picture.Alpha + Time.Delta * 5) : MathF.Max(0, picture.Alpha - Time.Delta * 5);
}
