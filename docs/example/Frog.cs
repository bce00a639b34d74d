/*
 * Runs one routine from its start: for each leaf a jump of half a second and a rest as long, then
 * the object destroys itself, which ends the loop in Garden.
 */
namespace Example;

/// <summary>Hops from leaf to leaf and rests on each.</summary>
public sealed class Frog : Component
{
    public List<Transform> Leaves = [];
    public TextWriter? Story;

    protected override void OnStarted() => StartRoutine(Travel());

    IEnumerator Travel()
    {
        foreach (var leaf in Leaves)
        {
            yield return Transform.JumpTo(leaf.Position, height: 1, seconds: 0.5f);
            Story?.WriteLine($"frame {Time.Frame}: the frog sits on the {leaf.Name}");
            yield return Wait.Seconds(0.5f);
        }
        Story?.WriteLine($"frame {Time.Frame}: and is gone");
        Object.Destroy();
    }
}
