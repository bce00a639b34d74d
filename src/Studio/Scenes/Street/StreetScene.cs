namespace Studio;

/// <summary>The street to wander in.</summary>
sealed class StreetScene : SceneDesign
{
    public const string Title = "主街道";

    public override string Name => Title;

    protected override void Build() => Look(new(0, 2.7f, -12), new(0, 0.75f, 0));
}
