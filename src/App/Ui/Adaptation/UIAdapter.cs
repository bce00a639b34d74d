namespace Lumetto.CodingTools;

/// <summary>Moves an element at the side of the screen inwards where the screen is so wide that it may have a camera hole there.</summary>
public class UIAdapter : BaseScreenAdapter
{
    const int DIS = 66;

    public bool IsLeft = true;

    Vector2 _initPosition;

    public override void Init()
    {
        if (Transform is RectTransform box) _initPosition = box.AnchoredPosition;
    }

    public override void CheckScale(float width, float height)
    {
        if (Transform is RectTransform box) box.AnchoredPosition = GetTargetPosition(_initPosition, IsLeft);
    }

    public Vector2 GetTargetPosition(Vector2 position, bool IsLeft) =>
        Screen.Shape <= 2 ? position : position with { X = position.X + (IsLeft ? DIS : -DIS) };
}
