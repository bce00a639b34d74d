/*
 * Checks the two transitions of ControlUV, the wipe and the white fade, by what their callbacks
 * see and when they run. Make builds a control with its two sheets and a camera, and each test
 * gets one of its own. The first callback of a transition runs while the screen is covered, the
 * second when it is open again.
 */
using Lumetto.Zorbly.Mellowby;

namespace App.Tests.Stories;

public class StreetTransitionTests
{
    static ControlUV Make()
    {
        var place = new SceneObject("Transition");
        // Held inactive until both sheets are assigned, so the control doesn't wake without them.
        place.Active = false;
        place.Add<Camera>().Enabled = false;
        var control = place.Add<ControlUV>();
        control.overlay = Sheet("Plane");
        control.whiteTransfrom = Sheet("Plane (1)").Transform;
        place.Active = true;
        return control;

        SceneObject Sheet(string name)
        {
            var sheet = new SceneObject(name, place.Transform);
            sheet.Add<MeshRenderer>();
            return sheet;
        }
    }

    [GameFact]
    public void WhatChangesBehindTheWipeIsNeverSeen()
    {
        var look = new SceneObject("Look").Add<SceneLook>();
        var control = Make();
        var seen = new List<string>();
        control.LeadFenfenAnima(
            () =>
            {
                seen.Add($"covered {control.Size} {control.overlay!.Active} {look.ShowsMist}");
                // A failure behind the cover must not leave the screen covered: the second
                // callback still has to come.
                throw new InvalidOperationException("what changes fails");
            },
            () => seen.Add($"open {control.Size:0.0} {control.overlay!.Active} {look.ShowsMist}"));
        Play.Until(() => seen.Count == 2, "the wipe is over", 3);
        Assert.Equal(["covered 50 True False", "open 0.2 False True"], seen);
        Assert.True(control.Get<Camera>()!.Enabled);
    }

    [GameFact]
    public void AWipeClosesInItsTimeAndOpensInHalfOfIt()
    {
        var control = Make();
        control.AnimaTime = 0.5f;
        // At 60 frames a second, closing in 0.5 seconds takes 30 frames; opening in half of that
        // takes about 15, hence the range from 10 to 20.
        Assert.Equal(30, Frames(UVAnimaType.In), 1f);
        Assert.InRange(Frames(UVAnimaType.Out), 10, 20);

        int Frames(UVAnimaType type)
        {
            bool isOver = false;
            int start = Time.Frame;
            control.StartFenfenAnima(type, () => isOver = true);
            Play.Until(() => isOver, "the wipe is over", 3);
            return Time.Frame - start;
        }
    }

    [GameFact]
    public void TheWhiteFadeCoversAndUncovers()
    {
        var control = Make();
        var white = control.whiteTransfrom.Get<Renderer>()!;
        // Starts at 0, so a callback that isn't called can't pass for full cover.
        float covered = 0;
        bool isOver = false;
        control.LoadWhiteAnima(() =>
        {
            covered = white.Material.Color.a;
            throw new InvalidOperationException("what it covers fails");
        }, () => isOver = true);
        Play.Until(() => isOver, "the fade is over", 3);
        Assert.Equal((1, 0), (covered, white.Material.Color.a));
    }

    [GameFact]
    public void AWipeBetweenGivenSizesWaitsForNoOther()
    {
        var control = Make();
        int calls = 0;
        control.StartFenfenAnima(UVAnimaType.In, null);
        // Asked for while another wipe runs, this one is dropped and not queued: its callback
        // stays silent even after the first is over. The same request goes through once nothing
        // else runs.
        control.StartFenfenAnima(UVAnimaType.In, 1, 20, () => calls++);
        Play.Seconds(1.5f);
        Assert.Equal(0, calls);
        control.StartFenfenAnima(UVAnimaType.In, 1, 20, () => calls++);
        Play.Seconds(1.5f);
        Assert.Equal((1, 20), (calls, control.Size));
    }
}
