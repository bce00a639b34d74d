using Lumetto.Zorbly;
using Zorbly.Runner;

namespace Studio;

// What makes speed be felt.
sealed partial class RunnerScene
{
    /// <summary>Long soft strokes that point away from the middle, and leave out the road ahead.</summary>
    void BuildSpeed()
    {
        const int count = 18;
        var rush = new SceneObject("Rush", screen);
        ((RectTransform)rush.Transform).Place(new(0.5f), new(0, 60), default);
        var lines = rush.Add(new RushLines { Lines = new Image[count] });
        for (int i = 0; i < count; i++)
        {
            var line = new SceneObject("Line", rush.Transform).Add(new Image
            {
                Sprite = Content.Get<Sprite>("pictures/Glow"), Color = Color.White, TakesPointers = false,
                Enabled = false,
            });
            line.Box.Place(new(0.5f), default, new(620, 26));
            line.Transform.LocalEuler = new(0, 0, i * 360f / count + i * 37 % 11);
            lines.Lines[i] = line;
        }
    }
}
