/// <summary>A thing of the world that follows the finger in the depth in which it was made, and knows where it was then.</summary>
public abstract class DraggedThing : Component
{
    [NotAuthored] public SceneObject? OriParent;
    [NotAuthored] public Vector3 OriPos, OriScale, OriLocalScale, OriLocalPos, OriLocalEuler;
    [NotAuthored] public Quaternion OriQuaternionRotation;
    [NotAuthored] public float Ori_Z;

    private protected static bool HasMoreFingersThan(int limit) => Input.Touches.Count > limit;

    protected override void OnCreated()
    {
        OriParent = Transform.Parent?.Object;
        OriPos = Transform.Position;
        OriScale = Transform.Scale;
        OriQuaternionRotation = Transform.Rotation;
        OriLocalScale = Transform.LocalScale;
        OriLocalPos = Transform.LocalPosition;
        OriLocalEuler = Transform.LocalEuler;
        Ori_Z = OriPos.Z;
    }

    private protected void Follow(PointerEvent pointer) => Follow(pointer.Position, pointer.Camera, Ori_Z);

    private protected void Follow(Vector2 finger, Camera? camera, float z)
    {
        if ((camera ?? Camera.Main) is { } eye) Transform.Position = XUtility.ScreenToWorldPos(finger, eye, z);
    }
}
