namespace Gofishing;

/// <summary>Two levels below a fish, where it is seen: takes the fish away once it has left the picture.</summary>
public sealed class FishOutside : Component
{
    /// <summary>It has been seen.</summary>
    [NotAuthored] public bool CanDestroy;

    /// <summary>The fish has other things to do than to leave.</summary>
    [NotAuthored] public bool isCancel;

    /// <summary>It pulls at the line, and is lost when it gets out.</summary>
    [NotAuthored] public bool isOutbound;

    protected override void OnBecameVisible() => CanDestroy = true;

    protected override void OnBecameInvisible()
    {
        if (!CanDestroy || Object.IsDestroyed || !Object.ActiveInScene) return;
        if (isOutbound)
        {
            GofishingControl.targetFish?.Get<FishMoving>()?.Outofbounds();
            return;
        }
        if (isCancel) return;
        var fish = Transform.Parent!.Parent!.Object;
        GofishingControl.Allfishlist.Remove(fish);
        fish.Destroy();
    }
}
