namespace Lumetto.Yiro;

/// <summary>Whether a press counts, or only a press and a release.</summary>
public enum AntiSpamClickMode { MouseDown, MouseClick }
