/*
 * Builds a sky-coloured view of a finch and five clouds under one "Air" root, while AsyncLoading
 * sits on a root of its own, set to start itself.
 */
namespace Studio;

/// <summary>The finch on his way through the clouds.</summary>
sealed class LoadingViewScene : SceneDesign
{
    /// <summary>
    /// LoadingScene gives its camera this colour too, so the background stays the same when this
    /// view appears.
    /// </summary>
    public const int Sky = 0xa6dcfb;

    public override string Name => "loading";

    protected override void Build()
    {
        Look(new(0, 1, -12), new(0, 0.9f, 0)).Background = Color.Hex(Sky);
        Root("OlderWay").Add<AsyncLoading>().StartsItself = true;
        var air = Root("Air").Transform;
        Put("Finch", air, default, turn: 230);
        (string, Vector3)[] clouds =
        [
            ("Cloud", new(-4, 2.6f, 5)), ("CloudSmall", new(2.5f, -1.6f, 2)), ("Cloud", new(6, 1.2f, 7)),
            ("CloudSmall", new(-6, -0.8f, 3)), ("CloudSmall", new(0.5f, 3.4f, 9)),
        ];
        foreach (var (cloud, place) in clouds)
        {
            // The holder takes the place and the Drift, so the cloud below it stays at local zero.
            var way = new SceneObject("Drift", air);
            way.Transform.LocalPosition = place;
            way.Add<Drift>().Speed = 3;
            way.Get<Drift>()!.Reach = 10;
            Put(cloud, way.Transform, default, 1, 180);
        }
    }
}
