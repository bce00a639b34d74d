namespace Engine;

/// <summary>The callbacks a component type can override. Types that don't aren't visited for it.</summary>
[Flags]
enum Callback
{
    None = 0,
    Started = 1 << 0,
    PhysicsStep = 1 << 1,
    Frame = 1 << 2,
    LateFrame = 1 << 3,
    Gui = 1 << 4,
    Paused = 1 << 5,
    Focused = 1 << 6,
    Quit = 1 << 7,
    SceneLoaded = 1 << 8,
    Touching = 1 << 9, // any of the trigger and collision callbacks
    Seen = 1 << 10,    // became visible or invisible
    Image = 1 << 11,
    ParticleHit = 1 << 12,
}
