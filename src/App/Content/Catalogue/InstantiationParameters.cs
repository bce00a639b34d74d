namespace Lumetto.CodingTools;

/// <summary>Where a copy of a template goes.</summary>
/// <param name="Parent">Null for a root of the scene.</param>
/// <param name="InWorldSpace">Under its parent it keeps the place that it has in the template.</param>
/// <param name="Position">In the world; the template's place if it isn't given.</param>
/// <param name="Rotation">The same.</param>
public readonly record struct InstantiationParameters(Transform? Parent = null, bool InWorldSpace = false, Vector3? Position = null, Quaternion? Rotation = null)
{
    internal SceneObject Copy(SceneObject template) =>
        Position is { } position ? template.Copy(position, Rotation, Parent) : template.Copy(Parent, InWorldSpace);
}
