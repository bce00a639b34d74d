using Lumetto.Yiro;

namespace Fernhold;

/// <summary>Finds what the app adds to new script domains, once.</summary>
public static class VrelDomainInitExtraContainer
{
    static List<IVrelDomainInitExtra>? _initExtraList;

    public static void InitExtra(ScriptLibrary domain)
    {
        foreach (var extra in _initExtraList ??= ReflectionUtil.FindSubClassesInAllAssemblies<IVrelDomainInitExtra>()) extra.InitExtra(domain);
    }
}
