namespace Lumetto.CodingTools;

/// <summary>Lets a canvas keep its width on screens that are higher than its design, and its height on others.</summary>
[ExecutionOrder(-50)]
public class CanvasScreenAdapter : BaseScreenAdapter
{
    public ScreenAdapterType ScreenAdapterType;

    CanvasScaler? _canvasScaler;
    float _currentScale; // height by width, as seen last

    public override void Init()
    {
        _currentScale = 0;
        _canvasScaler = Get<CanvasScaler>();
    }

    public override void CheckScale(float width, float height)
    {
        float scale = height / width;
        if (_canvasScaler == null || scale == _currentScale) return;
        _currentScale = scale;
        _canvasScaler.Match = scale > (ScreenAdapterType == ScreenAdapterType.Adapter16x9 ? 0.57f : 0.8f) ? 0 : 1;
    }
}
