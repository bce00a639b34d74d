namespace Lumetto.Yiro;

/// <summary>Gives the values of one type a JSON form of their own.</summary>
public interface ILmJsonCustomSerializer
{
    Type TargetType { get; }

    /// <summary>The finished JSON text of one value.</summary>
    string Serialize(object obj);
}
