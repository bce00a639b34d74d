/*
 * Packs two templates: the coin, with its model, touch area and sound, and the burst of stars for
 * when it is tapped.
 */
namespace Studio;

/// <summary>The coin that scenes throw, and what it leaves when it is collected.</summary>
static class Rewards
{
    public static void AddCoins(this Pack pack)
    {
        var coin = SceneObject.NewTemplate("Coin");
        pack.Get<SceneObject>("models/Coin").Copy(coin.Transform);
        coin.Transform.LocalScale = new(0.22f);
        var touch = coin.Add<SphereCollider>();
        // The coin's scale counts here too: 0.9 times 0.22 makes about 0.2 in the scene.
        touch.Radius = 0.9f; // for small fingers
        // Packed switched off, so the coin can't be touched until something enables it.
        touch.Enabled = false;
        var sound = coin.Add<AudioSource>();
        sound.Clip = pack.Get<AudioClip>("sound/effects/coin");
        coin.Add<Coin>();
        pack.Add("金币/金币", coin);

        var sparkle = SceneObject.NewTemplate("Sparkle");
        var stars = sparkle.Add<ParticleSystem>();
        stars.Sprite = pack.Get<Sprite>("pictures/SmallStar");
        stars.Loop = false;
        stars.Duration = 0.1f;
        // With no steady rate and no loop, the one burst of 8 is all that comes, and the stars are
        // gone within about half a second.
        stars.Rate = 0;
        stars.Bursts.Add(new() { Count = 8 });
        stars.Shape = ParticleShape.Ball;
        stars.Life = new(0.3f, 0.45f);
        stars.Speed = new(0.6f, 1.1f);
        stars.Size = new(0.06f, 0.12f);
        stars.SizeOverLife = AnimationCurve.Linear(0, 1, 1, 0);
        pack.Add("金币/点击金币", sparkle);
    }
}
