using Lumetto.Zorbly.Carvelo;
using Lumetto.zorblyV2;

// What was laid out for one shape of screen, on a nearly square one.
public partial class CommonUtility
{
    static bool IsSquare => Screen.Shape < square;

    /// <param name="defaultProportion">The shape, width by height, at which it moves the whole way.</param>
    /// <param name="defaultMoveValue">That way; on a square screen it doesn't move.</param>
    /// <param name="isLeft">Towards more instead of less.</param>
    /// <param name="xyzType">"x", "y", or anything else for z.</param>
    public static Vector3 GetLocalPositionSquareAdapter(Vector3 pos, float defaultProportion, float defaultMoveValue, bool isLeft, string xyzType)
    {
        if (!IsSquare) return pos;
        var moved = pos + Axis(xyzType) * SquareWay(defaultProportion, defaultMoveValue, isLeft);
        DebugHelper.LogError($"{pos}----------修改需要适配的坐标----------{moved} ---- {square}");
        return moved;
    }

    public static float GetPositionXSquareAdapter(float pos, float defaultProportion, float defaultMoveValue, bool isLeft) =>
        IsSquare ? pos + SquareWay(defaultProportion, defaultMoveValue, isLeft) : pos;

    /// <summary>Larger on nearly square screens.</summary>
    public static float GetMaxValueSquareAdapter(float value, float defaultProportion) => IsSquare ? value * defaultProportion / Screen.Shape : value;

    /// <summary>Smaller on nearly square screens.</summary>
    public static float GetMinValueSquareAdapter(float value, float defaultProportion) => IsSquare ? value * Screen.Shape / defaultProportion : value;

    /// <summary>Sees as much from side to side as on a screen of 4 : 3.</summary>
    public static float GetFieldOfViewAapterSquare(float fieldOfView) => IsSquare ? fieldOfView * square / Screen.Shape : fieldOfView;

    /// <summary>For a scene that moves its camera's opening: where that begins on this screen.</summary>
    /// <param name="adapterAction">Sets the opening that it should have afterwards, now and on later screens.</param>
    /// <param name="tweenTime">Seconds until then.</param>
    public static float AddFieldOfViewTweenAdapterSquare(Camera? camera, float startValue, Action adapterAction, float tweenTime)
    {
        if (camera == null || Screen.Shape is >= square and <= notched) return startValue;
        camera.Get<AdaptiveSquare3DCamera>()?.Destroy();
        AddTweenAdapterSquare(camera.Object, adapterAction, tweenTime);
        DebugHelper.LogError($"---添加Tween后适配2480*2200的值------{camera.Name}-----{startValue}-----{tweenTime}");
        return GetFieldOfViewAapterSquare(startValue);
    }

    public static void AddTweenAdapterSquare(SceneObject? obj, Action? adapterAction, float tweenTime)
    {
        if (obj == null) return;
        var known = obj.Get<TweenAdapterSquare>();
        known?.RemoveAdapterAction();
        var adapter = known ?? obj.Add<TweenAdapterSquare>();
        adapter.SetAdaptiveData(tweenTime, adapterAction);
        if (known is not null) adapter.ResetAdapterAction(); // a new one does so when it starts
    }

    /// <inheritdoc cref="AddObjdAapterSquare(SceneObject?, int, string, float, bool)"/>
    public static void AddObjdAapterSquare(string objPath, int type, string xyzType, float defaultMoveValue, bool isLeft) =>
        AddObjdAapterSquare(SceneObject.Find(objPath), type, xyzType, defaultMoveValue, isLeft);

    /// <summary>Fits an object to nearly square screens from now on. Each type is added once.</summary>
    /// <param name="type">0 stretches it, 1 moves it, 2 moves an element of the user interface.</param>
    public static void AddObjdAapterSquare(SceneObject? obj, int type, string xyzType, float defaultMoveValue, bool isLeft)
    {
        if (obj == null || obj.GetAll<ObjAdapterSquare>().Any(known => known._adapterType == type)) return;
        var adapter = obj.Add<ObjAdapterSquare>();
        adapter.SetAdaptiveData(type, "", xyzType);
        if (type != 0) adapter.SetAdaptiveData(defaultMoveValue, isLeft);
    }

    static float SquareWay(float from, float move, bool isLeft) => from == 1 ? 0 : (isLeft ? move : -move) * (Screen.Shape - 1) / (from - 1);
}
