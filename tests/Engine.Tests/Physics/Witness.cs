/*
 * Logs enters and exits in one list, each with the other side's name, so that tests can compare
 * whole sequences; stays of triggers and collisions share one counter.
 */
namespace Engine.Tests;

/// <summary>Writes down what its object is told about touches.</summary>
sealed class Witness : Component
{
    public readonly List<string> Seen = [];
    public int Stays;
    /// <summary>
    /// Replaced only by OnCollisionEnter, so it tells of the latest hit.
    /// </summary>
    public Collision Last;

    protected override void OnTriggerEnter(Collider other) => Seen.Add($"in {other.Name}");
    protected override void OnTriggerStay(Collider other) => Stays++;
    protected override void OnTriggerExit(Collider other) => Seen.Add($"out {other.Name}");
    protected override void OnCollisionEnter(Collision collision) { Seen.Add($"hit {collision.Collider.Name}"); Last = collision; }
    protected override void OnCollisionStay(Collision collision) => Stays++;
    protected override void OnCollisionExit(Collision collision) => Seen.Add($"left {collision.Collider.Name}");
}
