namespace Engine;

/// <summary>An open film: what is known of it, its sound, and its pictures once they are asked for.</summary>
sealed class Film : IDisposable
{
    /// <summary>Seconds by which pictures may be behind the sound, on a machine that decodes them too slowly.</summary>
    const double Slack = 0.5;

    /// <summary>
    /// The same in waits for a new decoder, in which the picture stands still: a busy machine shows late pictures that move
    /// rather than a row of stills.
    /// </summary>
    const double Worth = 3;

    readonly string path;
    readonly FilmSound sound;
    FilmPictures? pictures;

    /// <summary>Where pictures are decoded from that were never asked for; null once they are.</summary>
    (int Frame, bool Loops)? ahead;

    /// <summary>Reads enough to start at once. Takes a moment, so do it in the background.</summary>
    /// <param name="shows">Its pictures will be wanted from the beginning on.</param>
    /// <exception cref="InvalidDataException">It can't be read.</exception>
    public Film(string path, bool shows, bool loops)
    {
        this.path = path;
        Facts = FilmFacts.Read(path);
        sound = new(path, Facts);
        Sound = new(sound) { Name = Path.GetFileNameWithoutExtension(path) };
        if (shows)
        {
            ShowFrom(0, loops);
            ahead = (0, loops);
        }
        Sound.Join(); // until it is unloaded
    }

    public FilmFacts Facts { get; }
    public AudioClip Sound { get; }

    /// <summary>Starts decoding pictures from a frame on.</summary>
    public void ShowFrom(int frame, bool loops)
    {
        bool isDone = ahead == (frame, loops);
        ahead = null;
        if (isDone) return;
        pictures?.Dispose();
        pictures = new(path, Facts, frame, loops);
    }

    /// <inheritdoc cref="FilmPictures.Take"/>
    public long? Take(long frame, Pixel[] into, bool waits)
    {
        if (pictures?.Take(frame, into, waits) is not { } taken) return null;
        if (!waits && (frame - taken) / Facts.Rate > Math.Max(Slack, Worth * pictures.Delay)) pictures = pictures.CatchUp(frame);
        return taken;
    }

    public void Dispose()
    {
        pictures?.Dispose();
        sound.Dispose();
        Sound.Unload();
    }
}
