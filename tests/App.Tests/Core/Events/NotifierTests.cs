/*
 * Checks how Notifier hands a message to those who watch its key. Listeners write to heard, so the
 * list shows who was called, in what order and how often.
 */
using Lumetto.Yiro;

namespace App.Tests.Core;

public class NotifierTests
{
    readonly Notifier notifier = new();
    readonly List<string> heard = [];

    void Hear() => heard.Add("heard");

    [GameFact]
    public void TheNewestHearsFirstAndSomeOnlyOnce()
    {
        notifier.Watch("rain", () => heard.Add("A"));
        notifier.Watch("rain", args => heard.Add($"B {args.key} {args.sender} {args.data}"), autoRemove: true);
        notifier.Watch("rain", () => heard.Add("C"));
        notifier.Send("rain", "cloud", 3);
        // B removed itself in the first send, so this one reaches only C and A. The send to "sun"
        // adds nothing, as nobody watches it.
        notifier.Send("rain", "cloud");
        notifier.Send("sun", null);
        Assert.Equal(["C", "B rain cloud 3", "A", "C", "A"], heard);
    }

    [GameTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoListensOnceMaySendTheSameAgainOrFail(bool fails)
    {
        notifier.Watch("rain", () =>
        {
            Hear();
            if (fails) throw new InvalidOperationException("on purpose");
            // The listener has to be gone before it is called. Otherwise this send would call it
            // again without end, and after a failure the send below would reach it a second time.
            notifier.Send("rain", null);
        }, autoRemove: true);
        Assert.Equal(fails, Record.Exception(() => notifier.Send("rain", null)) is InvalidOperationException);
        notifier.Send("rain", null);
        Assert.Single(heard);
    }

    [GameFact]
    public void WatchKnowsTheDelegateButUnwatchTheMethod()
    {
        Action same = Hear;
        notifier.Watch("rain", same);
        notifier.Watch("rain", same, autoRemove: true);
        // This delegate equals same but is another object, so it counts as a second listener,
        // while the repeated same does not: three calls, two heard.
        notifier.Watch("rain", new Action(Hear));
        notifier.Send("rain", null);
        Assert.Equal(2, heard.Count);
        notifier.Watch("rain", same);
        notifier.Unwatch("rain", new Action(Hear));
        notifier.Send("rain", null);
        Assert.Equal(2, heard.Count);
        Assert.Equal("key", Assert.Throws<ArgumentNullException>(() => notifier.Send("", null)).ParamName);
    }
}
