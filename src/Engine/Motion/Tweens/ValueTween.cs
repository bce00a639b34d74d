namespace Engine;

/// <summary>Changes one value of its subject: to an end, or from a start to what it is now. Vectors of four hold them all: numbers, points, colours.</summary>
sealed class ValueTween<T>(T subject, Func<T, Vector4> get, Action<T, Vector4> set, Vector4 given, float seconds, bool isFrom = false)
    : Tween<T>(subject, seconds) where T : class
{
    Vector4 from, way;

    protected override void Begin()
    {
        var now = get(Subject);
        from = isFrom ? given : now;
        way = isFrom ? now - given : IsRelative ? given : given - now;
    }

    protected override void Apply(float share)
    {
        var value = from + way * share;
        set(Subject, IsSnapping ? Vector4.Round(value) : value);
    }
}
