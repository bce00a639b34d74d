// What screens of other shapes ask for.
public partial class CommonUtility
{
    /// <summary>Moves an element inwards, away from a camera hole, the further the wider the screen is.</summary>
    /// <param name="defaultProportion">Screens of this shape and wider have a hole.</param>
    /// <param name="moveX">How far on screens of 2 : 1 and wider.</param>
    /// <param name="moveMinX">How far at 1.6 : 1.</param>
    public static void GetUIXIsHWPad(Transform tran, bool isRight, float defaultProportion, float moveX, float moveMinX)
    {
        float shape = Screen.Shape;
        if (shape < defaultProportion) return;
        float way = shape > 2 ? moveX : float.Lerp(moveMinX, moveX, Math.Clamp(MathF.Abs(shape * 0.5f - 0.8f) * 5, 0, 1));
        var rect = (RectTransform)tran;
        rect.AnchoredPosition += new Vector2(isRight ? -way : way, 0);
    }

    /// <summary>The same, also when the screen changes its shape later.</summary>
    public static void GetUIXIsHWPadSquare(Transform tran, bool isRight, float defaultProportion, float moveX)
    {
        if (tran.Get<UIHwIPadAdapterSquare>() == null) tran.Add<UIHwIPadAdapterSquare>().Init(tran, isRight, defaultProportion, moveX);
    }
}
