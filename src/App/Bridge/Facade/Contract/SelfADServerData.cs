namespace Lumetto.Yiro.Quapi.DataConvert;

/// <summary>A recommendation as the server sends it.</summary>
public class SelfADServerData : Product.SuperApp.SelfADServerData;
