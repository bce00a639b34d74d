namespace Lumetto.CodingTools;

/// <summary>Moves an element inwards on long screens, whose edges may be covered.</summary>
public class UIAdapter : Component
{
    const int DIS = 66;

    /// <summary>It sits at the left edge, not at the right one.</summary>
    public bool IsLeft = true;

    RectTransform? _rectTransform;
    Vector2 _initPosition;

    public static Vector2 GetTargetPosition(Vector2 position, bool IsLeft) =>
        Screen.Shape <= 2 ? position : position with { X = position.X + (IsLeft ? DIS : -DIS) };

    protected override void OnEnabled()
    {
        if (_rectTransform == null)
        {
            _rectTransform = Transform as RectTransform;
            if (_rectTransform == null) return;
            _initPosition = _rectTransform.AnchoredPosition;
        }
        Screen.Changed += CheckScale;
        CheckScale();
    }

    protected override void OnDisabled() => Screen.Changed -= CheckScale;

    void CheckScale() => _rectTransform!.AnchoredPosition = GetTargetPosition(_initPosition, IsLeft);
}
