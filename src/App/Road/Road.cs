using Fernhold;
using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Yiro.Lib;
using Zorbly.Content;
using Zorbly.Scripting;

namespace Zorbly.Home;

/// <summary>
/// The one way home, for every game, story, arrow and key; in the evening it ends in bed. It lasts until the child is there:
/// other changes of scenes that are asked for meanwhile are called off, and a home that can't be read is tried again.
/// </summary>
public sealed class Road : Component
{
    /// <summary>The home scene's place in the build.</summary>
    const int home = 1;

    /// <summary>After so many failures grown-ups are told. It goes on trying.</summary>
    const int fewTries = 3;

    static readonly HashSet<string> broken = [];
    static Road? current;
    static string? failed;

    /// <summary>The step of the way that is being loaded.</summary>
    SceneLoad? step;
    Routine? attempt;
    int failures;
    bool hasArrived;

    /// <summary>Right before scenes are entered, whatever else was asked for is called off.</summary>
    static Road() => Game.During(FramePhase.HostEvents, static () =>
    {
        if (current != null) Scenes.CallOffAllBut(current.step);
    });

    public static bool IsHeadingHome => current != null;

    /// <summary>Leads those who work on a game back to their tools instead. Null for children.</summary>
    internal static Action? Detour { get; set; }

    /// <summary>Takes the child home from wherever it is. Asking again changes nothing.</summary>
    public static void Home()
    {
        if (Detour is { } elsewhere)
        {
            elsewhere();
            return;
        }
        if (IsHeadingHome) return;
        bool isThere = Scenes.Active.BuildIndex == home || Scenes.Active.Name == SceneName.bedroom && Bedtime.HasCome;
        if (isThere && !Scenes.IsChanging) FreeScreen();
        else new SceneObject("[Road]").Add<Road>();
    }

    /// <summary>Leads into another scene through the closing mask, or home if it can't be read.</summary>
    /// <param name="opensItself">The screen stays covered until that scene opens it.</param>
    public static void To(string scene, bool opensItself = false) => OrHome(() =>
    {
        string end = Bedtime.EndOf(scene);
        SceneTrans.Shrink(() => OrHome(() =>
        {
            if (IsHeadingHome) return;
            var load = Scenes.Load(end);
            if (load is null) Home();
            else load.Completed += _ => { if (load.IsBroken) Home(); };
        }), overwriteAction: true, autoExpand: !opensItself || end != scene);
    });

    /// <summary>The same into a project with scripts and content of its own, which is fetched first if it isn't there.</summary>
    public static void ToProject(string project) => OrHome(() =>
    {
        if (Bedtime.HasCome)
        {
            Bedtime.GoToBed();
            return;
        }
        SceneTrans.Shrink(() => OrHome(() =>
        {
            if (IsHeadingHome) return;
            if (ProjectStore.CanBeFetched(project))
            {
                Delivery.Begin(project, () => ToProject(project));
                return;
            }
            var scene = ScriptProjects.Enter(project);
            if (scene is null) Home();
            else scene.Completed += _ => OrHome(() =>
            {
                if (scene.Succeeded && !SWorld.IsBroken) SceneTrans.Expand();
                else Home();
            });
        }), overwriteAction: true, autoExpand: false);
    });

    /// <summary>Whatever is wrong with a step of the way, the child doesn't stay behind the closed mask.</summary>
    static void OrHome(Action step)
    {
        try
        {
            step();
        }
        catch (Exception error)
        {
            Log.Exception(error);
            Home();
        }
    }

    /// <summary>The game that was chosen can't be entered. Home plays its little show instead.</summary>
    /// <param name="reason">For the log.</param>
    /// <param name="forGood">It isn't tried again before the next start.</param>
    public static void GiveUp(string reason, bool forGood = true)
    {
        Log.Error(reason);
        failed = SubpackageLoading._subpackageName;
        if (forGood && failed is not null) broken.Add(failed);
        Home();
    }

    public static bool IsBroken(string game) => broken.Contains(game);

    /// <summary>The game that has led back here, told once.</summary>
    public static string? TakeFailed()
    {
        string? game = failed;
        failed = null;
        return game;
    }

    protected override void OnCreated()
    {
        current = this;
        attempt = StartRoutine(Travel());
    }

    /// <summary>Whatever fails on the way ends an attempt, never the way.</summary>
    protected override void OnFrame()
    {
        if (attempt is { IsOver: false } || hasArrived) return;
        failures++;
        attempt = StartRoutine(Travel());
    }

    protected override void OnDestroyed() => current = null;

    /// <summary>A way that has ended before it left home may have covered it.</summary>
    static void FreeScreen()
    {
        if (SceneObject.First<SceneTrans>() is { IsRunning: false }) SceneTrans.Expand();
        SceneObject.First<AsyncLoading>()?.Object.Destroy();
    }

    IEnumerator Travel()
    {
        Object.Keep();
        if (failures > 0) yield return Wait.RealSeconds(1);
        if (failures == fewTries) LmInitScene.TellFailure(home);
        Lumetto.CodingTools.LoadSceneManager.CallOff();
        SceneTrans.Kill();
        bool needsScreen = Scenes.Active.BuildIndex != home && SceneObject.First<SubpackageLoading>() is null;
        if (needsScreen && Scenes.Has(SubpackageLoading.Last)) yield return step = Scenes.Load(SubpackageLoading.Last);

        var screen = SceneObject.First<SubpackageLoading>();
        step = failures == 0 && Bedtime.HasCome ? Scenes.LoadInBackground(Bedtime.EndOf("")) : Scenes.LoadInBackground(home);
        if (step is not { } next) yield break;
        next.AllowActivation = false;
        screen?.HeadHome(next);
        var patience = new Patience(Patience.Usual * (failures + 1));
        while (next.Progress < Scenes.HeldProgress && !patience.IsOver) yield return null;
        if (next.Progress < Scenes.HeldProgress) next.CallOff();
        else if (screen == null) next.Completed += _ => { if (next.Scene is not null) SubpackageLoading.Forget(); }; // the game is seen until then
        else if (!next.IsBroken)
        {
            SubpackageLoading.Forget();
            if (failures < fewTries) yield return (object?)screen.DriveAway() ?? Wait.Seconds(1);
        }
        next.AllowActivation = true;
        yield return next;
        if (next.Scene is null) yield break;
        Object.Destroy();
        hasArrived = true;
        SceneTrans.Kill(); // the game may have closed it on its last frames
    }
}
