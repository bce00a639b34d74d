using Zorbly.Stories;

namespace Zorbly.Street;

/// <summary>Says and shows where there is something to do, whenever the child does nothing for a while.</summary>
public sealed class StreetHints : Component
{
    const float patience = 8;   // seconds between two hints
    const float first = 3;      // seconds until the first one

    public List<StreetDoor> Doors = [];

    /// <summary>Keys of what is said, one for each door.</summary>
    public List<string> Lines = [];
    public ParticleSystem Sparks = null!;

    readonly PlayingFinger finger = new();
    int next;

    protected override void OnStarted()
    {
        finger.Idle.Restart(patience - first);
        for (int i = Doors.Count - 1; i >= 0; i--)
        {
            if (Doors[i].LeadsOn) continue;
            Doors.RemoveAt(i);
            Lines.RemoveAt(i);
        }
    }

    protected override void OnFrame()
    {
        finger.Follow();
        if (!finger.Idle.Rings(patience)) return;
        // Only what is in the picture: if the street slid to show others, doors would move under a finger that is on its way.
        for (int i = 0; i < Doors.Count; i++)
            if (IsSeen(Doors[next++ % Doors.Count].Transform)) break;
        int shown = (next - 1) % Doors.Count;
        StreetVoices.Say(Lines[shown]);
        var door = Doors[shown].Transform;
        Sparks.Transform.Position = door.Position + new Vector3(0, 2.2f, -1.8f);
        Sparks.Play();
        Tweens.Of(door).Complete();
        door.ScaleTo(door.LocalScale * 1.12f, 0.25f).Yoyo(6);
    }

    static bool IsSeen(Transform door)
    {
        const float edge = 0.08f; // part of the screen on each side
        return Camera.Main!.WorldToScreen(door.Position).X / Screen.Width is > edge and < 1 - edge;
    }
}
