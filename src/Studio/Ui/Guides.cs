/*
 * Builds the guide's template: a dark sheet drawn with the spotlight material, an empty object for
 * the hole and an image for the tap, with GuideMask on the canvas above them.
 */
using Lumetto.CodingTools;

namespace Studio;

/// <summary>The darkness with a hole that shows a child where to tap.</summary>
static class Guides
{
    public static void AddGuide(this Pack pack)
    {
        var canvas = UiKit.Screen("GuideMask", order: 700);
        var material = new Material(pack.Get<Shader>("shaders/Spotlight"));
        material.SetFloat("_Corner", 1);
        pack.Add("Guide/Spotlight", material);
        var shade = new SceneObject("Shade", canvas).Add<Image>();
        shade.Material = material;
        shade.Color = Color.Hex(0x2c2350).WithAlpha(0.72f);
        shade.Box.Fill();
        // The hole and the tap area both start at a size of 80.
        var hole = new SceneObject("MaskArea", canvas);
        ((RectTransform)hole.Transform).SizeDelta = new(80);
        var touch = new SceneObject("ClickArea", canvas).Add<Image>();
        // Clear, so that the tap area doesn't cover what the hole shows.
        touch.Color = Color.White.WithAlpha(0);
        touch.IsRound = true;
        touch.Box.SizeDelta = new(80);
        canvas.Object.Add<GuideMask>();
        pack.Add("Guide/GuideMask", canvas.Object);
    }
}
