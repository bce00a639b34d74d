/*
 * Starts three painters twice under the same model name and checks that a new picture neither
 * reuses nor destroys the textures of the one before. Afterwards a scene ends without any call to
 * the painters, and one of them is started again to show that it still works. The painters are
 * reached through Instance, so their state carries over from one Init to the next.
 */
using Lumetto.CodingTools;

namespace App.Tests.Paint;

public class PaintManagerTests
{
    /// <summary>The first model goes on showing what was painted on it.</summary>
    [GameFact]
    public void ANewPictureLeavesTheOneBeforeToItsScene()
    {
        var eye = new SceneObject("Eye").Add<Camera>();
        var brush = new Texture2D(1, 1);
        var pictures = new List<RenderTexture?>();
        for (int i = 0; i < 2; i++)
        {
            PaintManager.Instance.Init("model", brush, Color.White, 8, eye);
            PaintManager2.Instance.Init("model", new SceneObject("Brush").Add<SpriteRenderer>().Object, 8, eye);
            WithAlphaBlendPaintManager.Instance.Init("model", brush, null, null, Color.White, 1, eye, 8);
            // Five textures are taken in each round, so two rounds have to give ten different
            // ones. A texture used again would lower the distinct count.
            pictures.AddRange([PaintManager.Instance.GetRenderTexture(), PaintManager2.Instance.GetRenderTexture(0, 8),
                WithAlphaBlendPaintManager.Instance.GetResultRenderTexture(), WithAlphaBlendPaintManager.Instance.CoverPaintManager.GetRenderTexture(),
                WithAlphaBlendPaintManager.Instance.CoverPaintManager.GetProgressTexture()]);
        }
        Assert.Equal(10, pictures.Distinct().Count());
        Assert.All(pictures, static picture => Assert.False(picture!.IsDestroyed));

        // A scene may end without a word to the painters. They live on.
        Scenes.Load(SceneSource.InCode("next", static () => { }));
        Play.Frames(2);
        // The brush and the eye are made anew, as the painter needs living ones in the scene that
        // has just begun.
        PaintManager2.Instance.Init("model", new SceneObject("Brush").Add<SpriteRenderer>().Object, 8, new SceneObject("Eye").Add<Camera>());
        Assert.NotNull(PaintManager2.Instance.GetTransform()!.Object.GetInChildren<Camera>());
        Assert.IsAssignableFrom<Lumetto.JypTools.PaintBase>(Lumetto.JypTools.PaintManager.Instance);
    }
}
