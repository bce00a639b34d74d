namespace Zorbly.Home;

/// <summary>The finch at home. It breathes, blinks and looks about, and it likes to be tickled.</summary>
public sealed class HomeFinch : Component, IPointerDown
{
    public ParticleSystem? Hearts;
    public AudioClip[] Giggles = [];

    /// <summary>It plays its part in a show and can't be disturbed.</summary>
    public bool IsOnStage
    {
        get;
        set
        {
            field = value;
            mood?.Stop(); // or its end would come in the middle of the play
            Do("idle");
        }
    }

    int giggles;
    bool isLaughing;
    Vector3 home;
    Quaternion homeTurn;
    Animator? animator;
    Routine? mood;

    /// <summary>Stays in a motion until the next one.</summary>
    public void Do(string motion) => animator?.CrossFade(motion, 0.15f, normalizedTime: 0);

    /// <summary>Two jumps for joy.</summary>
    public IEnumerator BeHappy()
    {
        Do("happy");
        yield return Wait.Seconds(2.35f);
        Do("idle");
    }

    /// <summary>Waves to the child, unless it has something better to do.</summary>
    public void Greet()
    {
        if (!IsOnStage && mood is not { IsOver: false }) mood = StartRoutine(Feel("wave", 1.55f));
    }

    public Tween JumpTo(Vector3 place, float height = 1.1f, float seconds = 0.55f) => Transform.JumpTo(place, height, seconds).Ease(Ease.Linear);

    /// <summary>Back to its place and its way of standing there.</summary>
    public IEnumerator GoHome()
    {
        Transform.RotateTo(homeTurn, 0.4f);
        yield return JumpTo(home);
        Do("idle");
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (IsOnStage) return;
        Hearts?.Emit(7);
        if (Giggles.Length > 0) Audio.Play(Giggles[giggles++ % Giggles.Length]);
        if (isLaughing && mood is { IsOver: false }) return;
        mood?.Stop();
        mood = StartRoutine(Feel("happy", 1.15f));
    }

    protected override void OnStarted()
    {
        (home, homeTurn) = (Transform.Position, Transform.Rotation);
        animator = Get<Animator>();
    }

    IEnumerator Feel(string motion, float seconds)
    {
        isLaughing = motion == "happy";
        Do(motion);
        yield return Wait.Seconds(seconds);
        Do("idle");
    }
}
