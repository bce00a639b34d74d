namespace Lumetto.Product;

/// <summary>Holds a list of the host's, which JSON gives to records only inside an object.</summary>
public class NativeDataList<T>
{
    public T[]? array;
}
