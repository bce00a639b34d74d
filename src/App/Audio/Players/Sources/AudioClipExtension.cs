using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Lumetto.Framework.ExtensionMethods;

/// <summary>Turns the samples of clips into bytes and back.</summary>
public static class AudioClipExtension
{
    const int WavHeader = 44;

    /// <summary>Up to here a recording counts as silent: 0.2, as clips keep it in 16 bits.</summary>
    const float Silence = 6554 / 32768f;

    /// <summary>The largest sample of 16 bits, which is how clips keep a 1.</summary>
    const float Full = 32767 / 32768f;

    /// <summary>Four bytes for each sample, as the machine writes them.</summary>
    public static byte[] GetData(this AudioClip clip) => MemoryMarshal.AsBytes(Read(clip).AsSpan()).ToArray();

    public static void SetData(this AudioClip clip, byte[] bytes) => clip.SetSamples(MemoryMarshal.Cast<byte, float>(bytes));

    /// <summary>Two bytes for each sample.</summary>
    public static byte[] GetData16(this AudioClip clip)
    {
        float[] samples = Read(clip);
        byte[] bytes = new byte[samples.Length * 2];
        for (int i = 0; i < samples.Length; i++)
            BinaryPrimitives.WriteInt16LittleEndian(bytes.AsSpan(i * 2), (short)((samples[i] >= Full ? 1 : samples[i]) * short.MaxValue));
        return bytes;
    }

    /// <summary>A .wav file of 16 bits.</summary>
    public static byte[] EncodeToWAV(this AudioClip clip)
    {
        var file = new MemoryStream();
        clip.WriteWav(file);
        byte[] bytes = file.ToArray();
        clip.GetData16().CopyTo(bytes, WavHeader);
        return bytes;
    }

    /// <summary>Whether nothing in it is loud enough to count as speech.</summary>
    public static bool IsMute(this AudioClip clip) => !Array.Exists(Read(clip), static sample => Math.Abs(sample) > Silence);

    static float[] Read(AudioClip clip)
    {
        float[] samples = new float[clip.Frames * clip.Channels];
        clip.GetSamples(samples);
        return samples;
    }
}
