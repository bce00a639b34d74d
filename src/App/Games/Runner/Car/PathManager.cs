namespace Lumetto.Zorbly;

/// <summary>The rows of points along which the runner's road and its waves run.</summary>
[ExecutionOrder(-100)] // cars and props ask for the points in their first frame
public class PathManager : Singleton<PathManager>
{
    /// <summary>How far ahead a place on the waves is looked for.</summary>
    const int waveStep = 6;
    const string air = "飞行路";

    /// <summary>Places of the points in driving order. They stay when the scene is loaded again.</summary>
    public static List<Vector3> paths1 = [];

    /// <summary>The points themselves: things on the road hang on them, and their up is the road's.</summary>
    public Transform[] pppp = [];
    public List<Transform> bolangPath = [], bolangPath2 = [];

    /// <summary>Which row of waves counts: 0 for the first.</summary>
    [NotAuthored] public int currentBolang;

    /// <summary>A place on the waves a little ahead of another.</summary>
    public Vector3 GetPosition(Vector3 position)
    {
        var row = currentBolang == 0 ? bolangPath : bolangPath2;
        if (row.Count == 0) return position;
        int nearest = 0;
        for (int i = 1; i < row.Count; i++)
            if (Vector3.Distance(position, row[i].Position) < Vector3.Distance(position, row[nearest].Position)) nearest = i;
        return row[Math.Min(nearest + waveStep, row.Count - 1)].Position;
    }

    /// <summary>The car glides there.</summary>
    internal bool IsInAir(int index) => pppp[index].Name.Contains(air) || pppp[index].Parent?.Name.Contains(air) == true;

    internal Vector3 UpAt(int index) => pppp.Length == 0 ? Vector3.UnitY : pppp[Math.Clamp(index, 0, pppp.Length - 1)].Up;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (paths1.Count == 0) paths1.AddRange(pppp.Select(static point => point.Position));
    }
}
