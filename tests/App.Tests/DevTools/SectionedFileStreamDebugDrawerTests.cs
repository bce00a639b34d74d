using Lumetto.Yiro;
using Lumetto.Yiro.Downloading;
using static Lumetto.Yiro.Downloading.SectionedFileStreamDebugDrawer;

namespace App.Tests.DevTools;

public class SectionedFileStreamDebugDrawerTests
{
    [GameFact]
    public void ItsControlsAnswer()
    {
        var drawer = new SceneObject("View").Add(new SectionedFileStreamDebugDrawer { textModeShuffle = false });
        using var stream = new SectionedFileStream(Path.Combine(TempFolder.Make(), "film"), 1000) { Debugger = drawer };
        stream.GenerateRequestRange(0);
        stream.Write(0, new byte[300], 0, -1);
        Vector2 moved = default;
        Play.Frames(2);
        Tap(0);
        Assert.Equal(TextMode.SizePercent, drawer.textMode);
        Tap(2);
        Tap(2);
        Assert.Equal(TextMode.Start, drawer.textMode);
        Tap(1);
        Assert.True(drawer.textModeShuffle);

        var handle = PlaceOf(3);
        Fingers.Drag(handle, handle + new Vector2(200, 0));
        Play.Frames(2);
        Assert.InRange(drawer.scale, 1.05f, 1.4f);
        drawer.scale = 1;
        handle = PlaceOf(4);
        Fingers.Drag(handle, handle + new Vector2(50, 80));
        moved = new(50, -80); // the view counts from the top
        Play.Frames(2);
        Tap(5);
        Assert.False(drawer.Enabled);

        Vector2 PlaceOf(int control)
        {
            var corner = drawer.viewPortAnchor * Screen.Height + moved;
            return new(corner.X + drawer.Pix(5 + (control + 0.5f) * 375 / 6f), Screen.Height - corner.Y - drawer.Pix(5 + 150 * 5.5f / 6));
        }

        void Tap(int control)
        {
            var place = PlaceOf(control);
            Fingers.Tap(place.X, place.Y);
            Play.Frames(2);
        }
    }
}
