namespace Lumetto.CodingTools.ChangeCloth;

/// <summary>Whose motion learns of new clothes, and whether it goes on where it was.</summary>
[Serializable]
public class ChangeClothesOption
{
    public Animator? Ani;
    public int LayerIndex;
    public bool IsReplay = true;
}
