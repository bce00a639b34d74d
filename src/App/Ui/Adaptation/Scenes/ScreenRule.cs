namespace Zorbly.Ui;

/// <summary>How one object of one scene fits itself to the screen.</summary>
[Serializable]
public sealed class ScreenRule
{
    public string Scene = "", Path = "", Axis = "x";
    public ScreenRuleKind Kind;

    /// <summary>The shape, width by height, for which the object was made.</summary>
    public float Shape = 2.2f;
    public float Move;
    public bool IsLeft = true;

    /// <summary>Where a copy goes, below the original.</summary>
    public Vector3 CopyPosition, CopyEuler, CopyScale = Vector3.One;
}
