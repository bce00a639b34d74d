/*
 * Describes the runner to the program: its scenes, models and pictures, and what goes into its
 * packs. AddResources stores things under the keys and types that game code asks for, while Add
 * fills the pack of effects, props and land that the scenes read through Content.
 */
using Lumetto.Zorbly.BlazewickData;

namespace Studio;

/// <summary>The lane runner, from the meadow to the festival.</summary>
sealed class RunnerGame : GameDesign
{
    public override string Name => "runner";
    public override string Title => "凌风车手";
    public override SceneDesign[] Scenes => [new RunnerScene(), new RunnerLoadingScene()];

    public override IEnumerable<Func<ModelDesign>> Models => RunnerModels.All;
    public override IEnumerable<PictureDesign> Pictures => RunnerPictures.All;

    protected override void AddResources(Pack resources)
    {
        RunnerSounds.AddTable(resources);
        resources.AddSound("Audios/Voice/zh/vQVOX00064", Path.Combine(Recorded, "sound/runner/voice/zh/runner_sun.ogg")); // no charge
        // The index counts whole steps of the road and drops the rest, so a row between two steps
        // moves back to the earlier one.
        resources.Add("Item", new ItemManager
        {
            dataArray = [.. RunnerCourse.Rows.Select(static row => new Item
            {
                index = (int)(row.At / Road.Step), left = row.Left, mid = row.Middle, right = row.Right,
            })],
        });
        resources.AddPicture("UI/返回按钮", Cast.Pictures.First(static picture => picture.Name == "Back").Take(160).ToPng());
        resources.Add("UI/继续按钮", new Sprite(resources.Get<Sprite>("pictures/PlayRunner").Texture));
    }

    protected override void Add(Pack pack)
    {
        pack.AddRunnerMotions();
        pack.AddSounds(Recorded);
        pack.AddRunnerPictures();
        pack.AddFireworks();
        pack.AddSkyPictures();
        pack.AddRunnerProps();
        // The start of a piece is its key, and the last piece is cut at the end of the road.
        // RunnerLoadingScene asks for land/2460, so a new PieceLength must still divide 2460.
        for (float from = 0; from < Land.Road.Length; from += Land.PieceLength)
            pack.Add($"land/{from}", Land.Piece(from, MathF.Min(from + Land.PieceLength, Land.Road.Length)));
        pack.Add("land/ripples", Land.Ripples());
        pack.Add("land/waves0", Land.Waves(Land.FirstWaves, Land.FirstWavesEnd));
        pack.Add("land/waves1", Land.Waves(Land.SecondWaves, Land.SecondWavesEnd));
    }
}
