namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Tells a computer fish that the child's fish is close.</summary>
public sealed class DangerTrigger : Component
{
    [NotAuthored] public AIFish? holder;

    protected override void OnTriggerEnter(Collider other) => Tell(other, true);
    protected override void OnTriggerExit(Collider other) => Tell(other, false);

    void Tell(Collider other, bool isNear)
    {
        if (other.Object.Layer == ShadowTrigger.PlayerLayer) holder?.isInDangerRange = isNear;
    }
}
