using Zorbly.Runner;

namespace Lumetto.Zorbly;

// Charge props ahead of the car, and hands on the car for scenes and developers.
public partial class DriveCar
{
    const float steered = 40;        // degrees
    const float steerTime = 0.25f;   // seconds

    /// <summary>Around a charge prop, nothing else stands on the road.</summary>
    const float freeAround = 30;

    public SceneObject? _prop;
    [NotAuthored] public SceneObject? currentPowerProp;

    /// <summary>How far <see cref="StartChangePos"/> jumps.</summary>
    public float addMovePosition;
    public Slider? slider;

    /// <summary>Puts a charge prop on the road, so many points ahead of the car. In the air there is no place for it.</summary>
    public void CalculateRotationOfProps(int pos)
    {
        var points = PathManager.Instance.pppp;
        int at = index + pos;
        while (at < points.Length && PathManager.Instance.IsInAir(at)) at += 10;
        if (_prop == null || at < 1 || at >= points.Length) return;
        var way = points[at].Position - points[at - 1].Position;
        currentPowerProp = _prop.Copy(points[at]);
        DataManager.UmengData.powerCubeCount++;
        var placed = currentPowerProp.Transform;
        placed.LocalPosition = default;
        placed.LocalEuler = new(0, Quaternion.Looking(way, Vector3.UnitY).Euler.Y + 90, 0);
        placed.SetParent(null);
        if (DataManager.isFirstProps)
            foreach (var part in currentPowerProp.GetAllInChildren<Zhangai>(includeInactive: true)) part.index = 1;
        ClearRoad(placed.Position);
    }

    /// <summary>Stops, and jumps two seconds later.</summary>
    public void ChangePos(SceneObject obj)
    {
        useAutoMove = PositionHelp.Instance.useAutoMove = false;
        Tweens.DelayedCall(2, () =>
        {
            obj.Active = false;
            StartChangePos();
        }, this);
    }

    public void StartChangePos()
    {
        FindTarget();
        var jump = LanePath.Unit(nextPosi - Transform.Position) * addMovePosition;
        PositionHelp.Instance.Transform.Position += jump;
        Transform.Position += jump;
    }

    public void TurnLeft() => SteerTo(-steered);
    public void TurnRight() => SteerTo(steered);
    public void LunziBack() => SteerTo(0);
    public void ChangeSpeed() => _controlSpeed = slider!.Value * 10;
    public void SetPlayerOffset(float per) => _playerOffset = float.Lerp(-_maxDis, _maxDis, per);
    /// <summary>How far the middle of the road lies to its side at a point of the path, to be added to its own place.</summary>
    public void AutoOffSet(int index) => _autoOffset = LanePath.Aside(Transform, index);

    /// <summary>Gauges tell it their speed; it keeps its own.</summary>
    public void SetControlSpeed(float s) { }
    public void SetAutoRotate() { }
    public void ChangePath(List<Vector3> path) => PathManager.paths1 = path;
    public void ReStart() => PowerManager.Instance.power.Value = 1;

    /// <summary>In the air, neither its wheels nor its shadow are seen.</summary>
    internal void ShowOnGround(bool isShown)
    {
        shadow?.Active = isShown;
        _currentCarModel.Transform[0].Object.Active = isShown;
    }

    void SteerTo(float angle) => Tweens.Change(() => turnForward, angle, steerTime, value => turnForward = value).OwnedBy(this);

    static void ClearRoad(Vector3 place)
    {
        var groups = ObjectShow.Instance.AllObjects;
        for (int i = groups.Count - 1; i >= 0; i--)
        {
            if (Vector3.Distance(groups[i].Transform.Position, place) > freeAround) continue;
            groups[i].Destroy();
            groups.RemoveAt(i);
        }
    }
}
