namespace Lumetto.Yiro;

/// <summary>A step of the start-up. Every class that is one gets found, made and run; see <see cref="YiroExecutionOrderAttribute"/>.</summary>
public interface IAppInitializer
{
    void Initialize();
}
