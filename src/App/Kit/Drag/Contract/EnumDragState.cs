namespace Lumetto.Zorbly.X_2;

/// <summary>What came of the last event of a drag.</summary>
public enum EnumDragState
{
    Free, OnBeginDragError, OnBeginDragSuccess, OnDragError, OnDragFingerError, OnDragSuccess, OnEndDragError, OnEndDragSuccess,
}
