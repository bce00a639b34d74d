namespace Lumetto.Yiro.Quapi;

/// <summary>Systems on which a service works.</summary>
public enum QuapiPlatform { iOS = 1, Android, All }
