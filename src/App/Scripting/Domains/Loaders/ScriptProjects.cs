using Fernhold;
using Lumetto.CodingTools;
using Zorbly.Content;

namespace Zorbly.Scripting;

/// <summary>Projects that came with the app or were downloaded: content by key, and perhaps scripts of their own.</summary>
public static class ScriptProjects
{
    /// <summary>Every project begins with a scene of this name.</summary>
    public const string FirstScene = "InitScene";

    /// <summary>Those that were entered and still have their scripts.</summary>
    static readonly HashSet<string> entered = [];

    /// <summary>The one opened last.</summary>
    public static string? Latest { get; private set; }

    /// <summary>The child is on its way from this project into another, whose first scene has the same name: no script of this one begins there.</summary>
    internal static bool IsLeft(VrelDomain domain) => domain.Name != Latest?.ToLowerInvariant() && entered.Contains(domain.Name);

    /// <summary>Takes the place of other projects' content. The scripts stay until <see cref="Dll.Unload"/>.</summary>
    /// <returns>False if the project has scripts, but none that can be loaded.</returns>
    public static bool Open(string project)
    {
        Latest = project;
        ContentCatalogManager.Open(project).WaitForCompletion();
        return LoadScripts(project);
    }

    /// <summary>
    /// Opens a project and enters its first scene. As soon as the child is in a scene that isn't the project's, its scripts
    /// and its content are let go.
    /// </summary>
    /// <returns>Null if there is no such project, or if its scripts can't be loaded.</returns>
    public static ContentHandle<SceneInstance>? Enter(string project)
    {
        if (!Open(project)) return null;
        Scenes.ActiveChanged += Leave;
        entered.Add(project.ToLowerInvariant());
        return ContentCatalogManager.HasKey(FirstScene) ? ContentCatalogManager.LoadSceneAsync(FirstScene) : null; // or another project's would be found

        void Leave(Scene from, Scene to)
        {
            bool isInProject = ContentCatalogManager.HasKey(to.Name); // this one or another: their first scenes have the same name
            if (isInProject && Latest == project) return;
            Scenes.ActiveChanged -= Leave;
            entered.Remove(project.ToLowerInvariant());
            if (!isInProject) ContentCatalogManager.ClearResourceLocators();
            Dll.Unload(project);
            Resources.UnloadUnused();
        }
    }

    /// <summary>Loads the scripts alone, unless they are there already. A signed update that doesn't load gives way to the scripts that the project came with.</summary>
    /// <returns>False if there are some, but none that can be loaded.</returns>
    public static bool LoadScripts(string project)
    {
        string folder = ProjectStore.FolderOf(project) ?? Folders.Streaming, library = $"{ContentCatalogDesc.DataRoot}{project}/{ContentCatalogDesc.DllName}";
        if (!ScriptFile.Exists(folder, library) || VrelDomain.GetDomain(project.ToLowerInvariant()) is not null) return true;
        return ScriptFile.ReadUpdate(project, Path.Combine(folder, library)) is { } update && Load(project, new() { Update = update })
            || Load(project, new());

        bool Load(string project, AppDomainLoader loader)
        {
            AppDomainLoader.CustomHeadPath = folder;
            try
            {
                if (VrelDomain.Load(project, loader) is { IsError: false }) return true;
            }
            catch (Exception error)
            {
                Log.Exception(error);
            }
            Dll.Unload(project); // it counts as loaded as soon as its file is read
            return false;
        }
    }
}
