namespace Studio;

/// <summary>What is seen while the app starts: the finch, the title, and a sky as warm as the home scene's.</summary>
sealed class FirstScene : SceneDesign
{
    public override string Name => "First";

    protected override void Build()
    {
        Look(new(0, 1.2f, -9), new(0, 1.2f, 0));
        Put("Finch", Root("World").Transform, default, turn: 180);
        Picture("Title", Screen(), new(0.5f, 0.8f), default, 220);
    }
}
