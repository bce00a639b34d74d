/*
 * Gathers the crossings below this object once at its start and calls Init on each; Show switches
 * the drawing of all meshes below it.
 */
using Lumetto.Zorbly;

namespace Lumetto.AgriculturalVehicle;

/// <summary>The crossings below it.</summary>
public class CrossTriggerManager : Singleton<CrossTriggerManager>
{
    [NotAuthored] public CrossTrigger[] _crossTriggers = [];
    public bool _isShow = true;

    public void Show(bool show)
    {
        _isShow = show;
        // Only renderers change; the objects themselves stay active.
        foreach (var renderer in Object.GetAllInChildren<MeshRenderer>(includeInactive: true)) renderer.Enabled = show;
    }

    protected override void OnStarted()
    {
        _crossTriggers = [.. Object.GetAllInChildren<CrossTrigger>()];
        foreach (var crossing in _crossTriggers) crossing.Init();
    }
}
