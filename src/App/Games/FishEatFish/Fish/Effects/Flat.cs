namespace Zorbly.FishEatFish;

/// <summary>
/// Fish swim at depths of their own, but closer together than they are thick. The camera doesn't see how deep a thing is:
/// pressed flat, one passes before the other and never through it.
/// </summary>
public sealed class Flat : Component
{
    static readonly int middle = Shader.PropertyNumber("_Middle");

    Renderer skin = null!;

    protected override void OnCreated() => skin = Get<Renderer>()!;
    protected override void OnLateFrame() => skin.Material.SetVector(middle, new(Transform.Position, 1));
}
