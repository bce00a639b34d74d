/*
 * Answers a back press with a temporary warning built in code: a white shade at 65 percent opacity
 * that fills the canvas, with black text inside it.
 */
namespace Lumetto.Product;

/// <summary>Tells developers that their international edition has no back key yet.</summary>
public class LumoEscapeEmpty : LumoEscapeModuleBase
{
    const string warning = "当前谷歌返回功能未实现!\n请参照GoogleChannelBackExample编写对应返回功能!";

    SceneObject? warningObj;

    public override void OnEscapeClick()
    {
        // Further presses while the warning is up add no second one.
        if (warningObj != null) return;
        warningObj = new SceneObject("[LumoEscapeWarning]");
        warningObj.Add<Canvas>();
        warningObj.Add<CanvasScaler>();
        var shade = new SceneObject("Image", warningObj.Transform).Add<Image>();
        shade.Color = Color.White.WithAlpha(0.65f);
        shade.Box.Fill();
        var text = new SceneObject("Text", shade.Transform).Add<RichTextLabel>();
        text.Text = warning;
        text.FontSize = 42;
        text.Color = Color.Black;
        text.Box.Fill();
        // Takes the shade and the text along, as both hang below this object.
        warningObj.Destroy(3);
    }
}
