namespace Fernhold;

/// <summary>A script scene with typed access to its scene: the studio fills in the fields of <typeparamref name="TParts"/>.</summary>
/// <typeparam name="TParts">A component of the scene that holds references to all that the script moves.</typeparam>
public abstract class SScene<TParts> : SScene where TParts : Component
{
    protected SScene() => Parts = Find<TParts>();

    protected TParts Parts { get; }
}
