namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Tells everybody that it hunts.</summary>
[Serializable]
public sealed class AddToHunterList : FishTask
{
    protected override void OnStarted() => HunterList.Add(Fish);
    protected override TreeStatus OnUpdate() => TreeStatus.Success;
}
