namespace Lumetto.Zorbly.Mellowby;

/// <summary>Marks a camera that does nothing special.</summary>
public class NormalCamera : Component;
