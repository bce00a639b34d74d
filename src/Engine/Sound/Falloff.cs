namespace Engine;

/// <summary>How a sound grows quieter with the distance.</summary>
public enum Falloff
{
    /// <summary>As in the open air: half as loud at twice the distance.</summary>
    Natural,
    /// <summary>Evenly down to silence at the largest distance.</summary>
    Linear,
    /// <summary>As the source's own curve says.</summary>
    Custom,
}
