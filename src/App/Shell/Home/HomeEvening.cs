namespace Zorbly.Home;

/// <summary>When home is reached at bedtime, it is evening there from the first picture on.</summary>
public sealed class HomeEvening : Component
{
    /// <summary>What is seen by day only, and what only in the evening.</summary>
    public List<SceneObject> Day = [], Evening = [];

    protected override void OnCreated()
    {
        foreach (var part in Day) part.Active = !Bedtime.HasCome;
        foreach (var part in Evening) part.Active = Bedtime.HasCome;
    }
}
