/*
 * Loops a short waiting scene in which Build lights the bush from the front and Play lets it
 * rustle twice before the finch turns its head and waves an arm.
 */
using System.Collections;
using Zorbly.Stories;

namespace Studio.Stars;

/// <summary>Something shines and rustles in the bush, and the finch looks at the child.</summary>
sealed class BushFilm : StarFilm
{
    Actor bush = null!;

    public override string Name => "Bush";
    /// <summary>
    /// Has to equal the pauses of one round in Play: 1 + 1 + 1.4 + 0.6 = 4.
    /// </summary>
    public override float LoopLength => 4;

    protected override void Build()
    {
        base.Build();
        bush = BigBush();
        var shine = Glow(Land, bush.Transform.Position + new Vector3(0, 0.9f, -1.2f), 3.8f, Color.Hex(0xffdc70, 0.6f));
        shine.Add<Twinkle>().Beats = 2;
        Finch.Transform.LocalPosition = Ground(-0.3f, 0.1f);
        Finch.Transform.LocalEuler = new(0, 200, 0);
        Cut(new(-1.6f, 1.7f, -7.2f), new(-1.7f, 1.1f, 0));
    }

    protected override IEnumerator Play()
    {
        while (true)
        {
            Finch.Lean("Head", 4, 38, 0, 0.5f);
            Shake(bush);
            Sound("effects/footstep", 0.5f, 1.4f);
            yield return Pause(1);
            Shake(bush);
            Sound("effects/footstep", 0.45f, 1.5f);
            yield return Pause(1);
            Finch.Lean("Head", 0, -18, 6, 0.5f);
            Finch.Lean("ArmR", 0, -30, 55, 0.5f);
            yield return Pause(1.4f);
            // The arm returns to rest before the round ends, so the next one starts without a
            // jump. The head needs no reset, as the first step of the round turns it back.
            Finch.Lean("ArmR", 0, 0, 0, 0.4f);
            yield return Pause(0.6f);
        }
    }
}
