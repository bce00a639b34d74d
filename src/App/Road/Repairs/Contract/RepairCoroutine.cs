using Lumetto.Yiro;

namespace Lumetto.zorblyV2;

/// <summary>Carries routines that outlive their scene.</summary>
public sealed class RepairCoroutine : LazyBehaviourSingleton<RepairCoroutine>
{
    protected override void OnAwake() => Object.Keep();
}
