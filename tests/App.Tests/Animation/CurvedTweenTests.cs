/*
 * Checks the tween components: their timing, their end callback, relative targets, and the
 * property that each kind moves. Tween authors a template with the parts the tweens act on, then
 * hands back the tween of a copy. The tests start it, let game time pass and compare the object's
 * state with a hand-calculated share of the way.
 */
using VXTK.Tween;

namespace App.Tests.Animation;

public class CurvedTweenTests
{
    /// <summary>
    /// The author callback runs before Copy, so its settings have to survive the copying. The thing
    /// starts at (1, 0, 0) and the target is (1, 2, 3), so an untouched object can be told from one
    /// set to the tween's zero start.
    /// </summary>
    static T Tween<T>(Action<T>? author = null) where T : VXTKTweenBase, new()
    {
        var thing = SceneObject.NewTemplate("Thing", isRect: true);
        thing.Transform.LocalPosition = new(1, 0, 0);
        foreach (var part in (Type[])[typeof(Camera), typeof(CanvasGroup), typeof(MeshRenderer)]) thing.Add(part);
        var tween = thing.Add<T>();
        tween.toValue = new(1, 2, 3);
        author?.Invoke(tween);
        return thing.Copy().Get<T>()!;
    }

    [GameFact]
    public void OneRunEndsOnceAndOthersGoOn()
    {
        var tween = Tween<VXTKTweenPosition>(static tween => tween.startDelay = 0.5f);
        int ends = 0;
        tween.SetTweenEndEvent(() => ends++);
        Play.Frames();
        tween.PlayWithDelay();
        Play.Seconds(0.4f);
        Assert.Equal(1, tween.Transform.LocalPosition.X);
        // One second has passed, 0.5 of it as delay, so half of the way from zero to (1, 2, 3) is
        // done.
        Play.Seconds(0.6f);
        Assert.Equal(new(0.5f, 1, 1.5f), tween.Transform.LocalPosition, new Near());
        Play.Seconds(1);
        Assert.Equal((1, new Vector3(1, 2, 3)), (ends, tween.Transform.LocalPosition));
        tween.PlayReverse();
        Play.Seconds(2);
        Assert.Equal((2, default(Vector3)), (ends, tween.Transform.LocalPosition));

        tween.style = VXTKTweenBase.TweenerStyle.PingPong;
        tween.Play();
        // One second forward and 0.75 back leave a quarter of the way.
        Play.Seconds(1.75f);
        Assert.Equal(new(0.25f, 0.5f, 0.75f), tween.Transform.LocalPosition, new Near());
        tween.PauseTweener();
        // A paused tween moves on for three frames and then rests: 0.25 less three sixtieths of a
        // second is 0.2, however long the test waits.
        tween.BurstTweenBasedOnFrames(3);
        Play.Seconds(1);
        Assert.Equal(0.2f, tween.Transform.LocalPosition.X, 0.02f);

        // Showing the end is no end, however the times round.
        tween.style = VXTKTweenBase.TweenerStyle.Once;
        (tween.startDelay, tween.duration) = (0.2f, 0.9f);
        tween.SetToPercentagePoint(1);
        Assert.Equal(2, ends);
    }

    sealed class Near : IEqualityComparer<Vector3>
    {
        /// <summary>
        /// The way is about 3.74 units long and takes a second, so 0.06 forgives roughly 0.016 s of
        /// timing.
        /// </summary>
        public bool Equals(Vector3 a, Vector3 b) => Vector3.Distance(a, b) < 0.06f;
        /// <summary>
        /// Values that count as equal must share a hash code, and with a tolerance only a constant
        /// ensures that.
        /// </summary>
        public int GetHashCode(Vector3 value) => 0;
    }

    [GameFact]
    public void WhatIsAddedToItsStartIsAddedOnce()
    {
        var tween = Tween<VXTKTweenPosition>(static tween => tween.useRelativeValueBasedOnStartingValue = tween.useCurrentValueAsStartingValue = true);
        Play.Frames();
        // The start (1, 0, 0) plus the target gives (2, 2, 3); adding the target again at each
        // Play would end at (4, 6, 9).
        for (int i = 0; i < 3; i++) tween.Play();
        tween.SetToPercentagePoint(1);
        Assert.Equal(new(2, 2, 3), tween.Transform.LocalPosition);
        tween.InitAutoDestroySceneObject(default, Vector3.One, 0.5f, 0, autoPlay: true);
        Play.Seconds(1);
        Assert.True(tween.Object.IsDestroyed);
    }

    [GameTheory]
    [InlineData(typeof(VXTKTweenCameraFieldOfView), 1)]
    [InlineData(typeof(VXTKTweenUICanvasGroup), 1)]
    [InlineData(typeof(VXTKTweenUIAnchoredPosition), 1)]
    [InlineData(typeof(VXTKTweenUV), 1)]
    [InlineData(typeof(VXTKTweenColor), 1)]
    [InlineData(typeof(VXTKTweenMaterialColorAlpha), 0.5f)]
    public void EachMovesItsOwnProperty(Type type, float end)
    {
        // The position tween serves just to get an object with camera, canvas group and renderer.
        var thing = Tween<VXTKTweenPosition>().Object;
        var tween = (VXTKTweenBase)thing.Add(type);
        if (tween is VXTKTweenMaterialColorAlpha fade) fade.alphaToValue = 0.5f;
        if (tween is VXTKTweenColor colour) colour.useRenderer = true; // although it has a picture, too
        tween.toValue = Vector3.One;
        tween.autoPlay = true;
        tween.duration = 0.5f;
        Play.Seconds(1);
        var material = thing.Get<MeshRenderer>()!.Material;
        Assert.Equal(end, tween switch
        {
            VXTKTweenCameraFieldOfView => thing.Get<Camera>()!.FieldOfView,
            VXTKTweenUICanvasGroup => thing.Get<CanvasGroup>()!.Alpha,
            VXTKTweenUIAnchoredPosition => ((RectTransform)thing.Transform).AnchoredPosition.Y,
            VXTKTweenUV => material.GetTextureScale("_MainTex").X,
            VXTKTweenColor => material.Color.g,
            _ => material.Color.a,
        });
    }
}
