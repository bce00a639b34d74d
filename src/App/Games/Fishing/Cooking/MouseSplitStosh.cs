using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>The finger is the knife. Each stroke cuts a thick slice off the food that it meets, and the slices tumble over to show their insides.</summary>
public sealed class MouseSplitStosh : Singleton<MouseSplitStosh>
{
    /// <summary>So many cuts make food small enough.</summary>
    const int enough = 3;

    /// <summary>The first cut leaves at least so much, in units, on both sides.</summary>
    const float thin = 0.035f;

    /// <summary>How far a finger moves within one food, in pixels, until it cuts again.</summary>
    const float stroke = 140;

    /// <summary>Between two slices, and what each food has of the board's width.</summary>
    const float gap = 0.005f, wide = 0.115f;

    static readonly string[] tags = ["Player", "GameController", "Drag and Drop Root"];

    public Camera? splitCamera;

    /// <summary>Crumbs around the food, two for each of the first two and one for the third.</summary>
    public SceneObject[] caizhi = new SceneObject[5];
    public SceneObject? ComeplectEffect;

    readonly List<Cuttable>[] slices = [[], [], []];
    readonly Vector3[] places = new Vector3[3], sizes = new Vector3[3];
    readonly int[] cuts = new int[3];

    /// <summary>How high the board is.</summary>
    float ground;

    /// <summary>The way of the finger since the last cut in each food.</summary>
    readonly float[] moved = new float[3];
    Vector2 start, end;
    int cutBefore, misses;
    bool started, isPlay = true;

    /// <summary>Cuts through the food at each of the three places.</summary>
    public int Onecutcount => cuts[0];
    public int Twocutcount => cuts[1];
    public int Threecutcount => cuts[2];

    internal int AllCuts => cuts[0] + cuts[1] + cuts[2];

    /// <summary>Where there is still something to cut.</summary>
    internal Vector3 NextFood => places[Next];

    int Next => Math.Max(0, Array.FindIndex(cuts, static count => count < enough));

    /// <summary>The food lies on the board, and keeps still from now on.</summary>
    internal void Begin(Transform allfoods)
    {
        ground = allfoods.Position.Y - 0.025f;
        foreach (var piece in allfoods.Children)
        {
            if (piece.Get<Cuttable>() is not { } food) continue;
            int number = Array.IndexOf(tags, piece.Object.Tag);
            piece.Get<Body>()!.IsKinematic = true;
            slices[number].Add(food);
            places[number] = piece.ToWorld(food.Middle);
            sizes[number] = piece.Get<MeshRenderer>()!.Mesh!.High - piece.Get<MeshRenderer>()!.Mesh!.Low;
        }
    }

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
            (start, started) = (Input.MousePosition, true);
            cutBefore = AllCuts;
            Array.Fill(moved, stroke);
            Touch(start, Vector2.UnitX, isTap: true);
        }
        if (Input.IsDown() && started) Cut(Input.MousePosition);
        if (!Input.WentUp() || !started) return;
        started = false;
        // After a touch that cut nothing, the knife finds the food by itself.
        if (AllCuts > cutBefore) misses = 0;
        else if (misses++ > 0) Chop(Next, 0, Vector2.UnitX, isTap: true);
    }

    void Cut(Vector2 to)
    {
        end = to;
        float length = Vector2.Distance(start, end);
        if (length < 10) return;
        int rays = Math.Max(1, (int)(length / 30));
        for (int food = 0; food < moved.Length; food++) moved[food] += length;
        for (int i = 1; i <= rays && Enabled; i++) Touch(Vector2.Lerp(start, end, (float)i / rays), end - start);
        start = end;
    }

    /// <summary>The knife is at a point of the screen and moves in a direction.</summary>
    void Touch(Vector2 point, Vector2 way, bool isTap = false)
    {
        var (eye, look) = splitCamera!.ScreenRay(point);
        var place = eye + look * ((ground + 0.02f - eye.Y) / look.Y);
        int food = Array.FindIndex(places, each => MathF.Abs(each.X - place.X) < wide / 2 && MathF.Abs(each.Z - place.Z) < wide);
        if (food >= 0 && moved[food] >= stroke) Chop(food, place.Z - places[food].Z, way, isTap);
    }

    /// <param name="at">How far from the middle of the food.</param>
    /// <param name="isTap">Halves all that lies there: who only taps is done as soon as who swipes.</param>
    void Chop(int food, float at, Vector2 way, bool isTap = false)
    {
        if (!Enabled || slices[food].Count == 0) return;
        moved[food] = 0;
        if (isPlay)
        {
            isPlay = false;
            this.InvokeWaitForSeconds(() => isPlay = true, 0.2f);
            AudioManager.PlaySound(slices[food][0].ColorType == FruitColor.红色 ? Sounds.CutJuicy : Sounds.CutSoft);
        }
        int before = cuts[food];
        for (int left = isTap ? slices[food].Count : 1; left > 0 && cuts[food] < enough && Slice(food, at, way); left--) cuts[food]++;
        if (before == 0 && cuts[food] > 0) ShowCrumbs(food);
        if (cuts[food] > before && Array.TrueForAll(cuts, static count => count >= enough)) Finish();
        LayOut(food);
    }

    /// <summary>The whole food is cut where the finger is, slices are halved. Food lies across the board, and cuts follow the finger a little.</summary>
    bool Slice(int food, float at, Vector2 way)
    {
        var across = Vector3.Normalize(new(Math.Clamp(-way.Y / MathF.Max(1, MathF.Abs(way.X)) * MathF.Sign(way.X), -0.3f, 0.3f), 0, 1));
        var thickest = slices[food][0];
        var from = 0f;
        var to = 0f;
        foreach (var slice in slices[food])
            if (slice.Reach(across) is var reach && reach.To - reach.From > to - from)
            {
                thickest = slice;
                from = reach.From;
                to = reach.To;
            }
        float least = MathF.Min(thin, (to - from) * 0.4f), middle = (from + to) / 2;
        at = slices[food].Count > 1 ? middle : Math.Clamp(middle + at, from + least, to - least);
        if (thickest.Split(across, at) is not { } half) return false;
        slices[food].Add(half);
        slices[food].Sort(static (one, other) => one.Middle.Z.CompareTo(other.Middle.Z));
        return true;
    }

    /// <summary>In rows, each with a cut face up and a little towards the child. Touched again, they wobble.</summary>
    void LayOut(int food)
    {
        const float towardsChild = 15;
        var row = slices[food];
        var size = sizes[food];
        // Round food lies in two columns, and its slices shrink a little to have room.
        int columns = row.Count > 1 && size.X < 0.7f * wide && size.X < 1.6f * size.Y ? 2 : 1, rows = (row.Count + columns - 1) / columns;
        float share = columns == 1 ? 1 : MathF.Min(1, (wide / 2 - gap) / size.X);
        for (int i = 0; i < row.Count; i++)
        {
            var slice = row[i].Transform;
            // The first one was cut on its far side only.
            float angle = row.Count == 1 ? 0 : i == 0 ? -90 - towardsChild : 90 - towardsChild;
            var turn = Quaternion.About(Vector3.UnitX, angle);
            var (from, to) = row[i].Reach(Vector3.UnitZ);
            var place = new Vector3(
                places[food].X + (i % columns - (columns - 1) / 2f) * (share * size.X + gap),
                ground + share * (row.Count == 1 ? size.Y : to - from) / 2,
                places[food].Z + (i / columns - (rows - 1) / 2f) * (share * size.Y + gap));
            Tweens.Of(slice).Kill();
            slice.RotateTo(turn, 0.25f);
            slice.MoveTo(place - share * Vector3.Transform(row[i].Middle, turn), 0.25f).Ease(Ease.OutBack);
            slice.LocalScale = new Vector3(1.12f, 0.9f, 1.12f) * share;
            slice.ScaleTo(share, 0.5f).Ease(Ease.OutElastic);
        }
    }

    void ShowCrumbs(int food)
    {
        for (int i = food * 2; i < Math.Min(food * 2 + 2, caizhi.Length); i++)
        {
            caizhi[i].Active = true;
            caizhi[i].Get<Renderer>()!.Material.Color = slices[food][0].Inside;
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
            MakeFoodcontrol.Instance.ChangeMakeSection(MakefoodSection.装食材);
        }, 2);
    }
}
