namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Where content is looked for: in bundles, among what is built in, or in both, bundles first.</summary>
public enum emLoadPattern { AssetBundle, Original, All }
