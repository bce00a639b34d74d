/*
 * Builds the dialog's template once and packs it under "windows/AlertDialog". The AlertDialog
 * component sits on the shade and holds the four labels, so its code can change the texts, while
 * the two buttons call back into it by method name.
 */
namespace Studio;

/// <summary>The dialog for notices and questions. Scenes that have something to ask place a copy.</summary>
static class AlertDialogs
{
    public static void AddAlertDialog(this Pack pack)
    {
        var canvas = UiKit.Screen("AlertDialog", order: 800);
        var shade = new SceneObject("Shade", canvas).Add(new Image { Color = Color.Hex(0x6b4226).WithAlpha(0.45f) });
        shade.Box.Fill();
        var dialog = shade.Object.Add<AlertDialog>();
        var panel = pack.Panel("Panel", shade.Transform, new(0.5f), default, new(900, 620));
        dialog.titleText = UiKit.Label("Title", panel.Transform, 72, 0xe8622c);
        dialog.titleText.Box.Place(new(0.5f, 1), new(0, -110), new(740, 110));
        dialog.messageText = UiKit.Label("Message", panel.Transform, 50);
        dialog.messageText.Box.Place(new(0.5f), new(0, 45), new(740, 210));
        // The centres are 380 apart and each button is 300 wide, which leaves a gap of 80.
        dialog.confirmText = Button("Confirm", 190, nameof(AlertDialog.OnConfirm));
        dialog.cancelText = Button("Cancel", -190, nameof(AlertDialog.OnCancel));
        pack.Add("windows/AlertDialog", canvas.Object);

        RichTextLabel Button(string name, float x, string answer)
        {
            var face = pack.Panel(name, panel.Transform, new(0.5f, 0), new(x, 130), new(300, 154), "ButtonWide");
            // The call is stored as a name; callers pass nameof, so a renamed method can't leave
            // it stale.
            face.Object.Add<Button>().Clicked.Calls.Add(new() { Target = dialog, Method = answer });
            return UiKit.Label("Text", face.Transform, 56, 0xffffff, margin: 24);
        }
    }
}
