/// <summary>Where a <see cref="MRect"/> hangs in the screen: from side to side, then up and down.</summary>
public enum RectType
{
    LeftTop, LeftMiddle, LeftBottom, LeftStretch,
    RightTop, RightMiddle, RightBottom, RightStretch,
    CenterTop, CenterMiddle, CenterBottom, CenterStretch,
    StretchTop, StretchMiddle, StretchBottom, StretchStretch,
}
