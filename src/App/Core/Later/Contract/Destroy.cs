/// <summary>Gives its object a lifetime.</summary>
public class Destroy : Component
{
    public float lifetime = 2; // seconds

    protected override void OnCreated() => Object.Destroy(lifetime);
}
