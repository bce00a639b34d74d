/*
 * Checks the animator from its parameters down to the moved objects. Build makes a body with an
 * arm, a Face and a controller of three states, and most tests play it for a while and then read
 * ArmX, the current state or the marks left by hooks and clip events. The arm rests at x = 7 and
 * the walk clip leads it from 0 to 2 in a second, so its place tells both which state is showing
 * and how far a fade has come. Other tests cover layers, files, ClipPlayer and transitions that
 * lead nowhere.
 */
namespace Engine.Tests.Motion;

public class AnimatorTests
{
    /// <summary>
    /// A target for clips: tracks find the fields by the type's full name and the field's name, and
    /// clip events find the private methods by name. The three methods cover the ways to be called:
    /// with nothing, with the event's text and with the whole event.
    /// </summary>
    public class Face : Component
    {
        public float Smile;
        public Color Cheeks;
        public readonly List<string> Calls = [];
        void Step() => Calls.Add("step");
        void Say(string text) => Calls.Add(text);
        void End(ClipEvent call) => Calls.Add($"end {call.Whole}");
    }

    /// <summary>
    /// Writes down the calls in their order, since the order is what the test checks. One recorder
    /// serves all three states, so their marks end up in one list.
    /// </summary>
    public class Recorder : StateHook
    {
        public readonly List<string> Marks = [];
        public int Updates;
        public override void OnEntered(Animator animator, StateInfo state, int layer) => Marks.Add("+" + state.Name);
        public override void OnLeft(Animator animator, StateInfo state, int layer) => Marks.Add("-" + state.Name);
        public override void OnUpdated(Animator animator, StateInfo state, int layer) => Updates++;
        /// <summary>
        /// A group is known by the id of its full path, layer name included; any other id leaves a
        /// "?" and fails the comparison.
        /// </summary>
        public override void OnGroupEntered(Animator animator, int groupPathId) => Marks.Add(groupPathId == new NameId("Base Layer.moving") ? "+moving" : "?");
        public override void OnGroupLeft(Animator animator, int groupPathId) => Marks.Add("-moving");
    }

    /// <summary>
    /// States name their hooks by the type's full name, so renaming or moving Recorder needs no
    /// change here.
    /// </summary>
    static readonly string recorder = typeof(Recorder).FullName!;

    /// <summary>
    /// The infinite tangent out of each key makes the track hold its value until the next key
    /// instead of blending towards it.
    /// </summary>
    static ClipTrack Track(string path, string property, params (float Time, Vector4 Value)[] keys) =>
        new() { Path = path, Property = property, Keys = [.. keys.Select(key => new ClipKey(key.Time, key.Value, default, new(float.PositiveInfinity)))] };

    /// <summary>
    /// Both tangents equal the slope to / seconds, so the track is a straight line from zero: with
    /// 2 over one second it is at 0.5 after a quarter.
    /// </summary>
    static ClipTrack Line(string path, string property, float seconds, Vector4 to) =>
        new() { Path = path, Property = property, Keys = [new(0, default, default, to / seconds), new(seconds, to, to / seconds)] };

    static AnimationClip Clip(string name, float length, bool loops, params ClipTrack[] tracks) =>
        new() { Name = name, Length = length, IsLooping = loops, Tracks = tracks };

    /// <summary>Rests, walks while "go" is on, and hops once on a trigger.</summary>
    static Animator Build()
    {
        var body = new SceneObject("body");
        // No clip leads the arm to 7, so reading 7 means that the position is left to the object
        // itself.
        new SceneObject("arm", body.Transform).Transform.LocalPosition = new(7, 0, 0);
        body.Add<Face>();
        // The second track points at something that doesn't exist. It must not keep the first from
        // moving the arm.
        var walk = Clip("walk", 1, true, Line("arm", ClipTrack.Position, 1, new(2, 0, 0, 0)), Track("", "Missing.Thing", (0, default)));
        var hop = Clip("hop", 0.5f, false, Track("arm", ClipTrack.Rotation, (0, new(0, 90, 0, 0))));
        var animator = body.Add<Animator>();
        animator.Controller = new()
        {
            Parameters = [new() { Name = "go" }, new() { Name = "hop", Kind = AnimatorParameterKind.Trigger }],
            Layers =
            [
                new()
                {
                    // The first state is where the animator starts. "go" leads from rest to walk
                    // with a fade of 0.2 seconds and back without one, while hop needs no
                    // condition to leave: an ExitTime of 1 sends it to rest when its clip has run
                    // once.
                    States =
                    [
                        new() { Name = "rest", Hooks = [recorder], Transitions = [new() { To = "walk", Seconds = 0.2f, Conditions = [new() { Parameter = "go" }] }] },
                        new() { Name = "walk", Tag = "loud", Group = "moving", Clip = walk, Hooks = [recorder],
                            Transitions = [new() { To = "rest", Seconds = 0, Conditions = [new() { Parameter = "go", Test = AnimatorTest.IsNot }] }] },
                        new() { Name = "hop", Group = "moving", Clip = hop, Hooks = [recorder], Transitions = [new() { To = "rest", ExitTime = 1, Seconds = 0 }] },
                    ],
                    FromAnywhere = [new() { To = "hop", Seconds = 0, Conditions = [new() { Parameter = "hop" }] }],
                },
            ],
        };
        return animator;
    }

    /// <summary>
    /// The arm is the body's first and only child; rounding takes out what adding up frame times
    /// leaves behind.
    /// </summary>
    static float ArmX(Animator animator) => MathF.Round(animator.Transform[0].LocalPosition.X, 3);

    [GameFact]
    public void ParametersLeadFromStateToStateAndHooksFollow()
    {
        var animator = Build();
        Play.Frames(2);
        Assert.Equal(7, ArmX(animator));
        animator.SetBool("go", true);
        Play.Frames();
        // While a fade runs, the state it leads to is the next one, not yet the current one. In
        // the frame that starts the fade its time is still 0.
        Assert.True(animator.NextState() is { Name: "walk", NormalizedTime: 0 });
        Play.Seconds(0.1f);
        // Halfway from rest at 7 to the walk's 0.2.
        Assert.Equal(3.6f, ArmX(animator));
        Play.Seconds(0.5f);
        Assert.True(animator.CurrentState().Is("Base Layer.moving.walk"));
        Assert.Equal(new NameId("loud").Number, animator.CurrentState().TagId);
        Assert.Null(animator.NextState());
        animator.SetTrigger("hop");
        Play.Frames();
        // Taking the transition uses the trigger up, so it already reads false and can't start a
        // second hop.
        Assert.Equal(("hop", false), (animator.CurrentState().Name, animator.GetBool("hop")));
        // Hop has only a track for rotation, so the arm goes back to 7 instead of staying where
        // walk left it.
        Assert.Equal((7, 90), (ArmX(animator), MathF.Round(animator.Transform[0].LocalEuler.Y)));
        animator.SetBool("go", false);
        Play.Seconds(0.6f);
        Assert.Equal(0, animator.Transform[0].LocalEuler.Y);
        var hook = animator.GetHook<Recorder>()!;
        // With a fade, walk is entered before rest is left, as both play for a while; without one
        // the old state is left first. Going from walk to hop stays within the group, so "moving"
        // is left only after hop.
        Assert.Equal(["+rest", "+moving", "+walk", "-rest", "-walk", "+hop", "-hop", "-moving", "+rest"], hook.Marks);
        Assert.True(hook.Updates > 60);
    }

    [GameFact]
    public void WhatIsPlayedOnceLeadsBack()
    {
        var animator = Build();
        animator.SetBool("go", true);
        Play.Seconds(0.5f);
        animator.PlayOnce("hop", fade: 0.1f);
        Play.Seconds(0.3f);
        Assert.Equal("hop", animator.CurrentState().Name);
        animator.PlayOnce("hop", fade: 0.1f); // once more, which leads to the same place
        // Long enough for the fade, the half second of hop and the way back to walk.
        Play.Seconds(0.8f);
        Assert.Equal("walk", animator.CurrentState().Name);
    }

    [GameFact]
    public void PlayAndSpeedHoldAMoment()
    {
        using var log = new LogRecorder();
        var animator = Build();
        animator.Speed = 0;
        animator.SetBool("go", true);
        animator.Play("walk", -1, 0.25f);
        Play.Seconds(0.3f);
        // A quarter of the walk puts the arm at 0.25 × 2 = 0.5, and a speed of 0 keeps it there
        // although frames go by.
        Assert.Equal((0.5f, 0.25f), (ArmX(animator), animator.CurrentState().NormalizedTime));
        animator.Speed = 1;
        animator.Play("walk"); // plays already: goes on
        Play.Seconds(0.25f);
        // Going on from 0.25 for a quarter of a second gives 0.5 × 2 = 1; starting over would give
        // only 0.5.
        Assert.Equal(1, ArmX(animator));
        Assert.Equal("walk", Assert.Single(animator.PlayingClips()).Clip.Name);
        animator.Play("fly");
        // No state is called "fly": that is logged once and the walk isn't disturbed.
        Assert.Single(log.Lines);
        animator.Object.Active = false;
        animator.Object.Active = true;
        Play.Frames();
        // Switching the object off and on starts the controller again from its first state.
        Assert.Equal("rest", animator.CurrentState().Name);
    }

    [GameFact]
    public void AFadeWithinAFadeDoesntJump()
    {
        var animator = Build();
        Play.Frames();
        animator.CrossFade("walk", 1, normalizedTime: 0);
        // Halfway through the fade the arm is near 4, between rest's 7 and the walk's 1.
        Play.Seconds(0.5f);
        float before = ArmX(animator);
        animator.CrossFade("rest", 0.2f);
        Play.Frames(2);
        // The new fade has to start from that mixed pose. Starting from either state's own pose
        // would move the arm by about 3 at once.
        Assert.InRange(ArmX(animator) - before, -0.5f, 0.5f);
        Play.Seconds(0.3f);
        Assert.Equal((7, "rest"), (ArmX(animator), animator.CurrentState().Name));
    }

    [GameFact]
    public void ClipEventsAreSharedAndOneAtTheVeryEndFires()
    {
        Animator one = Build(), two = Build();
        two.Controller = one.Controller;
        // Clips lists the clips in the order of the states; rest has none, so walk is 0 and hop is
        // 1.
        var walk = one.Controller!.Clips[0];
        // The events are added out of order, yet must fire by time. They belong to the clip, so
        // both animators hear them.
        walk.Events.AddRange([new() { Time = 0, Method = "Step" }, new() { Time = 1, Method = "End", Whole = 3 }, new() { Time = 0.5f, Method = "Say", Text = "hi" }]);
        foreach (var animator in new[] { one, two })
        {
            animator.SetBool("go", true);
            animator.Play("walk");
        }
        Play.Seconds(1.3f);
        // In 1.3 seconds the looping walk passes 0, 0.5 and its end, and then 0 once more.
        Assert.Equal(["step", "hi", "end 3", "step"], one.Get<Face>()!.Calls);
        Assert.Equal(one.Get<Face>()!.Calls, two.Get<Face>()!.Calls);
        // Clearing the list counts for animators already playing the clip, so the number of calls
        // stays at 4.
        walk.Events.Clear();
        Play.Seconds(1);
        Assert.Equal(4, one.Get<Face>()!.Calls.Count);
        var hop = one.Controller.Clips[1];
        // Hop doesn't loop, so no next round could catch an event at its very end. It has to fire
        // before the state is left, and only once.
        hop.Events.Add(new() { Time = hop.Length, Method = "End" });
        one.Play("hop");
        Play.Seconds(1);
        Assert.Equal("end 0", one.Get<Face>()!.Calls[^1]);
        Assert.Equal(5, one.Get<Face>()!.Calls.Count);
    }

    [GameFact]
    public void ClipsMoveSwitchesAndFieldsAndUpperLayersLieOverTheLower()
    {
        var animator = Build();
        var face = animator.Get<Face>()!;
        string type = typeof(Face).FullName!;
        var skin = animator.Object.Add<SkinnedMeshRenderer>();
        skin.Mesh = new() { BlendShapes = [new("Wink", [], []), new("Laugh", [], [])] };
        // Adds a layer at half weight over the first one. Its clip covers a number, a colour, a
        // switch and a blend shape, but not the arm's position.
        animator.Controller!.Layers = [.. animator.Controller.Layers, new()
        {
            Name = "face", Weight = 0.5f,
            States = [new() { Name = "smile", Clip = Clip("smile", 1, false, Track("", type + ".Smile", (0, new(8))), Track("", type + ".Cheeks", (0, Color.Red)), Track("arm", ClipTrack.Active, (0, default)), Track("", "Shape:Laugh", (0, new(60)))) }],
        }];
        animator.Play("walk", 0, 0.5f);
        animator.SetBool("go", true);
        Play.Frames();
        // Half of the layer's 8 and of its full red lie over Face's zeros, while the arm follows
        // the walk alone: 0.5 × 2 = 1.
        Assert.Equal((4, 0.5f, 1), (face.Smile, face.Cheeks.r, ArmX(animator)));
        animator.SetLayerWeight(1, 1);
        Play.Frames();
        // At full weight the upper layer's values count entirely, and the 0 in its Active track
        // switches the arm off.
        Assert.Equal((8, false, 60), (face.Smile, animator.Transform[0].Object.Active, skin.GetBlendShape("Laugh")));
    }

    [GameFact]
    public void ControllersAndClipsSurviveTheirFiles()
    {
        Folders.Content = TempFolder.Make();
        Directory.CreateDirectory(Folders.Resources);
        var clip = Build().Controller!.Clips[0];
        clip.Events.Add(new() { Time = 0.5f, Method = "Say", Text = "你好" });
        string file = Path.Combine(Folders.Resources, "bear.data");
        // The empty file only makes the name known before the first load; its content follows once
        // the clip it refers to has been loaded.
        File.WriteAllText(file, ""); // the store looks once what there is
        File.WriteAllBytes(Path.Combine(Folders.Resources, "walk.clip"), ClipFile.Write(clip));
        var read = Resources.Load<AnimationClip>("walk")!;
        // Comparing the written bytes covers the whole clip at once, including the event's text
        // beyond ASCII.
        Assert.Equal(ClipFile.Write(clip), ClipFile.Write(read));
        var controller = new RuntimeAnimatorController { Layers = [new() { States = [new() { Name = "walk", Clip = read }] }] };
        File.WriteAllBytes(file, SceneWriter.WriteAsset(controller));
        var loaded = Resources.Load<RuntimeAnimatorController>("bear")!;
        // The controller's file only refers to the clip, so loading it must give the clip already
        // loaded and not a second copy.
        Assert.Same(read, Assert.Single(loaded.Clips));
        Assert.Equal(SceneWriter.WriteAsset(controller), SceneWriter.WriteAsset(loaded));
    }

    [GameFact]
    public void ASingleClipPlaysWhenAsked()
    {
        var player = Build().Object.Add<ClipPlayer>();
        // The animator has to go, as it would move the same arm as the player.
        player.Get<Animator>()!.DestroyNow();
        player.Clip = Clip("wave", 0.5f, false, Line("arm", ClipTrack.Position, 0.5f, new(0, 3, 0, 0)));
        Play.Seconds(1);
        Assert.Equal(0, player.Transform[0].LocalPosition.Y);
        player.Play();
        Play.Seconds(1);
        // The clip is over after half a second and doesn't loop, so the arm stays at its last
        // value and the player has stopped.
        Assert.Equal((3, false), (player.Transform[0].LocalPosition.Y, player.IsPlaying));
    }

    [GameFact]
    public void AWayToNowhereBarsNoOtherAndIsToldOnce()
    {
        using var log = new LogRecorder();
        var animator = new SceneObject("body").Add<Animator>();
        AnimatorTransition Way(string to) => new() { To = to, Seconds = 0, Conditions = [new() { Parameter = "hop" }] };
        // Both ways wait for the same trigger, and the one to "hpo", which is no state here, is
        // tried first. It must neither use up the trigger nor stop the search.
        animator.Controller = new()
        {
            Parameters = [new() { Name = "hop", Kind = AnimatorParameterKind.Trigger }],
            Layers = [new() { States = [new() { Name = "rest", Transitions = [Way("hpo"), Way("hop")] }, new() { Name = "hop" }] }],
        };
        Play.Frames(2);
        animator.SetTrigger("hop");
        Play.Frames(2);
        Assert.Equal("hop", animator.CurrentState().Name);
        // The animator looks at its ways frame after frame, but the missing state may be reported
        // only once.
        Assert.Contains("hpo", Assert.Single(log.Errors));
    }
}
