/*
 * Fades a canvas group by carrying its alpha in x, while y and z are ignored.
 */
using Lumetto;

namespace VXTK.Tween;

/// <summary>Fades everything below an element of the user interface.</summary>
public class VXTKTweenUICanvasGroup : VXTKTweenOf<CanvasGroup>
{
    static readonly ObjectValue<CanvasGroup, Vector3> alpha = new(static group => new(group.Alpha, 0, 0), static (group, value) => group.Alpha = value.X);

    public CanvasGroup? target;

    private protected override CanvasGroup? Subject => target;
    private protected override ObjectValue<CanvasGroup, Vector3> Value => alpha;

    protected override void OnCreated()
    {
        base.OnCreated();
        // A group that is already set is kept.
        if (target == null) target = Get<CanvasGroup>();
    }

    /// <summary>Its values are never relative.</summary>
    protected override void PreStart()
    {
        // BeginFrom is not called, so startingValue stays zero and the relative flag adds nothing:
        // from 0.2 to 1 means just that, whatever alpha the group had.
        if (useCurrentValueAsStartingValue && target != null) fromValue.X = target.Alpha;
    }
}
