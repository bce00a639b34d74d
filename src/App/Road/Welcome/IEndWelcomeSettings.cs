namespace Lumetto.Product;

/// <summary>What ends the welcome, for scripts that still say so.</summary>
public interface IEndWelcomeSettings
{
    void End();
}
