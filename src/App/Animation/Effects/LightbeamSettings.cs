/// <summary>The shape of a <see cref="Lightbeam"/>, which several may share.</summary>
public class LightbeamSettings : Asset
{
    public float RadiusTop = 1, RadiusBottom = 5, Length = 10;

    /// <summary>How many flat pieces it has around.</summary>
    public int Subdivisions = 25;

    /// <summary>How many it has along.</summary>
    public int SubdivisionsHeight = 6;
}
