namespace Lumetto.CodingTools;

/// <summary>Makes what a pool runs out of.</summary>
public interface IObjectFactory<out T>
{
    T Create();
}
