namespace Lumetto.Zorbly.Mellowby.Barbecue;

/// <summary>A finger drags, from the left or from the right.</summary>
public enum rotateState { defult, onBeginDrag, 从左拖动, 从右拖动, onEndDrag }
