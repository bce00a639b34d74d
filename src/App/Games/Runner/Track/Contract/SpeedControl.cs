using Lumetto.Zorbly;

namespace Lumetto.AgriculturalVehicle.Town;

/// <summary>A gauge that shows a speed from 0 to 1 and hands it to the car.</summary>
public class SpeedControl : Singleton<SpeedControl>
{
    public SkinnedMeshRenderer _blendAnima = null!;
    public float _speed = 0.5f;
    [NotAuthored] public Vector3 _originLocalPosition;

    public void SetControlSpeed(float n)
    {
        _speed = n;
        SetBlendShapeWeight(n);
        DriveCar.Instance?.SetControlSpeed(n);
    }

    public void SetBlendShapeWeight(float percent) => _blendAnima.SetBlendShape(0, 100 * (1 - Math.Clamp(percent, 0, 1)));

    /// <summary>The gear that suits it: 0, 1 or 2.</summary>
    public int GetNowSpeedClutch() => _speed >= 0.66f ? 2 : _speed > 0.2f ? 1 : 0;

    protected override void OnStarted()
    {
        SetControlSpeed(_speed);
        _originLocalPosition = Transform.LocalPosition;
    }
}
