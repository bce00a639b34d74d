/*
 * Loads a finished toy scene and wires up its parts. A tap on the big button only plays the press
 * animation; the frame event of that animation then sounds the train and changes the speed of the
 * rides. The finch opens a dialogue, and each object that can look at a target gets a Curious,
 * which chooses the target.
 */
using Lumetto.CodingTools;
using Lumetto.PathCreator;
using Lumetto.Yiro;
using Lumetto.Zorbly.X;

namespace Gallery;

/// <summary>The studio's play mat, with the few lines that a scene's script adds to it.</summary>
sealed class ToyBoxScene : GalleryScene
{
    public override string Title => "Tap the box, the button and the finch; the friends look where your finger is, or else after the train";
    public override float PictureAt => 1;

    public override void Build()
    {
        // Without the resource the scene stays empty and nothing below runs.
        if (Resources.Load<SceneObject>("toybox/ToyBox")?.Copy() is not { } scene) return;
        var rides = scene.GetAllInChildren<CurvePathAnimator>();
        var toot = scene.Add<AudioSource>();
        toot.PlayOnStart = false;
        toot.Clip = Resources.Load<AudioClip>("sound/runner/train");

        var press = scene.GetInChildren<SimpleAnimation>()!;
        scene.Transform.Find("BigButton")!.OnClick(() => SimpleAnimation.Play(press.Object, "press"));
        press.FrameEvent += (_, _, _) =>
        {
            toot.Play();
            // Each ride's speed runs from 0.3 to 0.08, in a tween that belongs to the ride.
            foreach (var ride in rides) Tweens.Change(0.3f, 0.08f, 3, speed => ride.animationSpeed = speed).OwnedBy(ride);
        };
        scene.Transform.Find("Finch")!.OnClick(() => scene.GetInChildren<XDialogueControl>()!.StartDialogue(null));
        foreach (var look in scene.GetAllInChildren<LookToTarget2>()) look.Add<Curious>();
    }
}
