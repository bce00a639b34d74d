using Lumetto.CodingTools;
using Lumetto.Yiro.Lib;

namespace Zorbly.Street;

/// <summary>Leads from the street into another scene. The finch goes there first.</summary>
public sealed class StreetDoor : Component, IPointerDown
{
    public StreetWalk Walk = null!;

    /// <summary>The scene behind it.</summary>
    public string Scene = "";

    /// <summary>The project that it leads into, if that has scripts and content of its own.</summary>
    public string Project = "";

    /// <summary>There are films behind it.</summary>
    public bool HasFilms;

    /// <summary>Where the finch stops, so that it doesn't hide what is behind.</summary>
    public float Beside = 1.3f;

    /// <summary>The screen stays covered until that scene opens it.</summary>
    public bool OpensItself;
    public AudioClip? Sound, Cheer;

    /// <summary>What is behind it can be entered on this machine.</summary>
    public bool LeadsOn => !HasFilms || VideoPlayer.IsSupported;

    public float Stop => Transform.Position.X + Beside;

    bool isEntered;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (Walk.Meant(this, pointer.Position) is { } meant) meant.Open();
        else Walk.Follow(pointer.Position);
    }

    void Open()
    {
        if (isEntered) return;
        Audio.Play(Sound);
        Tweens.Of(Transform).Complete();
        Transform.ScaleTo(Transform.LocalScale * 1.08f, 0.15f).Yoyo(2);
        Walk.GoTo(Stop, Enter);
    }

    void Enter()
    {
        if (!LeadsOn)
        {
            Dance();
            return;
        }
        isEntered = true;
        Walk.Leave();
        NotificationManager<string, bool>.Ins.DispatchEvent(Lumetto.zorblyV2.NotificationEvent.GAME_SHOW_BACKBTN, false);
        if (Project == "") Road.To(Scene, OpensItself);
        else Road.ToProject(Project);
    }

    /// <summary>The finch and those who live here stand in for what can't be entered.</summary>
    void Dance()
    {
        Audio.Play(Cheer);
        Walk.Finch.PlayOnce("happy");
        foreach (var friend in Object.GetAllInChildren<Animator>())
            if (friend.LengthOf("happy") > 0) friend.PlayOnce("happy");
    }
}
