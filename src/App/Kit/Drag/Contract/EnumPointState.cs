namespace Lumetto.Zorbly.X_2;

/// <summary>What came of the last press or release.</summary>
public enum EnumPointState { Free, OnPointerDownError, OnPointerDownSuccess, OnPointerUpError, OnPointerUpSuccess }
