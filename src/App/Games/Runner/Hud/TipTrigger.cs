namespace Lumetto.Zorbly;

/// <summary>The place on the road where a tip comes.</summary>
public class TipTrigger : Component
{
    public TipType type;
    public SceneObject? propTip, mask;
    public SceneObject[] fingers = [];

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag == "Player" && type != TipType.道具提示) TipManager.Instance.ShowTip(type);
    }
}
