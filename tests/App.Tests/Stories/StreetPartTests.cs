/*
 * Checks single components of the street in small scenes built by hand: the split camera screen,
 * an effect tied to animator states, a worn outfit and the panel for finished games. A component
 * is wired with its objects, called directly or woken by activating it, and then judged by what it
 * did to those objects. Play.Frames and Play.Seconds let the game run where the result needs time.
 */
using Lumetto.Zorbly.Mellowby;
using Lumetto.Zorbly.Mellowby.Hibernation;
using StreetSounds = Lumetto.Zorbly.Mellowby.SoundManager;

namespace App.Tests.Stories;

public class StreetPartTests
{
    [GameFact]
    public void TheScreenIsSplitAsSoonAsBothCamerasAreTaken()
    {
        var screen = new SceneObject("Screen", new SceneObject("Canvas").Add<Canvas>().Transform) { Active = false };
        ((RectTransform)screen.Transform).SizeDelta = new(1000, 500);
        Camera Eye(string name) => new SceneObject(name) { Active = false }.Add<Camera>();
        RawImage Half(string name) => new SceneObject(name, screen.Transform).Add<RawImage>();
        // Both halves hang under one inactive screen of 1000 by 500, so nothing shows until the
        // component switches it on.
        var split = new SceneObject("Split").Add(new DoubleCameraManage
        {
            UiCanvasRectTransform = (RectTransform)screen.Transform,
            LeftCamera = Eye("Left"), RightCamera = Eye("Right"), LeftRawImage = Half("Left"), RightRawImage = Half("Right"),
        });
        Assert.Same(split.LeftCamera.Transform, split.GetLeftCameraTrans());
        Assert.False(screen.Active);
        Assert.Same(split.RightCamera.Transform, split.GetRightCameraTrans());
        Assert.True(screen.Active && split.LeftCamera.Object.Active && split.RightCamera.Object.Active);
        // Each half is 1000 / 2 = 500 wide, with its centre at 250 on the left and at 250 + 500 =
        // 750 on the right.
        Assert.Equal((250, 500), (split.LeftRawImage.Box.AnchoredPosition.X, split.LeftRawImage.Box.SizeDelta.X));
        Assert.Equal((750, 500), (split.RightRawImage.Box.AnchoredPosition.X, split.RightRawImage.Box.SizeDelta.X));
        split.Hide();
        Play.Frames();
        Assert.False(screen.Active || split.LeftCamera.Object.Active);
        // Hiding also forgets which cameras were taken, so the left one alone must not bring the
        // screen back.
        split.GetLeftCameraTrans();
        Assert.False(screen.Active);
    }

    [GameFact]
    public void AnEffectLastsFromOneStateOfACharacterToAnother()
    {
        new SceneObject("Goods").Add<PublicGoodsManage>().mSounds = new() { SoundClips = [new("splash", 1000, 1, 1000)] };
        var effect = new SceneObject("Splash") { Active = false };
        var follower = new SceneObject("Follower").Add(new AnimatorEffect
        {
            EffectSceneObject = effect, SoundName = "splash",
            StartNpcAni = new() { AniName = "swim", IsEnter = true }, EndNpcAni = new() { AniName = "swim" },
        });
        Play.Frames();
        Animator finch = new SceneObject("Finch").Add<Animator>(), other = new SceneObject("Other").Add<Animator>();
        follower.startAnimator = follower.endAnimator = finch;
        // The callbacks get the number of the full state path, while AniName holds only the
        // state's own name.
        int swim = new NameId("Base Layer.swim").Number;
        follower.EnterStateCallback(other, swim);
        follower.EnterStateCallback(finch, new NameId("Base Layer.walk").Number);
        Assert.False(effect.Active);
        follower.EnterStateCallback(finch, swim);
        Assert.True(effect.Active && StreetSounds.Main.SoundPlaying("splash"));
        // EndNpcAni leaves IsEnter unset, so the effect ends on leaving the state, where it began
        // on entering it.
        follower.ExitStateCallback(finch, swim);
        Assert.False(effect.Active);
    }

    [GameFact]
    public void AnOutfitHangsOnTheBodyAndHidesWhatItCovers()
    {
        var body = new SceneObject("Bear") { Active = false };
        var bone = new SceneObject("Back", body.Transform).Transform;
        var belly = new SceneObject("Belly", body.Transform);
        var outfit = new SceneObject("Pyjamas").Transform;
        var coat = new SceneObject("Coat", outfit).Add<SkinnedMeshRenderer>();
        // One triangle whose corners hang wholly on bone 0: each has its full weight in the first
        // of four slots, hence 3 * 4 = 12 index bytes.
        coat.Mesh = new()
        {
            Positions = [default, Vector3.UnitX, Vector3.UnitY], Triangles = [0, 1, 2],
            BoneNames = ["Back"], BindPoses = [Matrix4x4.Identity], BoneWeights = [.. Enumerable.Repeat(Vector4.UnitX, 3)], BoneIndices = new byte[12],
        };
        var dress = body.Add<NormalDress>();
        dress.Author("_hideBodySceneObject", (SceneObject[])[belly]);
        dress.Author("_dressTransform", outfit);
        body.Active = true;
        Assert.False(belly.Active);
        // The renderer is on the body now, and its bone is the body's own Back, matched by the
        // name in BoneNames.
        var worn = body.Get<SkinnedMeshRenderer>()!;
        Assert.Equal((3, bone), (worn.Mesh!.Positions.Length, worn.Bones[0]));
    }

    [GameFact]
    public void ThePanelOfWhatIsDoneLeavesAgainThoughTheGameWasHeld()
    {
        var root = new SceneObject("Story", new SceneObject("Canvas").Add<Canvas>().Transform) { Active = false };
        var panel = (RectTransform)new SceneObject("Panel", root.Transform).Transform;
        panel.AnchoredPosition = new(300, -16);
        var slots = new SceneObject("Slots", panel).Transform;
        var slot = new SceneObject("Slot", slots).Transform;
        for (int part = 0; part < 3; part++) new SceneObject("Part", slot).Add<Image>();
        var ui = root.Add(new StoryUIControl { GameBackObject = panel.Object, TargetImageParent = slots });
        root.Active = true;
        ui.CompleteCurGame();
        Play.Seconds(0.5f);
        Time.Scale = 0;
        Play.Seconds(6);
        Time.Scale = 1;
        Play.Seconds(3);
        // The 6 held seconds must not count: after 0.5 + 3 = 3.5 seconds of game time the panel is
        // still out, after 6.5 it is back at 300.
        Assert.True(ui.IsProgressing && panel.AnchoredPosition.X < 0);
        Play.Seconds(3);
        Assert.Equal((false, 300, 1), (ui.IsProgressing, panel.AnchoredPosition.X, ui.CurShow));
    }
}
