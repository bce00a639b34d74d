namespace Lumetto.CodingTools;

/// <summary>What a keyed slot holds. Scene files hold the numbers.</summary>
public enum KqAutoSetBehaviourDataEnum
{
    SceneObject, Int, Float, String, Transform, RectTransform, Bool, Texture, Texture2D, Material, Sprite, Image, Color,
    Animator, AudioClip, Camera, Canvas, MeshRenderer, SkinnedMeshRenderer, Shader, Vector3,
}
