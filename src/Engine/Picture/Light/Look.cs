namespace Engine;

/// <summary>The light and air of a scene. As made, it is the usual light of our clay, with clear air and a blue sky.</summary>
public struct Look()
{
    /// <summary>The direction in which the sun stands, of any length.</summary>
    public Vector3 ToSun = new(0.45f, 0.9f, -0.6f);

    /// <summary>Colours of light may be brighter than white. That from above also shines along the rims.</summary>
    public Color Sun = new(1, 0.93f, 0.82f), FromAbove = new(0.8f, 0.9f, 1), FromBelow = new(0.7f, 0.55f, 0.56f);

    /// <summary>Colours all light alike.</summary>
    public Color Tint = Color.White;

    /// <summary>What far things fade into. Its alpha tells how much of them is hidden in the end: 0 is clear air.</summary>
    public Color Mist = new(0.85f, 0.94f, 1, 0);

    /// <summary>Distance from the camera at which the mist begins.</summary>
    public float MistFrom = 10;

    /// <summary>Distance at which the mist is complete.</summary>
    public float MistTo = 60;

    /// <summary>How bright the net of light is that moves over things under water. 0 for dry land.</summary>
    public float Ripples;

    /// <summary>Width of a mesh of that net in world units.</summary>
    public float RippleSize = 1.5f;

    /// <summary>The sky overhead, for cameras that show it: see <see cref="CameraClear.Sky"/>.</summary>
    public Color SkyTop = new(0.47f, 0.8f, 0.98f);

    /// <summary>The sky at the horizon.</summary>
    public Color SkyLow = new(0.91f, 0.96f, 0.91f);

    public static Look Mix(in Look from, in Look to, float share) => new()
    {
        ToSun = Vector3.Lerp(Vector3.Normalize(from.ToSun), Vector3.Normalize(to.ToSun), share),
        Sun = Color.Mix(from.Sun, to.Sun, share),
        FromAbove = Color.Mix(from.FromAbove, to.FromAbove, share),
        FromBelow = Color.Mix(from.FromBelow, to.FromBelow, share),
        Tint = Color.Mix(from.Tint, to.Tint, share),
        Mist = Color.Mix(from.Mist, to.Mist, share),
        MistFrom = float.Lerp(from.MistFrom, to.MistFrom, share),
        MistTo = float.Lerp(from.MistTo, to.MistTo, share),
        Ripples = float.Lerp(from.Ripples, to.Ripples, share),
        RippleSize = float.Lerp(from.RippleSize, to.RippleSize, share),
        SkyTop = Color.Mix(from.SkyTop, to.SkyTop, share),
        SkyLow = Color.Mix(from.SkyLow, to.SkyLow, share),
    };
}
