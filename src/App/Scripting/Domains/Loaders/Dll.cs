using Fernhold;
using Zorbly.Scripting;

namespace Lumetto.CodingTools;

/// <summary>The projects whose scripts are loaded.</summary>
public static class Dll
{
    static readonly List<string> _projectNames = [];

    /// <summary>True if it was there already.</summary>
    public static bool Add(string projectName)
    {
        if (_projectNames.Contains(projectName))
        {
            Log.Error($"重复加载-{projectName}-Dll");
            return true;
        }
        _projectNames.Add(projectName);
        return false;
    }

    public static void Unload(string projectName)
    {
        if (!_projectNames.Remove(projectName)) return;
        VrelDomain.UnRegisterAppDomain(projectName);
        Log.Info($"卸载《{projectName}》成功！");
        Release();
    }

    public static void UnloadAll()
    {
        if (_projectNames.Count == 0) return;
        string[] names = [.. _projectNames];
        _projectNames.Clear();
        foreach (string name in names)
        {
            Log.Info($"卸载《{name}》成功！");
            VrelDomain.UnRegisterAppDomain(name);
        }
        Release();
    }

    /// <summary>Frees the memory of what was unloaded, a moment later.</summary>
    public static void Release() => DomainWatch.Collect();
}
