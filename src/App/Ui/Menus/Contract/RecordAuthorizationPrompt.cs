/*
 * Puts a guide for the microphone setting under its own object, in the Chinese script picked by
 * the app's language. Showing loads and copies the guide; hiding destroys the copy. A tap on the
 * prompt's own object hides it and then runs the action that Init stored.
 */
using Lumetto;
using Lumetto.Yiro;

/// <summary>Shows parents how to let the app use the microphone. A tap beside the guide closes it.</summary>
public class RecordAuthorizationPrompt : Component, IPointerClick
{
    SceneObject? recordAuthorizationPromptGO;
    Action? clickBackAction;

    public void Init(Action? action) => clickBackAction = action;

    public void SetRecordAuthorizationPromptVisible(bool isVisible)
    {
        DebugBuild.Log($"{recordAuthorizationPromptGO != null}--------RecordAuthorizationPrompt-----speech麦克风权限引导------------{isVisible}");
        if (!isVisible)
        {
            recordAuthorizationPromptGO?.Destroy();
            recordAuthorizationPromptGO = null;
        }
        Object.Active = isVisible;
        // A second call to show keeps the copy that is there.
        if (!isVisible || recordAuthorizationPromptGO != null) return;
        string language = BasicEntryInternalExt.GetLanguage() == "zht" ? "繁体" : "简体";
        // Without the resource the object stays active, but gets no guide.
        if (Resources.Load<SceneObject>("麦克风权限设置/安卓开启麦克风权限引导" + language) is not { } guide) return;
        recordAuthorizationPromptGO = guide.Copy(Transform);
        ((RectTransform)recordAuthorizationPromptGO.Transform).CopyFrom((RectTransform)guide.Transform);
    }

    public void StoryRecordSizeReset() => ((RectTransform)Transform).SizeDelta = new(768, 384);

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Pressed != Object) return;
        // Hidden first, so the action may show it again.
        SetRecordAuthorizationPromptVisible(false);
        clickBackAction?.Invoke();
    }
}
