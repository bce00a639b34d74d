namespace Engine;

/// <summary>A clip or a mixer of a timeline that plays.</summary>
public sealed class TimelineNode
{
    TimelineNode(TimelineGraph graph, TimelineBehaviour behaviour, int inputCount)
    {
        Graph = graph;
        Behaviour = behaviour;
        Inputs = new TimelineNode[inputCount];
    }

    public TimelineGraph Graph { get; }
    public TimelineBehaviour Behaviour { get; }

    /// <summary>For mixers, the clips in their order.</summary>
    public TimelineNode[] Inputs { get; }

    /// <summary>How much a clip counts at this moment, 0 to 1.</summary>
    public float Weight { get; internal set; }

    /// <summary>Seconds since the clip began, up to its length.</summary>
    public double Time { get; internal set; }

    /// <summary>In seconds.</summary>
    public double Length { get; internal set; }

    public static TimelineNode Create<T>(TimelineGraph graph, int inputCount) where T : TimelineBehaviour, new() => new(graph, new T(), inputCount);

    /// <param name="template">Its settings are taken over.</param>
    public static TimelineNode Create(TimelineGraph graph, TimelineBehaviour template) => new(graph, template.Copy(), 0);
}
