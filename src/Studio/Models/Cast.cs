/*
 * Lists the models and pictures by group. Models are held as functions, so that filling a list
 * doesn't call them and every call can make a fresh design.
 */
namespace Studio;

/// <summary>Everything there is to play with.</summary>
public static class Cast
{
    /// <summary>
    /// Fish.Create needs a form, so each form gets a function that remembers it and takes no
    /// argument, like the other entries.
    /// </summary>
    public static readonly Func<ModelDesign>[] Models =
    [
        Finch.Create, Hedgehog.Create, Rabbit.Create, Hippo.Create,
        .. School.Forms.Select(form => new Func<ModelDesign>(() => Fish.Create(form))),
        Shrimp.Create, Crab.Create, Turtle.Create, Octopus.Create, Whale.Create,
        Cars.Roadster, Cars.Truck, Cars.Racer,
        LittlePlanet.Create, GiantFlower.Create, .. Props.All, .. Reef.All, .. Home.All, .. HomeLand.All,
        .. Wardrobe.All.Select(static each => each.Make), .. Dolls.All,
        Evening.Moon, StreetThings.Flags, StreetThings.LooseFlags, RunnerModels.Locomotive, .. ToyBoxModels.All,
    ];

    /// <summary>Characters of the stories only.</summary>
    public static readonly Func<ModelDesign>[] Story =
    [
        () => LittleStar.Create("LittleStar", isDusty: false), () => LittleStar.Create("DustyStar", isDusty: true),
        Evening.Firefly, Evening.Lantern, .. StreetThings.All, .. BarbecueThings.All,
    ];

    /// <summary>
    /// Unlike the models, these are finished designs, present as soon as the class is initialized.
    /// </summary>
    public static readonly PictureDesign[] Pictures = [.. Buttons.All, .. Logo.All];
}
