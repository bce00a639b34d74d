using System.Reflection;
using DressingHouse;

namespace Studio.Tailor;

/// <summary>The dressing house: a place with scripts of its own, behind the tailor's door in the street.</summary>
public sealed class DressingGame : GameDesign
{
    public const string Project = "DressingHouse";

    internal static readonly Garment[] Clothes = [.. Hats.All, .. Outfits.All];

    public override string Name => "dressing";
    public override string Title => Project;
    public override bool HasCatalogue => true;
    public override Assembly Scripts => typeof(HouseScene).Assembly;
    public override SceneDesign[] Scenes => [new RoomScene()];
    public override IEnumerable<Func<ModelDesign>> Models => [.. Clothes.Select(static each => new Func<ModelDesign>(each.Sew)), .. RoomThings.All];

    public override IEnumerable<PictureDesign> Pictures => DressingPictures.Tools;

    public override IEnumerable<(string, IEnumerable<PosedMesh>)> Groups =>
        from cloth in Clothes from kind in Cut.Friends select ($"{kind} in {cloth.Name}", Cut.Dress(kind, cloth));

    protected override void Add(Pack pack) => DressingPictures.Add(pack);
}
