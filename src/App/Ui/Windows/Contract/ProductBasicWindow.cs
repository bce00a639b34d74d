using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>A window whose content grows when it opens, and shrinks when it closes.</summary>
public class ProductBasicWindow : YiroWindow
{
    public Transform? windowContent;

    protected override void PlayOpenAnimation(Action onComplete) => Resize(1, 0.35f, onComplete);

    protected override void PlayCloseAnimation(Action onComplete)
    {
        if (windowContent != null) Tweens.Of(windowContent).Kill(); // only here: a window that is opened again still tells that it was closed
        Resize(0, 0.25f, onComplete);
    }

    void Resize(float scale, float seconds, Action onComplete)
    {
        if (windowContent == null)
        {
            onComplete();
            return;
        }
        windowContent.ScaleTo(scale, seconds).OnEnd(onComplete);
    }
}
