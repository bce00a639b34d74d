/*
 * Cuts what a material draws by up to seven nested mask images. ShaderFor joins one copy of the
 * level text per mask and multiplies the drawn texture by each level's cut, keeping one shader per
 * depth. Give then fills in one level's texture and vectors from its image. Mask.Cutter sets the
 * shader first, then calls Give with 0 for the outermost mask it counted.
 */
using System.Text;

namespace Engine;

/// <summary>One of several masks inside each other, as the shader that cuts by all of them knows it.</summary>
sealed class MaskLevel(int number)
{
    /// <summary>Textures that fit beside the one that is drawn.</summary>
    public const int Most = 7;

    static readonly MaskLevel?[] levels = new MaskLevel?[Most];
    /// <summary>
    /// Indexed by the depth itself, up to Most, hence one place more than levels has.
    /// </summary>
    static readonly Shader?[] shaders = new Shader?[Most + 1];

    readonly int texture = Shader.PropertyNumber("_Mask" + number), toU = Shader.PropertyNumber("_ToU" + number), toV = Shader.PropertyNumber("_ToV" + number);
    readonly int part = Shader.PropertyNumber("_Part" + number), edges = Shader.PropertyNumber("_Edges" + number), uvEdges = Shader.PropertyNumber("_UvEdges" + number);

    public static MaskLevel Of(int number) => levels[number] ??= new(number);

    public static Shader ShaderFor(int depth)
    {
        if (shaders[depth] is { } known) return known;
        string level = Shader.TextOf("MaskLevel")!;
        var text = new StringBuilder(Shader.TextOf("Masked"));
        for (int i = 0; i < depth; i++) text.Append(level.Replace("#", $"{i}", StringComparison.Ordinal));
        text.Append("void main() { result = texture(_MainTex, uv * _MainTexPlace.xy + _MainTexPlace.zw) * tint");
        for (int i = 0; i < depth; i++) text.Append(" * cut").Append(i).Append("()");
        return shaders[depth] = new($"Masked {depth}", text.Append("; }\n").ToString());
    }

    public void Give(Material cutter, Image image)
    {
        var (rect, uv) = image.Shown();
        // Keeps the divisions below from dividing by zero when the rectangle has no width or
        // height.
        var size = Vector2.Max(rect.Size, new(1e-6f));
        Matrix4x4.Invert(image.Transform.World, out var m);
        // Two dot products take a place in the world to shares of the rectangle.
        cutter.SetVector(toU, new(m.M11 / size.X, m.M21 / size.X, m.M31 / size.X, (m.M41 - rect.X) / size.X));
        // With rect.Y -50, height 100 and an identity matrix, y = 0 gives 0 / 100 + 50 / 100 =
        // 0.5, the middle.
        cutter.SetVector(toV, new(m.M12 / size.Y, m.M22 / size.Y, m.M32 / size.Y, (m.M42 - rect.Y) / size.Y));
        cutter.SetTexture(texture, image.Sprite?.Texture);
        cutter.SetVector(part, new(uv.X, uv.Y, uv.Width, uv.Height));
        var sliced = image.Kind == ImageKind.Sliced ? image.Sprite : null;
        // Shares of the sprite's own rectangle, not of the whole texture as in Image.BuildSlices;
        // zero unless sliced.
        cutter.SetVector(uvEdges, sliced == null ? default : sliced.Border / new Vector4(sliced.Rect.Width, sliced.Rect.Height, sliced.Rect.Width, sliced.Rect.Height));
        cutter.SetVector(edges, image.EdgesFor(rect) / new Vector4(size, size.X, size.Y));
    }
}
