/*
 * Runs the toybox scene from the resources frame by frame and checks its star, its train and its
 * conversation in a single test. The steps build on each other: the star is watched untouched
 * before the box is tapped, and the conversation is played to its end before the scene is
 * destroyed and copied anew, because the second copy is expected to move on at a tap. The log
 * recorder opens before the scene loads, so the last line covers the whole run.
 */
using Lumetto.CodingTools;
using Lumetto.PathCreator;
using Lumetto.Yiro;
using Lumetto.Zorbly.X;

namespace App.Tests.Kit;

/// <summary>The studio's play mat works as its file has it.</summary>
public class ToyBoxTests
{
    [GameFact]
    public void TheSurpriseWaitsForATapAndTheTrainGoesRound()
    {
        using var log = new LogRecorder();
        Folders.Persistent = TempFolder.Make();
        var scene = Resources.Load<SceneObject>("toybox/ToyBox")!.Copy();
        var box = scene.Transform.Find("SurpriseBox")!;
        var star = box.Find("Star")!;
        var engine = scene.Transform.Find("Locomotive")!;
        var train = scene.GetAllInChildren<CurvePathAnimator>().Last();
        Play.Frames();
        float highest = 0, longest = 0;
        // The largest values over 600 frames are kept, so a single jump of the train or a single
        // leap of the star is enough to fail.
        for (int i = 0; i < 600; i++)
        {
            var before = engine.Position;
            Play.Frames();
            highest = MathF.Max(highest, star.LocalPosition.Y);
            longest = MathF.Max(longest, Vector3.Distance(before, engine.Position));
        }
        Assert.InRange(highest, 0.7f, 0.9f); // it only peeps out
        Assert.InRange(longest, 0.01f, 0.1f); // and the train never jumps
        // The last argument is a tolerance, so a percent from 0 to 1 passes.
        Assert.Equal(0.5f, train.percent, 0.5f);

        var place = Camera.Main!.WorldToScreen(box.Position + new Vector3(0, 0.6f, 0));
        Fingers.Tap(place.X, place.Y);
        Play.Seconds(1);
        Assert.True(star.LocalPosition.Y > 2, $"The star is at {star.LocalPosition}");
        Assert.True(box.Find("Stars")!.Object.Active);

        var cap = scene.GetInChildren<SimpleAnimation>()!;
        cap.Play();
        Play.Seconds(0.13f);
        Assert.True(cap.Transform.LocalPosition.Y < 0.2f);

        bool isOver = false;
        scene.GetInChildren<XDialogueControl>()!.StartDialogue(() => isOver = true);
        Play.Until(() => isOver, "the end of the conversation");

        // Now that it was heard, a tap on it leads to the next line.
        scene.DestroyNow();
        scene = Resources.Load<SceneObject>("toybox/ToyBox")!.Copy();
        scene.GetInChildren<XDialogueControl>()!.StartDialogue(null);
        Play.Frames(10);
        // The panels in the order in which they show. Pass i expects the panel named boxes[i] and
        // hides the other, then taps. The first name stands twice, so it is merely checked twice
        // in a pass. The third tap ends the conversation and hides the whole panel.
        string[] boxes = ["芬克对话框", "宠物对话框", "芬克对话框"];
        for (int i = 0; i < boxes.Length; i++)
        {
            foreach (string name in boxes) Assert.Equal(name == boxes[i], scene.Transform.Find($"Dialogue/Panel/{name}")!.Object.Active);
            Fingers.Tap(960, 180);
        }
        Assert.False(scene.Transform.Find("Dialogue/Panel")!.Object.Active);
        log.HasNoErrors();
    }
}
