/*
 * Shifts a canvas scaler's Match towards the width on nearly square screens and puts the noted
 * value back afterwards. OnCreated registers only canvases of a suitable reference size;
 * SquareAdapter then decides when the other methods run.
 */
namespace Lumetto.Zorbly.Carvelo;

/// <summary>Keeps the width of canvases that were laid out 768 units high, or 1024 wide, on nearly square screens.</summary>
public class AdaptiveSquareCanvas : SquareAdapter
{
    CanvasScaler? _canvasScaler;
    [Authored] float _startWidthOrHeight;

    private protected override void NoteStart() => _startWidthOrHeight = _canvasScaler!.Match;

    public override void AdapterHandle()
    {
        if (_canvasScaler == null) return;
        var (x, y) = (_canvasScaler.ReferenceSize.X, _canvasScaler.ReferenceSize.Y);
        // About 4 : 3 follows the width alone. A wider layout gets a share: 1366 x 768 gives 342 /
        // 598, about 0.57.
        if (MathF.Abs(x / y - 4 / 3f) < 0.05f) _canvasScaler.Match = 0;
        else if (x > 1024 && y == 768) _canvasScaler.Match = (x - 1024) / (x - 768);
    }

    public override void RestoreHandle()
    {
        if (_canvasScaler != null) _canvasScaler.Match = _startWidthOrHeight;
    }

    protected override void OnCreated()
    {
        _canvasScaler = Get<CanvasScaler>();
        if (_canvasScaler is { ReferenceSize: { Y: 768 } or { X: 1024 } }) Register();
    }
}
