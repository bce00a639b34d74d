namespace Studio.Tests.Sound;

public class SoundFilesTests
{
    static readonly string folder = Path.Combine(AppContext.BaseDirectory, "sound");

    /// <summary>A line added, renamed or removed without making the voices anew shows here.</summary>
    [Theory]
    [InlineData("zh")]
    [InlineData("en")]
    public void EveryLineHasItsVoiceAndNoVoiceIsLeftOver(string language)
    {
        var lines = Directory.GetFiles(folder, "lines.tsv", SearchOption.AllDirectories)
            .SelectMany(table => File.ReadLines(table).Skip(1).Select(line => Path.Combine(Path.GetDirectoryName(table)!, "voice", language, line.Split('\t')[0] + ".ogg")));
        var recordings = Directory.GetFiles(folder, "*.ogg", SearchOption.AllDirectories).Where(file => file.Contains(Path.Combine("voice", language)));
        Assert.Equal(lines.Order(), recordings.Order());
    }

    /// <summary>Silence at the very end of a loop, be it in the file or from the decoder, is heard as a hiccup each time round.</summary>
    [GameTheory]
    [InlineData("music/home")]
    [InlineData("music/sea")]
    [InlineData("music/street")]
    [InlineData("effects/water")]
    public void ALoopSoundsToItsLastSample(string name)
    {
        var clip = AudioClip.Load(Path.Combine(folder, name + ".ogg"))!;
        var end = new float[32 * clip.Channels];
        clip.GetSamples(end, clip.Frames - 32);
        Assert.Contains(end[^(8 * clip.Channels)..], sample => sample != 0);
    }
}
