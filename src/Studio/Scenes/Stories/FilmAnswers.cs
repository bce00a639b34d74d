using Zorbly.Stories;

namespace Studio;

/// <summary>Lets what is seen in waiting films answer a touch: friends laugh, apples drop, ponds splash, and anything else sparkles.</summary>
sealed class FilmAnswers(SceneDesign scene, Transform frame)
{
    static readonly Dictionary<string, Answer> kinds = new()
    {
        ["Air"] = new("SmallStar", new(0, -1, 0), "sparkle"),
        ["Finch"] = new("SmallHeart", new(0, 1, 0), "boing"),
        ["Rabbit"] = new("SmallHeart", new(0, 1, 0), "heart"),
        ["Tree"] = new("Apple", new(0, -6, 0), "pop"),
        ["Pond"] = new("SmallBubble", new(0, -3, 0), "splash"),
    };

    /// <param name="film">The file of the film.</param>
    /// <param name="spots">Their middles and sizes in the film's 1920 by 1080 units.</param>
    public void Add(string film, params Spot[] spots)
    {
        var layer = new SceneObject(film, frame);
        ((RectTransform)layer.Transform).Fill();
        layer.Add<WithFilm>().Film = film;
        foreach (var (kind, place, size) in spots.Prepend(new Spot("Air", new(960, 540), new(1920, 1080))))
        {
            var (picture, pull, sound) = kinds[kind];
            var spot = new SceneObject(kind, layer.Transform);
            spot.Add<Image>().Color = default;
            ((RectTransform)spot.Transform).Place(new(0.5f), place - new Vector2(960, 540), size);
            spot.Add(new FilmSpot
            {
                Bits = Bits(scene, spot.Transform, picture, pull), Count = kind == "Tree" ? 2 : 5,
                Sound = scene.Content.Get<AudioClip>("sound/effects/" + sound),
            });
        }
    }

    /// <summary>Small pictures that fly up when they are asked for.</summary>
    public static ParticleSystem Bits(SceneDesign scene, Transform parent, string picture, Vector3 pull) =>
        scene.Content.AddEffect("Bits", parent, picture, new()
        {
            Rate = 0, PlayOnStart = false, SortingOrder = 6,
            Shape = ParticleShape.Ball, ShapeSize = new(0.25f), Life = new(0.6f, 1), Speed = new(0.5f, 1.6f), Size = new(0.2f, 0.45f),
            Angle = new(-25, 25), Pull = pull, SizeOverLife = AnimationCurve.Linear(0, 1, 1, 0.2f),
        });

    readonly record struct Answer(string Picture, Vector3 Pull, string Sound);

    public readonly record struct Spot(string Kind, Vector2 Place, Vector2 Size);
}
