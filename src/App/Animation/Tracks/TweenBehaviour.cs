namespace Lumetto.CodingTools;

/// <summary>A clip that takes something from one value to another, in rounds and with an ease.</summary>
public abstract class TweenBehaviour : TimelineBehaviour
{
    /// <summary>Seconds of one round; 0 for the whole clip.</summary>
    [Authored] float _loopDuration;
    [Authored] TweenLoopType _loopType;
    [Authored] TweenCurve _curve = new();

    public float LoopDuration { get => _loopDuration; init => _loopDuration = value; }
    public TweenLoopType LoopType { get => _loopType; init => _loopType = value; }
    public TweenCurve Curve { get => _curve; init => _curve = value; }

    /// <summary>Rounds a second.</summary>
    public double TimeRate { get; set; }

    /// <summary>Its weight in the frame before.</summary>
    public float LastWeight { get; set; }

    public override void OnGraphStart(TimelineNode node)
    {
        LastWeight = 0;
        TimeRate = 1.0 / (_loopDuration > 0 ? _loopDuration : (float)node.Length);
        OnCurrentGraphStart(node);
    }

    public virtual void OnCurrentGraphStart(TimelineNode node) { }

    /// <summary>How far the value is on its way.</summary>
    /// <param name="normalizedTime">In rounds.</param>
    public float Evaluate(double normalizedTime)
    {
        float time = MathF.Max(0, (float)normalizedTime), round = time - MathF.Floor(time);
        // At the end of a round it stays there instead of jumping back.
        if (round == 0 && normalizedTime > 0 && _loopType != TweenLoopType.PingPong) round = 1;
        return _curve.Evaluate(_loopType switch
        {
            TweenLoopType.Reverse => 1 - round,
            TweenLoopType.PingPong => 1 - MathF.Abs(time % 2 - 1),
            _ => round,
        });
    }
}
