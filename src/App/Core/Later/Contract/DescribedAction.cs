namespace Lumetto.CodingTools;

/// <summary>An action that waits for its time under a description of its own.</summary>
abstract class DescribedAction(string desc, Action? action)
{
    public readonly string Desc = desc;
    public readonly Action? Action = action;

    /// <summary>Game seconds from which it counts.</summary>
    public float StartTime = Time.Now;
}
