/*
 * Holds a scene as plain data: a level name and a flat list of objects that refer to their parents
 * by name. The nested structs copy their numbers to and from Vector3 and Quaternion through
 * implicit conversions, component by component.
 */
namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>What a <see cref="SceneConfig"/> holds. Its field names are the file's.</summary>
public class SceneConfigData
{
    public string LevelName = "";
    public List<SceneObjectData> SceneObjects = [];

    public class SceneObjectData
    {
        public string AssetName = "";
        /// <summary>
        /// These are structs, so values left unset are zeros: a Scale of 0, and a Rotation that
        /// isn't the identity (0, 0, 0, 1).
        /// </summary>
        public VectorData Position, Scale;
        public RotationData Rotation;
        public string ParentName = "";
    }

    public struct VectorData
    {
        public float x, y, z;

        public static implicit operator Vector3(VectorData data) => new(data.x, data.y, data.z);
        public static implicit operator VectorData(Vector3 vector) => new() { x = vector.X, y = vector.Y, z = vector.Z };
    }

    public struct RotationData
    {
        public float x, y, z, w;

        public static implicit operator Quaternion(RotationData data) => new(data.x, data.y, data.z, data.w);
        public static implicit operator RotationData(Quaternion rotation) => new() { x = rotation.X, y = rotation.Y, z = rotation.Z, w = rotation.W };
    }
}
