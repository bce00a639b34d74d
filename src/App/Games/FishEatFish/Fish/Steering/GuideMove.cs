namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Leads the fish of a lesson to its place beside the child's fish, and waits there.</summary>
public sealed class GuideMove : Steering
{
    const float near = 0.3f, beside = 0.7f;

    /// <summary>The child has to swim so much further away, however near the big fish has come.</summary>
    const float flight = 0.5f;

    const float quickest = 3.6f; // units a second, to catch up with a child's fish that swims about

    Vector3 targetPoint, lookAtDirection;
    float side, distanceThen;
    bool isArrive;

    public override string Name => "GuideMove";

    /// <summary>How far it has to go.</summary>
    public float Distance => Vector3.Distance(Transform.Position, targetPoint);

    float ToChild => FishTools.GetDistanceAfterPositionChangeZ(Transform.Position, Child!.Transform.Position);

    static GuideUIController Guide => UIController.Instance!.guideUI;

    /// <summary>The side of the screen on which the child's fish is, where there is more room beside it: -1 left, 1 right.</summary>
    public static int RoomySide => Game.MainCamera!.WorldToScreen(Child!.Transform.Position).X < Screen.Width / 2 ? -1 : 1;

    /// <summary>A lesson begins for it.</summary>
    public void Aim()
    {
        isArrive = false;
        if (!Game.isInGuide || Child == null) return;
        side = RoomySide;
        Follow();
        lookAtDirection = targetPoint - Transform.Position;
    }

    void Follow()
    {
        var place = aiFish.level == 0 ? Game.smallGuideFishPoint!.Position : Child!.Transform.Position + new Vector3(side * beside, 0, 0);
        targetPoint = FishTools.PositionChangeZInCamera(place, aiFish.TrackDepth);
    }

    protected override Vector3 CalculateForce()
    {
        if (!isArrive && aiFish.level > 0)
        {
            Follow();
            holder.maxSpeed = MathF.Min(holder.maxSpeed + 0.15f, quickest);
        }
        bool isThere = Vector3.Distance(Transform.Position, targetPoint) < near || aiFish.level > 0 && ToChild < beside + near;
        if (!isArrive && !isThere) return Seek(targetPoint - Transform.Position);
        if (!isArrive)
        {
            isArrive = true;
            distanceThen = ToChild;
            if (aiFish.level == 0) Guide.WhileSmallFishArive(aiFish);
            else Guide.WhileBigFishArrive(aiFish);
        }
        else if (aiFish.level > 0 && ToChild > MathF.Max(Guide.guideEscapeDistance, distanceThen + flight))
            Guide.WhileEscapeBigFish();
        return Halt();
    }

    protected override void Turn() => LookAt(isArrive ? ChildHere : Transform.Position + lookAtDirection);
}
