using static Studio.Clay;

namespace Studio;

/// <summary>Friends who can be dressed and painted, and first clothes for them.</summary>
static class Dolls
{
    public static readonly Func<ModelDesign>[] All =
    [
        () => Doll(Finch.Create()), () => Doll(Rabbit.Create()), () => Doll(Hedgehog.Create()),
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

    /// <summary>A hat or coat that was made for a joint, as a piece of clothing.</summary>
    static ModelDesign Worn(string joint, ModelDesign thing)
    {
        var finch = Finch.Create();
        var (place, clay) = (finch.PlaceOf(joint), thing.Joints.Single(static each => each.Part != null).Part!.Clay);
        return finch.Garment("Worn" + thing.Name, joint == "Head" ? "装饰0" : "装饰1", clay.Move(place.X, place.Y, place.Z).On(joint), 600, joint);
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
