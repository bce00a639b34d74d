namespace Lumetto.Yiro.Quapi.DataConvert;

/// <summary>What is remembered of promotions, as scripts name it.</summary>
public class SelfADData : Product.SuperApp.SelfADData;
