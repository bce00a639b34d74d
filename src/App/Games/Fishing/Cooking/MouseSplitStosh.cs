using Lumetto.Zorbly;

namespace Gofishing;

/// <summary>The finger is the knife: where it passes over the food, the food falls apart.</summary>
public sealed class MouseSplitStosh : Singleton<MouseSplitStosh>
{
    /// <summary>Default, ignored by other rays, and water.</summary>
    const int cutLayers = 21;

    /// <summary>So many cuts make food small enough, and so many are the most.</summary>
    const int enough = 8, most = 30;

    static readonly string[] tags = ["Player", "GameController", "Drag and Drop Root"];

    public Camera? splitCamera;

    /// <summary>Crumbs around the food, two for each of the first two and one for the third.</summary>
    public SceneObject[] caizhi = new SceneObject[5];
    public SceneObject? ComeplectEffect;
    readonly int[] cuts = new int[3];

    /// <summary>How far the next tap cuts to both sides, in pixels.</summary>
    Vector2 chop = new(15, 90);
    Vector2 start, end;
    bool started, hasMoved, isPlay = true;

    /// <summary>Cuts through the food at each of the three places.</summary>
    public int Onecutcount => cuts[0];
    public int Twocutcount => cuts[1];
    public int Threecutcount => cuts[2];

    protected override void OnFrame()
    {
        if (MakeFoodcontrol.Instance._makefoodSection != MakefoodSection.切食材) return;
        if (Input.WentDown())
        {
            if (!FishGameControl.isFirst)
            {
                Fishtip.Instance.Exit();
                MakeFoodcontrol.Instance.tipLine!.Active = false;
            }
            start = Input.MousePosition;
            started = true;
            hasMoved = false;
        }
        if (Input.IsDown() && started) Cut(Input.MousePosition);
        if (!Input.WentUp()) return;
        if (started && !hasMoved) Chop(Input.MousePosition);
        started = false;
    }

    /// <summary>Who taps the food chops it.</summary>
    void Chop(Vector2 place)
    {
        start = place - chop;
        Cut(place + chop);
        chop = new(chop.Y, -chop.X); // across the last one
    }

    void Cut(Vector2 to)
    {
        end = to;
        float length = Vector2.Distance(start, end);
        if (length < 10) return;
        hasMoved = true;
        int rays = Math.Max(1, (int)(length / 30));
        var swipe = splitCamera!.ScreenToWorld(new(end, splitCamera.Near)) - splitCamera.ScreenToWorld(new(start, splitCamera.Near));
        for (int i = 0; i < rays; i++)
        {
            var ray = splitCamera.ScreenRay(start + (end - start) * i / rays);
            if (!Physics.Raycast(ray, out var hit, 100, cutLayers)) continue;
            int food = Array.IndexOf(tags, hit.Object.Tag);
            if (food < 0) continue;
            if (cuts[food] >= most) return;
            if (cuts[food]++ == 0) ShowCrumbs(food);
            var normal = Vector3.Normalize(Vector3.Cross(swipe, ray.Direction));
            if (hit.Object.Get<Cuttable>()?.Split(hit.Point, normal) is not var (one, two)) continue;
            MoveAway(one, two, end - start);
            if (Array.TrueForAll(cuts, static count => count >= enough))
            {
                Finish();
                return;
            }
        }
        start = end;
    }

    void ShowCrumbs(int food)
    {
        for (int i = food * 2; i < Math.Min(food * 2 + 2, caizhi.Length); i++) caizhi[i].Active = true;
    }

    /// <summary>The halves make room for the knife.</summary>
    void MoveAway(SceneObject one, SceneObject two, Vector2 swipe)
    {
        if (isPlay)
        {
            isPlay = false;
            this.InvokeWaitForSeconds(() => isPlay = true, 0.2f);
            var inside = one.Get<Cuttable>()!.ColorType;
            if (inside is FruitColor.黄色 or FruitColor.红色) AudioManager.PlaySound(inside == FruitColor.黄色 ? Sounds.CutSoft : Sounds.CutJuicy);
        }
        float gap = Chance.Range(0.01f, 0.02f);
        var aside = MathF.Abs(swipe.X) < MathF.Abs(swipe.Y)
            ? new Vector3(swipe.Y > 0 ? -gap : gap, 0, 0)
            : new Vector3(0, 0, swipe.X > 0 ? gap : -gap);
        one.Transform.Position -= aside;
        two.Transform.Position += aside;
    }

    void Finish()
    {
        ComeplectEffect!.Active = true;
        Log.Info("完成");
        Enabled = false;
        AudioManager.PlaySound(Sounds.AllCut);
        this.InvokeWaitForSeconds(() =>
        {
            ComeplectEffect.Active = false;
            MakeFoodcontrol.Instance.ChangeMakeSection(MakefoodSection.装食材);
        }, 2);
    }
}
