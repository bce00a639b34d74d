/*
 * Stores a clip as a bare sequence of binary fields and reads it back. No field names are written,
 * so Read must follow the order and types of Write exactly. Keys are copied as raw memory, which
 * makes the field layout of ClipKey part of the format.
 */
using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>Clips as files: the same clip gives the same bytes.</summary>
public static class ClipFile
{
    const int version = 1;

    public static byte[] Write(AnimationClip clip)
    {
        using var stream = new MemoryStream();
        using var file = new BinaryWriter(stream, Encoding.UTF8);
        file.Write((byte)version);
        file.Write(clip.Length);
        file.Write(clip.IsLooping);
        file.Write(clip.Tracks.Length);
        foreach (var track in clip.Tracks)
        {
            file.Write(track.Path);
            file.Write(track.Property);
            file.Write(track.Keys.Length);
            // The count before it tells Read how large an array to fill.
            file.Write(MemoryMarshal.AsBytes<ClipKey>(track.Keys));
        }
        file.Write(clip.Events.Count);
        foreach (var call in clip.Events)
        {
            file.Write(call.Time);
            file.Write(call.Method);
            file.Write(call.Text);
            file.Write(call.Number);
            file.Write(call.Whole);
        }
        return stream.ToArray();
    }

    public static AnimationClip Read(byte[] bytes)
    {
        using var file = new BinaryReader(new MemoryStream(bytes), Encoding.UTF8);
        if (file.ReadByte() != version) throw new InvalidDataException("It isn't a clip of this version");
        // Initializers run in the order they are written, so moving one would read the wrong
        // bytes.
        var clip = new AnimationClip { Length = file.ReadSingle(), IsLooping = file.ReadBoolean(), Tracks = new ClipTrack[file.ReadInt32()] };
        for (int i = 0; i < clip.Tracks.Length; i++)
        {
            var track = clip.Tracks[i] = new() { Path = file.ReadString(), Property = file.ReadString(), Keys = new ClipKey[file.ReadInt32()] };
            // Fills the new array in place, and throws if the bytes end too early.
            file.BaseStream.ReadExactly(MemoryMarshal.AsBytes(track.Keys.AsSpan()));
        }
        for (int left = file.ReadInt32(); left > 0; left--)
            clip.Events.Add(new() { Time = file.ReadSingle(), Method = file.ReadString(), Text = file.ReadString(), Number = file.ReadSingle(), Whole = file.ReadInt32() });
        return clip;
    }
}
