namespace Lumetto.Zorbly;

/// <summary>A place that follows another one softly, and expects it to go on as it goes.</summary>
/// <param name="smoothingTime">Seconds by which it lags behind, about.</param>
/// <param name="prediction">How much of the other's speed it expects to last.</param>
public class SmoothFollowerObj(float smoothingTime, float prediction = 1)
{
    Vector3 targetPosition, position, velocity;

    public Vector3 Update(Vector3 targetPositionNew, float deltaTime, bool reset)
    {
        if (!reset) return Update(targetPositionNew, deltaTime);
        targetPosition = targetPositionNew;
        position = targetPositionNew;
        velocity = default;
        return position;
    }

    public Vector3 Update(Vector3 targetPositionNew, float deltaTime)
    {
        // While time stands still, there is no speed to measure.
        if (deltaTime <= 0) return position;
        var targetVelocity = (targetPositionNew - targetPosition) / deltaTime;
        targetPosition = targetPositionNew;
        float share = MathF.Min(1, deltaTime / smoothingTime);
        velocity = velocity * (1 - share) + (targetPosition + targetVelocity * prediction - position) * share;
        return position += velocity * Time.Delta;
    }

    public Vector3 GetPosition() => position;
    public Vector3 GetVelocity() => velocity;
}
