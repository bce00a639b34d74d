namespace Lumetto.Zorbly.X;

/// <summary>One line of a conversation.</summary>
[Serializable]
public class DialogueContent
{
    public RoleType _roleType;
    public string _textContent = "";
    public AudioClip? _audioClip;

    /// <summary>The animator's state while it speaks; empty for none.</summary>
    public string _speakActionName = "";

    /// <summary>Seconds; the clip's length once it speaks.</summary>
    [NotAuthored] public float _playTime;
}
