namespace Engine;

/// <summary>Moments of a frame at which a part of the engine does its work, in their order.</summary>
public enum FramePhase
{
    HostEvents,
    /// <summary>Once for each physics step, after the components' own physics callbacks.</summary>
    Physics,
    Input,
    Tweens,
    Animation,
    Timelines,
    Draw,
    /// <summary>After the GUI pass, the last that a frame may ask for sounds.</summary>
    Sound,
    /// <summary>The picture is complete and can be shown.</summary>
    Present,
}
