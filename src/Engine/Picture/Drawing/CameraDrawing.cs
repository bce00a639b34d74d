using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Draws the scene as one camera sees it: what is in view, in its order, then the effects beside the camera.</summary>
static class CameraDrawing
{
    const int smoothing = -1, none = -2; // beside the places of components with effects

    static readonly List<DrawItem> seen = [];
    static readonly List<SkinnedMeshRenderer> moving = [];
    static readonly Action<int> moveSkin = static number => moving[number].MovePoints();
    static readonly View view = new() { Batch = Picture.Batch };
    static bool isFlat; // nothing seen writes into the depth buffer

    /// <summary>There were models on the screen since this was last set to false.</summary>
    public static bool ShowsSolid { get; set; }

    /// <summary>The camera whose finished picture is on its last way.</summary>
    public static Camera? Finishing { get; private set; }

    /// <summary>Draws what a camera sees into its target.</summary>
    public static void Draw(Camera camera)
    {
        view.Camera = camera;
        view.ToClip = camera.ToClip;
        Collect(camera);
        if (Gpu.IsReady)
        {
            MoveSkins();
            DrawSeen(camera);
        }
        // Or they would live on until another camera looks.
        view.Camera = null!;
        seen.Clear();
    }

    /// <summary>Characters are many points: all processors move them.</summary>
    static void MoveSkins()
    {
        foreach (ref readonly var item in CollectionsMarshal.AsSpan(seen))
            if (item.What is SkinnedMeshRenderer skin && skin.Pose()) moving.Add(skin);
        if (moving.Count > 0) Workers.Run(moving.Count, moveSkin);
        moving.Clear();
    }

    static void DrawSeen(Camera camera)
    {
        bool isOnScreen = camera.Target == null, isSolid = !isFlat;
        ShowsSolid |= isSolid && isOnScreen;
        Picture.Batch.Flush();
        int effect = NextEffect(camera, smoothing);
        // The screen gets its smooth rims at the end, for all cameras at once.
        if (isSolid && !isOnScreen && camera.WipesAll && camera.IsSmooth && SmoothScreen.IsWanted) DrawAside(camera, smoothing);
        else if (effect != none) DrawAside(camera, effect);
        else
        {
            Gpu.SetTarget(camera.Target);
            Gpu.SetView(camera.View);
            DrawHere(camera);
        }
    }

    static void DrawHere(Camera camera)
    {
        Gpu.Eye = camera.Transform.Position;
        LookDrawing.Use(camera);
        if (camera.Clear != CameraClear.Nothing) Gpu.Clear(camera.Clear == CameraClear.Color ? camera.Background : null);
        if (camera.Backdrop is { } film)
        {
            Gpu.IgnoresDepth = true;
            Picture.Batch.Begin(Picture.Flat(1, 1));
            film.DrawBehind(Picture.Batch, camera.Shape);
            Picture.Batch.Flush();
        }
        // Where nothing can hide anything, comparing distances would be wasted on every pixel.
        Gpu.IgnoresDepth = isFlat && camera.Clear != CameraClear.Nothing;
        if (camera.Clear == CameraClear.Sky) LookDrawing.DrawSky(camera, Picture.Batch);
        Picture.Batch.Begin(view.ToClip);
        foreach (ref readonly var item in CollectionsMarshal.AsSpan(seen)) Draw(item.What, camera);
        Picture.Batch.Flush();
        Gpu.IgnoresDepth = false;
    }

    /// <summary>Draws aside, then hands the picture from one effect to the next; the last one puts it where it belongs.</summary>
    static void DrawAside(Camera camera, int effect)
    {
        var (width, height) = camera.PixelSize;
        var from = RenderTexture.Borrow(width, height);
        // A camera that draws over others changes their picture, too.
        if (!camera.WipesAll) Gpu.Fetch(camera.Target, camera.View, from);
        Gpu.SetTarget(from);
        if (camera.Clear == CameraClear.Nothing) Gpu.Clear(null);
        DrawHere(camera);
        for (int next; effect != none; effect = next)
        {
            next = NextEffect(camera, effect);
            var to = next == none ? camera.Target : RenderTexture.Borrow(width, height);
            Finishing = next == none ? camera : null;
            try
            {
                if (effect == smoothing) SmoothScreen.Smooth(from, to);
                else camera.Object.Components[effect].CallImage(from, to);
            }
            catch (Exception error) { Log.Exception(error); }
            Finishing = null;
            from.Return();
            if (next != none) from = to!;
        }
    }

    /// <summary>The place of the next component beside a camera that changes its picture.</summary>
    static int NextEffect(Camera camera, int after)
    {
        var components = camera.Object.Components;
        for (int i = after + 1; i < components.Count; i++)
            if (components[i].IsRunning && components[i].Overrides(Callback.Image)) return i;
        return none;
    }

    static void Draw(object what, Camera camera)
    {
        try
        {
            if (what is Renderer renderer) renderer.Draw(view);
            else
            {
                Picture.Batch.Begin(view.ToClip);
                ((ICanvasDrawer)what).Draw(Picture.Batch, camera);
                Picture.Batch.Begin(view.ToClip);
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
}
