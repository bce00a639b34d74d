using System.Reflection;

namespace Fernhold.Bridging;

/// <summary>Reaches the <c>ExitBin</c> of a domain, which ends script objects whose scene objects are gone.</summary>
public class VrelExitBin
{
    readonly MethodInfo? _dumpMethod, _checkMethod;

    public VrelExitBin(ScriptLibrary appDomain)
    {
        Type = appDomain.Assembly.GetType(VrelUtil.GetClassFullName("ExitBin"), throwOnError: true)!;
        _dumpMethod = ILReflectCache.GetMethod(Type, "Dump", 0);
        _checkMethod = ILReflectCache.GetMethod(Type, "CheckDestroyed", 0);
    }

    public Type Type { get; }

    /// <summary>Ends all of them, for the domain leaves.</summary>
    public void Dump() => Run(_dumpMethod);
    public void CheckDestroyed() => Run(_checkMethod);

    static void Run(MethodInfo? method) => method?.Invoke(null, BindingFlags.DoNotWrapExceptions, null, null, null);
}
