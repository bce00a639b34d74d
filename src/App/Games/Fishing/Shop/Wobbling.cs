using Gofishing;

namespace Zorbly.Fishing;

/// <summary>What is touched makes its sound and wobbles like dough.</summary>
public sealed class Wobbling : Component, IPointerDown
{
    /// <summary>What wobbles.</summary>
    public Transform? Shape;
    public string Giggle = "";

    Vector3 size;

    public void OnPointerDown(PointerEvent pointer)
    {
        Tweens.Of(Shape!).Kill();
        Shape!.LocalScale = size * new Vector3(1.12f, 0.86f, 1.12f);
        Shape.ScaleTo(size, 0.7f).Ease(Ease.OutElastic);
        AudioManager.PlaySound(Giggle);
    }

    protected override void OnCreated() => size = Shape!.LocalScale;
}
