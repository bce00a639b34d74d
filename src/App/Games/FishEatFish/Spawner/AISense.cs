namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Tells a computer fish that it can see the child's fish.</summary>
public sealed class AISense : Component
{
    [NotAuthored] public AIFish? holder;

    protected override void OnTriggerEnter(Collider other) => Tell(other, true);
    protected override void OnTriggerExit(Collider other) => Tell(other, false);

    void Tell(Collider other, bool isSeen)
    {
        if (other.Object.Layer == ShadowTrigger.PlayerLayer) holder?.canLookPlayer = isSeen;
    }
}
