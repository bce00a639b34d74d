namespace Lumetto.Zorbly.X_2;

/// <summary>Where the mouse's own drag is.</summary>
public enum EnumUpdateMoveState { Free, MousePointDownError, MousePointDownSuccess, MouseMove, MouseUp }
