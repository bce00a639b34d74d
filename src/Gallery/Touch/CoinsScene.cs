/*
 * Sets up a rabbit that throws coins when tapped, and a counter for those that are caught. Build
 * makes the rabbit, the label and the gold system before it calls Throw for the first time,
 * because Throw needs the animator and GoldSystem.Instance. Each throw gives the coins a click
 * handler that leads to Count, which raises the number shown.
 */
using Lumetto.CodingTools;

namespace Gallery;

/// <summary>Coins that are thrown, hop away and want to be collected.</summary>
sealed class CoinsScene : GalleryScene
{
    public override string Title => "Tap the rabbit: it throws coins. Tap the coins before they are gone";
    public override float PictureAt => 1;

    Animator rabbit = null!;
    RichTextLabel count = null!;
    int collected;

    public override void Build()
    {
        var camera = LookFrom(0, 1.2f, -3.6f);
        camera.Transform.LookAt(new(0, 0.42f, 0));
        var lawn = Resources.Load<SceneObject>("models/Lawn")!.Copy();
        lawn.Transform.LocalScale = new(10);
        var thing = Resources.Load<SceneObject>("models/Rabbit")!.Copy();
        thing.Transform.Position = new(0, 0, 0.9f);
        thing.Transform.Euler = new(0, 180, 0);
        thing.Transform.LocalScale = new(0.55f);
        var body = thing.Add<CapsuleCollider>();
        body.Center = new(0, 0.9f, 0);
        body.Radius = 0.8f;
        body.Height = 2.4f;
        rabbit = thing.Get<Animator>()!;
        thing.OnClick(Throw);

        var screen = new SceneObject("Screen").Add<Canvas>().Transform;
        count = Flat.Label(Flat.Panel(screen, new(0, 1), new(200, -110), new(260, 130), 0xfff3dc).Transform, "0", 70);
        new SceneObject("Gold").Add<GoldSystem>();
        Throw();
    }

    void Throw()
    {
        rabbit.GotoAndPlay("happy", 0);
        // Bound to one ending, so that handlers from earlier throws don't pile up.
        rabbit.AddAnimationEndEvent("happy", () => rabbit.CrossFade("idle", 0.3f), times: 1);
        GoldSystem.Instance.ThrowCoins(7, new(0, 0, 0.4f), "gallery");
        // The coins exist only after ThrowCoins, so they can't get their handlers earlier.
        foreach (var coin in SceneObject.All<Coin>()) coin.Object.OnClick(() => Count(coin));
    }

    void Count(Coin coin)
    {
        if (!coin.isMoving) return;
        // Switched off before counting, so that further taps on this coin don't add to the sum.
        coin.Object.Get<ClickEvent>()!.Enabled = false;
        count.Text = $"{++collected}";
        count.Transform.PlayScale();
    }
}
