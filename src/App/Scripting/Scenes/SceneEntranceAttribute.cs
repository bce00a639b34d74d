namespace Fernhold;

/// <summary>The script class plays this scene: it is made when the scene is entered, and disposed when it is left.</summary>
/// <param name="sceneName">The scene's name, or its path.</param>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public class SceneEntranceAttribute(string sceneName) : Attribute
{
    public string SceneName { get; } = sceneName;

    /// <summary>Also compare with the scene's whole path.</summary>
    public bool MatchFullPath { get; set; }
}
