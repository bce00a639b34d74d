/// <summary>Finer than <see cref="MainStatus"/>. No script needs more yet.</summary>
public enum SubStatus { none }
