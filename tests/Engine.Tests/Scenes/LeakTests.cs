/*
 * Visits a crowded scene twenty times, moves on to a calm one and checks that the garbage
 * collector can take everything the crowded ones held. Fill builds the crowd and notes it in weak
 * references, which don't keep their targets alive; Busy gives the objects running work that could
 * hold on to them. Whatever still has a target at the end is reported by name.
 */
using System.Runtime.CompilerServices;

namespace Engine.Tests.SceneChanges;

public class LeakTests
{
    class Busy : Component
    {
        protected override void OnStarted()
        {
            // The long waits and tweens outlast the ten frames of a visit, so the scene is left
            // while they are still pending.
            StartRoutine(Wander());
            CallRepeatedly("Nothing", 0.1f, 0.1f);
            Transform.ScaleTo(2, 100).Yoyo();
            Transform.MoveTo(Vector3.One, 100).Then().ScaleTo(1, 1);
            Tweens.DelayedCall(100, Nothing, this);
            Destroy(100);
            Object.Get<Button>()?.Clicked.Listen(Nothing);
        }

        IEnumerator Wander() { while (true) yield return Wait.Seconds(10); }
        void Nothing() { }
        protected override void OnSceneLoaded(Scene scene) { }
        protected override void OnTriggerEnter(Collider other) { }
        protected override void OnGui() => Gui.Label(new(0, 0, 100, 20), "busy");
    }

    /// <summary>Has one of nearly everything, in use.</summary>
    static void Fill(List<WeakReference> made)
    {
        // Found by reflection, so a new public component joins the test by itself. Transforms are
        // left out, as each object already has one.
        var components = typeof(Component).Assembly.GetExportedTypes()
            .Where(static type => type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && !type.IsSubclassOf(typeof(Transform)) && type != typeof(Transform));
        var clip = new AudioClip("hum", 48000, 1, 48000);
        foreach (var type in components)
        {
            var thing = new SceneObject(type.Name);
            var part = thing.Add(type);
            thing.Add<Busy>();
            if (part is AudioSource source) { source.Clip = clip; source.Play(); source.PlayOnce(clip); }
            made.Add(new(thing));
            made.Add(new(part));
        }
        var ball = new SceneObject("ball");
        ball.Add<SphereCollider>();
        ball.Add<Body>().UseGravity = false;
        var gate = new SceneObject("gate");
        gate.Add<BoxCollider>().IsTrigger = true;
        gate.Add<Busy>();
        var canvas = new SceneObject("canvas").Add<Canvas>();
        var button = new SceneObject("button", canvas.Transform);
        button.Add<Image>();
        button.Add<Button>();
        ((RectTransform)button.Transform).Fill();
        Selection.Select(button);
        made.AddRange([new(ball), new(gate), new(button), new(Scenes.Active)]);
    }

    /// <summary>
    /// Its own stack frame ends with each visit; inlined, temporaries could stay alive in the
    /// test's frame and hold objects during the collection.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static void Visit(List<WeakReference> made)
    {
        Scenes.Load("busy");
        Play.Frames(10);
        // Left with a finger on the button, which is lifted in the next scene.
        InputFeed.Touch(0, TouchPhase.Began, new(900, 500));
        Play.Frames();
    }

    /// <summary>Whatever the engine still knows of a scene that was left would pile up over a day of play.</summary>
    [GameFact]
    public void NothingOfASceneOutlivesIt()
    {
        using var log = new LogRecorder();
        var made = new List<WeakReference>();
        Scenes.Build.Add(SceneSource.InCode("busy", () => Fill(made)));
        Scenes.Build.Add(SceneSource.InCode("calm", static () => new SceneObject("camera").Add<Camera>()));
        for (int round = 0; round < 20; round++) Visit(made);
        Scenes.Load("calm");
        // Lifts the finger that went down on a button of the scene now gone.
        InputFeed.Touch(0, TouchPhase.Ended, new(900, 500));
        Play.Frames(10);
        GC.Collect();
        GC.WaitForPendingFinalizers();
        // Objects with finalizers survive the first collection and are freed only by one after
        // their finalizers have run.
        GC.Collect();
        log.HasNoErrors();
        // Collected targets are null and drop out through OfType; Distinct names each kind of
        // leftover once.
        Assert.Equal([], made.Select(static one => one.Target).OfType<object>().Select(static left => left is Scene ? "scene" : $"{left.GetType().Name} of {left}").Distinct());
    }
}
