namespace Gofishing;

/// <summary>The tub into which the catch jumps.</summary>
public sealed class Fishkeg : Component
{
    protected override void OnTriggerEnter(Collider other) => DebugBuild.Log("水");
}
