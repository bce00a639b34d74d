namespace Lumetto.CodingTools;

/// <summary>Finds the states of <see cref="JBoxCollider"/> by their names.</summary>
public static class JBoxColliderExtension
{
    public static JBoxCollider.Information? GetBoxColliderInformation(this Transform transform, string desc) => transform.Get<JBoxCollider>()?.Find(desc);
    public static void SetBoxCollider(this Transform transform, string desc) => transform.Get<JBoxCollider>()?.Set(desc);
}
