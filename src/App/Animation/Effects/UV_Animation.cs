namespace LumettoEffectToolkit;

/// <summary>Slides two textures of a material, each at its own speed: a pattern, and what covers it.</summary>
public class UV_Animation : Component
{
    public string TexName = "_MainTex";

    /// <summary>Off: the speed is where the texture lies, and counts when it changes.</summary>
    public bool UAnimation = true, VAnimation = true;

    /// <summary>Widths and heights of the texture in a second.</summary>
    public float USpeed, VSpeed;
    public Vector2 m_offset, n_offset;

    // The same for the second one.
    public string TexName2 = "_Mask";
    public bool UAnimation2 = true, VAnimation2 = true;
    public float USpeed2, VSpeed2;
    public Vector2 m_offset2, n_offset2;

    public Material? m_Material;

    protected override void OnStarted()
    {
        n_offset = new(USpeed, VSpeed);
        n_offset2 = new(USpeed2, VSpeed2);
    }

    protected override void OnFrame()
    {
        if (m_Material == null) return;
        Slide(TexName, UAnimation, VAnimation, new(USpeed, VSpeed), ref m_offset, ref n_offset);
        Slide(TexName2, UAnimation2, VAnimation2, new(USpeed2, VSpeed2), ref m_offset2, ref n_offset2);
    }

    void Slide(string texture, bool slidesAlong, bool slidesUp, Vector2 speed, ref Vector2 offset, ref Vector2 last)
    {
        if (speed == default) return;
        Slide(slidesAlong, speed.X, ref offset.X, ref last.X);
        Slide(slidesUp, speed.Y, ref offset.Y, ref last.Y);
        m_Material!.SetTextureOffset(texture, offset);
    }

    static void Slide(bool slides, float speed, ref float offset, ref float last)
    {
        if (slides)
        {
            offset += speed * Time.Delta;
            if (MathF.Abs(offset) > 1) offset -= MathF.Sign(offset);
        }
        else if (speed != last) offset = last = speed;
    }
}
