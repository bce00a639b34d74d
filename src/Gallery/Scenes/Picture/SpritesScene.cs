/*
 * Lays twelve overlapping sprites along a sine wave, with picture, tint, flip, order and turn all
 * worked out from the index.
 */
namespace Gallery;

sealed class SpritesScene : GalleryScene
{
    public override string Title => "Sprites: a part of a texture, tinted, see-through, turned, flipped, one over the other";

    public override void Build()
    {
        LookFrom(0, 0, -10);
        var dot = new Sprite(Shapes.Dot());
        // The pivot lies in the middle of the right edge, so these sprites swing around that edge
        // instead of their centre.
        var half = new Sprite(dot.Texture, new(0, 0, 32, 64), pivot: new(1, 0.5f));
        for (int i = 0; i < 12; i++)
        {
            // Index 3, for example, takes the half, flipped, in order 1, and is turned by 90
            // degrees.
            var sprite = new SceneObject($"Sprite {i}").Add(new SpriteRenderer
            {
                Sprite = i % 3 == 0 ? half : dot,
                Color = Color.Mix(Color.Hex(0xff5a4d), Color.Hex(0xffd23a), i / 11f).WithAlpha(0.8f),
                FlipX = i % 2 == 1, SortingOrder = i % 2,
            });
            sprite.Transform.Position = new(i * 0.95f - 5.2f, MathF.Sin(i * 0.6f) * 1.5f, 0);
            sprite.Transform.LocalScale = new(2.5f, 2.5f, 1);
            sprite.Transform.LocalEuler = new(0, 0, i * 30);
        }
    }
}
