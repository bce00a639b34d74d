/*
 * Loops a short scene in which the finch points to the glowing empty seat, until something else
 * goes on; Build sets camera and glow, Play only moves the finch.
 */
using System.Collections;
using Zorbly.Stories;

namespace Studio.Stars;

/// <summary>The rocket stands ready, and its seat is empty.</summary>
sealed class PutFilm : LaunchPad
{
    public override string Name => "Put";
    public override float LoopLength => 4;

    protected override void Build()
    {
        base.Build();
        Cut(Before, Middle);
        var seat = Glow(Land, Seat + new Vector3(0, 0.35f, -0.4f), 1.9f, Color.Hex(0xffe680, 0.5f));
        seat.Add<Twinkle>().Beats = 4;
    }

    protected override IEnumerator Play()
    {
        // Two pauses of 2 seconds make one round as long as LoopLength.
        while (true)
        {
            Finch.Lean("ArmL", 0, 0, -80, 0.4f);
            Finch.Lean("Head", -10, -30, 0, 0.4f);
            yield return Pause(2);
            Finch.Lean("ArmL", 0, 0, 0, 0.4f);
            Finch.Lean("Head", 0, 0, 0, 0.4f);
            yield return Pause(2);
        }
    }
}
