namespace Lumetto.Yiro.Quapi.DataConvert;

/// <summary>Why another app is recommended.</summary>
public enum SelfADDataType { Regular, Install, Update }
