using Gofishing;

namespace Zorbly.Fishing;

/// <summary>A child that has got no further for a while sees a hand do what comes next, and hears it said.</summary>
public abstract class IdleHint : Component
{
    /// <summary>Seconds without progress, and without a touch: a hand in the way would be no help.</summary>
    const float patience = 7, rest = 0.7f;

    /// <summary>A finger that moves less, in pixels, rests on the screen: its owner may need help all the same.</summary>
    const float still = 20;

    int step;
    float stepSince, touchedAt, saidAt;
    Vector2 finger;
    bool shows;

    /// <summary>Changes whenever the child has got further.</summary>
    protected abstract int Step { get; }

    /// <summary>What to do next. Null while the game plays by itself.</summary>
    protected abstract Hint? Next { get; }

    protected override void OnStarted() => stepSince = Time.Now;

    protected override void OnFrame()
    {
        bool isBusy = Input.WentDown() || Input.IsDown() && Vector2.Distance(finger, Input.MousePosition) > still;
        if (isBusy)
        {
            finger = Input.MousePosition;
            touchedAt = Time.Now;
        }
        if (Step is var now && now != step) (step, stepSince) = (now, Time.Now);
        bool isLost = Time.Now - MathF.Max(stepSince, saidAt) > patience && Time.Now - touchedAt > rest;
        if (shows && (isBusy || stepSince == Time.Now || Next is null)) Hide();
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
        saidAt = Time.Now;
        // The game itself may have just asked for the same.
        if (!AudioManager.HasJustSaid(hint.Voice, patience)) AudioManager.PlayVoiceForDescription(hint.Voice);
        OnShown();
    }

    void Hide()
    {
        shows = false;
        saidAt = 0;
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
