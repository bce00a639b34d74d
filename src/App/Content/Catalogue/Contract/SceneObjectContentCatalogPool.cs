namespace Lumetto.zorblyV2;

/// <summary>The pool of templates.</summary>
public sealed class SceneObjectContentCatalogPool : ContentCatalogPoolBase<SceneObjectContentCatalogPool, SceneObject>;
