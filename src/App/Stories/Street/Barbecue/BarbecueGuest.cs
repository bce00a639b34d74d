namespace Zorbly.Street;

/// <summary>Waits behind the table, looks forward to each step, and eats in the end.</summary>
public sealed class BarbecueGuest : Component, IPointerDown
{
    const int bites = 3;
    const float larger = 1.8f;

    public Animator Body = null!;

    /// <summary>Motions while it waits and while it eats.</summary>
    public string Waiting = "idle", Eating = "talk";
    public Vector3 Mouth;
    public ParticleSystem Crumbs = null!, Hearts = null!;
    public AudioClip? Bite, Swallowed, Giggle;

    float nextWish = 3, laughsUntil;

    public bool IsEating { get; private set; }

    protected override void OnFrame()
    {
        if (IsEating || Waiting == "idle" || (nextWish -= Time.Delta) > 0) return;
        nextWish = 9;
        Body.PlayOnce(Waiting);
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (IsEating || Time.Now < laughsUntil) return;
        laughsUntil = Time.Now + 1.1f;
        Body.PlayOnce("happy");
        Audio.Play(Giggle, 0.7f);
    }

    public void Enjoy()
    {
        if (!IsEating) Body.PlayOnce("happy");
    }

    /// <summary>A whole skewer flies up to the mouth and is gone after some bites.</summary>
    public IEnumerator Eat(Transform food)
    {
        IsEating = true;
        Tweens.Of(food).Kill();
        var mouth = Transform.ToWorld(Mouth);
        // It is held across the mouth, by its middle: whatever hangs on it goes to one side.
        var across = Quaternion.FromEuler(0, 90, 0);
        var middle = Vector3.Transform(food[food.ChildCount - 1].LocalPosition * food.Scale, across) * (larger / 2);
        food.RotateTo(across, 0.5f);
        Body.CrossFade(Eating, 0.1f);
        food.ScaleTo(food.LocalScale * larger, 0.5f);
        yield return food.JumpTo(mouth - middle, 1, 0.5f);
        Crumbs.Transform.Position = mouth;
        for (int left = bites; left > 0; left--)
        {
            Audio.Play(Bite, 0.7f);
            Crumbs.Play();
            food.ScaleTo(food.LocalScale * (left == 1 ? 0.01f : 0.72f), 0.12f);
            yield return Wait.Seconds(0.45f);
        }
        food.Object.Active = false;
        Audio.Play(Swallowed, 0.6f);
        Hearts.Transform.Position = mouth + new Vector3(0, 0.9f, 0);
        Hearts.Play();
        Body.CrossFade("happy", 0.15f);
        IsEating = false;
    }
}
