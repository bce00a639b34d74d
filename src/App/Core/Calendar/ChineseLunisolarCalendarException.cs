namespace Lumetto.Yiro;

/// <summary>A date that the Chinese calendar here doesn't cover.</summary>
public class ChineseLunisolarCalendarException(string message, Exception? innerException = null) : Exception(message, innerException);
