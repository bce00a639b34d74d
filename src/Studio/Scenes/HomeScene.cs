namespace Studio;

/// <summary>The small world where every visit begins.</summary>
sealed class HomeScene : SceneDesign
{
    public override string Name => "凌风车手_欢迎界面";

    protected override void Build()
    {
        Look(new(0, 1.2f, -9), new(0, 1.2f, 0));
        Put("Finch", Root("World").Transform, default, turn: 180);
        Picture("Title", Screen(), new(0.5f, 0.8f), default, 220);
    }
}
