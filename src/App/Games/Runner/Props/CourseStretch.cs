namespace Zorbly.Runner;

/// <summary>A part of the road with the tunes that it may get. The first one fits the lessons of a first run.</summary>
[Serializable]
public sealed class CourseStretch
{
    public CourseTune[] Tunes = [];
}
