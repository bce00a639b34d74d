using System.Runtime.InteropServices;

namespace Lumetto.Zorbly.Mellowby.MidAutumn;

/// <summary>
/// Turns the way of a finger into a ribbon like a brush stroke: it swells, holds and fades along its length, with a round
/// head behind the first point and a tail ahead of the last. Sizes are halves of its width.
/// </summary>
public class LineMeshCreator : Component
{
    const float headEnd = 0.47f;   // across its length the texture shows its head up to here
    const float body = 0.53f;      // one column for the whole body, and then its tail

    public float InitBrushSize, BrushSize, SizeFadeInDistance;

    /// <summary>Points nearer than this to the last one don't count.</summary>
    public float StoppingDistance = 0.01f;
    public Material? material;
    public float baseFinalBrushSize, baseNormalDrawDistance, baseSizeFadeOutDistance, basetailSizeLerp, baseheadLength, basetailLength;

    [NotAuthored] public float drawLength;
    [NotAuthored] public int drawIndex;
    [NotAuthored] public bool isDrawing, isFirstDrawing;

    /// <summary>Shows the ribbon. Its owner sets it before each stroke.</summary>
    [NotAuthored] public SceneObject? target;

    readonly List<Vector3> vList = [];
    readonly List<Vector2> uList = [];
    readonly List<int> iList = [];
    Vector3 originPos;

    /// <summary>Ends a stroke.</summary>
    public void Init()
    {
        isDrawing = isFirstDrawing = false;
        drawLength = 0;
        drawIndex = 0;
        target = null;
        vList.Clear();
        uList.Clear();
        iList.Clear();
    }

    public void Draw(Vector3 worldPos)
    {
        if (!isDrawing)
        {
            (originPos, isDrawing) = (worldPos, true);
            return;
        }
        float step = Vector3.Distance(originPos, worldPos);
        if (step <= StoppingDistance || target == null) return;
        drawLength += step;
        var way = (worldPos - originPos) / step;
        var side = new Vector3(way.Y, -way.X, 0);
        side = side == default ? default : Vector3.Normalize(side);
        if (!isFirstDrawing) BeginRibbon(way, side);
        if (WidthAt(drawLength) is not { } width) return;
        Add(worldPos, side * width, body);
        Show(worldPos + way * float.Lerp(width, basetailLength, basetailSizeLerp), side * width);
        originPos = worldPos;
    }

    void BeginRibbon(Vector3 way, Vector3 side)
    {
        isFirstDrawing = true;
        Pair(originPos - way * baseheadLength, side * InitBrushSize, 0);
        Add(originPos, side * InitBrushSize, headEnd);
        var renderer = target!.GetOrAdd<MeshRenderer>();
        renderer.SharedMaterial = material ?? new("Unlit/Transparent");
        renderer.Mesh = new(); // a copied target would share the ribbon of the last stroke
        RepairShader.ResetShaderOne(Object);
        RepairShader.ResetShaderOne(target);
    }

    /// <summary>Null where the brush is dry.</summary>
    float? WidthAt(float length)
    {
        float hold = SizeFadeInDistance + baseNormalDrawDistance, end = hold + baseSizeFadeOutDistance;
        if (length < SizeFadeInDistance) return float.Lerp(InitBrushSize, BrushSize, length / SizeFadeInDistance);
        if (length <= hold) return BrushSize;
        if (length <= end) return float.Lerp(BrushSize, baseFinalBrushSize, (length - hold) / baseSizeFadeOutDistance);
        return baseFinalBrushSize > 0 ? baseFinalBrushSize : null;
    }

    /// <summary>Goes on to a new pair of corners.</summary>
    void Add(Vector3 place, Vector3 side, float u)
    {
        Pair(place, side, u);
        Join(iList, drawIndex);
        drawIndex += 2;
    }

    void Pair(Vector3 place, Vector3 side, float u)
    {
        vList.Add(place + side);
        vList.Add(place - side);
        uList.Add(new(u, 0));
        uList.Add(new(u, 1));
    }

    static void Join(List<int> triangles, int first) => triangles.AddRange([first, first + 2, first + 3, first, first + 3, first + 1]);

    /// <summary>The mesh with a tail that the next point takes away again.</summary>
    void Show(Vector3 tail, Vector3 side)
    {
        int corners = vList.Count, last = iList.Count;
        Pair(tail, side, 1);
        Join(iList, drawIndex);
        var mesh = target!.Get<MeshRenderer>()!.Mesh!;
        mesh.Positions = [.. vList];
        mesh.Uvs = [.. uList];
        mesh.Triangles = [.. iList];
        CollectionsMarshal.SetCount(vList, corners);
        CollectionsMarshal.SetCount(uList, corners);
        CollectionsMarshal.SetCount(iList, last);
    }
}
