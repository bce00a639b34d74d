namespace Lumetto.Product.SuperApp;

/// <summary>What is said, and where its sound is.</summary>
public class SelfADOutputDataAudio
{
    public string? content, url;
}
