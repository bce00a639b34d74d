namespace Lumetto.Zorbly;

/// <summary>A piece of a road with three lanes, for <see cref="TestMove"/>.</summary>
[Serializable]
public class Node
{
    /// <summary>Each holds the points of its lane.</summary>
    public Transform? parent1, parent2, parent3;
    public List<Vector3> path1 = [], path2 = [], path3 = [];
    [NotAuthored] public PointPath? tween1, tween2, tween3;

    /// <summary>Share of the way in a second.</summary>
    public float speed;
    public bool isRightTurn, isForward;
}
