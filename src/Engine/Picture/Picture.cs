using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Draws each frame: the cameras by their depth, then the canvases on the screen. During the GUI pass that follows,
/// <see cref="Batch"/> is begun in screen units, over everything else.
/// </summary>
public static class Picture
{
    static readonly List<DrawItem> seen = [];
    static readonly List<Camera> cameras = [];
    static readonly List<ICanvasDrawer> onScreen = [];
    static readonly List<Component> effects = [];
    static readonly View view = new();
    static bool hasJoined;
    static bool isFlat; // nothing seen writes into the depth buffer
    static bool showsSolid; // the last picture on the screen had models in it
    static int drawnIn = -1;
    static Camera? finishing; // whose finished picture is being changed

    /// <summary>Draws flat things. Begun for whoever is asked to draw; others begin it themselves.</summary>
    public static QuadBatch Batch { get; } = new();

    /// <summary>Makes the engine draw each frame. Whatever can be seen calls it.</summary>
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
        Batch.Flush();
        Gpu.SetTarget(to);
        if (finishing != null && ReferenceEquals(to, finishing.Target)) Gpu.SetView(finishing.View);
        CopyHere(from, material, pass);
    }

    /// <summary>Draws quads into a texture, in a space that runs from (0, 0) at its bottom left to (1, 1).</summary>
    public static void DrawInto(RenderTexture? target, Action<QuadBatch> draw, Color? clear = null)
    {
        if (!Gpu.IsReady) return;
        Batch.Flush();
        Gpu.SetTarget(target);
        if (clear is not null) Gpu.Clear(clear);
        Gpu.IgnoresDepth = true;
        Batch.Begin(UnitSquare);
        draw(Batch);
        Batch.Flush();
        Gpu.IgnoresDepth = false;
    }

    /// <summary>From (0, 0) at the bottom left to (width, height).</summary>
    internal static Matrix4x4 Flat(float width, float height) => new(2 / width, 0, 0, 0, 0, 2 / height, 0, 0, 0, 0, 0, 0, -1, -1, 0, 1);
    static Matrix4x4 UnitSquare => Flat(1, 1);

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

    static void DrawFrame()
    {
        drawnIn = Time.Frame;
        if (Gpu.IsReady) Gpu.BeginFrame();
        cameras.Clear();
        foreach (var camera in Camera.Looking) cameras.Add(camera);
        cameras.Sort(static (a, b) => a.Depth != b.Depth ? a.Depth.CompareTo(b.Depth) : a.Id.CompareTo(b.Id));
        if (Gpu.IsReady)
        {
            if (showsSolid) SmoothScreen.Begin();
            showsSolid = false;
            if (!IsCovered()) Gpu.ClearWindow();
        }
        foreach (var camera in cameras) Draw(camera);
        SmoothScreen.End();
        DrawScreenCanvases();
        TellSeen();
    }

    /// <summary>The first camera wipes the whole window anyway.</summary>
    static bool IsCovered()
    {
        if (Screen.IsFramed) return false;
        foreach (var camera in cameras)
            if (camera.Target == null) return camera.Clear == CameraClear.Color && camera.View == new Rect(0, 0, 1, 1);
        return false;
    }

    static void Complete()
    {
        Batch.Flush();
        Gpu.IgnoresDepth = false;
    }

    internal static void Draw(Camera camera)
    {
        view.Camera = camera;
        view.Batch = Batch;
        view.ToClip = camera.ToClip;
        Collect(camera);
        if (!Gpu.IsReady) return;
        showsSolid |= !isFlat && camera.Target == null;
        Batch.Flush();
        effects.Clear();
        var beside = camera.Object.Components;
        for (int i = 0; i < beside.Count; i++)
            if (beside[i].IsRunning && beside[i].Overrides(Callback.Image)) effects.Add(beside[i]);
        if (effects.Count == 0)
        {
            Gpu.SetTarget(camera.Target);
            Gpu.SetView(camera.View);
            DrawSeen(camera);
        }
        else DrawWithEffects(camera);
    }

    static void DrawSeen(Camera camera)
    {
        Gpu.Eye = camera.Transform.Position;
        if (camera.Clear != CameraClear.Nothing) Gpu.Clear(camera.Clear == CameraClear.Color ? camera.Background : null);
        // Where nothing can hide anything, comparing distances would be wasted on every pixel.
        Gpu.IgnoresDepth = isFlat && camera.Clear != CameraClear.Nothing;
        Batch.Begin(view.ToClip);
        foreach (ref readonly var item in CollectionsMarshal.AsSpan(seen)) Draw(item.What, camera);
        Batch.Flush();
        Gpu.IgnoresDepth = false;
    }

    /// <summary>Draws aside, then hands the picture from one effect to the next; the last one puts it where it belongs.</summary>
    static void DrawWithEffects(Camera camera)
    {
        var (width, height) = camera.PixelSize;
        var from = RenderTexture.Borrow(width, height);
        Gpu.SetTarget(from);
        DrawSeen(camera);
        var all = effects.ToArray(); // an effect may draw with another camera
        for (int i = 0; i < all.Length; i++)
        {
            bool isLast = i == all.Length - 1;
            var to = isLast ? camera.Target : RenderTexture.Borrow(width, height);
            finishing = isLast ? camera : null;
            try { all[i].CallImage(from, to); }
            catch (Exception error) { Log.Exception(error); }
            finishing = null;
            from.Return();
            if (!isLast) from = to!;
        }
    }

    static void Draw(object what, Camera camera)
    {
        try
        {
            if (what is Renderer renderer) renderer.Draw(view);
            else
            {
                Batch.Begin(view.ToClip);
                ((ICanvasDrawer)what).Draw(Batch, camera);
                Batch.Begin(view.ToClip);
            }
        }
        catch (Exception error) { Log.Exception(error); }
    }

    /// <summary>Finds what a camera sees, in the order in which it is to be drawn.</summary>
    static void Collect(Camera camera)
    {
        seen.Clear();
        isFlat = true;
        var frustum = new Frustum(view.ToClip);
        var (eye, forward) = (camera.Transform.Position, camera.Transform.Forward);
        foreach (var renderer in Renderer.Shown)
        {
            if (!Layers.Has(camera.CullingMask, renderer.Object.Layer)) continue;
            var bounds = renderer.Bounds;
            if (!frustum.Sees(bounds)) continue;
            renderer.SeenIn = Time.Frame;
            var material = renderer.SharedMaterial;
            isFlat &= !material.Shader.WritesDepth;
            seen.Add(DrawItem.Of(renderer, renderer.Id, material.Queue, renderer.SortingLayer, renderer.SortingOrder,
                Vector3.Dot(bounds.Center - eye, forward)));
        }
        for (int i = 0; i < Canvases.All.Count; i++)
        {
            var canvas = Canvases.All[i];
            if (canvas.Place == CanvasPlace.Screen || !Layers.Has(camera.CullingMask, canvas.Layer)) continue;
            if (canvas.Place == CanvasPlace.Camera && canvas.Camera != camera) continue;
            var bounds = canvas.Bounds;
            if (frustum.Sees(bounds))
                seen.Add(DrawItem.Of(canvas, i, 3000, canvas.SortingLayer, canvas.SortingOrder, Vector3.Dot(bounds.Center - eye, forward)));
        }
        seen.Sort();
    }

    static void DrawScreenCanvases()
    {
        if (!Gpu.IsReady) return;
        onScreen.Clear();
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

    static void CopyHere(Texture from, Material? material, int pass)
    {
        Gpu.IgnoresDepth = true;
        Batch.Begin(UnitSquare);
        Batch.Material = material ?? copying;
        Batch.Pass = pass;
        Batch.Quad(from, default, new(0, 1, 0), new(1, 1, 0), new(1, 0, 0), new(0, 0, 1, 1), Color.White);
        Batch.Flush();
        Batch.Pass = -1;
        Gpu.IgnoresDepth = false;
    }

    static Material copying => field ??= new("Copy");
}
