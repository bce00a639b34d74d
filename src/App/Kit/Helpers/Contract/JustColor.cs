/// <summary>A colour for scripts to read.</summary>
public class JustColor : Component
{
    public Color _Color;
}
