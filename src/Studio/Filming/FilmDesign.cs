using System.Collections;

namespace Studio;

/// <summary>A film as code: a set like any other scene, but awake, and what happens in it.</summary>
public abstract class FilmDesign : SceneDesign
{
    readonly List<FilmCue> cues = [];
    Director director = null!;

    /// <summary>Seconds after which it begins anew without a seam; 0 for a film that plays once. Everything in it must repeat by then.</summary>
    public virtual float LoopLength => 0;

    internal IReadOnlyList<FilmCue> Cues => cues;
    internal bool IsOver => director.IsOver;

    /// <summary>What happens. The film ends with it.</summary>
    protected abstract IEnumerator Play();

    internal void Begin(Pack content)
    {
        Content = content;
        director = Root("Director").Add<Director>();
        Build();
        director.Follow(Play());
    }

    /// <summary>Something that happens beside everything else.</summary>
    protected void Meanwhile(IEnumerator steps) => director.StartRoutine(steps);

    protected void At(float seconds, Action happens) => Meanwhile(Later(seconds, happens));

    protected static Wait Pause(float seconds) => Wait.Seconds(seconds);

    /// <summary>A sound of the repository's folder, such as "effects/pop".</summary>
    protected void Sound(string path, float volume = 1, float pitch = 1)
    {
        if (LoopLength == 0 || director.Seconds < LoopLength) cues.Add(new(director.Seconds, path, volume, pitch));
    }

    /// <summary>A character says a line of the stories, with the mouth moving. Goes on when it is said in every language.</summary>
    protected IEnumerator Say(Actor who, string line, string how = "talk")
    {
        Sound(FilmCue.Spoken + line);
        who.Do(how);
        yield return Pause(Soundtrack.LengthOf(line));
        who.Do("idle");
    }

    /// <summary>Puts one of the cast somewhere on the set.</summary>
    protected Actor Cast(string model, Transform parent, Vector3 place, float scale = 1, float turn = 180) =>
        Put(model, parent, place, scale, turn).Add<Actor>();

    private protected override SceneObject NewRoot(string name, bool isRect) => new(name);

    static IEnumerator Later(float seconds, Action happens)
    {
        yield return Pause(seconds);
        happens();
    }
}
