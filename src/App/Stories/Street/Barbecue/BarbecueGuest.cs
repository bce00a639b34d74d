namespace Zorbly.Street;

/// <summary>Waits behind the table, looks forward to each step, and eats in the end.</summary>
public sealed class BarbecueGuest : Component, IPointerDown
{
    const int bites = 3;
    const float larger = 1.8f;

    public Animator Body = null!;

    /// <summary>Its motion while it waits.</summary>
    public string Waiting = "idle";

    /// <summary>Its motion while it eats.</summary>
    public string Eating = "talk";
    public Vector3 Mouth;
    public ParticleSystem Crumbs = null!, Hearts = null!;
    public AudioClip? Bite, Swallowed, Giggle, Hop;

    /// <summary>Where it stands, from left to right, when all have come.</summary>
    public float Seat;

    /// <summary>A picture of food beside its head, while it asks for some.</summary>
    public SceneObject Thought = null!;

    float nextWish = 3, laughsUntil;

    public bool IsEating { get; private set; }
    public Vector3 MouthPlace => Transform.ToWorld(Mouth);

    protected override void OnStarted() => Thought.Active = false;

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

    /// <summary>Hops to its place from the meadow behind.</summary>
    public IEnumerator Come()
    {
        const float far = 6;
        const int hops = 4;
        var place = Transform.LocalPosition;
        var from = place + new Vector3(0, 0, far);
        Transform.LocalPosition = from;
        Object.Active = true;
        for (int i = 1; i <= hops; i++)
        {
            Audio.Play(Hop, 0.5f);
            yield return Transform.JumpTo(Vector3.Lerp(from, place, (float)i / hops), 0.9f, 0.42f);
        }
    }

    /// <summary>Makes room for others.</summary>
    public void TakeSeat() => Transform.LocalMoveXTo(Seat, 0.6f).Ease(Ease.InOutSine);

    /// <summary>It is its turn to eat.</summary>
    public void Wish()
    {
        if (Thought.Active) return;
        Thought.Active = true;
        Thought.Transform.ScaleFrom(0, 0.35f).Ease(Ease.OutBack);
        nextWish = 0;
    }

    /// <param name="late">Seconds, so that not all jump at once.</param>
    public void Dance(float late)
    {
        Body.CrossFade("happy", 0.2f, normalizedTime: late);
        Transform.LocalMoveXTo(Transform.LocalPosition.X + 0.3f, 0.6f).Ease(Ease.InOutSine).Yoyo();
    }

    public void Enjoy()
    {
        if (!IsEating) Body.PlayOnce("happy");
    }

    /// <summary>A whole skewer flies up to the mouth and is gone after some bites.</summary>
    public IEnumerator Eat(Transform food)
    {
        IsEating = true;
        Thought.Active = false;
        Tweens.Of(food).Kill();
        var mouth = MouthPlace;
        var across = Quaternion.FromEuler(0, 90, 0);
        var middle = MiddleOf(food, across, larger);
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
        Body.PlayOnce("happy");
        IsEating = false;
    }

    /// <summary>Food is held by its middle. Seen from its first piece, whatever hangs on that goes to one side.</summary>
    /// <param name="larger">How much it will have grown by then.</param>
    public static Vector3 MiddleOf(Transform food, Quaternion turned, float larger) =>
        Vector3.Transform(food[food.ChildCount - 1].LocalPosition * food.Scale, turned) * (larger / 2);
}
