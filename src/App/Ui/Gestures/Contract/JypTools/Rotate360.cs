namespace Lumetto.JypTools;

/// <summary>Spins its object to the sides under the finger. It slows down evenly after the release, a quick flick later than a slow one.</summary>
public class Rotate360 : Component, IPointerDown, IPointerUp
{
    /// <summary>A finger's way in screen units counts so much; times the speed it gives degrees.</summary>
    const float scale = 0.1f;

    public float speed = 3;

    PointerEvent? holder;
    float finger, way, tempSpeed;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (holder is not null) return;
        holder = pointer;
        finger = pointer.Position.X;
        way = 0;
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (ReferenceEquals(holder, pointer)) holder = null;
    }

    protected override void OnFrame()
    {
        if (holder is not null)
        {
            way = (finger - holder.Position.X) * scale;
            finger = holder.Position.X;
            tempSpeed = speed;
        }
        else tempSpeed = MathF.Max(0, tempSpeed - 2 * speed * Time.Delta / (way == 0 ? 1 : MathF.Abs(way)));
        if (way != 0 && tempSpeed != 0) Transform.Turn(new(0, way * tempSpeed, 0), inWorld: true);
    }

    protected override void OnDisabled() => (holder, tempSpeed) = (null, 0);
}
