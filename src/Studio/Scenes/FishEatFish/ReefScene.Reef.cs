/*
 * Builds the scenery behind and around the fish: water colours, rocks, dunes, corals, distant
 * shoals, rays and air bubbles. BuildReef calls the other builders in an order that matters, since
 * ReefLife is given the children that the reef has at that moment. Positions are told as they
 * should appear on the plane of the child's fish, and Place moves them to their real depth; a
 * larger z is further away. Hide also fills the shared list of obstacles, whose count names the
 * next one.
 */
using Lumetto.LittleGame.FishEatFish;
using Zorbly.FishEatFish;

namespace Studio.FishEatFish;

// Corals, sand and light. What is further away lies deeper in the blue.
sealed partial class ReefScene
{
    /// <summary>
    /// Filled by Hide while the corals are planted, so it is empty until BuildReef has run.
    /// </summary>
    readonly List<Obstacle> obstacles = [];

    void BuildReef()
    {
        var reef = Root("Reef").Transform;
        var looks = new[]
        {
            Water(0x47c3e3, 0xa8f7ea, 0x36b3e0), // a clear morning
            Water(0x45aff0, 0xa4eefa, 0x3b97ea),
            Water(0x6f9ff2, 0xc6dcff, 0x5f83ea),
            Water(0x8d92ee, 0xf3d0f6, 0x7672e2), // and the evening
        };
        reef.Add<SceneLook>().Look = looks[0];
        // Golden changes the colours and the light and takes over the rest, such as mist distances
        // and ripples, from Water.
        reef.Add(new SeaMood
        {
            Looks = looks,
            Golden = Water(0x5fcfb4, 0xfff0a0, 0x3dbfae) with { Sun = new(1.15f, 1.05f, 0.75f), FromAbove = new(1.05f, 1, 0.75f) },
        });

        // Kept for BuildFarLife, which hangs its shoals into the same layer so that they shift
        // along with the furthest rocks.
        var far = BuildRocks();
        // From x = -7.2 to 7.2 in steps of 3.6; every second dune lies 0.12 lower, so that the
        // ground isn't a straight line.
        for (int i = 0; i < 5; i++) Put("Dune", reef, Place(i * 3.6f - 7.2f, -3.05f - i % 2 * 0.12f, 5), 1.25f, 180);
        PlantCorals(reef);
        // Comes after the corals and before the light: the children are counted here, so the air
        // added by BuildLight stays out. Dunes are left out by name.
        var living = Enumerable.Range(0, reef.ChildCount).Select(i => reef[i]).Where(static thing => thing.Object.Name is not "Dune");
        // The hiding places are children of the reef, too, but have nothing to show, so they are
        // taken out again. The spread runs the query at once.
        reef.Add<ReefLife>().Things = [.. living.Where(static thing => thing.Get<Obstacle>() == null)];
        BuildFarLife(far);
        BuildLight(reef);
    }

    /// <summary>Three ranges of rocks, each paler than the one before it. Gives the furthest.</summary>
    Transform BuildRocks()
    {
        // The rocks here lie at depth 24, those of the middle layer at 12; the deeper layer gets
        // the larger share.
        var far = Layer("Far", 0.55f);
        Rock[] farRocks =
        [
            new("ReefTower", -6.2f, -2.6f, 2.5f), new("ReefArch", -2.4f, -2.9f, 1.6f),
            new("ReefTower", 1.6f, -3.1f, 2.1f), new("ReefArch", 5.8f, -2.7f, 1.9f),
        ];
        foreach (var (model, x, y, size) in farRocks)
            PutFar(model, far, Place(x, y, 24), size);
        var middle = Layer("Middle", 0.28f);
        Rock[] nearRocks =
        [
            new("ReefArch", -4.6f, -3.3f, 1.35f),
            new("ReefTower", -0.6f, -3.6f, 1.25f), new("ReefTower", 3.6f, -3.4f, 1.6f),
            new("ReefTower", 7.4f, -3.2f, 1.9f), new("ReefTower", -7.8f, -3.2f, 1.7f),
        ];
        foreach (var (model, x, y, size) in nearRocks)
            PutFar(model, middle, Place(x, y, 12), size);
        // They wear corals, so that the open water above the ground isn't only blue. Standing as deep as the
        // rocks, they grow out of the stone, and no foot shows.
        Rock[] corals =
        [
            new("Anemone", -0.55f, -0.62f, 0.7f), new("CoralTree", -1.55f, -2.25f, 0.7f),
            new("CoralTree", 3.65f, 0.5f, 0.65f), new("CoralTree", 2.45f, -1.7f, 0.7f),
            new("CoralTree", -5.1f, -0.35f, 0.65f), new("Anemone", -4, -0.8f, 0.6f),
            new("CoralTree", 7.5f, 1.5f, 0.8f), new("Anemone", 6.1f, -1, 0.7f), new("Anemone", -7.7f, 0.95f, 0.8f),
        ];
        // At 12.1 the corals stand just behind the flat cut of the rocks at 12, so the stone
        // covers their feet. The turn comes from x, which gives corals of the same model different
        // sides: 3.65 turns by 289.5 degrees, -5.1 by 27.
        foreach (var (model, x, y, size) in corals)
            Put(model, middle, Place(x, y, 12.1f), size * 1.1f, 180 + x * 30, isFar: true);
        return far;
    }

    /// <summary>Hiding places; those in front hide the fish, those behind frame it.</summary>
    void PlantCorals(Transform reef)
    {
        // Each coral is told by its distance from the middle of the group, its size and its depth.
        // A negative depth is in front of the hiding place, a positive one behind it: the tree
        // here stands at x = -5.85 and in front.
        Hide(reef, -5.5f, -2.35f, new("CoralTree", -0.35f, 1.15f, -1.2f), new("CoralTubes", 0.6f, 0.95f, -0.8f), new("CoralBrain", 0.15f, 0.9f, 1));
        Hide(reef, -2.5f, -2.5f, new("Anemone", -0.25f, 1.25f, -1), new("CoralBrain", 0.55f, 0.95f, 0.6f), new("CoralTree", 0.95f, 0.7f, 1));
        Hide(reef, 0.7f, -2.45f, new("CoralTubes", -0.3f, 1.1f, -1), new("CoralTree", 0.45f, 1, 0.8f), new("Shell", 1.1f, 0.5f, -1.6f));
        Hide(reef, 3.5f, -2.5f, new("CoralBrain", 0, 1.25f, -1), new("Anemone", 0.85f, 0.85f, -1.4f), new("CoralTubes", -0.7f, 0.8f, 1));
        Hide(reef, 5.9f, -2.3f, new("CoralTree", 0.3f, 1.25f, -1.2f), new("CoralTubes", -0.6f, 1.05f, -0.8f), new("Anemone", -0.1f, 0.8f, -1.6f));
        (float, float)[] kelps =
        [
            (-6.9f, 1.5f), (-6.5f, 1.1f), (-4.1f, 1.25f), (-3.8f, 0.9f),
            (-0.9f, 1), (2.1f, 1.45f), (2.5f, 1.05f), (4.8f, 1.1f), (6.9f, 1.5f),
        ];
        // Here size and not depth decides about isFar: a kelp of 1.1 gets it, one of 1.25 doesn't.
        foreach (var (x, size) in kelps)
            Put("Kelp", reef, Place(x, -3, 4), size, 180 + x * 20, isFar: size < 1.2f);
        foreach (var (model, x, size) in (Shell[])[new("Starfish", -3.6f, 0.4f), new("Starfish", 4.7f, 0.36f), new("Shell", -0.4f, 0.36f)])
            Put(model, reef, Place(x, -2.95f, -2), size, 180);
    }

    /// <summary>Shapes in the blue: shoals that keep away.</summary>
    void BuildFarLife(Transform far)
    {
        for (int i = 0; i < 18; i++)
        {
            // Three shoals of six, each in two rows of three. Fish 10 is number 4 of shoal 1:
            // second row, second column.
            int shoal = i / 6, place = i % 6;
            // The shoals swim at 0.35, -0.42 and 0.55, so the middle one goes against the others.
            float speed = shoal == 1 ? -0.42f : 0.35f + shoal * 0.1f;
            // The divisions are of whole numbers and give the row, which is shifted by 0.3 and
            // raised by 0.35. For fish 10: x = -5 + 5 + 0.6 + 0.3 = 0.9 and y = 1.5 - 1.3 + 0.35 =
            // 0.55.
            float x = -5 + shoal * 5 + place % 3 * 0.6f + place / 3 * 0.3f, y = 1.5f - shoal * 1.3f + place / 3 * 0.35f;
            Swimmer(i % 2 * 2 + 1, x, y, 0.17f, speed, 0.34f, place * 0.8f);
        }

        void Swimmer(int fish, float x, float y, float size, float speed, float alpha, float phase)
        {
            var shape = new SceneObject("FarFish", far).Add(new SpriteRenderer
            {
                Sprite = Sprite($"Fish{fish}Locked"), Color = Color.White.WithAlpha(alpha), SortingOrder = -7,
            });
            shape.Transform.LocalPosition = Place(x, y, 14);
            // A negative width mirrors the picture, so that a fish going the other way doesn't
            // swim backwards.
            shape.Transform.LocalScale = new(speed < 0 ? -size : size, size, 1);
            shape.Object.Add(new FarSwimmer { Speed = speed, Phase = phase, Reach = 11 });
        }
    }

    /// <summary>Rays that move over the reef, and air that rises from it.</summary>
    void BuildLight(Transform reef)
    {
        var shine = Content.Get<Material>("Rays");
        var rays = Root("Plane").Transform; // old devices do without it
        for (int i = 0; i < 5; i++)
        {
            // Drawn at order -5, over the far fish at -7. Brightness, width and phase differ from
            // ray to ray, so that they don't look or move as one.
            var ray = new SceneObject("Ray", rays).Add(new SpriteRenderer
            {
                Sprite = Sprite("Ray"), SharedMaterial = shine, Color = Color.Hex(0xdffff2, 0.2f + i % 2 * 0.09f),
                SortingOrder = -5,
            });
            // The rays stand at -6, -2.2, 0.2, 4 and 6.4, in uneven distances.
            ray.Transform.LocalPosition = Place(i * 3.1f - 6 + i % 2 * 0.7f, 0.9f, 8);
            ray.Transform.LocalScale = new(1.6f + i % 3 * 0.9f, 5.2f, 1);
            ray.Object.Add<SunRay>().Phase = i * 1.3f;
        }
        foreach (float x in (float[])[-4.9f, 1.5f, 5.2f])
        {
            // Seldom and slow: at 1.6 a second and a life of 5 at most, about eight bubbles are in
            // the water from each source.
            var air = Content.AddEffect("Air", reef, "Water", new()
            {
                Rate = 1.6f, Size = new(0.05f, 0.16f), SortingOrder = 4, StartColor = new(Color.White),
                ShapeSize = new(0.15f, 0.05f, 0.1f), Speed = new(0, 0.15f), Pull = new(0, 0.28f, 0), Life = new(3.5f, 5),
                SizeOverLife = AnimationCurve.Linear(0, 0.6f, 1, 1.1f),
            });
            air.Transform.LocalPosition = Place(x, -2.6f, -3);
        }
    }

    /// <summary>
    /// The looks of the day differ in these three colours alone; light, mist distances and ripples
    /// are the same in all, so a change made here reaches the golden look, too, where it doesn't
    /// set its own.
    /// </summary>
    static Look Water(int mist, int top, int low) => new()
    {
        ToSun = new(0.15f, 1, -0.35f), Sun = new(1, 1.02f, 0.92f), FromAbove = new(0.7f, 0.98f, 1.05f), FromBelow = new(0.5f, 0.66f, 0.76f),
        Mist = Color.Hex(mist, 0.93f), MistFrom = 103, MistTo = 138,
        Ripples = 0.5f, RippleSize = 1.1f,
        SkyTop = Color.Hex(top), SkyLow = Color.Hex(low),
    };

    Transform Layer(string name, float share)
    {
        var layer = Root(name);
        layer.Add<Parallax>().Share = share;
        return layer.Transform;
    }

    /// <summary>
    /// Replaces the material of the first renderer found, so a model with several would keep the
    /// others as they are. Without a renderer it throws.
    /// </summary>
    void PutFar(string model, Transform layer, Vector3 place, float size) =>
        Put(model, layer, place, size, 180).GetInChildren<MeshRenderer>()!.SharedMaterial = Content.Get<Material>("Distant");

    /// <summary>A group of corals with a place to hide in it.</summary>
    void Hide(Transform reef, float x, float y, params Coral[] corals)
    {
        // Named by the count before it is added itself, so the first is Hide0.
        var obstacle = new SceneObject("Hide" + obstacles.Count, reef).Add<Obstacle>();
        // The corals are set at y - 0.5 and the middle of the hiding place at y + 0.35, which puts
        // the trigger among the branches and not at the feet.
        obstacle.Transform.LocalPosition = Place(x, y + 0.35f, 0);
        var part = new SceneObject("Part", obstacle.Transform) { Layer = SubObstacle.Layer };
        part.Add<SubObstacle>();
        part.Add(new SphereCollider { Radius = 0.62f, IsTrigger = true });
        obstacles.Add(obstacle);
        // Put under the reef and not under the obstacle, so that BuildReef can give the corals to
        // ReefLife while it leaves the obstacle out.
        foreach (var (model, offset, size, z) in corals) Put(model, reef, Place(x + offset, y - 0.5f, z), size, 180 + offset * 40);
    }

    /// <summary>A place in the picture, told as if on the plane of the child's fish, at another depth.</summary>
    static Vector3 Place(float x, float y, float z) => FishTools.PositionChangeZInCamera(new(x, y, FishTools.PlayerPlane), z);

    readonly record struct Rock(string Model, float X, float Y, float Size);
    readonly record struct Shell(string Model, float X, float Size);
    /// <summary>
    /// X is the distance from the middle of the group here, while Rock and Shell hold a place in
    /// the picture.
    /// </summary>
    readonly record struct Coral(string Model, float X, float Size, float Z);
}
