/*
 * Checks that handlers put on a scene object hear its frames, pauses, collisions, triggers and
 * widget events, and that a script object ends with the object it lives with. The tests collect
 * what is heard in a list, play some frames or seconds, and compare. Handlers that throw are
 * registered on purpose: the others must still be called, and the log must hold one error for each
 * throw.
 */
using Fernhold;
using Fernhold.BehaviourEvents;
using Fernhold.UiProxies;

namespace App.Tests.Scripting;

public class SceneObjectEventTests
{
    [GameFact]
    public void ScriptsHearWhatHappensToAnObject()
    {
        using var log = new LogRecorder();
        var heard = new List<string>();
        var thing = new SceneObject("bell");
        // Assigned in a second step, because the lambda names itself in order to be taken off.
        Action once = null!;
        once = () =>
        {
            heard.Add("frame");
            // Taking itself off while it is being called must not disturb the round. Two frames
            // are played, but "frame" is heard once.
            thing.UnHandleUpdateEvent(once);
        };
        thing.HandleUpdateEvent(() => throw new InvalidOperationException("oh"));
        thing.HandleUpdateEvent(once);
        thing.HandleOnEnableEvent(() => heard.Add("on"));
        thing.HandleOnDisableEvent(() => heard.Add("off"));
        thing.HandleOnDestroyEvent(() => heard.Add("gone"));
        thing.HandleApplicationPauseEvent(paused => heard.Add($"paused {paused}"));
        // Nothing was registered for the start event, so removing a handler must not leave a proxy
        // behind.
        thing.UnHandleStartEvent(once);
        Assert.Null(thing.Get<BehaviourEventStart>());
        Play.Frames(2);
        Game.Pause(true);
        Game.Pause(false);
        thing.Active = false;
        thing.Active = true;
        thing.DestroyNow();
        // The object was active before its handlers came, so the first "on" is that of the second
        // switch. Destroying it while it is active gives "off" before "gone".
        Assert.Equal(["frame", "paused True", "paused False", "off", "on", "off", "gone"], heard);
        // The throwing handler stays registered and fails in both frames.
        Assert.Equal(2, log.Errors.Count());
    }

    [GameFact]
    public void RainTellsTheGroundThatItFalls()
    {
        var ground = new SceneObject("ground");
        ground.Add<BoxCollider>().Size = new(10, 1, 10);
        var cloud = new SceneObject("cloud");
        cloud.Transform.Position = new(0, 3, 0);
        var rain = cloud.Add<ParticleSystem>();
        // The drops start at rest and only the pull moves them. From 3 to the ground's top at 0.5
        // they fall for about half a second, well within the second played.
        rain.Pull = new(0, -20, 0);
        rain.Speed = 0;
        rain.HitsColliders = true;
        var met = new List<object?>();
        ground.HandleOnParticleCollision(met.Add);
        cloud.HandleOnParticleCollision(met.Add);
        Play.Seconds(1);
        Assert.Contains(cloud, met);
        Assert.Contains(ground, met);
    }

    [GameFact]
    public void ScriptsHearWhatABallFallsThroughAndOn()
    {
        var ring = new SceneObject("ring");
        var ground = new SceneObject("ground");
        var ball = new SceneObject("ball");
        ring.Add(new BoxCollider { Size = new(4, 0.5f, 4), IsTrigger = true });
        ground.Add(new BoxCollider { Size = new(10, 1, 10) }).Transform.Position = new(0, -3, 0);
        // The ball starts clear of the ring, whose upper side is at 0.25. It leaves the ring below
        // -0.75 and touches the ground at -2, so "goes" comes before "on the ground".
        ball.Add(new SphereCollider { Radius = 0.5f }).Transform.Position = new(0, 2, 0);
        ball.Add<Body>();
        var met = new List<string>();
        ring.HandleOnTriggerEnterEvent(other => met.Add($"{((Collider)other!).Name} comes"));
        ring.HandleOnTriggerStayEvent(_ => met.Add("stays"));
        ring.HandleOnTriggerExitEvent(_ => met.Add("goes"));
        ball.HandleOnCollisionEnterEvent(hit => met.Add($"on the {((Collision)hit!).Object.Name}"));
        ball.HandleOnCollisionStayEvent(_ => met.Add("lies"));
        ball.HandleOnCollisionExitEvent(_ => met.Add("up"));
        Play.Seconds(2);
        // In 0.2 seconds the ball rises by 0.6 at most, from -2 to -1.4. That is enough to leave
        // the ground but too little to reach the ring again.
        ball.Get<Body>()!.Velocity = new(0, 3, 0);
        Play.Seconds(0.2f);
        // Staying is reported over and over, so only the first of each message counts, in the
        // order of its coming.
        Assert.Equal(["ball comes", "stays", "goes", "on the ground", "lies", "up"], met.Distinct());
    }

    sealed class Pet : SObject;

    [GameFact]
    public void AScriptObjectEndsWithTheOneThatItLivesWith()
    {
        var basket = new SceneObject("basket");
        var pet = new Pet();
        pet.LiveWith(basket);
        Assert.Same(pet, basket.Get<SEntityRef>()!.Target);
        // Destroy takes effect with the frames that follow, so the pet is looked at only after
        // them.
        basket.Destroy();
        Play.Frames(2);
        Assert.True(pet.Destroyed);
    }

    [GameFact]
    public void HandlersOfOneKindShareAProxy()
    {
        using var log = new LogRecorder();
        var heard = new List<string>();
        var thing = new SceneObject("button");
        // Held in a variable, because the same object is needed to take the handler off again.
        var second = new UiEventHandleData(UiEventName.Select, (UiEvent _) => heard.Add("second"));
        thing.HandleUiEvents([new(UiEventName.Select, (UiEvent _) => throw new InvalidOperationException()), second,
            new(UiEventName.Move, (Action<AxisEvent>)(static _ => throw new InvalidOperationException())), new(UiEventName.Move, (AxisEvent _) => heard.Add("move"))]);
        // Four handlers of two kinds make two proxies, one for Select and one for Move.
        Assert.Equal(2, thing.GetAll<UiProxyBase>().Count());
        thing.Get<ISelect>()!.OnSelect(new());
        thing.Get<IMove>()!.OnMove(new());
        thing.UnHandleUiEvent(second);
        thing.Get<ISelect>()!.OnSelect(new());
        Assert.Equal(["second", "move"], heard);
        // Both rounds of Select and the one of Move had a throwing handler. The second Select adds
        // only its error, as "second" was taken off before.
        Assert.Equal(3, log.Errors.Count());
    }
}
