/*
 * Gives typed reads and writes of a SceneObject's keyed values in one call. Each method first has
 * Data fetch the component; without one, a read gives default or null and a write does nothing.
 * GetSingleBehaviourData goes on to the component's own typed getter, which logs a type mismatch
 * and gives default. The getters named after a type go through One, and list reads end in
 * KeyedData.Values, where a mismatch throws. Nothing is cached here, so each call fetches the
 * component and searches its slots again.
 */
namespace Lumetto.CodingTools;

/// <summary>
/// Reaches an object's <see cref="KqSingleSetBehaviourData"/> from the object. What isn't there reads as nothing, or 0;
/// a value of another type is an error.
/// </summary>
public static class KqBehaviourDataExtension
{
    /// <summary>
    /// The stored value's run-time type must be exactly T. An Int slot of 5 read with T = float
    /// logs an error and gives 0, and an object of a derived type read by its base type gives null.
    /// </summary>
    public static T? GetSingleBehaviourData<T>(this SceneObject ga, string Key) => Data(ga) is { } data ? data.GetValue<T>(Key) : default;
    /// <summary>
    /// Null means that the component or the list is missing; a list that is there but has no
    /// elements comes back empty.
    /// </summary>
    public static List<T?>? GetSingleBehaviourListData<T>(this SceneObject ga, string Key) => Data(ga)?.GetListValue<T>(Key);
    /// <summary>
    /// A value that the slot can't take, such as 5L for an Int slot, is logged by SetValue and the
    /// old value stays. A missing key is logged too, and no slot is added for it.
    /// </summary>
    public static void SetSingleBehaviourData(this SceneObject ga, string Key, object? value) => Data(ga)?.SetValue(Key, value);

    public static SceneObject? GetSceneObjectSingleBehaviourData(this SceneObject ga, string Key) => One<SceneObject>(ga, Key);
    public static List<SceneObject?>? GetListSceneObjectSingleBehaviourData(this SceneObject ga, string Key) => Many<SceneObject>(ga, Key);
    /// <summary>
    /// A missing component, a missing key and a stored 0 all give 0; only the log tells them apart.
    /// </summary>
    public static int GetIntSingleBehaviourData(this SceneObject ga, string Key) => One<int>(ga, Key);
    public static List<int>? GetListIntSingleBehaviourData(this SceneObject ga, string Key) => Many<int>(ga, Key);
    /// <summary>
    /// The slot must be of kind Float: One unboxes, so an Int slot of 3 throws InvalidCastException
    /// here and doesn't become 3f.
    /// </summary>
    public static float GetFloatSingleBehaviourData(this SceneObject ga, string Key) => One<float>(ga, Key);
    public static List<float>? GetListFloatSingleBehaviourData(this SceneObject ga, string Key) => Many<float>(ga, Key);
    /// <summary>
    /// A new String slot reads as "", a missing key as null.
    /// </summary>
    public static string? GetStringSingleBehaviourData(this SceneObject ga, string Key) => One<string>(ga, Key);
    public static List<string?>? GetListStringSingleBehaviourData(this SceneObject ga, string Key) => Many<string>(ga, Key);
    public static RectTransform? GetRectTransformSingleBehaviourData(this SceneObject ga, string Key) => One<RectTransform>(ga, Key);
    public static List<RectTransform?>? GetListRectTransformSingleBehaviourData(this SceneObject ga, string Key) => Many<RectTransform>(ga, Key);
    public static bool GetBoolSingleBehaviourData(this SceneObject ga, string Key) => One<bool>(ga, Key);
    public static List<bool>? GetListBoolSingleBehaviourData(this SceneObject ga, string Key) => Many<bool>(ga, Key);
    public static Texture? GetTextureSingleBehaviourData(this SceneObject ga, string Key) => One<Texture>(ga, Key);
    public static List<Texture?>? GetListTextureSingleBehaviourData(this SceneObject ga, string Key) => Many<Texture>(ga, Key);
    public static Texture2D? GetTexture2DSingleBehaviourData(this SceneObject ga, string Key) => One<Texture2D>(ga, Key);
    public static List<Texture2D?>? GetListTexture2DSingleBehaviourData(this SceneObject ga, string Key) => Many<Texture2D>(ga, Key);
    public static Material? GetMaterialSingleBehaviourData(this SceneObject ga, string Key) => One<Material>(ga, Key);
    public static List<Material?>? GetListMaterialSingleBehaviourData(this SceneObject ga, string Key) => Many<Material>(ga, Key);
    public static Sprite? GetSpriteSingleBehaviourData(this SceneObject ga, string Key) => One<Sprite>(ga, Key);
    public static List<Sprite?>? GetListSpriteSingleBehaviourData(this SceneObject ga, string Key) => Many<Sprite>(ga, Key);
    public static Image? GetImageSingleBehaviourData(this SceneObject ga, string Key) => One<Image>(ga, Key);
    public static List<Image?>? GetListImageSingleBehaviourData(this SceneObject ga, string Key) => Many<Image>(ga, Key);
    public static Color GetColorSingleBehaviourData(this SceneObject ga, string Key) => One<Color>(ga, Key);
    public static List<Color>? GetListColorSingleBehaviourData(this SceneObject ga, string Key) => Many<Color>(ga, Key);
    public static Animator? GetAnimatorSingleBehaviourData(this SceneObject ga, string Key) => One<Animator>(ga, Key);
    public static List<Animator?>? GetListAnimatorSingleBehaviourData(this SceneObject ga, string Key) => Many<Animator>(ga, Key);
    public static AudioClip? GetAudioClipSingleBehaviourData(this SceneObject ga, string Key) => One<AudioClip>(ga, Key);
    public static List<AudioClip?>? GetListAudioClipSingleBehaviourData(this SceneObject ga, string Key) => Many<AudioClip>(ga, Key);
    public static Camera? GetCameraSingleBehaviourData(this SceneObject ga, string Key) => One<Camera>(ga, Key);
    public static List<Camera?>? GetListCameraSingleBehaviourData(this SceneObject ga, string Key) => Many<Camera>(ga, Key);
    public static Canvas? GetCanvasSingleBehaviourData(this SceneObject ga, string Key) => One<Canvas>(ga, Key);
    public static List<Canvas?>? GetListCanvasSingleBehaviourData(this SceneObject ga, string Key) => Many<Canvas>(ga, Key);
    public static MeshRenderer? GetMeshRendererSingleBehaviourData(this SceneObject ga, string Key) => One<MeshRenderer>(ga, Key);
    public static List<MeshRenderer?>? GetListMeshRendererSingleBehaviourData(this SceneObject ga, string Key) => Many<MeshRenderer>(ga, Key);
    public static SkinnedMeshRenderer? GetSkinnedMeshRendererSingleBehaviourData(this SceneObject ga, string Key) => One<SkinnedMeshRenderer>(ga, Key);
    public static List<SkinnedMeshRenderer?>? GetListSkinnedMeshRendererSingleBehaviourData(this SceneObject ga, string Key) => Many<SkinnedMeshRenderer>(ga, Key);
    public static Shader? GetShaderSingleBehaviourData(this SceneObject ga, string Key) => One<Shader>(ga, Key);
    public static List<Shader?>? GetListShaderSingleBehaviourData(this SceneObject ga, string Key) => Many<Shader>(ga, Key);
    public static Vector3 GetVector3SingleBehaviourData(this SceneObject ga, string Key) => One<Vector3>(ga, Key);
    public static List<Vector3>? GetListVector3SingleBehaviourData(this SceneObject ga, string Key) => Many<Vector3>(ga, Key);

    /// <summary>
    /// GetValue without a type argument is the one that KeyedData declares, so no exact type is
    /// asked for and the cast decides: derived objects pass, other types throw. The pattern fails
    /// on null, whether the component, the key or the value is missing, and default is returned.
    /// </summary>
    static T? One<T>(SceneObject thing, string key) => Data(thing)?.GetValue(key) is { } value ? (T)value : default;
    static List<T?>? Many<T>(SceneObject thing, string key) => Data(thing)?.GetListValue<T>(key);

    /// <summary>
    /// Logs the object's name when the component isn't there, so that callers can just pass the
    /// null on with ?. and need no message of their own.
    /// </summary>
    static KqSingleSetBehaviourData? Data(SceneObject thing)
    {
        var data = thing.Get<KqSingleSetBehaviourData>();
        if (data == null) Log.Error($"{thing.Name} has no {nameof(KqSingleSetBehaviourData)}");
        return data;
    }
}
