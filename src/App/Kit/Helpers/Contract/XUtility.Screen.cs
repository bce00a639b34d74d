using System.Globalization;

// Panels that slide in from the right, and pictures of the screen.
public static partial class XUtility
{
    /// <summary>A panel that keeps its place, whatever the screen's shape.</summary>
    const string stickers = "UI滑动选择底板贴纸04";

    public static void UIPanelDisAppear(SceneObject canvas, SceneObject panel, float distance, Action? after, float time) =>
        panel.Transform.LocalMoveXTo(HalfWidth(canvas) + distance, time).OnEnd(after);

    /// <param name="dead">It is there at once.</param>
    public static void UIPanelShow(SceneObject canvas, SceneObject panel, float distance, float time, bool dead)
    {
        float x = HalfWidth(canvas) - distance;
        if (!dead && panel.Name != stickers) x = CommonUtility.GetUIXIsIphoneX(x, isRight: true, moveX: 70, isLerp: false);
        panel.Transform.LocalMoveXTo(x, dead ? 0 : time);
    }

    /// <summary>Keeps a part of the screen as a picture, one for each day.</summary>
    /// <param name="area">In screen units.</param>
    public static IEnumerator CaptureScreenshot(Rect area)
    {
        yield return Wait.EndOfFrame;
        if (Screen.Capture() is not { } picture) yield break;
        float scale = picture.Height / Screen.Height;
        var part = new Texture2D((int)(area.Width * scale), (int)(area.Height * scale));
        for (int y = 0; y < part.Height; y++)
            for (int x = 0; x < part.Width; x++)
                part[x, y] = picture[Math.Clamp(x + (int)(area.X * scale), 0, picture.Width - 1), Math.Clamp(y + (int)(area.Y * scale), 0, picture.Height - 1)];
        Keep(part, Time.Date.ToString("'_'dd-MM-yy", CultureInfo.InvariantCulture), "截屏了一张图片: ");
    }

    /// <summary>Keeps what a camera sees as a picture.</summary>
    public static Texture2D CaptureCamera(Camera camera, Rect area)
    {
        var target = RenderTexture.Borrow((int)area.Width, (int)area.Height);
        camera.Target = target;
        camera.Render();
        camera.Target = null;
        var picture = target.Read();
        target.Return();
        Keep(picture, "Screenshot", "截屏了一张照片: ");
        return picture;
    }

    static void Keep(Texture2D picture, string name, string message)
    {
        string path = Path.Combine(Folders.Persistent, name + ".png");
        File.WriteAllBytes(path, picture.ToPng());
        Log.Info(message + path);
    }

    static float HalfWidth(SceneObject canvas) => ((RectTransform)canvas.Transform).Size.X / 2;
}
