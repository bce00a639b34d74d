/*
 * Composes portraits from posed models, with or without a cookie below them. The entries of All
 * are functions, so models are built only when one is called, and anew each time. In a sitter the
 * numbers after the view are its middle, counted from the top left, and its size, all as fractions
 * of the picture's height. Later sitters cover earlier ones.
 */
namespace Studio;

/// <summary>Pictures that models sit for: the home scene's ways to play, and small things to throw about.</summary>
static class Portraits
{
    public static readonly Func<Portrait>[] All =
    [
        () => Sign("PlayRunner", 420, 0x5fd068, [new(Cars.WithDriver(Cars.Roadster()), From(-48, 10), 0.5f, 0.47f, 0.84f)]),
        () => Sign("PlayFish", 420, 0x2fb4f2, [new(Happy(Fish.Create(School.Forms[0])), From(-62, 4), 0.5f, 0.53f, 0.76f)]),
        () => Sign("PlayFishing", 420, 0xff8fb4,
            [new(Posing.Pose(Props.Make("Rod")), From(180, 0), 0.45f, 0.42f, 0.84f),
             new(Happy(Fish.Create(School.Forms[1])), From(-60, 0), 0.62f, 0.66f, 0.56f)]),
        () => Sign("PlayStreet", 420, 0xa98af0,
            [new(Posing.Pose(StreetThings.TailorsHouse()), From(14, 6), 0.3f, 0.5f, 0.5f),
             new(Posing.Pose(StreetThings.Theatre()), From(-16, 6), 0.63f, 0.42f, 0.7f),
             new(Posing.Pose(LittleStar.Create("LittleStar", isDusty: false)), From(-8, 4), 0.5f, 0.67f, 0.5f)]),
        () => Sign("PlayOn", 320, 0x5fd068, [new(Finch("happy", 0.25f), From(-12, 0), 0.5f, 0.46f, 0.84f)]),
        () => Sign("Leave", 320, 0x7d86e8, [new(Posing.Pose(Home.House("House", 0xff5f55, Paint.Teal)), From(-14, 4), 0.5f, 0.47f, 0.8f)]),
        () => Alone("Star", 96), () => Alone("Heart", 96), () => Alone("Bubble", 96),
    ];

    /// <summary>Models on a round cookie.</summary>
    static Portrait Sign(string name, int height, int ground, Sitter[] models) =>
        new(name, height) { Ground = Buttons.Cookie(ground), Models = models };

    /// <summary>
    /// The name picks the prop and, after "Small", names the picture. At 96 pixels the sitter's
    /// square is 101 wide and hangs over the edges, but its margin leaves the star itself about 91.
    /// </summary>
    static Portrait Alone(string name, int height) =>
        new("Small" + name, height) { Models = [new(Posing.Pose(Props.Make(name)), From(-12, 0), 0.5f, 0.5f, 0.96f)] };

    static IEnumerable<PosedMesh> Happy(ModelDesign model) => Posing.Pose(model, model["talk"], 0.15f);

    static IEnumerable<PosedMesh> Finch(string motion, float time)
    {
        // Written with its namespace because Finch alone means this method here.
        var finch = Studio.Finch.Create();
        return Posing.Pose(finch, finch[motion], time);
    }

    /// <summary>
    /// Only the angles count: Portrait.Take sets size, margin and smoothness itself.
    /// </summary>
    static Shot From(float turn, float down) => new(1, 1) { Turn = turn, Down = down };
}
