/*
 * Picks the next hint from the live state of bait, mask and wheel, and gives none unless FirstGame
 * is on. Once shown, a hint also switches on the wheel's own guide if the wheel is active.
 */
using Gofishing;

namespace Zorbly.Fishing;

/// <summary>Help at the pond for a child that has never caught a fish.</summary>
public sealed class PondHint : IdleHint
{
    static GofishingControl Pond => GofishingControl.Instance;
    static FishingTurntable Wheel => FishingTurntable.Instance;

    protected override int Step => (int)Pond.currentSection + (Pond.TossfishhookUI!.Active ? 2 : 0) + (Drawfishline.Instance.haveLine ? 4 : 0)
        + (Pond.isArrival ? 8 : 0);

    protected override Hint? Next
    {
        get
        {
            if (!FirstGame.IsOn) return null;
            // In this section the bait alone decides: while it slides in or is held, Offered is
            // null, so no hint comes and the later cases aren't reached.
            if (Pond.currentSection == FishSection.挂鱼饵) return FishBait.Instance.Offered is { } bait ? new(bait.Position, Drawfishline.Instance.origin!.Position, Voices.HangBait) : null;
            if (Fishtip.Instance.ShowtargetMask!.Active) return new(Fishtip.Instance.FirstCast, Voice: Voices.TapWater);
            return Wheel is { CanDrag: true, isAudo: false, turntable.ActiveInScene: true } ? new(null, Voice: Voices.TurnWheel) : null;
        }
    }

    protected override void OnShown()
    {
        if (Wheel.turntable!.Active) Wheel.GuideRotate!.Active = true;
    }
}
