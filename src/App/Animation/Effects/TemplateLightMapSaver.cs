namespace LightMap;

/// <summary>
/// Gives what is placed later the light that was painted for it beforehand. All that run share one list of light maps, in
/// which each set of them has its place as long as anything needs it.
/// </summary>
public class TemplateLightMapSaver : Component
{
    [Serializable]
    public sealed class RendererInfo
    {
        public Renderer? renderer;

        /// <summary>Among the light maps that were saved with it.</summary>
        public int lightmapIndex;

        /// <summary>Scale and offset of its part.</summary>
        public Vector4 lightmapOffsetScale = new(1, 1, 0, 0);
    }

    static readonly List<(Texture? LightMap, int Users)> lightMaps = [];

    public RendererInfo[] m_RendererInfo = [];
    public Texture[] m_Lightmaps = [];

    /// <summary>The place of its first light map in the list, once it has one.</summary>
    public bool AddLightingBool;
    public int LightingInf;

    public static void ApplyRendererInfo(RendererInfo[] infos, int lightmapOffsetIndex)
    {
        foreach (var info in infos)
        {
            if (info.renderer == null || lightMaps.ElementAtOrDefault(lightmapOffsetIndex + info.lightmapIndex).LightMap is not { } lightMap) continue;
            info.renderer.LightMap = lightMap;
            info.renderer.LightMapPlace = info.lightmapOffsetScale;
        }
    }

    protected override void OnCreated()
    {
        AddLightingBool = m_RendererInfo.Length > 0 && m_Lightmaps.Length > 0;
        if (!AddLightingBool) return;
        LightingInf = 0;
        while (LightingInf + m_Lightmaps.Length <= lightMaps.Count && !IsHere(LightingInf)) LightingInf++;
        if (LightingInf + m_Lightmaps.Length > lightMaps.Count)
        {
            LightingInf = lightMaps.Count;
            lightMaps.AddRange(m_Lightmaps.Select(static lightMap => ((Texture?)lightMap, 0)));
        }
        Use(1);
        ApplyRendererInfo(m_RendererInfo, LightingInf);
    }

    protected override void OnDestroyed()
    {
        if (!AddLightingBool) return;
        Use(-1);
        while (lightMaps is [.., (null, _)]) lightMaps.RemoveAt(lightMaps.Count - 1);
    }

    bool IsHere(int place)
    {
        for (int i = 0; i < m_Lightmaps.Length; i++)
            if (!ReferenceEquals(lightMaps[place + i].LightMap, m_Lightmaps[i])) return false;
        return true;
    }

    void Use(int more)
    {
        for (int i = LightingInf; i < LightingInf + m_Lightmaps.Length; i++)
        {
            int users = lightMaps[i].Users + more;
            lightMaps[i] = (users > 0 ? lightMaps[i].LightMap : null, users);
        }
    }
}
