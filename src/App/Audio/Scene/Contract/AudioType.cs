namespace Lumetto.CodingTools;

/// <summary>The toolkit's kinds of sound. Data files hold the numbers.</summary>
public enum AudioType
{
    /// <summary>All of them.</summary>
    Null = 0,
    Bgm = 1,
    Sound = 2,
    Voice = 3,
}
