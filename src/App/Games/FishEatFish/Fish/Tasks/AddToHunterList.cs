using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Enters itself into the list of hunters.</summary>
[Serializable]
public sealed class AddToHunterList : FishTask
{
    /// <summary>Makes it glow red.</summary>
    public static void AIFishAlarm(AIFish aIFish) => aIFish.ShowRedLight();

    protected override void OnStarted() => HunterList.Add(Fish);
    protected override TreeStatus OnUpdate() => TreeStatus.Success;
}
