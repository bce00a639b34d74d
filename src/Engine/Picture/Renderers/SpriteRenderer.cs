/*
 * Draws a sprite as one quad in the world: the sprite's area, mirrored if asked, is laid along the
 * object's axes and handed to the view's batch.
 */
namespace Engine;

/// <summary>Shows a sprite at its object's place.</summary>
public sealed class SpriteRenderer : Renderer, ITweenTarget<SpriteRenderer>
{
    static readonly Material[] usual = [new("Sprite")];

    public Sprite? Sprite;
    public Color Color = Color.White;
    public bool FlipX, FlipY;

    public override Bounds Bounds
    {
        get
        {
            if (Sprite == null) return new(Transform.Position, default);
            var area = Sprite.Area;
            // The sprite is flat in its own space, so the box gets its depth only from the
            // object's turning.
            return new Bounds(new(area.Center, 0), new(area.Size, 0)).Through(Transform.World);
        }
    }

    private protected override Material[] UsualMaterials => usual;

    internal override void Draw(View view)
    {
        if (Sprite == null) return;
        var area = Sprite.Area;
        var uv = Sprite.Uv;
        // Turned about its pivot, so the area is mirrored too.
        if (FlipX) area = area with { X = -area.X, Width = -area.Width };
        // An area from 0 to 2 becomes one from 0 to -2: the texture coordinates stay and the
        // corners change sides.
        if (FlipY) area = area with { Y = -area.Y, Height = -area.Height };
        ref readonly var m = ref Transform.World;
        // The matrix's first two rows are the object's axes in the world, scale included.
        Vector3 right = new(m.M11, m.M12, m.M13), up = new(m.M21, m.M22, m.M23);
        var corner = m.Translation + right * area.X + up * area.Y;
        right *= area.Width;
        up *= area.Height;
        view.Batch.Material = SharedMaterial;
        view.Batch.Quad(Sprite.Texture, corner, corner + up, corner + up + right, corner + right, uv, Color);
    }
}
