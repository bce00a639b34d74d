/*
 * Tells a simulated player what to do next in the star's story and how far it has come. Next looks
 * at what the scene holds at that moment and turns it into a gesture on the screen, or null when
 * there is nothing to touch.
 */
using Lumetto.CodingTools;
using Zorbly.Stories;

namespace App.Tests.Stories;

/// <summary>What a child understands of the little star's story: what glows, waves or comes on a tray.</summary>
sealed class StoryGuide : IGuide
{
    int news, lastClip = -1;

    static StoryVideoPlayerManager? Player => SceneObject.First<StoryVideoPlayerManager>();

    /// <summary>
    /// Relies on lastClip, which is updated by reading News; until then it shows the state of the
    /// previous reading.
    /// </summary>
    public int Successes => Math.Max(0, lastClip) + (SceneObject.First<FireflyGame>()?.Lights ?? 0);
    public int News
    {
        get
        {
            // Starting from -1, the first clip counts as news too, and so does a return to an
            // earlier clip.
            if (Player is { } player && player.CurrentIndex != lastClip) (lastClip, news) = (player.CurrentIndex, news + 1);
            return news + (SceneObject.First<FireflyGame>()?.Lights ?? 0);
        }
    }

    /// <summary>The story is over, and the child is back in the street.</summary>
    public bool IsOver => Scenes.Active.Name == "主街道";

    public Gesture? Next()
    {
        // A waiting firefly goes before the small tasks.
        if (SceneObject.First<FireflyGame>()?.Next is { } fly) return Gesture.Tap(OnScreen(fly.Transform.Position));
        return SceneObject.First<LittleInteractivBase>() switch
        {
            ClickInteractive click => Gesture.Tap(OnScreen(click.Transform.Position)),
            TouchInteractive rub => new(OnScreen(rub.Transform.Position) - new Vector2(150, 0), OnScreen(rub.Transform.Position) + new Vector2(200, 60), 0.5f),
            DragInteractive drag => new(OnScreen(drag.Prop.Transform.Position), OnScreen(drag.Hit.Transform.Position), 0.8f),
            _ => null,
        };
    }

    static Vector2 OnScreen(Vector3 place) => Camera.Main!.WorldToScreen(place) is var seen ? new(seen.X, seen.Y) : default;
}
