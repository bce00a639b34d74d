/// <summary>Whether a tab is the chosen one.</summary>
public enum UIButtonState { close, open }
