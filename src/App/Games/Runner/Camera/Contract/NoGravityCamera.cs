/*
 * Two followers are set to the present places at the start, then each late frame feeds them: one
 * gives the camera's place, the other the point it looks at. The place comes first, since the look
 * is measured from it.
 */
using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>Stays behind a character whose up may point anywhere.</summary>
public class NoGravityCamera : Component
{
    public SceneObject character = null!;

    /// <summary>Y above it, Z behind it.</summary>
    public Vector3 positionVector = new(0, 2, -4);

    /// <summary>Looks so far ahead of it (Z) and below it (Y).</summary>
    public Vector3 lookVector = new(0, 0, 2);
    readonly SmoothFollowerObj posFollow = new(0.5f, 0.5f), lookFollow = new(0.1f, 0);
    Vector3 lastVelocityDir, lastPos;

    protected override void OnStarted()
    {
        var seen = character.Transform;
        posFollow.Update(Transform.Position, 0, true);
        lookFollow.Update(seen.Position, 0, true);
        (lastVelocityDir, lastPos) = (seen.Forward, seen.Position);
    }

    protected override void OnLateFrame()
    {
        var seen = character.Transform;
        Vector3 place = seen.Position, up = seen.Up;
        // Movement since the last frame outweighs the object's own forward, which turns the
        // heading slowly while it stands still.
        lastVelocityDir = LanePath.Unit(lastVelocityDir + (place - lastPos) * 8 + seen.Forward * Time.Delta);
        lastPos = place;

        var behind = Transform.Position - place;
        // Taking out the part along its up leaves a direction level with the object, whatever way
        // up points.
        var level = LanePath.Unit(behind - up * Vector3.Dot(behind, up));
        if (behind.LengthSquared() > level.LengthSquared()) behind = level;
        Transform.Position = posFollow.Update(place + behind * MathF.Abs(positionVector.Z) + up * positionVector.Y, Time.Delta);
        var look = lookFollow.Update(place + lastVelocityDir * lookVector.Z - up * lookVector.Y, Time.Delta) - Transform.Position;
        if (look != default) Transform.Rotation = Turn(Transform.Forward, Vector3.Normalize(look)) * Transform.Rotation;
    }

    /// <summary>The short way from one direction to another.</summary>
    static Quaternion Turn(Vector3 from, Vector3 to)
    {
        float dot = Vector3.Dot(from, to);
        // Cross and 1 + dot, normalised, make the turn: at right angles 1 and 1, thus 90 degrees.
        // Near opposite directions both vanish, so a half turn is given instead.
        return dot < -0.9999f ? Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI) : Quaternion.Normalize(new(Vector3.Cross(from, to), 1 + dot));
    }
}
