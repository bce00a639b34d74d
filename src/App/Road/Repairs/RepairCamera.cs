using Lumetto.Yiro;

namespace Lumetto.zorblyV2;

/// <summary>Black behind everything for a second, while scenes change and no other camera fills the screen.</summary>
public sealed class RepairCamera : Component
{
    static RepairCamera? instance;

    public static void TryRepairCamera()
    {
        if (instance != null) return;
        var view = new SceneObject(nameof(RepairCamera)).Add<Camera>();
        view.Clear = CameraClear.Color;
        view.Background = Color.Black;
        view.Depth = -99;
        view.CullingMask = 0;
        instance = view.Add<RepairCamera>();
    }

    protected override void OnCreated()
    {
        Object.Keep();
        this.InvokeWaitForSeconds(() => Object.Destroy(), 1);
    }
}
