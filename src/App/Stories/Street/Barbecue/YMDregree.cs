namespace Lumetto.Zorbly.Mellowby.Barbecue;

/// <summary>How far the food is: half done, well done, with sauce, with seasoning.</summary>
public enum YMDregree { defult, HalfCooked, WellDone, TuJiang, TiaoLiao }
