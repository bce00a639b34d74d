namespace Engine;

/// <summary>Shows what is below it only where its own image is, with the image's soft edge, and within the masks around it.</summary>
public sealed class Mask : Component
{
    static readonly int picturePlace = Shader.PropertyNumber("_MainTexPlace");

    readonly Dictionary<Material, (Material Copy, int Known)> moved = [];
    Material? cutter;
    int known; // what the cutter was made for

    /// <summary>Whether the image itself is seen, too.</summary>
    public bool ShowsImage = true;

    Mask? Outer => Transform.Nearest<Mask>(Transform.Parent);

    /// <summary>What draws the elements below.</summary>
    internal Material? Cutter
    {
        get
        {
            int depth = 0, now = 0;
            for (var mask = this; mask is not null && depth < MaskLevel.Most; mask = mask.Outer)
            {
                if (mask.Object.Get<Image>() is not { } image) continue;
                now = HashCode.Combine(now, image.Id, image.Version, mask.Transform.Version);
                depth++;
            }
            if (depth == 0) return null;
            if (cutter is not null && known == now) return cutter;
            known = now;
            var shader = MaskLevel.ShaderFor(depth);
            cutter ??= new(shader);
            cutter.Shader = shader;
            for (var mask = this; mask is not null && depth > 0; mask = mask.Outer)
                if (mask.Object.Get<Image>() is { } image) MaskLevel.Of(--depth).Give(cutter, image);
            return cutter;
        }
    }

    /// <summary>What draws an element that has a material. The usual one only says which part of the picture is seen; others cut for themselves.</summary>
    internal Material CutterFor(Material own)
    {
        if (own.Shader.Name != "Sprite" || Cutter is not { } usual) return own;
        if (!moved.TryGetValue(own, out var found) || found.Known != known) moved[own] = found = (new(usual), known);
        found.Copy.SetVector(picturePlace, own.GetVector(picturePlace));
        return found.Copy;
    }

    internal bool Lets(PointerRay ray) => ray.Meets((RectTransform)Transform, out _, out _) && (Outer is not { } outer || outer.Lets(ray));

    protected override void OnCreated() => RectTransform.Ensure(Object);
    protected override void OnEnabled() => Canvas.MarkContent();
    protected override void OnDisabled() => Canvas.MarkContent();
}
