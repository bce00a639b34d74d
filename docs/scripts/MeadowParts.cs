namespace Meadow;

/// <summary>What the script moves. The studio fills it in.</summary>
public sealed class MeadowParts : Component
{
    public Frog? Frog;
    public Transform? Pond;
}
