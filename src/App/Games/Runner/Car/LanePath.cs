using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>How the car and its pacer read the path. Every question about it may be asked near its end.</summary>
static class LanePath
{
    const int lookAhead = 12;

    public static Vector3 At(List<Vector3> path, int index) => path[Math.Clamp(index, 0, path.Count - 1)];

    /// <summary>The point nearest to a place, among so many from the current one on.</summary>
    public static int Nearest(List<Vector3> path, Vector3 place, int current, int window)
    {
        int result = Math.Clamp(current, 0, Math.Max(0, path.Count - 1));
        float best = float.MaxValue;
        for (int i = result; i < Math.Min((long)result + window, path.Count); i++)
        {
            float distance = Vector3.DistanceSquared(place, path[i]);
            if (distance < best) (best, result) = (distance, i);
        }
        return result;
    }

    /// <summary>The factor by which one drives through the bends ahead, coming from the present one.</summary>
    public static float Slow(float factor, List<Vector3> path, int index, Vector3 forward)
    {
        int count = Math.Clamp(path.Count - index - 2, 0, lookAhead);
        if (count < 4) return factor;
        float sum = 0;
        for (int i = index + 3; i < index + count; i++)
            sum += Vector3.Cross(Unit(path[i] - path[i + 1]), forward).Y;
        return Math.Clamp(float.Lerp(factor, 1 - MathF.Abs(sum / (count - 3)), Math.Min(1, Time.Delta * 10)), 0.6f, 1);
    }

    /// <summary>Turns a body's speed towards a velocity, and its face along the way that it then takes.</summary>
    public static void Steer(Body body, Vector3 velocity, Vector3 up, float speedSmooth, float turnSpeed)
    {
        body.Velocity = Vector3.Lerp(body.Velocity, velocity, Share(speedSmooth));
        if (velocity != default && body.Velocity != default)
            body.Transform.Rotation = Quaternion.Lerp(body.Transform.Rotation, Quaternion.Looking(body.Velocity, up), Share(turnSpeed));

        static float Share(float rate) => Math.Clamp(Time.PhysicsStep * rate, 0, 1);
    }

    /// <summary>How far a point of the path lies to the side of something.</summary>
    public static float Aside(Transform thing, int index) => PathManager.paths1.Count == 0 ? 0 : thing.ToLocal(At(PathManager.paths1, index)).X;

    public static Vector3 Unit(Vector3 way) => way.LengthSquared() > 1e-10f ? Vector3.Normalize(way) : default;
}
