namespace Studio;

/// <summary>A sound that begins at a moment of a film.</summary>
/// <param name="Path">In the repository's folder of sounds; what begins with <see cref="Spoken"/> has a file for each language.</param>
sealed record FilmCue(float Time, string Path, float Volume, float Pitch)
{
    public const string Spoken = "spoken:";

    public string PathIn(string language) =>
        Path.StartsWith(Spoken, StringComparison.Ordinal) ? $"stories/voice/{language}/{Path[Spoken.Length..]}" : Path;
}
