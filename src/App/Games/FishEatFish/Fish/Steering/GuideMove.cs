namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Leads the fish of a lesson to its place beside the child's fish, and waits there.</summary>
public sealed class GuideMove : Steering
{
    const float near = 0.3f, beside = 0.7f; // units

    Vector3 targetPoint, lookAtDirection;
    bool isArrive;

    public override string Name => "GuideMove";

    /// <summary>How far it has to go.</summary>
    public float Distance => Vector3.Distance(Transform.Position, targetPoint);

    static GuideUIController Guide => UIController.Instance!.guideUI;

    /// <summary>The side of the screen on which the child's fish is: -1 left, 1 right. Who flees from there has room.</summary>
    public static int ChildsSide => Game.MainCamera!.WorldToScreen(Child!.Transform.Position).X < Screen.Width / 2 ? -1 : 1;

    /// <summary>A lesson begins for it.</summary>
    public void Aim()
    {
        isArrive = false;
        if (!Game.isInGuide || Child == null) return;
        var place = aiFish.level == 0 ? Game.smallGuideFishPoint.Position : Child.Transform.Position + new Vector3(ChildsSide * beside, 0, 0);
        targetPoint = FishTools.PositionChangeZInCamera(place, aiFish.TrackDepth);
        lookAtDirection = targetPoint - Transform.Position;
    }

    protected override Vector3 CalculateForce()
    {
        if (Distance >= near) return Seek(targetPoint - Transform.Position);
        if (!isArrive)
        {
            isArrive = true;
            if (aiFish.level == 0) Guide.WhileSmallFishArive(aiFish);
            else Guide.WhileBigFishArrive(aiFish);
        }
        else if (aiFish.level > 0 && FishTools.GetDistanceAfterPositionChangeZ(Transform.Position, Child!.Transform.Position) > Guide.guideEscapeDistance)
            Guide.WhileEscapeBigFish();
        return Halt();
    }

    protected override void Turn() => LookAt(isArrive ? ChildHere : Transform.Position + lookAtDirection);
}
