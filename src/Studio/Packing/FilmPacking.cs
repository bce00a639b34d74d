/*
 * Makes one film for each story and language by running ffmpeg on a shared picture file and a
 * recorded sound. Sounds are handled in parallel, each through its own temporary file, and the
 * result goes to the ContentFolder.
 */
using System.Diagnostics;
using Lumetto.CodingTools;

namespace Studio;

/// <summary>Joins the pictures of films, which are kept once, with what is heard in each language.</summary>
static class FilmPacking
{
    /// <param name="recorded">The folder with one folder for each story.</param>
    public static void AddFilms(this ContentFolder folder, string recorded)
    {
        if (!Directory.Exists(recorded)) return;
        var sounds = Directory.GetFiles(recorded, "*.opus", SearchOption.AllDirectories);
        Parallel.ForEach(sounds, sound =>
        {
            // STORY/LANGUAGE/video_1.opus belongs to STORY/video_1.mp4.
            var (story, language) = (Path.GetDirectoryName(Path.GetDirectoryName(sound))!, Path.GetFileName(Path.GetDirectoryName(sound)));
            string film = Path.GetFileNameWithoutExtension(sound) + ".mp4", joined = Path.GetTempFileName();
            // Both streams are copied, not encoded again. The bitexact flag keeps the bytes the
            // same between runs, so an unchanged film is not rewritten. The format is named
            // because the temporary file's ending doesn't tell it, and -y is needed because that
            // file already exists.
            string[] arguments =
            [
                "-v", "error", "-y", "-i", Path.Combine(story, film), "-i", sound, "-map", "0:v", "-map", "1:a", "-c", "copy",
                "-fflags", "+bitexact", "-movflags", "+faststart", "-f", "mp4", joined,
            ];
            using (var joiner = Process.Start("ffmpeg", arguments))
            {
                joiner.WaitForExit();
                if (joiner.ExitCode != 0) throw new InvalidDataException($"{film} and its sound can't be joined");
            }
            folder.Write($"streaming/{ContentCatalogDesc.DataRoot}{Path.GetFileName(story)}/video/{language}/{film}", File.ReadAllBytes(joined));
            File.Delete(joined);
        });
    }
}
