namespace Lumetto.CodingTools;

/// <summary>A curve under the name by which it is looked up.</summary>
[Serializable]
public struct AnimationCurveData
{
    public string Desc;
    public AnimationCurve AnimationCurve;
}
