namespace Zorbly.Home;

/// <summary>Clouds on their way: what leaves the sky on one side comes back on the other.</summary>
public sealed class Drift : Component
{
    /// <summary>Units a second.</summary>
    public float Speed = 0.15f;

    /// <summary>How far from the middle it turns up again.</summary>
    public float Reach = 15;

    protected override void OnFrame()
    {
        var place = Transform.LocalPosition;
        place.X += Speed * Time.Delta;
        if (place.X > Reach) place.X -= 2 * Reach;
        Transform.LocalPosition = place;
    }
}
