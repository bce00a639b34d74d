/// <summary>A name and its number, for scripts.</summary>
public class DownLoadPairStringInt
{
    public string Key = "";
    public int Value;
}
