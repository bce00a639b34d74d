/*
 * Remembers its distance to the target at the start, then each frame lays a row of places from
 * there to above the target and glides to the first one that sees the player.
 */
using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>Keeps its distance to an object, and rises when something stands between.</summary>
public class SmoothLookFrame : Component
{
    public float offset = 0.5f;

    /// <summary>Places that it tries on its way up; at least 2.</summary>
    public int gears = 5;
    public Transform followTarget = null!;
    [NotAuthored] public Vector3 dir;
    [NotAuthored] public Vector3[] readyPosition = [];
    RayHit hit;
    public int moveSpeed = 1;
    public float turnSpeed = 10;

    /// <summary>
    /// True only if the first thing the ray meets is tagged Player; anything in between makes it
    /// false.
    /// </summary>
    public bool CheckWatchPoint(Vector3 point) =>
        Physics.Raycast(point, LanePath.Unit(followTarget.Position - point), out hit) && hit.Object.Tag == "Player";

    protected override void OnStarted()
    {
        dir = Transform.Position - followTarget.Position;
        // Two at least, as the shares are divided by the length less one: 5 places give 0, 0.25,
        // 0.5, 0.75 and 1.
        readyPosition = new Vector3[Math.Max(2, gears)];
    }

    protected override void OnFrame()
    {
        var target = followTarget.Position;
        Vector3 normal = target + dir, top = target + Vector3.UnitY * (dir.Length() - offset);
        for (int i = 0; i < readyPosition.Length; i++) readyPosition[i] = Vector3.Lerp(normal, top, i / (readyPosition.Length - 1f));
        int free = Array.FindIndex(readyPosition, CheckWatchPoint);
        // When no place sees the player, the index is -1 and the usual place is taken.
        var chosen = readyPosition[Math.Max(0, free)];
        Transform.Position = Vector3.Lerp(Transform.Position, chosen, Math.Clamp(Time.Delta * moveSpeed, 0, 1));
        var turned = Quaternion.Slerp(Transform.Rotation, Quaternion.Looking(target - chosen, Vector3.UnitY), Math.Clamp(Time.Delta * turnSpeed, 0, 1));
        Transform.Euler = new(turned.Euler.X, 0, 0);
    }
}
