namespace Lumetto.Product;

/// <summary>Why a request to the maker's servers failed.</summary>
public class LmServerDataExchangeFailInfo(int status, string info)
{
    public readonly int status = status;
    public readonly string info = info;
}
