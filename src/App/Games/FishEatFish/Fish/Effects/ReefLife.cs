using Lumetto.LittleGame.FishEatFish;
using Lumetto.Yiro;

namespace Zorbly.FishEatFish;

/// <summary>Corals, weeds and shells that shiver when the child touches them.</summary>
public sealed class ReefLife : Component
{
    /// <summary>Each stands on its own origin.</summary>
    public Transform[] Things = [];

    const float wide = 0.55f;   // width of a thing of size 1
    const float high = 1.5f;    // height of a thing of size 1

    /// <param name="place">On the plane of the child's fish.</param>
    void Shake(Vector3 place)
    {
        foreach (var thing in Things)
        {
            float size = thing.LocalScale.X;
            var root = FishTools.PositionChangeZInCamera(thing.Position, FishTools.PlayerPlane);
            if (MathF.Abs(place.X - root.X) > wide * size || place.Y < root.Y - 0.2f || place.Y > root.Y + high * size || Tweens.IsTweening(thing)) continue;
            thing.ScaleTo(thing.LocalScale * new Vector3(1.12f, 0.86f, 1.12f), 0.11f).Yoyo(6);
        }
    }

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance == null || !Input.WentDown() || Pointers.Cast(Input.MousePosition).Object is { Layer: Layers.Ui }) return;
        GameAudio.Sfx.Play(Sounds.Plop).Volume = 0.5f;
        Shake(FishTools.ScreenToSea(Input.MousePosition));
    }
}
