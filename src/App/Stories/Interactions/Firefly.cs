namespace Zorbly.Stories;

/// <summary>Flies about until a finger touches it, then carries its light to where it is needed.</summary>
public sealed class Firefly : Component, IPointerDown, IPointerEnter
{
    /// <summary>What it flies around, how far at most, and how fast.</summary>
    public Vector3 Home;
    public Vector2 Reach = new(1.2f, 0.6f);
    public float Speed = 0.8f;

    [NotAuthored] public FireflyGame? Game;

    /// <summary>The hand points at it, so it hovers: small fingers are slow.</summary>
    [NotAuthored] public bool IsShown;

    float phase;

    public bool IsCaught { get; private set; }

    protected override void OnStarted() => phase = Id * 1.7f;

    protected override void OnFrame()
    {
        if (IsCaught) return;
        phase += Speed * (IsShown ? 0.15f : 1) * Time.Delta;
        var place = Home + new Vector3(MathF.Sin(phase) * Reach.X, MathF.Sin(phase * 1.7f) * Reach.Y, MathF.Cos(phase) * 0.4f);
        float turn = 180 + 60 * MathF.Cos(phase);
        Transform.Position = Vector3.Lerp(Transform.Position, place, MathF.Min(1, Time.Delta * 4));
        Transform.LocalEuler = new(0, turn, 0);
    }

    public void OnPointerDown(PointerEvent pointer) => BeCaught();

    /// <summary>A finger that sweeps over it catches it too.</summary>
    public void OnPointerEnter(PointerEvent pointer)
    {
        if (Input.IsDown()) BeCaught();
    }

    void BeCaught()
    {
        if (IsCaught || Game == null) return;
        IsCaught = true;
        Game.Catch(this);
    }
}
