namespace Zorbly.Runner;

/// <summary>One way to dress a stretch of the road.</summary>
[Serializable]
public sealed class CourseTune
{
    public CourseNote[] Notes = [];
}
