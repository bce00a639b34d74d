namespace Lumetto.Yiro;

/// <summary>A key frame, with the handles that bend the way to it and on from it.</summary>
[Serializable]
public class SimpleAnimationFrame
{
    /// <summary>An expression; three for x, y and z, with | between them.</summary>
    public string? rawValue;
    public int frameIndex;

    /// <summary>From the end of the way that leads here.</summary>
    public Vector2 curveHandleLeft = new(-0.5f, 0);

    /// <summary>From the start of the way that leads on.</summary>
    public Vector2 curveHandleRight = new(0.5f, 0);
}
