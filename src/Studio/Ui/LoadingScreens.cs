/*
 * Builds the loading screen's template: a sky over the whole canvas and a bar that AsyncLoading
 * gets as its progress image.
 */
namespace Studio;

/// <summary>The screen of the older change of scenes.</summary>
static class LoadingScreens
{
    public static void AddLoadingScreen(this Pack pack)
    {
        var canvas = UiKit.Screen("Loading", order: 900);
        var sky = new SceneObject("Sky", canvas).Add(new Image { Color = Color.Hex(LoadingViewScene.Sky) });
        sky.Box.Fill();
        var bar = pack.Panel("Progress", canvas, new(0.5f), default, new(560, 290), "ButtonWideGreen");
        // Has to come after Panel, which may have set the kind to Sliced; the bar is to fill from
        // side to side instead.
        bar.Kind = ImageKind.Filled;
        bar.FillWay = FillWay.Horizontal;
        canvas.Object.Add<AsyncLoading>().progressImage = bar;
        pack.Add("Loading", canvas.Object);
    }
}
