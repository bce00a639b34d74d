/*
 * Sends a small menu through SceneWriter, SceneReader and Copy, then checks its layout and clicks
 * it. The click proves that the button's stored call still points at its own object in the copy.
 */
namespace Engine.Tests.Ui;

public class CanvasTests
{
    [GameFact]
    public void AMenuThroughAFileLooksAndWorksTheSame()
    {
        var canvas = new SceneObject("canvas").Add<Canvas>();
        canvas.Object.Add<CanvasScaler>().ReferenceSize = new(960, 540);
        var button = new SceneObject("button", canvas.Transform).Add<Image>();
        button.Box.Place(new(1, 0), new(-100, 100), new(200, 100));
        button.Add<Button>().Clicked.Calls.Add(new() { Target = button.Object, Method = nameof(SceneObject.Active) });
        var label = new SceneObject("label", button.Transform).Add<RichTextLabel>();
        label.Text = "<b>小熊</b>";
        label.FontSize = 33;
        // Otherwise the label would catch the press meant for the button beneath it.
        label.TakesPointers = false;
        label.Box.Fill(10);
        byte[] file = SceneWriter.Write(canvas.Object);
        canvas.Object.DestroyNow();

        var copy = SceneReader.Read(file)[0].Copy();
        Play.Frames();
        var read = copy.GetInChildren<RichTextLabel>()!;
        Assert.Equal(("小熊", 33, new Vector2(180, 80)), (read.PlainText, read.FontSize, read.Box.Size));
        // The scaler makes 960 by 540 fill a screen of 1920, so lengths double: the button's
        // centre is 200 from the right and 200 up. The label's size stays in canvas units, 200 by
        // 100 less 10 on each side.
        Assert.Equal(new(1920 - 200, 200, 0), read.Transform.Position);
        Pointers.Feed(new(0, PointerPhase.Down, new(1720, 200)));
        Pointers.Feed(new(0, PointerPhase.Up, new(1720, 200)));
        Assert.False(read.Object.ActiveInScene);
    }
}
