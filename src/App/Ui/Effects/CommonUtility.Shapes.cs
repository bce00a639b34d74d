using Lumetto;
using Lumetto.zorblyV2;

// Where things belong on screens of other shapes. Each call reads the screen as it is now, and works on what it is given:
// called twice for the same thing, it moves that twice. Missing things, and things without a rectangle, are left out silently.
public partial class CommonUtility
{
    // Width by height. Scenes are laid out for what lies between the first two.
    const float square = 4 / 3f, notched = 2, wide = 2.2f;

    // ---- beside a notch or a camera hole ----

    /// <summary>Moves a place inwards on screens that are so wide that they have a notch.</summary>
    /// <param name="isRight">It is at the right edge.</param>
    /// <param name="isLerp">Moves the further the wider the screen is, up to 2.2 : 1.</param>
    public static float GetUIXIsIphoneX(float x, bool isRight, float moveX, bool isLerp) => BesideNotch(x, isRight, moveX, isLerp, "float");

    public static Vector2 GetUIXIsIphoneX(Vector2 vect, bool isRight, float moveX, bool isLerp) =>
        vect with { X = BesideNotch(vect.X, isRight, moveX, isLerp, "Vector2") };

    public static void GetUIXIsIphoneX(Transform? tran, bool isRight, float moveX, bool isLerp)
    {
        if (tran is not RectTransform rect) return;
        rect.SetAnchoredX(BesideNotch(rect.AnchoredPosition.X, isRight, moveX, isLerp, "Transform", "设置RectTransform.anchoredPosition，适配IphoneX，如果大于2:1往里缩--------"));
    }

    /// <summary>Moves an element inwards, away from a camera hole, the further the wider the screen is.</summary>
    /// <param name="defaultProportion">Screens of this shape and wider have a hole.</param>
    /// <param name="moveX">How far on screens of 2 : 1 and wider.</param>
    /// <param name="moveMinX">How far at 1.6 : 1.</param>
    public static void GetUIXIsHWPad(Transform? tran, bool isRight, float defaultProportion, float moveX, float moveMinX)
    {
        if (tran is not RectTransform rect) return;
        float x = rect.AnchoredPosition.X, share = MathF.Abs(HoleShare);
        DebugHelper.Log($"适配挖孔屏===Transform= {rect.Name}---old:{x} ==== {Screen.Shape}");
        float moved = BesideHole(x, isRight, defaultProportion, moveX, moveMinX, share);
        if (moved != x) DebugHelper.Log($"适配挖孔屏==Transform== {moved} ==== {x} ==== {share}");
        rect.SetAnchoredX(moved);
    }

    public static float GetUIXIsHWPad(float pos, bool isRight, float defaultProportion, float moveX)
    {
        DebugHelper.Log($"适配挖孔屏==Transform= {pos}---old:{pos} ==== {Screen.Shape}");
        float moved = BesideHole(pos, isRight, defaultProportion, moveX, 30, HoleShare);
        if (moved != pos) DebugHelper.Log($"适配挖孔屏==Transform== {moved} ==== {pos}");
        return moved;
    }

    /// <summary>The same, also when the screen changes its shape later.</summary>
    public static void GetUIXIsHWPadSquare(Transform? tran, bool isRight, float defaultProportion, float moveX)
    {
        if (tran is RectTransform && tran.Get<UIHwIPadAdapterSquare>() == null) tran.Add<UIHwIPadAdapterSquare>().Init(tran, isRight, defaultProportion, moveX);
    }

    /// <param name="kind">What is moved, for the log, as is the next one.</param>
    static float BesideNotch(float x, bool isRight, float moveX, bool isLerp, string kind, string title = "获取UI的X值，适配IphoneX，如果大于2:1往里缩，一般用于弹出UI====")
    {
        DebugHelper.Log($"适配IphoneX=={kind}== {x} ==== {Screen.Shape}");
        float beyond = Screen.Shape - notched, way = moveX;
        if (beyond <= 0) return x;
        if (isLerp)
        {
            float share = Math.Clamp(beyond / (wide - notched), 0, 1);
            way *= share;
            DebugHelper.Log($"{title}{way}==={wide - notched}==={beyond}==={share}");
        }
        float moved = isRight ? x - way : x + way;
        DebugHelper.Log($"适配IphoneX=={kind}== {moved} ==== {x}");
        return moved;
    }

    /// <summary>0 at 1.6 : 1, 1 at 2 : 1.</summary>
    static float HoleShare => (Screen.Shape * 0.5f - 0.8f) * 5;

    static float BesideHole(float x, bool isRight, float from, float moveX, float moveMinX, float share)
    {
        if (Screen.Shape < from) return x;
        float way = float.Lerp(moveMinX, moveX, Math.Clamp(share, 0, 1));
        return isRight ? x - way : x + way;
    }

    /// <param name="xyzType">"x", "y", or anything else for z.</param>
    internal static Vector3 Axis(string xyzType) => xyzType switch { "x" => Vector3.UnitX, "y" => Vector3.UnitY, _ => Vector3.UnitZ };
}
