namespace Lumetto.JypTools;

/// <inheritdoc/>
public class Rotate360 : CodingTools.Rotate360
{
    public float speed = 3;

    protected override void OnStarted() => SetSpeed(speed * 2);
}
