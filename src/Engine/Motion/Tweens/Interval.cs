namespace Engine;

/// <summary>Lets time pass and changes nothing.</summary>
sealed class Interval(float seconds) : Tween
{
    public override float Seconds => seconds;
    protected override void Begin() { }
    protected override void Apply(float share) { }
}
