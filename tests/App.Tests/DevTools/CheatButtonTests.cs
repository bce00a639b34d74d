/*
 * Drives the cheat panel by touch: AddButton registers buttons, Shown finds a visible one by its
 * key, and Tap presses it and lets frames pass. Device.IsDevelopment decides whether there is a
 * panel, which is why the second test, leaving it unset, expects no canvas.
 */
using Lumetto.CodingTools;
using Lumetto.Yiro;

namespace App.Tests.DevTools;

public class CheatButtonTests
{
    [GameFact]
    public void TestersOpenThePanelAndPressWhatCodeHasAdded()
    {
        Device.IsDevelopment = true;
        string pressed = "";
        CheatButton.AddButton("win", () => pressed += "old");
        // The same key again replaces the earlier button, so a press adds only "win" and not
        // "old".
        CheatButton.AddButton("win", () => pressed += "win", CheatButtonColor.绿);
        CheatButton.AddButton("stays", () => pressed += " stays", isDontDestroy: true);
        Play.Frames(2);
        Assert.Null(Shown("win"));

        var folded = Fingers.PlaceOf(Shown("展开")!);
        Fingers.Drag(folded, folded + new Vector2(200, 100)); // out of the way, which opens nothing
        Play.Frames(2);
        Assert.Null(Shown("win"));
        Tap("展开");
        Tap("win");
        Assert.Equal("win", pressed);
        Tap("右对齐");
        Assert.True(Fingers.PlaceOf(Shown("关闭")!).X > Screen.Width / 2);

        // Loading this scene drops win, while stays was added with isDontDestroy and remains.
        Scenes.Build.Add(SceneSource.InCode("Next", static () => CheatButton.AddButton("of the next", null)));
        Scenes.Load(0);
        Play.Frames(3);
        Assert.Null(Shown("win"));
        Assert.NotNull(Shown("of the next"));
        Tap("stays");
        Assert.Equal("win stays", pressed);
        Tap("关闭");
        Assert.Null(Shown("stays"));
    }

    [GameFact]
    public void PlayersNeverHaveIt()
    {
        CheatButton.AddButton("win", null);
        OverlayCanvas.AddChild(new SceneObject("tool").Transform);
        Assert.Empty(SceneObject.All<Canvas>());
    }

    /// <summary>
    /// Null means that the button is absent or hidden; the tests treat both alike.
    /// </summary>
    static ButtonItem? Shown(string key) => SceneObject.All<ButtonItem>().Find(item => item.Key == key && item.IsActiveAndEnabled);

    static void Tap(string key)
    {
        Fingers.Tap(Shown(key)!);
        Play.Frames(2);
    }
}
