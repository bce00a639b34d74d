/// <summary>What a frame of the engine's heart costs, each beside the plainest way to do the same, and that it leaves no garbage.</summary>
static class HeartBench
{
    public static void Run()
    {
        Frames.Title("The heart");
        // Two thousand turns add one of each of the five kinds, 10,000 in all, so neighbours in
        // the list differ in type and each Move goes through the base class.
        var plain = new List<Plain>();
        for (int i = 0; i < 10_000; i += 5)
            plain.AddRange([new Plain<byte>(), new Plain<short>(), new Plain<int>(), new Plain<long>(), new Plain<char>()]);
        double loop = Frames.Best(() => { foreach (var one in plain) one.Move(); });
        Frames.Compare("10,000 components", "virtual calls", loop, () =>
        {
            for (int i = 0; i < 10_000; i += 5)
            {
                new SceneObject().Add<Mover<byte>>();
                new SceneObject().Add<Mover<short>>();
                new SceneObject().Add<Mover<int>>();
                new SceneObject().Add<Mover<long>>();
                new SceneObject().Add<Mover<char>>();
            }
        });

        // Both plain loops below that move something share this clock, so the joints go on from
        // where the stars stopped.
        float time = 0;
        var stars = new Transform[2000];
        for (int i = 0; i < stars.Length; i++) stars[i] = new SceneObject().Transform;
        loop = Frames.Best(() =>
        {
            time += 1 / 60f;
            // Only the fraction of the second counts, so the way starts anew after 1: at 0.5 the
            // ease gives 0.75 and the star stands at x = 3.75.
            foreach (var star in stars) star.LocalPosition = Vector3.Lerp(Vector3.Zero, new(5, 0, 0), Ease.OutQuad.At(time % 1));
        });
        // The stars served the plain loop alone and must not weigh on the scene that the
        // comparison builds.
        Frames.Clear();
        Frames.Compare("2,000 tweens", "moved in a loop", loop, () =>
        {
            for (int i = 0; i < 2000; i++) new SceneObject().Transform.LocalMoveTo(new(5, 0, 0), 1).Yoyo();
        });

        double[] deadlines = new double[2000];
        int over = 0;
        // No clock reaches this deadline, so the loop reads the time and compares 2,000 times but
        // never counts one in over.
        Array.Fill(deadlines, double.MaxValue);
        loop = Frames.Best(() => { foreach (double deadline in deadlines) if (Time.RealNow >= deadline) over++; });
        Frames.Compare("2,000 waiting routines", "deadlines in a loop", loop, () =>
        {
            for (int i = 0; i < 2000; i++) new SceneObject().Add<Sleeper>();
        });

        var clip = Wave();
        var joints = new Transform[100, 20];
        MakeBodies((body, joint, transform) => joints[body, joint] = transform);
        loop = Frames.Best(() =>
        {
            time += 1 / 60f;
            for (int body = 0; body < 100; body++)
                for (int joint = 0; joint < 20; joint++)
                    joints[body, joint].LocalRotation = Quaternion.FromEuler(clip.Tracks[joint].At(time % 1).AsVector3());
        });
        Frames.Clear();
        Frames.Compare("100 animators, 20 joints", "joints set in a loop", loop, () =>
        {
            var controller = new RuntimeAnimatorController { Layers = [new() { States = [new() { Name = "wave", Clip = clip }] }] };
            // Joint 0 hangs directly from its body's root, so its parent gets the one animator of
            // the body. This happens before the other nineteen joints exist. All animators share
            // one controller.
            MakeBodies((_, joint, transform) => { if (joint == 0) transform.Parent!.Object.Add<Animator>().Controller = controller; });
        });
    }

    /// <summary>
    /// Each track's path must spell the names that MakeBodies gives: joint 7 is the third of limb
    /// 1, so its path is 10/11/12. First and last key are equal, so that the loop closes without a
    /// jump.
    /// </summary>
    static AnimationClip Wave() => new()
    {
        Length = 1,
        IsLooping = true,
        Tracks = [.. Enumerable.Range(0, 20).Select(static joint => new ClipTrack
        {
            Path = string.Join('/', Enumerable.Range(0, joint % 5 + 1).Select(depth => $"{joint / 5}{depth}")),
            Property = ClipTrack.Rotation,
            Keys = [new(0, default), new(0.5f, new(0, 30, 10, 0)), new(1, default)],
        })],
    };

    /// <summary>Each has four limbs of five joints.</summary>
    static void MakeBodies(Action<int, int, Transform> tell)
    {
        for (int body = 0; body < 100; body++)
        {
            var root = new SceneObject("body").Transform;
            var parent = root;
            for (int joint = 0; joint < 20; joint++)
            {
                // Every fifth joint starts a limb at the root; the others hang from the one
                // before, so joint 4 lies five deep.
                parent = new SceneObject($"{joint / 5}{joint % 5}", joint % 5 == 0 ? root : parent).Transform;
                tell(body, joint, parent);
            }
        }
    }

    abstract class Plain { public abstract void Move(); }

    // Five types, as a game has many: with two, the compiler would guess them and there would be no virtual call.
    sealed class Plain<TKind> : Plain
    {
        float place;
        public override void Move() => place += 0.1f;
    }

    sealed class Mover<TKind> : Component
    {
        float place;
        protected override void OnFrame() => place += 0.1f;
    }

    sealed class Sleeper : Component
    {
        protected override void OnStarted() => StartRoutine(Sleep());
        /// <summary>
        /// A million seconds is over eleven days, so the routine stays waiting as long as anything
        /// is measured.
        /// </summary>
        static IEnumerator Sleep() { while (true) yield return Wait.Seconds(1e6f); }
    }
}
