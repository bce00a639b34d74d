using Lumetto.LittleGame.FishEatFish;

namespace Zorbly.FishEatFish;

/// <summary>The result answers to fingers: its fish is ticklish, its stars and its crown ring, and all the rest makes bubbles.</summary>
public sealed class ResultTouches : Component
{
    const float belly = 125, edge = 62; // canvas units

    int note;

    /// <summary>Stars and crown.</summary>
    public RectTransform[] Prizes = [];

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance is not { } game || !Input.WentDown()) return;
        var finger = Input.MousePosition;
        if (Pointers.Cast(finger).Object is { Layer: Layers.Ui }) return; // the way home
        game.ShowClickBubble(finger);
        foreach (var prize in Prizes)
            if (prize.Object.ActiveInScene && FishTools.DistanceOnCanvas(finger, prize) < edge)
            {
                note = note % 3 + 1;
                GameAudio.Sfx.Play(Sounds.Point(note));
                Wobble(prize);
                return;
            }
        var result = UIController.Instance!.gameoverUI;
        if (result.Dancer is not { } fish || FishTools.DistanceOnCanvas(finger, fish.Transform) > belly) return;
        GameAudio.Sfx.Play(Sounds.Fish(result.DancerIndex, FishMood.Hey));
        Wobble(fish.Transform);
    }

    static void Wobble(Transform thing)
    {
        if (!Tweens.IsTweening(thing)) thing.ScaleTo(thing.LocalScale * new Vector3(1.14f, 0.84f, 1.14f), 0.1f).Yoyo(4);
    }
}
