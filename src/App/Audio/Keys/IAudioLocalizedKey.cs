namespace Lumetto.Yiro;

/// <summary>Knows the language in which voices speak.</summary>
public interface IAudioLocalizedKey
{
    string GetKey();
}
