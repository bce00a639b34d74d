namespace Zorbly.Ui;

/// <summary>What a scene's rule does to the object that it names.</summary>
public enum ScreenRuleKind
{
    // For nearly square screens, now or later.
    SquareScale, SquareMove, SquareCanvas,
    /// <summary>Stretches everything that already fits itself to very wide screens.</summary>
    SquareAdapters,
    /// <summary>Makes it higher.</summary>
    SquareHeight,
    SquareCopy,

    // For wide screens.
    WideScale, WideMove, WideAnchoredMove, WideCamera, WideCanvas,

    // For every screen.
    Copy, Hide,
}
