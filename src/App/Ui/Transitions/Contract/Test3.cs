/*
 * Slides a target sideways while the mask closes and reopens around it; Run sets the order, and
 * Follow aims the mask anew each frame until the transition ends.
 */
namespace Lumetto.Yiro.Lib;

/// <summary>Tries a circle that follows a moving thing. Space begins.</summary>
public class Test3 : Component
{
    public RectTransform target = null!;

    bool isRunning;

    protected override void OnFrame()
    {
        if (Input.WentDown(Key.Space) && !isRunning) StartRoutine(Run());
    }

    IEnumerator Run()
    {
        isRunning = true;
        target.AnchoredPosition = new(-300, 0);
        target.AnchorTo(new Vector2(300, 0), 3).Ease(Ease.Linear);
        yield return Wait.Seconds(0.5f);
        // With autoExpand off the mask rests once closed, which ends Follow. The steps, 0.5 + 1 +
        // 1 + 0.5 seconds, roughly fill the 3-second slide.
        SceneTrans.Shrink(null, transitionTime: 1, autoExpand: false);
        yield return Follow();
        yield return Wait.Seconds(1);
        SceneTrans.Expand();
        yield return Follow();
        isRunning = false;
    }

    IEnumerator Follow()
    {
        while (SceneTrans.IsRuning())
        {
            SceneTrans.SetMaskCenter(target.Position.AsVector2());
            yield return null;
        }
    }
}
