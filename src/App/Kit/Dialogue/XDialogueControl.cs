using Lumetto.Framework.Extension;
using Lumetto.Yiro;
using X_Basic;

namespace Lumetto.Zorbly.X;

/// <summary>
/// A conversation between the finch and its pet. Each line is spoken while its words appear, and the next one follows.
/// A child who has heard it before may tap to go on, or skip it all.
/// </summary>
public partial class XDialogueControl : Singleton<XDialogueControl>
{
    const string seen = "HasShowDialog";

    /// <summary>Between two lines, in seconds.</summary>
    const float pause = 0.5f;

    /// <summary>For a line without a voice.</summary>
    const float silentLine = 2;

    /// <summary>Under which it is remembered that the child has heard it.</summary>
    public string _gameName = "";

    /// <summary>The panel, with a box for each of the two.</summary>
    public SceneObject _dialogue = null!;

    /// <summary>Templates of the two, as they stand in their boxes.</summary>
    public SceneObject? _fenfenActionPrefab, _chongwuActionPrefab;
    public bool _isOpenSkip = true;
    public List<DialogueContent> _dialogueContentList = [];

    Speaker finch = null!, pet = null!;
    SceneObject? _skipButton, _renderCharacterGO;
    Action? _complete;
    int _playIndex;

    /// <summary>Begins with the first line, also in place of a conversation that is going on.</summary>
    /// <param name="complete">Called at the end.</param>
    public void StartDialogue(Action? complete)
    {
        if (BasicEntryInternalExt.IsChannelInternational())
        {
            this.InvokeWaitForEndOfFrame(complete);
            return;
        }
        Quiet();
        _complete = complete;
        _dialogue.Active = true;
        UnificationUtility.SetDialogueMaskAlpha(_dialogue.Transform.Find("半透明遮罩")?.Object);
        SetStage();
        _playIndex = 0;
        PlayDialogueContent(null);
    }

    /// <summary>Shows the next line, or ends after the last.</summary>
    /// <param name="pointer">For callers.</param>
    public void PlayDialogueContent(PointerEvent? pointer)
    {
        Quiet();
        if (_playIndex >= _dialogueContentList.Count)
        {
            EndDialogue();
            return;
        }
        var line = _dialogueContentList[_playIndex++];
        line._playTime = line._audioClip != null ? line._audioClip.Length : silentLine;
        XSoundControl.Instance?.PlayVoice(line._audioClip);
        this.InvokeWaitForSeconds(() => PlayDialogueContent(null), line._playTime + pause);
        finch.Box.Active = pet.Box.Active = false;
        if (line._roleType == RoleType.芬克) finch.Say(line);
        else if (line._roleType == RoleType.宠物) pet.Say(line);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        finch = new(_dialogue, "芬克");
        pet = new(_dialogue, "宠物");
        _skipButton = _dialogue.Transform.Find("跳过")?.Object;
        if (_skipButton != null)
        {
            _skipButton.Active = false;
            CommonUtility.ReplaceBtn(_skipButton.Get<Image>(), "跳过按钮", isAutoSize: true);
        }
        if (_isOpenSkip && StreamPrefs.GetBool(seen + _gameName))
        {
            if (_skipButton != null)
            {
                _skipButton.Active = true;
                MyEventTriggerListener.Get(_skipButton).onClick = SkipDialogue;
            }
            MyEventTriggerListener.Get(_dialogue).onClick = PlayDialogueContent;
        }
        _dialogue.Active = false;
    }

    protected override void OnDestroyed()
    {
        ClearStage();
        base.OnDestroyed();
    }

    void SkipDialogue(PointerEvent pointer)
    {
        XSoundManager.Main.PlayFromResource("Audios/Sound/", "sfxQVOX00001");
        EndDialogue();
    }

    void EndDialogue()
    {
        Quiet();
        ClearStage();
        _dialogue.Active = false;
        if (_isOpenSkip && _gameName == "") Log.Error("请设置DialogueControl类上的游戏名");
        else if (_isOpenSkip)
        {
            StreamPrefs.SetBool(seen + _gameName, true);
            StreamPrefs.Save();
        }
        Resources.UnloadUnused();
        var complete = _complete;
        _complete = null;
        if (complete is null) return;
        DebugBuild.Log("跳过后的行为");
        complete();
    }

    /// <summary>Ends what is being said, and what would follow.</summary>
    void Quiet()
    {
        StopAllRoutines();
        XSoundControl.Instance?.DestroyAllSound(SoundType.人声);
        finch.Quiet();
        pet.Quiet();
    }
}
