/*
 * Looks up EffectManager.Instance anew in each frame, so the keys begin to work once a manager has
 * been created.
 */
using Lumetto.CodingTools;

namespace Vornadel;

/// <summary>For developers: plays the scene's effects by keys.</summary>
public class EffectText : Component
{
    protected override void OnFrame()
    {
        if (!Platform.IsDebug || EffectManager.Instance is not { } manager) return;
        if (Input.WentDown(Key.A)) manager.PlayEffect(0);
        if (Input.WentDown(Key.S)) manager.PlayEffect(1);
        if (Input.WentDown(Key.D)) manager.StopEffect(0);
    }
}
