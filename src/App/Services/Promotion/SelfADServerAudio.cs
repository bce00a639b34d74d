namespace Lumetto.Product.SuperApp;

/// <summary>A line that is spoken with a promotion.</summary>
public class SelfADServerAudio
{
    public string? url, content, name;
}
