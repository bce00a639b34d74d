namespace Slinkvale;

/// <summary>How a new sound treats the current one. Data files hold the numbers.</summary>
public enum AudioPlayMode { Normal = 0, Multiple = 1, Restart = 2 }
