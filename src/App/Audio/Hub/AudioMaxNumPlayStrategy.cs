namespace Lumetto.Yiro;

/// <summary>What happens when as many sounds of one key play as are allowed.</summary>
public enum AudioMaxNumPlayStrategy { StopOldest = 0, PreventNewest = 1 }
