namespace Lumetto.Zorbly.Mellowby.Barbecue;

/// <summary>What is done: cucumber on skewers, then corn, roasting, onto the plate, and there it is.</summary>
public enum BBQStep { defult, ChuanHG, ChuanYM, RoastYM, Complete, DragToPlate, Show, max }
