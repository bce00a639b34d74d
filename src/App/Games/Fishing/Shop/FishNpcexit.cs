using Zorbly.Fishing;

namespace Gofishing;

/// <summary>A customer who comes back: with an empty box that the child fills, and on the way home.</summary>
public sealed class FishNpcexit : Component
{
    public FishcustomerType custometype;

    /// <summary>The box with what the child caught.</summary>
    public SceneObject? yutong;
    public Transform[] fishpos = new Transform[3];

    /// <summary>What lies around the fish in the box.</summary>
    public SceneObject? BarrelAfishpos;

    /// <summary>Key of its thanks.</summary>
    public string successthank_audio1 = "";

    /// <summary>Their second sentence.</summary>
    public string successthank_audio2 = "";

    /// <summary>What it says to an empty box.</summary>
    public string zarofish_audio = "";

    /// <summary>What it says to too few fish.</summary>
    public string NoMeetAudio = "";
    public string walk_audio = "";

    /// <summary>Around a customer who got what it wished for.</summary>
    public ParticleSystem? Joy;

    /// <summary>Around one who got at least something.</summary>
    public ParticleSystem? Comfort;

    [NotAuthored] public Animator? customerAniamtor, yutongAnimator;
    [NotAuthored] public bool CanDragging;

    /// <summary>It has its box.</summary>
    [NotAuthored] public bool isComplect;

    float _distance;
    Vector3 _myoffset, origin;
    SceneObject? fishkeg;

    /// <summary>Up to three of the fish that were caught look out of the box.</summary>
    public void ProduceBoxfish()
    {
        bool hasCatch = FishGameControl.Arrestfish > 0;
        if (BarrelAfishpos != null) BarrelAfishpos.Active = hasCatch;
        if (!hasCatch) return;
        var caught = FishGameControl.Arrestedfish;
        Log.Info($"{FishGameControl.Arrestfish} {caught.Count}");
        if (caught.Count == 0) return;
        for (int place = 0; place < fishpos.Length; place++)
            CreateFish(FishGameControl.Instance.Returnreteation(caught[caught.Count < 3 ? 0 : place]), place);
    }

    public void CreateFish(int row, int place) =>
        FishSellControl.Instance.Barrelfish[row].Copy(fishpos[place].Position, fishpos[place].Rotation, fishpos[place]).Active = true;

    public void Playfeedback()
    {
        if (FishGameControl.gameresult == GameResult.空) return;
        bool isHappy = FishGameControl.gameresult == GameResult.成功;
        customerAniamtor!.Play(isHappy ? "kaixin" : "shiwang", normalizedTime: 0);
        (isHappy ? Joy : Comfort)?.Play();
        if (isHappy) FishNpcControl.Instance.fenfenAnimation!.CrossFade("kaixin", 0.1f);
        Peep();
    }

    /// <summary>One fish after the other looks who has come for it.</summary>
    void Peep()
    {
        const int times = 4;
        for (int i = 0; i < fishpos.Length; i++)
            fishpos[i].LocalMoveYTo(fishpos[i].LocalPosition.Y + 0.45f, 0.4f).Ease(Ease.InOutSine).After(0.4f + i * 0.27f).Yoyo(2 * times);
    }

    /// <summary>Bends down for the box; then, with <paramref name="walk"/>, carries it home.</summary>
    public void PlayBackanimation(bool walk)
    {
        if (!walk)
        {
            Play("xiadun");
            Utility.Event("卖鱼页面完成数");
            return;
        }
        Transform.RotateTo(new Vector3(0, 90, 0), 1).OnEnd(() =>
        {
            Play("zoulu");
            GoHome();
        });
    }

    /// <summary>The next customer comes once this one is out of the door.</summary>
    internal void GoHome() => Transform.MoveTo(SceneObject.Find("顾客离开的点")!.Transform.Position, 2).Ease(Ease.Linear).OnEnd(FishSellControl.Report);

    protected override void OnCreated() => customerAniamtor = Transform[0].Object.GetInChildren<Animator>(includeInactive: true);

    protected override void OnEnabled()
    {
        if (yutong != null) origin = yutong.Transform.Position;
    }

    protected override void OnStarted()
    {
        if (yutong == null) return;
        yutongAnimator = yutong.GetInChildren<Animator>(includeInactive: true);
        if (yutongAnimator != null) yutongAnimator.Object.Active = FishGameControl.Arrestfish > 0;
    }

    protected override void OnFrame()
    {
        if (isComplect || FishGameControl.currentGamestate != FishGameState.售卖 || yutong == null) return;
        if (Input.WentDown()) Grab();
        else if (CanDragging && Input.WentUp()) Drop();
        else if (CanDragging) Follow();
    }

    protected override void OnPaused(bool paused)
    {
        if (!paused && CanDragging) Return();
    }

    void Grab()
    {
        var camera = Camera.Main!;
        if (!Physics.Raycast(camera.ScreenRay(Input.MousePosition), out var hit) || !hit.Object.Name.Contains("鱼桶")) return;
        if (!FishGameControl.isFirst)
        {
            Fishtip.Instance.Exit();
            FishGameControl.isFirst = true;
        }
        fishkeg = hit.Object;
        Tweens.Of(fishkeg.Transform).Kill();
        AudioManager.PlaySound(Sounds.TapWater);
        CanDragging = true;
        _distance = Vector3.Distance(fishkeg.Transform.Position, camera.Transform.Position) - camera.Near;
        _myoffset = new Vector3(Input.MousePosition, 0) - camera.WorldToScreen(fishkeg.Transform.Position) with { Z = 0 };
        Follow();
    }

    void Follow()
    {
        var (from, way) = Camera.Main!.ScreenRay(Input.MousePosition - new Vector2(_myoffset.X, _myoffset.Y));
        fishkeg!.Transform.Position = from + way * _distance;
    }

    void Drop()
    {
        var target = Array.Find(Physics.RaycastAll(Camera.Main!.ScreenRay(Input.MousePosition)), static hit => hit.Object.Name.Contains("顾客")).Collider?.Transform;
        if (target is null)
        {
            Return();
            return;
        }
        CanDragging = false;
        isComplect = true;
        fishkeg!.SetLayer(Layers.Default, true);
        AudioManager.PlaySound(Sounds.IntoBowl);
        var box = fishkeg!.Transform;
        box.SetParent(target);
        box.LocalMoveTo(default, 0.5f);
        box.ScaleTo(1, 0.5f);
        Playfeedback();
    }

    void Return()
    {
        CanDragging = false;
        fishkeg!.Transform.MoveTo(origin, 0.5f);
        fishkeg = null;
    }

    void Play(string state)
    {
        customerAniamtor!.Play(state, normalizedTime: 0);
        if (yutongAnimator != null) yutongAnimator.Play(state, normalizedTime: 0);
    }
}
