namespace Zorbly.Stories;

/// <summary>The little star that sits before its film: it giggles when it is rubbed, and loses its dust just there.</summary>
public sealed class DustyStar : Component
{
    const float ticklish = 1.3f;   // seconds for which it laughs

    public Animator Body = null!;
    public List<SpriteRenderer> Dust = [];
    public ParticleSystem Sparks = null!;
    public AudioClip? Giggle, Wiped;

    float laughsUntil;
    int gone;

    /// <summary>It is as dusty as before whenever its film begins.</summary>
    protected override void OnEnabled()
    {
        gone = 0;
        foreach (var spot in Dust) spot.Object.Active = true;
    }

    /// <param name="share">How much of the rubbing is done.</param>
    /// <param name="finger">On the screen.</param>
    public void Clean(float share, Vector2 finger)
    {
        while (gone < (int)(share * Dust.Count))
        {
            var eye = Camera.Main!;
            var spot = Dust.Where(static spot => spot.Object.Active).MinBy(spot => Vector2.Distance(finger, eye.WorldToScreen(spot.Transform.Position) is var seen ? new(seen.X, seen.Y) : default))!;
            gone++;
            spot.Object.Active = false;
            Sparks.Transform.Position = spot.Transform.Position;
            Sparks.Emit(6);
            Audio.Play(Wiped, 0.5f);
        }
        if (share <= 0 || Time.Now < laughsUntil) return;
        laughsUntil = Time.Now + ticklish;
        Body.PlayOnce("happy");
        Audio.Play(Giggle, 0.4f);
    }
}
