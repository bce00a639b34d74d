using Clips = Lumetto.Framework.ExtensionMethods.AudioClipExtension;

namespace Lumetto;

/// <summary>The bytes of clips for code that doesn't use the framework's extensions.</summary>
public static class AudioClipExtension
{
    public static byte[] GetData(this AudioClip clip) => Clips.GetData(clip);
    public static void SetData(this AudioClip clip, byte[] bytes) => Clips.SetData(clip, bytes);
    public static byte[] GetData16(this AudioClip clip) => Clips.GetData16(clip);
    public static byte[] EncodeToWAV(this AudioClip clip) => Clips.EncodeToWAV(clip);
}
