/*
 * Guides a player to a button with a light and then with a line of text. Build places three
 * buttons, a hidden shade and a Begin component, which runs Explain when it starts. Explain
 * focuses the light on the star and hands over a callback that lets it jump and uncovers the text.
 * The question mark runs Explain again.
 */
using Lumetto.CodingTools;

namespace Gallery;

/// <summary>How a child is shown what to touch.</summary>
sealed class SpotlightScene : GalleryScene
{
    public override string Title => "A light shows which button is meant, then what it does; the question mark begins again";
    public override float PictureAt => 1.2f;

    RectMask frame = null!;
    Image star = null!, ask = null!;

    public override void Build()
    {
        var screen = Flat.Screen(0xbfe8ff);
        Flat.Label(Flat.Panel(screen, new(0.5f, 1), new(0, -180), new(900, 170), 0xffffff).Transform, "The star jumps as often as you tap it.", 46);
        star = Button(screen, "SmallStar", new(0.3f, 0.4f));
        CommonUtility.AddUIButtonListener(star.Object.Get<Button>()!, Jump);
        Button(screen, "SmallHeart", new(0.5f, 0.4f));
        ask = Button(screen, "ButtonRound", new(0.7f, 0.4f));
        Flat.Label(ask.Transform, "?", 90, 0xffffff);
        CommonUtility.AddUIButtonListener(ask.Object.Get<Button>()!, Explain);

        var shade = new SceneObject("Shade", screen).Add<Image>();
        shade.Box.Fill();
        // The shade fills the screen, so without this it would keep taps from the buttons below
        // it.
        shade.TakesPointers = false;
        frame = shade.Object.Add<RectMask>();
        frame.HideMask();
        // Explain reads the star's position, so it waits for the start of the component and isn't
        // called from here.
        screen.Object.Add<Begin>().Do = Explain;
    }

    void Explain() => GuideMask.Ins.SetMaskAreaScale(3).SetClickAreaScale(3).Focus(star.Transform.Position.AsVector2(), () =>
    {
        Jump();
        var text = new MRect(0, -95, 960, 200, RectType.CenterTop);
        // Sets the opening state, fully clear and 15 units lower; the next call moves from there
        // to -80 and darkens the surroundings.
        frame.ShowMask(text, Color.Hex(0x2c2350).WithAlpha(0), new(0.5f, 1));
        frame.ShowMask(text with { Y = -80 }, Color.Hex(0x2c2350).WithAlpha(0.7f), Ease.OutQuad, 0.4f, new(0.5f, 1));
        frame.HideMask(3);
    });

    /// <summary>
    /// The target is the star's own position, so it comes down where it stood at the call.
    /// </summary>
    void Jump() => star.Transform.JumpTo(star.Transform.Position, 160, 0.5f);

    static Image Button(Transform screen, string picture, Vector2 place)
    {
        var face = new SceneObject(picture, screen).Add<Image>();
        face.Sprite = Resources.Load<Sprite>("pictures/" + picture);
        face.Box.Place(place, default, new(190));
        face.Object.Add<Button>();
        return face;
    }

    /// <summary>Once everything has its place.</summary>
    sealed class Begin : Component
    {
        /// <summary>
        /// Must be set right after the component is added, as OnStarted calls it without a check.
        /// </summary>
        public Action Do = null!;
        protected override void OnStarted() => Do();
    }
}
