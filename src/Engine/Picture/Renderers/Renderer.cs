namespace Engine;

/// <summary>A component that makes its object visible.</summary>
public abstract class Renderer : Component
{
    internal static readonly List<Renderer> Shown = [];
    static readonly int lightMap = Shader.PropertyNumber("_LightMap"), lightMapPlace = Shader.PropertyNumber("_LightMapPlace");

    [Authored] Material[] materials = [];
    bool isOwn;
    int place;

    /// <summary>See-through things are drawn layer by layer, then in their order within it, then from the far to the near.</summary>
    public int SortingLayer, SortingOrder;

    /// <summary>The first material, as this renderer's own: changing it leaves other renderers alone.</summary>
    public Material Material
    {
        get => Materials[0];
        set => SharedMaterial = value;
    }

    public Material[] Materials
    {
        get
        {
            if (!isOwn) MakeOwn();
            return materials;
        }
        set => SharedMaterials = value;
    }

    /// <summary>The first material as others may use it too.</summary>
    public Material SharedMaterial
    {
        get => SharedMaterials[0];
        set => SharedMaterials = materials.Length > 1 ? [value, .. materials[1..]] : [value];
    }

    public Material[] SharedMaterials
    {
        get
        {
            if (materials.Length > 1 && materials[0] == null) materials[0] = UsualMaterials[0]; // the others stay
            return materials.Length > 0 && materials[0] != null ? materials : UsualMaterials;
        }
        set
        {
            (materials, isOwn) = (value, false);
            foreach (var material in value)
                if (material is not null && !ReferenceEquals(material.Owner, this)) material.Owner = null;
        }
    }

    /// <summary>
    /// Light that was painted beforehand, laid on by the mesh's second texture coordinates. The usual clay takes it; other
    /// materials need a shader with the texture _LightMap.
    /// </summary>
    public Texture? LightMap
    {
        get => SharedMaterial.GetTexture(lightMap);
        set
        {
            if (SharedMaterial.Shader.Name == "Clay") SharedMaterial = new("ClayLightMap") { Color = SharedMaterial.Color };
            Material.SetTexture(lightMap, value);
        }
    }

    /// <summary>Scale (x, y) and offset (z, w) of its part of the light map.</summary>
    public Vector4 LightMapPlace
    {
        get => SharedMaterial.GetVector(lightMapPlace);
        set => Material.SetVector(lightMapPlace, value);
    }

    /// <summary>A box around it in the world.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>Some camera saw it in the last picture.</summary>
    public bool IsVisible { get; private set; }

    /// <summary>The frame in which a camera last saw it.</summary>
    internal int SeenIn = -1;

    /// <summary>What it is drawn with unless it has materials.</summary>
    private protected abstract Material[] UsualMaterials { get; }

    internal abstract void Draw(View view);

    /// <summary>A copy can't keep what its original made for itself: that ends with the original.</summary>
    protected override void OnAuthored()
    {
        if (Array.Exists(materials, static material => material?.Owner is not null)) MakeOwn();
    }

    void MakeOwn()
    {
        materials = Array.ConvertAll(SharedMaterials, shared => shared == null ? null! : new Material(shared) { Owner = this });
        isOwn = true;
    }

    protected override void OnEnabled()
    {
        Picture.Join();
        place = Shown.Count;
        Shown.Add(this);
    }

    protected override void OnDisabled()
    {
        // The last one takes its place: the order here means nothing.
        Shown[^1].place = place;
        Shown[place] = Shown[^1];
        Shown.RemoveAt(Shown.Count - 1);
        See(false);
    }

    protected override void OnDestroyed()
    {
        foreach (var material in materials)
            if (material is not null && ReferenceEquals(material.Owner, this)) material.Unload();
    }

    internal void See(bool visible)
    {
        if (IsVisible == visible) return;
        IsVisible = visible;
        foreach (var component in Object.Components.ToArray())
        {
            if (!component.Overrides(Callback.Seen) || component.IsDestroyed) continue;
            try { component.CallVisible(visible); }
            catch (Exception error) { Log.Exception(error); }
        }
    }
}
