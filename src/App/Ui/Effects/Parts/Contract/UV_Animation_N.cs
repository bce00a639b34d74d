/// <summary>The same from where the texture lies already, and only if it slides.</summary>
public class UV_Animation_N : UV_Animation
{
    protected override void OnStarted()
    {
        base.OnStarted();
        if (Get<Renderer>() is { } renderer) m_offset = renderer.Material.GetTextureOffset("_MainTex");
    }

    protected override void OnFrame()
    {
        if (USpeed != 0 || VSpeed != 0) base.OnFrame();
    }
}
