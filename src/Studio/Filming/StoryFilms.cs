namespace Studio;

/// <summary>The films of one story, in their order. The name is that of the story's project.</summary>
public sealed record StoryFilms(string Name, Func<Pack> Cast, params FilmDesign[] Films)
{
    public static readonly StoryFilms[] All = [];

    /// <summary>As the story's player asks for it.</summary>
    public string FileOf(int index) => $"video_{index + 1}{(Films[index].LoopLength > 0 ? "_idle" : "")}";
}
