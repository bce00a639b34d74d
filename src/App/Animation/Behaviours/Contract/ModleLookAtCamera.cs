/// <summary>Turns its object toward a camera, if wanted about one axis only: a face that follows the viewer, a sign that stays upright.</summary>
public class ModleLookAtCamera : Component
{
    public ModleLookAtCameraAxis IntAxial = ModleLookAtCameraAxis.Y轴;

    /// <summary>The main camera's unless given.</summary>
    public Camera? LookAtCamera;

    protected override void OnCreated()
    {
        if (LookAtCamera == null) LookAtCamera = Camera.Main;
    }

    protected override void OnFrame()
    {
        if (LookAtCamera == null) return;
        Vector3 eye = LookAtCamera.Transform.Position, own = Transform.Position;
        Transform.LookAt(IntAxial switch
        {
            ModleLookAtCameraAxis.X轴 => eye with { X = own.X },
            ModleLookAtCameraAxis.Y轴 => eye with { Y = own.Y },
            ModleLookAtCameraAxis.Z轴 => eye with { Z = own.Z },
            ModleLookAtCameraAxis.XYZ轴 => eye,
            _ => own, // which turns nothing
        });
    }
}
