namespace Lumetto.Yiro;

/// <summary>What the app runs on, as far as it makes a difference.</summary>
public enum DeviceKind { Android, IPhone, Editor }
