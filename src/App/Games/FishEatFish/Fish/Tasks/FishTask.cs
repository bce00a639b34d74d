using Lumetto.LittleGame.FishEatFish;

namespace Zorbly.FishEatFish;

/// <summary>Something that a computer fish does until its tree decides otherwise. It finds the fish's parts when the tree is loaded.</summary>
[Serializable]
public abstract class FishTask : TreeTask
{
    protected AIFish Fish { get; private set; } = null!;
    protected Vehicle Vehicle { get; private set; } = null!;

    protected static EatFishGameManager? Game => EatFishGameManager.Instance;

    protected override void OnLoaded() => (Fish, Vehicle) = (Get<AIFish>()!, Get<Vehicle>()!);
    protected override TreeStatus OnUpdate() => TreeStatus.Running;
}
