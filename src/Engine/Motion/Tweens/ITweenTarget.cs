namespace Engine;

/// <summary>
/// Where the verbs of motion can stand: a thing that can be tweened, or the end of a sentence about it. A type that takes
/// part names the interface with itself and needs no code for it.
/// </summary>
public interface ITweenTarget<out T> where T : class
{
    T Subject => (T)this;

    /// <summary>Starts a tween that was just made for it.</summary>
    void Take(Tween tween) => tween.List();
}
