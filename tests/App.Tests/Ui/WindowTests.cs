/*
 * Opens and closes windows, toasts and dialogs and checks what their listeners hear and when their
 * objects are active. The windows are built on inactive objects, so that Open is what activates
 * them. Where a window animates, the test plays a part of the time, looks at the state in between
 * and then plays the rest.
 */
using Lumetto.Yiro;

namespace App.Tests.Ui;

public class WindowTests
{
    sealed class PlainWindow : YiroWindow;

    [GameFact]
    public void ListenersHaveASayInWindows()
    {
        var window = new SceneObject("Window") { Active = false }.Add<PlainWindow>();
        string heard = "";
        bool isForbidden = true;
        // Reads the captured variable at each opening, so the window can be allowed later without
        // removing the listener.
        window.OnOpen += (_, args) => args.Canceled = isForbidden;
        window.OnOpenComplete += (_, _) => heard += "open ";
        // Tells whether the object is still active when the listener is called; "closing" shows
        // that it is deactivated only afterwards.
        window.OnCloseComplete += (_, _) => heard += window.Object.Active ? "closing" : "too late";
        window.Open();
        Assert.False(window.IsOpen || window.Object.Active);
        isForbidden = false;
        window.Open();
        // Opening an open window does nothing: "open " is heard once.
        window.Open();
        Assert.True(window.Object.Active);
        window.Close();
        Assert.Equal(("open closing", false), (heard, window.Object.Active));
    }

    /// <summary>Those of the first row close it themselves, with all others.</summary>
    [GameTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void AWindowClosesWhateverItsListenersDo(bool fail)
    {
        var window = new SceneObject("Window") { Active = false }.Add<PlainWindow>();
        window.OnClose += (_, _) => Disturb();
        window.OnCloseComplete += (_, _) => Disturb();
        window.Open();
        // CloseAll works on the stack, so the window has to be on it for Disturb to close it again
        // in the middle of its own closing.
        WindowSystem.Ins.AddToStack(window);
        window.Close();
        Assert.False(window.Object.Active);
        window.Object.DestroyNow();
        // A destroyed window must not stay on the stack, whether its listeners threw or closed it
        // themselves.
        Assert.Empty(WindowSystem.Ins.WindowStack);

        void Disturb()
        {
            if (fail) throw new InvalidOperationException("on purpose");
            WindowSystem.Ins.CloseAll();
        }
    }

    [GameFact]
    public void AProductWindowGrowsAndShrinks()
    {
        var window = new SceneObject("Window") { Active = false }.Add<Lumetto.Product.ProductBasicWindow>();
        var content = window.windowContent = new SceneObject("Content", window.Transform).Transform;
        content.LocalScale = Vector3.Zero;
        window.Open();
        Play.Seconds(0.2f);
        Assert.InRange(content.LocalScale.X, 0.1f, 0.95f);
        Play.Seconds(0.2f);
        Assert.Equal(1, content.LocalScale.X);
        window.Close();
        Play.Seconds(0.2f);
        // Closing takes between 0.2 and 0.3 seconds, and the object stays active until the content
        // has shrunk to nothing.
        Assert.True(window.Object.Active);
        Play.Seconds(0.1f);
        Assert.Equal((0f, false), (content.LocalScale.X, window.Object.Active));
    }

    [GameFact]
    public void AToastCountsRealSeconds()
    {
        Device.Kind = DeviceKind.Editor;
        // Stops the game's time, so the toast can only end if it counts real time.
        Time.Scale = 0;
        Toast.Show("Hello", 2);
        Play.Seconds(1.5f);
        // Comes after 1.5 seconds and lasts one, so the toast ends at 2.5 and not at the 2 of the
        // first. It is still there at 2.4 and gone at 2.6.
        Toast.Show("Hello again", 1);
        Play.Seconds(0.9f);
        Assert.Equal("Hello again", SceneObject.Find("Toast提示/Toast/Message")!.Get<RichTextLabel>()!.Text);
        Play.Seconds(0.2f);
        Assert.Null(SceneObject.Find("Toast提示"));
    }

    [GameFact]
    public void AnAnswerMayLeadToTheNextQuestion()
    {
        Resources.Load<SceneObject>("windows/AlertDialog")!.Copy();
        var dialog = AlertDialog.Instance;
        Assert.False(dialog.Object.Active);
        string heard = "";
        // The answer shows the same dialog again from within its callback, so closing the first
        // question must not hide the second.
        dialog.Show("One", "?", AlertDialog.Buttons.YesNo, () => dialog.Show("Two", "!", confirm: () => heard += "two"), () => heard += "no");
        Tap("Confirm");
        Assert.Equal("Two", dialog.titleText.Text);
        Assert.Null(SceneObject.Find("Cancel"));
        // A tap in the corner, beside the dialog, closes it without running the confirm callback.
        Fingers.Tap(20, 20);
        Assert.Equal(("", false), (heard, dialog.Object.Active));
    }

    static void Tap(string name) => Fingers.Tap(SceneObject.Find(name)!.Transform);
}
