namespace Lumetto.Zorbly.Mellowby.Barbecue;

/// <summary>What happens to the food right now; in between it can be moved.</summary>
public enum onObjectState { CanMove, onChuan, onRoast, onTuJiang, onDragtoPlate, max }
