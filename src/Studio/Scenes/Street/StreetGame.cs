using SkiaSharp;
using Studio.Stars;

namespace Studio;

/// <summary>The street with all that begins there: its stories and their games.</summary>
sealed class StreetGame : GameDesign
{
    public override string Name => "street";
    public override string Title => StreetScene.Title;
    public override SceneDesign[] Scenes => [new StreetScene(), new StarStoryScene(), new FirefliesScene()];

    protected override void Add(Pack pack)
    {
        foreach (var create in Cast.Story) pack.AddModel(create());
        EveningGarden.AddMaterials(pack);
        foreach (var portrait in StoryPictures.All.AsParallel().Select(static make => make()))
            pack.AddPicture("pictures/" + portrait.Name, Png(portrait.Take()));
    }

    static byte[] Png(SKBitmap picture)
    {
        using (picture)
        using (var file = picture.Encode(SKEncodedImageFormat.Png, 100)) return file.ToArray();
    }
}
