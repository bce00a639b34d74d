/*
 * Plays five gallery scenes one after the other with simulated fingers, checks their state and
 * saves pictures of them. Run sets the shared folder first, since TakePicture writes into it.
 * Enter replaces the running scene, so objects found in one section are not used in the next.
 * Play.Until waits for a condition where the length of an animation is not fixed here.
 */
using Gallery;
using Lumetto.Yiro.Lib;

namespace App.Tests.Ui;

/// <summary>Goes through the gallery's scenes of shelves, spotlights and coins, in the playground's window.</summary>
static class TouchVisit
{
    static string folder = "";

    public static void Run(string pictures)
    {
        folder = pictures;
        Enter("ScrollingShelf");
        var shelf = SceneObject.First<ScrollPanel>()!;
        Vector2 middle = shelf.Transform.Position.AsVector2();
        Fingers.Drag(middle + new Vector2(300, 0), middle - new Vector2(300, 0), frames: 12);
        TakePicture("shelf pushed");
        // The shelf goes on moving after the finger has left, so its index and offset are read
        // only when no scroll controller is left.
        Play.Until(() => shelf.ScrollManager.CurrentControllerCount == 0, "the shelf rests");
        Assert.True(shelf.ItemIndex > 2);
        // A remainder of zero means that the shelf came to rest exactly on an item.
        Assert.Equal(0, shelf.CurrentScrollVal % shelf.ItemSize, 0.01f);
        // Stays -1 if no item is selected, which would fail the comparison after the tap.
        int chosen = -1;
        shelf.OnItemSelect += item => chosen = item.DataIndex;
        Fingers.Tap(middle.X, middle.Y);
        Assert.True(chosen > shelf.ItemIndex);
        Play.Seconds(0.6f);
        TakePicture("shelf tapped");

        Enter("Spotlight");
        Play.Seconds(0.5f);
        TakePicture("spotlight");
        Vector2 star = PlaceOf("Canvas/SmallStar"), heart = PlaceOf("Canvas/SmallHeart");
        // A tap on the heart must leave the mask in place; only the tap on the star opens it.
        Fingers.Tap(heart.X, heart.Y);
        Assert.NotNull(SceneObject.Find("GuideMask"));
        Fingers.Tap(star.X, star.Y);
        Play.Until(static () => SceneObject.Find("GuideMask") == null, "the light has opened");
        Play.Seconds(0.5f);
        TakePicture("frame");
        Play.Until(static () => !SceneObject.Find("Canvas/Shade")!.Get<Image>()!.Enabled, "the frame is gone");

        Enter("Coins");
        Play.Seconds(1.5f);
        TakePicture("coins");
        var gold = GoldSystem.Instance;
        // Read before the tap, so that the tapped coin can be told from those that leave by
        // themselves later.
        int there = gold.coinCount;
        var coin = Camera.Main!.WorldToScreen(SceneObject.First<Coin>()!.Transform.Position);
        Fingers.Tap(coin.X, coin.Y);
        Play.Seconds(0.2f);
        TakePicture("coin taken");
        Play.Until(() => gold.coinCount == there - 1, "the coin is collected", 1);
        Play.Until(() => gold.coinCount == 0, "the others leave by themselves", 6);

        Enter("Labels");
        TakePicture("labels");
        Enter("ScreenShapes");
        Play.Seconds(0.2f);
        TakePicture("shapes");
    }

    static void TakePicture(string name) => File.WriteAllBytes(Path.Combine(folder, name + ".png"), Screen.Capture()!.ToPng());

    static Vector2 PlaceOf(string path) => SceneObject.Find(path)!.Transform.Position.AsVector2();

    static void Enter(string name)
    {
        var scene = GalleryScene.All.Single(scene => scene.Name == name);
        // Emptying the list first makes the added scene number 0, the one that is loaded next. The
        // two frames let the change happen before the caller looks for objects.
        Scenes.Build.Clear();
        Scenes.Build.Add(SceneSource.InCode(name, scene.Build));
        Scenes.Load(0);
        Play.Frames(2);
    }
}
