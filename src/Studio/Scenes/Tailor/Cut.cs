namespace Studio.Tailor;

/// <summary>
/// The shape that clothes are cut to: the finch's, with a joint for each place where something is worn. All animals that
/// are dressed have the same joints, moved and stretched to their shape, so that one mesh fits them all.
/// </summary>
static class Cut
{
    public const string Hat = "Hat", Face = "Face", Neck = "Neck", Chest = "Chest", Back = "Back", Feet = "Feet";

    static readonly Vector3 shoulder = new(0.43f, 0.84f, 0.03f); // of the finch

    /// <summary>Each with the animal's own joint that carries it, and its place on the finch.</summary>
    static readonly Joint[] joints =
    [
        new(Hat, "Head", new(0, 1.42f, 0)),
        new(Face, "Head", new(0, 1.47f, 0.5f)),
        new(Neck, "Body", new(0, 0.99f, 0)),
        new(Chest, "Body", new(0, 0.62f, 0)),
        new(Back, "Body", new(0, 0.75f, -0.45f)),
        new("SleeveR", "ArmR", shoulder),
        new("SleeveL", "ArmL", shoulder with { X = -shoulder.X }),
        new("FootR", "LegR", new(0.22f, 0, 0.1f)),
        new("FootL", "LegL", new(-0.22f, 0, 0.1f)),
    ];

    /// <summary>Where these joints are on the others, and how much wider, higher and deeper what hangs on them has to be.</summary>
    static readonly Dictionary<string, Fit[]> fits = new()
    {
        ["Finch"] =
        [
            new("SleeveR", shoulder, Vector3.One) { Turn = new(0, 0, -44) },
            new("SleeveL", shoulder with { X = -shoulder.X }, Vector3.One) { Turn = new(0, 0, 44) },
        ],
        ["Rabbit"] =
        [
            new(Hat, new(0, 1.36f, 0), new(0.92f, 0.9f, 0.9f)),
            new(Face, new(0, 1.44f, 0.44f), new(0.9f)),
            new(Neck, new(0, 0.94f, 0), new(0.86f)),
            new(Chest, new(0, 0.58f, 0), new(0.87f, 0.97f, 0.88f)),
            new(Back, new(0, 0.7f, -0.4f), Vector3.One),
            new("SleeveR", new(0.34f, 0.8f, 0), new(0.8f)) { Turn = new(-14, 0, -37) },
            new("SleeveL", new(-0.34f, 0.8f, 0), new(0.8f)) { Turn = new(-14, 0, 37) },
            new("FootR", new(0.22f, 0, 0.1f), new(1.1f, 1, 1.2f)),
            new("FootL", new(-0.22f, 0, 0.1f), new(1.1f, 1, 1.2f)),
        ],
        ["Hedgehog"] =
        [
            new(Hat, new(0, 1.42f, -0.02f), new(1.2f, 1.12f, 1.2f)),
            new(Face, new(0, 1.36f, 0.56f), new(0.93f)),
            new(Neck, new(0, 0.9f, 0.06f), new(1.1f, 1, 1.12f)),
            new(Chest, new(0, 0.6f, 0.02f), new(1.13f, 1, 1.12f)),
            new(Back, new(0, 0.68f, -0.62f), new(1.28f, 1.12f, 1.1f)),
            new("SleeveR", new(0.47f, 0.8f, 0.1f), new(0.85f)) { Turn = new(-25, 0, -44) },
            new("SleeveL", new(-0.47f, 0.8f, 0.1f), new(0.85f)) { Turn = new(-25, 0, 44) },
            new("FootR", new(0.24f, 0, 0.14f), new(1.15f, 1, 1.05f)),
            new("FootL", new(-0.24f, 0, 0.14f), new(1.15f, 1, 1.05f)),
        ],
    };

    public static IEnumerable<string> Friends => fits.Keys;

    /// <summary>A body of joints alone, to cut clothes on. A piece may add joints of its own for what moves on it.</summary>
    public static ModelDesign Dummy()
    {
        var dummy = Critter.Create("Dummy", neck: 1, hip: new(0.2f, 0.24f, 0.02f))
            .Joint("ArmR", "Body", shoulder.X, shoulder.Y, shoulder.Z).Joint("ArmL", "Body", -shoulder.X, shoulder.Y, shoulder.Z);
        foreach (var (name, parent, place) in joints) dummy.Joint(name, parent, place.X, place.Y, place.Z);
        return dummy;
    }

    /// <summary>A friend at rest who wears some pieces.</summary>
    public static IEnumerable<PosedMesh> Dress(string kind, params IEnumerable<Garment> clothes)
    {
        var animal = Dolls.Create(kind);
        string[] places = [.. clothes.Select(static cloth => cloth.Place)];
        return Dolls.Tucked(animal, places).Concat(clothes.SelectMany(cloth => Posing.Pose(cloth.Sew()).Select(part => part with
        {
            Positions = [.. part.Positions.Select((point, i) => Fitted(kind, cloth.Place, point, part.Mesh, i))],
        })));
    }

    /// <summary>Where a point of a piece lies on an animal.</summary>
    static Vector3 Fitted(string kind, string place, Vector3 point, Mesh mesh, int vertex)
    {
        Vector3 fitted = default;
        for (int i = 0; i < 4; i++)
        {
            // What moves on a piece is fitted with it.
            string bone = mesh.BoneNames[mesh.BoneIndices[vertex * 4 + i]];
            if (mesh.BoneWeights[vertex][i] is var share and > 0)
                fitted += share * Fitted(kind, Array.Find(joints, joint => joint.Name == bone) ?? Array.Find(joints, joint => joint.Name == place)!, point);
        }
        return fitted;
    }

    static Vector3 Fitted(string kind, Joint joint, Vector3 point) =>
        Array.Find(fits[kind], fit => fit.Joint == joint.Name) is { } fit ? fit.Place + Vector3.Transform((point - joint.Place) * fit.Size, fit.Rotation) : point;

    /// <summary>Gives an animal the places where clothes hang.</summary>
    public static void AddPlaces(SceneObject animal, string kind)
    {
        foreach (var (name, parent, usual) in joints)
        {
            var fit = Array.Find(fits[kind], fit => fit.Joint == name);
            var carrier = animal.WithAllBelow().First(thing => thing.Name == parent).Transform;
            var place = new SceneObject(name, carrier).Transform;
            place.Position = animal.Transform.ToWorld(fit?.Place ?? usual);
            place.LocalRotation = fit?.Rotation ?? Quaternion.Identity;
            place.LocalScale = fit?.Size ?? Vector3.One;
        }
    }

    sealed record Joint(string Name, string Parent, Vector3 Place);

    sealed record Fit(string Joint, Vector3 Place, Vector3 Size)
    {
        /// <summary>Degrees from an arm that is held out, as sleeves are cut, to this animal's at rest.</summary>
        public Vector3 Turn { get; init; }

        public Quaternion Rotation => ShapeVerbs.Angles(Turn.X, Turn.Y, Turn.Z);
    }
}
