using Gofishing;

namespace Zorbly.Fishing;

/// <summary>A child that has got no further for a while sees a hand do what comes next, and hears it said.</summary>
public abstract class IdleHint : Component
{
    const float patience = 7;   // seconds without progress
    const float rest = 0.7f;    // seconds without a touch: a hand in the way would be no help

    /// <summary>A finger that moves less, in pixels, rests on the screen: its owner may need help all the same.</summary>
    const float still = 20;

    readonly IdleClock stuck = new();       // since the last progress
    readonly IdleClock untouched = new();
    readonly IdleClock told = new();        // since the hand came
    int step;
    Vector2 finger;
    bool shows;

    /// <summary>Changes whenever the child has got further.</summary>
    protected abstract int Step { get; }

    /// <summary>What to do next. Null while the game plays by itself.</summary>
    protected abstract Hint? Next { get; }

    protected override void OnFrame()
    {
        bool isBusy = Input.WentDown() || Input.IsDown() && Vector2.Distance(finger, Input.MousePosition) > still;
        if (isBusy) finger = Input.MousePosition;
        bool isFurther = Step != step;
        step = Step;
        stuck.Count(isFurther);
        untouched.Count(isBusy);
        told.Count();
        bool isLost = stuck.Seconds > patience && untouched.Seconds > rest && (!shows || told.Seconds > patience);
        if (shows && (isBusy || isFurther || Next is null)) Hide();
        else if (isLost && Next is { } next) Show(next);
        else if (shows && Next is { To: null, From: { } place }) Fishtip.Instance.Mousetip[1].Transform.Position = place;
    }

    void Show(Hint hint)
    {
        if (!shows && hint.From is { } from)
        {
            if (hint.To is { } to) Fishtip.Instance.Enter(from, to - from, 1);
            else Fishtip.Instance.clickEnter(from);
        }
        shows = true;
        told.Restart();
        // The game itself may have just asked for the same.
        if (!AudioManager.HasJustSaid(hint.Voice, patience)) AudioManager.PlayVoiceForDescription(hint.Voice);
        OnShown();
    }

    void Hide()
    {
        shows = false;
        Fishtip.Instance.Exit();
        Fishtip.Instance.clickExit();
    }

    /// <summary>The finch may look up from the work.</summary>
    protected virtual void OnShown() { }

    /// <param name="From">Where the hand taps, or begins to drag. Null if something else shows it.</param>
    /// <param name="To">Where it drags to.</param>
    /// <param name="Voice">What is said to it.</param>
    protected readonly record struct Hint(Vector3? From, Vector3? To = null, string? Voice = null);
}
