using Fernhold;
using Lumetto.CodingTools;
using Zorbly.Content;

namespace Zorbly.Scripting;

/// <summary>Projects that came with the app or were downloaded: content by key, and perhaps scripts of their own.</summary>
public static class ScriptProjects
{
    /// <summary>Every project begins with a scene of this name.</summary>
    public const string FirstScene = "InitScene";

    /// <summary>The one opened last.</summary>
    public static string? Latest { get; private set; }

    /// <summary>
    /// Takes the place of other projects' content. The scripts stay until <see cref="Dll.Unload"/>; an error in them is
    /// logged, and leaves the project without scripts.
    /// </summary>
    public static void Open(string project)
    {
        Latest = project;
        ContentCatalogManager.Open(project).WaitForCompletion();
        LoadScripts(project);
    }

    /// <summary>
    /// Opens a project and enters its first scene. As soon as the child is in a scene that isn't the project's, its scripts
    /// and its content are let go.
    /// </summary>
    public static ContentHandle<SceneInstance> Enter(string project)
    {
        Open(project);
        Scenes.ActiveChanged += Leave;
        return ContentCatalogManager.LoadSceneAsync(FirstScene);

        void Leave(Scene from, Scene to)
        {
            if (ContentCatalogManager.HasKey(to.Name)) return;
            Scenes.ActiveChanged -= Leave;
            ContentCatalogManager.ClearResourceLocators();
            Dll.Unload(project);
            Resources.UnloadUnused();
        }
    }

    /// <summary>Loads the scripts alone, if there are any and they aren't there yet: a signed update, if one was downloaded.</summary>
    public static void LoadScripts(string project)
    {
        string folder = ProjectStore.FolderOf(project) ?? Folders.Streaming;
        string library = Path.Combine(folder, ContentCatalogDesc.DataRoot, project, ContentCatalogDesc.DllName);
        if (!File.Exists(library)) return;
        if (VrelDomain.GetDomain(project.ToLowerInvariant()) is not null) return;
        AppDomainLoader.CustomHeadPath = folder;
        try { VrelDomain.Load(project, new AppDomainLoader { Update = ScriptFile.ReadUpdate(project, library) }); }
        catch (Exception error) { Log.Exception(error); }
    }
}
