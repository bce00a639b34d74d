using Lumetto.Yiro.Lib;

namespace Studio;

/// <summary>The sheet of clay that closes over a scene and leaves a round hole to the last.</summary>
static class CircleMask
{
    const int size = 512;

    public static void AddCircleMask(this Pack pack)
    {
        var material = new Material(pack.Get<Shader>("shaders/CircleMask"));
        material.SetTexture("_MaskTex", pack.AddPicture("SceneTrans/Hole", Hole().ToPng()).Texture);
        pack.Add("SceneTrans/Mask", material);

        var canvas = SceneObject.NewTemplate("SceneTransPrefab", isRect: true);
        canvas.Add<Canvas>().SortingOrder = 1000;
        canvas.Add<SceneTrans>();
        new SceneObject("Mask", canvas.Transform).Add(new Image { Material = material, Color = Color.Hex(0x57c4e5) });
        var star = new SceneObject("Star", canvas.Transform).Add(new Image
        {
            Sprite = pack.Get<Sprite>("pictures/SmallStar"), TakesPointers = false,
        });
        canvas.Add<MaskStar>().Star = star;
        pack.Add("SceneTrans/SceneTransPrefab", canvas);
    }

    /// <summary>Opaque inside and clear outside, with a slope between that tells how far the rim is.</summary>
    static Texture2D Hole()
    {
        var hole = new Texture2D(size, size);
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
            {
                float distance = new Vector2(x + 0.5f - size / 2, y + 0.5f - size / 2).Length() / size;
                hole[x, y] = Color.White.WithAlpha(Math.Clamp(0.5f + (0.46f - distance) * 14, 0, 1));
            }
        return hole;
    }
}
