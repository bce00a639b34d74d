/*
 * Takes the fish off the hunter list on start and succeeds at the first update, so the tree can
 * move on.
 */
using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>It no longer hunts.</summary>
[Serializable]
public sealed class RemoveFromHunterList : FishTask
{
    protected override void OnStarted() => HunterList.Remove(Fish);
    protected override TreeStatus OnUpdate() => TreeStatus.Success;
}
