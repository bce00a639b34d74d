/*
 * Shows how long loading takes. OnCreated makes the label, and OnStarted notes the time and starts
 * Count, which rewrites the label once a frame and has no end of its own.
 */
using System.Globalization;
using Zorbly.Testers;

namespace Lumetto.CodingTools;

/// <summary>The loading scene of the launcher: counts the seconds, yellow after 3 and red after 5.</summary>
public sealed class TimeLoading : Component
{
    float start;
    RichTextLabel text = null!;

    protected override void OnCreated()
    {
        Object.Add<Canvas>();
        Object.Add<CanvasScaler>();
        new SceneObject("Ground", Transform).Add(new Image { Color = ToolLook.Ink }).Box.Fill();
        text = ToolLook.Label(Transform, "0.0s", 120, Color.White);
        text.Box.Fill();
    }

    protected override void OnStarted()
    {
        start = Time.RealNow;
        StartRoutine(Count());
    }

    IEnumerator Count()
    {
        while (true)
        {
            yield return Wait.EndOfFrame;
            float seconds = Time.RealNow - start;
            text.Text = seconds.ToString("0.0", CultureInfo.InvariantCulture) + "s";
            // The higher limit is tested first, since 6 seconds are also more than 3. At exactly 5
            // the text is still yellow.
            if (seconds > 5) text.Color = Color.Red;
            else if (seconds > 3) text.Color = Color.Yellow;
        }
    }
}
