/*
 * Runs a routine on Scroll Lock that sends one launch with a drum roll, then six more with two
 * places each.
 */
using Zorbly.Runner;

namespace Lumetto.Zorbly;

// For developers: fireworks without a run.
public partial class ScoreManager
{
    protected override void OnFrame()
    {
        if (DeveloperKeys.WentDown(Key.ScrollLock)) StartRoutine(Preview());
    }

    IEnumerator Preview()
    {
        var places = new LaunchPlaces(pos);
        RunnerSound.Play(RoadSounds.DrumRoll);
        PlayFireTween(places.Take(0), null);
        yield return Wait.Seconds(1.5f);
        for (int i = 0; i < 6; i++)
        {
            PlayFireTween(places.TakeAny(), places.TakeAny());
            yield return Wait.Seconds(i < 2 ? 0.3f : Chance.Range(0.4f, 0.8f));
            // After the second pair the rest is 0.3 + 1.5 = 1.8 seconds.
            if (i == 1) yield return Wait.Seconds(1.5f);
        }
    }
}
