namespace Zorbly.FishEatFish;

/// <summary>Stars that circle over the head of a fish that has bumped into something.</summary>
public sealed class DizzyStars : Component
{
    /// <summary>How far from the middle they fly.</summary>
    public float Radius = 0.5f;

    protected override void OnFrame()
    {
        for (int i = 0; i < Transform.ChildCount; i++)
        {
            float angle = Time.Now * 5 + MathF.Tau * i / Transform.ChildCount;
            Transform[i].LocalPosition = new Vector3(MathF.Cos(angle), MathF.Sin(angle) * 0.3f, MathF.Sin(angle)) * Radius;
            Transform[i].LocalEuler = new(0, 0, Time.Now * 140);
        }
    }
}
