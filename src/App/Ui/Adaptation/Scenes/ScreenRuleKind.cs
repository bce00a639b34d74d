namespace Zorbly.Ui;

/// <summary>What a scene's rule does to the object that it names.</summary>
public enum ScreenRuleKind
{
    // While the screen is nearly square.
    SquareScale, SquareMove, SquareCanvas,
    /// <summary>Stretches everything that fits itself to very wide screens.</summary>
    SquareAdapters,
    /// <summary>Makes it higher.</summary>
    SquareHeight,

    // While it is wide.
    WideScale, WideMove, WideAnchoredMove, WideCamera, WideCanvas,

    // On every screen.
    Copy, Hide,
}
