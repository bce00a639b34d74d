using System.Reflection;
using Zorbly.Scripting;

namespace Fernhold;

/// <summary>Follows the active scene: each has at most one script scene, from the domain that was loaded last.</summary>
public static class SWorld
{
    static bool _initialized;

    /// <summary>A script scene has ended, and perhaps another one begun.</summary>
    public static event Action? OnSceneChanged;

    /// <summary>The script scene that plays, if any.</summary>
    internal static object? CurrentScene { get; private set; }

    /// <summary>The script scene couldn't be made, or broke off before it was assembled: nothing may answer the child there.</summary>
    internal static bool IsBroken { get; private set; }

    public static ServiceContainer RootIOC => VrelInternal.IOC;
    public static VrelTime RootTime => VrelInternal.RootTime;

    internal static void Initialize()
    {
        if (_initialized) return;
        _initialized = true;
        Scenes.ActiveChanged += OnSceneChange;
        OnSceneChange(null, Scenes.Active);
    }

    static void OnSceneChange(Scene? from, Scene to)
    {
        Log.Info($"OnSceneChange, from:{from?.Name}, to: {to.Name}");
        var domains = VrelDomain.FastDomains;
        object? scene = null;
        IsBroken = false;
        for (int i = domains.Count - 1; i >= 0 && scene is null; i--)
        {
            if (ScriptProjects.IsLeft(domains[i]) || domains[i].TryGetSceneEntrance(to.Path) is not { } entrance) continue;
            try
            {
                scene = Activator.CreateInstance(entrance, BindingFlags.Instance | BindingFlags.Public | BindingFlags.DoNotWrapExceptions, null, null, null);
            }
            catch (Exception error)
            {
                Log.Exception(error); // the old one ends all the same: its engine scene is gone
                IsBroken = true;
                break;
            }
        }
        SwitchScene(scene);
    }

    internal static void SwitchScene(object? scene)
    {
        if (CurrentScene is { } old) Call(old, "Dispose");
        CurrentScene = null;
        if (scene is not null)
        {
            if (!VrelUtil.IsA(scene, VrelUtil.GetClassFullName("SScene")))
            {
                Log.Error("当前切换的场景并非SScene");
                return;
            }
            CurrentScene = scene;
            IsBroken = !Call(scene, "Assemble");
        }
        OnSceneChanged.Tell();
    }

    static bool Call(object scene, string method)
    {
        try
        {
            ILReflectCache.GetMethod(scene.GetType(), method, 0)?.Invoke(scene, BindingFlags.DoNotWrapExceptions, null, null, null);
            return true;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return false;
        }
    }
}
