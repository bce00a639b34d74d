namespace Lumetto.CodingTools;

/// <summary>Cuts its object into pieces along planes. Each piece is a copy of the object and can be cut again.</summary>
public sealed class ShatterTool : Component
{
    public int generation = 1, generationLimit = 3, cuts = 2;
    public bool fillCut = true, sendPreSplitMessage, sendPostSplitMessage;
    public HullType internalHullType;
    public RetainComponentType retainComponentType;

    /// <summary>Pieces get a push: all of them, or the second alone.</summary>
    public bool IsAddForce;
    public Vector3 ExtraForce;
    [Authored] bool _isMoveAll;
    [Authored] float _strength = 2;

    /// <summary>Counts the pieces, which get their names by it.</summary>
    public int temp;

    Mesh? hull;
    Vector3 center;

    public int Generation { get => generation; set => generation = Math.Max(1, value); }
    public int GenerationLimit { get => generationLimit; set => generationLimit = Math.Max(1, value); }
    public int Cuts { get => cuts; set => cuts = Math.Max(1, value); }
    public bool FillCut { get => fillCut; set => fillCut = value; }
    public bool SendPreSplitMessage { get => sendPreSplitMessage; set => sendPreSplitMessage = value; }
    public bool SendPostSplitMessage { get => sendPostSplitMessage; set => sendPostSplitMessage = value; }
    public HullType InternalHullType { get => internalHullType; set => internalHullType = value; }
    public bool IsFirstGeneration => generation == 1;
    public bool IsLastGeneration => generation >= generationLimit;
    public Vector3 Center => Transform.ToWorld(center);

    public void SetDataInSpecial(bool isMoveAll, float strength) => (_isMoveAll, _strength) = (isMoveAll, strength);

    protected override void OnStarted()
    {
        hull ??= Get<MeshRenderer>()?.Mesh;
        CalculateCenter();
    }

    public void CalculateCenter()
    {
        if (Get<MeshRenderer>()?.Mesh is { } mesh) center = (mesh.Low + mesh.High) / 2;
    }

    /// <summary>Breaks it in any directions through a point of the world.</summary>
    public void Shatter(Vector3 point)
    {
        if (IsLastGeneration) return;
        generation++;
        var planes = new Plane[cuts];
        for (int i = 0; i < cuts; i++)
        {
            var normal = Vector3.Normalize(Chance.InUnitBall());
            planes[i] = new(normal, -Vector3.Dot(normal, point));
        }
        Split(planes);
    }

    /// <summary>The pieces take the object's place. Null if there is nothing to cut.</summary>
    /// <param name="planes">In the world.</param>
    public SceneObject[]? Split(Plane[]? planes)
    {
        var pieces = Cut(planes);
        if (pieces is null) return null;
        hull = null; // another contact of this frame finds nothing to cut
        Object.Destroy();
        return pieces;
    }

    /// <summary>The same, but the object stays beside its pieces, without a mesh.</summary>
    public SceneObject[]? SplitIngredient(Plane[]? planes)
    {
        if (Get<UvMapper>() is not null) return Cut(planes);
        Log.Warning($"{Name} has no UvMapper attached! Please attach a UvMapper to use the ShatterTool.");
        return null;
    }

    SceneObject[]? Cut(Plane[]? planes)
    {
        if (planes is not { Length: > 0 } || hull is not { Triangles.Length: > 0 }) return null;
        if (sendPreSplitMessage) Object.Send("PreSplit", planes);
        var pieces = CreateNewSceneObjects(CreateNewHulls(hull, planes));
        if (sendPostSplitMessage) Object.Send("PostSplit", pieces);
        return pieces;
    }

    List<Mesh> CreateNewHulls(Mesh whole, Plane[] planes)
    {
        var inside = Get<UvMapper>();
        Matrix4x4.Invert(Transform.World, out var toLocal);
        var hulls = new List<Mesh> { whole };
        foreach (var plane in planes)
        {
            var point = Vector3.Transform(plane.Normal * -plane.D, toLocal);
            // Planes turn the other way than points do when a shape is stretched.
            var normal = Vector3.TransformNormal(plane.Normal, Matrix4x4.Transpose(Transform.World));
            hulls = [.. hulls.SelectMany(hull =>
                hull.Cut(point, normal, inside?.Color ?? Color.White, inside?.Picture ?? default, fillCut) is var (above, below) ? [above, below] : (Mesh[])[hull])];
        }
        return hulls;
    }

    SceneObject[] CreateNewSceneObjects(List<Mesh> hulls)
    {
        var renderer = Get<MeshRenderer>();
        var collider = Get<MeshCollider>();
        var body = Get<Body>();
        float total = hulls.Sum(Volume);
        // So that the copies don't take the whole mesh along.
        renderer?.Mesh = null;
        collider?.Mesh = null;
        return [.. hulls.Select(hull =>
        {
            var piece = Object.Copy(Transform.Parent);
            piece.Get<MeshRenderer>()?.Mesh = hull;
            if (retainComponentType is RetainComponentType.切割对象组件全部保留 or RetainComponentType.移除PhysicsBody) piece.Get<MeshCollider>()?.Mesh = hull;
            var own = piece.Get<Body>();
            if (own is not null && body is not null && retainComponentType is RetainComponentType.切割对象组件全部保留 or RetainComponentType.移除MeshShape)
            {
                own.Mass = body.Mass * (total > 0 ? Volume(hull) / total : 1f / hulls.Count); // a flat thing has no volume
                if (!own.IsKinematic)
                {
                    own.Velocity = body.VelocityAt(own.CenterOfMass);
                    own.AngularVelocity = body.AngularVelocity;
                }
            }
            var tool = piece.Get<ShatterTool>()!;
            tool.hull = hull;
            tool.CalculateCenter();
            piece.Name = $"{temp}";
            if (IsAddForce && own is not null) Push(own);
            temp++;
            return piece;
        })];
    }

    void Push(Body piece)
    {
        if (!_isMoveAll && temp != 1) return;
        piece.IsKinematic = false;
        piece.AddForce(Vector3.UnitX * (temp == 0 ? -_strength : _strength) + ExtraForce);
    }

    /// <summary>Of the box around it.</summary>
    static float Volume(Mesh mesh) => (mesh.High - mesh.Low) is var size ? size.X * size.Y * size.Z : 0;
}
