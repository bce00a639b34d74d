namespace Engine;

/// <summary>Follows a target like a soft spring that never swings over it. Call it each frame with the same velocity variable.</summary>
public static class Smooth
{
    /// <param name="current">Where it is.</param>
    /// <param name="target">Where it wants to be; it may move.</param>
    /// <param name="velocity">Kept by the caller from one frame to the next.</param>
    /// <param name="seconds">About how long it takes.</param>
    /// <param name="delta">The frame's length; by default that of game time.</param>
    /// <param name="fastest">The greatest speed.</param>
    public static float Damp(float current, float target, ref float velocity, float seconds, float? delta = null, float fastest = float.PositiveInfinity)
    {
        var speed = new Vector3(velocity, 0, 0);
        float next = Damp(new(current, 0, 0), new Vector3(target, 0, 0), ref speed, seconds, delta, fastest).X;
        velocity = speed.X;
        return next;
    }

    public static Vector2 Damp(Vector2 current, Vector2 target, ref Vector2 velocity, float seconds, float? delta = null, float fastest = float.PositiveInfinity)
    {
        var speed = new Vector3(velocity, 0);
        var next = Damp(new(current, 0), new Vector3(target, 0), ref speed, seconds, delta, fastest);
        velocity = new(speed.X, speed.Y);
        return new(next.X, next.Y);
    }

    /// <summary>The same for degrees, the short way round.</summary>
    public static float DampAngle(float current, float target, ref float velocity, float seconds, float? delta = null, float fastest = float.PositiveInfinity) =>
        Damp(current, current + MathF.IEEERemainder(target - current, 360), ref velocity, seconds, delta, fastest);

    public static Vector3 Damp(Vector3 current, Vector3 target, ref Vector3 velocity, float seconds, float? delta = null, float fastest = float.PositiveInfinity)
    {
        float time = delta ?? Time.Delta;
        if (time <= 0) return current;
        seconds = MathF.Max(0.0001f, seconds);
        float stiffness = 2 / seconds, x = stiffness * time;
        // Close to e^-x, and stable for any frame length.
        float decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        var away = current - target;
        float length = away.Length(), longest = fastest * seconds;
        if (length > longest) away *= longest / length;
        var reached = current - away;
        var change = (velocity + stiffness * away) * time;
        velocity = (velocity - stiffness * change) * decay;
        var next = reached + (away + change) * decay;
        if (Vector3.Dot(target - current, next - target) > 0)
        {
            next = target;
            velocity = Vector3.Zero;
        }
        return next;
    }
}
