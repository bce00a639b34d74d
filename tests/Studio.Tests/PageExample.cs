namespace Studio.Tests;

/// <summary>The place that docs/scripts.md builds.</summary>
static class PageExample
{
    public static MeadowGame Design => new();

    /// <summary>Every model that a place can use, without its clay: that takes long to bake.</summary>
    public static Pack Resources()
    {
        var pack = new Pack("", static (_, _) => { });
        foreach (var create in Cast.Models) pack.Add("models/" + create().Name, SceneObject.NewTemplate(create().Name));
        return pack;
    }
}
