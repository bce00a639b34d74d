/// <summary>A text key with any value.</summary>
[Serializable]
public class PrimitiveStringObj
{
    public string? Key;

    /// <summary>Set by code. A scene can't hold what may be anything.</summary>
    [NotAuthored] public object? Value;
}
