/*
 * Declares a closed holder class for each type of value, so that a class such as KqSlot can have a
 * typed field for it and still read and write through KqHolder.Content. Each class hands its value
 * to KqDataBase, which stores it and checks the type on writing. The constructor without
 * parameters decides what an empty holder has.
 */
namespace Lumetto.CodingTools;

// The holders under the names that scripts know, each with what an empty one holds.

public sealed class KqIntData(int value) : KqDataBase<int>(value) { public KqIntData() : this(0) { } }
public sealed class KqLongData(long value) : KqDataBase<long>(value) { public KqLongData() : this(0) { } }
/// <summary>
/// Content takes a boxed float and converts nothing: setting the int 1 throws InvalidCastException
/// with "Int32 is no Single" and leaves Value as it was.
/// </summary>
public sealed class KqFloatData(float value) : KqDataBase<float>(value) { public KqFloatData() : this(0) { } }
public sealed class KqDoubleData(double value) : KqDataBase<double>(value) { public KqDoubleData() : this(0) { } }
/// <summary>
/// Begins with "" and not null, so an untouched String slot reads as an empty text. Null can still
/// be written, since default(string) is null.
/// </summary>
public sealed class KqStringData(string value) : KqDataBase<string>(value) { public KqStringData() : this("") { } }
public sealed class KqBoolData(bool value) : KqDataBase<bool>(value) { public KqBoolData() : this(false) { } }
/// <summary>
/// Null is both the empty value and one that Content takes, so writing null empties the holder
/// again.
/// </summary>
public sealed class KqSceneObjectData(SceneObject? value) : KqDataBase<SceneObject?>(value) { public KqSceneObjectData() : this(null) { } }
public sealed class KqTransformData(Transform? value) : KqDataBase<Transform?>(value) { public KqTransformData() : this(null) { } }
public sealed class KqTextureData(Texture? value) : KqDataBase<Texture?>(value) { public KqTextureData() : this(null) { } }
public sealed class KqTexture2DData(Texture2D? value) : KqDataBase<Texture2D?>(value) { public KqTexture2DData() : this(null) { } }
public sealed class KqSpriteData(Sprite? value) : KqDataBase<Sprite?>(value) { public KqSpriteData() : this(null) { } }
/// <summary>
/// A value type has no null to fall back on: writing null to Content throws, with "null is no
/// Color".
/// </summary>
public sealed class KqColorData(Color value) : KqDataBase<Color>(value) { public KqColorData() : this(default) { } }
public sealed class KqAudioClipData(AudioClip? value) : KqDataBase<AudioClip?>(value) { public KqAudioClipData() : this(null) { } }
public sealed class KqAnimationCurveData(AnimationCurve? value) : KqDataBase<AnimationCurve?>(value) { public KqAnimationCurveData() : this(null) { } }
public sealed class KqCameraData(Camera? value) : KqDataBase<Camera?>(value) { public KqCameraData() : this(null) { } }
public sealed class KqCanvasData(Canvas? value) : KqDataBase<Canvas?>(value) { public KqCanvasData() : this(null) { } }
public sealed class KqRectTransformData(RectTransform? value) : KqDataBase<RectTransform?>(value) { public KqRectTransformData() : this(null) { } }
public sealed class KqMeshRendererData(MeshRenderer? value) : KqDataBase<MeshRenderer?>(value) { public KqMeshRendererData() : this(null) { } }
public sealed class KqSkinnedMeshRendererData(SkinnedMeshRenderer? value) : KqDataBase<SkinnedMeshRenderer?>(value) { public KqSkinnedMeshRendererData() : this(null) { } }
public sealed class KqImageData(Image? value) : KqDataBase<Image?>(value) { public KqImageData() : this(null) { } }
public sealed class KqAnimatorData(Animator? value) : KqDataBase<Animator?>(value) { public KqAnimatorData() : this(null) { } }
public sealed class KqMaterialData(Material? value) : KqDataBase<Material?>(value) { public KqMaterialData() : this(null) { } }
public sealed class KqShaderData(Shader? value) : KqDataBase<Shader?>(value) { public KqShaderData() : this(null) { } }
/// <summary>
/// An empty one holds default(Vector3). Writing a Vector2 to it throws, as the type check makes no
/// conversion.
/// </summary>
public sealed class KqVector3Data(Vector3 value) : KqDataBase<Vector3>(value) { public KqVector3Data() : this(default) { } }
public sealed class KqVector2Data(Vector2 value) : KqDataBase<Vector2>(value) { public KqVector2Data() : this(default) { } }
public sealed class KqTextAssetData(TextAsset? value) : KqDataBase<TextAsset?>(value) { public KqTextAssetData() : this(null) { } }
public sealed class KqRichTextData(RichTextLabel? value) : KqDataBase<RichTextLabel?>(value) { public KqRichTextData() : this(null) { } }
