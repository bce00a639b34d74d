namespace Engine;

/// <summary>
/// What a routine yields to wait. A plain description: several routines may share one at the same time,
/// since each keeps its own deadline.
/// </summary>
public sealed class Wait
{
    internal readonly RoutineMoment Moment;
    internal readonly float Length;
    public bool InRealTime { get; }

    Wait(RoutineMoment moment, float length = 0, bool inRealTime = false)
    {
        Moment = moment;
        Length = Rest = length;
        InRealTime = inRealTime;
    }

    /// <summary>For code that counts a wait down itself, by a clock of its own. Routines of components don't look at it.</summary>
    public float Rest { get; set; }

    /// <summary>It waits for some seconds, not for a moment of the frame.</summary>
    public bool IsForSeconds => Moment == RoutineMoment.Frame;

    /// <summary>After drawing, before what was destroyed goes.</summary>
    public static Wait EndOfFrame { get; } = new(RoutineMoment.EndOfFrame);
    public static Wait PhysicsStep { get; } = new(RoutineMoment.PhysicsStep);

    /// <summary>In game time: stands still while the time scale is 0. Never over before the next frame.</summary>
    public static Wait Seconds(float seconds) => new(RoutineMoment.Frame, seconds);
    public static Wait RealSeconds(float seconds) => new(RoutineMoment.Frame, seconds, inRealTime: true);

    public static IWaitable Until(Func<bool> condition) => new Condition(condition, true);
    public static IWaitable While(Func<bool> condition) => new Condition(condition, false);

    sealed class Condition(Func<bool> condition, bool wanted) : IWaitable
    {
        public bool IsOver => condition() == wanted;
    }
}
