namespace Studio;

/// <summary>The barbecue in the street.</summary>
sealed class BarbecueScene : SceneDesign
{
    public const string Title = "烧烤";

    public override string Name => Title;

    protected override void Build() => Look(new(0, 2.7f, -12), new(0, 0.75f, 0));
}
