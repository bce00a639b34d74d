/*
 * Reaches the sounds through AudioManager.Instacne and does nothing while that is null. Sound 0
 * starts whether or not Platform.IsDebug is set; only the keys depend on it.
 */
using Lumetto.CodingTools;

namespace Vornadel;

/// <summary>For developers: plays the scene's sounds by keys.</summary>
public class AudioText : Component
{
    protected override void OnStarted() => AudioManager.Instacne?.PlayAudio(0);

    protected override void OnFrame()
    {
        if (!Platform.IsDebug || AudioManager.Instacne is not { } manager) return;
        if (Input.WentDown(Key.A)) manager.PlayAudioInvoke(1, 1);
        if (Input.WentDown(Key.D)) manager.FadeAudioDown(3, 0, 2);
        if (Input.WentDown(Key.F)) manager.FadeAudioUp(3, 1, 2);
        if (Input.WentDown(Key.Space)) manager.StopAudio(3);
    }
}
