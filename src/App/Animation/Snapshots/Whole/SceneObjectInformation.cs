namespace JypTools;

/// <summary>Where an object stands, in the world and below its parent, and what its camera sees.</summary>
[Serializable]
public class SceneObjectInformation
{
    public string _desc = "初始";
    public Vector3 _localPosition, _position;
    public Quaternion _rotation = Quaternion.Identity, _localRotation = Quaternion.Identity;
    public Vector3 _localScale = Vector3.One, _angle, _localAngle;

    /// <summary>The object that the record was taken from.</summary>
    public SceneObject? _sceneObject;

    /// <summary>Where it belongs, if that is to change too.</summary>
    public Transform? _parent;

    /// <summary>Whose settings follow, if there are any.</summary>
    public Camera? _camera;
    public CameraClear _clearFlags;
    public Color _backgroundColor;
    public int _cullingMask = Layers.Everything;
    public bool _orthographic;
    public float _orthographicSize, _fieldofView, _nearClipPlane, _farClipPlane;
    public Rect _rect = new(0, 0, 1, 1);
    public float _depth;

    /// <summary>Stored with a record, but without effect: cameras here have no such settings.</summary>
    public int _renderingPath, _targetDisplay;
    public bool _useOcclusionCulling, _allowHDR, _allowMSAA, _allowDynamicResolution;

    internal void Set(Camera camera)
    {
        camera.Clear = _clearFlags;
        camera.Background = _backgroundColor;
        camera.CullingMask = _cullingMask;
        camera.IsOrthographic = _orthographic;
        camera.OrthographicSize = _orthographicSize;
        camera.FieldOfView = _fieldofView;
        camera.Near = _nearClipPlane;
        camera.Far = _farClipPlane;
        camera.View = _rect;
        camera.Depth = _depth;
    }
}
