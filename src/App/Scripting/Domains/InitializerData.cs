using Lumetto.Yiro;

namespace Fernhold;

/// <summary>Says which class prepares the domain of a name.</summary>
public class InitializerData
{
    public string appDomainName = "";
    public string? initializerFullName;

    /// <summary>Where the class is; the app's main library if empty.</summary>
    public string? assemblyName;

    /// <summary>Null if there is no such class.</summary>
    internal IAppDomainInitializer? Make()
    {
        if (string.IsNullOrWhiteSpace(appDomainName)) throw new ArgumentNullException(nameof(appDomainName));
        appDomainName = appDomainName.ToLowerInvariant();
        string library = string.IsNullOrWhiteSpace(assemblyName) ? "Assembly-Main" : assemblyName;
        if (initializerFullName is null || ReflectionUtil.FindType(library, initializerFullName) is not { } type) return null;
        if (type.GetConstructor(Type.EmptyTypes) is null) throw new NotSupportedException(type.FullName + "必须包含公开的无参数构造函数！");
        return Activator.CreateInstance(type) as IAppDomainInitializer
            ?? throw new NotSupportedException(type.FullName + "必须实现Fernhold.IAppDomainInitializer接口！");
    }
}
