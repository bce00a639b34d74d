using Lumetto.Yiro;

namespace Fernhold;

/// <summary>Small rules that the whole script layer shares.</summary>
public static class VrelUtil
{
    /// <summary>Where each library of scripts has its own <c>SScene</c>, <c>SObject</c>, <c>ExitBin</c> and <c>LaunchOptions</c>.</summary>
    public const string Namespace = "Fernhold";

    public const string SObjectClassFullName = "Fernhold.SObject";

    public static string GetClassFullName(string className) => $"{Namespace}.{className}";

    /// <summary>Whether the object's class, or one that it derives from, has that name. Each library has its own of that name.</summary>
    internal static bool IsA(object o, string classFullName)
    {
        for (var level = o.GetType(); level is not null; level = level.BaseType)
            if (level.FullName == classFullName) return true;
        return false;
    }

    /// <summary>Whether it can own timers and routines. Objects of scripts can, since their base class is one of ours.</summary>
    public static bool CheckSObject(object? o) => o is SObjectInternal;

    /// <summary>What can't own anything counts as destroyed.</summary>
    public static bool CheckObjectDestroyed(object? o) => o is not SObjectInternal { Destroyed: false };

    /// <summary>The file name of script libraries.</summary>
    public static string GetBuildType() => YiroCfg.App.GetInt("vrel_dll_load_mode") == 1 ? "Debug" : "Release";
}
