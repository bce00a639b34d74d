/// <summary>Values of an older scene.</summary>
public class Myexercies : Component
{
    public int tt01, tt02 = 3;
    public Camera? camera;
}
