namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>What went wrong with bundles. The names stand in log lines.</summary>
public enum emErrorCode { None, LoadResourcesManiFestFailed = 102 }
