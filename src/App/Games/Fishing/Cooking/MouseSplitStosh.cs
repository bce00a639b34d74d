using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>The finger is the knife: each stroke goes through all the food that it meets.</summary>
public sealed class MouseSplitStosh : Singleton<MouseSplitStosh>
{
    const int enough = 8;   // cuts that make food small enough
    const int most = 30;    // cuts

    const float shortest = 10;   // pixels; shorter moves of the finger are none
    const float between = 30;    // pixels after which the knife cuts again

    /// <summary>How far the knife reaches, and the layers on which it finds food.</summary>
    const float reach = 100;
    const int cuttable = 1 << Layers.Default | 1 << Layers.IgnoreRays | 1 << Layers.Water;

    /// <summary>How far from its food's place a piece is pushed at most.</summary>
    const float room = 0.025f;

    static readonly string[] tags = ["Player", "GameController", "Drag and Drop Root"];

    public Camera? splitCamera;

    /// <summary>Crumbs around the food, two for each of the first two and one for the third.</summary>
    public SceneObject[] caizhi = new SceneObject[5];
    public SceneObject? ComeplectEffect;

    readonly int[] cuts = new int[3];
    Vector2 start, end;
    bool started, isPlay = true;

    /// <summary>Cuts through the food at each of the three places.</summary>
    public int Onecutcount => cuts[0];
    public int Twocutcount => cuts[1];
    public int Threecutcount => cuts[2];

    internal int AllCuts => cuts[0] + cuts[1] + cuts[2];

    /// <summary>Where there is still something to cut.</summary>
    internal Vector3 NextFood => SelectMateria.Instance.foodpos[Math.Max(0, Array.FindIndex(cuts, static count => count < enough))].Position;

    /// <summary>What lies about on the board goes after the food.</summary>
    internal void Sweep(Vector3 into)
    {
        foreach (var crumbs in caizhi)
        {
            if (!crumbs.Active) continue;
            crumbs.Transform.JumpTo(into, 0.1f, 0.35f).OnEnd(() => crumbs.Active = false);
            crumbs.Transform.ScaleTo(0, 0.35f).Ease(Ease.InQuad);
        }
    }

    protected override void OnFrame()
    {
        if (MakeFoodcontrol.Instance._makefoodSection != MakefoodSection.切食材) return;
        if (Input.WentDown())
        {
            MakeFoodcontrol.Instance.tipLine!.Active = false;
            if (!FishGameControl.isFirst) Fishtip.Instance.Exit();
            start = Input.MousePosition;
            started = true;
        }
        if (Input.IsDown() && started) Stroke(Input.MousePosition);
        if (Input.WentUp()) started = false;
    }

    void Stroke(Vector2 to)
    {
        end = to;
        float length = Vector2.Distance(start, end);
        if (length < shortest) return;
        int rays = Math.Max(1, (int)(length / between));
        var swipe = splitCamera!.ScreenToWorld(new(end, splitCamera.Near)) - splitCamera.ScreenToWorld(new(start, splitCamera.Near));
        for (int i = 0; i < rays && Enabled; i++)
        {
            var (eye, look) = splitCamera.ScreenRay(Vector2.Lerp(start, end, (float)i / rays));
            if (!Physics.Raycast(eye, look, out var hit, reach, cuttable) || Array.IndexOf(tags, hit.Object.Tag) is not (>= 0 and var food)) continue;
            if (cuts[food] >= most) break;
            if (cuts[food]++ == 0) ShowCrumbs(food, hit.Object.Get<Cuttable>()!);
            if (hit.Object.Get<Cuttable>()!.Split(hit.Point, Vector3.Cross(swipe, look)) is { } half) MoveAway(half, hit.Object.Get<Cuttable>()!, end - start, SelectMateria.Instance.foodpos[food].Position);
            // Also if the last one only grazed the food: enough is enough.
            if (Array.TrueForAll(cuts, static count => count >= enough)) Finish();
        }
        start = end;
    }

    /// <summary>Both halves make room for the knife.</summary>
    void MoveAway(Cuttable one, Cuttable two, Vector2 swipe, Vector3 place)
    {
        if (isPlay)
        {
            isPlay = false;
            this.InvokeWaitForSeconds(() => isPlay = true, 0.2f);
            if (one.ColorType == FruitColor.黄色) AudioManager.PlaySound(Sounds.CutSoft);
            else if (one.ColorType == FruitColor.红色) AudioManager.PlaySound(Sounds.CutJuicy);
        }
        float far = Chance.Range(0.01f, 0.02f);
        bool isUpright = MathF.Abs(swipe.X) < MathF.Abs(swipe.Y);
        var way = isUpright ? new Vector3(swipe.Y > 0 ? -far : far, 0, 0) : new(0, 0, swipe.X > 0 ? far : -far);
        one.Transform.Position = Near(place, one.Transform.Position - way);
        two.Transform.Position = Near(place, two.Transform.Position + way);
        foreach (var piece in (ReadOnlySpan<Transform>)[one.Transform, two.Transform])
        {
            Tweens.Of(piece).Kill();
            piece.LocalScale = new(1.06f, 0.9f, 1.06f);
            piece.ScaleTo(1, 0.4f).Ease(Ease.OutElastic);
        }
    }

    /// <summary>However often the knife pushes a piece, it stays where it can be cut.</summary>
    static Vector3 Near(Vector3 place, Vector3 piece) =>
        new(Math.Clamp(piece.X, place.X - room, place.X + room), piece.Y, Math.Clamp(piece.Z, place.Z - room, place.Z + room));

    void ShowCrumbs(int food, Cuttable from)
    {
        for (int i = food * 2; i < Math.Min(food * 2 + 2, caizhi.Length); i++)
        {
            caizhi[i].Active = true;
            caizhi[i].Get<Renderer>()!.Material.Color = from.Inside;
        }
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
            foreach (var piece in SelectMateria.Instance.allfoods!.Children) piece.Get<Cuttable>()?.Offer();
            MakeFoodcontrol.Instance.ChangeMakeSection(MakefoodSection.装食材);
        }, 2);
    }
}
