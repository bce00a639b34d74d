namespace Lumetto.CodingTools.ChangeCloth;

/// <summary>The meshes that fill one place of a body: its own, or those of a piece of clothing.</summary>
[Serializable]
public class ClothInfo
{
    public BodyPart _bodyPart;

    /// <summary>A place that isn't among the usual ones.</summary>
    public string _bodyKey = "";
    public bool _isCustom;
    public List<SkinnedMeshRenderer> _clothDecorations = [];

    public string BodyKey => _isCustom ? _bodyKey : $"{_bodyPart}";
    public List<SkinnedMeshRenderer> ClothDecorations => _clothDecorations;
}
