using Host.Screens;
using Host.Services;

namespace Host;

/// <summary>
/// The desktop in the role of the device's host application. The app calls it by class and method name, on any thread;
/// it answers at once, and later sends events from a thread of its own. What it has no part in (advertisements, shops,
/// servers, statistics) it answers politely and notes in its journal.
/// </summary>
public sealed class DesktopHost
{
    readonly Dictionary<string, Func<string, object?[], object?>> classes;
    readonly Journal journal;
    readonly EventSender events = new();
    readonly Stage stage;

    public DesktopHost(HostSettings settings)
    {
        journal = new(Path.Combine(settings.Data, "journal.txt"));
        stage = new(Words.In(settings), new HostPause(events));
        var keychain = new TextStore(Path.Combine(settings.Data, "keychain.json"));
        var child = new ChildProfile(keychain);
        var parents = new ParentCentre(stage, child, () => events.Send("PARENT_CENTER_USER_INFO_CHANGE_CALLBACK", "1"));
        var protocol = new ProtocolChannel(settings, keychain, child, parents, events, journal);
        var plugins = new Plugins(stage, events, journal, settings);
        classes = new()
        {
            ["com.lumetto.lmmodule.system.jni.PlatformSystem"] = new PlatformSystem(settings, stage, new(stage, parents), child, protocol, events, journal).Call,
            ["com.tavrin.lumetto.plugins.PluginSystem"] = plugins.CallSystem,
            ["com.tavrin.lumetto.plugins.PluginAlertDialog"] = plugins.CallAlert,
            ["com.tavrin.lumetto.plugins.PluginGallery"] = plugins.CallGallery,
            ["android.app.Activity"] = plugins.CallActivity,
            ["android.os.Bundle"] = Plugins.ReadPackage,
            ["android.os.Build$VERSION"] = static (_, _) => Plugins.SystemVersion,
            ["android.os.Process"] = static (method, _) => method == "myPid" ? Environment.ProcessId : Plugins.End(),
        };
    }

    /// <inheritdoc cref="Stage.Asking"/>
    public Action? Asking { set => stage.Asking = value; }

    /// <inheritdoc cref="Stage.Farewell"/>
    public Func<float>? Farewell { set => stage.Farewell = value; }

    /// <summary>Covers the picture until the app says that it has something to show.</summary>
    public void ShowSplash() => stage.Splash.Show();

    /// <summary>Asks whether to leave. Says false for a question that can be seen, true when no question can be shown.</summary>
    public bool MayClose()
    {
        if (Game.IsPaused || stage.IsAskingToLeave) return true;
        stage.AskToLeave();
        return false;
    }

    /// <summary>What isn't known gives null; what fails raises.</summary>
    public object? Call(string className, string method, object?[] args)
    {
        if (classes.TryGetValue(className, out var known)) return known(method, args);
        journal.Note($"{className}.{method}", args);
        return null;
    }
}
