using Lumetto.CodingTools;
using Lumetto.Yiro.Lib;

namespace DressingHouse;

/// <summary>The shelf with all clothes along the lower edge. A tap takes a piece, and so does pulling it up.</summary>
public sealed class Shelf : Component
{
    /// <summary>Screen units that stay free beside the board, at least, on both sides together.</summary>
    const float margins = 90;

    public Closet Closet = null!;
    public RectTransform Board = null!;
    public ScrollPanel List = null!;
    public SceneObject Place = null!;

    /// <summary>Follows the finger while a piece is pulled out.</summary>
    public Image Carried = null!;

    Func<Piece, bool> isOut = static _ => false;

    /// <summary>A piece was chosen, and let go at this point of the screen.</summary>
    public event Action<Piece, Vector2>? Taken;

    /// <param name="isOut">Tells whether a piece is worn, and so not on the shelf.</param>
    public void Fill(Func<Piece, bool> isOut)
    {
        this.isOut = isOut;
        List.scrollDataSourceObject = new ScrollDataSource { itemSize = ((RectTransform)Place.Transform).SizeDelta.X, templatePrefab = Place };
        List.ChangeItemSelectionMode<ShelfHand>();
        List.Get<ShelfHand>()!.Shelf = this;
        List.Object.Add<ScrollAdapter>().SetScrollData(() => Closet.Pieces.Count, Fill);
        List.Object.Add<ScrollPanelMouseController>();
        List.Object.Add<ScrollPanelGlideController>().glideSensitivity = 2; // a light push is enough for small hands
        List.Object.Add<ScrollPanelElasticBackController>();
        Board.Object.Active = true;
        Fit();
        Screen.Changed += Fit;
    }

    public void Refresh() => List.ForceUpdate();

    protected override void OnDestroyed() => Screen.Changed -= Fit;

    /// <summary>The board ends with half a piece, which tells that more follow.</summary>
    void Fit()
    {
        float piece = ((RectTransform)Place.Transform).SizeDelta.X, frame = Board.Size.X - ((RectTransform)List.Transform).Size.X;
        float whole = MathF.Floor((Screen.Width - margins - frame) / piece - 0.5f);
        Board.SizeDelta = Board.SizeDelta with { X = (whole + 0.5f) * piece + frame - Screen.Width };
    }

    /// <summary>Scrolls until a piece lies first, or the last one is seen.</summary>
    public void ShowFrom(int number) =>
        List.Get<ScrollPanelGlideController>()!.GlideTo(ScrollPanel.CoordType.UI, MathF.Max(List.MinScrollVal, -number * ((RectTransform)Place.Transform).SizeDelta.X), 1);

    public void Slide(bool isIn) => Board.AnchorYTo(isIn ? 110 : -190, 0.4f).Ease(isIn ? Ease.OutBack : Ease.InCubic);

    /// <summary>Where a piece lies that can be seen as a whole and suits.</summary>
    public Vector2? Find(Func<Piece, bool> suits)
    {
        float reach = (Board.Size.X - ((RectTransform)Place.Transform).SizeDelta.X) / 2;
        foreach (var place in List.Object.GetAllInChildren<ScrollPanelItem>())
        {
            var at = place.Transform.Position.AsVector2();
            if (MathF.Abs(at.X - Board.Position.X) < reach && suits(Closet.Pieces[place.DataIndex])) return at;
        }
        return null;
    }

    internal void Carry(Piece piece, Vector2 finger)
    {
        Carried.Object.Active = true;
        Carried.Sprite = Closet.PictureOf(piece);
        Carried.Transform.Position = new(finger, 0);
    }

    internal void LetGo(Piece piece, Vector2 finger)
    {
        Carried.Object.Active = false;
        Taken?.Invoke(piece, finger);
    }

    void Fill(SceneObject place, int number)
    {
        var piece = Closet.Pieces[number];
        var picture = place.Transform.Find("Picture")!.Get<Image>()!;
        picture.Sprite = Closet.PictureOf(piece);
        picture.Alpha = isOut(piece) ? 0.25f : 1;
    }
}
