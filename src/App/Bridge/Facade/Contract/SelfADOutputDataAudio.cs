namespace Lumetto.Yiro.Quapi.DataConvert;

/// <summary>What is said with a recommendation.</summary>
public class SelfADOutputDataAudio : Product.SuperApp.SelfADOutputDataAudio;
