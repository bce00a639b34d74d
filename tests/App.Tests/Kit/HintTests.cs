/*
 * Checks the hints that lead a child's finger and the masks that cover the screen between scenes.
 * Both are authored on templates and used as live copies. Timing decides the outcome: callbacks
 * must come in order, and an animation that is started over or whose callback fails must leave a
 * clean picture.
 */
using Lumetto.Zorbly.Universal;
using Lumetto.Zorbly.X_UV;

namespace App.Tests.Kit;

public class HintTests
{
    static Camera Eye(string name)
    {
        var eye = new SceneObject(name).Add<Camera>();
        eye.IsOrthographic = true;
        return eye;
    }

    [GameFact]
    public void ATapOnTheCircleGoesOnAndTheHandHasOneWay()
    {
        using var log = new LogRecorder(); // the scene has no sounds
        var template = SceneObject.NewTemplate("Hints").Add<CanvsTipper>();
        template.TipCamera = Eye("Eye");
        template.Hand = new SceneObject("Hand").Add<TipperHand>();
        template.TipCircleEffect = new SceneObject("Circle");
        // The tap finds the circle by its collider.
        template.TipCircleEffect.Add<BoxCollider>();
        var hints = template.Object.Copy().Get<CanvsTipper>()!;
        int taps = 0;
        hints.ShowTip(new(500, 300, 10), () => taps++);
        Play.Frames();
        // The same screen point as the tip. The circle has moved there, calls back once and hides.
        Fingers.Tap(500, 300);
        Assert.Equal((1, false), (taps, hints.TipCircleEffect.Active));

        // Screen points: (960, 540) is the middle, 108 pixels make one unit, so this way leads to
        // x = 1 and the next one to y = 1.
        hints.ShowHandThenMove(new(960, 540, 10), new(1068, 540, 10));
        hints.HandMiss();
        hints.ShowHandThenMove(new(960, 540, 10), new(960, 648, 10));
        Play.Seconds(1);
        // Any rest of the first way would pull the hand off x = 0.
        Assert.Equal(0, hints.Hand.Transform.Position.X, 0.01f);
        Assert.InRange(hints.Hand.Transform.Position.Y, 0.1f, 0.99f);
    }

    [GameFact]
    public void TheScreenClosesChangesAndOpensOnce()
    {
        using var log = new LogRecorder();
        var template = SceneObject.NewTemplate("Mask").Add<UVMask>();
        template.overlay = new SceneObject("Overlay");
        template.overlay.Add<MeshRenderer>();
        template.whiteTransfrom = new SceneObject("White").Transform;
        template.whiteTransfrom.Add<MeshRenderer>();
        var mask = template.Object.Copy().Get<UVMask>()!;
        List<string> told = [];
        // Closing takes the given second, so nothing is told at 0.9. The callback reads the
        // texture scale to show that the screen is fully covered, at 20, before anything changes
        // behind it.
        mask.LeadFenfenAnima(() => told.Add($"closed {mask.overlay.Get<MeshRenderer>()!.Material.GetTextureScale("_MainTex").X}"), () => told.Add("open"), 1, 20);
        Play.Seconds(0.9f);
        Assert.Empty(told);
        Play.Seconds(1);
        Assert.Equal(["closed 20", "open"], told);
        Assert.False(mask.overlay.Active);
        mask.LoadWhiteAnima(() =>
        {
            told.Add("white");
            // The white must fade out even so, down to the alpha of 0 checked below.
            throw new InvalidOperationException("It clears all the same.");
        }, null);
        Assert.Equal(0, mask.whiteTransfrom.Get<MeshRenderer>()!.Material.Color.a); // no flash before it fades in
        Play.Seconds(2.1f);
        Assert.Equal("white", told.Last());
        Assert.Equal(0, mask.whiteTransfrom.Get<MeshRenderer>()!.Material.Color.a);

        mask.StartWhiteAnima(UVAnimaType.Out, () => told.Add("cleared"));
        // Started right after the other, yet the first callback isn't lost: both are told, in the
        // order of the calls.
        mask.StartWhiteAnima(UVAnimaType.In, () => told.Add("white again"));
        Play.Seconds(1.1f);
        Assert.Equal(["cleared", "white again"], told[^2..]);
    }
}
