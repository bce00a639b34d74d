namespace Lumetto.Yiro.Lib;

/// <summary>Moves a list. It stands on the list's object or below it, and asks the <see cref="ScrollContrllerManager"/> first.</summary>
public interface IScrollController
{
    /// <summary>The lower number wins.</summary>
    int Priority { get; }

    /// <summary>Called when the list starts.</summary>
    void SetScroll(ScrollPanel scroll);
}
