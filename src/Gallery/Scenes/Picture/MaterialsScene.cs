/*
 * Sets balls with different materials side by side: an outlined one from a shader given as text,
 * one with a repeated dot picture, and a clay one with a see-through ball before it. Ball makes
 * each and returns its renderer, so that Build can adjust it.
 */
namespace Gallery;

sealed class MaterialsScene : GalleryScene
{
    public override string Title => "A shader in two passes that draws an outline, a repeated picture, and see-through things before a solid one";

    /// <summary>
    /// The first pass draws the inner faces of a ball blown up by _Line along its normals, the
    /// second the ball itself, so only a rim of the first shows.
    /// </summary>
    const string outlined = """
        uniform vec4 _LineColor = vec4(0, 0, 0, 1);
        uniform float _Line = 0.05;
        @cull front
        @vertex
        void main() { gl_Position = ToClip * (ToWorld * vec4(vertexPosition + vertexNormal * _Line, 1)); }
        @fragment
        void main() { result = _LineColor; }
        @pass
        @cull back
        @fragment
        void main() { result = vec4(color.rgb, 1); }
        """;

    public override void Build()
    {
        LookFrom(0, 1, -8);
        var comic = Ball(-2.5f, new(new Shader("Outlined", outlined)));
        comic.Material.SetColor("_LineColor", Color.Hex(0x5b3a29));

        var dots = new Material("Unlit/Texture") { MainTexture = Shapes.Dot() };
        // The scale of 12 by 6 leads to coordinates beyond 1, which need this wrap to repeat the
        // dot.
        dots.MainTexture.Wrap = TextureWrap.Repeat;
        dots.SetTextureScale("_MainTex", new(12, 6));
        dots.Color = Color.Hex(0xffd23a);
        Ball(0, dots);

        Ball(2.5f, new("Clay"));
        var glass = new Material("Unlit/Transparent") { Color = Color.Hex(0x3aa0ff, 0.4f) };
        Ball(2.8f, glass).Transform.Position = new(2.8f, 0.4f, -1.5f);
    }

    static MeshRenderer Ball(float x, Material material)
    {
        var ball = new SceneObject("Ball").Add(new MeshRenderer
        {
            Mesh = Shapes.Ball(new(1), 0xff8a2a, 0xffc93c), SharedMaterial = material,
        });
        ball.Transform.Position = new(x, 0, 0);
        return ball;
    }
}
