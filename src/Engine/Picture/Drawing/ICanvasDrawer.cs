namespace Engine;

/// <summary>
/// How the user interface takes part in the picture. Add one for each canvas with <see cref="Canvases.Add"/>: those on the screen
/// are drawn after all cameras, in screen units from the bottom left; the others are sorted among a camera's renderers, in world units.
/// </summary>
public interface ICanvasDrawer
{
    CanvasPlace Place { get; }

    /// <summary>The one it stands before. Canvases of the world are seen by every camera.</summary>
    Camera? Camera { get; }

    /// <summary>The layer that cameras ask for.</summary>
    int Layer { get; }
    int SortingLayer { get; }
    int SortingOrder { get; }

    /// <summary>In the world, to see whether a camera sees it and what is nearer. Not asked for canvases on the screen.</summary>
    Bounds Bounds { get; }

    /// <summary>Draws everything now. The batch is begun, and flushed afterwards.</summary>
    void Draw(QuadBatch batch, Camera? camera);
}
