namespace Engine;

/// <summary>
/// Draws each frame: the cameras by their depth, then the canvases on the screen. During the GUI pass that follows,
/// <see cref="Batch"/> is begun in screen units, over everything else.
/// </summary>
public static class Picture
{
    static readonly List<Camera> cameras = [];
    static readonly List<ICanvasDrawer> onScreen = [];
    static bool hasJoined;
    static int drawnIn = -1;
    static QuadBatch aside => field ??= new();
    static Material copying => field ??= new("Copy");

    /// <summary>Draws flat things. Begun before components are asked to draw; other callers begin it themselves.</summary>
    public static QuadBatch Batch { get; } = new();

    /// <summary>Makes the engine draw each frame. The window calls it, and whatever can be seen without one.</summary>
    internal static void Join()
    {
        if (hasJoined) return;
        hasJoined = true;
        Game.During(FramePhase.Draw, DrawFrame);
        Game.During(FramePhase.Present, Complete);
    }

    /// <summary>Copies a picture through a material, or as it is. No target means the screen.</summary>
    /// <param name="pass">One pass of the material's shader; -1 draws all.</param>
    public static void Copy(Texture from, RenderTexture? to, Material? material = null, int pass = -1)
    {
        if (!Gpu.IsReady) return;
        var before = Turn(to);
        if (CameraDrawing.Finishing is { } camera && ReferenceEquals(to, camera.Target)) Gpu.SetView(camera.View);
        aside.Material = material ?? copying;
        aside.Pass = pass;
        aside.Quad(from, default, new(0, 1, 0), new(1, 1, 0), new(1, 0, 0), new(0, 0, 1, 1), Color.White);
        TurnBack(before);
    }

    /// <summary>Draws quads into a texture, in a space that runs from (0, 0) at its bottom left to (1, 1). It keeps what is there unless cleared.</summary>
    public static void DrawInto(RenderTexture? target, Action<QuadBatch> draw, Color? clear = null)
    {
        if (!Gpu.IsReady) return;
        var before = Turn(target);
        if (clear is not null) Gpu.Clear(clear);
        draw(aside);
        TurnBack(before);
    }

    /// <summary>A component that draws on the screen may copy something meanwhile and go on drawing.</summary>
    static GpuPlace Turn(RenderTexture? target)
    {
        Batch.Flush();
        var before = Gpu.Place;
        Gpu.SetTarget(target);
        Gpu.IgnoresDepth = true;
        aside.Begin(Flat(1, 1));
        return before;
    }

    static void TurnBack(GpuPlace before)
    {
        aside.Flush();
        Gpu.Place = before;
    }

    /// <summary>From (0, 0) at the bottom left to (width, height).</summary>
    internal static Matrix4x4 Flat(float width, float height) => new(2 / width, 0, 0, 0, 0, 2 / height, 0, 0, 0, 0, 0, 0, -1, -1, 0, 1);

    /// <summary>What the last frame drew on the screen.</summary>
    internal static Texture2D? Read()
    {
        if (!Gpu.IsReady) return null;
        // What was shown may be gone from where it was drawn, so before drawing it is made anew.
        if (drawnIn != Time.Frame) DrawFrame();
        Complete();
        Gpu.SetTarget(null);
        return Window.Read();
    }

    /// <summary>Draws a paused game again, in a window that has changed.</summary>
    internal static void Redraw()
    {
        DrawFrame();
        Complete();
    }

    static void DrawFrame()
    {
        drawnIn = Time.Frame;
        if (Gpu.IsReady) Gpu.BeginFrame();
        foreach (var camera in Camera.Looking) cameras.Add(camera);
        cameras.Sort(static (a, b) => a.Depth != b.Depth ? a.Depth.CompareTo(b.Depth) : a.Id.CompareTo(b.Id));
        if (Gpu.IsReady)
        {
            if (Screen.IsFramed) Gpu.ClearWindow();
            if (CameraDrawing.ShowsSolid) SmoothScreen.Begin(); // so had the last picture, and models rarely come and go
            CameraDrawing.ShowsSolid = false;
            if (!IsCovered()) Gpu.ClearWindow(); // or what stands for it
        }
        foreach (var camera in cameras) CameraDrawing.Draw(camera);
        cameras.Clear();
        SmoothScreen.End();
        DrawScreenCanvases();
        TellSeen();
    }

    /// <summary>The first camera wipes the whole window anyway.</summary>
    static bool IsCovered()
    {
        foreach (var camera in cameras)
            if (camera.Target == null) return camera.WipesAll && camera.View == new Rect(0, 0, 1, 1);
        return false;
    }

    static void Complete()
    {
        Batch.Flush();
        Gpu.IgnoresDepth = false;
    }

    static void DrawScreenCanvases()
    {
        if (!Gpu.IsReady) return;
        foreach (var canvas in Canvases.All)
        {
            if (canvas.Place != CanvasPlace.Screen) continue;
            int at = onScreen.Count;
            while (at > 0 && IsAbove(onScreen[at - 1], canvas)) at--;
            onScreen.Insert(at, canvas);
        }
        Gpu.SetTarget(null);
        Gpu.IgnoresDepth = true;
        foreach (var canvas in onScreen)
        {
            Batch.Begin(Flat(Screen.Width, Screen.Height));
            try { canvas.Draw(Batch, null); }
            catch (Exception error) { Log.Exception(error); }
        }
        onScreen.Clear();
        Batch.Begin(Flat(Screen.Width, Screen.Height));

        static bool IsAbove(ICanvasDrawer a, ICanvasDrawer b) =>
            a.SortingLayer != b.SortingLayer ? a.SortingLayer > b.SortingLayer : a.SortingOrder > b.SortingOrder;
    }

    static void TellSeen()
    {
        for (int i = Renderer.Shown.Count - 1; i >= 0; i--)
        {
            if (i >= Renderer.Shown.Count) continue; // a callback took several away
            var renderer = Renderer.Shown[i];
            renderer.See(renderer.SeenIn == Time.Frame);
        }
    }
}
