namespace Zorbly.Home;

/// <summary>Leads into the street of the stories when touched. Without one it isn't there, or does nothing but what it does anyway.</summary>
public sealed class WayToStreet : Component, IPointerDown
{
    public MainScene? Main;

    /// <summary>Only there to show the way.</summary>
    public bool IsSign;

    /// <summary>Fly off a sign that calls.</summary>
    public ParticleSystem? Sparks;
    public AudioClip? Call;

    /// <summary>Opens when the sign calls, and a friend looks out beside it.</summary>
    public HomeToy? Door;
    public Neighbour? Friend;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (IsSign) Transform.SpinBy(new(0, 360, 0), 0.5f).Ease(Ease.OutCubic);
        this.InvokeWaitForSeconds(Main!.ClickStreet, 0.5f); // for the touch to be answered first
    }

    /// <summary>Turns, swells and sparkles until it is noticed.</summary>
    public void Beckon()
    {
        Audio.Play(Call, 0.5f);
        Sparks?.Emit(12);
        Door?.Move();
        Friend?.Peep();
        Transform.SpinBy(new(0, 360, 0), 0.8f).Ease(Ease.InOutSine);
        Transform.ScaleTo(Transform.LocalScale * 1.45f, 0.35f).Ease(Ease.InOutSine).Yoyo(4);
    }

    protected override void OnStarted()
    {
        if (!IsSign) return;
        Object.Active = MainScene.HasStreet;
        Transform.LocalMoveYTo(Transform.LocalPosition.Y + 0.25f, 0.9f).Ease(Ease.InOutSine).Yoyo();
    }
}
