/*
 * Stores a sprite as JSON and builds it again. The texture is kept by its source only, which Read
 * resolves through AssetStore, so names and number order must agree in both methods.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Engine;

/// <summary>Sprites as files: which part of which texture, for those that aren't just a whole picture.</summary>
public static class SpriteFile
{
    public static byte[] Write(Sprite sprite)
    {
        // The pixels aren't written, so a texture without a source couldn't be found again.
        if (sprite.Texture.Source == "") throw new InvalidOperationException($"{sprite} uses {sprite.Texture}, which isn't from content");
        var rect = sprite.Rect;
        var pivot = sprite.Pivot;
        var border = sprite.Border;
        return JsonSerializer.SerializeToUtf8Bytes(new JsonObject
        {
            ["texture"] = sprite.Texture.Source,
            ["rect"] = new JsonArray(rect.X, rect.Y, rect.Width, rect.Height),
            ["pivot"] = new JsonArray(pivot.X, pivot.Y),
            ["pixelsPerUnit"] = sprite.PixelsPerUnit,
            ["border"] = new JsonArray(border.X, border.Y, border.Z, border.W),
        });
    }

    public static Sprite? Read(byte[] bytes)
    {
        var file = JsonNode.Parse(bytes)!;
        // An unresolved texture gives null, while malformed JSON or a missing entry throws.
        if (AssetStore.Resolve(typeof(Texture2D), (string)file["texture"]!) is not Texture2D texture) return null;
        float[] rect = Numbers("rect"), pivot = Numbers("pivot"), border = Numbers("border");
        // Rect and border need four numbers each and the pivot two, in the order Write puts them.
        return new(texture, new(rect[0], rect[1], rect[2], rect[3]), new(pivot[0], pivot[1]), (float)file["pixelsPerUnit"]!, new(border));

        float[] Numbers(string name) => [.. file[name]!.AsArray().Select(static number => (float)number!)];
    }
}
