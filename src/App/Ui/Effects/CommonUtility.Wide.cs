using Lumetto.zorblyV2;

// What was laid out for one shape of screen, on a wider one.
public partial class CommonUtility
{
    public static float GetValueScaleAdapter(float value, float defaultProportion) =>
        Screen.Shape > wide && Screen.Shape > defaultProportion ? value / defaultProportion * Screen.Shape : value;

    /// <summary>A value that grows with the screen's width, whatever its shape.</summary>
    public static float GetScreenProportionValue(float startValue, float startScreenProportion) => startValue / startScreenProportion * Screen.Shape;

    // ---- stretching ----

    /// <summary>Stretches an object along one axis on screens that are wider than it was made for.</summary>
    /// <param name="obj">May be missing.</param>
    /// <param name="proportion">The screen's shape, width by height.</param>
    /// <param name="defaultProportion">The widest shape that it fills as it is.</param>
    /// <param name="xyzType">"x", "y", or anything else for z.</param>
    public static void ObjScaleAdapter(SceneObject? obj, float proportion, float defaultProportion, string xyzType)
    {
        if (obj == null || proportion <= defaultProportion) return;
        DebugHelper.Log("----------修改物体scale----------" + obj.Name);
        obj.Transform.LocalScale *= Vector3.One + Axis(xyzType) * (proportion / defaultProportion - 1);
    }

    public static void ObjScaleAdapter(SceneObject? obj, float defaultProportion, string xyzType) =>
        ObjScaleAdapter(obj, Screen.Shape, defaultProportion, xyzType);

    public static void ObjScaleAdapter(string objPath, float defaultProportion, string xyzType)
    {
        if (Screen.Shape > defaultProportion) ObjScaleAdapter(SceneObject.Find(objPath), defaultProportion, xyzType);
    }

    public static void ObjScaleAdapter(string[] objPaths)
    {
        foreach (string path in objPaths) ObjScaleAdapter(path, wide, "x");
    }

    // ---- moving ----

    /// <summary>Moves an object the further outwards the wider the screen is.</summary>
    /// <param name="proportion">The screen's shape, width by height.</param>
    /// <param name="defaultProportion">The shape at which it stays where it is.</param>
    /// <param name="defaultMoveValue">How far it moves until the screen is as much wider again as that shape is wider than 2 : 1.</param>
    /// <param name="isLeft">Towards less instead of more.</param>
    /// <param name="xyzType">"x", "y", or anything else for z.</param>
    public static void ObjLocalPositionAdapter(SceneObject? obj, float proportion, float defaultProportion, float defaultMoveValue, bool isLeft, string xyzType)
    {
        if (obj == null || proportion <= defaultProportion) return;
        DebugHelper.Log(obj.Name + "----------修改物体localPosition.x----------" + defaultMoveValue);
        obj.Transform.LocalPosition += Axis(xyzType) * WideWay(proportion, defaultProportion, defaultMoveValue, isLeft);
    }

    public static void ObjLocalPositionAdapter(string objPath, float defaultProportion, float defaultMoveValue, bool isLeft, string xyzType)
    {
        if (Screen.Shape > wide) ObjLocalPositionAdapter(SceneObject.Find(objPath), Screen.Shape, defaultProportion, defaultMoveValue, isLeft, xyzType);
    }

    public static void ObjRectPositionAdapter(SceneObject? obj, float proportion, float defaultProportion, float defaultMoveValue, bool isLeft)
    {
        if (obj?.Transform is not RectTransform rect || proportion <= defaultProportion) return;
        DebugHelper.Log(obj.Name + "----------修改物体RectTransform.anchoredPosition.x----------" + defaultMoveValue);
        rect.AnchoredPosition += new Vector2(WideWay(proportion, defaultProportion, defaultMoveValue, isLeft), 0);
    }

    public static void ObjRectPositionAdapter(string objPath, float defaultProportion, float defaultMoveValue, bool isLeft)
    {
        if (Screen.Shape > wide) ObjRectPositionAdapter(SceneObject.Find(objPath), Screen.Shape, defaultProportion, defaultMoveValue, isLeft);
    }

    public static Vector3 GetLocalPositionAdapter(Vector3 pos, float defaultProportion, float defaultMoveValue, bool isLeft, string xyzType)
    {
        if (Screen.Shape <= wide || Screen.Shape <= defaultProportion) return pos;
        DebugHelper.Log(pos + "----------修改需要适配的坐标----------" + defaultMoveValue);
        return pos + Axis(xyzType) * WideWay(Screen.Shape, defaultProportion, defaultMoveValue, isLeft);
    }

    static float WideWay(float shape, float from, float move, bool isLeft) =>
        from == notched ? 0 : (isLeft ? -move : move) * (shape - from) / (from - notched);

    // ---- canvases ----

    /// <summary>On the widest screens a canvas keeps more of its width.</summary>
    public static void SetUICameraAdapter(SceneObject? obj)
    {
        if (Screen.Shape > wide && obj?.Get<CanvasScaler>() is { } scaler) scaler.Match *= notched / Screen.Shape;
    }

    public static void ObjUICameraAdapter(string objPath)
    {
        if (Screen.Shape > wide) SetUICameraAdapter(SceneObject.Find(objPath));
    }
}
