using Lumetto.Product;
using Lumetto.Zorbly.Carvelo;

namespace Studio;

/// <summary>What is seen while the app starts: the finch, where the child will find it at home. The host still shows the title.</summary>
sealed class FirstScene : SceneDesign
{
    public override string Name => "First";

    protected override void Build()
    {
        Look(new(0, 2.7f, -12), new(0, 0.75f, 0)).Add<FitView>();
        var land = Root("Land").Transform;
        HomeWorld.Build(this, land);
        foreach (var cloud in HomeWorld.Clouds) Put(cloud.Model, land, cloud.Place, cloud.Size, 180);
        HomeWorld.HangFlags(this, land);
        HomeWorld.Stand(this, "Finch", land, 0, 0, turn: 180);
        Root("Start").Add<LmInitScene>();
        var kept = Root("Day").Add<IOSPacker.DontDestory>().Object;
        kept.Add<TimePushManager>();
        kept.Add<Adaptive3DCameraManage>();
    }
}
