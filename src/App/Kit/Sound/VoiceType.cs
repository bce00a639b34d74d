namespace Lumetto.Zorbly.X;

/// <summary>Voices that have a name of their own. None has.</summary>
public enum VoiceType { }
