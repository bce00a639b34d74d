namespace Lumetto.Product;

/// <summary>The welcome ends by itself.</summary>
public class EndWelcomeSettingsSelfDestroy : IEndWelcomeSettings
{
    public void End() { }
}
