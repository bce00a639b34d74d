namespace Zorbly.FishEatFish;

/// <summary>Looks at the child however its fish turns.</summary>
public sealed class Upright : Component
{
    protected override void OnLateFrame() => Transform.Rotation = Quaternion.Identity;
}
