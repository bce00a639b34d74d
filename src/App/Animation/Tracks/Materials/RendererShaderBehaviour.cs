/*
 * Holds one clip's settings for a material property, with the material it acts on and the values
 * it runs between. RendererShaderClip hands over the material through SetMaterial.
 * RendererShaderMixerBehaviour then calls InitValue before it reads StartValue and EndValue, and
 * does the blending and writing itself. Only a texture is set from here, in OnFrame, while its
 * tiling and offset go through the mixer.
 */
namespace Lumetto.CodingTools;

/// <summary>Takes one property of a material from one value to another.</summary>
public sealed class RendererShaderBehaviour : TweenBehaviour
{
    public enum PropertyType { Int, Float, Texture, Color, Vector }

    [Authored] PropertyType _propertyType;
    /// <summary>
    /// These count only for the Texture type, where each part can be changed without the others.
    /// </summary>
    [Authored] bool _updateTiling, _updateOffset, _updateTexture;
    [Authored] string _propertyName = "";
    [Authored] ShaderValue _startValue = new(), _endValue = new();

    /// <summary>Off: it starts from what the material has when the clip is first looked at.</summary>
    [Authored] bool _useStartLocation = true;

    /// <summary>What an editor had selected.</summary>
    [Authored] int _propertySelect = -1;

    int? _propertyID;

    public PropertyType ClipPropertyType { get => _propertyType; init => _propertyType = value; }
    public string PropertyName { get => _propertyName; init => _propertyName = value; }
    public bool UpdateTiling { get => _updateTiling; init => _updateTiling = value; }
    public bool UpdateOffset { get => _updateOffset; init => _updateOffset = value; }
    public bool UpdateTexture { get => _updateTexture; init => _updateTexture = value; }
    public bool UseStartLocation { get => _useStartLocation; init => _useStartLocation = value; }
    public int PropertySelect => _propertySelect;
    public ShaderValue StartValue => _startValue;
    public ShaderValue EndValue => _endValue;
    public Material? CurMaterial { get; private set; }
    /// <summary>
    /// Setting this back to false makes the next InitValue read the material again, if
    /// UseStartLocation is off.
    /// </summary>
    public bool IsInitStartLocation { get; set; }
    /// <summary>
    /// The number is looked up once and then kept. An empty name gives -1 without a lookup.
    /// </summary>
    public int PropertyID => _propertyName == "" ? -1 : _propertyID ??= Shader.PropertyNumber(_propertyName);

    public void SetMaterial(Material? material) => CurMaterial = material;

    /// <summary>
    /// Reads the start from the material once. Later calls must not read again: by then the mixer
    /// has written blended values there, and the start would creep along with them. Without a
    /// material the flag stays off, so a later call tries again.
    /// </summary>
    public void InitValue()
    {
        if (_useStartLocation || IsInitStartLocation || CurMaterial is not { } material) return;
        // A fresh object takes the values, so the one held until now isn't written to. Parts that
        // aren't read below keep their defaults.
        _startValue = new();
        switch (_propertyType)
        {
            case PropertyType.Int: _startValue.SetValue(material.GetInt(PropertyID)); break;
            case PropertyType.Float: _startValue.SetValue(material.GetFloat(PropertyID)); break;
            case PropertyType.Color: _startValue.SetValue(material.GetColor(PropertyID)); break;
            case PropertyType.Vector: _startValue.SetValue(material.GetVector(PropertyID)); break;
            case PropertyType.Texture:
                // Offset and tiling are reached by the property's name, the texture itself by its
                // number.
                if (_updateOffset) _startValue.SetOffsetValue(material.GetTextureOffset(_propertyName));
                if (_updateTiling) _startValue.SetTilingValue(material.GetTextureScale(_propertyName));
                if (_updateTexture) _startValue.SetValue(material.GetTexture(PropertyID));
                break;
            default: return;
        }
        IsInitStartLocation = true;
    }

    /// <summary>A texture can't be blended: it is there from the clip's first frame on.</summary>
    public override void OnFrame(TimelineNode node, EngineObject? bound)
    {
        // This needs no weight or progress: the end texture is set whole, and again in each frame
        // in which this runs.
        if (_propertyType == PropertyType.Texture && _updateTexture) CurMaterial?.SetTexture(PropertyID, _endValue.TextureValue);
    }

    /// <summary>One value of every kind, of which a clip uses its own.</summary>
    [Serializable]
    public sealed class ShaderValue
    {
        [Authored] int _intValue;
        [Authored] float _floatValue;
        [Authored] Color _colorValue;
        [Authored] Vector4 _vector4Value;
        [Authored] Vector2 _tilingValue, _offsetValue;
        [Authored] Texture? _textureValue;

        public int IntValue => _intValue;
        public float FloatValue => _floatValue;
        public Color ColorValue => _colorValue;
        public Vector4 Vector4Value => _vector4Value;
        public Vector2 TilingValue => _tilingValue;
        public Vector2 OffsetValue => _offsetValue;
        public Texture? TextureValue => _textureValue;

        /// <summary>
        /// The argument's type picks the field: SetValue(1) sets the int, SetValue(1f) the float.
        /// Tiling and offset are both Vector2, hence their methods with names of their own.
        /// </summary>
        public void SetValue(int value) => _intValue = value;
        public void SetValue(float value) => _floatValue = value;
        public void SetValue(Color value) => _colorValue = value;
        public void SetValue(Vector4 value) => _vector4Value = value;
        public void SetValue(Texture? value) => _textureValue = value;
        public void SetTilingValue(Vector2 value) => _tilingValue = value;
        public void SetOffsetValue(Vector2 value) => _offsetValue = value;
    }
}
