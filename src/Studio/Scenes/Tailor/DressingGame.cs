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
    public override IEnumerable<Func<ModelDesign>> Models =>
        [.. Clothes.Select(static each => new Func<ModelDesign>(each.Sew)), .. RoomThings.All];

    public override IEnumerable<PictureDesign> Pictures => DressingPictures.Tools;

    /// <summary>Each piece as it lies white on the paint table, and all of them worn, from four sides.</summary>
    public override IEnumerable<Portrait> Portraits =>
    [
        .. Clothes.Select(static cloth => Seen("White " + cloth.Name, cloth.Bleached(), cloth.Lying)),
        .. from outfit in Combinations()
           from kind in Cut.Friends
           from side in (float[])[-20, 70, 160, 250]
           select Seen($"{kind} {side}", Cut.Dress(kind, outfit), new(side, 8)),
    ];

    static Portrait Seen(string name, IEnumerable<PosedMesh> models, Vector2 from) =>
        new(name, 240) { Models = [new(models, new(1, 1) { Turn = from.X, Down = from.Y }, 0.5f, 0.5f, 0.96f)] };

    /// <summary>As many as there are hats, which together have each piece.</summary>
    static IEnumerable<Garment[]> Combinations()
    {
        var places = Clothes.GroupBy(static cloth => cloth.Place).Select(static same => same.ToArray()).ToArray();
        return Enumerable.Range(0, places.Max(static same => same.Length))
            .Select(number => Array.ConvertAll(places, same => same[number % same.Length]));
    }

    protected override void Add(Pack pack) => DressingPictures.Add(pack);
}
