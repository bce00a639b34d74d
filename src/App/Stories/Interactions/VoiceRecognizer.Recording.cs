using System.Buffers.Binary;
using Lumetto.Product.SpeechEvaluation;

namespace Lumetto.CodingTools;

// What the child said, to be heard again.
public partial class VoiceRecognizer
{
    /// <summary>The last recording at full loudness; none if there is none.</summary>
    public static AudioClip? GetCurrentRecordAudio()
    {
        string path = SpeechEvalQuapi.GetSoundPath();
        if (Platform.IsDebug) Log.Info("获取的到音频链接: " + path);
        if (path.Length == 0 || !File.Exists(path)) return null;
        byte[] wav = File.ReadAllBytes(path);
        if (Platform.IsDebug) Log.Info("读取音频长度: " + wav.Length);
        if (Decode(wav) is not { } clip) return null;
        var samples = new float[clip.Frames * clip.Channels];
        clip.GetSamples(samples);
        float peak = GetMax(samples, 0, samples.Length);
        return peak is > 0 and < 1 ? Decode(AdjustVolume(wav, 1 / peak)) : clip;
    }

    /// <summary>The largest sample, whatever its sign.</summary>
    public static float GetMax(float[] buffer, int offset, int length)
    {
        float max = 0;
        for (int i = offset, end = offset + Math.Min(length, buffer.Length - offset); i < end; i++) max = MathF.Max(max, MathF.Abs(buffer[i]));
        return max;
    }

    /// <summary>The same recording, louder. Samples that would leave the range stay at its rim.</summary>
    public static byte[] AdjustVolume(byte[] bytes, float gain)
    {
        byte[] louder = [.. bytes];
        var (start, end) = FindSamples(bytes);
        for (int i = start; i + 1 < end; i += 2)
        {
            float sample = BinaryPrimitives.ReadInt16LittleEndian(bytes.AsSpan(i)) * gain;
            BinaryPrimitives.WriteInt16LittleEndian(louder.AsSpan(i), (short)Math.Clamp(sample, short.MinValue, short.MaxValue));
        }
        return louder;
    }

    /// <summary>Recorders write other chunks, too, before the one with the samples. If none is marked, all after a usual header are samples.</summary>
    static (int Start, int End) FindSamples(ReadOnlySpan<byte> wav)
    {
        for (long at = 12; at + 8 <= wav.Length;)
        {
            var chunk = wav[(int)at..];
            long size = BinaryPrimitives.ReadUInt32LittleEndian(chunk[4..]);
            if (chunk.StartsWith("data"u8)) return ((int)at + 8, (int)Math.Min(wav.Length, at + 8 + size));
            at += 8 + size + (size & 1);
        }
        return (44, wav.Length);
    }

    static AudioClip? Decode(byte[] wav)
    {
        try
        {
            var clip = AudioClip.Read(wav);
            clip.Name = "wav";
            return clip;
        }
        catch (InvalidDataException error)
        {
            Log.Error("The recording can't be read: " + error.Message);
            return null;
        }
    }
}
