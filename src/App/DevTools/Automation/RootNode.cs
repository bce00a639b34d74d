using System.Text.Json.Nodes;

namespace UiProbe;

/// <summary>
/// Everything in the loaded scenes as a tree. Each object has its name and id, whether it is switched on, its text if it
/// shows one, and where it is seen: the middle and the size in shares of the screen, from the upper left.
/// </summary>
public class RootNode(bool onlyVisible)
{
    public JsonObject ToJson()
    {
        var children = new JsonArray();
        foreach (var scene in Scenes.All)
            foreach (var thing in scene.Roots)
                if (!IsService(thing.Name)) Add(children, thing);
        return new() { ["name"] = "<Root>", ["children"] = children };
    }

    /// <summary>The app's own helpers have names in brackets.</summary>
    static bool IsService(string name) =>
        name is "EventSystem" or ['{', .., '}'] or ['[', .., ']'] || name.EndsWith(".ogg", StringComparison.Ordinal);

    void Add(JsonArray to, SceneObject thing)
    {
        if (onlyVisible && !thing.ActiveInScene) return;
        var node = new JsonObject { ["name"] = thing.Name, ["id"] = thing.Id, ["visible"] = thing.ActiveInScene };
        if ((thing.Get<InputField>()?.Text ?? thing.Get<RichTextLabel>()?.PlainText) is { } text) node["text"] = text;
        bool isSeen = false;
        if (Area(thing) is { } area)
        {
            isSeen = area.Width > 0 && area.X < Screen.Width && area.Y < Screen.Height && area.X + area.Width > 0 && area.Y + area.Height > 0;
            node["pos"] = new JsonArray(area.Center.X / Screen.Width, 1 - area.Center.Y / Screen.Height);
            node["size"] = new JsonArray(area.Width / Screen.Width, area.Height / Screen.Height);
        }
        var children = new JsonArray();
        foreach (var child in thing.Transform.Children) Add(children, child.Object);
        if (children.Count > 0) node["children"] = children;
        else if (onlyVisible && !isSeen) return; // a mark on a road, or a tree far behind
        to.Add(node);
    }

    /// <summary>In screen units; null for what no camera sees.</summary>
    static Rect? Area(SceneObject thing)
    {
        Span<Vector3> corners = stackalloc Vector3[8];
        Camera? camera;
        if (thing.Transform is RectTransform box && thing.GetInParents<Canvas>(includeInactive: true) is { } canvas)
        {
            box.GetCorners(corners);
            corners = corners[..4];
            camera = canvas.Viewer;
        }
        else
        {
            camera = Camera.Main;
            if (camera == null) return null;
            var bounds = thing.Get<Renderer>()?.Bounds ?? thing.Get<Collider>()?.Bounds ?? new(thing.Transform.Position, Vector3.Zero);
            for (int i = 0; i < corners.Length; i++)
                corners[i] = new(Pick(i & 1, bounds.Min.X, bounds.Max.X), Pick(i & 2, bounds.Min.Y, bounds.Max.Y), Pick(i & 4, bounds.Min.Z, bounds.Max.Z));
        }
        Vector2 low = new(float.PositiveInfinity), high = new(float.NegativeInfinity);
        foreach (var corner in corners)
        {
            var seen = camera == null ? corner : camera.WorldToScreen(corner);
            if (camera != null && seen.Z <= 0) return null;
            low = Vector2.Min(low, new(seen.X, seen.Y));
            high = Vector2.Max(high, new(seen.X, seen.Y));
        }
        return float.IsFinite(low.X + low.Y + high.X + high.Y) ? Rect.Between(low, high) : null;

        static float Pick(int bit, float low, float high) => bit == 0 ? low : high;
    }
}
