namespace Studio;

/// <summary>The way into a game and back: the finch drives around a little planet, and away when everything is there.</summary>
/// <param name="name">By which games ask for it.</param>
/// <param name="car">What it drives.</param>
sealed class WayScene(string name, string car) : SceneDesign
{
    /// <summary>
    /// Of the car's way out. At this size it leaves the widest picture just in the second that it takes: while the game is set
    /// up, the last picture stays.
    /// </summary>
    const float unit = 0.031f;

    /// <summary>All around the planet, on both sides of the road.</summary>
    static readonly Planted[] plants =
    [
        new("House", 20, 24, 0.9f), new("Tree", -25, 22, 0.85f), new("Flower", 5, -13, 0.7f),
        new("Pine", 62, 24, 0.9f), new("Bush", 95, 19, 0.7f), new("Mushroom", 45, -13, 0.8f),
        new("Tree", 125, 24, 0.85f), new("Flower", 80, -12, 0.7f),
        new("House", 165, 24, 0.9f), new("Flower", 130, -13, 0.7f),
        new("Pine", 205, 22, 0.9f), new("Mushroom", 180, -13, 0.8f),
        new("Bush", 235, 19, 0.7f), new("Tree", 270, 23, 0.85f), new("Flower", 225, -12, 0.7f),
        new("Pine", 302, 24, 0.9f), new("Flower", 275, -13, 0.7f), new("Mushroom", 320, -13, 0.8f),
    ];

    public override string Name => name;

    protected override void Build()
    {
        Look(new(0, 1.9f, -13), new(0, 0.9f, 0)).Background = Color.Hex(LoadingViewScene.Sky);
        var world = Root("World").Transform;
        world.LocalPosition = new(0, -LittlePlanet.Radius, 0);
        Put("LittlePlanet", world, default, HomeLand.Size);
        foreach (var (model, along, beside, size) in plants) Plant(model, world, along, beside, size);

        var way = Root("Way").Transform;
        way.LocalScale = new(unit);
        way.LocalEuler = new(0, 90, 0);
        var driven = Put(car, way, default, 1 / unit);
        var finch = Put("Finch", driven.Transform.Find("Root/Body/Seat")!, default);

        var air = Root("Air").Transform;
        foreach (var (cloud, place) in ((string, Vector3)[])[("Cloud", new(-6, 4.4f, 9)), ("CloudSmall", new(3, 5, 7)), ("Cloud", new(8, 3.6f, 11))])
        {
            var drift = new SceneObject("Drift", air).Add<Drift>();
            drift.Transform.LocalPosition = place;
            drift.Speed = -0.8f;
            drift.Reach = 12;
            Put(cloud, drift.Transform, default, 1, 180);
        }

        var loading = Root("Loading");
        var road = loading.Add(new SubpackageLoading { car = driven.Transform });
        var view = loading.Add(new LoadingView
        {
            Loading = road, World = world, Way = way, Drivers = [driven.Get<Animator>()!, finch.Get<Animator>()!],
        });
        view.Note = loading.Add<AudioSource>();
        view.Note.Clip = Effect("star");
        view.Note.PlayOnStart = false;
        view.Note.Volume = 0.6f;
        var screen = Screen();
        view.Stars = [.. Enumerable.Range(0, 6).Select(i => Picture("SmallStar", screen, new(0.5f, 0), new((i - 2.5f) * 150, 120), 120))];
    }

    void Plant(string model, Transform world, float along, float beside, float size)
    {
        var (place, up) = LittlePlanet.Ground(along, beside);
        var thing = Put(model, world, place, size);
        // Upright there, with its face to the child.
        thing.Transform.LocalRotation = Quaternion.Looking(Vector3.Normalize(-Vector3.UnitZ + up * up.Z), up);
    }

    readonly record struct Planted(string Model, float Along, float Beside, float Size);
}
