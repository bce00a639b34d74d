namespace Lumetto.Zorbly.Carvelo;

/// <summary>The same for a camera without perspective. A camera for a canvas of 768 units or for a texture stays as it is.</summary>
public class AdaptiveSquareUICamera : SquareAdapter
{
    Camera? _curCamera;
    [Authored] float _startSize;

    private protected override void NoteStart() => _startSize = _curCamera!.OrthographicSize;

    public override void AdapterHandle()
    {
        if (_curCamera != null) _curCamera.OrthographicSize = _startSize * AdaptiveSquare3DCamera.More;
    }

    public override void RestoreHandle()
    {
        if (_curCamera != null) _curCamera.OrthographicSize = _startSize;
    }

    protected override void OnCreated()
    {
        _curCamera = Get<Camera>();
        if (_curCamera is { Target: null, OrthographicSize: not 384 }) Register();
    }
}
