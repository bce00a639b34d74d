namespace Engine;

/// <summary>How far a task of a behaviour tree has come.</summary>
public enum TreeStatus { Inactive, Failure, Success, Running }
