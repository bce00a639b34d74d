namespace Lumetto.Zorbly;

/// <summary>Marks a place with the number of a path.</summary>
public class ChangePathTrigger : Component
{
    public int pathIndex;
}
