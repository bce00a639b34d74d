/*
 * Runs a film's routine inside one of its own, so that IsOver turns true only after the last step;
 * Seconds counts from Follow.
 */
using System.Collections;

namespace Studio;

/// <summary>Runs what happens in a film.</summary>
sealed class Director : Component
{
    float start;

    public bool IsOver { get; private set; }
    public float Seconds => Time.Now - start;

    public void Follow(IEnumerator play)
    {
        start = Time.Now;
        StartRoutine(Run(play));
    }

    IEnumerator Run(IEnumerator play)
    {
        yield return play;
        IsOver = true;
    }
}
