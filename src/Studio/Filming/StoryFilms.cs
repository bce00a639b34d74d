using Studio.Stars;

namespace Studio;

/// <summary>The films of one story, in their order. The name is that of the story's project.</summary>
public sealed record StoryFilms(string Name, params Func<FilmDesign>[] Films)
{
    public static readonly StoryFilms[] All =
    [
        new("LittleStar", () => new FallFilm(), () => new BushFilm(), () => new HelloFilm(), () => new RubFilm(), () => new ShineFilm(),
            () => new RocketFilm(), () => new PutFilm(), () => new ReadyFilm(), () => new ListenFilm(), () => new HomeFilm()),
    ];

    /// <summary>Shoots all films, or the one of that name.</summary>
    /// <param name="folder">Where the films of all stories are kept.</param>
    public static void Shoot(string folder, string? only, int width)
    {
        var cast = StoryFilmCast.Make();
        foreach (var story in All)
            for (int i = 0; i < story.Films.Length; i++)
            {
                var film = story.Films[i]();
                if (only is null || film.Name == only)
                    FilmCamera.Shoot(film, cast, Path.Combine(folder, story.Name), $"video_{i + 1}{(film.LoopLength > 0 ? "_idle" : "")}", width);
            }
    }
}
