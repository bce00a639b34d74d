namespace Lumetto.Zorbly.Mellowby;

/// <summary>A character's animation state, entered or left.</summary>
[Serializable]
public struct NpcAni
{
    public NpcType CurType;

    /// <summary>A state of the base layer.</summary>
    public string AniName;
    public bool IsEnter;
}
