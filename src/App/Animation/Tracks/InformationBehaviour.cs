namespace Lumetto.CodingTools;

/// <summary>A clip that leads from one captured state of an object to another.</summary>
public abstract class InformationBehaviour<TInfo> : TweenBehaviour where TInfo : InformationBase, new()
{
    /// <summary>Off: it starts from where the object is when the clip is first looked at.</summary>
    [Authored] bool _useStartLocation = true;
    [Authored] TInfo _startValue = new(), _endValue = new();

    public bool UseStartLocation { get => _useStartLocation; init => _useStartLocation = value; }
    public bool IsInitStartLocation { get; set; }
    public TInfo StartValue => _startValue;
    public TInfo EndValue => _endValue;

    public void SetStartValue(TInfo value) => _startValue = value;
    public void SetEndValue(TInfo value) => _endValue = value;
}
