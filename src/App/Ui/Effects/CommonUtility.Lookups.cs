using Lumetto.zorblyV2;

// Whole branches at once, and things that are looked for.
public partial class CommonUtility
{
    /// <summary>Colours everything visible below an object, except the child of that name.</summary>
    public static void SetUIMaskableGraphic(Transform target, Color color, string? exceptionChildName = null)
    {
        foreach (var child in target.Children)
            if (string.IsNullOrEmpty(exceptionChildName) || child.Name != exceptionChildName) Paint(child, color);
    }

    /// <summary>Colours the child of that name apart from the others.</summary>
    public static void SetUIMaskableGraphic(Transform target, Color showColor, Color otherColor, string exceptionChildName)
    {
        foreach (var child in target.Children) Paint(child, child.Name == exceptionChildName ? showColor : otherColor);
    }

    public static void SetAllChildLayer(Transform target, int layer, bool isGetNotActive = false)
    {
        target.Object.Layer = layer;
        foreach (var transform in target.Object.GetAllInChildren<Transform>(isGetNotActive)) transform.Object.Layer = layer;
    }

    public static Transform? GetChildForContainsName(Transform parent, string name)
    {
        foreach (var child in parent.Children)
            if (child.Name.Contains(name, StringComparison.Ordinal)) return child;
        DebugHelper.LogError("--------查找匹配部分名字的子物体----未找到-----");
        return null;
    }

    /// <summary>The main camera, or without one that of the object at a path.</summary>
    public static Camera? GetCamera(string? cameraPath = null)
    {
        if (Camera.Main is { } main) return main;
        if (string.IsNullOrEmpty(cameraPath)) cameraPath = "Main Camera";
        var found = SceneObject.Find(cameraPath);
        DebugHelper.LogError($"{found != null}-------GetCamera--------{cameraPath}");
        return found?.Get<Camera>();
    }

    /// <summary>The scene's, made if it has none.</summary>
    public static EventSystem GetEventSystem() => EventSystem.Ins;

    /// <summary>To tell which of two dates is later; not a count of days.</summary>
    public static int GetTimeDays(DateTime time) => time.Year * 365 + time.Month * 30 + time.Day;

    /// <summary>The first loaded component of a type, also an inactive one, or the first loaded asset.</summary>
    public static T? FindInstance<T>() where T : EngineObject
    {
        List<T> found = [.. SceneObject.All<T>(), .. AssetStore.Loaded<T>()];
        if (found.Count > 1) DebugHelper.LogError($"{typeof(T).Name}---FindInstance存在多个实例---Length:{found.Count}");
        return found.FirstOrDefault();
    }

    // ---- lists ----

    public static List<T> CopyToList<T>(List<T> oldList) => [.. oldList];

    public static void CopyToList<T>(List<T> newList, List<T> oldList)
    {
        newList.Clear();
        newList.AddRange(oldList);
    }

    /// <summary>The item after that share of the list.</summary>
    public static T GetListTargetItem<T>(float index, List<T> list) => list[PlaceOf(index, list)];

    /// <summary>The items between two shares of the list. The last item is never among them.</summary>
    public static List<T> GetListTargetItem<T>(float start, float end, List<T> list)
    {
        int from = PlaceOf(start, list);
        return list.GetRange(from, Math.Max(0, PlaceOf(end, list) - from));
    }

    static int PlaceOf<T>(float share, List<T> list) => Math.Clamp((int)MathF.Round(list.Count * share), 0, Math.Max(0, list.Count - 1));

    static void Paint(Transform branch, Color color)
    {
        if (!branch.Object.ActiveInScene) return;
        foreach (var graphic in branch.Object.GetAllInChildren<Graphic>()) graphic.Color = color;
    }
}
