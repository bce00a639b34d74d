namespace Lumetto.CodingTools;

/// <summary>The way between two places as an arc.</summary>
public sealed class CurveMoveBehaviour : InformationBehaviour<Position.Information>
{
    /// <summary>Where the arc bulges to.</summary>
    [Authored] Vector3 _direction = Vector3.UnitY;

    /// <summary>How far, in shares of the way; the arc itself reaches half of it.</summary>
    [Authored] float _multiplier = 0.5f;

    public Vector3 Direction { get => _direction; init => _direction = value; }
    public float Multiplier { get => _multiplier; init => _multiplier = value; }
    public Vector3 Origin => StartValue.position;
    public Vector3 Target => EndValue.position;
    public Vector3 MidPoint { get; private set; }

    public override void OnCurrentGraphStart(TimelineNode node) => UpdateMidPoint();

    public void UpdateMidPoint() => MidPoint = (Origin + Target) / 2
        + TweenMathProxy.CalcNormalPoint(Origin, Target, _direction) * Vector3.Distance(Origin, Target) * _multiplier;
}
