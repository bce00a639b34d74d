namespace Lumetto.Zorbly.Universal;

/// <summary>A hand that shows a child what to drag where.</summary>
public class TipperHand : Component
{
    /// <summary>Seconds from one place to the other.</summary>
    const float way = 2;

    public Animator? Animation;

    Tween? move;

    /// <summary>Goes from one place to the other, again and again, and leaves the way it went before.</summary>
    public void TipMove(Vector3 start, Vector3 end)
    {
        move?.Kill();
        Transform.Position = start;
        move = Transform.MoveTo(end, way).Repeat();
    }

    public void Play() => Animation?.Rebind();
}
