/// <summary>Keeps the blend shapes of its mesh between 0 and 100 when animation goes beyond.</summary>
public class BlendShapeChange : Component
{
    SkinnedMeshRenderer? _skinMesh;
    int _blendShapeCount;

    protected override void OnCreated()
    {
        _skinMesh = Get<SkinnedMeshRenderer>();
        _blendShapeCount = _skinMesh?.Mesh?.BlendShapes.Length ?? 0;
    }

    protected override void OnLateFrame()
    {
        for (int i = 0; i < _blendShapeCount; i++) _skinMesh!.SetBlendShape(i, Math.Clamp(_skinMesh.GetBlendShape(i), 0, 100));
    }
}
