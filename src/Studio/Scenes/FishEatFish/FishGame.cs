/*
 * Lists the reef game's models, pictures and scene, and fills the pack with its sounds, pictures,
 * materials and templates.
 */
namespace Studio.FishEatFish;

/// <summary>The reef in which fish eat fish.</summary>
sealed class FishGame : GameDesign
{
    public override string Name => "fisheatfish";
    public override string Title => Lumetto.LittleGame.FishEatFish.EatFishGameManager.Title;
    /// <summary>
    /// Each form is wrapped in a function, so listing the models builds no fish yet.
    /// </summary>
    public override IEnumerable<Func<ModelDesign>> Models =>
        [.. Hunters.Forms.Select(static form => new Func<ModelDesign>(() => Fish.Create(form))), .. ReefRocks.All];
    public override IEnumerable<PictureDesign> Pictures => FishPictures.Signs;
    public override SceneDesign[] Scenes => [new ReefScene(Recorded)];

    protected override void Add(Pack pack)
    {
        FishSounds.AddAll(pack, Recorded);
        SoftPictures.AddAll(pack);
        FishPictures.AddAll(pack);
        pack.Add("Rays", new Material("Glow"));
        // The shader is fetched, not made, so it has to be in the pack by now.
        pack.Add("Distant", new Material(pack.Get<Shader>("shaders/DistantClay")));
        ScreenTemplates.AddAll(pack);
        FishTemplates.AddAll(pack);
    }
}
