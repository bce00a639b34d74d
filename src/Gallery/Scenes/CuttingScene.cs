/*
 * Sets up a ball and a ring that can be cut, each with a Knife. Fruit gives a mesh its cutting
 * tool, renderer and inner colour; the Knife then splits it through its centre and slides the
 * pieces apart.
 */
using Lumetto.CodingTools;

namespace Gallery;

sealed class CuttingScene : GalleryScene
{
    public override string Title => "A melon is cut into more and more pieces; a ring too, whose cuts have a hole or two parts";
    public override float PictureAt => 2.2f;

    public override void Build()
    {
        LookFrom(0, 4, -8).Clear = CameraClear.Sky;
        var melon = Fruit(new(-2, 0, 0), Shapes.Ball(new(1.4f, 1.2f, 1.2f), 0x2f9e4f, 0x7fd06a), 0xff5a6a);
        melon.Object.Add<Knife>();
        var ring = Fruit(new(2.2f, 0, 0), Ring(), 0xfff0c0);
        ring.Object.Add<Knife>();
    }

    static ShatterTool Fruit(Vector3 place, Mesh mesh, int inside)
    {
        var fruit = new SceneObject("Fruit").Add<ShatterTool>();
        fruit.Transform.Position = place;
        fruit.Add<MeshRenderer>().Mesh = mesh;
        fruit.Add<UvMapper>().Color = Color.Hex(inside);
        return fruit;
    }

    static Mesh Ring()
    {
        var ring = new MeshBuilder().AddGrid(48, 20, static (u, v) =>
        {
            // u goes round the ring and v round its tube. With u 0, v 0 gives x 1.45 on the outer
            // rim and v 0.5 gives 0.55 on the inner one, so the hole stays open.
            var (z, x) = MathF.SinCos(u * MathF.Tau);
            var (sin, cos) = MathF.SinCos(v * MathF.Tau);
            var normal = new Vector3(x * cos, sin, z * cos);
            return (new Vector3(x, 0, z) + normal * 0.45f, normal);
        }).ToMesh();
        Array.Fill(ring.Colors, (Vector4)Color.Hex(0xd9904a));
        return ring;
    }

    /// <summary>Cuts each half second, and moves the pieces a little apart.</summary>
    sealed class Knife : Component
    {
        /// <summary>
        /// Go is called by its name and sets no further call itself.
        /// </summary>
        protected override void OnStarted() => CallLater(nameof(Go), 0.5f);

        void Go()
        {
            var tool = Get<ShatterTool>()!;
            // The first cut is level, the second upright, later ones random; the fixed 0.3 keeps
            // the vector from being zero before it is normalized.
            var normal = tool.temp switch { 0 => Vector3.UnitY, 1 => Vector3.UnitX, _ => Vector3.Normalize(new(Chance.Range(-1f, 1f), 0.3f, Chance.Range(-1f, 1f))) };
            var middle = tool.Center;
            // The minus makes the plane pass through the centre: for normal (0, 1, 0) and a centre
            // at height 0.5 the distance is -0.5. No result counts as no pieces.
            foreach (var piece in tool.Split([new(normal, -Vector3.Dot(normal, middle))]) ?? [])
            {
                // The sign tells on which side of the cut the piece lies, so the two sides part by
                // 0.5.
                var shift = normal * (Vector3.Dot(piece.Get<ShatterTool>()!.Center - middle, normal) > 0 ? 0.25f : -0.25f);
                piece.Transform.MoveTo(piece.Transform.Position + shift, 0.3f);
            }
        }
    }
}
