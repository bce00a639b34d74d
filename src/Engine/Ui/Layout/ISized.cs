namespace Engine;

/// <summary>A component that knows how big its object would like to be. 0 where it has no wish.</summary>
public interface ISized
{
    float PreferredWidth { get; }

    /// <summary>For the width that its rectangle has now.</summary>
    float PreferredHeight { get; }
}
