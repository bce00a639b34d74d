namespace Engine;

/// <summary>Brings a look to the shaders, and draws its sky.</summary>
static class LookDrawing
{
    const int skyRows = 12;

    /// <summary>The sky has its full colour from this height on: the sine of its angle above the horizon.</summary>
    const float skyHeight = 0.6f;

    static readonly Look usual = new();
    static readonly int toSun = Number("ToSun"), sunLight = Number("SunLight"), aboveLight = Number("AboveLight"), belowLight = Number("BelowLight");
    static readonly int glint = Number("Glint"), mist = Number("Mist"), mistReach = Number("MistReach"), ripples = Number("Ripples");
    static Material sky => field ??= new("Sky");

    static Look Of(Camera camera) => camera.HasUsualLight || SceneLook.Current is not { } current ? usual : current.Look;

    public static void Use(Camera camera)
    {
        var look = Of(camera);
        Vector3 tint = Light(look.Tint);
        Set(toSun, Vector3.Normalize(look.ToSun));
        Set(sunLight, Light(look.Sun) * tint);
        Set(aboveLight, Light(look.FromAbove) * tint);
        Set(belowLight, Light(look.FromBelow) * tint);
        Set(glint, tint);
        bool isMisty = camera.HasUsualLight || SceneLook.Current is not { ShowsMist: false };
        SharedValues.Set(mist, look.Mist.WithAlpha(isMisty ? look.Mist.a : 0));
        SharedValues.Set(mistReach, new(look.MistFrom, 1 / MathF.Max(look.MistTo - look.MistFrom, 1e-3f), 0, 0));
        Gpu.IsUnderWater = look.Ripples > 0;
        SharedValues.Set(ripples, new(look.Ripples, MathF.Tau / MathF.Max(look.RippleSize, 1e-3f), 0, 0));

        static Vector3 Light(Color color) => new(color.r, color.g, color.b);
        static void Set(int number, Vector3 value) => SharedValues.Set(number, new(value, 0));
    }

    /// <summary>Fills what a camera sees with the sky, in rows whose colours follow their height above the horizon.</summary>
    public static void DrawSky(Camera camera, QuadBatch batch)
    {
        var look = Of(camera);
        batch.Begin(Matrix4x4.Identity);
        batch.Material = sky;
        var rows = batch.Next(null, skyRows);
        Pixel below = ColorAt(0);
        for (int row = 0; row < skyRows; row++)
        {
            float low = row * 2f / skyRows - 1, high = (row + 1) * 2f / skyRows - 1;
            Pixel above = ColorAt((row + 1f) / skyRows);
            rows[row * 4] = new() { Position = new(-1, low, 0), Color = below };
            rows[row * 4 + 1] = new() { Position = new(-1, high, 0), Color = above };
            rows[row * 4 + 2] = new() { Position = new(1, high, 0), Color = above };
            rows[row * 4 + 3] = new() { Position = new(1, low, 0), Color = below };
            below = above;
        }

        Color ColorAt(float share)
        {
            // All rays of an orthographic camera are parallel: its sky simply runs from the bottom to the top.
            if (!camera.IsOrthographic) share = camera.PictureRay(new(0.5f, share)).Direction.Y / skyHeight;
            return Color.Mix(look.SkyLow, look.SkyTop, share);
        }
    }

    static int Number(string name) => Shader.PropertyNumber(name);
}
