/*
 * Tests two event hubs that differ in how they treat a second listener for a key.
 * NotificationControl calls the newest first and refuses the same delegate twice, while
 * NotificationCenter keeps the first listener and ignores later ones. In both, an exception in a
 * listener is logged and does not reach the caller.
 */
using zorbly.Common;

namespace App.Tests.Core;

public class AppNotificationTests
{
    [GameFact]
    public void TheNewestListenerComesFirstAndAFailingOneIsDropped()
    {
        using var log = new LogRecorder();
        var heard = new List<string>();
        var hub = NotificationControl<string, int>.Instance;
        NotificationControl<string, int>.ReceiveData first = number => heard.Add("a" + number);
        hub.AddEventListener("key", first);
        hub.AddEventListener("key", _ => throw new InvalidOperationException("on purpose"));
        hub.AddEventListener("key", number => heard.Add("c" + number));
        // The same delegate object again: it is refused with an error in the log and does not move
        // to the front.
        hub.AddEventListener("key", first);
        hub.DispatchEvent("key", 1);
        // The failing listener was dropped in the first round, so this one adds no second
        // exception to the log.
        hub.DispatchEvent("key", 2);
        Assert.Equal(["c1", "a1", "c2", "a2"], heard);
        Assert.Equal(["重复添加该委托函数", "InvalidOperationException: on purpose"], log.Errors);

        hub.RemoveAllEvent();
        Assert.False(NotificationControl<string, int>.Instance.HasEvent("key"));
    }

    [GameFact]
    public void TheCenterKeepsAKeysFirstListener()
    {
        var heard = new List<string>();
        NotificationCenter.Get().AddEventListener("key", content => heard.Add($"first {content}"));
        NotificationCenter.Get().AddEventListener("key", _ => heard.Add("second"));
        NotificationCenter.Get().DispatchEvent("key");
        NotificationCenter.Get().DispatchEvent("key", 5);
        NotificationCenter.Get().DispatchEvent("nobody", 5);
        using var log = new LogRecorder();
        NotificationCenter.Get().AddEventListener("bad", _ => throw new InvalidOperationException("on purpose"));
        NotificationCenter.Get().DispatchEvent("bad");
        Assert.Single(log.Errors);
        // Without content the text after "first " is empty. A bare value arrives wrapped, with an
        // empty sender.
        Assert.Equal(["first ", "first sender=,param=5"], heard);
    }
}
