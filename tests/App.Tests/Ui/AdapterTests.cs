using Lumetto.CodingTools;

namespace App.Tests.Ui;

public class AdapterTests
{
    /// <summary>Screens as wide as their design or wider keep the height, others the width.</summary>
    [GameTheory]
    [InlineData(ScreenAdapterType.Adapter16x9, 1920, 1080, 1, 5)]
    [InlineData(ScreenAdapterType.Adapter16x9, 1024, 768, 0, 6.6667f)]
    [InlineData(ScreenAdapterType.Adapter4x3, 1024, 768, 1, 5)]
    [InlineData(ScreenAdapterType.Adapter4x3, 768, 1024, 0, 8.8889f)]
    public void ScenesFitScreensThatTheyWerentDesignedFor(ScreenAdapterType design, float width, float height, float match, float size)
    {
        var thing = new SceneObject();
        var (scaler, view) = (thing.Add<CanvasScaler>(), thing.Add<Camera>());
        view.IsOrthographic = true;
        view.OrthographicSize = 5;
        var canvas = thing.Add<CanvasScreenAdapter>();
        var camera = thing.Add<CameraScreenAdapter>();
        canvas.ScreenAdapterType = camera.ScreenAdapterType = design;
        canvas.CheckScale(width, height);
        camera.CheckScale(width, height);
        Assert.Equal((match, size), (scaler.Match, MathF.Round(view.OrthographicSize, 4)));
    }
}
