using System.Reflection;
using System.Runtime.Loader;

namespace Lumetto.Yiro;

/// <summary>Finds libraries by the names that scripts and the service facade use. The app itself answers to several.</summary>
static class AppAssemblies
{
    static readonly HashSet<string> ours = ["lm-yiro", "lm-yiro-internal", "Assembly-Main"];

    public static Assembly? Find(string name)
    {
        var app = typeof(AppAssemblies).Assembly;
        if (ours.Contains(name)) return app;
        return AssemblyLoadContext.GetLoadContext(app)!.Assemblies.FirstOrDefault(assembly => assembly.GetName().Name == name);
    }
}
