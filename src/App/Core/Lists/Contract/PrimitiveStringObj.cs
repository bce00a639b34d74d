/// <summary>A text key with any value.</summary>
[Serializable]
public class PrimitiveStringObj
{
    public string? Key;
    public object? Value;
}
