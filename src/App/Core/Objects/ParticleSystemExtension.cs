namespace Lumetto.CodingTools;

/// <summary>Starts and stops all active particle effects at and below an object.</summary>
public static class ParticleSystemExtension
{
    public static void PlayEffect(this SceneObject obj)
    {
        foreach (var system in Active(obj)) system.Play(withChildren: false); // the active ones among them have their own turn
    }

    /// <param name="isClear">Takes away what is in the air, too.</param>
    public static void StopEffect(this SceneObject obj, bool isClear = false)
    {
        foreach (var system in Active(obj)) system.Stop(clear: isClear);
    }

    static List<ParticleSystem> Active(SceneObject obj) => obj.ActiveInScene ? obj.GetAllInChildren<ParticleSystem>() : [];
}
