/*
 * At the start, each node's child points become up to three lanes; each frame then moves a share,
 * vec, along the present lane and pulls the object after that point. Keys swap the lane under the
 * share or go on to the next node. The index, the lane number and the lane itself must change
 * together, as the frame reads all three.
 */
namespace Lumetto.Zorbly;

/// <summary>An early try at driving on three lanes, by keys: Q and W change lanes, R goes on to the next piece of road.</summary>
public class TestMove : Singleton<TestMove>
{
    const int lanes = 3, window = 10;

    public List<Node> _pathList = [];

    /// <summary>In units a second.</summary>
    public float speed, distance, rotateSpeed, speedDis;

    /// <summary>For scenes.</summary>
    public List<Vector3> tweenPathPos = [], Path1 = [], Path2 = [], Path3 = [];
    public Transform? parent1, parent2, parent3;
    public Vector3 relativePos;
    public float offset1, offset2;
    public int currentPathIndex;
    [NotAuthored] public PointPath? tween1, tween2, tween3;

    [NotAuthored] public int currentIndex, currentPathWay = 1;
    [NotAuthored] public bool canMove;
    [NotAuthored] public Vector3 vec3;
    [NotAuthored] public PointPath? tween;

    /// <summary>The share of the lane that lies behind.</summary>
    [NotAuthored] public float vec = 0.002f;

    /// <summary>Moves on by itself, from a share of the lane on.</summary>
    public void Cycle(float vec)
    {
        // The parameter hides the field of that name, which stays as it is. Each leg runs at 10
        // units a second, and its end starts the next one 0.0001 further on.
        var next = tween!.At(vec);
        Transform.MoveTo(next, Vector3.Distance(Transform.Position, next) / 10).Ease(Ease.Linear).OnEnd(() => Cycle(vec + 0.0001f));
    }

    /// <summary>
    /// Moves currentIndex on by one when its point is within reach, then looks at that point and up
    /// to 10 beyond. The old point's distance stays the one to beat: at index 4, 2 away with a
    /// reach of 3, points 5 to 15 are searched, and 5 is returned unless one is nearer than 2.
    /// OnFrame uses the same index for the node.
    /// </summary>
    public int NearlyIndexInPath(List<Transform> path, Vector3 point)
    {
        if (path.Count == 0) return 0;
        currentIndex = Math.Clamp(currentIndex, 0, path.Count - 1);
        float best = Vector3.Distance(point, path[currentIndex].Position);
        if (best <= distance && currentIndex < path.Count - 1) currentIndex++;
        int result = currentIndex;
        for (int i = currentIndex; i < Math.Min(currentIndex + window + 1, path.Count); i++)
        {
            float away = Vector3.Distance(point, path[i].Position);
            if (away < best) (best, result) = (away, i);
        }
        return result;
    }

    protected override void OnStarted()
    {
        foreach (var way in (List<Vector3>[])[Path1, Path2, Path3]) way.Clear();
        for (int i = 0; i < _pathList.Count; i++)
        {
            var node = _pathList[i];
            node.tween1 = Lane(node.parent1, node.path1);
            node.tween2 = Lane(node.parent2, node.path2);
            node.tween3 = Lane(node.parent3, node.path3);
            node.speed = 0.03f * node.tween3!.Length / _pathList[0].tween3!.Length;
        }
        tween = LaneOf(currentPathWay);
        // Without a lane to start on, OnFrame does nothing, so it may take the lane as given.
        canMove = tween is not null;
    }

    protected override void OnFrame()
    {
        if (!canMove) return;
        float pace = _pathList[currentIndex].speed;
        vec += pace * Time.Delta;
        vec3 = tween!.At(vec);
        var way = vec3 - Transform.Position;
        float step = speed * Time.Delta;
        // Within one step it lands on the point, which also avoids normalising a zero vector.
        // After a change of lane it therefore crosses over at its speed instead of jumping.
        Transform.Position = way.Length() <= step ? vec3 : Transform.Position + Vector3.Normalize(way) * step;
        Transform.LookAt(tween.At(vec + pace));
        // A key that would leave the outer lanes ends the frame here, before R is read.
        if (Input.WentDown(Key.Q) && !ChangeLane(-1) || Input.WentDown(Key.W) && !ChangeLane(1)) return;
        if (!Input.WentDown(Key.R) || currentIndex + 1 >= _pathList.Count) return;
        (vec, currentPathWay) = (0, 1);
        currentIndex++;
        tween = LaneOf(1);
    }

    bool ChangeLane(int by)
    {
        if (currentPathWay + by is < 1 or > lanes) return false;
        currentPathWay += by;
        // Enters the new lane one second's share further on: 0.30 at a speed of 0.03 becomes 0.33.
        vec += _pathList[currentIndex].speed;
        tween = LaneOf(currentPathWay);
        vec3 = tween!.At(vec);
        return true;
    }

    /// <summary>
    /// Null past the last node; a number other than 1 or 2 means the third lane.
    /// </summary>
    PointPath? LaneOf(int lane) => currentIndex >= _pathList.Count ? null
        : lane switch { 1 => _pathList[currentIndex].tween1, 2 => _pathList[currentIndex].tween2, _ => _pathList[currentIndex].tween3 };

    /// <summary>
    /// Refills the node's own list with the places of the children as they are now. A missing
    /// parent or one without children gives null, not an empty lane.
    /// </summary>
    static PointPath? Lane(Transform? parent, List<Vector3> path)
    {
        path.Clear();
        if (parent is null) return null;
        path.AddRange(parent.Children.Select(static point => point.Position));
        return path.Count > 0 ? new(path) : null;
    }
}
