/*
 * Gathers a film's size, frame count, rate and whether it has sound, first from the file's own
 * index and, where that gives null, by running ffprobe. The probe prints lines of name=value,
 * which are read in order until its output ends. Without a usable size, rate or count it throws
 * instead of returning half the facts.
 */
using System.Globalization;

namespace Engine;

/// <summary>What a film's file says about it.</summary>
sealed record FilmFacts(int Width, int Height, int Frames, double Rate, bool HasSound)
{
    public double Length => Frames / Rate;

    /// <exception cref="InvalidDataException">It isn't there, or no film.</exception>
    /// <remarks>Starting a tool takes much longer than reading, so only files of unusual kinds are left to it.</remarks>
    public static FilmFacts Read(string path) => FilmIndex.Read(path) ?? Probe(path);

    static FilmFacts Probe(string path)
    {
        using var probe = new FilmTool("ffprobe", "-show_entries", "stream=codec_type,width,height,nb_frames,avg_frame_rate:format=duration",
            "-of", "default=noprint_wrappers=1", path);
        using var lines = new StreamReader(probe.Output);
        int width = 0, height = 0;
        double frames = 0, rate = 0, length = 0;
        bool hasSound = false, isPicture = false;
        while (lines.ReadLine() is { } line)
        {
            int at = line.IndexOf('=');
            if (at < 0) continue;
            var (name, value) = (line[..at], line[(at + 1)..]);
            if (name == "codec_type")
            {
                // Lines after a codec_type belong to that stream until the next one. Once a width
                // is known, later video streams are skipped, so they can't overwrite the first.
                isPicture = value == "video" && width == 0;
                hasSound |= value == "audio";
            }
            else if (name == "duration") length = Number(value);
            else if (!isPicture) continue;
            else if (name == "width") width = (int)Number(value);
            else if (name == "height") height = (int)Number(value);
            else if (name == "nb_frames") frames = Number(value);
            else if (name == "avg_frame_rate" && value.Split('/') is [var over, var under]) rate = Number(over) / Number(under);
        }
        if (frames == 0) frames = Math.Round(length * rate); // not every kind of file counts them
        // The test of the frames is negated so that NaN fails it, too. A rate given as 0/0 becomes
        // NaN and is refused here.
        if (width <= 0 || height <= 0 || !double.IsFinite(rate) || rate <= 0 || !(frames >= 1 && frames < int.MaxValue))
            throw new InvalidDataException(probe.Complaint is { Length: > 0 } why ? why : "there is no film in it");
        return new(width, height, (int)frames, rate, hasSound);
    }

    /// <summary>
    /// Text that is no number, such as N/A, becomes 0, which the caller takes as unknown.
    /// </summary>
    static double Number(string text) => double.TryParse(text, CultureInfo.InvariantCulture, out double number) ? number : 0;
}
