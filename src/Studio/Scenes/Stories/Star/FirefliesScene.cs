/*
 * Sets up a game in the evening garden: a star on the lawn and seven fireflies, each with a home
 * place of its own. Build makes light, camera and land first, then the star, because FireflyGame
 * takes the star's animator and glow, and the sparks and the hand are handed to it afterwards. The
 * fireflies come last, one for each entry in the table of places.
 */
using Zorbly.Stories;

namespace Studio.Stars;

/// <summary>The garden full of fireflies, in the middle of the little star's story.</summary>
sealed class FirefliesScene : SceneDesign
{
    public const string Title = "萤火虫";

    /// <summary>Where they fly: easy ones at first, none near the button that leads back.</summary>
    static readonly Vector3[] places =
    [
        new(-1.7f, 1.9f, -1.6f), new(1.8f, 2.1f, -1.8f), new(-3.1f, 1.2f, -1), new(3.2f, 1.2f, -1.2f),
        new(0.5f, 3.2f, -0.6f), new(-1, 2.5f, 0.2f), new(3.1f, 2.9f, 0.4f),
    ];

    public override string Name => Title;

    protected override void Build()
    {
        Root("Look").Add<SceneLook>().Look = EveningGarden.Light;
        var camera = Look(new(0, 2.1f, -10.5f), new(0, 1.75f, 0), 32);
        camera.Clear = CameraClear.Sky;
        camera.Add<FitView>();
        camera.Add<AudioListener>();
        var land = Root("Land").Transform;
        EveningGarden.Build(this, land, Root("Stars").Transform, stars: 40);

        Root("Music").Add(new AudioSource
        {
            Clip = Content.Get<AudioClip>("sound/music/fireflies"), Loop = true, PlayOnStart = true, Volume = 0.5f,
        });

        var star = Put("LittleStar", land, HomeLand.Ground(0, -1.8f).Place, 0.9f, 180);
        HomeWorld.AddShadow(this, star.Transform, land, 2.4f, 1.5f);
        var game = Root("Game").Add(new FireflyGame
        {
            Module = Title, Prompt = "star_catch", Star = star.Get<Animator>()!,
            Shine = EveningGarden.LetShine(this, star, 6, Color.Hex(0xffdc70, 0.1f)),
        });
        game.Sparks = Content.AddBurst("Sparks", star.Transform, "SmallStar", 14, new()
        {
            Duration = 0.5f, Shape = ParticleShape.Ball, ShapeSize = new(0.4f), Life = new(0.6f, 1), Speed = new(1.5f, 3), Size = new(0.15f, 0.35f),
            Spin = new(-200, 200), Pull = new(0, -1.5f, 0),
        }, new(0, 0.6f, -0.4f));
        star.Add(new SphereCollider { Center = new(0, 0.56f, 0), Radius = 0.6f });
        star.Add(new Ticklish { Body = game.Star, Giggle = Effect("boing") });
        var hand = Picture("Hand", Screen("Hint"), default, default, 230);
        // Starts unseen, and takes no pointers, so that a finger reaches the firefly under the
        // hand.
        hand.Alpha = 0;
        hand.TakesPointers = false;
        game.Hand = hand.Add<GuidingHand>();
        game.Pop = Effect("pop");
        game.Arrive = Effect("star");
        game.Win = Effect("win");

        foreach (var place in places)
        {
            var fly = EveningGarden.Firefly(this, land, place);
            // At scale 1 the collider's radius below counts in full; a smaller scale would shrink
            // the touch area with it.
            fly.Transform.LocalScale = new(1);
            fly.Add<SphereCollider>().Radius = 0.95f; // for small fingers
            // The further out to the side, the quicker: x = 0.5 gives 0.75, x = 3.2 gives 1.02.
            fly.Add(new Firefly { Home = place, Speed = 0.7f + 0.1f * MathF.Abs(place.X) });
        }
    }
}
