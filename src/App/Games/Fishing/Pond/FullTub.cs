using Gofishing;

namespace Zorbly.Fishing;

/// <summary>What was caught stays to be seen: it looks out of the tub, leaps when it is touched, and for joy when all are there.</summary>
public sealed class FullTub : Component, IPointerDown
{
    /// <summary>From the middle to the rim.</summary>
    public float Radius = 0.4f;

    /// <summary>How long a fish is in there.</summary>
    public float Length = 0.36f;

    /// <summary>The middle of its water.</summary>
    public Transform? Inside;
    readonly List<Transform> fish = [];
    int next;

    /// <summary>Takes over the shape of a fish that has just come; the rest of it isn't needed any more.</summary>
    internal void Take(FishMoving caught)
    {
        var shape = caught.Transform[0][0];
        shape.Object.Get<FishOutside>()?.DestroyNow();
        shape.SetParent(Inside);
        // Around the rim, and later between those.
        int place = fish.Count;
        float angle = 200 + place * 144 + place / 5 * 72, far = Radius * (place < 5 ? 0.55f : 0.25f);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        shape.LocalPosition = new(sin * far, 0.05f, cos * far);
        // Long fins would stick out between the staves: such fish lie on their side, and are a little smaller.
        float height = shape.Object.GetInChildren<SkinnedMeshRenderer>()?.Mesh is { } body ? body.High.Y - body.Low.Y : 0, room = 1.6f * Radius;
        bool isTall = height * Length > room;
        shape.LocalEuler = new(-62, angle, isTall ? 90 : 0);
        shape.LocalScale = new(isTall ? room / height : Length);
        shape.ScaleFrom(0, 0.5f).Ease(Ease.OutBack);
        caught.selfAnimator?.Play("swim");
        fish.Add(shape);
    }

    /// <summary>One after the other leaps and falls back in, until the scene ends.</summary>
    internal void Celebrate() => StartRoutine(LeapInTurn());

    public void OnPointerDown(PointerEvent pointer) => LeapNext();

    IEnumerator LeapInTurn()
    {
        while (true)
        {
            LeapNext();
            yield return Wait.Seconds(0.3f);
        }
    }

    void LeapNext()
    {
        AudioManager.PlaySound(Sounds.TapWater, volume: 0.5f);
        if (fish.Count == 0) return;
        var leaping = fish[next++ % fish.Count];
        if (Tweens.IsTweening(leaping)) return;
        leaping.JumpTo(leaping.Position, 0.9f, 0.9f).Ease(Ease.Linear);
        leaping.SpinBy(new(0, 360, 0), 0.9f);
    }
}
