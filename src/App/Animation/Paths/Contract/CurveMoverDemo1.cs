/*
 * A timer paces Launch while the key is held; Launch keeps no state and leaves the flight and the
 * end of each copy to CurveMover.
 */
namespace Lumetto.Yiro.Lib;

/// <summary>Sends copies flying while space is held, each in an arc of its own.</summary>
public class CurveMoverDemo1 : Component
{
    public Transform source = null!, target = null!;
    public SceneObject pf = null!;
    public float frequency = 0.2f;

    float timer;

    protected override void OnFrame()
    {
        // Starts full, so that the first copy leaves in the frame of the press.
        if (Input.WentDown(Key.Space)) timer = frequency;
        if (!Input.IsDown(Key.Space)) return;
        timer += Time.Delta;
        if (timer < frequency) return;
        timer = 0;
        Launch(pf, source, target, Chance.Value < 0.5f ? Vector3.UnitY : -Vector3.UnitY, Chance.Range(0, 0.7f), localSpace: false);
    }

    internal static void Launch(SceneObject template, Transform source, Transform target, Vector3 direction, float multiplier, bool localSpace)
    {
        // Shares the target's parent, so that both local positions count in the same space. It
        // must be placed before Move, which takes the origin from it.
        var copy = template.Copy(target.Parent);
        copy.Transform.Position = source.Position;
        CurveMover.Move(copy, localSpace ? target.LocalPosition : target.Position, direction, 1, () => copy.Destroy(), multiplier, localSpace: localSpace);
    }
}
