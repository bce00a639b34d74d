/*
 * Makes a scene object a button in one call, adding a new SceneObjectButtonize without looking for
 * an existing one.
 */
namespace Lumetto.Yiro;

public static class SceneObjectButtonizeExtension
{
    /// <inheritdoc cref="SceneObjectButtonize.OnInitial"/>
    public static void Buttonize(this SceneObject obj, float intervalTime, SimpleAnimationData? animData, string audioKey) =>
        obj.Add<SceneObjectButtonize>().OnInitial(intervalTime, animData, audioKey);
}
