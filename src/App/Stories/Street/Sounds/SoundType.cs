namespace Lumetto.Zorbly.Mellowby;

/// <summary>An effect, or a voice: only one voice speaks at a time.</summary>
public enum SoundType { 音效 = 0, 人声 = 1 }
