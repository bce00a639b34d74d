namespace Studio;

/// <summary>The line of text that shows for some seconds, low on the screen or at its upper edge.</summary>
static class Toasts
{
    public static void AddToast(this Pack pack)
    {
        var canvas = UiKit.Screen("Toast提示", order: 900);
        canvas.Object.Get<Canvas>()!.TakesPointers = false;
        var top = pack.Panel("TopMessage", canvas, new(0.5f, 1), new(0, -110), new(900, 130));
        var panel = pack.Panel("Toast", canvas, new(0.5f, 0), new(0, 330), new(900, 150));
        panel.Object.Add(new Toast
        {
            messageText = UiKit.Label("Message", panel.Transform, 48, margin: 30), topMessageObject = top.Object,
            topMessageText = UiKit.Label("Message", top.Transform, 44, margin: 26),
        });
        pack.Add("Toast提示", canvas.Object);
    }
}
