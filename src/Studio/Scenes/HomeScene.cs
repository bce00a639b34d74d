namespace Studio;

/// <summary>The small world where every visit begins.</summary>
sealed class HomeScene : SceneDesign
{
    public override string Name => "凌风车手_欢迎界面";

    protected override void Build()
    {
        Look(new(0, 2.7f, -12), new(0, 1.3f, 0));
        var land = Root("Land").Transform;
        BuildLand(land);
        Stand("Finch", land, 0, -0.2f, turn: 180);

        var screen = Screen();
        Picture("Title", screen, new(0.5f, 0.755f), new(0, 110), 230);
        Picture("PlayFish", screen, new(0.5f, 0), new(-400, 205), 330);
        Picture("PlayRunner", screen, new(0.5f, 0), new(0, 205), 360);
        Picture("PlayFishing", screen, new(0.5f, 0), new(400, 205), 330);
    }

    void BuildLand(Transform land)
    {
        var sky = new SceneObject("Sky", land).Add<SpriteRenderer>();
        sky.Sprite = Content.Get<Sprite>("pictures/Sky");
        sky.SortingOrder = -10;
        sky.Transform.LocalPosition = new(0, 6.5f, 40);
        sky.Transform.LocalScale = new(2200, 20, 1);
        Put("Sun", land, new(-7.5f, 8.2f, 26), 1.7f, 180, isFar: true);
        foreach (string ground in (string[])["Lawn", "Hills", "FarHills"]) Put(ground, land, default);

        Stand("House", land, 4.1f, 3.3f, 1.25f, 195);
        Stand("Tree", land, -4.6f, 3.6f, 1.25f, 180);
        Stand("Pine", land, -6.4f, 4.4f, 1.4f, 180);
        Stand("Pine", land, 6.7f, 4.6f, 1.5f, 180);
        Stand("Bush", land, -2.7f, 3.3f, 1, 180);
        Stand("Bush", land, 5.9f, 2.9f, 0.8f, 150);
        Stand("Fence", land, 2, 3.5f, 1, 180);
        Stand("Flower", land, 1.9f, -0.6f, 0.8f, 170);
        Stand("Flower", land, 2.5f, -0.2f, 0.65f, 200);
        Stand("Flower", land, -1.75f, 0.2f, 0.6f, 190);
        Stand("Mushroom", land, 4.4f, -0.3f, 0.8f, 180);
    }

    /// <summary>Puts a model on the lawn, with its shadow.</summary>
    SceneObject Stand(string model, Transform land, float x, float z, float scale = 1, float turn = 0, float shadow = 1)
    {
        var (place, up) = HomeLand.Ground(x, z);
        var thing = Put(model, land, place, scale, turn);
        var below = new SceneObject("Shadow", land).Add<SpriteRenderer>();
        below.Sprite = Content.Get<Sprite>("pictures/Shadow");
        below.Transform.LocalPosition = place + up * 0.03f;
        below.Transform.LocalRotation = Quaternion.Looking(-up, Vector3.UnitZ);
        below.Transform.LocalScale = new Vector3(3.6f, 2.6f, 1) * scale * shadow;
        return thing;
    }
}
