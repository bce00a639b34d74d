namespace Zorbly.Home;

/// <summary>
/// Shows a child how much of something is there: a flower grows, leaf by leaf, each with its note. At the end its bud opens.
/// </summary>
public sealed class GrowingFlower : Component
{
    /// <summary>Share of its height that it gains in a second at most: a child wants to see it grow.</summary>
    const float fastest = 0.26f;
    const float sprout = 0.1f;        // share of its height that is seen from the beginning
    const float openingTime = 0.9f;   // seconds for the blossom

    /// <summary>Stretched; all others keep their shape and rise with it.</summary>
    public Transform? Stalk;
    public Transform[] Leaves = [];
    public Transform? Bud, Blossom;
    public AudioSource? Note;
    public ParticleSystem? Sparks;

    Vector3[] places = [];
    Vector3 top;
    float height;
    int grown;

    /// <summary>How much is there, from 0 to 1. It never shrinks.</summary>
    public float Progress { get; set => field = Math.Clamp(value, field, 1); }

    public bool IsGrown => height >= 1;

    public IEnumerator Open()
    {
        Progress = 1;
        while (!IsGrown) yield return null;
        Sparks?.Play();
        yield return Bud!.ScaleTo(0, 0.25f).Ease(Ease.InBack);
        yield return Blossom!.ScaleTo(1, openingTime).Ease(Ease.OutElastic);
    }

    protected override void OnStarted()
    {
        places = [.. Leaves.Select(static leaf => leaf.LocalPosition)];
        top = Bud!.LocalPosition;
        foreach (var leaf in Leaves) leaf.LocalScale = Vector3.Zero;
        Blossom!.LocalScale = Vector3.Zero;
        height = sprout;
        Stretch();
    }

    protected override void OnFrame()
    {
        if (height >= 1 || height >= sprout + (1 - sprout) * Progress) return;
        height = MathF.Min(height + fastest * Time.Delta, sprout + (1 - sprout) * Progress);
        if (height > 0.9999f) height = 1;
        Stretch();
        while (grown < Leaves.Length && height * (Leaves.Length + 1) >= grown + 1) Unfold(grown++);
    }

    void Stretch()
    {
        Stalk!.LocalScale = Stalk.LocalScale with { Y = height };
        for (int i = 0; i < Leaves.Length; i++) Leaves[i].LocalPosition = places[i] with { Y = places[i].Y * height };
        Bud!.LocalPosition = Blossom!.LocalPosition = top with { Y = top.Y * height };
        Bud.LocalScale = new(0.5f + height / 2);
    }

    void Unfold(int leaf)
    {
        Leaves[leaf].ScaleTo(1, 0.6f).Ease(Ease.OutBack);
        if (Note == null) return;
        Note.Pitch = LoadingView.Notes[leaf % LoadingView.Notes.Length];
        Note.Play();
    }
}
