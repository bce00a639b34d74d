/*
 * Drops sixteen balls over three tilted shelves towards a ring that changes their colour. Painter,
 * on the ring's trigger, swaps a ball's mesh for another of the same size on entry and back on
 * exit. Toy pushes a tapped ball upwards and brings fallen ones back to the top, so the scene
 * never runs dry.
 */
namespace Gallery;

sealed class FallingScene : GalleryScene
{
    public override string Title => "Balls fall, roll and change colour in the ring; tap one and it jumps";
    public override float PictureAt => 1.6f; // before they jostle: how that ends depends on the smallest things

    public override void Build()
    {
        LookFrom(0, 3, -14);
        var plank = Shapes.Ball(new(2.8f, 0.25f, 0.8f), 0x8a5a3a, 0xd9a066);
        for (int i = 0; i < 3; i++)
        {
            var shelf = new SceneObject($"Shelf {i}").Add<MeshCollider>();
            shelf.Mesh = shelf.Add<MeshRenderer>().Mesh = plank;
            // Gives x of -2, 2, -2 with tilts of -18, 18, -18 degrees, so that each shelf slopes
            // down towards the next one on the other side.
            shelf.Transform.Position = new(i % 2 * 4 - 2, 2.5f - i * 2.2f, 0);
            shelf.Transform.LocalEuler = new(0, 0, i % 2 * 36 - 18);
        }
        var ring = new SceneObject("Ring").Add(new SphereCollider { IsTrigger = true, Radius = 1.2f });
        ring.Transform.Position = new(1.6f, -3.2f, 0);
        var painter = ring.Add(new Painter { Inside = Shapes.Ball(new(0.35f), 0x7a4fd0, 0xff8ac0) });
        var rim = ring.Add(new LineRenderer { StartWidth = 0.08f, EndWidth = 0.08f, IsClosed = true, InWorld = false });
        // The points lie around the ring's own centre, as InWorld is off; 1.2 has to match the
        // trigger's radius.
        for (int i = 0; i < 40; i++) rim.Positions.Add(new(MathF.Cos(MathF.Tau * i / 40) * 1.2f, MathF.Sin(MathF.Tau * i / 40) * 1.2f, 0));

        var ball = Shapes.Ball(new(0.35f), 0xff8a2a, 0xffc93c);
        painter.Outside = ball;
        for (int i = 0; i < 16; i++)
        {
            var toy = new SceneObject($"Ball {i}").Add<Toy>();
            toy.Add<MeshRenderer>().Mesh = ball;
            toy.Add<SphereCollider>().Radius = 0.35f;
            toy.Add(new Body { Frozen = Freeze.PositionZ, IsSmooth = true });
            toy.Transform.Position = new(i % 4 * 0.8f - 3.4f, 4.5f + i / 4 * 1.2f, 0);
        }
    }

    sealed class Toy : Component, IPointerDown
    {
        public void OnPointerDown(PointerEvent pointer) => Get<Body>()!.Velocity = new(0, 6, 0);

        protected override void OnFrame()
        {
            if (Transform.Position.Y > -5) return;
            Transform.Position = new(Chance.Range(-3.4f, -1f), 6, 0);
            // Without this the ball would start again at the speed it fell with.
            Get<Body>()!.Velocity = default;
        }
    }

    sealed class Painter : Component
    {
        public Mesh? Outside, Inside;

        protected override void OnTriggerEnter(Collider other) => other.Get<MeshRenderer>()!.Mesh = Inside;
        protected override void OnTriggerExit(Collider other) => other.Get<MeshRenderer>()!.Mesh = Outside;
    }
}
