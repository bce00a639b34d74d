namespace Lumetto.Yiro;

/// <summary>Reads the older manifest's bytes.</summary>
public interface IAudioManifestLoader
{
    byte[]? Load(string path);
}
