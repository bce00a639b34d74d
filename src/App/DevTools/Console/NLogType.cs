namespace Lumetto.Yiro.LogCat;

/// <summary>How much a line matters, as the host counts.</summary>
public enum NLogType { VERBOSE, DEBUG, INFO, WARN, ERROR, ASSERT }
