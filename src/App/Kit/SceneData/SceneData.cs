/*
 * Holds a scene's named values in a public list of records for each type and reads them through
 * getters that call LabelledData.Find. A getter passes its list, a label or null, and the
 * element's name; Find joins label and name to a key and looks it up in a dictionary kept under
 * the getter's name. That dictionary is filled from the list on first use, and again when the two
 * counts differ. A key that isn't found is logged and reads as default. The editing methods of
 * LabelledData reach the same lists by reflection, so field names matter.
 */
namespace Lumetto.CodingTools;

/// <summary>
/// Typed values of a scene, each under a label and the name of an element. Each type has its records, two getters and
/// its kind of record, which begins with what a new one holds.
/// </summary>
public class SceneData : LabelledData
{
    /// <summary>
    /// Records finds this field by name: a SceneDataType that prints as Object leads to
    /// "ObjectDatas". The field must stay public and keep that name, or GetIndex gives -1 and
    /// AddValueData adds nothing. The same goes for the other lists.
    /// </summary>
    public List<ObjectData> ObjectDatas = [];
    /// <summary>
    /// Null stands for the first entry of LabelData. With LabelData "ui", "hud", GetObject("Icon")
    /// looks up "uiIcon" and doesn't go on to "hudIcon".
    /// </summary>
    public EngineObject? GetObject(string elementName) => Find(ObjectDatas, null, elementName);
    /// <summary>
    /// The label isn't checked against LabelData; only the joined key has to exist. A null label
    /// falls back to the first one, as in the getter above.
    /// </summary>
    public EngineObject? GetObject(string labelName, string elementName) => Find(ObjectDatas, labelName, elementName);
    /// <summary>
    /// AddValueData makes a record with Activator.CreateInstance and sets Key afterwards, so each
    /// record class needs its public constructor without parameters.
    /// </summary>
    public sealed class ObjectData(string key, EngineObject? value) : DataBase<EngineObject?>(key, value) { public ObjectData() : this("", null) { } }

    public List<IntData> IntDatas = [];
    /// <summary>
    /// Find gets this method's name through CallerMemberName. Both overloads are called GetInt, so
    /// they share one dictionary, and the error message shows "Int", the name without its first
    /// three letters.
    /// </summary>
    public int GetInt(string elementName) => Find(IntDatas, null, elementName);
    /// <summary>
    /// A key that isn't found gives 0, just like a stored 0; only the log shows the difference.
    /// </summary>
    public int GetInt(string labelName, string elementName) => Find(IntDatas, labelName, elementName);
    public sealed class IntData(string key, int value) : DataBase<int>(key, value) { public IntData() : this("", 0) { } }

    /// <summary>
    /// Keys need to be unique within one list, not across lists: "uiCount" may stand here and in
    /// IntDatas, since GetLong and GetInt have dictionaries of their own.
    /// </summary>
    public List<LongData> LongDatas = [];
    public long GetLong(string elementName) => Find(LongDatas, null, elementName);
    public long GetLong(string labelName, string elementName) => Find(LongDatas, labelName, elementName);
    public sealed class LongData(string key, long value) : DataBase<long>(key, value) { public LongData() : this("", 0) { } }

    public List<FloatData> FloatDatas = [];
    /// <summary>
    /// There is no conversion between lists. A number kept in IntDatas or DoubleDatas isn't found
    /// here, and the getter logs it and gives 0.
    /// </summary>
    public float GetFloat(string elementName) => Find(FloatDatas, null, elementName);
    public float GetFloat(string labelName, string elementName) => Find(FloatDatas, labelName, elementName);
    public sealed class FloatData(string key, float value) : DataBase<float>(key, value) { public FloatData() : this("", 0) { } }

    /// <summary>
    /// The list goes to Find as IReadOnlyList&lt;DataBase&lt;double&gt;&gt;, from which T is
    /// inferred. That works by covariance, which needs the record kinds to be classes.
    /// </summary>
    public List<DoubleData> DoubleDatas = [];
    public double GetDouble(string elementName) => Find(DoubleDatas, null, elementName);
    public double GetDouble(string labelName, string elementName) => Find(DoubleDatas, labelName, elementName);
    public sealed class DoubleData(string key, double value) : DataBase<double>(key, value) { public DoubleData() : this("", 0) { } }

    public List<StringData> StringDatas = [];
    /// <summary>
    /// Null means that the label or key is missing, while a record that was just added reads as "".
    /// </summary>
    public string? GetString(string elementName) => Find(StringDatas, null, elementName);
    public string? GetString(string labelName, string elementName) => Find(StringDatas, labelName, elementName);
    public sealed class StringData(string key, string value) : DataBase<string>(key, value) { public StringData() : this("", "") { } }

    public List<BoolData> BoolDatas = [];
    /// <summary>
    /// False is also the answer for a missing key, so a flag that must be on by default needs its
    /// record.
    /// </summary>
    public bool GetBool(string elementName) => Find(BoolDatas, null, elementName);
    public bool GetBool(string labelName, string elementName) => Find(BoolDatas, labelName, elementName);
    public sealed class BoolData(string key, bool value) : DataBase<bool>(key, value) { public BoolData() : this("", false) { } }

    public List<Vector2Data> Vector2Datas = [];
    public Vector2 GetVector2(string elementName) => Find(Vector2Datas, null, elementName);
    public Vector2 GetVector2(string labelName, string elementName) => Find(Vector2Datas, labelName, elementName);
    public sealed class Vector2Data(string key, Vector2 value) : DataBase<Vector2>(key, value) { public Vector2Data() : this("", default) { } }

    public List<Vector3Data> Vector3Datas = [];
    /// <summary>
    /// Different pairs can join to one key: label "a" with element "bc" and label "ab" with element
    /// "c" both give "abc". Two such records in a list make the filling of the dictionary throw
    /// ArgumentException.
    /// </summary>
    public Vector3 GetVector3(string elementName) => Find(Vector3Datas, null, elementName);
    public Vector3 GetVector3(string labelName, string elementName) => Find(Vector3Datas, labelName, elementName);
    public sealed class Vector3Data(string key, Vector3 value) : DataBase<Vector3>(key, value) { public Vector3Data() : this("", default) { } }

    public List<Vector4Data> Vector4Datas = [];
    public Vector4 GetVector4(string elementName) => Find(Vector4Datas, null, elementName);
    public Vector4 GetVector4(string labelName, string elementName) => Find(Vector4Datas, labelName, elementName);
    public sealed class Vector4Data(string key, Vector4 value) : DataBase<Vector4>(key, value) { public Vector4Data() : this("", default) { } }

    public List<GradientData> GradientDatas = [];
    public Gradient? GetGradient(string elementName) => Find(GradientDatas, null, elementName);
    public Gradient? GetGradient(string labelName, string elementName) => Find(GradientDatas, labelName, elementName);
    /// <summary>
    /// Each new record gets a Gradient of its own, whereas a missing key reads as null.
    /// </summary>
    public sealed class GradientData(string key, Gradient value) : DataBase<Gradient>(key, value) { public GradientData() : this("", new()) { } }

    public List<SceneObjectData> SceneObjectDatas = [];
    /// <summary>
    /// A record whose value was left empty gives null without a log entry, because its key is
    /// found; a missing key gives null and an error.
    /// </summary>
    public SceneObject? GetSceneObject(string elementName) => Find(SceneObjectDatas, null, elementName);
    public SceneObject? GetSceneObject(string labelName, string elementName) => Find(SceneObjectDatas, labelName, elementName);
    public sealed class SceneObjectData(string key, SceneObject? value) : DataBase<SceneObject?>(key, value) { public SceneObjectData() : this("", null) { } }

    public List<TransformData> TransformDatas = [];
    public Transform? GetTransform(string elementName) => Find(TransformDatas, null, elementName);
    public Transform? GetTransform(string labelName, string elementName) => Find(TransformDatas, labelName, elementName);
    public sealed class TransformData(string key, Transform? value) : DataBase<Transform?>(key, value) { public TransformData() : this("", null) { } }

    public List<TextureData> TextureDatas = [];
    public Texture? GetTexture(string elementName) => Find(TextureDatas, null, elementName);
    public Texture? GetTexture(string labelName, string elementName) => Find(TextureDatas, labelName, elementName);
    public sealed class TextureData(string key, Texture? value) : DataBase<Texture?>(key, value) { public TextureData() : this("", null) { } }

    /// <summary>
    /// The doubled D is needed: the type's name, Texture2D, is followed by "Datas". Texture2D
    /// values kept here aren't seen by GetTexture, which reads TextureDatas alone.
    /// </summary>
    public List<Texture2DData> Texture2DDatas = [];
    public Texture2D? GetTexture2D(string elementName) => Find(Texture2DDatas, null, elementName);
    public Texture2D? GetTexture2D(string labelName, string elementName) => Find(Texture2DDatas, labelName, elementName);
    public sealed class Texture2DData(string key, Texture2D? value) : DataBase<Texture2D?>(key, value) { public Texture2DData() : this("", null) { } }

    public List<SpriteData> SpriteDatas = [];
    public Sprite? GetSprite(string elementName) => Find(SpriteDatas, null, elementName);
    public Sprite? GetSprite(string labelName, string elementName) => Find(SpriteDatas, labelName, elementName);
    public sealed class SpriteData(string key, Sprite? value) : DataBase<Sprite?>(key, value) { public SpriteData() : this("", null) { } }

    public List<ColorData> ColorDatas = [];
    /// <summary>
    /// A missing key gives default(Color), not the white that a new record begins with.
    /// </summary>
    public Color GetColor(string elementName) => Find(ColorDatas, null, elementName);
    public Color GetColor(string labelName, string elementName) => Find(ColorDatas, labelName, elementName);
    public sealed class ColorData(string key, Color value) : DataBase<Color>(key, value) { public ColorData() : this("", Color.White) { } }

    public List<AudioClipData> AudioClipDatas = [];
    public AudioClip? GetAudioClip(string elementName) => Find(AudioClipDatas, null, elementName);
    public AudioClip? GetAudioClip(string labelName, string elementName) => Find(AudioClipDatas, labelName, elementName);
    public sealed class AudioClipData(string key, AudioClip? value) : DataBase<AudioClip?>(key, value) { public AudioClipData() : this("", null) { } }

    public List<AnimationCurveData> AnimationCurveDatas = [];
    public AnimationCurve? GetAnimationCurve(string elementName) => Find(AnimationCurveDatas, null, elementName);
    public AnimationCurve? GetAnimationCurve(string labelName, string elementName) => Find(AnimationCurveDatas, labelName, elementName);
    /// <summary>
    /// A new record begins with a usable curve instead of null, so a reader gets null only for a
    /// missing key or a value set to null.
    /// </summary>
    public sealed class AnimationCurveData(string key, AnimationCurve value) : DataBase<AnimationCurve>(key, value) { public AnimationCurveData() : this("", AnimationCurve.Linear(0, 0, 1, 1)) { } }

    public List<CameraData> CameraDatas = [];
    /// <summary>
    /// Without any entry in LabelData there is no label to fall back on: Find logs that, doesn't
    /// touch the dictionary and gives null.
    /// </summary>
    public Camera? GetCamera(string elementName) => Find(CameraDatas, null, elementName);
    public Camera? GetCamera(string labelName, string elementName) => Find(CameraDatas, labelName, elementName);
    public sealed class CameraData(string key, Camera? value) : DataBase<Camera?>(key, value) { public CameraData() : this("", null) { } }

    public List<CanvasData> CanvasDatas = [];
    public Canvas? GetCanvas(string elementName) => Find(CanvasDatas, null, elementName);
    public Canvas? GetCanvas(string labelName, string elementName) => Find(CanvasDatas, labelName, elementName);
    public sealed class CanvasData(string key, Canvas? value) : DataBase<Canvas?>(key, value) { public CanvasData() : this("", null) { } }

    /// <summary>
    /// A RectTransform is found here only if its record is in this list; one kept in TransformDatas
    /// is read with GetTransform.
    /// </summary>
    public List<RectTransformData> RectTransformDatas = [];
    public RectTransform? GetRectTransform(string elementName) => Find(RectTransformDatas, null, elementName);
    public RectTransform? GetRectTransform(string labelName, string elementName) => Find(RectTransformDatas, labelName, elementName);
    public sealed class RectTransformData(string key, RectTransform? value) : DataBase<RectTransform?>(key, value) { public RectTransformData() : this("", null) { } }

    public List<MeshRendererData> MeshRendererDatas = [];
    public MeshRenderer? GetMeshRenderer(string elementName) => Find(MeshRendererDatas, null, elementName);
    /// <summary>
    /// An empty label isn't null, so it doesn't fall back to the first one: GetMeshRenderer("",
    /// "Body") looks up "Body" itself.
    /// </summary>
    public MeshRenderer? GetMeshRenderer(string labelName, string elementName) => Find(MeshRendererDatas, labelName, elementName);
    public sealed class MeshRendererData(string key, MeshRenderer? value) : DataBase<MeshRenderer?>(key, value) { public MeshRendererData() : this("", null) { } }

    public List<SkinnedMeshRendererData> SkinnedMeshRendererDatas = [];
    public SkinnedMeshRenderer? GetSkinnedMeshRenderer(string elementName) => Find(SkinnedMeshRendererDatas, null, elementName);
    public SkinnedMeshRenderer? GetSkinnedMeshRenderer(string labelName, string elementName) => Find(SkinnedMeshRendererDatas, labelName, elementName);
    public sealed class SkinnedMeshRendererData(string key, SkinnedMeshRenderer? value) : DataBase<SkinnedMeshRenderer?>(key, value) { public SkinnedMeshRendererData() : this("", null) { } }

    public List<ImageData> ImageDatas = [];
    public Image? GetImage(string elementName) => Find(ImageDatas, null, elementName);
    public Image? GetImage(string labelName, string elementName) => Find(ImageDatas, labelName, elementName);
    public sealed class ImageData(string key, Image? value) : DataBase<Image?>(key, value) { public ImageData() : this("", null) { } }

    /// <summary>
    /// Records may be added or removed while the scene runs. If the dictionary has 3 entries and
    /// the list now 4, the next read clears it and fills it from the whole list.
    /// </summary>
    public List<RichTextLabelData> RichTextLabelDatas = [];
    public RichTextLabel? GetRichTextLabel(string elementName) => Find(RichTextLabelDatas, null, elementName);
    public RichTextLabel? GetRichTextLabel(string labelName, string elementName) => Find(RichTextLabelDatas, labelName, elementName);
    public sealed class RichTextLabelData(string key, RichTextLabel? value) : DataBase<RichTextLabel?>(key, value) { public RichTextLabelData() : this("", null) { } }

    public List<AnimatorData> AnimatorDatas = [];
    public Animator? GetAnimator(string elementName) => Find(AnimatorDatas, null, elementName);
    public Animator? GetAnimator(string labelName, string elementName) => Find(AnimatorDatas, labelName, elementName);
    public sealed class AnimatorData(string key, Animator? value) : DataBase<Animator?>(key, value) { public AnimatorData() : this("", null) { } }

    /// <summary>
    /// Spreadsheets have no list of their own: GetExcelData reads its JSON from the records here,
    /// so their keys share this list with other texts and must differ from them.
    /// </summary>
    public List<TextAssetData> TextAssetDatas = [];
    public TextAsset? GetTextAsset(string elementName) => Find(TextAssetDatas, null, elementName);
    public TextAsset? GetTextAsset(string labelName, string elementName) => Find(TextAssetDatas, labelName, elementName);
    public sealed class TextAssetData(string key, TextAsset? value) : DataBase<TextAsset?>(key, value) { public TextAssetData() : this("", null) { } }

    public List<ContentReferenceData> ContentReferenceDatas = [];
    /// <summary>
    /// Hands out the stored reference as it is; nothing is loaded here.
    /// </summary>
    public ContentReference? GetContentReference(string elementName) => Find(ContentReferenceDatas, null, elementName);
    public ContentReference? GetContentReference(string labelName, string elementName) => Find(ContentReferenceDatas, labelName, elementName);
    public sealed class ContentReferenceData(string key, ContentReference? value) : DataBase<ContentReference?>(key, value) { public ContentReferenceData() : this("", null) { } }

    public List<ContentReferenceSceneObjectData> ContentReferenceSceneObjectDatas = [];
    /// <summary>
    /// The whole method name is the dictionary's key, so these values don't mix with those of
    /// GetContentReference, although one name begins with the other.
    /// </summary>
    public ContentReferenceSceneObject? GetContentReferenceSceneObject(string elementName) => Find(ContentReferenceSceneObjectDatas, null, elementName);
    public ContentReferenceSceneObject? GetContentReferenceSceneObject(string labelName, string elementName) => Find(ContentReferenceSceneObjectDatas, labelName, elementName);
    public sealed class ContentReferenceSceneObjectData(string key, ContentReferenceSceneObject? value) : DataBase<ContentReferenceSceneObject?>(key, value) { public ContentReferenceSceneObjectData() : this("", null) { } }

    public List<MaterialData> MaterialDatas = [];
    public Material? GetMaterial(string elementName) => Find(MaterialDatas, null, elementName);
    /// <summary>
    /// Keys are compared letter by letter with their case, so "uiGlass" and "UiGlass" are two
    /// different records.
    /// </summary>
    public Material? GetMaterial(string labelName, string elementName) => Find(MaterialDatas, labelName, elementName);
    public sealed class MaterialData(string key, Material? value) : DataBase<Material?>(key, value) { public MaterialData() : this("", null) { } }

    public List<ShaderData> ShaderDatas = [];
    public Shader? GetShader(string elementName) => Find(ShaderDatas, null, elementName);
    public Shader? GetShader(string labelName, string elementName) => Find(ShaderDatas, labelName, elementName);
    public sealed class ShaderData(string key, Shader? value) : DataBase<Shader?>(key, value) { public ShaderData() : this("", null) { } }

    /// <summary>
    /// A further type follows the same pattern: a public list named after its SceneDataType member
    /// plus "Datas", two getters with one name that begins with Get, and a record class with a
    /// constructor without parameters. A getter name already used for another type would make Find
    /// cast the wrong dictionary and throw.
    /// </summary>
    public List<RuntimeAnimatorControllerData> RuntimeAnimatorControllerDatas = [];
    public RuntimeAnimatorController? GetRuntimeAnimatorController(string elementName) => Find(RuntimeAnimatorControllerDatas, null, elementName);
    public RuntimeAnimatorController? GetRuntimeAnimatorController(string labelName, string elementName) => Find(RuntimeAnimatorControllerDatas, labelName, elementName);
    public sealed class RuntimeAnimatorControllerData(string key, RuntimeAnimatorController? value) : DataBase<RuntimeAnimatorController?>(key, value) { public RuntimeAnimatorControllerData() : this("", null) { } }

    /// <summary>
    /// A missing text is logged by Find under TextAsset, since GetTextAsset is the caller there.
    /// The result is then a default ExcelData, whose SheetDatas is null, so check that before going
    /// through the sheets.
    /// </summary>
    public ExcelData GetExcelData(string elementName) => ReadExcel(GetTextAsset(elementName));
    /// <summary>
    /// The JSON is read again on each call, as only the TextAsset is kept in a dictionary; hold on
    /// to the result if it is needed often.
    /// </summary>
    public ExcelData GetExcelData(string labelName, string elementName) => ReadExcel(GetTextAsset(labelName, elementName));
}
