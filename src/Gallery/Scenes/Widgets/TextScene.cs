/*
 * Lays out sample texts in two columns: scripts and alignments on the left, fitting, overflow,
 * rims and turning on the right. Each sample is a label inside a panel of its own, except for the
 * alignments, which share one. Positions count from the middle of the screen, so the columns span
 * -780 to -20 and 20 to 760.
 */
namespace Gallery;

sealed class TextScene : GalleryScene
{
    public override string Title => "Texts: scripts, marks, places, best fit, rims and shadows";

    public override void Build()
    {
        var screen = Flat.Screen();
        var middle = new Vector2(0.5f);
        string[] texts =
        [
            "Good morning, <color=#e8553a>little</color> <b>bear</b>!",
            "小熊，<color=#e8553a>早上好</color>！今天我们去<b>森林</b>里玩吧。",
            "صباح الخير يا <color=#e8553a>دب</color> 123 صغير",
            "Привет, Γειά σου, בוקר טוב, สวัสดี, नमस्ते, こんにちは",
        ];
        // Steps of 160 with panels 140 high leave gaps of 20.
        for (int i = 0; i < texts.Length; i++)
        {
            var panel = Flat.Panel(screen, middle, new(-400, 330 - i * 160), new(760, 140), 0xffffff);
            Flat.Label(panel.Transform, texts[i], 44);
        }
        var places = Flat.Panel(screen, middle, new(-400, -345), new(760, 190), 0xd8f0c8);
        // Goes over the enum itself, so a new alignment shows up here without a change; each label
        // names its own place.
        foreach (var align in Enum.GetValues<TextAlign>()) Flat.Label(places.Transform, $"{align}", 26).Align = align;

        var fit = Flat.Panel(screen, middle, new(190, 300), new(340, 200), 0xcfe8ff);
        var best = Flat.Label(fit.Transform, "Best fit finds the biggest size for the elephant", 90);
        // The text may shrink from 90 down to this size until it fits.
        best.SmallestSize = 10;
        var dots = Flat.Label(Flat.Panel(screen, middle, new(590, 300), new(340, 200), 0xcfe8ff).Transform, "What is too long for its place ends with three dots, as this text does");
        dots.Overflow = TextOverflow.Dots;

        var rim = Flat.Label(Flat.Panel(screen, middle, new(390, 50), new(740, 240), 0x7ed0a0).Transform, "Hooray! 太棒了", 90, 0xffffff);
        rim.Bold = true;
        rim.Outline = 7;
        rim.OutlineColor = Color.Hex(0x2d7a58);
        rim.Shadow = new(0, -8);
        rim.ShadowSoftness = 4;
        var turned = Flat.Label(Flat.Panel(screen, middle, new(390, -270), new(740, 340), 0xffe0e8).Transform, "Turned and grown", 30);
        turned.Transform.LocalEuler = new(0, 0, 12);
        // Scaling comes on top of the font size: 30 * 2.4 looks like 72.
        turned.Transform.LocalScale = new(2.4f);
    }
}
