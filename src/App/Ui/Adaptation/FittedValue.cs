namespace Zorbly.Ui;

/// <summary>What the screen's shape has made of a value. The copy of a fitted thing takes it along, to begin from the usual value too.</summary>
[Serializable]
public sealed class FittedValue
{
    public Vector3 Usual, Fitted;
}
