namespace JypTools;

/// <summary>Named places of an object, each with everything that belongs to it. The first of equal names counts; unknown ones change nothing.</summary>
public class SceneObjectPosition : Component
{
    public List<SceneObjectInformation> _list = [];

    public SceneObjectInformation? GetInformation(string desc) => _list.Find(place => place._desc == desc);
    public bool HasDesc(string desc) => GetInformation(desc) is not null;

    // Without such a place, where it is now.
    public Vector3 GetLocalPosition(string desc) => GetInformation(desc)?._localPosition ?? Transform.LocalPosition;
    public Vector3 GetPosition(string desc) => GetInformation(desc)?._position ?? Transform.Position;
    public Quaternion GetRotation(string desc) => GetInformation(desc)?._rotation ?? Transform.Rotation;
    public Vector3 GetAngle(string desc) => GetInformation(desc)?._angle ?? Transform.Euler;
    public Vector3 GetScale(string desc) => GetInformation(desc)?._localScale ?? Transform.LocalScale;

    /// <summary>Puts an object there at once.</summary>
    /// <param name="tf">This object if it is left out.</param>
    /// <param name="camera">Gets the camera's settings in place of the one from which they were taken.</param>
    /// <param name="information">A place that needn't be in the list.</param>
    public void SetInformation(string desc, bool isSetParent = false, Transform? tf = null, Camera? camera = null, SceneObjectInformation? information = null) =>
        Put(desc, isSetParent, tf, camera, information, isLocal: false);

    public void SetLocalInformation(string desc, bool isSetParent = false, Transform? tf = null, Camera? camera = null, SceneObjectInformation? information = null) =>
        Put(desc, isSetParent, tf, camera, information, isLocal: true);

    void Put(string desc, bool isSetParent, Transform? target, Camera? camera, SceneObjectInformation? place, bool isLocal)
    {
        place ??= GetInformation(desc);
        if (place is null) return;
        if (target == null) target = Transform;
        if (isSetParent && place._parent != null) target.SetParent(place._parent);
        if (isLocal)
        {
            target.LocalPosition = place._localPosition;
            target.LocalRotation = place._localRotation;
        }
        else
        {
            target.Position = place._position;
            target.Rotation = place._rotation;
        }
        target.LocalScale = place._localScale;
        if (place._camera != null) place.Set(camera != null ? camera : place._camera);
    }
}
