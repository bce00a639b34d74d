namespace Lumetto.Yiro.Quapi.DataConvert;

/// <summary>What is said with a recommendation, as the server sends it.</summary>
public class SelfADServerAudioData : Product.SuperApp.SelfADServerAudio;
