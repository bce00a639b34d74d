/*
 * Tags a scene value with its type by a fixed number; members are grouped by kind, not sorted by
 * number.
 */
namespace Lumetto.CodingTools;

/// <summary>What a value of a <see cref="SceneData"/> is. Scene files hold the numbers.</summary>
public enum SceneDataType
{
    Null = 0,
    /// <summary>
    /// Numbers 0 to 33 are all taken, so a new member starts at 34.
    /// </summary>
    Int = 1, Float = 2, String = 6, SceneObject = 3, Transform = 4, RectTransform = 5, Bool = 7,
    Vector2 = 8, Vector3 = 9, Vector4 = 10,
    Texture = 11, Texture2D = 12, Material = 31, Sprite = 13, Image = 14, RichTextLabel = 15, Color = 16,
    Animator = 17, RuntimeAnimatorController = 33, AudioClip = 18, AnimationCurve = 19,
    Camera = 20, Canvas = 21, MeshRenderer = 22, SkinnedMeshRenderer = 23,
    Long = 24, Double = 25, Gradient = 26, Object = 27, TextAsset = 28,
    ContentReference = 29, ContentReferenceSceneObject = 30, Shader = 32,
}
