using Gofishing;

namespace Zorbly.Fishing;

/// <summary>Help at the pond. The finch looks round at the child when it comes.</summary>
public sealed class PondHint : IdleHint
{
    static GofishingControl Pond => GofishingControl.Instance;
    static FishingTurntable Wheel => FishingTurntable.Instance;

    protected override int Step => (int)Pond.currentSection + (Pond.TossfishhookUI!.Active ? 2 : 0) + (Drawfishline.Instance.haveLine ? 4 : 0)
        + (Pond.isArrival ? 8 : 0) + (GofishingControl.targetFish != null ? 16 : 0) + FishGameControl.Arrestfish * 100;

    protected override Hint? Next
    {
        get
        {
            if (Pond.IsEnding) return null;
            if (Pond.currentSection == FishSection.挂鱼饵) return FishBait.Instance.Offered is { } bait ? new(bait.Position, Drawfishline.Instance.origin!.Position, Voices.HangBait) : null;
            if (Fishtip.Instance.ShowtargetMask!.Active) return new(Fishtip.Instance.FirstCast, Voice: Voices.TapWater);
            if (Wheel is { CanDrag: true, isAudo: false, turntable.ActiveInScene: true }) return new(null, Voice: Voices.TurnWheel);
            return Drawfishline.Instance is { CanCast: true, haveLine: false } && Pond.FishInSight() is { } fish ? new(fish.Position, Voice: Voices.TapWater) : null;
        }
    }

    protected override void OnShown()
    {
        if (Wheel.turntable!.Active) Wheel.GuideRotate!.Active = true;
        else if (Pond.currentSection == FishSection.钓鱼中) Pond.LookAtChild();
    }
}
