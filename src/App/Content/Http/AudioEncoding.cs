namespace Lumetto.CodingTools;

/// <summary>How a sound file is written.</summary>
public enum AudioEncoding { Unknown, Ogg, Wav }
