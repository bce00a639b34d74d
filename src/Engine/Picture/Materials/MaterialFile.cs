/*
 * Turns a material into JSON and back, storing only what differs from its shader, so that
 * everything else follows the shader's defaults when the file is read. Write walks the shader's
 * declared properties, so values set under other names are left out. Read builds the material from
 * the shader's name and then applies each section; a missing section counts as empty.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Engine;

/// <summary>Materials as files: the shader's name, the values that differ from its own, and textures by where they were loaded from.</summary>
public static class MaterialFile
{
    public static byte[] Write(Material material)
    {
        var file = new JsonObject { ["shader"] = material.Shader.Name };
        if (material.Queue != material.Shader.Queue) file["queue"] = material.Queue;
        var values = new JsonObject();
        var textures = new JsonObject();
        var repeated = new JsonArray();
        foreach (var property in material.Shader.Properties)
        {
            if (!property.IsTexture)
            {
                var value = material.GetVector(property.Number);
                if (value != property.Default) values[property.Name] = new JsonArray(value.X, value.Y, value.Z, value.W);
            }
            else if (material.GetTexture(property.Number) is { } texture)
            {
                // A texture is stored only as its source, so one without a source could not be
                // found again.
                if (texture.Source == "") throw new InvalidOperationException($"{material} uses {texture}, which isn't from content");
                textures[property.Name] = texture.Source;
                // Wrapping belongs to the texture and not to the material, so it needs a list of
                // its own.
                if (texture.Wrap == TextureWrap.Repeat) repeated.Add(property.Name);
            }
        }
        if (values.Count > 0) file["values"] = values;
        if (textures.Count > 0) file["textures"] = textures;
        if (repeated.Count > 0) file["repeated"] = repeated;
        // The fixed line ending gives the same bytes on every platform.
        return JsonSerializer.SerializeToUtf8Bytes(file, new JsonSerializerOptions { WriteIndented = true, NewLine = "\n" });
    }

    public static Material Read(byte[] bytes)
    {
        var file = JsonNode.Parse(bytes)!;
        var material = new Material((string)file["shader"]!);
        if (file["queue"] is { } queue) material.Queue = (int)queue;
        foreach (var (name, value) in file["values"]?.AsObject() ?? [])
            material.SetVector(name, new((float)value![0]!, (float)value[1]!, (float)value[2]!, (float)value[3]!));
        foreach (var (name, source) in file["textures"]?.AsObject() ?? [])
            material.SetTexture(name, (Texture?)AssetStore.Resolve(typeof(Texture2D), (string)source!));
        // Must come after the textures are set, as it looks them up in the material. One that is
        // null is passed over.
        foreach (var name in file["repeated"]?.AsArray() ?? [])
            material.GetTexture((string)name!)?.Wrap = TextureWrap.Repeat;
        return material;
    }
}
