/*
 * Shows the star cheering on its seat, with the rabbit, before the finch asks for the missing
 * word; Build seats the star and Play runs through once.
 */
using System.Collections;

namespace Studio.Stars;

/// <summary>The star has taken its seat. One word is still missing.</summary>
sealed class ReadyFilm : LaunchPad
{
    Actor star = null!;

    public override string Name => "Ready";

    protected override void Build()
    {
        base.Build();
        star = SeatedStar();
    }

    protected override IEnumerator Play()
    {
        Cut(new(0, 2.7f, -5.6f), new(0, 2.5f, 0));
        // Starts from the cut above and ends on the view that ListenFilm and PutFilm hold.
        Glide(Before, Middle, 2);
        Sound("effects/plop");
        star.Do("happy", 0.05f);
        Sparkle(star.Transform.Position + new Vector3(0, 0.3f, -0.3f));
        Rabbit.Do("happy");
        yield return Pause(1.6f);
        star.Do("idle");
        Rabbit.Do("idle");
        yield return Say(Finch, "star_ready");
        Finch.Do("happy");
        Finch.Lean("ArmR", 0, 0, 70);
        Finch.Lean("ArmL", 0, 0, -70);
        yield return Say(Finch, "star_fly");
        yield return Pause(0.3f);
    }
}
