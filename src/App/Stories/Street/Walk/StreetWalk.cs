using Lumetto.CodingTools;
using Lumetto.zorblyV2;
using Zorbly.Stories;

namespace Zorbly.Street;

/// <summary>Lets the finch go along the street to wherever a finger points, and the camera after it.</summary>
public sealed class StreetWalk : Component
{
    const float speed = 3.4f;   // units in a second
    const float near = 0.15f;   // so close to its goal the finch stands

    public Animator Finch = null!;
    public Camera Camera = null!;

    /// <summary>How far the street goes to each side.</summary>
    public float Reach = 14;

    /// <summary>How far the camera goes, so that it never sees the street's ends.</summary>
    public float CameraReach = 11;
    public AudioClip? Step;

    /// <summary>The finch never stays before one of them, or the child wouldn't see it.</summary>
    public List<StreetDoor> Doors = [];

    /// <summary>Where the finch stands when the child comes from home.</summary>
    public float Start;

    /// <summary>Where the child went through a door, until it comes back from there.</summary>
    static float? left;

    /// <summary>Where the camera has been lately.</summary>
    readonly Queue<(float Time, float X)> views = new();

    readonly PlayingFinger finger = new();
    float goal, untilStep;
    Action? arrived;
    bool isWalking, isLed;

    Transform Walker => Finch.Transform;

    protected override void OnStarted()
    {
        Walker.Position = Walker.Position with { X = goal = left ?? Start };
        left = null;
        Camera.Transform.Position = Camera.Transform.Position with { X = Math.Clamp(goal, -CameraReach, CameraReach) };
        NotificationManager<string, bool>.Ins.DispatchEvent(NotificationEvent.GAME_SHOW_BACKBTN, true);
    }

    /// <summary>Remembers the place for the way back.</summary>
    public void Leave() => left = goal;

    /// <summary>
    /// The door that the child means with a touch on one. While the street slides by, a finger comes down on what was there
    /// a moment ago. Null if that was no door.
    /// </summary>
    public StreetDoor? Meant(StreetDoor touched, Vector2 finger)
    {
        const float little = 0.2f;
        float slid = views.TryPeek(out var seen) ? Camera.Transform.Position.X - seen.X : 0;
        if (MathF.Abs(slid) < little) return touched;
        var (origin, direction) = Camera.ScreenRay(finger);
        origin.X -= slid;
        if (!Physics.Raycast(origin, direction, out var hit)) return null;
        return hit.Object.Get<StreetDoor>() ?? hit.Object.Get<Resident>()?.Door;
    }

    /// <summary>Goes where a finger points.</summary>
    public void Follow(Vector2 finger)
    {
        var (origin, direction) = Camera.ScreenRay(finger);
        GoTo(origin.X + direction.X * ((Walker.Position.Z - origin.Z) / direction.Z));
    }

    /// <summary>Goes there, and calls when it has arrived, unless it is sent elsewhere before.</summary>
    public void GoTo(float x, Action? arrived = null)
    {
        goal = Math.Clamp(x, -Reach, Reach);
        this.arrived = arrived;
    }

    protected override void OnFrame()
    {
        FollowFinger();
        float toGo = goal - Walker.Position.X;
        bool walks = MathF.Abs(toGo) > near;
        if (walks && !Finch.CurrentState().Is("happy")) // tickled on its way, it laughs first
        {
            Walker.Position += new Vector3(MathF.Sign(toGo) * MathF.Min(MathF.Abs(toGo), speed * Time.Delta), 0, 0);
            if ((untilStep -= Time.Delta) < 0)
            {
                untilStep = 0.4f;
                Audio.Play(Step, 0.25f);
            }
        }
        if (walks != isWalking) Finch.CrossFade(walks ? "walk" : "idle", 0.15f);
        isWalking = walks;
        Walker.LocalRotation = Quaternion.Slerp(Walker.LocalRotation, Quaternion.FromEuler(new(0, !walks ? 180 : toGo > 0 ? 105 : 255, 0)), MathF.Min(1, Time.Delta * 9));
        if (!walks && arrived is { } call)
        {
            arrived = null;
            call();
        }

        var camera = Camera.Transform;
        float wanted = Math.Clamp(Walker.Position.X, -CameraReach, CameraReach);
        const float haste = 2.5f;       // part of its way that the camera goes in a second
        const float reaction = 0.25f;   // a child's, in seconds
        camera.Position += new Vector3((wanted - camera.Position.X) * MathF.Min(1, Time.Delta * haste), 0, 0);
        views.Enqueue((Time.Now, camera.Position.X));
        while (views.Peek().Time < Time.Now - reaction) views.Dequeue();
    }

    /// <summary>From a door that it would hide, and whose touches it would take.</summary>
    void StandAside()
    {
        const float width = 1.2f;
        foreach (var door in Doors)
            if (MathF.Abs(door.Transform.Position.X - goal) < width) goal = door.Stop;
    }

    /// <summary>Anywhere on the street; things that answer are asked before, and may send the finch to themselves.</summary>
    void FollowFinger()
    {
        finger.Follow();
        if (!finger.IsDown)
        {
            StandAside();
            return;
        }
        if (finger.WentDown) isLed = Pointers.Cast(finger.Position).Object == null;
        if (isLed) Follow(finger.Position);
    }
}
