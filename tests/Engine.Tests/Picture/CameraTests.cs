/*
 * Checks how cameras map between world and screen, when renderers learn that they are seen, how
 * the screen is framed in odd windows, and in which order things are drawn. The tests share no
 * state: each builds what it needs, and Watcher keeps the visibility messages in the order they
 * came.
 */
namespace Engine.Tests.Picture;

public class CameraTests
{
    [GameTheory]
    [InlineData(false, 0f, 1f)]
    [InlineData(true, 0f, 1f)]
    [InlineData(false, 0.25f, 0.5f)]
    public void ScreenAndWorldAgree(bool isOrthographic, float viewX, float viewWidth)
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.IsOrthographic = isOrthographic;
        camera.View = new(viewX, 0, viewWidth, 1);
        camera.Transform.Position = new(3, 2, -5);
        camera.Transform.Euler = new(10, 40, 0);
        // Given in the camera's own space: 1 right, 0.5 up and 8 ahead, hence the depth of 8
        // expected below.
        var point = camera.Transform.ToWorld(new(1, 0.5f, 8));

        var onScreen = camera.WorldToScreen(point);
        Assert.Equal(8, onScreen.Z, 3);
        var middle = new Vector2((viewX + viewWidth / 2) * Screen.Width, Screen.Height / 2);
        Assert.True(onScreen.X > middle.X && onScreen.Y > middle.Y); // right and above
        Assert.True(Vector3.Distance(point, camera.ScreenToWorld(onScreen)) < 0.001f);

        var (origin, direction) = camera.ScreenRay(new(onScreen.X, onScreen.Y));
        // A cross product of nearly zero puts the point on the ray's line; the positive dot
        // product puts it ahead of the origin.
        Assert.True(Vector3.Cross(point - origin, direction).Length() < 0.001f);
        Assert.True(Vector3.Dot(point - origin, direction) > 0);
    }

    sealed class Watcher : Component
    {
        public readonly List<bool> Seen = [];
        protected override void OnBecameVisible() => Seen.Add(true);
        protected override void OnBecameInvisible() => Seen.Add(false);
    }

    [GameFact]
    public void ThingsLearnWhetherACameraSeesThem()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        var watcher = new SceneObject("Star").Add<Watcher>();
        var star = watcher.Add<SpriteRenderer>();
        star.Sprite = new(new Texture2D(100, 100));
        star.Transform.Position = new(0, 0, 10);
        Play.Frames(2);
        Assert.Equal([true], watcher.Seen);
        // Clears just the bit of the star's layer, so the star vanishes without moving.
        camera.CullingMask = ~(1 << Layers.Default);
        Play.Frames(2);
        camera.CullingMask = Layers.Everything;
        Play.Frames(2);
        star.Transform.Position = new(0, 0, -10); // behind it
        Play.Frames(2);
        Assert.Equal([true, false, true, false], watcher.Seen);
        Assert.False(star.IsVisible);
    }

    /// <summary>
    /// Units across are 1080 times the shape of the framed area: 3000 less 300 on both sides leaves
    /// 2400 by 1000, and 2.4 * 1080 = 2592.
    /// </summary>
    [GameTheory]
    [InlineData(1920, 1080, 1920f, 0, 0)]
    [InlineData(3000, 1000, 2592f, 300, 0)] // framed left and right
    [InlineData(1100, 2000, 1188f, 0, 500)] // above and below
    public void TheScreenKeepsToItsShapes(int width, int height, float units, int left, int bottom)
    {
        Screen.Resize(width, height);
        Assert.Equal(units, Screen.Width, 0.5f);
        Assert.Equal((left, bottom), (Screen.PixelArea.X, Screen.PixelArea.Y));
        // Window fractions count y downwards: with 500 of 2000 pixels framed above, the picture's
        // top right corner is at (1, 0.25).
        var corner = Screen.FromWindow(new(1 - (float)left / width, (float)bottom / height));
        Assert.True(Vector2.Distance(new(Screen.Width, Screen.Height), corner) < 0.5f);
    }

    [GameFact]
    public void SolidThingsComeFromTheNearAndOthersByLayerOrderAndFromTheFar()
    {
        // The last four numbers are queue, layer, order and distance. Label's layer 1 outweighs
        // its order of -5, and badge's order 1 outweighs its distance of 20.
        DrawItem[] items =
        [
            DrawItem.Of("near glass", 1, 3000, 0, 0, 2),
            DrawItem.Of("label", 2, 3000, 1, -5, 9),
            DrawItem.Of("far glass", 3, 3000, 0, 0, 8),
            DrawItem.Of("badge", 4, 3000, 0, 1, 20),
            DrawItem.Of("far stone", 5, 2000, 7, 7, 8),
            DrawItem.Of("near stone", 6, 2000, 0, 0, 2),
            DrawItem.Of("sky", 7, 1000, 0, 0, 99),
        ];
        Array.Sort(items);
        Assert.Equal(["sky", "near stone", "far stone", "far glass", "near glass", "badge", "label"], items.Select(static item => (string)item.What));
    }
}
