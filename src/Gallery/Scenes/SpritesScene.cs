/*
 * Lays twelve sprites one unit apart and derives their picture, colour, flip, height, turn and
 * order from the index.
 */
namespace Gallery;

sealed class SpritesScene : GalleryScene
{
    public override string Title => "Sprites: colours, turned, flipped, in front and behind";

    public override void Build()
    {
        LookFrom(0, 0, -10);
        var dot = new Sprite(Shapes.Dot());
        // At 32 pixels per unit this cut of 32 by 64 is 1 by 2 units before the scale of 3.
        var half = new Sprite(dot.Texture, new(0, 0, 32, 64), pivot: new(1, 0.5f), pixelsPerUnit: 32);
        for (int i = 0; i < 12; i++)
        {
            var sprite = new SceneObject($"Sprite {i}").Add<SpriteRenderer>();
            sprite.Sprite = i % 3 == 0 ? half : dot;
            sprite.Color = Color.Mix(Color.Hex(0xff5a4d), Color.Hex(0x3aa0ff), i / 11f).WithAlpha(0.8f);
            sprite.FlipX = i % 2 == 1;
            sprite.Transform.Position = new(i - 5.5f, MathF.Sin(i), 0);
            sprite.Transform.LocalScale = new(3, 3, 1);
            sprite.Transform.LocalEuler = new(0, 0, i * 30);
            // Neighbours overlap, so orders 0 and 1 in turn settle which of two lies in front.
            sprite.SortingOrder = i % 2;
        }
    }
}
