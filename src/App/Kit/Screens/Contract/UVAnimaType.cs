namespace Lumetto.Zorbly.X_UV;

/// <summary>Whether a mask closes over the screen or opens.</summary>
public enum UVAnimaType { In, Out }
