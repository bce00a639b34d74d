namespace Lumetto.Product;

/// <summary>Says below which folder sub-packages lie. The configuration names the type.</summary>
public interface ISubPackagePathGetter
{
    string GetPath();
}
