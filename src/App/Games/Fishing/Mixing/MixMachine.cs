using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>
/// The mixer: as long as its button is held it kneads, and then it spits out bait. After a few presses it goes on by
/// itself, for hands that can't hold.
/// </summary>
public sealed class MixMachine : Singleton<MixMachine>, IPointerDown, IPointerUp
{
    const string button = "搅拌按钮";

    /// <summary>Reaches from the button over the bowl, in the button's own units.</summary>
    const float wholeMixer = 2.2f;

    /// <summary>Seconds of kneading until it is dough.</summary>
    const float kneading = 3;

    /// <summary>How long dough becomes bait, in sixtieths of a second, and when each ball comes.</summary>
    const int baking = 110;
    static readonly int[] ballsAt = [5, 35, 70, 105];

    /// <summary>Presses after which it needs no holding.</summary>
    const int patience = 4;

    /// <summary>Where a ball comes out, and where the four end up on the tray.</summary>
    public Transform? _createStoshPos;
    public Transform[] _slumpStoshpos = new Transform[4];
    public Transform? machineBlade;
    public ParticleSystem? SmokingEffect;
    public SceneObject? MixEffect, clickEffect, machinelightEffect;

    /// <summary>A ring that shows how far it is.</summary>
    public SceneObject? _mixcircuit;
    [NotAuthored] public Animator? mixMachine;
    public SceneObject? flour, dough, water;

    /// <summary>Where a finger shows to press.</summary>
    public Transform? machineBtntippos;
    [NotAuthored] public bool canAddtime, isAuto, isClick = true;

    /// <summary>Seconds that it has kneaded so far.</summary>
    [NotAuthored] public float pressTime;
    [NotAuthored] public int clickCount;

    /// <summary>Sixtieths of a second since it became dough.</summary>
    [NotAuthored] public float createTime;
    [NotAuthored] public float mixeffecttime = 10;

    /// <summary>The balls by colour: green, red, yellow and white.</summary>
    public SceneObject[] Fishstosh = new SceneObject[4];
    [NotAuthored] public List<SceneObject> stoshList = [];

    /// <summary>Where the tray is shown. Its children are a firework for green, yellow, white and red.</summary>
    public Transform? stoshShow;

    SceneObject? _stoshitem;
    Material ring = null!, targetwaterMaterial = null!;

    bool IsOn => canAddtime || isAuto;
    static bool IsItsTurn => MixingStoshControl.Instance.mixstoshSection == MixStoshSection.完成 && FishGameControl.currentGamestate == FishGameState.搅拌;
    static Transform Hand => FishBoardDrag.Instance.HandPieces!;

    public void Init() { }
    public void ShowclickEffect() => clickEffect!.Active = true;

    /// <summary>All is in and the camera is there: now a finger anywhere on the mixer presses the button. If none does, it glints.</summary>
    public void ShowTipclick()
    {
        var touched = Transform.Find(button)!.Object.Get<SphereCollider>()!;
        (touched.Center, touched.Radius) = (Vector3.UnitY, wholeMixer);
        CallLater(nameof(ShowclickEffect), 5);
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!IsItsTurn || isAuto || !isClick || pointer.Hit.Object?.Name != button) return;
        ShowclickEffect();
        if (!FishGameControl.isFirst) Fishtip.Instance.clickExit();
        water!.Get<Renderer>()!.Enabled = false;
        mixeffecttime = 0;
        ring.SetFloat("_AlphaB", 0);
        mixMachine!.Play("震动", normalizedTime: 0);
        this.InvokeWaitForSeconds(Start, 0.01f);
        canAddtime = true;
        clickCount++;
        CancelCalls(nameof(ShowclickEffect));
    }

    /// <summary>A finger that has slid off the button leaves it running.</summary>
    public void OnPointerUp(PointerEvent pointer)
    {
        if (!IsItsTurn || isAuto || !isClick || !canAddtime || pointer.Hit.Object?.Name != button) return;
        water!.Get<Renderer>()!.Enabled = true;
        if (clickCount > patience)
        {
            (isAuto, isClick) = (true, false);
            ShowWork(true);
            return;
        }
        this.CancleInvokeAllWait();
        AudioManager.PlaySound(Sounds.MixerStops);
        CallLater(nameof(ShowclickEffect), 3);
        mixMachine!.CrossFade("idle", 0.1f);
        ShowWork(false);
        clickEffect!.Active = false;
        canAddtime = false;
        if (createTime >= baking) return;
        if (stoshList.Count >= 4) OnComplete();
        else this.InvokeWaitForSeconds(static () => AudioManager.StopSound(Sounds.MixerRuns), 0.1f);
    }

    public void OnComplete()
    {
        CancelCalls(nameof(ShowclickEffect));
        this.InvokeWaitForSeconds(static () => AudioManager.StopSound(Sounds.MixerRuns), 0.1f);
        AudioManager.PlaySound(Sounds.MixerStops);
        ShowWork(false);
        isClick = canAddtime = isAuto = false;
        FishUImessage.Instance.ShowBackButton(false);
        ring.SetFloat("_AlphaB", 1);
        flour!.Active = water!.Active = Hand.Object.Active = false;
        mixMachine!.CrossFade("idle", 0.1f);
        clickEffect!.Active = false;
        this.InvokeWaitForSeconds(ShowBait, 1);
    }

    public void ProduceStosh()
    {
        CreateStosh();
        if (_stoshitem == null)
        {
            Log.Error($"There is no bait for {MakeFoodcontrol.selectColor}");
            return;
        }
        var slot = _slumpStoshpos[stoshList.Count];
        var ball = _stoshitem.Copy(_createStoshPos!.Position);
        ball.Active = true;
        ball.Transform.SetParent(slot);
        ball.Transform.JumpTo(slot.Position, 0.12f, 0.5f).OnEnd(() => ball.Transform.Rotation = slot.Rotation);
        stoshList.Add(ball);
        AudioManager.PlaySound(Sounds.BaitPops);
    }

    public IEnumerator LoadScene() => SceneChange.To("Scene_Fishing");

    /// <summary>Turns the three colours of the food into the one of the bait. After that it stays.</summary>
    public void CreateStosh()
    {
        if (StoshColor.stoshtable[MakeFoodcontrol.selectColor ?? ""] is not { } found) return;
        string color = found is "绿" or "黄" or "白" ? (string)found : "红";
        MakeFoodcontrol.selectColor = color;
        _stoshitem = Fishstosh[BaitColors.IndexOf(color)];
    }

    protected override void OnStarted()
    {
        mixMachine = GetInChildren<Animator>();
        isClick = true;
        ring = _mixcircuit!.Get<Renderer>()!.Material;
        targetwaterMaterial = water!.Get<Renderer>()!.Material;
        ring.SetFloat("_AlphaB", 1);
        ShowDone(0);
    }

    protected override void OnFrame()
    {
        if (!IsItsTurn) return;
        if (!IsOn)
        {
            if (mixeffecttime < 1) ring.SetFloat("_AlphaB", mixeffecttime = MathF.Min(1, mixeffecttime + Time.Delta));
        }
        else if (pressTime < kneading) Knead();
        else Bake();
    }

    protected override void OnLateFrame() => machineBlade!.LocalRotation = flour!.Transform.LocalRotation;

    void Start()
    {
        ShowWork(true);
        AudioManager.PlaySound(Sounds.MixerStarts);
        this.InvokeWaitForSeconds(static () => AudioManager.PlaySound(Sounds.MixerRuns, loop: true), 0.5f);
    }

    void ShowWork(bool show)
    {
        if (show) SmokingEffect!.Play();
        else SmokingEffect!.Stop();
        MixEffect!.Active = machinelightEffect!.Active = show;
    }

    /// <summary>The ring's picture is stretched from its half to the whole.</summary>
    void ShowDone(float share) => ring.SetTextureScale("_MainTex", new(1, float.Lerp(0.5f, 1, share)));

    /// <summary>The flour goes under, the food gets small, and the dough grows.</summary>
    void Knead()
    {
        pressTime = MathF.Min(kneading, pressTime + Time.Delta);
        float share = pressTime / kneading;
        Transform heap = flour!.Transform, lump = dough!.Transform;
        heap.LocalScale = new(float.Lerp(1, 0.1f, pressTime * 0.25f));
        heap.Turn(new(0, 50 * Time.Delta, 0));
        targetwaterMaterial.SetFloat("_high", 0.2f * (1 - share));
        _mixcircuit!.Transform.LocalEuler = _mixcircuit.Transform.LocalEuler with { Y = heap.LocalEuler.Y * 6 };
        ShowDone(share);
        lump.LocalScale = new(share);
        lump.LocalRotation = heap.LocalRotation;
        foreach (var piece in FishBoardDrag.Instance.foodPieces)
            if (piece.Transform.Parent != heap) piece.Transform.SetParent(heap);
        Hand.LocalScale = new(float.Lerp(1, 0.03f, share));
    }

    void Bake()
    {
        float before = createTime;
        createTime = MathF.Min(baking, createTime + 60 * Time.Delta);
        dough!.Transform.LocalScale = new(float.Lerp(1.1f, 0, createTime / baking));
        dough.Transform.Turn(new(0, 50 * Time.Delta, 0));
        foreach (int moment in ballsAt)
            if (before < moment && createTime >= moment) ProduceStosh();
        if (createTime >= baking) OnComplete();
    }

    void ShowBait()
    {
        AudioManager.PlaySound(Sounds.ShowBait);
        var tray = _slumpStoshpos[0].Parent!;
        tray.RotateTo(stoshShow!.Rotation, 1);
        tray.ScaleTo(stoshShow.LocalScale, 1);
        tray.MoveTo(stoshShow.Position, 1).OnEnd(() =>
        {
            int firework = Array.IndexOf(["绿", "黄", "白", "红"], MakeFoodcontrol.selectColor);
            if (firework >= 0) stoshShow[firework].Object.Get<ParticleSystem>()!.Play();
            MixingStoshControl.Instance.showMask!.Active = true;
            AudioManager.PlayVoiceForDescription(Voices.BaitIsReady, Leave);
        });
    }

    void Leave()
    {
        FishGameControl.Instance.backBtn!.IsInteractable = false;
        StartRoutine(LoadScene());
    }
}
