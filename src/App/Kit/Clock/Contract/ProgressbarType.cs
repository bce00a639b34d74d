namespace Lumetto.Zorbly.X;

/// <summary>What fills a progress bar.</summary>
public enum ProgressbarType { Score, Time, none }
