/// <summary>
/// Records an effect as pictures with a clear ground, for developers. A pixel that looks the same before black and before
/// white is all there; the more it differs, the clearer it is.
/// </summary>
public class ParticleExporterFrame : Component
{
    /// <summary>In the app's own folder, with one for each recording.</summary>
    public string folder = "PNG_Animations";
    public int frameRate = 25;
    public float frameCount = 100;

    /// <summary>As many pixels as the screen has, instead of the size below.</summary>
    public bool screenresolution;
    public int screenWidth = 960, screenHeight = 640;
    public Camera? tagerCamera;

    string realFolder = "";
    int currentIndex;
    Camera? exportCamera;
    RenderTexture? drawn; // while it draws

    /// <summary>A new picture, of a recording's size, of what is being drawn: during a capture its effect, otherwise the screen.</summary>
    public Texture2D GetTex2D()
    {
        if (drawn is not null) return drawn.Read();
        Measure();
        var picture = new Texture2D(screenWidth, screenHeight);
        if (Screen.Capture() is not { } screen) return picture;
        for (int y = 0; y < Math.Min(screenHeight, screen.Height); y++)
            for (int x = 0; x < Math.Min(screenWidth, screen.Width); x++) picture[x, y] = screen[x, y];
        screen.Unload();
        return picture;
    }

    /// <summary>Ends with everything that it made, but for the pictures.</summary>
    public void Cleanup() => Object.DestroyNow();

    protected override void OnStarted()
    {
        if (tagerCamera == null) return;
        Time.FrameLength = 1f / frameRate;
        realFolder = Path.Combine(Folders.Persistent, folder, Name);
        Directory.CreateDirectory(realFolder);
        exportCamera = tagerCamera.Object.Copy().Get<Camera>()!;
        exportCamera.Enabled = false; // it draws when it is asked to
        exportCamera.Clear = CameraClear.Color;
    }

    protected override void OnFrame()
    {
        if (exportCamera == null) return;
        if (currentIndex < frameCount)
        {
            StartRoutine(Capture(exportCamera));
            return;
        }
        Log.Info("Finish");
        Cleanup();
    }

    protected override void OnDestroyed()
    {
        if (exportCamera is null) return;
        Time.FrameLength = 0;
        exportCamera.Object.Destroy();
    }

    IEnumerator Capture(Camera camera)
    {
        yield return Wait.EndOfFrame;
        if (tagerCamera == null) yield break;
        camera.Transform.Position = tagerCamera.Transform.Position;
        camera.Transform.Rotation = tagerCamera.Transform.Rotation;
        camera.OrthographicSize = tagerCamera.OrthographicSize;
        camera.FieldOfView = tagerCamera.FieldOfView;
        Measure();
        Texture2D dark = Draw(camera, Color.Black), light = Draw(camera, Color.White);
        for (int y = 0; y < dark.Height; y++)
            for (int x = 0; x < dark.Width; x++)
            {
                Color shown = dark[x, y];
                float alpha = shown.r - ((Color)light[x, y]).r + 1;
                dark[x, y] = alpha > 0 ? shown.WithAlpha(MathF.Min(1, alpha)) : Color.Clear;
            }
        string path = Path.Combine(realFolder, $"{++currentIndex:D4}.png");
        Log.Info(path);
        File.WriteAllBytes(path, dark.ToPng());
        dark.Unload();
        light.Unload();
    }

    Texture2D Draw(Camera camera, Color ground)
    {
        camera.Target = drawn = RenderTexture.Borrow(screenWidth, screenHeight);
        camera.Background = ground;
        camera.Render();
        camera.Target = null;
        var picture = GetTex2D();
        drawn.Return();
        drawn = null;
        return picture;
    }

    void Measure()
    {
        if (screenresolution) (screenWidth, screenHeight) = (Screen.PixelArea.Width, Screen.PixelArea.Height);
    }
}
