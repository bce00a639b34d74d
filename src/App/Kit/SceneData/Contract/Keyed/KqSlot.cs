/*
 * Stores one value of a chosen kind, with holders for the types side by side. Holder picks the
 * field that belongs to kqAutoSetBehaviourDataEnum, and both Value and Set go through it, so a
 * write is seen by later reads as long as the kind stays. A new kind needs its enum member, a
 * holder field and an arm in Holder.
 */
namespace Lumetto.CodingTools;

/// <summary>A value of one of many kinds: it has room for each, and only that of its kind counts.</summary>
[Serializable]
public abstract class KqSlot
{
    /// <summary>For the author.</summary>
    public string tips = "";
    /// <summary>
    /// Begins as SceneObject, the enum's first member. Changing it moves no value: an Int slot set
    /// to 5 reads as 0 once it is Float, if that holder is untouched, and as 5 again when it is
    /// back to Int.
    /// </summary>
    public KqAutoSetBehaviourDataEnum kqAutoSetBehaviourDataEnum;

    /// <summary>
    /// Made with the slot, like the holders below, so that Holder has an object to give for the
    /// chosen kind even before anything was set.
    /// </summary>
    public KqIntData kqIntData = new();
    public KqLongData kqLongData = new();
    public KqFloatData kqFloatData = new();
    public KqDoubleData kqDoubleData = new();
    public KqStringData kqStringData = new();
    public KqBoolData kqBoolData = new();
    public KqSceneObjectData kqSceneObjectData = new();
    public KqTransformData kqTransformData = new();
    public KqTextureData kqTextureData = new();
    public KqSpriteData kqSpriteData = new();
    public KqColorData kqColorData = new();
    public KqAudioClipData kqAudioClipData = new();
    public KqAnimationCurveData kqAnimationCurveData = new();
    public KqCameraData kqCameraData = new();
    public KqCanvasData kqCanvasData = new();
    public KqRectTransformData kqRectTransformData = new();
    public KqAnimatorData kqAnimatorData = new();
    public KqMaterialData kqMaterialData = new();
    public KqMeshRendererData kqMeshRendererData = new();
    public KqSkinnedMeshRendererData kqSkinnedMeshRendererData = new();
    public KqImageData kqImageData = new();
    public KqTexture2DData kqTexture2DData = new();
    public KqShaderData kqShaderData = new();
    public KqVector3Data kqVector3Data = new();

    /// <summary>
    /// Throws for a number that no enum member has, such as 21, so both Value and Set fail for such
    /// a slot.
    /// </summary>
    KqHolder Holder => kqAutoSetBehaviourDataEnum switch
    {
        KqAutoSetBehaviourDataEnum.SceneObject => kqSceneObjectData,
        KqAutoSetBehaviourDataEnum.Int => kqIntData,
        KqAutoSetBehaviourDataEnum.Float => kqFloatData,
        KqAutoSetBehaviourDataEnum.String => kqStringData,
        KqAutoSetBehaviourDataEnum.Transform => kqTransformData,
        KqAutoSetBehaviourDataEnum.RectTransform => kqRectTransformData,
        KqAutoSetBehaviourDataEnum.Bool => kqBoolData,
        KqAutoSetBehaviourDataEnum.Texture => kqTextureData,
        KqAutoSetBehaviourDataEnum.Texture2D => kqTexture2DData,
        KqAutoSetBehaviourDataEnum.Material => kqMaterialData,
        KqAutoSetBehaviourDataEnum.Sprite => kqSpriteData,
        KqAutoSetBehaviourDataEnum.Image => kqImageData,
        KqAutoSetBehaviourDataEnum.Color => kqColorData,
        KqAutoSetBehaviourDataEnum.Animator => kqAnimatorData,
        KqAutoSetBehaviourDataEnum.AudioClip => kqAudioClipData,
        KqAutoSetBehaviourDataEnum.Camera => kqCameraData,
        KqAutoSetBehaviourDataEnum.Canvas => kqCanvasData,
        KqAutoSetBehaviourDataEnum.MeshRenderer => kqMeshRendererData,
        KqAutoSetBehaviourDataEnum.SkinnedMeshRenderer => kqSkinnedMeshRendererData,
        KqAutoSetBehaviourDataEnum.Shader => kqShaderData,
        KqAutoSetBehaviourDataEnum.Vector3 => kqVector3Data,
        _ => throw new InvalidOperationException("类型不存在"),
    };

    /// <summary>
    /// Value types come back boxed as their exact type, which is what
    /// KqSingleSetBehaviourData.GetValue compares with T.
    /// </summary>
    public object? Value() => Holder.Content;

    /// <summary>Throws if the value is of another type.</summary>
    internal void Set(object? value) => Holder.Content = value;

    /// <summary>
    /// Int, Float, String and Bool become C# keywords, such as "int"; other kinds keep their names,
    /// such as "Texture2D". An undefined number gives a text here, not the exception that Holder
    /// throws.
    /// </summary>
    public string GetValueType() => kqAutoSetBehaviourDataEnum switch
    {
        KqAutoSetBehaviourDataEnum.Int or KqAutoSetBehaviourDataEnum.Float or KqAutoSetBehaviourDataEnum.String or KqAutoSetBehaviourDataEnum.Bool
            => kqAutoSetBehaviourDataEnum.ToString().ToLowerInvariant(),
        var kind => Enum.IsDefined(kind) ? kind.ToString() : "类型不存在",
    };
}
