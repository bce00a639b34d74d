namespace Lumetto.Zorbly;

/// <summary>The place on the road where a tip comes.</summary>
public class TipTrigger : Component
{
    public TipType type;
    public SceneObject? propTip, mask;
    public SceneObject[] fingers = [];

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag == "Player" && type != TipType.道具提示 && CanBeFollowed) TipManager.Instance.ShowTip(type);
    }

    /// <summary>The swipe to the left is learnt on the way back from the right lane. Who leaves that at the last moment couldn't answer.</summary>
    bool CanBeFollowed => type != TipType.左提示 || DriveCar.Instance._currentPath == DriveCar.Path.右边;
}
