namespace Lumetto.CodingTools;

/// <summary>Something to drag to its place. It comes in on a panel from the right.</summary>
public class DragInteractive : LittleInteractivBase
{
    const float Aside = 680, Grown = 1.2f;
    const int Enough = 3; // touches after which the prop finds its place by itself

    public Camera Camera = null!;
    public SceneObject Prop = null!;

    /// <summary>Where it belongs: seen from the camera, the prop has to cover it.</summary>
    public SceneObject Hit = null!;
    public string TipVoiceKey = "";

    /// <summary>Shows the way while the child doesn't touch it.</summary>
    public SceneObject? Hint;

    /// <summary>For the panel, and for the prop when it is taken.</summary>
    public AudioClip? MoveSound, ClickSound;

    /// <summary>Seconds between prompts.</summary>
    public float _timeInterval = 3.5f;

    [NotAuthored] public AudioClip? TipVoice;

    Vector3 _origin;
    bool _isDown, _isReady, _isComplete;
    int _touches;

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
        _isReady = true;
        Prop.OnDrag3D(Camera, OnDown, null, OnDragEnd);
        StartRoutine(Prompt(TipVoiceKey, TipVoice, _timeInterval, _timeInterval, Pulse));
    }

    /// <summary>Small children tap before they drag: each touch makes the prop hop, and after some it hops to its place.</summary>
    protected override void OnFrame()
    {
        if (!_isReady || _isComplete) return;
        Hint?.Active = !Input.IsDown() && !_isDown;
        if (Input.WentDown()) _touches++;
        if (_isDown || Input.IsDown()) return;
        if (_touches >= Enough) StartRoutine(GoThere());
        else if (Input.WentUp() && !Tweens.IsTweening(Prop.Transform)) Prop.Transform.JumpTo(Prop.Transform.Position, 0.5f, 0.35f);
    }

    IEnumerator GoThere()
    {
        _isComplete = true;
        Hint?.Active = false;
        Prop.Get<DragEvent3D>()?.Enabled = false;
        Tweens.Of(Prop.Transform).Kill();
        if (MoveSound != null) AudioManager.Ins.PlaySound(MoveSound);
        yield return Prop.Transform.JumpTo(Hit.Transform.Position, 1, 0.7f);
        Complete();
    }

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
            _isComplete = true;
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
