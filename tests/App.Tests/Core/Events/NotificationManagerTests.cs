/*
 * Tests event hubs reached through Ins, where each set of type arguments has a hub of its own.
 * Listeners are called from the newest to the oldest, and DispatchEvent returns whether the key
 * had any. The tests add, fire and remove in various orders, also from within a running event, and
 * compare the order of calls collected in one list.
 */
using Lumetto.CodingTools;

namespace App.Tests.Core;

public class NotificationManagerTests
{
    enum Fruit { Plum, Pear, Fig }

    readonly List<string> heard = [];

    /// <summary>
    /// Passed by name, it makes a delegate that equals the others made from it, which lets a later
    /// removal find it.
    /// </summary>
    void Hear(string key, string data) => heard.Add(data);

    [GameFact]
    public void TheNewestHearsFirstAndOneThatFailsIsLoggedAndDropped()
    {
        using var log = new LogRecorder();
        var hub = NotificationManager<string, bool>.Ins;
        hub.AddEventListener("bell", (_, loud) => heard.Add("A " + loud));
        hub.AddEventListener("bell", (_, _) => throw new InvalidOperationException("deaf"));
        hub.AddEventListener("bell", (_, loud) => heard.Add("C " + loud));
        Assert.True(hub.DispatchEvent("bell", true));
        // The event still counts as heard, since only the failing listener was taken out.
        Assert.True(hub.DispatchEvent("bell", false));
        Assert.Equal(["C True", "A True", "C False", "A False"], heard);
        Assert.Single(log.Errors, error => error.Contains("deaf"));
    }

    [GameFact]
    public void ListenersMayLeaveWhileAnEventIsUnderWay()
    {
        var hub = NotificationManager<string>.Ins;
        // The listener removes itself, so its variable must be assigned before the lambda that
        // captures it can be written.
        Action<string> leaves = null!, last = _ => heard.Add("last");
        leaves = key =>
        {
            heard.Add("leaves");
            hub.RemoveEventListener(key, leaves);
            // "last" is the oldest and its turn has not come yet. Removed now, it must not be
            // called even in the event under way.
            hub.RemoveEventListener(key, last);
        };
        hub.AddEventListener("bell", last);
        hub.AddEventListener("bell", _ => heard.Add("stays"));
        hub.AddEventListener("bell", leaves);
        hub.AddEventListener("bell", _ => heard.Add("first"));
        hub.DispatchEvent("bell");
        hub.DispatchEvent("bell");
        Assert.Equal(["first", "leaves", "stays", "first", "stays"], heard);

        // The newest listener runs first and removes the whole key, so the older two are not
        // called any more and the count stays at five.
        hub.AddEventListener("bell", key => hub.RemoveEvent(key));
        hub.DispatchEvent("bell");
        Assert.Equal(5, heard.Count);
        Assert.False(hub.HasEvent("bell"));
    }

    [GameFact]
    public void EqualListenersCountEachTimeAndHubsAreApart()
    {
        var hub = NotificationManager<string, string>.Ins;
        hub.AddEventListener("bell", Hear);
        hub.AddEventListener("bell", Hear);
        NotificationManager<string, string, Action>.Ins.DispatchEvent("bell", "elsewhere", () => { });
        hub.DispatchEvent("bell", "twice");
        // Takes away one of the two equal entries, so the next event is heard once.
        hub.RemoveEventListener("bell", Hear);
        hub.DispatchEvent("bell", "once");
        hub.RemoveEventListener("bell", Hear);
        Assert.Equal(["twice", "twice", "once"], heard);
        Assert.False(hub.DispatchEvent("bell", "nobody"));
        // Removing the listeners one by one empties the key but leaves it known: no one hears it,
        // yet HasEvent is still true.
        Assert.True(hub.HasEvent("bell"));

        hub.RemoveAllEvent();
        // Clearing also replaces the hub, so a reference kept from before no longer leads to the
        // current one.
        Assert.NotSame(hub, NotificationManager<string, string>.Ins);
    }

    [GameFact]
    public void ANullListenerCountsButDoesNothing()
    {
        var hub = NotificationManager<string>.Ins;
        // Removing null from a key that has no listeners must not throw.
        hub.RemoveEventListener("bell", null);
        hub.AddEventListener("bell", null);
        // The null entry makes the result true although nothing is called.
        Assert.True(hub.DispatchEvent("bell"));
        hub.RemoveEventListener("bell", null);
        Assert.False(hub.DispatchEvent("bell"));

        var clips = new SceneObject().Add<Lumetto.zorblyV2.AnimationEventListenerV2>();
        clips.AddEvent("dance", 1, null);
        clips.FireEvent(new() { Text = "dance", Number = 1 });
        // Null comes before the real action, so the frame must pass over it and still reach the
        // other one.
        UpdateActionManager.Ins.Add(null);
        UpdateActionManager.Ins.Add(_ => heard.Add("frame"));
        Play.Frames(1);
        UpdateActionManager.Ins.Remove(null);
        Assert.Equal(["frame"], heard);
    }

    [GameFact]
    public void OneListenerCanWatchAWholeEnumeration()
    {
        // One call listens to the values of the enumeration, and the listener is told which one
        // was fired.
        NotificationManager<Fruit>.Ins.AddEventListenerAll(fruit => heard.Add(fruit.ToString()));
        NotificationManager<Fruit>.Ins.DispatchEvent(Fruit.Fig);
        NotificationManager<Fruit>.Ins.DispatchEvent(Fruit.Plum);
        Assert.Equal(["Fig", "Plum"], heard);
    }
}
