/*
 * Sets up the street's game with its four scenes and fills the pack with the models, materials,
 * sounds and pictures for them. Add works in order, since some materials look up a shader or
 * picture that has to be in the pack already. Bitmaps pass through Png, which encodes and frees
 * them.
 */
using Lumetto.Zorbly.Mellowby;
using SkiaSharp;
using Studio.Stars;

namespace Studio;

/// <summary>The street with all that begins there: its stories and their games.</summary>
sealed class StreetGame : GameDesign
{
    public override string Name => "street";
    public override string Title => StreetScene.Title;
    public override SceneDesign[] Scenes => [new StreetScene(), new StarStoryScene(), new FirefliesScene(), new BarbecueScene()];

    /// <summary>The street's scenes know their effects by numbers.</summary>
    static readonly (string Number, string Sound)[] effects =
        [("02005", "whoosh"), ("02006", "pop"), ("02007", "plop"), ("02008", "star"), ("0404002", "coin")];

    protected override void Add(Pack pack)
    {
        foreach (var create in Cast.Story) pack.AddModel(create());
        EveningGarden.AddMaterials(pack);
        pack.Add("materials/Food", new Material(pack.Get<Shader>("shaders/FoodClay")));
        // Lazy: the sounds enter the pack only when the spread in the next statement runs through
        // them, once.
        var clips = effects.Select(effect => pack.AddSound("street/" + effect.Number, $"content/sound/effects/{effect.Sound}.ogg"));
        pack.Add("street/Effects", new SoundObject { SoundClips = [.. clips] });
        pack.AddPicture("pictures/Cloth", Png(StoryPictures.Cloth()));
        pack.AddPicture("pictures/Folds", Png(StoryPictures.Folds()));
        // Only make runs on several threads; Take, Png and the pack stay on this one. The order
        // may change, which is harmless because each picture is stored by name.
        foreach (var portrait in StoryPictures.All.AsParallel().Select(static make => make()))
            pack.AddPicture("pictures/" + portrait.Name, Png(portrait.Take()));
        pack.Add("materials/Listening", new Material("Unlit/Transparent") { MainTexture = pack.Get<Sprite>("pictures/Listening").Texture });
    }

    static byte[] Png(SKBitmap picture)
    {
        using (picture)
        using (var file = picture.Encode(SKEncodedImageFormat.Png, 100)) return file.ToArray();
    }
}
