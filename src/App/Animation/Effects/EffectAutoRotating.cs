namespace Lumetto.CookMeal;

/// <summary>Turns about its own axes, one after the other.</summary>
public class EffectAutoRotating : Component
{
    /// <summary>Degrees a second.</summary>
    public Vector3 XYZspeed;

    /// <summary>Scenes hold it, and nothing reads it.</summary>
    public Vector3 startPos;

    protected override void OnFrame()
    {
        var turn = XYZspeed * Time.Delta;
        Transform.Turn(new(turn.X, 0, 0));
        Transform.Turn(new(0, turn.Y, 0));
        Transform.Turn(new(0, 0, turn.Z));
    }
}
