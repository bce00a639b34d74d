using static Studio.Clay;

namespace Studio;

/// <summary>Friends who can be dressed and painted, and first clothes for them.</summary>
static class Dolls
{
    public static readonly Func<ModelDesign>[] All =
    [
        () => Doll(Create("Finch")), () => Doll(Create("Rabbit")), () => Doll(Create("Hedgehog")),
        static () =>
        {
            var rabbit = Rabbit.Create();
            rabbit.Name = "PaintedRabbit";
            rabbit.IsPaintable = true;
            return rabbit;
        },
        static () => Finch.Create().Garment("Boots", "双脚", Boots(), 500, "LegR", "LegL"),
        .. Wardrobe.All.Select(static each => new Func<ModelDesign>(() => Worn(each.Joint, each.Make()))),
    ];

    /// <summary>A friend whose tuft, tail and spikes lie down under clothes. Its forms are called like the places where something is worn.</summary>
    public static ModelDesign Create(string kind) => kind switch
    {
        "Finch" => Finch.Create().Press("Hat", Ball(At(0, 1.42f, 0), At(0.64f, 0.57f, 0.57f), 0), from: 1.6f, to: 3)
            .Press("Chest", Ball(At(0, 0.62f, 0), At(0.54f, 0.56f, 0.5f), 0), from: 0.3f, to: 0.9f),
        "Hedgehog" => Hedgehog.Create().Press("Hat", Ball(At(0, 1.36f, 0), At(0.7f, 0.62f, 0.62f), 0), from: 1.7f, to: 3)
            .Press("Chest", BellyAndFeet(), from: -0.5f, to: 1),
        _ => Rabbit.Create().Press("Chest", Ball(At(0, 0.58f, 0), At(0.46f, 0.54f, 0.43f), 0), from: 0.2f, to: 0.9f),
    };

    static Shape BellyAndFeet() =>
        Ball(At(0, 0.6f, 0.04f), At(0.55f, 0.56f, 0.51f), 0).Add(Ball(At(0.24f, 0.12f, 0.16f), At(0.19f, 0.14f, 0.27f), 0).Twin());

    /// <summary>Adds a form in which nothing between two heights stands out of a lump.</summary>
    static ModelDesign Press(this ModelDesign animal, string form, Shape lump, float from, float to)
    {
        var around = Box(At(0, (from + to) / 2, 0), At(2, (to - from) / 2, 2), 0.01f, 0).Cut(lump, 0.02f);
        return animal.Form(form, "Skin", animal.Joints.Single(static joint => joint.Name == "Skin").Part!.Clay.Cut(around, 0.03f));
    }

    /// <summary>A friend at rest, with these of its forms.</summary>
    public static IEnumerable<PosedMesh> Tucked(ModelDesign animal, string[] forms) => Posing.Pose(animal).Select(part =>
    {
        if (!part.Mesh.IsSkinned) return part;
        foreach (var form in animal.Forms.Where(form => forms.Contains(form.Name)))
        {
            var pressed = Kneading.Knead(form.Name, part.Mesh, form.Clay, 0, part.Positions.Length);
            part = part with
            {
                Positions = [.. part.Positions.Select((point, i) => point + pressed.Positions[i])],
                Normals = [.. part.Normals.Select((way, i) => Vector3.Normalize(way + pressed.Normals[i]))],
            };
        }
        return part;
    });

    /// <summary>A hat or coat that was made for a joint, as a piece of clothing.</summary>
    static ModelDesign Worn(string joint, ModelDesign thing)
    {
        var finch = Finch.Create();
        var (place, clay) = (finch.PlaceOf(joint), thing.Joints.Single(static each => each.Part != null).Part!.Clay);
        return finch.Garment("Worn" + thing.Name, joint == "Head" ? "装饰0" : "装饰1", clay.Move(place).On(joint), 600, joint);
    }

    /// <summary>Another edition of an animal, whose body parts have meshes of their own.</summary>
    static ModelDesign Doll(ModelDesign animal)
    {
        animal.Name += "Doll";
        animal.IsPaintable = true;
        return animal.Slot("头部", "Head").Slot("双手", "ArmR", "ArmL").Slot("双脚", "LegR", "LegL");
    }

    static Shape Boots()
    {
        var boot = Rope(Paint.Teal, Bead(0.21f, 0.24f, 0, 0.15f), Bead(0.21f, 0.13f, 0.02f, 0.155f), Bead(0.23f, 0.13f, 0.22f, 0.16f))
            .Add(Ring(default, 0.12f, 0.06f, Paint.White).Move(0.21f, 0.33f, 0), 0.03f)
            .Cut(Box(At(0.2f, -0.5f, 0.1f), At(1, 0.5f, 1), 0.01f, 0), 0.03f);
        return boot.On("LegR").Twin();
    }
}
