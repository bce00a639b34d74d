namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Wanders about between the points of the map.</summary>
public sealed class MoveWithPath : Steering
{
    /// <summary>So near, it has arrived.</summary>
    public float maxArriveDistance = 0.6f;

    Vector3 nextPoint;
    int targetIndex = -1;

    public override string Name => "MoveWithPath";

    static Transform[] pathPoints => AIFishCreator.Instance!.pathPoints;

    /// <summary>On the plane of the child's fish, as the path is.</summary>
    Vector3 Place => aiFish.shadowTriggerGo!.Transform.Position;

    /// <summary>Turns away from the child's fish, if there is a way.</summary>
    /// <param name="backoffAngle">How far from straight away, in degrees.</param>
    public void ChangeBackoffPathPoint(float backoffAngle)
    {
        if (Child == null) return;
        Vector3 here = FishTools.PositionChangeZInCamera(Transform.Position, FishTools.PlayerPlane), child = Child.Transform.Position;
        Choose(point => IsPositionInBackoffRange(here, child, point, backoffAngle));
    }

    /// <summary>Turns to a point behind the child's fish, so as to pass by it.</summary>
    public void ChangeToPlayerPathPoint(float angle)
    {
        if (Child == null) return;
        Vector3 here = FishTools.PositionChangeZInCamera(Transform.Position, FishTools.PlayerPlane), child = Child.Transform.Position;
        if (!Choose(point => IsPositionInStartRange(here, child, point, angle))) Choose(static _ => true);
    }

    public static bool IsPositionInBackoffRange(Vector3 fishPosition, Vector3 playerPosition, Vector3 pathPoint, float backoffAngle) =>
        Vector3.Dot(Way(fishPosition, playerPosition), Way(fishPosition, pathPoint)) < MathF.Cos(float.DegreesToRadians(180 - backoffAngle));

    public static bool IsPositionInStartRange(Vector3 fishPosition, Vector3 playerPosition, Vector3 pathPoint, float angle) =>
        Vector3.Dot(Way(playerPosition, fishPosition), Way(playerPosition, pathPoint)) < MathF.Cos(float.DegreesToRadians(180 - angle));

    protected override void OnStarted()
    {
        if (targetIndex < 0) Choose(static _ => true);
    }

    protected override Vector3 CalculateForce()
    {
        if (Vector3.Distance(nextPoint, Place) < maxArriveDistance) Choose(static _ => true);
        return Seek(nextPoint - Place);
    }

    protected override void Turn() => LookAt(FishTools.PositionChangeZInCamera(nextPoint, Transform.Position.Z));

    /// <summary>Goes on to one of the points that fit, but not to where it has just been.</summary>
    bool Choose(Func<Vector3, bool> fits)
    {
        int found = 0, chosen = -1;
        for (int i = 0; i < pathPoints.Length; i++)
            if (i != targetIndex && fits(pathPoints[i].Position) && Chance.Range(0, ++found) == 0) chosen = i;
        if (chosen < 0) return false;
        targetIndex = chosen;
        nextPoint = pathPoints[chosen].Position;
        return true;
    }

    static Vector3 Way(Vector3 from, Vector3 to) => from == to ? default : Vector3.Normalize(to - from);
}
