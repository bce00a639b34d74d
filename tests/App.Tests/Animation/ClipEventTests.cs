/*
 * Checks callbacks hung on moments of an animation clip: that they run once at their time, for
 * their own animator, and can be removed or limited to a count. Dancer puts a clip into a
 * one-state controller, and Play.Seconds lets game time pass. The callbacks write into a list or
 * string that the asserts then read in order.
 */
using Lumetto.CodingTools;
using Lumetto.zorblyV2;

namespace App.Tests.Core;

public class ClipEventTests
{
    static Animator Dancer(AnimationClip dance)
    {
        var dancer = new SceneObject().Add<Animator>();
        dancer.Controller = new() { Layers = [new() { States = [new() { Name = "dance", Clip = dance }] }] };
        return dancer;
    }

    [GameFact]
    public void EachActionRunsOnceAtItsMoment()
    {
        var dance = new AnimationClip { Name = "dance", Length = 2 };
        Animator first = Dancer(dance), second = Dancer(dance);
        var heard = new List<string>();
        Action clap = () => heard.Add("clap");
        first.AddAnimationStartEventV2("dance", clap, 0.5f);
        first.AddAnimationStartEventV2("dance", () => heard.Add("stamp"), 0.5f);
        // A negative time counts back from the end: 2 - 0.1 = 1.9 s, so the bow is still missing
        // at 1.85 s and heard by 1.95 s.
        first.AddAnimationEndEventV2("dance", () => heard.Add("bow"), -0.1f);
        second.AddAnimationStartEventV2("dance", () => heard.Add("second claps"), 0.5f);
        Play.Seconds(1);
        Assert.Equal(["clap", "stamp", "second claps"], heard);
        Play.Seconds(0.85f);
        Assert.Equal(3, heard.Count);
        Play.Seconds(0.1f);
        Assert.Equal("bow", heard[^1]);

        heard.Clear();
        // Removal gets the same delegate and time as the adding did, hence the variable; the stamp
        // at the same moment stays.
        first.RemoveAnimationEventV2("dance", clap, 0.5f);
        first.Play("dance", 0, 0);
        Play.Seconds(1);
        Assert.Equal(["stamp"], heard);

        first.RemoveAllAnimationEventV2();
        first.Play("dance", 0, 0);
        Play.Seconds(1);
        Assert.Single(heard);
    }

    [GameFact]
    public void AnActionForOneTimeMayAskForTheNext()
    {
        var dancer = Dancer(new() { Name = "dance", Length = 1, IsLooping = true });
        string heard = "";
        dancer.AddAnimationEndEvent("dance", () =>
        {
            heard += "one ";
            dancer.AddAnimationEndEvent("dance", () => heard += "two", 1);
        }, 1);
        // Four passes of the one-second loop would repeat a callback that outlived its count of 1.
        Play.Seconds(4);
        Assert.Equal("one two", heard);

        AnimationEventListener? last = null;
        last = dancer.AddAnimationEndEvent("dance", () =>
        {
            heard += " three";
            last!.Once();
        });
        Play.Seconds(4);
        Assert.Equal("one two three", heard);
    }
}
