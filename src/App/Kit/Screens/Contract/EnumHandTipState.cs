namespace Lumetto.Zorbly.Universal;

/// <summary>Where a hint is.</summary>
public enum EnumHandTipState { Free, Tipping, WaitTip, TipEnd }
