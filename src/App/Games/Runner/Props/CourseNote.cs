namespace Zorbly.Runner;

/// <summary>One thing on the road.</summary>
[Serializable]
public struct CourseNote
{
    /// <summary>Which of the course's props.</summary>
    public int Prop;

    /// <summary>The row of rockets that it belongs to.</summary>
    public int Row;

    /// <summary>The piece of land that it lies on, and where as that one sees it.</summary>
    public Transform Piece;
    public Vector3 Place;
    public float Turn;
}
