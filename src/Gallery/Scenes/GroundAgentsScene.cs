/*
 * Lets twenty agents cross a circle of radius 4 back and forth. Stand makes walkers and rocks
 * alike as GroundAgents; only walkers get a Commuter, which sets their goals, so the rocks are
 * agents with nowhere to go.
 */
namespace Gallery;

sealed class GroundAgentsScene : GalleryScene
{
    public override string Title => "Twenty walk across the place again and again, around two rocks and each other";
    public override float PictureAt => 3;

    public override void Build()
    {
        LookFrom(0, 12, -8).Clear = CameraClear.Sky;
        var rock = Shapes.Ball(new(1.2f, 0.8f, 1.2f), 0x7a7f98, 0xb8bdd0);
        foreach (float x in (float[])[-1.8f, 1.8f]) Stand(rock, new(x, 0, 0), 1.2f);
        var walker = Shapes.Ball(new(0.25f, 0.3f, 0.35f), 0xff8a2a, 0xffe06a, 12);
        for (int i = 0; i < 20; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 20);
            Stand(walker, new(sin * 4, 0, cos * 4), 0.3f).Add<Commuter>();
        }
    }

    static GroundAgent Stand(Mesh mesh, Vector3 place, float radius)
    {
        var agent = new SceneObject("Agent").Add<GroundAgent>();
        agent.Add<MeshRenderer>().Mesh = mesh;
        agent.Transform.Position = place;
        agent.Radius = radius;
        return agent;
    }

    sealed class Commuter : Component
    {
        /// <summary>
        /// The place opposite, through the centre: from (0, 0, 4) to (0, 0, -4).
        /// </summary>
        protected override void OnStarted() => Get<GroundAgent>()!.Destination = -Transform.Position;

        protected override void OnFrame()
        {
            var agent = Get<GroundAgent>()!;
            // Flips the goal and not the position, so the ends don't drift though the agent turns
            // up to 0.2 early.
            if (agent.RemainingDistance < 0.2f) agent.Destination = -agent.Destination;
        }
    }
}
