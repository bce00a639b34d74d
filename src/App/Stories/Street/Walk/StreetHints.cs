namespace Zorbly.Street;

/// <summary>Says and shows where there is something to do, whenever the child does nothing for a while.</summary>
public sealed class StreetHints : Component
{
    const float patience = 8;

    public List<StreetDoor> Doors = [];

    /// <summary>Keys of what is said, one for each door.</summary>
    public List<string> Lines = [];
    public ParticleSystem Sparks = null!;

    float waited = patience - 3;
    int next;

    protected override void OnFrame()
    {
        waited = Input.IsDown() ? 0 : waited + Time.Delta;
        if (waited < patience) return;
        waited = 0;
        var door = Doors[next % Doors.Count].Transform;
        Doors[0].Walk.Glance(door.Position);
        StreetVoices.Say(Lines[next++ % Lines.Count]);
        Sparks.Transform.Position = door.Position + new Vector3(0, 2.2f, -1.8f);
        Sparks.Play();
        Tweens.Of(door).Complete();
        door.ScaleTo(door.LocalScale * 1.12f, 0.25f).Yoyo(6);
    }
}
