/*
 * Checks 16-bit and WAV conversion, copying through GetData and SetData, and the loudness limit of
 * clips built from literal samples.
 */
using Lumetto.Framework.ExtensionMethods;

namespace App.Tests.Audio;

public class ClipBytesTests
{
    static AudioClip Clip(int channels, params float[] samples)
    {
        var clip = new AudioClip("clip", samples.Length / channels, channels, 8000);
        clip.SetSamples(samples);
        return clip;
    }

    [Fact]
    public void ClipsBecomeBytesAndWavFiles()
    {
        var clip = Clip(1, 0.5f, -0.5f, 1);
        // Samples scale by 32767, lose their fraction and are stored low byte first: 0.5 gives
        // 16383, or 0x3FFF, and -0.5 gives -16383, or 0xC001.
        Assert.Equal([0xFF, 0x3F, 0x01, 0xC0, 0xFF, 0x7F], clip.GetData16());
        byte[] file = clip.EncodeToWAV();
        // Three samples make 6 data bytes after a 44-byte header; the size field at 4 leaves out
        // the first 8 bytes, hence 50 - 8 = 42.
        Assert.Equal((50, 42, 6), (file.Length, BitConverter.ToInt32(file, 4), BitConverter.ToInt32(file, 40)));
        Assert.Equal(clip.GetData16(), file[44..]);
        var copy = Clip(1, 0, 0, 0);
        copy.SetData(clip.GetData());
        Assert.Equal(clip.GetData(), copy.GetData());
    }

    [Theory, InlineData(0.2f, true), InlineData(-0.21f, false)]
    public void OnlyWhatIsLoudEnoughIsHeard(float sample, bool isMute) => Assert.Equal(isMute, Clip(2, 0, 0, sample, 0).IsMute());
}
