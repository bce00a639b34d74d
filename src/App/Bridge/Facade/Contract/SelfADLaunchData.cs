namespace Lumetto.Yiro.Quapi.DataConvert;

/// <summary>Which app has sent the child here.</summary>
public class SelfADLaunchData : Product.SuperApp.SelfADLaunchData;
