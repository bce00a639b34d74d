namespace Engine;

/// <summary>
/// Shows the user interface below it: over the whole picture, before a camera, or as a thing of the world. On the screen
/// and before a camera it always fills the view, in screen units or those of its <see cref="CanvasScaler"/>.
/// </summary>
[ExecutionOrder(30000)] // follows the camera after all else has moved
public sealed class Canvas : Component, ICanvasDrawer
{
    static readonly List<Canvas> running = [];
    static int contentVersion;

    readonly List<CanvasItem> items = [];
    int itemsVersion = -1;
    [Authored] bool overridesSorting;
    Fitting fitted;
    float unit = 1; // world units of a screen unit (of a pixel, in a texture), where it stands

    public CanvasPlace Place;

    /// <summary>What it stands before, and how far away; the main camera's unless given.</summary>
    public Camera? Camera;
    public float Distance = 10;
    public int SortingLayer, SortingOrder;

    public bool TakesPointers = true;

    /// <summary>For a canvas inside another one: it has an order of its own instead of its place among the others.</summary>
    public bool OverridesSorting { get => overridesSorting; set { overridesSorting = value; MarkContent(); } }

    /// <summary>The outermost canvas around this one.</summary>
    public Canvas Root
    {
        get
        {
            var root = this;
            for (var level = Transform.Parent; level is not null; level = level.Parent)
                if (level.Object.Get<Canvas>() is { Enabled: true } outer) root = outer;
            return root;
        }
    }

    /// <summary>The camera through which it is seen; null for a canvas on the screen.</summary>
    public Camera? Viewer => Root is var root && root.Place == CanvasPlace.Screen ? null : root.Camera != null ? root.Camera : Camera.Main;

    /// <summary>Screen units of one of its own.</summary>
    public float Scale => Root is { Place: not CanvasPlace.World } root ? root.fitted.Scale / root.unit : 1;

    /// <summary>Elements came, went or changed their order.</summary>
    internal static void MarkContent()
    {
        contentVersion++;
        Layouts.IsStale = true;
    }

    // ---- its place ----

    /// <summary>Brings every canvas and all layouts in order, before places are read or drawn.</summary>
    internal static void SettleAll()
    {
        foreach (var canvas in running) canvas.Fit();
        Layouts.Settle();
    }

    void Fit()
    {
        if (!ReferenceEquals(Root, this) || Place == CanvasPlace.World) return;
        var viewer = Viewer;
        var view = viewer is null ? new(Screen.Width, Screen.Height) : viewer.ViewArea.Size;
        float scale = Object.Get<CanvasScaler>() is { Enabled: true } scaler ? scaler.ScaleFor(view) : 1;
        var (position, rotation) = (new Vector3(Screen.Width / 2, Screen.Height / 2, 0), Quaternion.Identity);
        unit = 1;
        if (viewer is { } camera)
        {
            rotation = camera.Transform.Rotation;
            position = camera.Transform.Position + camera.Transform.Forward * Distance;
            float height = camera.IsOrthographic ? camera.OrthographicSize * 2 : 2 * Distance * MathF.Tan(camera.FieldOfView * MathF.PI / 360);
            unit = height / view.Y;
        }
        var now = new Fitting(view, scale * unit, position, rotation);
        if (fitted == now) return;
        fitted = now;
        var box = (RectTransform)Transform;
        box.Pivot = new(0.5f);
        box.LocalScale = new Vector3(scale * unit) / (Transform.Parent?.Scale ?? Vector3.One);
        box.Size = view / scale;
        box.Position = position;
        box.Rotation = rotation;
    }

    // ---- drawing ----

    CanvasPlace ICanvasDrawer.Place => Root.Place == CanvasPlace.Camera && Viewer == null ? CanvasPlace.Screen : Root.Place;
    Camera? ICanvasDrawer.Camera => Viewer;
    int ICanvasDrawer.Layer => Object.Layer;
    int ICanvasDrawer.SortingLayer => SortingLayer;
    int ICanvasDrawer.SortingOrder => SortingOrder;

    Bounds ICanvasDrawer.Bounds
    {
        get
        {
            var rect = ((RectTransform)Transform).Rect;
            return new Bounds(new(rect.Min, 0), new(rect.Max, 0)).Through(Transform.World);
        }
    }

    void ICanvasDrawer.Draw(QuadBatch batch, Camera? camera)
    {
        SettleAll();
        GlyphAtlas.Tidy();
        CollectItems();
        var root = Root;
        var scale = root.Place == CanvasPlace.World ? new(float.PositiveInfinity, 1)
            : new CanvasScale((camera?.Target == null ? Screen.PixelArea.Height / Screen.Height : 1) * root.fitted.Scale / root.unit, root.fitted.Scale);
        ClipRect? clip = null;
        CanvasGroup? group = null;
        Mask? mask = null;
        Material? cutter = null;
        var free = new Rect();
        var tint = Color.White;
        foreach (var item in items)
        {
            if (!ReferenceEquals(item.Group, group))
            {
                group = item.Group;
                tint = Color.White.WithAlpha(group?.TotalAlpha ?? 1);
            }
            if (tint.a <= 0 || item.Graphic.Prepare(tint, scale) is not { } mesh) continue;
            if (!ReferenceEquals(item.Clip, clip))
            {
                clip = item.Clip;
                if (clip is not null) free = clip.AreaFor(camera);
            }
            if (!ReferenceEquals(item.Mask, mask))
            {
                mask = item.Mask;
                cutter = mask?.Cutter;
            }
            // A change of clip costs a call of the graphics card: only quads that are really cut get one.
            bool isCut = clip is not null && (camera is not null || !Holds(free, mesh.Area));
            if (isCut && camera is null && !free.Overlaps(mesh.Area)) continue;
            batch.Clip = isCut ? free : null;
            batch.Material = item.Graphic.Material is not { } own ? cutter : mask?.CutterFor(own) ?? own;
            mesh.Draw(batch);
        }
    }

    static bool Holds(in Rect outer, in Rect inner) =>
        inner.X >= outer.X && inner.Y >= outer.Y && inner.X + inner.Width <= outer.X + outer.Width && inner.Y + inner.Height <= outer.Y + outer.Height;

    void CollectItems()
    {
        if (itemsVersion == contentVersion) return;
        itemsVersion = contentVersion;
        items.Clear();
        if (ReferenceEquals(Root, this) || OverridesSorting)
        {
            var above = Transform.Parent;
            Collect(Transform, Transform.Nearest<CanvasGroup>(above), Transform.Nearest<ClipRect>(above), Transform.Nearest<Mask>(above));
        }
    }

    void Collect(Transform from, CanvasGroup? group, ClipRect? clip, Mask? mask)
    {
        var thing = from.Object;
        if (!thing.ActiveInScene) return;
        if (thing.Get<Canvas>() is { Enabled: true, OverridesSorting: true } inner && !ReferenceEquals(inner, this)) return;
        Graphic? own = null;
        Mask? ownMask = null;
        for (int i = 0; i < thing.Components.Count; i++)
        {
            var component = thing.Components[i];
            if (!component.IsActiveAndEnabled) continue;
            switch (component)
            {
                case CanvasGroup found: group = found; break;
                case ClipRect found: clip = found; break;
                case Mask found: ownMask = found; break;
                case Graphic found: own = found; break;
            }
        }
        if (own is not null && ownMask is not { ShowsImage: false }) items.Add(new(own, group, clip, mask));
        for (int i = 0; i < from.Children.Count; i++) Collect(from.Children[i], group, clip, ownMask ?? mask);
    }

    // ---- under the pointer ----

    /// <summary>The topmost graphic at that point; with a list, all of them go there.</summary>
    PointerHit Hit(Vector2 point, List<PointerHit>? all = null)
    {
        var above = default(PointerHit);
        if (!TakesPointers) return default;
        var viewer = Viewer;
        if (viewer is null ? Root.Place == CanvasPlace.World : !viewer.IsUnder(point)) return default;
        CollectItems();
        var ray = PointerRay.Through(point, viewer);
        for (int i = items.Count - 1; i >= 0; i--)
        {
            var (graphic, group, clip, mask) = items[i];
            if (!graphic.TakesPointers || !ray.Meets(graphic.Box, out var place, out float distance) || !graphic.Covers(place)) continue;
            if (group is { LetsPointersIn: false } || clip is not null && !clip.Lets(ray) || mask is not null && !mask.Lets(ray)) continue;
            var hit = new PointerHit(graphic.Object, place)
            {
                // Those below count as no nearer than the topmost: a canvas is drawn in its own order.
                Camera = viewer, Distance = viewer is null ? 0 : MathF.Max(distance, above.Distance), SortingLayer = SortingLayer, SortingOrder = SortingOrder,
            };
            if (all is null) return hit;
            all.Add(above = hit);
        }
        return above;
    }

    sealed class Raycaster : IPointerRaycaster
    {
        public PointerHit Cast(Vector2 point)
        {
            SettleAll();
            var nearest = default(PointerHit);
            // From the last one back, as equals are drawn one over the other.
            for (int i = running.Count - 1; i >= 0; i--)
                if (running[i].Hit(point) is { Object: not null } hit && hit.IsBefore(nearest)) nearest = hit;
            return nearest;
        }

        public void CastAll(Vector2 point, List<PointerHit> hits)
        {
            SettleAll();
            for (int i = running.Count - 1; i >= 0; i--) running[i].Hit(point, hits);
        }
    }

    // ---- its life ----

    protected override void OnCreated() => RectTransform.Ensure(Object);

    protected override void OnEnabled()
    {
        if (running.Count == 0 && !Pointers.Raycasters.Exists(static one => one is Raycaster)) Pointers.Raycasters.Add(new Raycaster());
        running.Add(this);
        Canvases.Add(this);
        MarkContent();
        Fit();
    }

    protected override void OnDisabled()
    {
        running.Remove(this);
        Canvases.Remove(this);
        MarkContent();
    }

    protected override void OnLateFrame()
    {
        if (ReferenceEquals(running[0], this)) SettleAll();
    }

    /// <summary>What its box was fitted to.</summary>
    readonly record struct Fitting(Vector2 View, float Scale, Vector3 Position, Quaternion Rotation);
}
