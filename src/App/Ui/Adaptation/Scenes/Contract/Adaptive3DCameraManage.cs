/*
 * Attaches screen-fitting components to cameras, canvases and single objects whenever a scene is
 * loaded. OnSceneLoaded goes through three steps: square adapters for cameras and canvases, the
 * wide-screen adapter for the main camera, then the rules whose Scene is the active one. The added
 * components and registered fits do the later work of following the screen, so this class need not
 * look at its shape. GetOrAdd lets the camera and canvas methods run repeatedly on the same object
 * without adding a second adapter.
 */
using Lumetto.Carvelo;
using Zorbly.Ui;

namespace Lumetto.Zorbly.Carvelo;

/// <summary>Fits each scene that is loaded to the screen, so that the scene itself needn't know of screens.</summary>
public class Adaptive3DCameraManage : Singleton<Adaptive3DCameraManage>
{
    /// <summary>All scenes but the excluded ones get what nearly square screens need, instead of the listed ones.</summary>
    public static bool _isAllNeedSquareScene;

    /// <summary>Scenes whose main camera closes a little on very wide screens.</summary>
    public List<string> _needControlScene = [];
    /// <summary>
    /// Only one of the two is read, depending on _isAllNeedSquareScene.
    /// </summary>
    public List<string> _needSquareControlScene = [], _dontNeedSquareControlScene = [];

    /// <summary>Scene and object, as in "Home/Camera".</summary>
    public List<string> _dontNeedSquareControlCanvas = [], _dontNeedSquareControlCamera = [];
    /// <summary>
    /// Applied in list order. Where several name the same object, each starts from what the earlier
    /// ones left.
    /// </summary>
    public List<ScreenRule> Rules = [];

    /// <summary>
    /// The active scene, which differs from the one handed to OnSceneLoaded when a scene is loaded
    /// beside it.
    /// </summary>
    static string SceneName => Engine.Scenes.Active.Name;

    public void CameraSquareControl(Camera camera)
    {
        // The key holds the camera's bare name, not its path, so cameras of the same name in one
        // scene share an entry.
        if (_dontNeedSquareControlCamera.Contains(SceneName + "/" + camera.Name)) return;
        // Perspective is widened by angle, an orthographic view by size, hence two components. An
        // orthographic camera directly below a CanvasScaler is left out; only the immediate parent
        // is checked.
        if (!camera.IsOrthographic) camera.Object.GetOrAdd<AdaptiveSquare3DCamera>();
        else if (camera.Transform.Parent?.Get<CanvasScaler>() == null) camera.Object.GetOrAdd<AdaptiveSquareUICamera>();
    }

    public static void CameraSquareControl(string objPath)
    {
        if (SceneObject.Find(objPath)?.Get<Camera>() is { } camera) Instance.CameraSquareControl(camera);
    }

    public void CanvasSquareControl(CanvasScaler canvasScaler)
    {
        string name = canvasScaler.Name;
        // These names exempt a canvas in every scene, whereas the list below works for each scene
        // separately.
        if (name.Contains("华为适配测试Canvas", StringComparison.Ordinal) || name.Contains("休息界面", StringComparison.Ordinal)) return;
        if (!_dontNeedSquareControlCanvas.Contains(SceneName + "/" + name)) CanvasSquareControl(canvasScaler.Object);
    }

    /// <summary>
    /// Accepts null, so that the overload below can pass on a failed search. Unlike the overload
    /// for a scaler, it consults no exclusions.
    /// </summary>
    public static void CanvasSquareControl(SceneObject? obj) => obj?.GetOrAdd<AdaptiveSquareCanvas>();
    public static void CanvasSquareControl(string objPath) => CanvasSquareControl(SceneObject.Find(objPath));

    /// <summary>For what comes into a scene later. Also while the screen has a usual shape: its window may change it.</summary>
    public static void AddChildCameraAapterSquare(Transform tran, List<string>? ruleOutList) =>
        Instance?.FitSquare(tran.Object.GetAllInChildren<Camera>(includeInactive: true), tran.Object.GetAllInChildren<CanvasScaler>(includeInactive: true), ruleOutList);

    public void CameraControl(Camera camera)
    {
        // Adaptive3DCamera works on the field of view, so cameras without perspective are passed
        // over.
        if (!camera.IsOrthographic) camera.Object.GetOrAdd<Adaptive3DCamera>();
    }

    public void OtherCameraControl(string[] cameraPaths)
    {
        foreach (string path in cameraPaths)
            if (SceneObject.Find(path)?.Get<Camera>() is { } camera) CameraControl(camera);
    }

    protected override void OnSceneLoaded(Scene scene)
    {
        string name = SceneName;
        bool needsSquare = _isAllNeedSquareScene ? !_dontNeedSquareControlScene.Contains(name) : _needSquareControlScene.Contains(name);
        // A scene loaded beside the active one comes through here too, under the active one's
        // name. What was fitted before keeps its component.
        if (needsSquare) FitSquare(SceneObject.All<Camera>(), SceneObject.All<CanvasScaler>(), null);
        if (Camera.Main is { } main && _needControlScene.Contains(name)) CameraControl(main);
        // Rules must not run again for the same active scene: a Copy would add another copy, and a
        // WideScale would register a second fit that multiplies the scale already fitted.
        if (scene != Engine.Scenes.Active) return; // it was loaded beside the one whose rules these are
        foreach (var rule in Rules)
            if (rule.Scene == name) Apply(rule);
    }

    void FitSquare(List<Camera> cameras, List<CanvasScaler> canvases, List<string>? except)
    {
        // Here a bare name is enough to be left out, without the scene. A null list leaves out
        // nothing.
        foreach (var camera in cameras)
            if (except?.Contains(camera.Name) != true) CameraSquareControl(camera);
        foreach (var canvas in canvases)
            if (except?.Contains(canvas.Name) != true) CanvasSquareControl(canvas);
    }

    static void Apply(ScreenRule rule)
    {
        // This kind ignores Path and goes through the ObjAdaptive components instead. Every other
        // kind needs an object at Path and is skipped when there is none.
        if (rule.Kind == ScreenRuleKind.SquareAdapters)
        {
            foreach (var known in SceneObject.All<ObjAdaptive>())
                if (known.IsActiveAndEnabled) CommonUtility.AddObjdAapterSquare(known.Object, 0, "y", 0, true);
        }
        else if (SceneObject.Find(rule.Path) is { } thing) Apply(rule, thing);
    }

    static void Apply(ScreenRule rule, SceneObject thing)
    {
        switch (rule.Kind)
        {
            case ScreenRuleKind.SquareScale: CommonUtility.AddObjdAapterSquare(thing, 0, rule.Axis, 0, true); break;
            case ScreenRuleKind.SquareMove: CommonUtility.AddObjdAapterSquare(thing, 1, rule.Axis, rule.Move, rule.IsLeft); break;
            case ScreenRuleKind.SquareCanvas: CanvasSquareControl(thing); break;
            // Sets the scale outright instead of multiplying it, because TweenAdapterSquare runs
            // one action both when the screen becomes nearly square and when it stops being so.
            // The x and z scales become 1.
            case ScreenRuleKind.SquareHeight: CommonUtility.AddTweenAdapterSquare(thing, () => thing.Transform.LocalScale = new(1, CommonUtility.GetMaxValueSquareAdapter(1, rule.Shape), 1), 0); break;
            // May multiply, since ShapeFollower puts the usual scale back before it fits anew.
            case ScreenRuleKind.WideScale: ShapeFollower.FitScale(thing, () => CommonUtility.ObjScaleAdapter(thing, rule.Shape, rule.Axis)); break;
            // The fit looks the object up by path each time, while ShapeFollower reads and
            // restores this one, so the path has to keep leading to the same object.
            case ScreenRuleKind.WideMove: ShapeFollower.FitPosition(thing, () => CommonUtility.ObjLocalPositionAdapter(rule.Path, rule.Shape, rule.Move, rule.IsLeft, rule.Axis)); break;
            case ScreenRuleKind.WideAnchoredMove: ShapeFollower.FitAnchor(thing, () => CommonUtility.ObjRectPositionAdapter(rule.Path, rule.Shape, rule.Move, rule.IsLeft)); break;
            case ScreenRuleKind.WideCamera: thing.GetOrAdd<Adaptive3DCamera>(); break;
            case ScreenRuleKind.WideCanvas: thing.GetOrAdd<CanvasAdapter>(); break;
            case ScreenRuleKind.Copy: Copy(rule, thing); break;
            case ScreenRuleKind.Hide: thing.Active = false; break;
        }
    }

    static void Copy(ScreenRule rule, SceneObject original)
    {
        // The copy becomes a child of the original, so the values below are relative to it, and it
        // moves, stretches and hides along with it.
        var copy = original.Copy(original.Transform).Transform;
        copy.LocalPosition = rule.CopyPosition;
        copy.LocalEuler = rule.CopyEuler;
        copy.LocalScale = rule.CopyScale;
    }
}
