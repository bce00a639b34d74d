namespace Lumetto.CodingTools;

/// <summary>Copies a template to the root of the scene.</summary>
public class SceneObjectFactory(SceneObject template) : IObjectFactory<SceneObject>
{
    public SceneObject Create() => template.Copy();
}
