namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>For which kind of device bundles were packed. Their names are names of folders.</summary>
public enum emBuildType { StandaloneWindows, Android, IOS }
