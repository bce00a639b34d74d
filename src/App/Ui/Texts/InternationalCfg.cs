/// <summary>The table of texts as it is stored.</summary>
public struct InternationalCfg
{
    public TextInfo[] texts;

    public struct TextInfo
    {
        public string name, simplicified, traditional;
    }
}
