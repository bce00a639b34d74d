namespace Lumetto.CodingTools;

/// <summary>Something to drag to its place. It comes in on a panel from the right.</summary>
public class DragInteractive : LittleInteractivBase
{
    const float Aside = 680;    // where the panel comes from, in units of the screen
    const float Grown = 1.2f;   // size of the prop while it is held

    public Camera Camera = null!;
    public SceneObject Prop = null!;

    /// <summary>Where it belongs: seen from the camera, the prop has to cover it.</summary>
    public SceneObject Hit = null!;
    public string TipVoiceKey = "";

    /// <summary>Shows the way while the child doesn't touch it.</summary>
    public SceneObject? Hint;

    /// <summary>For the panel.</summary>
    public AudioClip? MoveSound;

    /// <summary>For the prop when it is taken.</summary>
    public AudioClip? ClickSound;

    /// <summary>Seconds between prompts.</summary>
    public float _timeInterval = 3.5f;

    [NotAuthored] public AudioClip? TipVoice;

    Vector3 _origin;
    bool _isDown;

    public override void Complete() => CompleteWith(TipVoice);

    protected override async void OnStarted()
    {
        var panel = (RectTransform)Transform;
        panel.AnchoredPosition = panel.AnchoredPosition with { X = Aside };
        Hit.Get<MeshRenderer>()?.Enabled = false;
        TipVoice = await GetVoiceAudioClip(TipVoiceKey);
        if (this == null) return;
        panel.AnchorXTo(0, 0.5f).OnEnd(Init);
        if (MoveSound != null) AudioManager.Ins.PlaySound(MoveSound);
    }

    public void Init()
    {
        Prop.OnDrag3D(Camera, OnDown, null, OnDragEnd).Enabled = true; // it may have been dragged to its place in an earlier visit
        StartRoutine(Prompt(TipVoiceKey, TipVoice, _timeInterval, _timeInterval, Pulse));
    }

    protected override void OnFrame() => Hint?.Active = !_isDown;

    void Pulse()
    {
        if (!_isDown) Prop.Transform.ScaleTo(Grown, 0.15f).Yoyo(6);
    }

    public void OnDown(DragEvent3D drag)
    {
        if (ClickSound != null) AudioManager.Ins.PlaySound(ClickSound);
        _isDown = true;
        Tweens.Of(drag.Transform).Complete(); // a prompt may be moving it
        _origin = drag.Transform.Position;
        drag.Transform.ScaleTo(Grown, 0.15f);
    }

    public void OnDragEnd(DragEvent3D drag)
    {
        Tweens.Of(drag.Transform).Kill();
        drag.Enabled = false;
        if (Hit.IsRayHit(Camera, drag.Transform.Position))
        {
            Complete();
            return;
        }
        drag.Transform.ScaleTo(1, 0.3f);
        drag.Transform.MoveTo(_origin, 0.3f).OnEnd(() =>
        {
            drag.Enabled = true;
            _isDown = false;
        });
    }
}
