namespace Lumetto.Zorbly;

/// <summary>A wheel: rolls while the car drives by itself, and steers if it is in front.</summary>
public class Lunzi : Component
{
    /// <summary>Degrees a second.</summary>
    public float speed;
    [NotAuthored] public float euler, offset;
    [NotAuthored] public Vector3 turnEur;
    public bool isQianmian;

    /// <summary>Rolls always, also without a car.</summary>
    public bool isAnim;

    protected override void OnLateFrame()
    {
        var car = DriveCar.Instance;
        if (!isAnim && car != null && !car.useAutoMove) return;
        euler += Time.Delta * speed;
        turnEur = new(euler, isQianmian && car != null ? car.turnForward : 0, 0);
        Transform.LocalEuler = turnEur;
    }
}
