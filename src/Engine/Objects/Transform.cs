namespace Engine;

/// <summary>
/// Where an object is, how it is turned and how big it is, in its parent's space and in the world's.
/// Left-handed: x right, y up, z forward into the screen. Euler angles are degrees and turn about z, then x, then y.
/// </summary>
public class Transform : Component, ITweenTarget<Transform>
{
    readonly List<Transform> children = [];
    [Authored] Vector3 localPosition, localScale = Vector3.One;
    [Authored] Quaternion localRotation = Quaternion.Identity;
    Matrix4x4 world = Matrix4x4.Identity;
    bool isStale = true;

    /// <summary>Rises whenever its place in the world may have changed.</summary>
    public int Version { get; private set; }

    // ---- in the parent's space ----

    public Vector3 LocalPosition { get { Settle(); return localPosition; } set { localPosition = value; OnMoved(); Touch(); } }
    public Quaternion LocalRotation { get => localRotation; set { localRotation = value; Touch(); } }
    public Vector3 LocalScale { get => localScale; set { localScale = value; Touch(); } }
    public Vector3 LocalEuler { get => localRotation.Euler; set => LocalRotation = Quaternion.FromEuler(value); }

    // ---- in the world ----

    public Vector3 Position
    {
        get => World.Translation;
        set => LocalPosition = Parent is { } parent ? parent.ToLocal(value) : value;
    }

    public Quaternion Rotation
    {
        get => Parent is { } parent ? parent.Rotation * localRotation : localRotation;
        set => LocalRotation = Parent is { } parent ? Quaternion.Normalize(Quaternion.Inverse(parent.Rotation) * value) : value;
    }

    public Vector3 Euler { get => Rotation.Euler; set => Rotation = Quaternion.FromEuler(value); }

    /// <summary>Its size in the world, as far as a vector can tell it.</summary>
    public Vector3 Scale
    {
        get
        {
            var unturned = World * Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(Rotation));
            return new(unturned.M11, unturned.M22, unturned.M33);
        }
    }

    public Vector3 Forward { get => Vector3.Transform(Vector3.UnitZ, Rotation); set => Rotation = Quaternion.Looking(value, Vector3.UnitY); }
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    /// <summary>Takes a point from this transform's space to the world's.</summary>
    public ref readonly Matrix4x4 World
    {
        get
        {
            Settle();
            if (isStale)
            {
                world = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation);
                world.Translation = localPosition;
                if (Parent is { } parent) world *= parent.World;
                isStale = false;
            }
            return ref world;
        }
    }

    public Vector3 ToWorld(Vector3 point) => Vector3.Transform(point, World);
    public Vector3 ToLocal(Vector3 point) => Matrix4x4.Invert(World, out var back) ? Vector3.Transform(point, back) : Vector3.Zero;

    /// <summary>Turns a direction without scaling it.</summary>
    public Vector3 DirectionToWorld(Vector3 direction) => Vector3.Transform(direction, Rotation);
    public Vector3 DirectionToLocal(Vector3 direction) => Vector3.Transform(direction, Quaternion.Inverse(Rotation));

    public void LookAt(Vector3 point, Vector3? up = null)
    {
        if (point != Position) Rotation = Quaternion.Looking(point - Position, up ?? Vector3.UnitY);
    }

    /// <summary>Turns about its own axes, or the world's.</summary>
    public void Turn(Vector3 euler, bool inWorld = false)
    {
        var turn = Quaternion.FromEuler(euler);
        if (inWorld) Rotation = turn * Rotation;
        else LocalRotation *= turn;
    }

    /// <summary>Moves along its own axes, or the world's.</summary>
    public void Move(Vector3 way, bool inWorld = false) => Position += inWorld ? way : DirectionToWorld(way);

    // ---- family ----

    public Transform? Parent { get; private set; }
    public IReadOnlyList<Transform> Children => children;
    public int ChildCount => children.Count;
    public Transform this[int child] => children[child];

    public Transform Root
    {
        get
        {
            var top = this;
            while (top.Parent is { } parent) top = parent;
            return top;
        }
    }

    /// <summary>Place among its parent's children, or among its scene's roots.</summary>
    public int Index
    {
        get => Parent is { } parent ? parent.children.IndexOf(this) : Object.Scene?.IndexOf(Object) ?? 0;
        set
        {
            if (Parent is not { } parent) { Object.Scene?.Reorder(Object, value); return; }
            parent.children.Remove(this);
            parent.children.Insert(Math.Clamp(value, 0, parent.children.Count), this);
            parent.OnChildrenChanged();
        }
    }

    public void MoveToFront() => Index = 0;
    public void MoveToEnd() => Index = int.MaxValue;

    /// <summary>A child by name or path ("Body/Head"), inactive ones included.</summary>
    public Transform? Find(string path)
    {
        int slash = path.IndexOf('/');
        string name = slash < 0 ? path : path[..slash];
        foreach (var child in children)
            if (child.Name == name && (slash < 0 ? child : child.Find(path[(slash + 1)..])) is { } found) return found;
        return null;
    }

    public bool IsBelow(Transform other)
    {
        for (var level = this; level is not null; level = level.Parent)
            if (ReferenceEquals(level, other)) return true;
        return false;
    }

    /// <summary>Moves under another parent, or with null to the roots of its scene.</summary>
    public void SetParent(Transform? parent, bool keepWorldPlace = true)
    {
        if (Object.IsDying) return;
        if (parent == null) parent = null;
        if (ReferenceEquals(parent, Parent) && (parent is not null || Object.Scene is not null)) return;
        if (parent is not null && parent.IsBelow(this))
        {
            Log.Error($"{Name} can't become a child of its own descendant {parent.Name}");
            return;
        }
        Vector3 position = default, scale = default;
        Quaternion rotation = default;
        if (keepWorldPlace)
        {
            position = Position;
            rotation = Rotation;
            scale = Scale;
        }
        var scene = Object.Scene;
        if (parent is null) (scene ?? Scenes.Active).AddRoot(Object);
        else
        {
            if (Parent is null) scene?.Lose(Object);
            else LeaveParent();
            Parent = parent;
            parent.children.Add(this);
            Adopt(parent.Object.Scene);
            parent.OnChildrenChanged();
        }
        if (keepWorldPlace) SetWorld(position, rotation, scale);
        Touch();
        OnParentSet();
        Object.WakeTree();
        foreach (var thing in Object.WithAllBelow())
            foreach (var component in thing.Components.ToArray()) component.CallParentChanged();
    }

    // ---- what the engine calls ----

    /// <summary>The nearest enabled component of a type from a transform up, whether it is active or not.</summary>
    internal static T? Nearest<T>(Transform? from) where T : Component
    {
        for (var level = from; level is not null; level = level.Parent)
            if (level.Object.Get<T>() is { Enabled: true } found) return found;
        return null;
    }

    /// <summary>Rectangles compute their position from their parent's: it must be up to date before it is read.</summary>
    private protected virtual void Settle() { }
    private protected virtual void OnMoved() { }
    protected override void OnAuthored() => Touch();
    private protected virtual void OnParentSet() { }
    private protected virtual void OnChildrenChanged() { }
    /// <summary>Its object was switched on or off, by itself or by a parent.</summary>
    internal virtual void OnActivity() { }

    /// <summary>The children as their list, which loops without allocating.</summary>
    private protected List<Transform> ChildList => children;

    private protected Vector3 RawLocalPosition { get => localPosition; set => localPosition = value; }

    /// <summary>Marks its place in the world, and that of all below it, as to be computed anew.</summary>
    private protected void Touch()
    {
        Version++;
        isStale = true;
        foreach (var child in children) child.Touch();
    }

    /// <summary>Takes a child that was just read or copied and still sleeps.</summary>
    internal void AddRead(Transform child)
    {
        child.Parent = this;
        children.Add(child);
    }

    /// <summary>Puts a sleeping copy under its parent, in its place, and wakes it.</summary>
    internal void JoinCopied(Transform parent, Action<Transform>? place)
    {
        Parent = parent;
        parent.children.Add(this);
        Adopt(parent.Object.Scene);
        place?.Invoke(this);
        Touch();
        OnParentSet();
        parent.OnChildrenChanged();
        Object.WakeTree();
    }

    internal void SetWorld(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        Position = position;
        Rotation = rotation;
        var outer = Parent?.Scale ?? Vector3.One;
        LocalScale = new(Ratio(scale.X, outer.X), Ratio(scale.Y, outer.Y), Ratio(scale.Z, outer.Z));

        static float Ratio(float inner, float outer) => outer == 0 ? inner : inner / outer;
    }

    /// <summary>Sets all given values at once, for code that moves many joints in each frame.</summary>
    internal void SetLocal(Vector3? position, Quaternion? rotation, Vector3? scale)
    {
        if (position is { } place) { localPosition = place; OnMoved(); }
        if (rotation is { } turn) localRotation = turn;
        if (scale is { } size) localScale = size;
        Touch();
    }

    internal void LeaveParent()
    {
        if (Parent is not { } parent) return;
        parent.children.Remove(this);
        Parent = null;
        parent.OnChildrenChanged();
    }

    internal void Adopt(Scene? scene)
    {
        Object.Scene = scene;
        foreach (var child in children) child.Adopt(scene);
    }

    internal void TakeOver(Transform old)
    {
        Parent = old.Parent;
        if (Parent is { } parent) parent.children[parent.children.IndexOf(old)] = this;
        foreach (var child in old.children) child.Parent = this;
        children.AddRange(old.children);
        old.children.Clear();
        old.Parent = null;
        localPosition = old.localPosition;
        localRotation = old.localRotation;
        localScale = old.localScale;
        old.IsDestroyed = true;
        OnMoved();
        Touch();
        foreach (var child in children) child.OnParentSet();
    }
}
