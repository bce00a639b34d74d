/*
 * Blends the clips of a shader track and writes the result to one material. In each frame the base
 * class calls SetupFrame, then Blend for the clips, then ApplyFrame. Each type of value has its
 * own sum, and _conditions remembers which properties are to be written from those sums. The
 * material is chosen in OnGraphStart, so the clips must have theirs by then.
 */
namespace Lumetto.CodingTools;

public sealed class RendererShaderMixerBehaviour : TweenMixerBehaviour<Renderer, RendererShaderBehaviour>
{
    readonly IntMixer _intMixer = new();
    readonly FloatMixer _floatMixer = new();
    readonly ColorMixer _colorMixer = new();
    readonly Vector2Mixer _tilingMixer = new(), _offsetMixer = new();
    readonly Vector4Mixer _vector4Mixer = new();

    /// <summary>What is blended in this frame, by property, with one of its clips.</summary>
    readonly Dictionary<int, RendererShaderBehaviour> _conditions = [];
    Material? _material;

    /// <summary>
    /// The first clip's material stands for the whole track. Without clips it is null, and Blend
    /// and ApplyFrame do nothing.
    /// </summary>
    public override void OnGraphStart(TimelineNode node) =>
        _material = node.Inputs.Length > 0 ? ((RendererShaderBehaviour)node.Inputs[0].Behaviour).CurMaterial : null;

    public override void SetupFrame()
    {
        _intMixer.SetupFrame();
        _floatMixer.SetupFrame();
        _colorMixer.SetupFrame();
        _tilingMixer.SetupFrame();
        _offsetMixer.SetupFrame();
        _vector4Mixer.SetupFrame();
        // Without this, properties of earlier frames would be written again.
        _conditions.Clear();
    }

    public override void Blend(RendererShaderBehaviour behaviour, float progress, float inputWeight)
    {
        // An empty name is left out here, so its number -1 never becomes a key.
        if (_material == null || behaviour.PropertyName == "") return;
        // Clips of weight 0 come here too, so a start taken from the material may be read well
        // before the clip begins.
        behaviour.InitValue();
        var start = behaviour.StartValue;
        var end = behaviour.EndValue;
        switch (behaviour.ClipPropertyType)
        {
            case RendererShaderBehaviour.PropertyType.Int: _intMixer.Blend(start.IntValue, end.IntValue, progress, inputWeight); break;
            case RendererShaderBehaviour.PropertyType.Float: _floatMixer.Blend(start.FloatValue, end.FloatValue, progress, inputWeight); break;
            case RendererShaderBehaviour.PropertyType.Color: _colorMixer.Blend(start.ColorValue, end.ColorValue, progress, inputWeight); break;
            case RendererShaderBehaviour.PropertyType.Vector: _vector4Mixer.Blend(start.Vector4Value, end.Vector4Value, progress, inputWeight); break;
            case RendererShaderBehaviour.PropertyType.Texture:
                if (behaviour.UpdateOffset) _offsetMixer.Blend(start.OffsetValue, end.OffsetValue, progress, inputWeight);
                if (behaviour.UpdateTiling) _tilingMixer.Blend(start.TilingValue, end.TilingValue, progress, inputWeight);
                break;
            default: return;
        }
        // Clips of the same property share one entry. The last one replaces the others, which
        // loses nothing of their values, as these are already in the sums.
        _conditions[behaviour.PropertyID] = behaviour;
    }

    /// <summary>
    /// The present value fills the weight that the clips leave open. For a float halfway from 0 to
    /// 10 at weight 0.5, with the material at 2, that is 5 * 0.5 + 2 * 0.5 = 3.5; an int would
    /// become 3.
    /// </summary>
    public override void ApplyFrame()
    {
        if (_material is not { } material) return;
        foreach (var (property, clip) in _conditions)
            switch (clip.ClipPropertyType)
            {
                case RendererShaderBehaviour.PropertyType.Int: material.SetInt(property, _intMixer.ApplyFrame(material.GetInt(property))); break;
                case RendererShaderBehaviour.PropertyType.Float: material.SetFloat(property, _floatMixer.ApplyFrame(material.GetFloat(property))); break;
                case RendererShaderBehaviour.PropertyType.Color: material.SetColor(property, _colorMixer.ApplyFrame(material.GetColor(property))); break;
                case RendererShaderBehaviour.PropertyType.Vector: material.SetVector(property, _vector4Mixer.ApplyFrame(material.GetVector(property))); break;
                case RendererShaderBehaviour.PropertyType.Texture:
                    string texture = clip.PropertyName;
                    // Both are written whatever the clip's switches say: a mixer that got no
                    // weight gives back the present value.
                    material.SetTextureOffset(texture, _offsetMixer.ApplyFrame(material.GetTextureOffset(texture)));
                    material.SetTextureScale(texture, _tilingMixer.ApplyFrame(material.GetTextureScale(texture)));
                    break;
            }
    }
}
