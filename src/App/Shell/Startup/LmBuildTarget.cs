namespace Lumetto.Yiro.Internal;

/// <summary>For whom a build is made.</summary>
public enum LmBuildTarget { Lumetto, Personal, Pure }
