using System.Collections;

namespace Studio.Stars;

/// <summary>All listen: now it's the child's turn to say it.</summary>
sealed class ListenFilm : LaunchPad
{
    public override string Name => "Listen";
    public override float LoopLength => 4;

    protected override void Build()
    {
        base.Build();
        SeatedStar();
        Cut(Before, Middle);
        // A wing behind the ear, if a finch had one.
        Finch.Lean("ArmL", 0, 0, -84, 0);
        Finch.Lean("Head", 4, 8, 14, 0);
        Rabbit.Lean("ArmR", -70, 0, 95, 0);
        Rabbit.Lean("Head", 4, -8, -12, 0);
    }

    protected override IEnumerator Play() { yield break; }
}
