namespace Engine;

/// <summary>The canvases that take part in the picture.</summary>
public static class Canvases
{
    internal static readonly List<ICanvasDrawer> All = [];

    public static void Add(ICanvasDrawer canvas)
    {
        Picture.Join();
        All.Add(canvas);
    }

    public static void Remove(ICanvasDrawer canvas) => All.Remove(canvas);
}
