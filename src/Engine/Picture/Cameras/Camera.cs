namespace Engine;

/// <summary>
/// Draws the scene as seen from its place, looking forward. Screen points are in screen units from the bottom left
/// (in pixels for a camera with a target texture), with the distance from the camera as z.
/// </summary>
[ExecutionOrder(-10000)] // others ask for the main camera when they are created
public sealed class Camera : Component, ITweenTarget<Camera>
{
    /// <summary>Vertical opening in degrees.</summary>
    public float FieldOfView = 60;
    public bool IsOrthographic;

    /// <summary>Half the height of what an orthographic camera sees.</summary>
    public float OrthographicSize = 5;
    public float Near = 0.3f, Far = 1000;

    /// <summary>Cameras draw one over the other, the smallest depth first.</summary>
    public float Depth;

    /// <summary>Only objects on these layers are drawn.</summary>
    public int CullingMask = Layers.Everything;

    public CameraClear Clear;
    public Color Background = new(0.47f, 0.8f, 0.98f);

    /// <summary>Shows models in the usual light whatever the look of the scene: for those among buttons and in pictures.</summary>
    public bool HasUsualLight;

    /// <summary>The part of the screen or target it fills, in shares of its size.</summary>
    public Rect View = new(0, 0, 1, 1);

    [NotAuthored] public RenderTexture? Target;

    /// <summary>Smooths the rims of models in the picture for its target. Off where that picture is drawn again and again, which would wear it away.</summary>
    public bool IsSmooth = true;

    /// <summary>A film behind everything else.</summary>
    internal VideoPlayer? Backdrop;

    /// <summary>The first running camera that carries this tag.</summary>
    public const string MainTag = "MainCamera";

    /// <summary>The running cameras, in the order in which they draw.</summary>
    internal static readonly List<Camera> Looking = [];

    public static Camera? Main
    {
        get
        {
            foreach (var camera in Looking)
                if (camera.Object.Tag == MainTag) return camera;
            return null;
        }
    }

    /// <summary>Width by height of what it fills.</summary>
    public float Shape => ViewArea is var area ? area.Width / area.Height : 1;

    /// <summary>From the world to the camera's own space, which looks along +z.</summary>
    public Matrix4x4 ToCamera
    {
        get
        {
            var place = Matrix4x4.CreateFromQuaternion(Transform.Rotation);
            place.Translation = Transform.Position;
            Matrix4x4.Invert(place, out var back);
            return back;
        }
    }

    /// <summary>From the camera's space to clip space, where x, y and z run from -1 to 1.</summary>
    public Matrix4x4 Projection
    {
        get
        {
            float depth = Far - Near;
            if (IsOrthographic) return new(
                1 / (OrthographicSize * Shape), 0, 0, 0,
                0, 1 / OrthographicSize, 0, 0,
                0, 0, 2 / depth, 0,
                0, 0, -(Far + Near) / depth, 1);
            float scale = 1 / MathF.Tan(FieldOfView * MathF.PI / 360);
            return new(
                scale / Shape, 0, 0, 0,
                0, scale, 0, 0,
                0, 0, (Far + Near) / depth, 1,
                0, 0, -2 * Far * Near / depth, 0);
        }
    }

    public Matrix4x4 ToClip => ToCamera * Projection;

    public Vector3 WorldToScreen(Vector3 point)
    {
        var seen = Vector3.Transform(point, ToCamera);
        var clip = Vector4.Transform(seen, Projection);
        var area = ViewArea;
        return new(area.X + (clip.X / clip.W + 1) / 2 * area.Width, area.Y + (clip.Y / clip.W + 1) / 2 * area.Height, seen.Z);
    }

    /// <param name="point">Its z is the distance from the camera's plane, in world units.</param>
    public Vector3 ScreenToWorld(Vector3 point)
    {
        var area = ViewArea;
        var projection = Projection;
        float spread = IsOrthographic ? 1 : point.Z;
        var seen = new Vector3(
            ((point.X - area.X) / area.Width * 2 - 1) * spread / projection.M11,
            ((point.Y - area.Y) / area.Height * 2 - 1) * spread / projection.M22,
            point.Z);
        return Transform.Position + Transform.DirectionToWorld(seen);
    }

    /// <summary>From the near plane through a point of the screen: where it begins and its direction.</summary>
    public (Vector3 Origin, Vector3 Direction) ScreenRay(Vector2 point)
    {
        var origin = ScreenToWorld(new(point, Near));
        return (origin, Vector3.Normalize(ScreenToWorld(new(point, Near + 1)) - origin));
    }

    /// <summary>The same through a point of its picture, in shares of the picture's size from the bottom left.</summary>
    public (Vector3 Origin, Vector3 Direction) PictureRay(Vector2 share)
    {
        var area = ViewArea;
        return ScreenRay(new(area.X + share.X * area.Width, area.Y + share.Y * area.Height));
    }

    /// <summary>Whether a box reaches into what it sees.</summary>
    public bool Sees(Bounds bounds) => new Frustum(ToClip).Sees(bounds);

    /// <summary>Draws once, now, also while it is switched off.</summary>
    public void Render() => CameraDrawing.Draw(this);

    /// <summary>Nothing stays of what was there before.</summary>
    internal bool WipesAll => Clear is CameraClear.Color or CameraClear.Sky;

    /// <summary>What it fills, in screen units or pixels of its target.</summary>
    internal Rect ViewArea
    {
        get
        {
            var (width, height) = Target == null ? (Screen.Width, Screen.Height) : (Target.Width, Target.Height);
            return new(View.X * width, View.Y * height, View.Width * width, View.Height * height);
        }
    }

    /// <summary>Whether it shows what is at a point of the screen.</summary>
    internal bool IsUnder(Vector2 point) => Target == null && ViewArea.Contains(point);

    internal (int Width, int Height) PixelSize
    {
        get
        {
            var (width, height) = Target == null ? (Screen.PixelArea.Width, Screen.PixelArea.Height) : (Target.Width, Target.Height);
            return (Math.Max(1, (int)MathF.Round(View.Width * width)), Math.Max(1, (int)MathF.Round(View.Height * height)));
        }
    }

    protected override void OnEnabled()
    {
        Picture.Join();
        Looking.Add(this);
    }

    protected override void OnDisabled() => Looking.Remove(this);
}
