/*
 * Builds the entry scene from a camera with the loading view's sky colour and one object that
 * carries ShopDoor.
 */
using Gofishing;
using Zorbly.Fishing;

namespace Studio.Fishing;

/// <summary>Where the game is entered.</summary>
sealed class DoorScene : SceneDesign
{
    public override string Name => "InitScene";

    protected override void Build()
    {
        Look(default, Vector3.UnitZ).Background = Color.Hex(LoadingViewScene.Sky);
        Root("Door").Add<ShopDoor>();
    }
}
