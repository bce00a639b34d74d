/*
 * Carries the cut food from the board to the bowl while the kitchen is in its last section.
 * OnFrame leads a press to Grab, each held frame to Follow and the release to Drop, which either
 * returns everything through BackOrigin or goes on to Fill. Fill lets the pieces tumble for half a
 * second, holds them still and starts the next game state. The steps share dragpieces, which is
 * null while nothing is held, and foodPieces, which Grab gathers anew.
 */
using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>All that was cut is taken in one hand and dropped into the bowl.</summary>
public sealed class FishBoardDrag : Singleton<FishBoardDrag>
{
    /// <summary>The layer of things that are held before everything else.</summary>
    public const int HeldLayer = 21;

    /// <summary>Pieces further from the hand's middle fall beside the bowl.</summary>
    const float reach = 0.14f;

    /// <summary>Holds what was cut.</summary>
    public Transform? HandPieces;
    [NotAuthored] public Vector3 piecesorigiPos;
    [NotAuthored] public List<Body> foodPieces = [];
    [NotAuthored] public bool isdraging;
    [NotAuthored] public Transform? dragpieces;
    float _distance;
    Vector2 _myoffset;

    static Transform Basin => MakeFoodcontrol.Instance.foodbasin!.Transform;

    /// <summary>Lets the pieces tumble, or holds them still.</summary>
    public void SetDragValue(bool open)
    {
        foreach (var piece in foodPieces)
        {
            if (open) Round(piece);
            piece.IsKinematic = !open;
            piece.Mass = open ? 0.2f : 200000;
            piece.Drag = open ? 0.1f : 20;
            piece.AngularDrag = open ? 0.05f : 0;
            if (!open) continue;
            piece.Transform.LocalScale = Vector3.One;
            piece.AddImpulse(new(0, Chance.Range(-0.05f, 0), 0));
        }
    }

    public void BackOrigin()
    {
        // Does nothing outside this game state or with nothing held, so it may be called at any
        // time.
        if (FishGameControl.currentGamestate != FishGameState.做菜 || dragpieces == null) return;
        // Comes before Enabled, because OnEnabled notes the position of this same object as the
        // origin.
        dragpieces.Position = piecesorigiPos;
        Enabled = true;
        dragpieces.Object.SetLayer(Layers.Default, true);
        dragpieces.LocalScale = Vector3.One;
        dragpieces = null;
        Basin.LocalScale = Vector3.One;
    }

    protected override void OnEnabled() => piecesorigiPos = HandPieces!.Position;

    protected override void OnPaused(bool paused)
    {
        if (paused) return;
        // The release may have been missed during the pause, so a drag does not go on after it.
        isdraging = false;
        BackOrigin();
    }

    protected override void OnFrame()
    {
        if (MakeFoodcontrol.Instance._makefoodSection != MakefoodSection.装食材) return;
        if (Input.WentDown()) Grab();
        else if (isdraging && Input.WentUp()) Drop();
        else if (isdraging)
        {
            Follow();
            Basin.LocalScale = new(1.35f);
        }
    }

    /// <summary>Crumbs tumble like balls: dozens of their true shapes would take the machine's breath away.</summary>
    static void Round(Body piece)
    {
        // A piece without a box is left as it is, so a second call does not add another ball.
        if (piece.Get<BoxCollider>() is not { } shape) return;
        shape.Destroy();
        var mesh = piece.Get<MeshRenderer>()!.Mesh!;
        var ball = piece.Add<SphereCollider>();
        ball.Center = (mesh.Low + mesh.High) / 2;
        // Less than half the diagonal, so that balls lie closer: a cube of edge 1 has a diagonal
        // of 1.73 and gets a radius of 0.54.
        ball.Radius = (mesh.High - mesh.Low).Length() / 3.2f;
    }

    void Grab()
    {
        var camera = Camera.Main!;
        if (!Physics.Raycast(camera.ScreenRay(Input.MousePosition), out var hit) || hit.Object.Get<Cuttable>() is null) return;
        dragpieces = HandPieces!;
        dragpieces.Object.SetLayer(HeldLayer, true);
        dragpieces.LocalScale = new(0.7f);
        // Any one piece that is touched takes all of them along. They are made kinematic below, so
        // that they do not fall while they are carried.
        foodPieces = [.. HandPieces!.Children.Select(static piece => piece.Get<Body>()).OfType<Body>()];
        foreach (var piece in foodPieces)
        {
            piece.IsKinematic = true;
            piece.Frozen = default;
        }
        isdraging = true;
        _distance = Vector3.Distance(HandPieces.Position, camera.Transform.Position) - camera.Near;
        var shown = camera.WorldToScreen(HandPieces.Position);
        // Keeps the grip where the finger took hold. With the pieces shown at (400, 300) and the
        // finger at (430, 310) this is (30, 10); Follow takes it off again, so nothing jumps to
        // the finger.
        _myoffset = Input.MousePosition - new Vector2(shown.X, shown.Y);
        Follow();
    }

    void Follow()
    {
        var (from, way) = Camera.Main!.ScreenRay(Input.MousePosition - _myoffset);
        dragpieces!.Position = from + way * _distance;
    }

    void Drop()
    {
        isdraging = false;
        // Looks at all hits, as the held food may lie before the bowl.
        if (!Physics.RaycastAll(Camera.Main!.ScreenRay(Input.MousePosition)).Any(static hit => hit.Object.Name.Contains("盆子")))
        {
            BackOrigin();
            return;
        }
        // Runs backwards, so that RemoveAt does not shift pieces still to be looked at. Local
        // positions are compared, which the smaller scale in the hand does not change.
        for (int i = foodPieces.Count - 1; i >= 0; i--)
        {
            if (foodPieces[i].Transform.LocalPosition.Length() <= reach) continue;
            foodPieces[i].Object.Destroy();
            foodPieces.RemoveAt(i);
        }
        AudioManager.PlaySound(Sounds.IntoBowl);
        var middle = Basin.Find("中心点")!;
        // Stops OnFrame, so nothing can be grabbed while the bowl fills.
        Enabled = false;
        MouseSplitStosh.Instance.Sweep(middle.Position);
        dragpieces!.Position = middle.Position;
        Fill();
    }

    /// <summary>Pieces that would lie, or have jumped, beside the bowl come to its inside.</summary>
    void Gather()
    {
        const float inside = 0.06f;
        var middle = Basin.Find("中心点")!.Position;
        foreach (var piece in foodPieces)
        {
            // Measures from the middle of the mesh, since a cut piece keeps the origin of the
            // whole food.
            var way = middle - piece.Transform.ToWorld(piece.Get<Cuttable>()!.Middle);
            float far = new Vector2(way.X, way.Z).Length();
            // Leaves the piece at the edge of the inside: at 0.1 it moves by 0.4 of the way and
            // ends 0.06 from the middle. The test also keeps far from being zero in the division.
            if (far > inside) piece.Transform.Position += way * (1 - inside / far);
        }
    }

    void Fill()
    {
        // The pieces join the bowl first, so that they go along when it shrinks and leaves. They
        // are gathered before they are let loose, and once more after tumbling.
        dragpieces!.SetParent(Basin);
        Gather();
        SetDragValue(true);
        Basin.LocalScale = Vector3.One;
        this.InvokeWaitForSeconds(() =>
        {
            Gather();
            // What still tumbled would stay behind.
            SetDragValue(false);
            Basin.LocalScale = new(0.8f);
            MakeFoodcontrol.Instance.ShowBasin(false);
            FishGameControl.ChangeGameState(FishGameState.搅拌);
        }, 0.5f);
    }
}
