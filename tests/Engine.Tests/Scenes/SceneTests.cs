/*
 * Checks scene changes: the order of their events, what becomes of objects that switch parents or
 * are kept, and how background loads wait, finish or are given up. Each test registers its scenes
 * in Scenes.Build, mostly as code, asks for a load and then steps the game, since a change takes
 * place in a step and not in the call.
 */
namespace Engine.Tests.SceneChanges;

public class SceneTests
{
    [GameFact]
    public void EventsTellOfAChangeWhenTheNewSceneIsActive()
    {
        var events = new List<string>();
        Scenes.Build.Add(SceneSource.InCode("first", () => new SceneObject("one")));
        Scenes.Build.Add(SceneSource.InCode("home", () => new SceneObject("two")));
        Scenes.Loaded += (scene, _) => events.Add($"loaded {scene.Name}, active {Scenes.Active.Name}");
        Scenes.Unloaded += scene => events.Add($"unloaded {scene.Name}");
        Scenes.ActiveChanged += (old, now) => events.Add($"{old.Name} to {now.Name}");
        Scenes.Load("first");
        Game.Step();
        new SceneObject("kept").Keep();
        events.Clear();
        // Loads by place in the build list, where 1 is home; the old scene's object is still found
        // until the step.
        Scenes.Load(1);
        Assert.NotNull(SceneObject.Find("one"));
        Game.Step();
        Assert.Equal(["unloaded first", "first to home", "loaded home, active home"], events);
        Assert.Null(SceneObject.Find("one"));
        Assert.NotNull(SceneObject.Find("two"));
        Assert.NotNull(SceneObject.Find("kept"));
    }

    class Rescuer : Component
    {
        public Transform? Other;
        /// <summary>
        /// Runs while the scene is being taken down and makes Other a root in the midst of it.
        /// </summary>
        protected override void OnDestroyed() => Other!.SetParent(null);
    }

    [GameFact]
    public void WhatLeavesItsParentStaysInTheSceneAndEndsWithIt()
    {
        Scenes.Build.Add(SceneSource.InCode("next", static () => { }));
        var parent = new SceneObject("parent");
        var child = new SceneObject("child", parent.Transform);
        var saved = new SceneObject("saved", parent.Transform);
        child.Transform.SetParent(null);
        Assert.Same(child, SceneObject.Find("/child"));
        // Whichever root goes first, saved must end with the scene, even if it is moved out of its
        // parent during the unloading.
        child.Add<Rescuer>().Other = saved.Transform;
        Scenes.Load("next");
        Game.Step();
        Assert.Equal((true, true), (child.IsDestroyed, saved.IsDestroyed));
    }

    [GameFact]
    public void AHeldLoadDoesntKeepTheChildFromGoingHome()
    {
        Scenes.Build.Add(new("home", "", static () => []));
        Scenes.Build.Add(new("extra", "", static () => []));
        Scenes.Build.Add(new("shop", "", static () => []));
        var held = Scenes.LoadInBackground("extra", SceneMode.Additive)!;
        held.AllowActivation = false;
        var shop = Scenes.LoadInBackground("shop", SceneMode.Additive)!;
        Play.Until(() => shop.IsDone, "the shop is there");
        Assert.False(held.IsDone);
        // Replaces the scenes while the additive load of extra is still held back.
        Scenes.Load("home");
        Play.Frames();
        held.AllowActivation = true;
        Play.Frames(5);
        // The overtaken load counts as done, so that waiting for it ends, but it has no scene to
        // show.
        Assert.Equal((true, null), (held.IsDone, held.Scene));
        Assert.Equal(["home", "Kept"], Scenes.All.Select(static scene => scene.Name));
    }

    /// <summary>
    /// Either the build list is there but empty, or there is none; both must log exactly one error.
    /// </summary>
    [GameTheory]
    [InlineData("build.txt"), InlineData("other.txt")]
    public void ContentWithoutScenesIsTold(string file)
    {
        using var log = new LogRecorder();
        Folders.Content = TempFolder.Make();
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Folders.Scenes).FullName, file), "");
        Scenes.ReadBuild();
        Assert.Single(log.Errors);
    }

    [GameFact]
    public void AHeldLoadWaitsAtNineTenths()
    {
        using var log = new LogRecorder();
        Scenes.Build.Add(new("next", "scenes/next", () => []));
        var load = Scenes.LoadInBackground("scenes/next")!;
        load.AllowActivation = false;
        // Compared exactly, so Progress must rest at this very value while activation is withheld.
        Play.Until(() => load.Progress == 0.9f, "the scene is read");
        Play.Frames(3);
        Assert.False(load.IsDone);
        load.AllowActivation = true;
        Play.Frames(1);
        Assert.Equal((true, 1f, "next"), (load.IsDone, load.Progress, Scenes.Active.Name));
        // An unknown scene gives null and the test's only error; next, by contrast, was found by
        // its path.
        Assert.Null(Scenes.LoadInBackground("nowhere"));
        Assert.Equal(["There is no scene nowhere"], log.Errors);
    }
}
