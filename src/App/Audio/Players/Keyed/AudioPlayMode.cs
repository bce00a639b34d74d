namespace Slinkvale;

/// <summary>What a sound does about the one that plays. Data files hold the numbers.</summary>
public enum AudioPlayMode { Normal = 0, Multiple = 1, Restart = 2 }
