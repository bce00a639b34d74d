namespace Lumetto.Zorbly.Carvelo;

/// <summary>Opens a camera further on nearly square screens, so that as much is seen from side to side as at 4 : 3.</summary>
public class AdaptiveSquare3DCamera : SquareAdapter
{
    Camera? _curCamera;
    [Authored] float startFOV;

    /// <summary>How much more such a screen shows from top to bottom. Beyond the squarest one in use it stays the same.</summary>
    internal static float More => AdapterSquareScreen._minNomalScreen / MathF.Max(Screen.Shape, 2480f / 2200);

    private protected override void NoteStart() => startFOV = _curCamera!.FieldOfView;

    public override void AdapterHandle()
    {
        if (_curCamera != null) _curCamera.FieldOfView = startFOV * More;
    }

    public override void RestoreHandle()
    {
        if (_curCamera != null) _curCamera.FieldOfView = startFOV;
    }

    protected override void OnCreated()
    {
        _curCamera = Get<Camera>();
        if (_curCamera != null) Register();
    }
}
