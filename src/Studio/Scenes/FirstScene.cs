using Lumetto.Product;

namespace Studio;

/// <summary>What is seen while the app starts: the finch waves from the place where the child will find it.</summary>
sealed class FirstScene : SceneDesign
{
    public override string Name => "First";

    protected override void Build()
    {
        Look(new(0, 2.7f, -12), new(0, 0.75f, 0));
        var land = Root("Land").Transform;
        HomeWorld.Build(this, land);
        HomeWorld.Stand(this, "Finch", land, 0, 0, turn: 180);
        Picture("Title", Screen(), new(0.5f, 0.755f), new(0, 110), 230);
        Root("Start").Add<LmInitScene>();
    }
}
