namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>What a download tip says: nothing, no network, it is coming, or no space.</summary>
public enum DownSoundType { NULL, 无网络, 正在下载, 空间不足 }
