/*
 * Keeps only what was set on one material, over a shader that supplies the rest: a read looks in
 * the material's own dictionaries first and then falls back. Names are turned into numbers by the
 * shader class, and the overloads that take numbers do the work. Floats, ints and colours all end
 * up as a Vector4 in one dictionary, textures in another. Both are keyed by property number and
 * not by shader, so what was set stays when Shader is replaced.
 */
namespace Engine;

/// <summary>A shader with its values. Properties go by name, or quicker by the number that <see cref="Shader.PropertyNumber"/> gives.</summary>
public sealed class Material : Asset, ITweenTarget<Material>
{
    static readonly int mainTexture = Shader.PropertyNumber("_MainTex"), mainColor = Shader.PropertyNumber("_Color");

    readonly Dictionary<int, Vector4> values = [];
    readonly Dictionary<int, Texture?> textures = [];
    int? queue;

    public Material(Shader shader) => Shader = shader;

    /// <summary>
    /// An unknown name gives the Broken shader instead of failing. Name still holds the wanted
    /// name, and its difference from the shader's is what gets logged.
    /// </summary>
    public Material(string shader) : this(Shader.Find(shader) ?? Shader.Find("Broken")!)
    {
        Name = shader;
        if (Shader.Name != shader) Log.Error("There is no shader " + shader);
    }

    /// <summary>An independent copy.</summary>
    public Material(Material original) : this(original.Shader)
    {
        Name = original.Name;
        queue = original.queue;
        // New dictionaries, so that later changes don't reach the original; the textures in them
        // are shared. Owner isn't taken over.
        values = new(original.values);
        textures = new(original.textures);
    }

    public Shader Shader { get; set; }

    /// <summary>The renderer it was made for and ends with. Null once other renderers use it too.</summary>
    internal Renderer? Owner { get; set; }

    /// <summary>The shader's own unless set; a negative number gives it back.</summary>
    public int Queue { get => queue ?? Shader.Queue; set => queue = value < 0 ? null : value; }

    public Color Color { get => GetColor(mainColor); set => SetColor(mainColor, value); }
    public Texture? MainTexture { get => GetTexture(mainTexture); set => SetTexture(mainTexture, value); }

    public bool Has(string property) => Has(Shader.PropertyNumber(property));
    /// <summary>
    /// Asks what the shader declares, not what was set here.
    /// </summary>
    public bool Has(int property) => Shader.Property(property) is not null;

    public float GetFloat(string property) => GetFloat(Shader.PropertyNumber(property));
    public float GetFloat(int property) => GetVector(property).X;
    public void SetFloat(string property, float value) => SetFloat(Shader.PropertyNumber(property), value);
    /// <summary>
    /// Fills all four components: 0.5 becomes (0.5, 0.5, 0.5, 0.5), of which GetFloat reads X.
    /// </summary>
    public void SetFloat(int property, float value) => values[property] = new(value);

    public int GetInt(string property) => (int)GetFloat(property);
    /// <summary>
    /// The cast cuts towards zero, so 2.9 reads as 2. Ints are kept as floats, which may round them
    /// above 16777216.
    /// </summary>
    public int GetInt(int property) => (int)GetFloat(property);
    public void SetInt(string property, int value) => SetFloat(property, value);
    public void SetInt(int property, int value) => SetFloat(property, value);

    public Color GetColor(string property) => GetVector(property);
    public Color GetColor(int property) => GetVector(property);
    public void SetColor(string property, Color value) => SetVector(property, value);
    public void SetColor(int property, Color value) => SetVector(property, value);

    public Vector4 GetVector(string property) => GetVector(Shader.PropertyNumber(property));
    /// <summary>
    /// Zero if the shader has no such property either. Its list is searched only when nothing was
    /// set.
    /// </summary>
    public Vector4 GetVector(int property) => values.TryGetValue(property, out var value) ? value : Shader.Property(property)?.Default ?? default;
    public void SetVector(string property, Vector4 value) => SetVector(Shader.PropertyNumber(property), value);
    public void SetVector(int property, Vector4 value) => values[property] = value;

    public Texture? GetTexture(string property) => GetTexture(Shader.PropertyNumber(property));
    public Texture? GetTexture(int property) => textures.GetValueOrDefault(property);
    public void SetTexture(string property, Texture? value) => SetTexture(Shader.PropertyNumber(property), value);
    public void SetTexture(int property, Texture? value) => textures[property] = value;

    /// <summary>Which part of a texture is seen: scale and offset of its coordinates, in the shader the property NAMEPlace.</summary>
    public Vector2 GetTextureScale(string property) => Place(property) is var place ? new(place.X, place.Y) : default;
    public Vector2 GetTextureOffset(string property) => Place(property) is var place ? new(place.Z, place.W) : default;
    /// <summary>
    /// Replaces X and Y only, so that the offset stays: (1, 1, 0.5, 0) with scale (2, 2) becomes
    /// (2, 2, 0.5, 0).
    /// </summary>
    public void SetTextureScale(string property, Vector2 scale) => SetVector(Shader.PlaceNumber(property), Place(property) with { X = scale.X, Y = scale.Y });
    public void SetTextureOffset(string property, Vector2 offset) => SetVector(Shader.PlaceNumber(property), Place(property) with { Z = offset.X, W = offset.Y });

    internal Vector4 GetValue(in ShaderProperty property) => values.TryGetValue(property.Number, out var value) ? value : property.Default;

    /// <summary>
    /// Unset means the whole texture, unmoved.
    /// </summary>
    Vector4 Place(string property) =>
        values.TryGetValue(Shader.PlaceNumber(property), out var place) ? place : new(1, 1, 0, 0);
}
