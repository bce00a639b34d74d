namespace Engine;

/// <summary>Where a canvas is drawn: over the whole picture, at some distance before a camera, or as a thing of the world.</summary>
public enum CanvasPlace { Screen, Camera, World }
