/*
 * Builds the garden to wait in, around a finch, a growing flower and a rain cloud. Each is set up
 * with its parts, sounds and particles first; Delivery comes last because it takes the flower, the
 * rain and the finch's animator as references.
 */
using Lumetto.Yiro.AssetBundleManager;
using Zorbly.Home;

namespace Studio;

/// <summary>The garden in which a giant flower grows while a place is being fetched.</summary>
sealed class DeliveryScene : SceneDesign
{
    public override string Name => Delivery.Scene;

    protected override void Build()
    {
        var camera = Look(new(0, 3.5f, -14), new(0, 2.85f, 0));
        camera.Add<FitView>();
        camera.Add<AudioListener>();
        Root("Domains").Add<DomainManager>();
        Root("Music").Add(new AudioSource { Clip = Sound("music/stars"), Loop = true, PlayOnStart = true, Volume = 0.3f });
        var land = Root("Land").Transform;
        HomeWorld.Build(this, land);

        var finch = HomeWorld.Stand(this, "Finch", land, -1.9f, -0.6f, turn: 165);
        // Reaches from -0.4 to 1.9 in height (0.75 less and plus half of 2.3), so it covers the
        // finch down to below its origin.
        finch.Add(new CapsuleCollider { Center = new(0, 0.75f, 0), Radius = 0.75f, Height = 2.3f });
        finch.Add<HomeFinch>().Giggles = [Effect("boing"), Effect("sparkle"), Effect("pop")];

        var plant = HomeWorld.Stand(this, "GiantFlower", land, 0.5f, -0.2f, 0.88f, 180);
        var root = plant.Transform.Find("Root")!;
        // The parts are found by name below Root, so the model has to keep these names. The
        // leaves' names come from GiantFlower itself.
        var flower = plant.Add(new GrowingFlower
        {
            Stalk = root.Find("Stalk"), Bud = root.Find("Bud"), Blossom = root.Find("Blossom"),
            Leaves = [.. GiantFlower.Leaves.Select(name => root.Find(name)!)],
            Note = plant.Add(new AudioSource { Clip = Effect("star"), PlayOnStart = false, Volume = 0.6f }),
        });
        // Set after the flower is made, because the burst hangs on its Blossom.
        flower.Sparks = Content.AddBurst("Sparks", flower.Blossom!, "SmallStar", 26, new()
        {
            Shape = ParticleShape.Ball, ShapeSize = new(0.5f), Life = new(0.8f, 1.5f), Speed = new(1.5f, 3.5f),
            Size = new(0.25f, 0.5f), Pull = new(0, -1.5f, 0),
        });

        var cloud = Put("Cloud", land, new(0.5f, 5.7f, 0.6f), 1.15f, 180);
        cloud.Add(new SphereCollider { Radius = 1 });
        cloud.Add(new HomeToy { Sound = Effect("splash") });
        // At 48 a second and about one second of life, some 48 drops fall at once. The curve is
        // given because AddEffect would otherwise shrink them to nothing; they keep 0.7 of their
        // size.
        var rain = Content.AddEffect("Rain", cloud.Transform, "SmallBubble", new()
        {
            Rate = 48, Shape = ParticleShape.Box, ShapeSize = new(0.9f, 0.05f, 0.1f), Life = new(0.9f, 1.1f),
            Speed = 0, Size = new(0.16f, 0.28f), Pull = new(0, -9, 0),
            SizeOverLife = AnimationCurve.Linear(0, 1, 1, 0.7f), PlayOnStart = false,
        });
        Root("Delivery").Add(new Delivery { Flower = flower, Rain = rain, Finch = finch.Get<Animator>() });
    }
}
