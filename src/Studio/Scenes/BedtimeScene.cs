namespace Studio;

/// <summary>The garden at night, where the finch says good night.</summary>
sealed class BedtimeScene : SceneDesign
{
    public override string Name => SceneName.bedroom;

    protected override void Build()
    {
        Root("Look").Add<SceneLook>().Look = EveningGarden.Light;
        var camera = Look(new(0, 2.7f, -12), new(0, 1.35f, 0));
        camera.Clear = CameraClear.Sky;
        camera.Add<FitView>();
        var land = Root("Land").Transform;
        var sky = Root("Stars").Transform;
        EveningGarden.Build(this, land, sky, stars: 60);
        sky.Find("Moon")!.LocalPosition = new(-4.5f, 5.6f, 20);
        sky.Find("Glow")!.LocalPosition = new(-4.5f, 5.6f, 21);

        var finch = HomeWorld.Stand(this, "Finch", land, 0, 0, turn: 180).Add<HomeFinch>();
        var night = Root("Night").Add(new GoodNight
        {
            Finch = finch, Door = land.Find("House/Root/Door"), Light = land.Find("Glow")!.Object.Get<SpriteRenderer>(), Hop = Effect("boing"),
        });
        Root("Music").Add(new AudioSource { Clip = Sound("music/stars"), Loop = true, PlayOnStart = true, Volume = 0.35f });

        var face = Picture("Back", Screen(), new(0, 1), new(110, -110), 130);
        face.Object.Add<Button>().Clicked.Calls.Add(new() { Target = night, Method = nameof(GoodNight.PlayOn) });
    }
}
