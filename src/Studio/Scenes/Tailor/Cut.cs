namespace Studio.Tailor;

/// <summary>
/// The shape that clothes are cut to: the finch's, with a joint for each place where something is worn. Everybody who is
/// dressed has the same joints, moved and stretched to their own shape, so that one mesh fits them all.
/// </summary>
static class Cut
{
    public const string Hat = "Hat", Face = "Face", Neck = "Neck", Chest = "Chest", Back = "Back", Feet = "Feet";

    /// <summary>Each with the animal's own joint that carries it, and its middle on the finch.</summary>
    static readonly (string Name, string Parent, Vector3 Place)[] joints =
    [
        (Hat, "Head", new(0, 1.42f, 0)), (Face, "Head", new(0, 1.47f, 0.5f)), (Neck, "Body", new(0, 0.99f, 0)),
        (Chest, "Body", new(0, 0.62f, 0)), (Back, "Body", new(0, 0.75f, -0.45f)), ("FootR", "LegR", new(0.22f, 0, 0.1f)), ("FootL", "LegL", new(-0.22f, 0, 0.1f)),
    ];

    /// <summary>Where these joints are on the others, and how much wider, higher and deeper what hangs on them has to be.</summary>
    static readonly Dictionary<string, (string Joint, Vector3 Place, Vector3 Size)[]> fits = new()
    {
        ["Finch"] = [],
        ["Rabbit"] =
        [
            (Hat, new(0, 1.36f, 0), new(0.92f, 0.9f, 0.9f)), (Face, new(0, 1.44f, 0.44f), new(0.9f)), (Neck, new(0, 0.94f, 0), new(0.86f)),
            (Chest, new(0, 0.58f, 0), new(0.87f, 0.97f, 0.88f)), (Back, new(0, 0.7f, -0.4f), Vector3.One), ("FootR", new(0.22f, 0, 0.1f), new(1.1f, 1, 1.2f)), ("FootL", new(-0.22f, 0, 0.1f), new(1.1f, 1, 1.2f)),
        ],
        ["Hedgehog"] =
        [
            (Hat, new(0, 1.42f, -0.02f), new(1.2f, 1.12f, 1.2f)), (Face, new(0, 1.36f, 0.56f), new(0.93f)), (Neck, new(0, 0.9f, 0.06f), new(1.1f, 1, 1.12f)),
            (Chest, new(0, 0.6f, 0.02f), new(1.1f, 1, 1.12f)), (Back, new(0, 0.68f, -0.72f), new(1.4f, 1.15f, 1.1f)), ("FootR", new(0.24f, 0, 0.14f), new(1.15f, 1, 1.05f)), ("FootL", new(-0.24f, 0, 0.14f), new(1.15f, 1, 1.05f)),
        ],
    };

    public static IEnumerable<string> Friends => fits.Keys;

    /// <summary>A body of joints alone, to cut clothes on. A piece may add joints of its own for what moves on it.</summary>
    public static ModelDesign Dummy()
    {
        var dummy = Critter.Create("Dummy", neck: 1, hip: new(0.2f, 0.24f, 0.02f));
        foreach (var (name, parent, place) in joints) dummy.Joint(name, parent, place.X, place.Y, place.Z);
        return dummy;
    }

    /// <summary>A friend at rest who wears a piece.</summary>
    public static IEnumerable<PosedMesh> Dress(string kind, Garment cloth)
    {
        var animal = kind switch { "Rabbit" => Rabbit.Create(), "Hedgehog" => Hedgehog.Create(), _ => Finch.Create() };
        var worn = Posing.Pose(cloth.Sew()).Select(part => part with { Positions = Array.ConvertAll(part.Positions, point =>
        {
            string joint = cloth.Place != Feet ? cloth.Place : point.X > 0 ? "FootR" : "FootL";
            var usual = Array.Find(joints, each => each.Name == joint).Place;
            var (_, own, size) = Array.Find(fits[kind], fit => fit.Joint == joint);
            return size == default ? point : own + (point - usual) * size;
        }) });
        return Posing.Pose(animal).Concat(worn);
    }

    /// <summary>Gives an animal the places where clothes hang.</summary>
    public static void AddPlaces(SceneObject animal, string kind)
    {
        foreach (var (name, parent, usual) in joints)
        {
            var (_, own, size) = Array.Find(fits[kind], fit => fit.Joint == name);
            var carrier = animal.WithAllBelow().First(thing => thing.Name == parent).Transform;
            var place = new SceneObject(name, carrier).Transform;
            place.Position = animal.Transform.ToWorld(size == default ? usual : own);
            place.LocalScale = size == default ? Vector3.One : size;
        }
    }
}
