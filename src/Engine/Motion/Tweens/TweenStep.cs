namespace Engine;

/// <summary>A tween as a scene file holds it. Places and angles are local; a fade takes X as its alpha.</summary>
[Serializable]
public sealed class TweenStep
{
    /// <summary>Steps that run together share it.</summary>
    public string Id = "";

    /// <summary>Null for the object that holds the animation.</summary>
    public Transform? Target;
    public TweenKind Kind;
    public Vector3 End;
    public float Seconds = 1, Delay;
    public Ease Ease = Ease.OutQuad;

    /// <summary>Below 0: for ever.</summary>
    public int Times = 1;
    public bool IsYoyo, IsRelative, IsInRealTime;

    internal Tween? Start(Transform holder)
    {
        var who = Target == null ? holder : Target;
        Tween? tween = Kind switch
        {
            TweenKind.Move => who.LocalMoveTo(End, Seconds),
            TweenKind.Turn => who.SpinTo(End, Seconds),
            TweenKind.Scale => who.ScaleTo(End, Seconds),
            _ => who.Get<CanvasGroup>()?.FadeTo(End.X, Seconds) ?? who.Get<Graphic>()?.FadeTo(End.X, Seconds) ?? (Tween?)who.Get<SpriteRenderer>()?.FadeTo(End.X, Seconds),
        };
        if (tween is null) return null;
        tween.Ease(Ease).After(Delay).WithId(Id);
        if (IsYoyo) tween.Yoyo(Times);
        else tween.Repeat(Times);
        if (IsRelative) tween.Relative();
        return IsInRealTime ? tween.InRealTime() : tween;
    }
}
