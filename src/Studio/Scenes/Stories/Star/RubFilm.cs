using System.Collections;

namespace Studio.Stars;

/// <summary>The dusty star looks at the child and waits to be rubbed clean.</summary>
sealed class RubFilm : StarFilm
{
    Actor star = null!;

    public override string Name => "Rub";
    public override float LoopLength => 4;

    protected override void Build()
    {
        base.Build();
        BigBush();
        star = Star("DustyStar", Land, StarPlace, 0.62f, 1.25f, 0.18f);
        Finch.Transform.LocalPosition = Ground(0.3f, 1.4f);
        Finch.Transform.LocalEuler = new(0, 210, 0);
        Cut(new(-0.95f, 1.05f, -4.9f), new(-0.95f, 0.78f, -1), 30);
    }

    protected override IEnumerator Play()
    {
        while (true)
        {
            Finch.Lean("Head", 14, 30, 0, 0.5f);
            star.Lean("Body", 0, 0, -9, 0.5f);
            yield return Pause(2);
            Finch.Lean("Head", 4, -5, 0, 0.5f);
            star.Lean("Body", 0, 0, 9, 0.5f);
            yield return Pause(2);
        }
    }
}
