using Lumetto.CodingTools;
using Lumetto.zorblyV2;

namespace Zorbly.Street;

/// <summary>Lets the finch go along the street to wherever a finger points, and the camera after it.</summary>
public sealed class StreetWalk : Component
{
    const float speed = 3.4f, near = 0.15f;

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

    float goal, untilStep, glance, glancesUntil;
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

    /// <summary>Shows something that is out of sight, until it has been seen or a finger wants something else.</summary>
    public void Glance(float x)
    {
        const float sight = 5, seconds = 3;
        if (isWalking || MathF.Abs(x - Camera.Transform.Position.X) < sight) return;
        glance = x;
        glancesUntil = Time.Now + seconds;
        Finch.PlayOnce("wave");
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
        float way = goal - Walker.Position.X;
        bool walks = MathF.Abs(way) > near;
        if (walks)
        {
            Walker.Position += new Vector3(MathF.Sign(way) * MathF.Min(MathF.Abs(way), speed * Time.Delta), 0, 0);
            if ((untilStep -= Time.Delta) < 0)
            {
                untilStep = 0.4f;
                Audio.Play(Step, 0.25f);
            }
        }
        if (walks != isWalking) Finch.CrossFade(walks ? "walk" : "idle", 0.15f);
        isWalking = walks;
        Walker.LocalRotation = Quaternion.Slerp(Walker.LocalRotation, Quaternion.FromEuler(new(0, !walks ? 180 : way > 0 ? 105 : 255, 0)), MathF.Min(1, Time.Delta * 9));
        if (!walks && arrived is { } call)
        {
            arrived = null;
            call();
        }

        var camera = Camera.Transform;
        if (Input.IsDown()) glancesUntil = 0;
        float wanted = Math.Clamp(Time.Now < glancesUntil ? glance : Walker.Position.X, -CameraReach, CameraReach);
        camera.Position = camera.Position with { X = float.Lerp(camera.Position.X, wanted, MathF.Min(1, Time.Delta * 2.5f)) };
    }

    /// <summary>Anywhere on the street; things that answer are asked before, and may send the finch to themselves.</summary>
    void FollowFinger()
    {
        if (isLed && Input.WentUp() && Doors.Find(door => MathF.Abs(door.Transform.Position.X - goal) < 1.2f) is { } hidden) GoTo(hidden.Stop);
        if (!Input.IsDown()) return;
        if (Input.WentDown()) isLed = !Pointers.IsOverObject();
        if (!isLed) return;
        var (origin, direction) = Camera.ScreenRay(Input.MousePosition);
        GoTo(origin.X + direction.X * ((Walker.Position.Z - origin.Z) / direction.Z));
    }
}
