namespace Lumetto.Yiro;

/// <summary>Finds the text of the app's configuration.</summary>
public interface IYiroCfgLoader
{
    string? Load();
}
