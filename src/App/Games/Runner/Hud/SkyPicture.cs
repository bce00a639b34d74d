namespace Zorbly.Runner;

/// <summary>A firework that draws a picture. It goes when it has faded, or when the next one bursts in its place: two can't be read.</summary>
public sealed class SkyPicture : Component
{
    const float seen = 4; // seconds

    protected override void OnStarted()
    {
        foreach (var other in SceneObject.All<SkyPicture>())
            if (other != this && other.Transform.Position == Transform.Position) other.Object.Destroy();
        Object.Destroy(seen);
    }
}
